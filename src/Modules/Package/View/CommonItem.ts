import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { clock, Label, pointer, Rect, type Sprite, set } from '../../../engine';
import * as ui from '../../../ui';
import { Animator } from '../../Animation/Animator';
import { CommonEnum } from '../../Common/CommonEnum';
import { GoodsColor, GoodsType } from '../../Common/enums';
import { Global } from '../../Common/Global';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import { config } from '../../Config/ConfigManager';
import type { goods } from '../../Config/Tables';
import { equipment } from '../../Equipment/EquipmentManager';
import { p_awards, type p_kvi } from '../../Net/Proto';
import type { BaseItemVo } from '../BaseItemVo';
import { EquipItemVo } from '../EquipItemVo';
import { bag } from '../PackageManager';
import { ItemTip } from './ItemTip';

/** Awards of these types and above are not bound to the role. */
const unbound = 1000;

/** Rows of `Animation`. */
const orangeGlow = 193;
const redGlow = 194;

/** In ms: for so long after it has come up, nobody asks what it is. */
const settling = 1000;

type Text = string | number;

/** An item or an award, as the whole game shows it. */
export class CommonItem extends ui.Package.CommonItemUI {
  static readonly width = 130;
  static readonly height = 130;

  /** 0 for an empty cell. */
  typeId = 0;
  /** The row of the last type that was shown by its id. */
  itemCfg: goods | null = null;
  isBind = false;
  IsShowTip: boolean;
  /** Marks what is made for the other sex. */
  showSexBan = false;
  /** Attributes of the piece beyond those of its type, for its tip. */
  p_ex_ext: p_kvi[] | null = null;
  private isClickable = false;
  private shownId = 0;
  /** By the clock, in ms. */
  private arrivedAt = Number.NEGATIVE_INFINITY;
  private effect: Animator | null = null;
  private txtStage: Label | null = null;

  constructor(showTip = true, scale = 1) {
    super();
    // The whole cell takes the tap, not only the picture.
    this.icon.hitArea = new Rect(-this.icon.x, -this.icon.y, CommonItem.width, CommonItem.height);
    this.scaleX = this.scaleY = scale;
    this.nameBox.scaleX = this.nameBox.scaleY = 1 / scale;
    this.IsShowTip = showTip;
    this.AddTip(showTip);
  }

  static new80(showTip = true, scale = 0.82) {
    return new CommonItem(showTip, scale);
  }

  /** [type id, count] or [type, type id, count] as the server would send it. */
  static getAwardByArray(arr: number[] | null): p_awards | null {
    if (!arr?.length) return null;
    const [id, count] = arr.length === 2 ? arr : arr.length === 3 ? arr.slice(1) : [0, 0];
    return set(new p_awards(), { type: arr[0], id, count });
  }

  static getAwards(list: number[][]): p_awards[] {
    return list.map(arr => CommonItem.getAwardByArray(arr)).filter(award => award !== null);
  }

  // Filling

  setDataByTypeId(typeId: number, num = 1, showName = false, isBind = false) {
    this.typeId = typeId;
    this.itemCfg = bag().GetGeneralBaseCfg(typeId);
    this.show(this.itemCfg, num, showName, isBind);
  }

  SetData(typeId: number, num = 1, showName = false, isBind = false) {
    this.setDataByTypeId(typeId, num, showName, isBind);
  }

  setDataByArray(arr: number[], showName = false) {
    this.setP_awards(CommonItem.getAwardByArray(arr) ?? new p_awards(), showName);
  }

  setP_awards({ type, id, count }: p_awards, showName = false) {
    this.setDataByTypeId(id, count, showName, type < unbound);
  }

  setDataByVo(item: BaseItemVo | null, num = 1, showName = false) {
    if (!item) {
      this.CleanData();
      return;
    }
    this.typeId = item.id;
    this.show(item, num, showName, item.isBind);
    this.ban(item instanceof EquipItemVo ? item.sex : 0);
  }

  /** Leaves a grey frame. */
  CleanData() {
    this.typeId = 0;
    this.show(null, 1, false, false);
    this.ImgBan.visible = false;
  }

  private show(item: goods | null, num: number, showName: boolean, isBind: boolean) {
    // Some lists fill their cells again and again.
    if (this.typeId !== this.shownId) this.arrive();
    this.shownId = this.typeId;
    this.SetByPgoodsData(item);
    this.SetNum(num);
    if (item && showName) this.SetName(item.name, CommonEnum.getColorStr(item.color));
    else this.SetName('');
    this.StarNum = starOf(item);
    this.SetIsBind(isBind);
  }

  /** For a celebration: it comes up anew, even if it is the same as last time. */
  arrive() {
    this.arrivedAt = clock.now;
  }

  // Parts

  /** The picture in its frame, and nothing else. */
  SetByPgoodsData(item: goods | null) {
    this.bg_img.skin = bag().GetItemBgColor(item?.color ?? GoodsColor.Gray, item?.type);
    this.icon.visible = !!item;
    if (!item) return;
    // While the new picture loads, the old one would be wrong.
    if (this.icon.skin !== item.icon) this.icon.skin = null;
    loadPicture(this.icon, item.icon);
  }

