/*
 * Follows a new card from its source (recruiting, a gift, a letter or a draw) to the screen that
 * reveals her, and checks what may stand before, over and after that screen. Awards and reveals
 * wait for each other: an open award holds the reveal back, and an open reveal holds back awards
 * and the fight point pop-up. The tests change the role on the server before login and use
 * door.delay, in milliseconds, to make answers late. Cards the player has already take another way
 * and turn into fragments.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { sendLetter } from '../../server/areas/mail';
import type { Role } from '../../server/Role';
import { row } from '../../server/tables';
import { getInstance } from '../../src/Common';
import { views } from '../../src/Core/View/UIManager';
import { openWelfare } from '../../src/dev/wealSteps';
import { SkeletonPlayer } from '../../src/engine';
import { cards } from '../../src/Modules/Card/CardManager';
import { CardNewRoleView } from '../../src/Modules/Card/View/CardNewRoleView';
import { PanelCardView } from '../../src/Modules/Card/View/PanelCardView';
import { GoodsType } from '../../src/Modules/Common/enums';
import { icons } from '../../src/Modules/Common/links/icons';
import { draws } from '../../src/Modules/Draw/DrawManager';
import { FightPointView } from '../../src/Modules/GrowSys/View/FightPointView';
import { mail } from '../../src/Modules/Mail/MailManager';
import { MailModel } from '../../src/Modules/Mail/MailModel';
import { CommonItem } from '../../src/Modules/Package/View/CommonItem';
import { player } from '../../src/Modules/Player/PlayerManager';
import { AwardsView } from '../../src/Modules/TipAlert/View/AwardsView';
import { enterAsSample } from '../entry';
import { gone, pass, see, texts, touch, touchIcon, touchOutside, until } from '../game';

/**
 * Puts 100 of another good before the cards, so the queue of reveals has to pick the cards out of
 * a mixed list.
 */
const draw = (...ids: number[]) =>
  draws().ShowAwardInfo(CommonItem.getAwards([[2, 100], ...ids.map(id => [GoodsType.Card, id, 1])]));
const giveAward = () => player().ShowAwardsTip(CommonItem.getAwards([[2, 100]]));

afterEach(() => vi.restoreAllMocks());

test('a recruit is revealed in her pictures and quality, and then her detail opens', async () => {
  await enterAsSample(role => role.give([10, 1010015, 120]));
  // The spies let the calls through; they just record what is put on the skeleton.
  const pictures = vi.spyOn(SkeletonPlayer.prototype, 'setSlotPicture').mock.calls;
  const skins = vi.spyOn(SkeletonPlayer.prototype, 'setSlotSkin').mock.calls;
  await pass(1);
  await touchIcon(icons.Icon_Card);
  const wall = await see(PanelCardView);
  // The second list lies further down the wall and has to be scrolled into view before it can be
  // tapped.
  wall.scrollView.scrollTo(0, wall.list2.y);
  await touch('墨白', wall.list2);
  const reveal = await see(CardNewRoleView);
  await pass(10);
  // Calls without a texture are left out, and the names are sorted because the pictures may arrive
  // in a different order.
  expect(pictures.flatMap(([slot, texture]) => (texture ? slot : [])).sort()).toEqual([
    'desc',
    'hero',
    'namePic',
    'setting',
  ]);
  expect(skins).toEqual([1, 2, 3, 4].map(n => [`pingji_0${n}`, `pz${n}_5`]));

  await touch(reveal.closeBtn);
  await see('墨白', wall.cardOverView);
  // The card to jump to is used up by opening the detail; kept, it would open her again the next
  // time.
  expect(cards().JumpCardId).toBe(0);
});

test('of two quick recruits only the first is paid for, and nothing comes over her reveal', async () => {
  const { role, door } = await enterAsSample(role => role.give([10, 1010015, 120]));
  await pass(1);
  await touchIcon(icons.Icon_Card);
  const wall = await see(PanelCardView);
  // Half a second of delay puts the second tap before the answer to the first.
  door.delay = 500;
  await touch('墨白', wall.list2);
  await touch('老猫', wall.list2);
  const reveal = await see(CardNewRoleView);
  await pass(0.5);
  // The gain in power is known by now, but its pop-up has to wait until the reveal is closed.
  expect(views().getView(FightPointView)).toBeNull();
  await pass(5);
  await touch(reveal.closeBtn);
  await see(FightPointView);
  await see('墨白', wall.cardOverView);
  // These are the fragments for the second card, and all 50 are still there.
  expect(role.count([10, 1010012])).toBe(50);
});

