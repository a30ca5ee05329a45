import type { Sprite } from '../../engine';
import { CommonActivityHandler } from './CommonActivityHandler';

export class ActivityHandlerGenerator {
  /** What runs the page of an activity. */
  static createHandler(activityId: number, view: Sprite) {
    return new CommonActivityHandler(activityId, view);
  }
}
