/*
 * Follows a banquet from the drive to the door, through the hall, to the fight and its awards. The
 * client is fed by scripted steps: admission comes first, then the view, then chances or frames of
 * the fight. Since time passes only by these steps, a state is a number of seconds into a known
 * course, often counted from a named moment of the fight.
 */
import { items } from '../../../tables/make';
import { banquets } from '../../Modules/Boss/BossManager';
import { FrameType } from '../../Modules/Boss/cls/frames';
import { noTarget } from '../../Modules/Boss/cls/UnitAction';
import { BanquetType } from '../../Modules/Boss/enums';
import { PanelBossAwardsView } from '../../Modules/Boss/View/PanelBossAwardsView';
import { PanelBossMainView } from '../../Modules/Boss/View/PanelBossMainView';
import { PopBossAlert } from '../../Modules/Boss/View/PopBossAlert';
import { Global } from '../../Modules/Common/Global';
import { garage } from '../../Modules/LuxuryCar/NewLuxuryCarManager';
import { admitToHall, arrive, openHall } from '../bossBallroom';
import { admit, tellChances } from '../bossBanquet';
import { entry, type FightPlan, fightAwards, moments, playFight, seats } from '../bossFight';
import { answerAlert, type Preview, pass, previews, see, touch, views } from '../preview';

/**
 * The same arrival is seen at several times, from 1.85 to 8.5 seconds. At 6.2 the charm decides
 * how the guest is received: 99,999 for `admired`, 0 for `snubbed`.
 */
function arrival(after: number, charm = 3000): Preview {
  const show = () => {
    admitToHall();
    // Stands in for the sum over the player's cars, and has to be in place before the arrival
    // begins.
    garage().getTotalCharm = () => charm;
    return arrive();
  };
  return { show, after };
}

/**
 * The chances are told only once the hall is open, and 0.2 seconds let it take them in before
 * anything is touched.
 */
async function hall(banquetId = 101) {
  admitToHall(banquetId);
  const view = await openHall();
  tellChances(BanquetType.normal, 1);
  await pass(0.2);
  return view;
}

/**
 * `seconds` run from the moment playFight resolves, and the preview's `after` is added to them.
 * `hit` sets that to 0 to meet quarrel + 0.75 exactly; `awards` leaves it out and is seen at
 * bossFalls + 6.
 */
async function hud(seconds: number, plan?: FightPlan) {
  admit(101);
  const { fight } = await playFight(plan);
  await pass(seconds);
  // Turns the player's aim as the server would, by a frame with a single entry, so it works only
  // while this fight is on.
  const aimAt = (to: number) => fight.frameData([entry(FrameType.target, { from: seats.me, to })]);
  return { view: await see(PanelBossMainView), aimAt };
}

export default previews({
  fromAfar: arrival(1.85),
  carpet: arrival(4.6),
  admired: arrival(6.2, 99_999),
  snubbed: arrival(6.2, 0),
  doors: arrival(8.5),

  hall: { before: ({ role }) => role.give(items(1001009, 2)), show: () => hall() },
  walking: { show: async () => touch((await hall(102)).bossList.cells[1]), after: 2.2 },
  async guildHall() {
    const view = await hall(301);
    await touch(view.btn_bossFold);
    await touch(view.btn_teamFold);
  },
  teamMenu: async () => touch((await hall(103)).teamList.cells[0]),

  hit: { show: () => hud(moments.quarrel + 0.75), after: 0 },
  async rival() {
    const { view, aimAt } = await hud(moments.quarrel + 4, { bossId: 3, banquetId: 201 });
    aimAt(seats.rival);
    await touch('嘉宾', view);
  },
  async idle() {
    const { view, aimAt } = await hud(moments.quarrel - 1, { bossId: 4, dailyCount: 3 });
    // With a dailyCount of 3 an alert about used-up attempts comes up; it must be answered before
    // the folds beneath can be touched.
    await answerAlert(/次数已用完/);
    aimAt(noTarget);
    await touch(view.btn_fold);
    await touch(view.btn_teamFold);
  },
  buff: async () => touch((await hud(11)).view.myBuffList.cells[0]),
  drops: async () => touch((await hud(3)).view.btn_scan),
  async revival() {
    // The 60 seconds start before the fight, so the time up to the player's death is already taken
    // from them in the picture.
    banquets().updateTiredTime(101, Global.GetServerTime() + 60);
    await hud(moments.death + 2, { victim: seats.me });
  },
  awards: () => hud(moments.bossFalls + 5),
  async award() {
    await hud(1, { bossId: 4 });
    // One award alone, laid over a fight that has only just begun; the list for a whole fight is
    // seen in `awards`.
    views().popView(PanelBossAwardsView, [fightAwards.slice(0, 1)]);
  },
  comeback: () => views().popView(PopBossAlert, [101, 3]),
});
