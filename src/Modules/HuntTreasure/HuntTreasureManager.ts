import { bus, eventKey, getInstance, tell } from '../../Common';
import type { BaseView } from '../../Core/View/BaseView';
import { views } from '../../Core/View/UIManager';
import { BaseManager } from '../../Manager/BaseManager';
import { GoodsColor, GoodsType } from '../Common/enums';
import { Global } from '../Common/Global';
import { commonValue } from '../Config/commonValue';
import { rowsOf } from '../Config/rowsOf';
import type { HuntTreasure, HuntTreasure_EquipMinAward } from '../Config/Tables';
import type { m_shop_get_toc, p_awards } from '../Net/Proto';
import { EnumHuntType, EnumItemFx } from './enums';
import { HuntBtnInfo } from './HuntBtnInfo';
import { HuntViewInfo } from './HuntViewInfo';
import type { TreasureRecord } from './TreasureRecord';
import { Panel_HuntEquip } from './View/HuntPage';
import { Panel_huntTreasure } from './View/Panel_huntTreasure';
import type { PopView_Award } from './View/PopView_Award';

const { Equip, HuntPrivate, HuntSuper } = EnumHuntType;

/** Rows of `Common` that list goods. The first list that has a prize decides its light. */
const fxRows = [
  [EnumItemFx.FxA, 130],
  [EnumItemFx.FxB, 131],
  [EnumItemFx.FxC, 132],
] as const;
const [purpleRow, redRow] = [133, 134];

const tabIcons: Partial<Record<EnumHuntType, string>> = {
  [Equip]: 'HuntTreasure/tab_icon_liwu.png',
  [HuntPrivate]: 'HuntTreasure/tab_icon_zuanshi.png',
  [HuntSuper]: 'HuntTreasure/tab_icon_dingzhi.png',
};

/** A link with this selector or a higher one leads on to the points shop. */
const toShop = 1000;

const goodsIn = (row: number): number[] => JSON.parse(commonValue(row) ?? '[]');

/** The three kinds of treasure hunt: their prizes, and how far the player is in each. */
export class HuntTreasureManager extends BaseManager {
  static readonly EventTreasureInfoUpdate = eventKey<[huntType: EnumHuntType]>(
    'HuntTreasureManager.EventTreasureInfoUpdate',
  );
  static readonly EventIntegShopUpdate = eventKey('HuntTreasureManager.EventIntegShopUpdate');

  /** The one that shows, or showed last. */
  huntType: EnumHuntType = Equip;
  readonly huntBtns = new Map<EnumHuntType, HuntBtnInfo>();
  readonly _p_treasures = new Map<EnumHuntType, TreasureRecord>();
  /** Minimum and limited awards that wait to be shown after a hunt. */
  readonly _awardDates = new Map<EnumHuntType, p_awards[]>();
  /** The points before the last hunt. */
  preIntegration = 0;
  shopInteg: m_shop_get_toc | null = null;
  /** The screens enter themselves here. This one stays while it is closed and kept. */
  view: Panel_huntTreasure | null = null;
  awardPopView: PopView_Award | null = null;

  private readonly _huntViewInfos = new Map<EnumHuntType, HuntViewInfo>();
  private _equipMinAwards: HuntTreasure_EquipMinAward[] = [];
  private _awardIDFxs: { fx: EnumItemFx; ids: number[] }[] = [];
  private _awardBgs = { purple: [] as number[], red: [] as number[] };

  static HuntBtnImg(huntType: EnumHuntType) {
    return tabIcons[huntType] ?? '';
  }

  Init() {
    for (const row of rowsOf('HuntTreasure')) {
      const [level, label] = row.huntBtns;
      this.huntBtns.set(row.id, new HuntBtnInfo(level, row.id, label));
      this._huntViewInfos.set(row.id, new HuntViewInfo(row.id, row));
    }
    this._equipMinAwards = rowsOf('HuntTreasure_EquipMinAward').toSorted((a, b) => a.minAwardTimes - b.minAwardTimes);
    this._awardIDFxs = fxRows.map(([fx, row]) => ({ fx, ids: goodsIn(row) }));
    this._awardBgs = { purple: goodsIn(purpleRow), red: goodsIn(redRow) };
  }

  override CleanData() {
    this._p_treasures.clear();
    this._awardDates.clear();
    this.forgetShop();
  }

  // The way in

