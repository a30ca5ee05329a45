import { getInstance } from '../../../Common';
import type { BaseView } from '../../../Core/View/BaseView';
import { UIManager } from '../../../Core/View/UIManager';
import type { Sprite } from '../../../engine';
import { ComicView } from '../../Comic/View/ComicView';
import { EnumSoundType } from '../../Common/enums';
import { OperaManager } from '../../Opera/OperaManager';
import { SoundManager } from '../../Sound/SoundManager';
import { isInBattle } from '../../WebCastActivity/otherBusiness';
import { PanelMatchBattle } from './PanelMatchBattle';
import { PanelMatchSelect } from './PanelMatchSelect';

/** Closes a result with all other pop-ups, and leads back to the selection unless that would interrupt something. */
export function leaveResult(this: BaseView) {
  const views = getInstance(UIManager);
  views.closeView2(PanelMatchBattle);
  // A story is a pop-up itself, like the result that a battle may have by now.
  if (isInBattle() || OperaManager.playing || views.getView(ComicView)) return this.close();
  views.openView(PanelMatchSelect);
  views.closeAllPopViews();
}

/** For the kit's `Defeat`. */
export function showDefeat(view: BaseView & Record<'clickArea' | 'clickArea1', Sprite>) {
  for (const area of [view.clickArea, view.clickArea1]) area.on('click', view, leaveResult);
  getInstance(SoundManager).PlaySound(EnumSoundType.StageFail);
}
