/*
 * Shows the wall of streamer cards, the detail of one card with its tabs, and the views that open
 * on top of it. Most scenes go the player's way: they open the wall by its icon, touch a
 * streamer's name and then words in the detail. Steps in `before` change the role's cards ahead of
 * that. Where touching does not lead to the wanted state, the scene calls the card manager
 * directly.
 */
import type { Card } from '../../../server/areas/cards';
import { tables } from '../../../tables';
import { set } from '../../engine';
import { cards } from '../../Modules/Card/CardManager';
import { CardTab } from '../../Modules/Card/enums';
import { CardItem } from '../../Modules/Card/View/CardItem';
import { HaloEffect } from '../../Modules/Card/View/HaloEffect';
import { PanelCardView } from '../../Modules/Card/View/PanelCardView';
import { icons } from '../../Modules/Common/links/icons';
import type { Visit } from '../entry';
import { exhibit, pass, previews, see, touch, touchIcon } from '../preview';

async function openWall() {
  await pass(1);
  await touchIcon(icons.Icon_Card);
  return see(PanelCardView);
}

/** Opens a streamer's detail, and touches these words in it. */
async function open(name: string, ...words: string[]) {
  const wall = await openWall();
  await touch(name, wall.list1);
  // The words are touched in turn, each on the detail as the last touch left it. That is why '突破'
  // given twice first opens the tab and then presses the button in it.
  for (const word of words) await touch(word, wall.cardOverView);
  return wall;
}

/**
 * Gives the role card `id` and then writes `growth` over the last of its cards. This relies on the
 * new card being added at the end; otherwise some other card would be changed.
 */
const grown =
  (id: number, growth: Partial<Card>) =>
  ({ role }: Visit) => {
    role.give([15, id, 1]);
    set(role.cards.at(-1)!, growth);
  };
const annaAtTheTop = grown(2008, { level: 100, stage: 5, star: 5 });

/** The server knows no jobs: 阿凯 gets hers here. Then the box of one is touched. */
async function openJobs(box: number) {
  const { cardOverView } = await open('阿凯');
  await pass(1);
  set(cards().GetCardInfo(2002)!, { job: 2, active_job: [1, 2] });
  cards().jumpCardTab = CardTab.Job;
  // The detail is already open, so it is enabled once more to take up the job and the tab. Both
  // have to be set before this.
  cards().CardOverView?.OnEnable();
  await touch(cardOverView.findChild(`ViewStack/item4/jobBox${box}`));
}

function frames() {
  // These are positions in the card table, not ids; each picks a row of another quality.
  const ofEachQuality = [0, 2, 4, 6].map(index => {
    const card = new CardItem();
    card.ShowCfgData(tables.card[index]);
    card.scaleX = card.scaleY = 1.6;
    return card;
  });
  const halo = new HaloEffect();
  // The halo belongs to a card id, here 2008, unlike the table positions above.
  halo.ShowEffect(2008, 0.6);
  return exhibit(...ofEachQuality, halo);
}

export default previews({
  wall: openWall,
  missing: async () => (await openWall()).scrollView.scrollTo(0, 1000),
  nobody: { before: ({ role }) => role.cards.splice(0), show: openWall },
  everybody: {
    before: ({ role }) => role.give(...[2004, 2006, 2007, 2008].map(id => [15, id, 1])),
    show: openWall,
  },
  frames,
  level: () => open('阿凯'),
  levelling: { show: () => open('糖糖', '升10级'), after: 0.35 },
  topLevel: { before: annaAtTheTop, show: () => open('安娜') },
  poor: {
    as: 'newcomer',
    before(visit) {
      // `grown` only returns a step, so it is called with the visit at once. The payment after it
      // leaves the role with less to spend on this card.
      grown(2001, { level: 4 })(visit);
      visit.role.pay([2, 900]);
    },
    async show() {
      await pass(1);
      // Goes straight to the detail through the manager, without the wall being touched, and then
      // waits for the panel that holds it.
      cards().JumpShowCardDetailView(2001);
      await see(PanelCardView);
    },
  },
  fetters: async () => touch((await open('林夏')).cardOverView.findChild('ViewStack/item1/Property/fetterClickBox')),
  advance: () => open('小雨', '突破'),
  advanceShort: () => open('阿凯', '突破'),
  advanced: { show: () => open('小雨', '突破', '突破'), after: 5 },
  topStage: { before: annaAtTheTop, show: () => open('安娜', '突破') },
  star: () => open('林夏', '升星', '不足时自动使用'),
  starred: { show: () => open('小雨', '升星', '升星'), after: 5 },
  newStar: { show: () => open('小雨', '升星', '升星'), after: 1.1 },
  topStar: { before: annaAtTheTop, show: () => open('安娜', '升星') },
  // `openJobs` makes job 2 the current one, with 1 and 2 active. Box 3 is therefore a job still to
  // be gained, while box 1 is one to switch back to.
  job: () => openJobs(3),
  jobSwitch: () => openJobs(1),
  // The optional call shows nothing when there is no confirm view, so the detail has to be opened
  // first.
  jobQuestion: () => open('阿凯').then(() => cards().promoteConfirmView?.show(3)),
  skill: () => open('阿凯').then(() => cards().showCardSkillView(tables.card_skill[0])),
  share: () => open('阿凯').then(() => cards().OnCardMulLevelUp()),
});
