import { loadPicture } from '../../../Core/Loader/ImgLoader';
import type { List } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import type { p_live_chat } from '../../Net/Proto';
import { wordsOf } from '../Crowd/lines';
import { room } from '../WebCastManager';

type Cell = ui.WebCast.Panel_HistoryUI.historyList;

/** What has been said in a room, the newest line at the bottom. */
export class PanelHistory extends ui.WebCast.Panel_HistoryUI {
  declare historyList: List<p_live_chat, Cell>;

  override onInit() {
    BaseItemRender.setListHandler(this.historyList, historyItemRender);
    this.btnClose.on('click', this, this.close, [true]);
  }

  override onShow(isMy: boolean) {
    this.updateView(isMy);
  }

  private updateView(isMy: boolean) {
    const lines = room().getHistoryDanMuList(isMy);
    this.historyList.array = lines;
    this.historyList.scrollTo(lines.length - 1);
    this.empty.visible = !lines.length;
  }
}

function historyItemRender(cell: Cell, line: p_live_chat) {
  loadPicture(cell.headImg, line.role_head);
  cell.nameTxt.text = `${line.role_name}：${wordsOf(line)}`;
}
