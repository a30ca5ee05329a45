import { bus } from '../../../Common';
import type { Box, Label } from '../../../engine';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import type { ScaleList } from '../../Common/lists/ScaleList';
import { StripSlider } from '../../Common/lists/StripSlider';
import type { live_dress, live_dress_star } from '../../Config/Tables';
import { CommonItem } from '../../Package/View/CommonItem';
import { activate, type Cost, costOf, describe, isInUse, putOn, starsOf, starUp } from '../dresses';
import { DressType } from '../enums';
import { wardrobe } from '../PrimpManager';
import { PrimpIconItem } from './PrimpIconItem';
import { PrimpSkinImgItem } from './PrimpSkinImgItem';
import { offer, showStarNum } from './pieces';

/** By dress type − 1. */
const titles = ['背景', '床', '玩具', '窗帘', '挂画', '摆件', '灯饰'];
const cellWidth = 121;

/** The dresses of one type in a showroom, with all about the one on the pedestal. */
export class PanelPrimpList extends ui.WebCastPrimp.Panel_PrimpListUI {
  declare list: ListOf<PrimpIconItem>;
  declare skinList: ScaleList<live_dress, Box>;
  curType = DressType.bed;
  /** The same in both lists. */
  curIndex = 0;
  /** The dress that was last activated here. */
  private activated?: live_dress;
  private readonly item = this.itemNode.addChild(new CommonItem());
  private readonly strip = new StripSlider(this.list, cellWidth);

  private get curSkin(): live_dress | undefined {
    return this.list.array[this.curIndex];
  }

  override onInit() {
    this.closeBtn.on('click', this, this.close, [true]);
    this.btn_last.on('click', this, this.step, [-1]);
    this.btn_next.on('click', this, this.step, [1]);
    this.little_btn_last.on('click', this, this.stepAtRest, [-1]);
    this.little_btn_next.on('click', this, this.stepAtRest, [1]);
    this.btn_activate.on('click', this, this.act, [this.activateHere]);
    this.btn_upgrade.on('click', this, this.act, [this.starUpHere]);
    this.primpBtn.on('click', this, this.act, [putOn]);
    BaseItemRender.setListHandler(this.list, PrimpIconItem, this, this.list);
    BaseItemRender.setListHandler(this.skinList, PrimpSkinImgItem);
    this.skinList.onSelectIndexChange = index => this.select(index);
  }

  override onShow(type = this.curType) {
    this.curType = type;
    this.activated = undefined;
    this.titleTxt.text = titles[type - 1];
    const dresses = wardrobe().getSkinList(type);
    this.list.array = this.skinList.array = dresses;
    this.onItemClick(Math.max(0, dresses.findIndex(isInUse)));
    bus().on(CommonEnum.EventKey_updatePrimp, this, this.updateView);
    bus().on(CommonEnum.EventKey_PackageItem, this, this.updateView);
  }

  override onHide() {
    bus().off(CommonEnum.EventKey_updatePrimp, this, this.updateView);
    bus().off(CommonEnum.EventKey_PackageItem, this, this.updateView);
  }

  private act(action: (dress: live_dress) => void) {
    if (this.curSkin) action.call(this, this.curSkin);
  }

  private activateHere(dress: live_dress) {
    this.activated = dress;
    activate(dress);
  }

  private starUpHere(dress: live_dress) {
    starUp(dress, dress === this.activated);
  }

  // The selection

  onItemClick(index: number) {
    this.skinList.jumpToIndex(index);
    this.select(index);
  }

  private step(by: number) {
    if (this.list.array[this.curIndex + by]) this.onItemClick(this.curIndex + by);
  }

  private stepAtRest(by: number) {
    if (!this.strip.running) this.step(by);
  }

  private select(index: number) {
    this.curIndex = index;
    this.strip.reveal(index);
    this.updateView();
  }

  // The selected dress

  private updateView() {
    this.list.refresh();
    if (this.curSkin) this.setData(this.curSkin);
    this.refreshRedPoint();
  }

  private setData(dress: live_dress) {
    const { owned, star, now, next } = starsOf(dress);
    this.nameTxt.text = dress.name;
    this.powerTxt.text = owned?.charm ?? 0;
    this.getwayTxt.text = dress.getWay;
    showStarNum(this.starList, star);
    this.starList.visible = this.btn_upgrade.visible = !!owned;
    this.lockImg.visible = this.btn_activate.visible = !owned;
    this.maxImg.visible = !!owned && !next;
    this.selectImg.visible = !!owned && isInUse(dress);
    this.primpBtn.visible = !!owned && !isInUse(dress);
    this.showAttributes(now, owned && next);
    this.showCost(costOf(owned ? next : now));
  }

  private showAttributes(now: live_dress_star | null, next: live_dress_star | null) {
    [this.eff1, this.eff2, this.eff3, this.eff4].forEach((row, i) => {
      const [attribute, raised] = [now?.attrs[i], next?.attrs[i]];
      row.visible = !!attribute;
      if (!attribute) return;
      const label = (name: string) => row.findChild<Label>(`${name}${i + 1}`);
      const [name, value] = describe(attribute);
      label('effName').text = name;
      label('effValue').text = `  ${value}`;
      label('effAddValue').text = raised ? `+${describe([raised[0], raised[1] - attribute[1]])[1]}` : '';
    });
  }

  private showCost(cost: Cost | null) {
    this.box_upgrade.visible = !!cost;
    if (!cost) return;
    this.item.SetData(cost.goods);
    this.item.SetNumTxt(`${cost.have}/${cost.need}`);
    offer(this.btn_activate, cost);
    offer(this.btn_upgrade, cost);
  }

  private refreshRedPoint() {
    const calls = this.list.array.map(({ id }) => wardrobe().checkSkinStar(id));
    this.lastRedPoint.visible = calls.slice(0, this.curIndex).includes(true);
    this.nextRedPoint.visible = calls.slice(this.curIndex + 1).includes(true);
  }
}
