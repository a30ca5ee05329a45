import { Dictionary } from '../../../Common';
import {
  type Box,
  call,
  clock,
  type Fn,
  type Label,
  type LayoutNode,
  type List,
  Sequence,
  type Sprite,
  set,
  Tween,
} from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import type { ProgressProp } from '../../Common/bars/ProgressProp';
import { GoodsType } from '../../Common/enums';
import { Global } from '../../Common/Global';
import { config } from '../../Config/ConfigManager';
import type { p_awards } from '../../Net/Proto';
import { CommonItem } from '../../Package/View/CommonItem';
import { AwardsTipOld } from '../AwardsTipOld';

/** How long each step takes, ms. */
const stepTime = 200;
const zoom = 5;
const rowHeight = 50;
/** More cells than that scroll. */
const fitting = 4;

const zoomIn = (node: Sprite, done?: Fn) => {
  node.scaleX = node.scaleY = zoom;
  Tween.to(node, { scaleX: 1, scaleY: 1 }, stepTime, { done, replace: true });
};

/** Money and experience zoom in as rows, then the items one by one. A tap anywhere shows all at once. */
export class AwardTipOld extends ui.TipAlert.AwardsTipOldUI {
  declare awardList: List<p_awards, Box>;

  onCloseHandler: Fn | null = null;
  /** The rows by the type of money, in the order in which they show. */
  boxDic = new Dictionary<Sprite>();
  itemNumDic = new Dictionary<number>();
  firstItemPosY = 345;
  /** The experience that was gained. */
  exp = 0;
  /** The experience that the text shows while it counts up. */
  curExp = 0;
  progressProp: ProgressProp = this.progressBar;
  timeline: Sequence | null = null;

  constructor() {
    super();
    const types = [GoodsType.Gold, GoodsType.BidDiamond, GoodsType.Diamond, GoodsType.Exp];
    types.forEach((type, i) => {
      this.boxDic.set(type, this.findChild(`Box${i + 1}`));
    });
    BaseItemRender.setListHandler(this.awardList, (cell, award) => this.OnRender(cell, award));
    this.panelGo.hScrollBarSkin = '';
    this.btnConfirm.on('click', this, this.ClosePanel);
    this.imgMask.on('click', this, this.StopAnimation);
  }

  ShowPanel(awards: p_awards[], closeHandler: Fn | null = null) {
    this.onCloseHandler = closeHandler;
    this.visible = this.imgMask.visible = true;
    const items: p_awards[] = [];
    this.itemNumDic.clear();
    for (const award of awards) {
      const row = this.boxDic.get(award.type);
      if (row) {
        row.findChild<Label>('Text').text = award.count;
        this.itemNumDic.set(award.type, award.count);
      } else items.push(award);
    }
    this.exp = this.itemNumDic.get(GoodsType.Exp) ?? 0;
    for (let i = 1; i <= 5; i++) this.findChild(`Box${i}`).visible = false;
    this.boxProgress.visible = false;
    this.SetAwardData(items);
    this.AdjustSize(awards.length - items.length);
    this.rows.forEach((row, i) => {
      row.y = this.firstItemPosY + i * rowHeight;
    });
    zoomIn(this.textTitle, () => this.Setata());
  }

  Setata() {
    for (const row of this.rows) {
      row.visible = true;
      zoomIn(row);
    }
    this.SetProgressData();
  }

  SetProgressData() {
    this.boxProgress.visible = this.exp !== 0;
    if (!this.exp) return this.ShowAwardTween();
    const { now, max } = this.experience;
    // After a level-up, part of the gain belongs to the level before.
    this.curExp = Math.max(0, now - this.exp);
    this.progressProp.setValue(this.curExp / max);
    this.textProgress.text = `${this.curExp}/${max}`;
    this.textLevel.text = Global.level;
    zoomIn(this.boxProgress, () => {
      const options = { step: () => this.UpdateTextProgress(), done: () => this.endProgress() };
      Tween.to(this.progress, { width: Math.min(1, now / max) * this.progressBar.width }, stepTime, options);
    });
  }

