/** Ways into the business contest's hall and its pop-ups, for previews and tests. */

import { views } from '../Core/View/UIManager';
import { contest } from '../Modules/BusyCompetition/BusyCompetitionManager';
import type { BattleReport } from '../Modules/BusyCompetition/Data/records';
import { EnumViewType } from '../Modules/BusyCompetition/enums';
import { MsgUI_FightEnd } from '../Modules/BusyCompetition/View/MsgUI_FightEnd';
import { Panel_Hall } from '../Modules/BusyCompetition/View/Panel_Hall';
import { feedContest, openContest } from './busyCompetition';
import { see } from './play';

export async function openHall() {
  await openContest(EnumViewType.Hall);
  return see(Panel_Hall);
}

export function enterHall(...how: Parameters<typeof feedContest>) {
  feedContest(...how);
  return openHall();
}

/** The player's avatar comes first. */
export const avatarsIn = (hall: Panel_Hall) => [...hall.roleItems.values()].map(({ roleView }) => roleView);

/** Without `result`, of the report that is there. */
export function showResult(result?: Partial<BattleReport>) {
  if (result)
    contest().pk_msg_toc = { start: 0, winner_type: 0, winner_id: 0, reward_medal: 2, reward_point: 4, ...result };
  views().popView(MsgUI_FightEnd);
  return see(MsgUI_FightEnd);
}
