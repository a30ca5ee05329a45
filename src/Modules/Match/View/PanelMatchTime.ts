import * as ui from '../../../ui';
import { endedContest, showDefeat } from './results';

/** Only time was lacking: the heat came close, or the contest has closed early. */
export class PanelMatchTime extends ui.Match.Panel_MatchBattleTimeUI {
  override concludes = endedContest;

  override onInit() {
    showDefeat(this);
  }
}
