import { LayoutView } from '../../engine';

export class BaseDialog extends LayoutView {}
