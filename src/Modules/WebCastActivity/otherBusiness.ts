import { getInstance } from '../../Common';
import { UIManager, type ViewClass } from '../../Core/View/UIManager';
import { PanelBattle } from '../Battle/View/PanelBattle';
import { Panel_CardFight } from '../CardFight/View/Panel_CardFight';
import { OperaManager } from '../Opera/OperaManager';

const isOpen = (screen: ViewClass) => !!getInstance(UIManager).getView(screen);

export const isInBattle = () => isOpen(PanelBattle);

/** A show runs on while the player is elsewhere. What its end must not interrupt there, in the words of the refusal. */
export function otherBusiness(): string | null {
  if (isInBattle()) return '正在其他活动中';
  if (OperaManager.playing) return '正在剧情中';
  return isOpen(Panel_CardFight) ? '正在战斗中' : null;
}
