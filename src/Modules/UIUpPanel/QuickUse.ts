import { bus, getInstance } from '../../Common';
import { LayerManager } from '../../Core/Layer/LayerManager';
import { keepPlace } from '../../Core/View/keepPlace';
import { views } from '../../Core/View/UIManager';
import { Button, clock, List, pointer, type Sprite, set, stage, TextInput } from '../../engine';
import { GameDataManager } from '../../Manager/GameDataManager';
import * as ui from '../../ui';
import { CardFightManager } from '../CardFight/CardFightManager';
import { CommonEnum } from '../Common/CommonEnum';
import { MenuType } from '../Common/enums';
import { commonValue } from '../Config/commonValue';
import { equipment } from '../Equipment/EquipmentManager';
import { EquipmentModel } from '../Equipment/EquipmentModel';
import { gainOf, isTooEarly } from '../Equipment/rules/wearing';
import { EquipItem } from '../Equipment/View/EquipItem';
import { PopviewGotNoWearTip } from '../Equipment/View/PopviewGotNoWearTip';
import { guide } from '../Guide/GuideManager';
import type { BaseItemVo } from '../Package/BaseItemVo';
import type { EquipItemVo } from '../Package/EquipItemVo';
import { bag } from '../Package/PackageManager';
import { ItemTip } from '../Package/View/ItemTip';
import { otherBusiness } from '../Player/otherBusiness';
import { isShowWatched } from '../WebCastActivity/showScreens';

const isEquip = (item: BaseItemVo): item is EquipItemVo => item.menuType === MenuType.Equip;

/** Where an offer may lie, the best place first: there is room in the city, the live room, and full screens. */
const places = [
  { x: 240, y: 895 },
  { x: 220, y: 620 },
  { x: 230, y: 230 },
];
/** In ms. Nobody taps sooner on a screen that has just opened. */
const lookTime = 300;
/** Where the panel is tried, across and down: no button slips through. */
const mesh = { x: 45, y: 33 };

/**
 * Offers what the player has just received, one after the other: to use, or to wear. It never covers what takes taps;
 * where there is no room, and during a lesson, a show or a fight, it waits.
 */
export class QuickUse extends ui.Common.QuickUseUI {
  /** The first one shows. */
  private _showItemList: BaseItemVo[] = [];
  /** In ms. */
  private _perItemShowTime: number;
  private _endTime = 0;
  /** Seconds. */
  private _leftTime = 0;
  private _word = '';
  private _inTimer = false;
  private _item = new EquipItem(false);

  static get Ins(): QuickUse {
    return getInstance(QuickUse);
  }

  constructor() {
    super();
    this.Item.addChild(set(this._item, { x: 65, y: 65 }));
    LayerManager.UIMessage.addChild(set<QuickUse>(this, { visible: false }));
    this._perItemShowTime = Number(commonValue(159));
    this.Btn.on('click', this, this.OnClickUse);
    this.BtnClose.on('click', this, this.OnClickClose);
    this.ItemClick.on('click', this, this.OnClickItem);
    GameDataManager.Instance.managerList.push(this);
    bus().on(CardFightManager.EventHasFightEnd, this, this.UpdateShow);
    bus().on(CommonEnum.EventKey_PackageItem, this, this.showCount);
  }

  /** Equipment is offered piece by piece, items once for all that the bag holds. */
  AddShowItem(item: BaseItemVo, needUpdateView = true) {
    const isOffered = this._showItemList.some(other => other.id === item.id && other.isBind === item.isBind);
    if (isEquip(item) || !isOffered) this._showItemList.push(item);
    if (needUpdateView) this.UpdateShow();
  }

  /** Shows the first offer that still holds, for its full time. */
  UpdateShow() {
    const list = this._showItemList;
    while (list.length && !this.CheckItemShow(list[0])) list.shift();
    if (!list.length) return this.close();
    const [item] = list;
    this._item.SetEquip(item);
    this.showCount();
    this._word = isEquip(item) ? '穿戴' : '使用';
    this.startCountdown();
    this.TxtName.text = item.name;
    this.TxtName.color = CommonEnum.getColorStr(item.color);
    this.timer.every(lookTime, this, this.findPlace);
    this.findPlace();
  }

  /** Others may be used up while an offer waits. */
  private showCount() {
    const [item] = this._showItemList;
    if (item && !isEquip(item)) this._item.CommonItem.SetNum(countOf(item));
  }

