import * as ui from '../../../ui';
import { explains } from './explains';

/** Without a frame. */
export class RrimlessDescDivTip extends explains(ui.Common.RrimlessDescDivTipUI) {}
