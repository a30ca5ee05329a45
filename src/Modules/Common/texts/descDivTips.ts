import * as ui from '../../../ui';
import { explains } from './explains';

export class descDivTips extends explains(ui.Common.descDivTipUI) {}
