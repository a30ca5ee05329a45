import * as ui from '../../../ui';
import { showDefeat } from './results';

/** The heat was far from enough. */
export class PanelMatchLose extends ui.Match.Panel_MatchBattleLoseUI {
  override onInit() {
    showDefeat(this);
  }
}
