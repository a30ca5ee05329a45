import { afterEach, expect, test, vi } from 'vitest';
import type { Role } from '../../server/Role';
import { getInstance } from '../../src/Common';
import { views } from '../../src/Core/View/UIManager';
import { visit } from '../../src/dev/conAndSoulMateSteps';
import { enterGame } from '../../src/dev/entry';
import type { Button } from '../../src/engine';
import { SkeletonPlayer } from '../../src/engine';
import { PanelCardView } from '../../src/Modules/Card/View/PanelCardView';
import { icons } from '../../src/Modules/Common/links/icons';
import { mates } from '../../src/Modules/ConAndSoulMate/ConAndSoulManager';
import { ConAndSoulModel } from '../../src/Modules/ConAndSoulMate/ConAndSoulModel';
import { EnumViewStepType } from '../../src/Modules/ConAndSoulMate/enums';
import { Panel_ConAndSoulMate } from '../../src/Modules/ConAndSoulMate/View/Panel_ConAndSoulMate';
import { PopViewSMLevelUp } from '../../src/Modules/ConAndSoulMate/View/PopViewSMLevelUp';
import { PopViewSmCompose } from '../../src/Modules/ConAndSoulMate/View/PopViewSmCompose';
import { PopViewSmDetail } from '../../src/Modules/ConAndSoulMate/View/PopViewSmDetail';
import { PopViewSmWish } from '../../src/Modules/ConAndSoulMate/View/PopViewSmWish';
import { PopViewSmWishComplete } from '../../src/Modules/ConAndSoulMate/View/PopViewSmWishComplete';
import { SoulMateListView } from '../../src/Modules/ConAndSoulMate/View/SoulMateListView';
import { SoulMateRoleView } from '../../src/Modules/ConAndSoulMate/View/SoulMateRoleView';
import { net } from '../../src/Modules/Net/NetManager';
import { OperaManager } from '../../src/Modules/Opera/OperaManager';
import { OperaView } from '../../src/Modules/Opera/View/OperaView';
import { GoodsFromTip } from '../../src/Modules/Package/View/GoodsFromTip';
import { sounds } from '../../src/Modules/Sound/SoundManager';
import { AwardsTip } from '../../src/Modules/TipAlert/AwardsTip';
import { items } from '../../tables/make';
import { enterAsSample, leave } from '../entry';
import { answerAlert, gone, pass, see, shown, slip, texts, touch, touchIcon, touchOutside, until } from '../game';

const [letter, musicBox] = [1031001, 1031002];

const dateButton = (page: SoulMateRoleView) => page.dateNode.findChild<Button>('BtnDate');

/** Taps through the scene that plays, and gives this answer where it asks. */
async function watchScene(answer = '') {
  const scene = await see(OperaView);
  while (shown().includes(scene)) {
    if (texts().includes(answer)) await touch(answer);
    else await touchOutside();
    await pass(0.4);
  }
}

async function closeAwards() {
  await until(() => AwardsTip.IsShowing);
  while (AwardsTip.IsShowing) await pass(1).then(touchOutside);
}

afterEach(() => void vi.restoreAllMocks());

test('on a slow line, the answer to a second tap leaves the player on the page chosen meanwhile', async () => {
  const { door } = await enterAsSample();
  door.delay = 800;
  await touchIcon(icons.Icon_SoulMate);
  await pass(1);
  await touchIcon(icons.Icon_SoulMate);
  const roster = await see(SoulMateListView);
  await touch('沈清歌', roster);
  await see(SoulMateRoleView);
  await pass(2);
  expect(shown().some(node => node instanceof SoulMateRoleView)).toBe(true);
});

