/*
 * A picture that remembers its alert type, so CornerAlert can find it.
 */
import { Picture } from '../../../engine';
import type { CornerAlertType } from '../CornerAlertType';

export class CornerAlertItem extends Picture {
  constructor(readonly curType: CornerAlertType) {
    super();
  }
}
