import { getInstance } from '../../Common';
import { slots } from '../Billboard/BillboardManager';
import { TeamModel } from '../Team/TeamModel';

/** The records of the team and of the city's screen still show the player's old name or clothes. */
export function renewOwnRecords() {
  getInstance(TeamModel).m_team_query_tos();
  slots().getInitBillboardInfo();
}