  /** The time of an offer runs only while it shows. */
  Show(isShow: boolean) {
    if (isShow && !this.visible) this.startCountdown();
    this.visible = isShow;
    this.StartTimer(isShow);
  }

  /** The next offer shows it again. */
  override close() {
    this.timer.stop(this, this.findPlace);
    this.Show(false);
  }

  /** It stays where it is as long as it can. */
  private findPlace() {
    const { x, y, visible } = this;
    const mayShow = !otherBusiness() && !isShowWatched() && !guide().currTrigger;
    const place = mayShow && (visible ? [{ x, y }, ...places] : places).find(one => this.isFree(one));
    if (visible && !(place && place.x === x && place.y === y)) keepPlace(this);
    if (place) set<QuickUse>(this, place);
    this.Show(!!place);
  }

  private isFree(place: { x: number; y: number }): boolean {
    // What lies beneath it is asked for.
    this.mouseEnabled = false;
    let isFree = true;
    for (let x = 0; isFree && x <= this.width; x += mesh.x) {
      for (let y = 0; isFree && y <= this.height; y += mesh.y) {
        isFree = !takesTap(pointer.hit(place.x + x, place.y + y));
      }
    }
    this.mouseEnabled = true;
    return isFree;
  }

  CheckItemShow(item: BaseItemVo | null): boolean {
    if (!item) return false;
    return isEquip(item) ? this.CheckEquipShow(item) : this.CheckPackageItemShow(item);
  }

  CheckPackageItemShow(itemVol: BaseItemVo): boolean {
    return countOf(itemVol) > 0;
  }

  /** Whether the player has the piece, may wear it, and would gain by it. */
  CheckEquipShow(equip: EquipItemVo): boolean {
    return !!equipment().getEquipById(equip.equipId) && !isTooEarly(equip) && gainOf(equip) > 0;
  }

  CleanData() {
    this._showItemList = [];
    this.close();
  }

  private StartTimer(isStart: boolean) {
    if (isStart === this._inTimer) return;
    this._inTimer = isStart;
    if (isStart) this.timer.every(1000, this, this.SecondTimer);
    else this.timer.stop(this, this.SecondTimer);
  }

  private startCountdown() {
    this._endTime = clock.now + this._perItemShowTime;
    this._leftTime = Math.floor(this._perItemShowTime / 1000);
    this.writeTime();
  }

  private SecondTimer() {
    if (this._endTime <= clock.now) {
      keepPlace(this);
      return this.OnClickClose();
    }
    this._leftTime--;
    this.writeTime();
  }

  private writeTime() {
    this.TxtBtn.text = `${this._word}(${this._leftTime})`;
  }

  private OnClickUse() {
    if (pointer.isBlind) return;
    const [item] = this._showItemList;
    if (item && isEquip(item)) getInstance(EquipmentModel).equipWearTos(item.equipId);
    // The stack that was offered may be gone, and another one there.
    else if (item) bag().UsePgood(stacksOf(item)[0] ?? null);
    this.OnClickClose();
  }

  private OnClickClose() {
    // The next offer comes into the same place.
    pointer.endTap();
    this._showItemList.shift();
    this.UpdateShow();
  }

  private OnClickItem() {
    const [item] = this._showItemList;
    if (!item) return;
    if (isEquip(item)) {
      equipment().equipTipEquipVol = item;
      views().showMessageUI(PopviewGotNoWearTip, [item.equipId, item.id]);
    } else {
      bag().clickPackItem = item;
      ItemTip.showTip(item.id);
    }
  }
}

const controls = [Button, TextInput, List];

/** Pop-ups and messages come before an offer, such as a new level, awards and questions, and so does a lost link. */
function takesTap(node: Sprite): boolean {
  if (node === stage) return false;
  const { UIPop, UIMessage, UINetView } = LayerManager;
  const comesFirst = node === UIPop || node === UIMessage || node === UINetView;
  const isControl = comesFirst || controls.some(kind => node instanceof kind);
  return isControl || node.hasListener('click') || node.hasListener('press') || takesTap(node.parent);
}

const countOf = (item: BaseItemVo) => bag().GetPackGoodsNumByTypeIdBind(item.id, item.isBind);
const stacksOf = ({ id, isBind }: BaseItemVo) =>
  bag()
    .GetPackGoodsByTypeId(id)
    .filter(stack => stack.isBind === isBind);
