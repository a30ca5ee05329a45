/*
 * Draws an award of the quiz and marks it once it is reached. The constructor fills in what stays
 * the same, while `update` compares the present run with the row and has to be called again when
 * `info` changes.
 */
import type { Box, Label, Picture } from '../../../engine';
import type { question_awards } from '../../Config/Tables';
import { bag } from '../../Package/PackageManager';
import { ItemTip } from '../../Package/View/ItemTip';
import { asks } from '../AskManager';
import { QuizState } from '../rules';

/** An award on the score bar. */
export class AskBox {
  constructor(
    private node: Box,
    private row: question_awards,
  ) {
    // The tap and the count go by `awards`, the picture by `show_awards`. Each needs at least one
    // entry, or the destructuring throws.
    const [[, goodsId, count]] = row.awards;
    const [[, shownId]] = row.show_awards;
    node.findChild('Icon').visible = false;
    node.findChild<Label>('Text').text = row.score;
    node.findChild<Label>('numTxt').text = count;
    node.findChild<Picture>('iconLogo').skin = bag().GetGeneralBaseCfg(shownId)?.icon ?? null;
    node.on('click', this, () => ItemTip.showTip(goodsId));
  }

  update() {
    const { info } = asks();
    // The first award asks for no points, but for taking part.
    const hasRun = !!info && info.state !== QuizState.notJoined;
    this.node.findChild('Icon').visible = hasRun && info.score >= this.row.score;
  }
}
