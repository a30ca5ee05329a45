/*
 * Builds a new CommonActivityHandler on each call, whatever the activity id is.
 */
import type { Sprite } from '../../engine';
import { CommonActivityHandler } from './CommonActivityHandler';

export class ActivityHandlerGenerator {
  static createHandler(activityId: number, view: Sprite) {
    return new CommonActivityHandler(activityId, view);
  }
}