  SetNum(num: number) {
    this.lab_num.text = num === 1 ? '' : GameStringUtil.GetMoneyFormatZh(num);
  }

  SetNumTxt(text: Text, color?: string, fontSize?: number) {
    write(this.lab_num, text, color, fontSize);
  }

  SetLeftTxt(text: Text, color?: string, fontSize?: number) {
    write(this.num_left, text, color, fontSize);
  }

  SetRightTxt(text: Text, color?: string, fontSize?: number) {
    write(this.num_right, text, color, fontSize);
  }

  SetName(text: string, color?: string, _fontSize?: number) {
    write(this.lab_name, text, color);
    this.fitNamePlate();
  }

  SetNameFontSize(size: number) {
    this.lab_name.fontSize = size;
    this.fitNamePlate();
  }

  /** The colours of the qualities are light ones, so names bring their own dark ground. */
  private fitNamePlate() {
    const { lab_name, namePlate } = this;
    namePlate.visible = lab_name.text !== '';
    if (!namePlate.visible) return;
    namePlate.width = lab_name.textWidth + 16;
    namePlate.height = lab_name.textHeight + 2 * lab_name.y;
  }

  /** Names look the same everywhere. */
  SetNameStroke(_color?: string, _size?: number) {}

  SetIsBind(flag: boolean) {
    this.isBind = flag;
    this.bindFlag_img.visible = flag;
  }

  set StarNum(count: number) {
    this.StarNode.visible = count > 0;
    this.StarNode.children.forEach((star, i) => {
      star.visible = i < count;
    });
  }

  ShowStage(stage: number | null) {
    if (stage != null && !this.txtStage) {
      this.txtStage = this.addChild(new Label());
      set(this.txtStage, { x: 18, y: 95, width: 50, height: 22, fontSize: 20 });
      set(this.txtStage, { color: '#ffffff', stroke: 2, strokeColor: '#000000' });
    }
    if (!this.txtStage) return;
    this.txtStage.visible = stage != null;
    this.txtStage.text = `${stage}阶`;
  }

  showEquip() {
    const row = equipment().getEquipmentCfg(this.typeId);
    if (!row) return;
    this.ShowStage(row.step);
    this.StarNum = row.star;
  }

  hideEquip() {
    this.ShowStage(null);
  }

  setSexStatus() {
    this.ban(this.itemCfg?.sex_type ?? 0);
  }

  private ban(sex: number) {
    this.ImgBan.visible = this.showSexBan && sex > 0 && sex !== Global.role_base.sex;
  }

  /** A light runs around orange goods and better ones. */
  showEffect(show: boolean) {
    const color = this.itemCfg?.color ?? GoodsColor.Gray;
    const glows = show && color >= GoodsColor.Orange;
    if (glows) {
      const id = color >= GoodsColor.Red ? redGlow : orangeGlow;
      this.effect = this.ShowItemFx(id, 1, 0, 0, 0, this.effectBox, this.effect);
    }
    if (this.effect) this.effect.visible = glows;
  }

  ShowItemFx(id: number, scale: number, x: number, y: number, pivot: number, parent: Sprite, used: Animator | null) {
    const animator = used ?? new Animator();
    parent.addChild(animator);
    animator.showActionById(id, true);
    return set(animator, { x, y, pivotX: pivot, pivotY: pivot, scaleX: scale, scaleY: scale });
  }

  // Taps

  /** A tap shows what the item is. */
  AddTip(show = true) {
    if (show === this.isClickable) return;
    if (show) this.icon.on('click', this, this.onShowTip);
    else this.icon.off('click', this, this.onShowTip);
    this.isClickable = show;
  }

  /** A tap shows where to get the item. */
  AddFromTip() {
    if (this.isClickable) return;
    this.icon.on('click', this, this.onClick);
    this.isClickable = true;
  }

  /** Whoever taps on where an item comes up doesn't ask what it is. One that another tip has covered is there already. */
  onShowTip() {
    const isStray = pointer.isBlind && clock.now - this.arrivedAt < settling;
    if (this.typeId && this.IsShowTip && !isStray) this.doShowTip();
  }

  doShowTip() {
    ItemTip.showTip(this.typeId, this.p_ex_ext);
  }

  onClick() {
    if (this.typeId) bag().ShowGoodsFromTip(this.typeId);
  }
}

function starOf(item: goods | null): number {
  if (item instanceof EquipItemVo) return item.star;
  if (item?.type === GoodsType.Equip) return equipment().getEquipmentCfg(item.id)?.star ?? 0;
  if (item?.type !== GoodsType.MammonComp) return 0;
  return config().GetConfigByIdAync('mammon_equip', item.id)?.star ?? 0;
}

function write(label: Label, text: Text, color?: string, fontSize?: number) {
  label.text = text;
  if (color) label.color = color;
  if (fontSize) label.fontSize = fontSize;
}
