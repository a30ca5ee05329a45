import type { BaseView } from '../../Core/View/BaseView';
import { type ViewClass, views } from '../../Core/View/UIManager';
import { AskView } from '../Ask/View/AskView';
import { PanelBattle } from '../Battle/View/PanelBattle';
import { Panel_CardFight } from '../CardFight/View/Panel_CardFight';
import { ComicView } from '../Comic/View/ComicView';
import { PanelMatchBattle } from '../Match/View/PanelMatchBattle';
import { OperaManager } from '../Opera/OperaManager';
import { OperaView } from '../Opera/View/OperaView';
import { isOwnShowWatched } from './showScreens';

const isOpen = (screen: ViewClass) => !!views().getView(screen);

export const isInBattle = () => isOpen(PanelBattle);

/** Shows and contests run on while the player is elsewhere. What their end must not interrupt, in the words of a refusal. */
export function otherBusiness(): string | null {
  if (isInBattle() || views().getView(PanelMatchBattle)?.IsActive()) return '正在其他活动中';
  if (OperaManager.playing || isOpen(ComicView)) return '正在剧情中';
  return isOpen(Panel_CardFight) ? '正在战斗中' : null;
}

/** Whether another screen would lead the player away from something that runs. */
export const isBusy = () => !!otherBusiness() || isOwnShowWatched();

/** Makes way for a contest or a room, but takes away no story, no quiz, and no result that has yet to be seen. */
export function closeIdlePopUps() {
  const unfinished: ViewClass[] = [OperaView, ComicView, AskView];
  const isUnfinished = (view: BaseView) => unfinished.some(kind => view instanceof kind) || !!view.concludes().length;
  views().closeAllPopViews(isUnfinished);
}
