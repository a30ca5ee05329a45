import { type ViewClass, views } from '../../Core/View/UIManager';
import { clock } from '../../engine';
import { AskResultView } from '../Ask/View/AskResultView';
import { AskView } from '../Ask/View/AskView';
import { PanelBattle } from '../Battle/View/PanelBattle';
import { PanelPreBattle } from '../Battle/View/PanelPreBattle';
import { PanelBossAwardsView } from '../Boss/View/PanelBossAwardsView';
import { CardNewRoleView } from '../Card/View/CardNewRoleView';
import { Panel_CardFight } from '../CardFight/View/Panel_CardFight';
import { ComicView } from '../Comic/View/ComicView';
import { Build_LevelUp } from '../Company/LevelUp/Build_LevelUp';
import { PopViewSmCompose } from '../ConAndSoulMate/View/PopViewSmCompose';
import { DrawAwardView } from '../Draw/View/DrawAwardView';
import { PanelMatchBattle } from '../Match/View/PanelMatchBattle';
import { PanelMatchLose } from '../Match/View/PanelMatchLose';
import { PanelMatchTime } from '../Match/View/PanelMatchTime';
import { PanelMatchWin } from '../Match/View/PanelMatchWin';
import { OperaManager } from '../Opera/OperaManager';
import { OperaView } from '../Opera/View/OperaView';
import { PanelProductReport } from '../Products/View/PanelProductReport';
import { LiveAwardsView } from '../TipAlert/View/LiveAwardsView';
import { isOwnShowWatched } from '../WebCastActivity/showScreens';
import { PanelWebCastActivityComplete } from '../WebCastActivity/View/PanelWebCastActivityComplete';
import { OpenFunction } from './View/OpenFunction';
import { Role_LevelUp } from './View/Role_LevelUp';

const isOpen = (screen: ViewClass) => !!views().getView(screen);

/** From the face-off on. */
export const isInBattle = () => isOpen(PanelPreBattle) || isOpen(PanelBattle);

const isInContest = () => !!views().getView(PanelMatchBattle)?.IsActive();
const isInStory = () => OperaManager.playing || isOpen(ComicView);

/** Shows and contests run on while the player is elsewhere. What their end must not interrupt, in the words of a refusal. */
export function otherBusiness(): string | null {
  if (isInBattle() || isInContest()) return '正在其他活动中';
  if (isInStory()) return '正在剧情中';
  return isOpen(Panel_CardFight) ? '正在战斗中' : null;
}

/** Whether another screen would lead the player away from something that runs. */
export const isBusy = () => !!otherBusiness() || isOwnShowWatched();

/** Where each tap or second counts, so that news waits. A fight keeps its news to itself until the verdict. */
export const isAbsorbed = () => isInStory() || isInBattle() || isInContest() || isOwnShowWatched() || isOpen(AskView);

/** In ms: how often news that waits looks whether its time has come. */
const freeCheck = 300;

/** Runs a step as soon as the player has a mind for it. It ends with the timers of its owner. */
export function whenFree(owner: object, step: () => void) {
  // Beside other news that waits.
  if (isAbsorbed()) clock.another(freeCheck, owner, whenFree, [owner, step]);
  else step();
}

/** What the player would miss for good: stories, a quiz, new levels and features, and all that tells of awards. */
const unmissable = (): ViewClass[] => [
  ...[OperaView, ComicView, AskView, AskResultView, PopViewSmCompose],
  ...[CardNewRoleView, Role_LevelUp, Build_LevelUp, OpenFunction],
  ...[PanelMatchWin, PanelMatchLose, PanelMatchTime, PanelWebCastActivityComplete],
  ...[LiveAwardsView, PanelProductReport, PanelBossAwardsView, DrawAwardView],
];

const isUnmissable = (kind: Function) => unmissable().some(one => one === kind);

/** Makes way for a contest or a room. */
export function closeIdlePopUps() {
  views().closeAllPopViews(view => isUnmissable(view.constructor) || !!view.concludes().length);
}

/** Makes way for a battle, also from what is still on its way. The result of an older one closes with its stage. */
export const dropIdlePopUps = () => views().dropAllPopViews(isUnmissable);
