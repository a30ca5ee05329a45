/*
 * Shows the promotion hall and its battles. The hall entries set the role's prestige and open it;
 * one goes on to a full battle and its win. The rest hand messages or arguments to the client
 * directly and wait for the view that answers them.
 */
import { views } from '../../Core/View/UIManager';
import { set } from '../../engine';
import { m_prestige_start_toc } from '../../Modules/Net/Proto';
import { promotions } from '../../Modules/Title/TitleManager';
import { PanelTitleBattle } from '../../Modules/Title/View/PanelTitleBattle';
import { PanelTitleBattleLose } from '../../Modules/Title/View/PanelTitleBattleLose';
import { PanelTitleBattleWin } from '../../Modules/Title/View/PanelTitleBattleWin';
import { PanelTitlePreBattle } from '../../Modules/Title/View/PanelTitlePreBattle';
import type { Visit } from '../entry';
import { pass, previews, see, touch } from '../preview';
import { openPromotion } from '../talentFightSteps';

/**
 * Changes prestige alone and before the hall opens, so the hall is drawn for that level.
 */
const atLevel = (prestige: number) => ({
  before: ({ role }: Visit) => set(role.base, { prestige }),
  show: openPromotion,
});

export default previews({
  hall: openPromotion,
  tooWeak: atLevel(7),
  top: atLevel(10),
  passed: {
    async show() {
      await touch('晋升考核', await openPromotion());
      // The battle takes its time; the result view is looked for only after 28 seconds.
      await pass(28);
      await see(PanelTitleBattleWin);
    },
    after: 4,
  },
  async failed({ role }) {
    // The result is pushed without any battle. `succ` is true although the losing view is awaited,
    // so it does not tell a win from a loss.
    role.push('m_prestige_result_toc', { succ: true, level: 3 });
    await see(PanelTitleBattleLose);
  },
  async ownFaceOff() {
    views().popView(PanelTitlePreBattle, [5]);
    await see(PanelTitlePreBattle);
  },
  async ownBattle({ role }) {
    // Starts the battle with 2600 against 3900, so the role begins behind.
    const start = set(new m_prestige_start_toc(), { role_score: 2600, npc_score: 3900 });
    promotions().startTitleBattle(start);
    await see(PanelTitleBattle);
    await pass(6);
    role.push('m_prestige_buff_toc', { succ: true, id: role.id, buff: 1 });
  },
});