test('the player befriends 沈清歌, dates her, gives her letters, reads her story and raises a skill', async () => {
  const { role } = await enterAsSample(role => {
    Object.assign(role, { soulMates: [], soulMateStories: {}, soulMateFashions: {} });
    role.give(items(1032001, 10), items(letter, 3), items(1032007, 5));
  });
  vi.spyOn(role.chance, 'happens').mockReturnValue(true);
  await touchIcon(icons.Icon_SoulMate);
  const roster = await see(SoulMateListView);
  await see('沈清歌');
  expect(texts(roster).filter(text => /^(沈清歌|夏知微|白露)$/.test(text))).toEqual(['夏知微', '沈清歌', '白露']);
  await touch('结交', (await see('沈清歌')).parent);
  await watchScene('琴我来背');
  await see('夜猫子', await see(PopViewSmCompose));
  await touch('点击任意位置继续');
  const page = await see(SoulMateRoleView);
  await see('0/50');

  await touch(dateButton(page));
  await watchScene('把手臂借给她');
  await see('好感度+30');
  await closeAwards();
  expect(texts(page)).toEqual(
    expect.arrayContaining(['30/50', '9', expect.stringMatching(/^\((29:5\d|30:00) 后恢复1点/)]),
  );

  await touch('赠送礼物');
  await see('40/50');
  await pass(0.5);
  await touch('赠送礼物');
  const levelUp = await see(PopViewSMLevelUp);
  await pass(0.1);
  expect(texts(levelUp.effectList).slice(0, 3)).toEqual(['魅力', '+200', '+203']);
  await touch('点击任意位置继续');
  expect(texts(page.costList)).toEqual(['1', '0']);

  await touch(page.BtnStory);
  const stories = await see(PopViewSmDetail);
  await see('好感度5级开启');
  for (const place of [0, 1]) {
    await touch(stories.ListStory.cells[place].BtnStart);
    await watchScene();
    await touch('领取');
    await closeAwards();
  }
  await touch(stories.BtnClose);
  expect([role.soulMateStories[11], page.BtnStory.findChild('ImagePointRed').visible]).toEqual([2, false]);

  await touch('技能');
  await see('你的魅力提高61点，随知己成长');
  await touch('好感', page.tabBar);
  await touch('赠送礼物');
  await touch('技能');
  await see('你的魅力提高62点，随知己成长');
  await see('知己1星解锁');
  await touch(page.BtnWish);
  const wish = await see(PopViewSmWish);
  await touch('满足心愿');
  await see('心有灵犀', await see(PopViewSmWishComplete));
  await touch('点击任意位置继续');
  await touch(wish.BtnClose);
  await gone('知己1星解锁');
});

test.each<[string, prepare: (role: Role) => unknown, button: (page: SoulMateRoleView) => SoulMateRoleView['BtnWish']]>([
  ['好感度3级开启', role => Object.assign(role.soulMates[0], { level: 2 }), page => page.BtnCatchDoll],
  ['知己好感已满级', role => Object.assign(role.soulMates[0], { level: 30 }), page => page.btnGift],
  ['道具不足', role => role.give(items(1031003, 1)), page => page.btnGift],
  ['体力不足', role => Object.assign(role, { spirit: 0 }), dateButton],
])('her page refuses with "%s"', async (refusal, prepare, button) => {
  await enterAsSample(prepare);
  await touch(button(await visit()));
  await see(refusal);
});

test('she answers a touch, takes no other meanwhile, and then stands as before', async () => {
  await enterAsSample();
  const page = await visit();
  const figure = await see(SkeletonPlayer);
  await until(() => figure.ready);
  await pass(1);
  const { frame } = figure;
  await touch(page.SmRoleSk);
  expect([page.WordNode.visible, page.SmRoleSk.mouseEnabled]).toEqual([true, false]);
  expect(figure.frame).toBe(frame);
  expect(figure.clipIndex).toBeGreaterThan(0);
  await pass(2.6);
  expect([page.WordNode.visible, page.SmRoleSk.mouseEnabled]).toEqual([false, true]);
  expect(figure.clipIndex).toBe(0);
});

test('a story that is skipped before the server has answered still offers its award', async () => {
  const { role, door } = await enterAsSample();
  await touch((await visit()).BtnStory);
  const { ListStory } = await see(PopViewSmDetail);
  door.delay = 3000;
  await touch(ListStory.cells[2].BtnStart);
  await see(OperaView);
  OperaManager.endOpera();
  await touch('领取');
  await closeAwards();
  expect(role.soulMateStories[12]).toBe(2);
});

test.each([0, 700])(
  'she is given letters as fast as the player taps, and a music box only after a yes; replies take %i ms',
  async delay => {
    const gifts = [letter, musicBox];
    const held = (role: Role) => gifts.map(id => role.count(items(id, 1)));
    const { role, door } = await enterAsSample(role => {
      for (const [index, count] of held(role).entries()) role.give(items(gifts[index], 6 - count));
    });
    const { btnGift } = await visit();
    expect(held(role)).toEqual([6, 6]);
    door.delay = delay;
    await touch(btnGift);
    for (let tap = 0; tap < 8; tap++) await slip();
    await pass(2);
    expect(held(role)).toEqual([0, 6]);
    await answerAlert('是否改送八音盒？');
    await touch(btnGift);
    await pass(2);
    expect(held(role)).toEqual([0, 4]);
  },
);

test('on a slow line, she is given no more than brings her to her last level', async () => {
  const { role, door } = await enterAsSample(role => {
    Object.assign(role.soulMates[0], { level: 29, exp: 29 * 50 - 20 });
    role.give(items(letter, 5));
  });
  const { calls } = vi.spyOn(net(), 'SendTos').mock;
  const { btnGift } = await visit();
  calls.length = 0;
  door.delay = 700;
  await touch(btnGift);
  for (let tap = 0; tap < 3; tap++) await slip();
  await see('知己好感已满级');
  await pass(2);
  expect([calls.length, role.soulMates[0].level]).toEqual([2, 30]);
});

test('whoever has no gift sees where there are some', async () => {
  await enterAsSample(role => role.pay(items(letter, role.count(items(letter, 1)))));
  await touch((await visit()).btnGift);
  await see('道具不足');
  await see(GoodsFromTip);
});

test('a level-up is not lost while another still shows', async () => {
  const { role } = await enterAsSample(role => {
    role.soulMates[0].exp = 295;
    role.give(items(letter, 1));
  });
  await touch((await visit()).btnGift);
  await see('7', await see(PopViewSMLevelUp));
  role.soulMates[0].exp = 345;
  vi.spyOn(role.chance, 'happens').mockReturnValue(false);
  getInstance(ConAndSoulModel).BeautyDateTos(1, 1);
  await pass(3);
  expect((await see(PopViewSMLevelUp)).TextLevel.text).toBe('8');
});

test('on a slow line, the soul mates stay away from whoever has opened another screen since', async () => {
  const { door } = await enterAsSample();
  door.delay = 800;
  await touchIcon(icons.Icon_SoulMate);
  await touchIcon(icons.Icon_Card);
  const wall = await see(PanelCardView);
  await pass(2);
  expect(views().getCurrentView()).toBe(wall);
  wall.close();
  await touchIcon(icons.Icon_SoulMate);
  await see(SoulMateListView);
});

test('a page that arrives after the player has turned back is dropped', async () => {
  await enterAsSample();
  await touchIcon(icons.Icon_SoulMate);
  await touch('沈清歌');
  mates().ChangeToUI(EnumViewStepType.ListView);
  await pass(2);
  const { ViewNode } = await see(Panel_ConAndSoulMate);
  expect(ViewNode.children.map(page => page.constructor)).toEqual([SoulMateListView]);
});

test("her music plays on after a story, but doesn't follow the player into the city", async () => {
  await enterAsSample();
  const { calls } = vi.spyOn(sounds(), 'PlayMusic').mock;
  const { BtnStory, BtnClose } = await visit();
  await touch(BtnStory);
  const stories = await see(PopViewSmDetail);
  await touch(stories.ListStory.cells[0].BtnStart);
  await see(OperaView);
  OperaManager.endOpera();
  expect(calls.at(-1)?.[0]).toBe(301);
  await touch(stories.BtnClose);
  await touch(BtnClose);
  expect(calls.at(-1)?.[0]).toBe(301);
  await touch((await see(SoulMateListView)).BtnClose);
  await pass(1);
  expect(calls.at(-1)?.[0]).not.toBe(301);
});

test.each([
  ['scene', () => see(OperaView), 6],
  ['outcome', () => watchScene('替她数路灯').then(() => see('好感度+30')), 7],
])("nothing of a date's %s reaches the next role", async (_, reach, level) => {
  const { role } = await enterAsSample(role => Object.assign(role.soulMates[0], { exp: 295 }));
  await touch(dateButton(await visit()));
  await reach();
  leave();
  Object.assign(role.base, { sex: 2 });
  const [dated] = role.soulMates.splice(0, 1, { ...role.soulMates[0], id: 4, skin: 0 });
  await enterGame('test');
  await touchIcon(icons.Icon_SoulMate);
  await touch('顾言');
  const page = await see(SoulMateRoleView);
  await pass(5);
  expect(dated.level).toBe(level);
  expect(AwardsTip.IsShowing).toBe(false);
  expect(texts()).not.toContain('点击任意位置继续');
  await touch(dateButton(page));
  await see(/电影还有/);
});
