import { bus, Dictionary, eventKey, getInstance, StringUtil, sumOf, tell } from '../../Common';
import { loadPicture } from '../../Core/Loader/ImgLoader';
import type { Picture } from '../../engine';
import { BaseManager } from '../../Manager/BaseManager';
import { CommonEnum } from '../Common/CommonEnum';
import { EnumEffectID } from '../Common/EnumEffectID';
import { EnumExpAddItemID, Sex } from '../Common/enums';
import { Global } from '../Common/Global';
import { config } from '../Config/ConfigManager';
import { commonNumber } from '../Config/commonValue';
import { rowsOf } from '../Config/rowsOf';
import type { fashion, prestige, WorldLv } from '../Config/Tables';
import { mainUi } from '../MainUI/MainUiManager';
import {
  type m_common_exp_mul_toc,
  p_attr,
  type p_boss_attr,
  type p_fashion,
  type p_kvi,
  type p_title,
} from '../Net/Proto';
import { orders } from '../Order/OrderManager';
import { heldOf } from '../Package/heldOf';
import { bag } from '../Package/PackageManager';
import { CommonItem } from '../Package/View/CommonItem';
import { effDefaultRate } from './effDefaultRate';
import { GrowSysModel } from './GrowSysModel';
import { fashionEntry, highestStar, titleEntry } from './rules';

/** The skin of a role that wears nothing else. */
const startingFashion = 1001;
const worn = -1;

const { CompZhiXingLi, CompGouTongLi, CompChuangZaoLi, CoinAddPercent, ExpAddPercent } = EnumEffectID;

/** What the player has grown into: bonuses, fight point, titles and fashions, as the server last told. */
export class GrowSysManager extends BaseManager {
  static readonly EventExpAddChange = eventKey('GrowSysManager.EventExpAddChange');
  static readonly EventCoinAddChange = eventKey('GrowSysManager.EventCoinAddChange');
  static readonly EventWorldLvChange = eventKey('GrowSysManager.EventWorldLvChange');

  /** Attributes by their rows in the table `effect`. */
  static readonly AttrEffectId: Record<string, number> = {
    meili: 1,
    caiyi: 2,
    kongchang: 3,
    jiaoji: 4,
    yunying: 5,
    gongguan: 6,
    xijin: 50,
  };

  readonly effDefaultRate = effDefaultRate;
  /** Levels by talent. */
  talentInfoDic = new Dictionary<number>();
  allTalentPoint = 0;
  curTalentPoint = 0;
  titleInfoDic = new Dictionary<p_title>();
  /** 0 for none. */
  curTitleId = 0;
  fashionInfoDic = new Dictionary<p_fashion>();
  curFashionId = startingFashion;
  attr: p_attr | null = null;
  bossAttr: p_boss_attr | null = null;
  roleAttr: p_attr | null = null;
  effectDic = new Dictionary<number>();
  /** 0 until the server has told it. */
  fightPoint = 0;
  commonWorldLv = 0;
  levelBoxTakedList: number[] = [];
  allTitles: prestige[];
  /** The screen of the renown, while there is one. */
  renownView: { update(): void } | null = null;
  private _cfgWorldLvs: WorldLv[];
  /** From this role level on, whoever lags behind the server's level learns faster. */
  private _roleLvEffectWorldLv: number;
  private _common_exp_mul_toc: m_common_exp_mul_toc | null = null;

  constructor() {
    super();
    this._cfgWorldLvs = rowsOf('WorldLv').toSorted((a, b) => a.deltaLv - b.deltaLv);
    this._roleLvEffectWorldLv = commonNumber(188);
    this.allTitles = rowsOf('prestige');
    bus().on(CommonEnum.EventKey_RoleLevUp, this, this.onLevelUp);
  }

  // Bonuses

  updateEffectInfo(list: p_kvi[]) {
    for (const { key, value } of list) {
      this.effectDic.set(key, value);
      if (key === ExpAddPercent) tell(GrowSysManager.EventExpAddChange);
      if (key === CoinAddPercent) tell(GrowSysManager.EventCoinAddChange);
    }
    const has = (...ids: number[]) => list.some(({ key }) => ids.includes(key));
    if (list.some(({ key }) => this.IsCardEffect(key))) orders().AllCardDataUpdate();
    if (has(CompZhiXingLi)) orders().UpdateCompPower();
    if (has(CompZhiXingLi, CompGouTongLi, CompChuangZaoLi)) tell(CommonEnum.EventKey_CompAttrChange);
  }

  /** As a fraction, unless another rate is asked for: 0.15 for 15 %. */
  GetEffectMulRateWithID(effectID: number, rate: number | null = null): number {
    return (this.effectDic.get(effectID) ?? 0) * (rate ?? effDefaultRate);
  }

  GetAllEffectAddWithID(effectIDs: number[], rate: number | null = null): number {
    return sumOf(effectIDs, id => this.GetEffectMulRateWithID(id, rate));
  }

