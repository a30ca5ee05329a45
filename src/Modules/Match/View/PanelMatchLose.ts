import * as ui from '../../../ui';
import { showDefeat } from './results';

/** The heat has not sufficed. */
export class PanelMatchLose extends ui.Match.Panel_MatchBattleLoseUI {
  override onInit() {
    showDefeat(this);
  }
}
