import { findClass } from '../../Common';
import type { Sprite } from '../../engine';

export class ActivityHandlerGenerator {
  /** What runs the page of an activity. */
  static createHandler(activityId: number, view: Sprite) {
    const Handler = findClass('Activity.CommonActivityHandler');
    return Handler && new Handler(activityId, view);
  }
}