  /** Whether it raises cards of some type. */
  IsCardEffect(effectID: number): boolean {
    const { Type0_0Add, Type5_3Add } = EnumEffectID;
    return effectID >= Type0_0Add && effectID <= Type5_3Add && EnumEffectID[effectID] !== undefined;
  }

  m_common_exp_mul_toc(toc: m_common_exp_mul_toc) {
    this._common_exp_mul_toc = toc;
    tell(GrowSysManager.EventExpAddChange);
  }

  /** The drink that works now: its bonus in percent, and in seconds its length and its start. */
  GetCurCommonExp(): [percent: number, length: number, start: number] {
    const { start_time = 0, mul_time = [] } = this._common_exp_mul_toc ?? {};
    const passed = Global.GetServerTime() - start_time;
    const drink = start_time > 0 && mul_time.find(({ value }) => value > passed);
    return drink ? [drink.key, drink.value, start_time] : [0, 0, 0];
  }

  /** What experience is multiplied with, beyond 1. */
  GetTotalExpAdd(): number {
    const [drink] = this.GetCurCommonExp();
    return this.GetEffectMulRateWithID(ExpAddPercent) + drink * 0.01 + this.GetWorldLvExpAdd(Global.level);
  }

  /** What gold is multiplied with, beyond 1. */
  GetTotalMoneyAdd(): number {
    const worldLevel = Global.level < this._roleLvEffectWorldLv ? null : this.GetWorldLvCfg(Global.level);
    return this.GetEffectMulRateWithID(CoinAddPercent) + (worldLevel?.moneyAdd ?? 0);
  }

  /** The drink that brings this many percent. */
  GetExpMulToTypeID(mul: number): number {
    return EnumExpAddItemID.Min + (mul <= 20 ? 0 : mul <= 50 ? 1 : 2);
  }

  /** The strongest drink in the bag that beats the one at work; 0 for none. */
  MoreExpAddItemInBag(): number {
    const [percent] = this.GetCurCommonExp();
    for (let id = EnumExpAddItemID.Max; id >= EnumExpAddItemID.Min; id--) {
      const row = bag().GetGeneralBaseCfg(id);
      if (!row || !heldOf(id)) continue;
      if (percent <= 0 || (row.param as number[])[0] > percent) return id;
    }
    return 0;
  }

  GetWorldLvExpAdd(lv: number): number {
    return lv < this._roleLvEffectWorldLv ? 0 : (this.GetWorldLvCfg(lv)?.expAdd ?? 0);
  }

  /** By how far the level lags behind the server's. */
  GetWorldLvCfg(lv: number): WorldLv | null {
    const gap = this.commonWorldLv - lv;
    return (gap > 0 && this._cfgWorldLvs.findLast(({ deltaLv }) => deltaLv <= gap)) || null;
  }

  // Attributes

  setAttr(attr: p_attr | null) {
    this.attr = attr;
  }

  getAttr(name: string): number {
    return valueOf(this.attr, name);
  }

  setBossAttr(attr: p_boss_attr | null) {
    this.bossAttr = attr;
  }

  getBossAttr(name: string): number {
    return valueOf(this.bossAttr, name);
  }

  setRoleAttr(attr: p_attr | null) {
    this.roleAttr = attr;
  }

  getRoleAttr(name: string): number {
    return valueOf(this.roleAttr, name);
  }

  GetRoleAttr(): p_attr {
    this.roleAttr ??= new p_attr();
    return this.roleAttr;
  }

  // Titles

  getTitleInfo(id: number): p_title | null {
    return this.titleInfoDic.get(id);
  }

  setTitleInfo(title: p_title) {
    this.titleInfoDic.set(title.id, title);
  }

  clearTitleInfo() {
    this.titleInfoDic.clear();
  }

  checkTitleCanActive(titleId: number): boolean {
    return this.getTitleInfo(titleId)?.active === false;
  }

  checkTitleRedPoint(): boolean {
    return isOpen(titleEntry) && this.titleInfoDic.getEntrys().some(({ value }) => !value.active);
  }

  // Fashions

  getFashionInfo(id: number): p_fashion | null {
    return this.fashionInfoDic.get(id);
  }

  setFashionInfo(info: p_fashion) {
    info.attrs.sort((a, b) => a.key - b.key);
    this.fashionInfoDic.set(info.id, info);
  }

  clearFashionInfo() {
    this.fashionInfoDic.clear();
  }

  get CurFashionStar(): number {
    return this.getFashionInfo(this.curFashionId)?.star ?? 0;
  }

  /** Without an id, the one that the player wears. */
  getFashion(fashionId = worn): fashion | null {
    const id = fashionId === worn ? this.curFashionId : fashionId;
    return config().GetConfigByIdAync('fashion', id, 'id', false);
  }

  /** The moving figure of somebody in this fashion. */
  getFashionSKUrl(fashionId: number, sex: number): string {
    const row = this.clothes(fashionId);
    return sex === Sex.man ? row.manSK : row.girlSK;
  }

