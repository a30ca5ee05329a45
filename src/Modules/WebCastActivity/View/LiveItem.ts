/*
 * Fills a row of the daily list: the shared entry sets texts, awards and buttons, and the id picks
 * the background.
 */
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import type * as ui from '../../../ui';
import type { live_type } from '../../Config/Tables';
import { ShowEntry } from './ShowEntry';

/** A daily show in the programme. */
export class LiveItem extends BaseItemRender<ui.WebCastActivity.Panel_WebCastActivityUI.liveList> {
  private entry = new ShowEntry(this.nodeItem);

  SetData(data: live_type) {
    const { liveBg1, liveBg2, liveBg3 } = this.nodeItem;
    this.entry.show(data);
    // Id 2 matches index 1, so liveBg2 alone is seen.
    for (const [index, picture] of [liveBg1, liveBg2, liveBg3].entries()) picture.visible = index + 1 === data.id;
  }
}
