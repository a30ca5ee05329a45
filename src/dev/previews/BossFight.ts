/*
 * Each scene starts a boss fight from a plan and is then looked at some seconds later. Most later
 * scenes count from `moments`, so they keep to their turning point when the timing of the fight
 * changes. Two scenes need more than a wait: one sets the speech state by hand, the other closes a
 * panel first.
 */
import { items } from '../../../tables/make';
import { set } from '../../engine';
import { banquets } from '../../Modules/Boss/BossManager';
import { PanelBossAwardsView } from '../../Modules/Boss/View/PanelBossAwardsView';
import { type FightPlan, moments, playFight } from '../bossFight';
import { pass, previews, views } from '../preview';

const at = (after: number, plan?: FightPlan) => ({ show: () => playFight(plan), after });

export default previews({
  walkingIn: at(1.1, { bossId: 5 }),
  bossStrikes: at(4.7, { bossId: 1, seed: 3 }),
  fourFight: at(moments.quarrel - 0.4, { bossId: 1 }),
  quarrel: at(moments.quarrel + 1.7, { bossId: 3 }),
  oneDown: at(moments.death + 2.4, { bossId: 4 }),
  guild: at(moments.revival + 0.2, { bossId: 2, banquetId: 301 }),
  async speeches() {
    await playFight({ bossId: 2 });
    set(banquets(), { bossSpeakRand: 1, roleSpeakRand: 1 });
    await pass(4);
  },
  finale: at(moments.bossFalls - 1.4, { bossId: 6 }),
  drops: at(moments.bossFalls + 2.4, { bossId: 5 }),
  resting: {
    before: ({ role }) => role.give(items(1001010, 2)),
    async show() {
      await playFight({ bossId: 2 });
      // The awards panel is closed only six seconds past the fall of the boss, so that it has had
      // time to open; three more seconds follow before the look.
      await pass(moments.bossFalls + 6);
      views().closeView2(PanelBossAwardsView);
    },
    after: 3,
  },
});
