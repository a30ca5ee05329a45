/*
 * Opens the ranking of the live rooms from the role's own room and touches one of its buttons if
 * asked. The two empty states are made by telling the client's listeners a fresh message without
 * entries, after the real screen is open.
 */
import { tell } from '../../Common';
import { CommonEnum } from '../../Modules/Common/CommonEnum';
import { m_live_last_rank_toc, m_live_show_rank_toc } from '../../Modules/Net/Proto';
import { pass, previews, touch } from '../preview';
import { enterRoom } from '../webCastSteps';

async function openRanking(button?: string) {
  await touch((await enterRoom()).rankBtn);
  await pass(1);
  if (button) await touch(button);
}

export default previews({
  thisWeek: () => openRanking(),
  lastWeek: () => openRanking('上周冠军'),
  awards: () => openRanking('排名奖励'),
  // The cast never leaves a ranking empty.
  async nobodyYet() {
    await openRanking();
    tell(CommonEnum.EventKey_ShowGiftRank, [new m_live_show_rank_toc()]);
  },
  async noWinners({ door }) {
    await openRanking();
    // Holds the server's answer back, so that it does not replace the empty message told below.
    door.delay = 5000;
    await touch('上周冠军');
    tell(CommonEnum.EventKey_ShowWeekGiftRank, [new m_live_last_rank_toc()]);
  },
});
