/*
 * Clones the named box of the item layout and writes the text into its label; placing, moving and
 * destroying it is left to the caller.
 */
import { ViewUtil } from '../../../Common';
import type { Box, Label } from '../../../engine';
import * as ui from '../../../ui';

export type NumberBox = 'greatScoreBox' | 'badScoreBox' | 'goldBox' | 'expBox';

/** A gain or a loss, ready to fly. */
export function floatingNumber(kind: NumberBox, text: string): Box {
  const box: Box = ViewUtil.CloneViewComp(ui.WebCastActivity.WebCastActivityItemUI, kind);
  box.findChild<Label>('scoreTxt').text = text;
  return box;
}
