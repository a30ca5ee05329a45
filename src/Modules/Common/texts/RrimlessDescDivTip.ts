import * as ui from '../../../ui';
import { explains } from './explains';

/** A pop-up that explains something, without a frame around it. */
export class RrimlessDescDivTip extends explains(ui.Common.RrimlessDescDivTipUI) {}