  UpdateTextProgress() {
    const { now, max } = this.experience;
    this.curExp = Math.min(now, this.curExp + (this.exp * clock.delta) / stepTime);
    this.textProgress.text = `${Math.floor(this.curExp)}/${max}`;
  }

  SetAwardData(list: p_awards[]) {
    const { awardList } = this;
    awardList.array = list;
    awardList.width = this.cellWidth * list.length;
    awardList.anchorX = list.length > fitting ? 0 : 0.5;
    awardList.x = list.length > fitting ? 0 : 280;
    this.panelGo.refresh();
    this.panelGo.scrollTo();
  }

  /** Moves everything else below so many rows. */
  AdjustSize(count: number) {
    let y = count * rowHeight + this.firstItemPosY;
    this.boxProgress.y = y;
    y += this.exp ? 20 : 10;
    this.imgListBg.y = y;
    this.panelGo.y = y + 10;
    this.btnConfirm.y = y + 210;
    this.imgBg.height = this.btnConfirm.y - this.imgBg.y + 200;
  }

  OnRender(cell: Sprite, { id, count }: p_awards) {
    let item = cell.childIfAny<CommonItem>('CommonItem');
    if (!item) {
      item = cell.addChild(new CommonItem(false));
      item.name = 'CommonItem';
    }
    cell.visible = false;
    cell.scaleX = cell.scaleY = 1.4;
    item.setDataByTypeId(id, count, true);
  }

  ShowAwardTween() {
    this.timeline?.destroy();
    this.timeline = new Sequence();
    const { awardList, panelGo } = this;
    for (const index of awardList.array.keys()) {
      const cell = awardList.getCell(index)!;
      this.timeline.to(cell, { visible: true }, 0);
      if (index >= fitting) this.timeline.to(panelGo.hScrollBar, { value: (index * this.cellWidth) / 2 }, stepTime);
      this.timeline.to(cell, { scaleX: 1, scaleY: 1 }, stepTime);
    }
    this.timeline.play();
    this.timer.after(awardList.array.length * stepTime, this, this.StopAnimation);
  }

  /** Shows everything as it is in the end. */
  StopAnimation() {
    this.imgMask.visible = false;
    this.textTitle.scaleX = this.textTitle.scaleY = 1;
    for (const row of this.rows) set(row, { visible: true, scaleX: 1, scaleY: 1 });
    this.endBar();
    this.timeline?.pause();
    for (const cell of this.awardList.cells) set(cell, { visible: true, scaleX: 1, scaleY: 1 });
    this.panelGo.scrollTo(this.awardList.width - this.panelGo.width);
  }

  ClosePanel() {
    this.hide();
    call(this.onCloseHandler);
  }

  hide() {
    this.visible = false;
    AwardsTipOld.IsShowing = false;
    this.timer.end();
    this.timeline?.destroy();
    for (const node of [this.textTitle, this.boxProgress, this.progress]) Tween.stopAll(node);
    for (const cell of this.awardList.cells) cell.visible = false;
  }

  /** The rows of what the player has received this time. */
  private get rows(): Sprite[] {
    return this.itemNumDic.getEntrys().flatMap(({ key }) => this.boxDic.get(key) ?? []);
  }

  private get cellWidth(): number {
    return (this.awardList.itemRender as LayoutNode).props.width;
  }

  /** Of the role in its level, the award included. */
  private get experience() {
    const row = config().GetConfigByIdAync('level', Global.level, 'level');
    return { now: Global.role_base.exp, max: row?.exp || 1 };
  }

  private endBar() {
    const { now, max } = this.experience;
    this.progressProp.setValue(now / max);
    this.textProgress.text = `${now}/${max}`;
  }

  private endProgress() {
    this.endBar();
    this.ShowAwardTween();
  }
}
