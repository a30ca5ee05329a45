import type { BaseView } from '../../../Core/View/BaseView';
import { views } from '../../../Core/View/UIManager';
import type { Sprite } from '../../../engine';
import { EnumSoundType } from '../../Common/enums';
import { closeIdlePopUps, isBusy } from '../../Player/otherBusiness';
import { sounds } from '../../Sound/SoundManager';
import { matches } from '../MatchManager';
import { PanelMatchBattle } from './PanelMatchBattle';
import { PanelMatchSelect } from './PanelMatchSelect';

/** What a result `concludes`: the contest's screen, unless the next contest already runs on it. */
export const endedContest = () => (matches().nowMatchCfg ? [] : [PanelMatchBattle]);

/** Closes a result, and leads back to the selection unless that would interrupt something. */
export function leaveResult(this: BaseView) {
  this.close();
  if (isBusy()) return;
  views().openView(PanelMatchSelect);
  closeIdlePopUps();
}

/** For the kit's `Defeat`. */
export function showDefeat(view: BaseView & Record<'clickArea' | 'clickArea1', Sprite>) {
  for (const area of [view.clickArea, view.clickArea1]) area.on('click', view, leaveResult);
  sounds().PlaySound(EnumSoundType.StageFail);
}
