import * as ui from '../../../ui';
import { endedContest, showDefeat } from './results';

/** The heat was far from enough. */
export class PanelMatchLose extends ui.Match.Panel_MatchBattleLoseUI {
  override concludes = endedContest;

  override onInit() {
    showDefeat(this);
  }
}