  getMyFashionSKUrl(): string {
    return this.getFashionSKUrl(this.curFashionId, Global.role_base.sex);
  }

  /** The picture of somebody in this fashion. */
  getFashionBodyUrl(fashionId: number, sex: number): string {
    const row = this.clothes(fashionId);
    return StringUtil.format('res/Image/Role/{0}.png', sex === Sex.man ? row.manFigure : row.girlFigure);
  }

  getMyFashionBodyUrl(): string {
    return this.getFashionBodyUrl(this.curFashionId, Global.role_base.sex);
  }

  /** Nobody goes without clothes, whatever the server says they wear. */
  private clothes(fashionId: number): fashion {
    return this.getFashion(fashionId) ?? this.getFashion(startingFashion)!;
  }

  /** A part of the names of the hero's pictures. */
  getHeadByHeroId(heroId: number): string {
    return config().GetConfigByIdAync('CreateRole', heroId)?.flag ?? '';
  }

  // Renown

  getRenownCfg(level: number): prestige | null {
    return this.allTitles.find(row => row.prestige === level) ?? null;
  }

  /** The player may try for the next rank. */
  getRenownRed(): boolean {
    const level = Global.role_base.prestige;
    const next = this.getRenownCfg(level + 1);
    if (!next || next.need_power <= 0 || this.fightPoint < next.need_power) return false;
    const cost = CommonItem.getAwardByArray(this.getRenownCfg(level)?.goods_list?.[0] ?? null);
    return !cost || heldOf(cost.id) >= cost.count;
  }

  /** Five ranks share an emblem. */
  setRenownLogo(level: number, num: Picture, emblem: Picture, nameBack: Picture) {
    const rank = Math.max(level - 2, 0);
    const show = (image: Picture, path: string, number: number) => loadPicture(image, StringUtil.format(path, number));
    show(num, 'Renown/emblem_num_0{0}.png', (rank % 5) + 1);
    show(emblem, 'Renown/emblem_bottom_0{0}.png', Math.floor(rank / 5) + 1);
    show(nameBack, 'Renown/emblem_name_bottom_0{0}.png', Math.floor(rank / 5) + 1);
  }

  // Level boxes and talents: the server gives none

  initLevelBoxList(list: number[] | null) {
    this.levelBoxTakedList = list ?? [];
    tell(CommonEnum.EventKey_RefreshLevelBox);
  }

  getLevelBoxList(): number[] {
    return [];
  }

  getTalentLevel(id: number): number {
    return this.talentInfoDic.get(id) ?? 0;
  }

  setTalentLevel(id: number, level: number) {
    this.talentInfoDic.set(id, level);
  }

  clearTalentLevel() {
    this.talentInfoDic.clear();
  }

  /** One of the talents that lead to it is enough. */
  checkTalentCanLearn(talentId: number): boolean {
    const { limit_list = [] } = config().GetConfigByIdAync('Talent', talentId) ?? {};
    return !limit_list.length || limit_list.some(([id, level]) => this.getTalentLevel(id) >= level);
  }

  // Red points

  /** 1: a title waits to be activated, 2: a fashion can be had or improved. */
  checkRedPoint(): number {
    return (this.checkTitleRedPoint() ? 1 : 0) + (this.checkFashionRedPoint() ? 2 : 0);
  }

  private checkFashionRedPoint(): boolean {
    return isOpen(fashionEntry) && rowsOf('fashion').some(row => this.canRaiseFashion(row));
  }

  /** The bag pays for its next star, or holds a first ticket for a fashion that the player hasn't got. */
  canRaiseFashion({ id, item, nums }: fashion): boolean {
    if (!item?.length) return false;
    const count = heldOf(item[0][1]);
    const held = this.getFashionInfo(id);
    return held ? held.star < highestStar && count >= nums[held.star] : count > 0;
  }

  private onLevelUp() {
    getInstance(GrowSysModel).getTalentInfoTos();
    tell(CommonEnum.EventKey_RefreshLevelBox);
  }

  /** The world level and the drink stay until the server tells them anew. */
  override CleanData() {
    this.clearTalentLevel();
    this.allTalentPoint = this.curTalentPoint = 0;
    this.clearTitleInfo();
    this.curTitleId = 0;
    this.clearFashionInfo();
    this.curFashionId = startingFashion;
    this.attr = this.bossAttr = this.roleAttr = null;
    this.effectDic.clear();
    this.fightPoint = 0;
    this.levelBoxTakedList = [];
  }
}

const valueOf = (record: object | null, name: string): number => (record as Record<string, number> | null)?.[name] || 0;

/** By its row of `MainUI`. */
export function isOpen(entry: number): boolean {
  const row = config().GetConfigByIdAync('MainUI', entry);
  return !!row && mainUi().judgeIsOpen(row);
}

export const growth = () => getInstance(GrowSysManager);
