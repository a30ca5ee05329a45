/*
 * Shows the description of one `RankGo` row and, on a tap, hands the row's link to the link
 * manager. An id without a row leaves the text empty and the tap without effect.
 */
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import type * as ui from '../../../ui';
import { links } from '../../Common/links/NavigateManager';
import { config } from '../../Config/ConfigManager';
import type { RankGo } from '../../Config/Tables';

/** Leads to a feature that helps in a race. */
export class RankGoItem extends BaseItemRender<ui.Rank.Panel_RankActivityUI.goList> {
  private row: RankGo | null = null;

  override SetData(id: number) {
    this.row = config().GetConfigByIdAync('RankGo', id);
    this.nodeItem.t1.text = this.row?.des ?? '';
    this.nodeItem.on('click', this, this.follow);
  }

  private follow() {
    if (this.row) links().OnLink(this.row.link);
  }
}
