/*
 * Brings a role to the strategies, fills them with records and opens their screen. The level is
 * set on the server's role, the records go straight into the client's manager.
 */
import { tell } from '../Common';
import { CommonEnum } from '../Modules/Common/CommonEnum';
import { icons } from '../Modules/Common/links/icons';
import { strategies } from '../Modules/CyberCelebrity/CyberCelebrityManager';
import { CyberCelebrityView } from '../Modules/CyberCelebrity/CyberCelebrityView';
import type { StrategyState } from '../Modules/CyberCelebrity/strategyData';
import type { Visit } from './entry';
import { see, touchIcon } from './play';

export function reachStrategies({ role }: Pick<Visit, 'role'>) {
  role.base.level = 60;
}

export function feedStrategies(...records: [id: number, state: StrategyState, cur: number][]) {
  // Stored before the event, which carries no data itself.
  strategies().updateStrategyDic(records.map(([id, state, cur]) => ({ id, state, cur })));
  tell(CommonEnum.EventKey_UpdateStrategy);
}

export async function openStrategies() {
  await touchIcon(icons.Icon_Strategy);
  return see(CyberCelebrityView);
}
