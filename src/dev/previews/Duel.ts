/*
 * Feeds a contest, opens its screen with no view type, and adds one pooled role view for each
 * entry of the contest's role data.
 */
import { EnumViewType } from '../../Modules/BusyCompetition/enums';
import { BusySkillExec } from '../../Modules/BusyCompetition/View/BusySkillExec';
import { contest, feedContest, openContest } from '../busyCompetition';
import { previews } from '../preview';

export default previews({
  async avatars() {
    feedContest();
    const screen = await openContest(EnumViewType.None);
    for (const [i, { value }] of contest().roleDatas.getEntrys().entries()) {
      const { roleView } = BusySkillExec.CreateFromPool();
      // Views stand in a row 200 apart: x is 160, then 360, then 560.
      screen.addChild(Object.assign(roleView, { x: 160 + 200 * i, y: 700 })).SetRoleData(value);
    }
  },
});