test('a reveal that comes after the cards were closed leaves the city as it is', async () => {
  const { door } = await enterAsSample();
  await pass(1);
  await touchIcon(icons.Icon_Card);
  const wall = await see(PanelCardView);
  // Long enough for the wall to be closed while the request is still on its way.
  door.delay = 1500;
  await touch('老猫', wall.list2);
  await touch(wall.btnClose);
  const reveal = await see(CardNewRoleView);
  await pass(5);
  await touch(reveal.closeBtn);
  await gone(CardNewRoleView);
  await pass(3);
  // The icon can be reached only if the reveal did not bring the wall back by itself.
  await touchIcon(icons.Icon_Card);
  await see('老猫', (await see(PanelCardView)).list1);
});

test('a streamer who comes among other awards is revealed once these are put away', async () => {
  const sweet = 2003;
  // The sample role owns this card, so it is removed first; otherwise the gift would arrive as
  // fragments.
  await enterAsSample(role => {
    role.cards = role.cards.filter(({ id }) => id !== sweet);
    Object.assign(role.welfare, { loginDays: 1, loginGifts: [] });
  });
  await touch((await openWelfare('七天登录')).d7b1);
  await see(AwardsView);
  await pass(2);
  expect(views().getView(CardNewRoleView)).toBeNull();
  await touchOutside();
  const reveal = await see(CardNewRoleView);
  await pass(5);
  expect(cards().ShareNewCardId).toBe(sweet);
  await touch(reveal.closeBtn);
  await pass(3);
  expect(views().popViewList).toEqual([]);
});

const mailAgain = (role: Role) => sendLetter(role, '你的包裹到了', [[GoodsType.Card, 2003, 1]]);

// Each row names a source, prepares the role before login and claims the card afterwards. All
// three must lead to the same exchange.
test.each<[string, (role: Role) => unknown, () => Promise<unknown>]>([
  ['a letter', mailAgain, async () => getInstance(MailModel).GetLetterAttachTos(mail().mailList[0].seq)],
  ['all letters', mailAgain, async () => getInstance(MailModel).OneKeyAttachTos()],
  [
    'a login gift',
    role => Object.assign(role.welfare, { loginDays: 1, loginGifts: [] }),
    async () => touch((await openWelfare('七天登录')).d7b1),
  ],
])('a streamer whom the player has already shows as the fragments that come: by %s', async (_, prepare, claim) => {
  const { role } = await enterAsSample(role => {
    // Emptied first, so that the letter sent next is the first one in the list and the one whose
    // content is claimed.
    role.letters = [];
    prepare(role);
  });
  // The amount comes from the card's own row: what recruiting her costs in fragments is what a
  // second copy is worth.
  const [, fragments, count] = row('card', 2003)!.need_list[0];
  await claim();
  const awards = await see(AwardsView);
  expect(awards.oldCardTip.visible).toBe(true);
  expect(texts(awards)).toContain(`${count}`);
  expect(texts(awards)).not.toContain('糖糖');
  // Equal to the amount itself, so the fragments were credited once and the role had none before.
  expect(role.count([GoodsType.Prop, fragments, 0])).toBe(count);
});

test('drawn cards wait for an award, play in turn, and closing drops the rest and lets the next pop-up come', async () => {
  await enterAsSample();
  giveAward();
  draw(2004, 2006, 2007, 2008);
  await see(AwardsView);
  await pass(1);
  // A second later the queue is still whole: while the award is open, not even the first card is
  // taken out.
  expect(cards().ShowCardList).toEqual([2004, 2006, 2007, 2008]);
  await touchOutside();
  const reveal = await see(CardNewRoleView);
  await pass(3);
  expect(cards().ShareNewCardId).toBe(2004);
  // Nobody taps here; the second card follows by itself when the first has played.
  await until(() => cards().ShareNewCardId === 2006);

  // Given during the reveal, so it has to wait. Closing then drops 2007 and 2008 and lets this
  // award come.
  giveAward();
  await touch(reveal.closeBtn);
  await see(AwardsView);
  await touchOutside();
  await pass(5);
  await gone(CardNewRoleView);
  expect([cards().ShareNewCardId, cards().ShowCardList]).toEqual([2006, []]);
});

test('a card without a row plays nothing, and the player gets out', async () => {
  await enterAsSample();
  // Keeps the expected warning about the unknown card out of the test's output.
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  draw(9999);
  const reveal = await see(CardNewRoleView);
  await pass(3);
  // The skeleton stays hidden, yet the close button must work, or the player would be stuck on an
  // empty screen.
  expect(reveal.dragon?.visible).toBe(false);
  await touch(reveal.closeBtn);
  await gone(CardNewRoleView);
});
