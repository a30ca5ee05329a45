/*
 * Shows the timed activities of a week, among them the daily offers, the dice cruise and the star
 * collection, and then the activity centre. Steps named for the middle or the end of the week open
 * a page by the words of its tab. Purchases, items and recharges are put on the server's role
 * beforehand, while scores, rankings and award events are handed to the running client. Movements
 * are caught by `after`, the seconds from the last step to the picture.
 */
import { items } from '../../../tables/make';
import { tell } from '../../Common';
import { activities } from '../../Modules/Activity/ActivityManager';
import { ActivityCenterView } from '../../Modules/Activity/View/ActivityCenterView';
import { Pv_WeekendWholeCollection } from '../../Modules/Activity/View/Pv_WeekendWholeCollection';
import { m_rank_list_toc } from '../../Modules/Net/Proto';
import { award, collect, midWeek, openCollection, openCruise, walkTo, weekend } from '../activityWeekSteps';
import type { Visit } from '../entry';
import { gone, pass, previews, see, touch, views } from '../preview';

const recharged = ({ role }: Visit) => role.did('recharged', 360);
const withDice = ({ role }: Visit) => role.give(items(1080510, 3));
const withStardust = ({ role }: Visit) => role.give(items(1090041, 6));

/**
 * Nothing here waits for the walk to end, so `after` picks the moment of it: 0.7, 1.7 and 3.7 show
 * three stages of the same walk from 3 to 8.
 */
const cruising = (from: number, to: number, after: number) => ({
  before: withDice,
  async show() {
    await openCruise(from);
    walkTo(to);
  },
  after,
});

/** A commit raises the score; what it brings flies to the ball. */
const committing = (score: number, draws: number, after: number) => ({
  before: withStardust,
  // The collection starts at a score of 30, and the commit raises it to `score`: to 48 for
  // `flight`, to 104 with one draw for `fullBall`.
  async show() {
    const page = await openCollection(collect(30));
    await touch(page.BtnOnce);
    // These words follow the touch and would otherwise still be in the picture.
    await gone('功能暂未开放');
    // The new score is in place before the event is told, so that whoever answers the event and
    // reads the info finds it.
    activities().collectInfo = collect(score, draws);
    tell(Pv_WeekendWholeCollection.EventCommitGetItem, [[award(1001006, 1)]]);
  },
  after,
});

async function openRanking() {
  await weekend('全服集星');
  await touch('排行');
}

async function openCentre() {
  views().openView(ActivityCenterView);
  await see(ActivityCenterView);
}

export default previews({
  offers: {
    before: ({ role }) => [4001, 4002].map(id => role.did(`bought:${id}`)),
    show: () => midWeek('每日限购'),
    after: 1.5,
  },
  fewBoundDiamonds: {
    before: ({ role }) => (role.attr.diamond = 45),
    show: () => midWeek('每日限购'),
    after: 1.5,
  },
  welfare: { before: recharged, show: () => midWeek('充值福利') },
  noWelfare: async () => {
    // The list belongs to the client's manager, so it is changed in `show`, when the game is
    // already running, and before the page is opened.
    activities().SetActivities(
      activities()
        .GetActivities()
        .filter(({ id }) => id !== 201),
    );
    await midWeek('充值福利');
  },
  recharge: {
    before(visit) {
      // `before` takes a single step, so the shared one is called by hand and the claim is added
      // to it.
      recharged(visit);
      visit.role.activities.claimed.push(40101);
    },
    show: () => weekend('每日充值'),
    after: 1.5,
  },
  party: () => weekend('本周派对'),
  login: () => weekend('登录好礼'),

  cruise: () => midWeek('幸运巡游'),
  diceRolls: cruising(3, 8, 0.7),
  diceRests: cruising(3, 8, 1.7),
  cruiseWalk: cruising(3, 8, 3.7),
  cruiseGoal: cruising(18, 2, 3.4),

  collection: () => weekend('全服集星'),
  collected: { before: withStardust, show: () => openCollection(collect(56)) },
  flight: committing(48, 0, 0.8),
  fullBall: committing(104, 1, 1.3),
  wheel: {
    async show() {
      // The score is already 104 with one draw when the page opens, so the award can be told
      // without a commit.
      await openCollection(collect(104, 1));
      tell(Pv_WeekendWholeCollection.EventHuntGetAward, [[award(1051002, 2)]]);
    },
    after: 0.8,
  },
  commitAlert: { before: withStardust, show: async () => touch((await openCollection(collect(56))).BtnTen) },
  collectors: openRanking,
  noCollectors: async () => {
    await openRanking();
    // Lets the opened ranking settle first; the empty list has to come last to be what the picture
    // shows.
    await pass(1);
    activities().SetServerCollectRank(new m_rank_list_toc());
  },

  centre: {
    before: ({ role }) => role.did('stageWon', 10),
    async show() {
      await openCentre();
      await touch('直播狂欢');
    },
  },
  centreWithoutPage: openCentre,
});
