import { BaseScene } from '../../Core/Scene/BaseScene';

/** A place with nothing in it. */
export class EmptyScene extends BaseScene {}
