import { BaseView } from './BaseView';

/** The base of the places between which the player moves. */
export class BaseScene extends BaseView {}