  /** A link gives its selector in a list: up to 0 for the first hunt, up to 1 for the second. */
  OpenHuntView(selector?: number | (number | string)[] | null) {
    // A list counts as its only element, as 0 when it is empty, and as no number when it has more.
    const wish = Number(selector);
    this.huntType = wish > 0 && wish <= 1 ? HuntPrivate : Equip;
    if (wish >= toShop) bus().once(Panel_huntTreasure.EventChildViewLoad, this, this.onChildViewLoaded);
    // The player may have risen since it last showed.
    this.view?.UpdateHuntTypeBtns();
    this.view?.OnClickHuntType(this.huntType - 1);
    this.view?.ChangeListBtn(this.huntType - 1);
    views().openView(Panel_huntTreasure);
  }

  /** The player has left the hunt, and is no longer led on to the points shop. */
  forgetShop() {
    bus().off(Panel_huntTreasure.EventChildViewLoad, this, this.onChildViewLoaded);
  }

  private onChildViewLoaded(_cls: Function, page: BaseView) {
    if (page instanceof Panel_HuntEquip) page.OnClickIntegration();
  }

  CheckRedPoint() {
    return this.HasFreeHunt(Equip) || this.HasFreeHunt(HuntPrivate);
  }

  // Progress

  GetHuntViewInfo(huntType: EnumHuntType) {
    return this._huntViewInfos.get(huntType);
  }

  GetHuntCfg(huntType = this.huntType): HuntTreasure | null {
    return this.GetHuntViewInfo(huntType)?.Cfg ?? null;
  }

  GetP_Treasure(huntType: EnumHuntType) {
    return this._p_treasures.get(huntType);
  }

  HuntTimes(huntType = this.huntType) {
    return this.GetP_Treasure(huntType)?.times ?? 0;
  }

  HasFreeHunt(huntType = this.huntType) {
    return this.GetP_Treasure(huntType)?.free ?? false;
  }

  /** Whether it has been claimed; without a record it counts as that. */
  LimitAwardState(huntType = this.huntType) {
    return this.GetP_Treasure(huntType)?.state ?? true;
  }

  CanGetLimitAward(huntType = this.huntType) {
    const row = this.GetHuntCfg(huntType);
    return !!row && this.HuntTimes(huntType) >= row.limitAwardTimes && !this.LimitAwardState(huntType);
  }

  /** The tier that the equipment hunt works towards; none past the last. */
  GetEquipHuntMinAward(times: number) {
    return this._equipMinAwards.find(tier => times <= tier.minAwardTimes);
  }

  GetEquipHuntMinAwardPre(times: number) {
    return this.GetEquipHuntMinAward(times) && this._equipMinAwards.findLast(tier => tier.minAwardTimes < times);
  }

  UpdateEquipHuntMinAward() {
    const record = this.GetP_Treasure(Equip);
    const tier = record && this.GetEquipHuntMinAward(record.times);
    const info = this.GetHuntViewInfo(Equip);
    if (!tier || !info) return;
    info.MinAwardTimes = tier.minAwardTimes;
    info.MinAward = tier.minAward;
  }

  // Prizes

  GetItemFxType(typeId: number) {
    return this._awardIDFxs.find(({ ids }) => ids.includes(typeId))?.fx ?? EnumItemFx.None;
  }

  GetItemBg(typeId: number) {
    const { purple, red } = this._awardBgs;
    return red.includes(typeId) && !purple.includes(typeId) ? GoodsColor.Red : GoodsColor.Purple;
  }

  IsSpecialItemAnim(typeId: number) {
    return this._awardBgs.red.includes(typeId);
  }

  GetSpecialAwards(huntType = this.huntType) {
    return this._awardDates.get(huntType);
  }

  HasSpecialAwards(huntType = this.huntType) {
    return !!this.GetSpecialAwards(huntType)?.length;
  }

  /** Those of the other hunts go too. */
  ClearSpecialAwards(huntType: EnumHuntType) {
    if (this._awardDates.has(huntType)) this._awardDates.clear();
  }

  // Points

  get points() {
    return Global.MoneyByType(GoodsType.Score);
  }

  BackUpIntegration() {
    this.preIntegration = this.points;
  }

  m_shop_get_toc(toc: m_shop_get_toc) {
    this.shopInteg = toc;
    tell(HuntTreasureManager.EventIntegShopUpdate);
  }
}

export const hunts = () => getInstance(HuntTreasureManager);
