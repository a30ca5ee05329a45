import * as ui from '../../../ui';
import { showDefeat } from './results';

/** The contest has closed before the player was done. */
export class PanelMatchTime extends ui.Match.Panel_MatchBattleTimeUI {
  override onInit() {
    showDefeat(this);
  }
}
