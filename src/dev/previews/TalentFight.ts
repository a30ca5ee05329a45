/*
 * Shows the club ladder and its fights. Some entries play a fight through the clubs and wait for
 * its outcome; others set the fight on the manager and feed it messages built here, so no ladder
 * has to be opened.
 */
import { views } from '../../Core/View/UIManager';
import { set } from '../../engine';
import { m_club_start_toc } from '../../Modules/Net/Proto';
import { clubs } from '../../Modules/TalentFight/TalentFightManager';
import { PanelTalentBattle } from '../../Modules/TalentFight/View/PanelTalentBattle';
import { PanelTalentLose } from '../../Modules/TalentFight/View/PanelTalentLose';
import { PanelTalentPreBattle } from '../../Modules/TalentFight/View/PanelTalentPreBattle';
import { PanelTalentWin } from '../../Modules/TalentFight/View/PanelTalentWin';
import { answerAlert, pass, previews, see } from '../preview';
import { befriend, floorOf, openClubs } from '../talentFightSteps';

export default previews({
  ladder: openClubs,
  async locked() {
    await openClubs();
    await floorOf('星空剧院');
  },
  top: {
    // Both stages are marked as passed before the visit, so the ladder opens with them done.
    before: ({ role }) => [2005, 3004].map(stage => role.did(`stagePassed:${stage}`)),
    async show() {
      await openClubs();
      await floorOf('星空剧院');
    },
  },
  async won() {
    await openClubs();
    await befriend('街角咖啡馆');
    // Lets the fight run for 28 seconds before its result is looked for.
    await pass(28);
    await see(PanelTalentWin);
  },
  async lost({ role }) {
    role.did('stagePassed:2005');
    await openClubs();
    await befriend('云顶俱乐部');
    // This fight raises a warning about low popularity, which has to be answered before it can
    // begin.
    await answerAlert(/当前人气较低/);
    await pass(28);
    await see(PanelTalentLose);
  },
  async ownFaceOff() {
    // The popup gets no argument, so the fight is named on the manager first.
    clubs().nowFightId = 3;
    views().popView(PanelTalentPreBattle);
    await see(PanelTalentPreBattle);
  },
  async ownBattle({ role }) {
    clubs().nowFightId = 3;
    clubs().enterTalentFight(set(new m_club_start_toc(), { role_score: 5200, npc_score: 3900 }));
    await see(PanelTalentBattle);
    await pass(6);
    // Pushed six seconds into the battle and under the role's own id, as a skill of its own side.
    role.push('m_club_skill_toc', { succ: true, id: role.id, skill: 1101, value: 800 });
  },
});
