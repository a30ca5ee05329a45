import { getInstance } from '../../../Common';
import type { BaseView } from '../../../Core/View/BaseView';
import { UIManager } from '../../../Core/View/UIManager';
import type { Sprite } from '../../../engine';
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
  // The battle's own result may lie beneath.
  if (isInBattle()) return this.close();
  if (!OperaManager.playing) views.openView(PanelMatchSelect);
  views.closeAllPopViews();
}

/** For the kit's `Defeat`. */
export function showDefeat(view: BaseView & Record<'clickArea' | 'clickArea1', Sprite>) {
  for (const area of [view.clickArea, view.clickArea1]) area.on('click', view, leaveResult);
  getInstance(SoundManager).PlaySound(EnumSoundType.StageFail);
}
