import { clamp, Debug, sumOf, ViewUtil } from '../../../Common';
import { type Box, createNode, type Panel, type Sprite, set } from '../../../engine';
import { makeSpringy } from '../../Common/lists/springy';
import type { p_chat_msg } from '../../Net/Proto';
import { chat } from '../ChatManager';

/** Shows one line after another in the same box. */
export interface LineRow {
  readonly nodeItem: Box;
  /** Without `needShow` it only measures, and is hidden. */
  SetData(msg: p_chat_msg, needShow: boolean): void;
  GetHeight(): number;
}

interface Parts {
  /** The class of the screen, and the name of the row in its layout; the panel holds one. */
  screen: Parameters<typeof ViewUtil.GetCompByName>[0];
  template: string;
  makeRow(box: Box): LineRow;
  /** Shows while there are no lines. */
  empty: Sprite;
  /** Shows while new lines wait below the window, and leads there. */
  newMsgTip?: Sprite;
}

interface Entry {
  posY: number;
  height: number;
  msgData: p_chat_msg;
  /** While it lies in the window. */
  msgRender: LineRow | null;
}

/** Lines of different heights on a scroll panel. Only those in the window have a row, from a pool that is made once. */
export class ChatListView {
  /** The oldest first, each beginning where the one before ends. */
  private renderInfoList: Entry[] = [];
  private renderList: LineRow[] = [];
  /** Measures every line, and never shows. */
  private itemRender: LineRow;
  private rowHeight: number;
  private totalHeight = 0;

  constructor(
    private scrollView: Panel,
    private parts: Parts,
  ) {
    makeSpringy(scrollView).visible = false;
    this.bar.changeHandler = () => this.VscrollBarChanege();
    parts.newMsgTip?.on('click', this, this.ScroolToBottom);
    this.itemRender = parts.makeRow(scrollView.findChild(parts.template));
    this.itemRender.nodeItem.visible = false;
    this.rowHeight = this.itemRender.nodeItem.height;
    this.fillPool();
  }

  private get bar() {
    return this.scrollView.vScrollBar;
  }

  private fillPool() {
    const { screen, template, makeRow } = this.parts;
    const layout = ViewUtil.GetCompByName(screen, template);
    if (!layout) return Debug.logError(`${template} 获取失败`);
    const length = Math.ceil((this.scrollView.height / this.rowHeight) * 1.5);
    this.renderList = Array.from({ length }, () => makeRow(this.scrollView.addChild(createNode(layout) as Box)));
    for (const row of this.renderList) row.nodeItem.visible = false;
  }

  SetMsgList(list: readonly p_chat_msg[]) {
    this.ReSetData();
    for (const msg of list) this.append(msg);
    this.fitRange();
    this.ScroolToBottom();
  }

  /** The window follows the new line, unless the player is reading older ones. */
  AddMsg(msg: p_chat_msg) {
    const isFull = this.renderInfoList.length >= chat().MaxLeng;
    const wasNearEnd = this.needScrool();
    const { value: place, max: end } = this.bar;
    const trimmed = isFull ? this.CleanTopMsg() : 0;
    this.append(msg);
    this.fitRange();
    if (place >= end || (trimmed ? wasNearEnd : this.needScrool())) return this.ScroolToBottom();
    // If the lines that were being read are gone, that is the top.
    if (trimmed) this.moveTo(place - trimmed);
    this.showTip(true);
  }

  ScroolToBottom() {
    this.moveTo(this.bar.max);
  }

  SetVisible(isVisible: boolean) {
    this.scrollView.visible = isVisible;
    this.showEmpty();
  }

  ReSetData() {
    for (const entry of this.renderInfoList) this.recycleRender(entry);
    this.renderInfoList = [];
    this.totalHeight = 0;
    this.bar.value = 0;
  }

  private append(msgData: p_chat_msg) {
    this.itemRender.SetData(msgData, false);
    const height = this.itemRender.GetHeight();
    this.renderInfoList.push({ posY: this.totalHeight, height, msgData, msgRender: null });
    this.totalHeight += height;
  }

  /** Drops the oldest lines, and tells how high they were. */
  private CleanTopMsg(): number {
    const dropped = this.renderInfoList.splice(0, chat().CleanNum);
    const height = sumOf(dropped, entry => entry.height);
    for (const entry of dropped) this.recycleRender(entry);
    for (const entry of this.renderInfoList) {
      entry.posY -= height;
      if (entry.msgRender) entry.msgRender.nodeItem.y = entry.posY;
    }
    this.totalHeight -= height;
    return height;
  }

  /** Never 0, so that a short list gives way to a finger too. */
  private fitRange() {
    this.bar.max = Math.max(1, this.totalHeight - this.scrollView.height);
    this.showEmpty();
  }

  private needScrool() {
    return this.bar.value >= this.bar.max - 2 * this.rowHeight;
  }

  /** The bar reports changes only, but other lines may lie at the same place now. */
  private moveTo(value: number) {
    this.bar.value = value;
    this.VscrollBarChanege();
  }

  private VscrollBarChanege() {
    const top = clamp(this.bar.value, 0, this.bar.max);
    const isInWindow = ({ posY, height }: Entry) => posY + height >= top && posY <= top + this.scrollView.height;
    for (const entry of this.renderInfoList) if (!isInWindow(entry)) this.recycleRender(entry);
    for (const entry of this.renderInfoList) if (isInWindow(entry)) this.AddRenderToView(entry);
    if (this.needScrool()) this.showTip(false);
  }

  private AddRenderToView(entry: Entry) {
    const row = entry.msgRender ? null : this.renderList.pop();
    if (!row) return;
    row.SetData(entry.msgData, true);
    row.nodeItem.y = entry.posY;
    entry.msgRender = row;
  }

  private recycleRender(entry: Entry) {
    if (!entry.msgRender) return;
    set(entry.msgRender.nodeItem, { visible: false, y: 0 });
    this.renderList.push(entry.msgRender);
    entry.msgRender = null;
  }

  private showTip(isShown: boolean) {
    if (this.parts.newMsgTip) this.parts.newMsgTip.visible = isShown;
  }

  private showEmpty() {
    this.parts.empty.visible = this.scrollView.visible && !this.renderInfoList.length;
  }
}
