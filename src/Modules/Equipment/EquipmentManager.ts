import { bus, Debug, Dictionary, eventKey, getInstance, tell } from '../../Common';
import type { BaseView } from '../../Core/View/BaseView';
import { banquets } from '../Boss/BossManager';
import { chat } from '../Chat/ChatManager';
import { CommonEnum } from '../Common/CommonEnum';
import { Global } from '../Common/Global';
import { icons } from '../Common/links/icons';
import { commonValue } from '../Config/commonValue';
import { rowsOf } from '../Config/rowsOf';
import type { equip } from '../Config/Tables';
import { mainUi } from '../MainUI/MainUiManager';
import type { m_equip_strong_toc, m_equip_upstar_toc, m_equip_upstep_toc, p_equip, p_equip_pos } from '../Net/Proto';
import { EquipItemVo } from '../Package/EquipItemVo';
import type { EnumBtnsViewType, EnumTipBtnType } from '../Package/enums';
import { QuickUse } from '../UIUpPanel/QuickUse';
import { upperPanel } from '../UIUpPanel/UIUpperPanelManager';
import { EquipFreshInfo } from './EquipFreshInfo';
import { EquipGemstoneInfo } from './EquipGemstoneInfo';
import { EquipMaintainInfo } from './EquipMaintainInfo';
import { EquipmentModel } from './EquipmentModel';
import { EquipmentTables } from './EquipmentTables';
import { EquipRefineInfo } from './EquipRefineInfo';
import { EquipSuitInfo } from './EquipSuitInfo';
import { EnumEquipPart, EnumViewType } from './enums';
import { equipmentEvents } from './events';
import { GemstoneSlotLock } from './GemstoneSlotLock';
import * as attributes from './rules/attributes';
import * as chips from './rules/chips';
import * as composing from './rules/composing';
import * as maintaining from './rules/maintaining';
import * as redPoints from './rules/redPoints';
import * as refining from './rules/refining';
import { gainOf, isForOthers, isTooEarly } from './rules/wearing';
import { isGrade } from './suitGrades';
import { runTipAction } from './tipActions';
import type { Panel_Equip } from './View/Panel_Equip';

/** The player's equipment: what is owned, what is worn, and how far each part is strengthened. */
export class EquipmentManager extends EquipmentTables {
  static readonly SuitEquipMaxCount = 5;

  static readonly EventRoleLvChange = eventKey('EquipmentManager.EventRoleLvChange');
  static readonly EventEquipRefinePos = eventKey('EquipmentManager.EventEquipRefine');
  static readonly EventEquipRefineItemUpdate = eventKey('EquipmentManager.EventEquipRefineItemUpdate');
  static readonly EventDeviceStageUp = eventKey('EquipmentManager.EventDeviceStageUp');
  static readonly EventDeviceStarUp = eventKey('EquipmentManager.EventDeviceStarUp');
  static readonly EventEquipSuitChange = eventKey('EquipmentManager.EventEquipSuitChange');
  static readonly EventEquipFreshChange = eventKey('EquipmentManager.EventEquipFreshChange');

  /** -1 until it is first asked for. */
  maxRefineLevel = -1;
  /** Unknown until the role's level is. */
  maxMaintainLv?: number;
  readonly gemSlotMaxCount = 6;
  readonly allEquipParts = [1, 2, 3, 4, 5, 6, 7, 8];
  /** Software. */
  readonly specialPartIds = [EnumEquipPart.VOICE_CHANGER, EnumEquipPart.INTELLIGENT_SOFT];

  /** The pieces of each part that lie in the bag. */
  equipList = new Dictionary<EquipItemVo[]>();
  /** Every piece by its instance id. */
  equipDic = new Dictionary<EquipItemVo>();
  /** The piece worn on each part. */
  curEquip = new Dictionary<EquipItemVo>();
  /** What the suits would be worth with pieces of these types, as far as reckoned for what is worn now. */
  readonly suitWorths = new Map<string, number>();
  /** What the server last said of each part. */
  private _p_equip_poses: p_equip_pos[] = [];

  // How each part is strengthened stays when another piece is worn there.
  private _maintainInfos: EquipMaintainInfo[] = [];
  private _refineInfos: EquipRefineInfo[] = [];
  readonly partGemstones: EquipGemstoneInfo[] = [];
  readonly partFreshes: EquipFreshInfo[] = [];
  /** By slot, from 1. */
  readonly gemstoneSlotLocks: (GemstoneSlotLock | null)[] = [null];
  /** By stage. */
  readonly suitInfos: EquipSuitInfo[] = [];

  /** The equipment screen and the equipment tip while they are open, and the piece that the tip shows. */
  equipView: Panel_Equip | null = null;
  equipTipView: BaseView | null = null;
  equipTipEquipVol: EquipItemVo | null = null;
  /** The page on which the equipment screen opens. */
  curEquipViewType = EnumViewType.Equip;
  /** By page. */
  redPointStates: boolean[] = [];
  private _equipViewBtnNames = [
    '',
    '设备',
    '设备保养',
    '芯片',
    '设备合成',
    '设备精炼',
    '软件进阶',
    '软件升星',
    '设备洗炼',
    '设备套装',
  ];
  private _isOpen = true;

  // The rules, each from the file of its craft.

  readonly GetComposeEquipType = composing.resultKind;
  readonly GetComposeTargetEquip = composing.targets;
  readonly GetComposeTargetEquipAll = composing.targetsOfPart;

  readonly GetPartMaintainLv = maintaining.levelOf;
  readonly GetTotleMaintainLv = maintaining.totalLevel;
  readonly CheckMaintainConsume = maintaining.check;

  readonly getEquipMaxRefineLevel = refining.capOfStage;
  readonly getRefineSuitLevel = refining.commonLevel;
  readonly GetTotalRefineLv = refining.totalLevel;
  readonly getRefineCost = refining.costOf;
  readonly checkRefineRedPointByPart = refining.isPossible;

  readonly GetGemstoneByTypeLv = chips.inBag;
  readonly IsBagLvBigStoneLv = chips.hasHigher;
  readonly HasGemTypeInBag = chips.hasType;
  readonly IsStoneCanFreeLvUp = chips.risesForFree;
  readonly GetGemStoneNameAttr = chips.describe;
  readonly GetTotleGemstoneLv = chips.totalLevel;

  readonly AllPartMaintainAttrs = attributes.ofMaintenance;
  readonly GetEquipAttrMaintainStone = attributes.ofPiece;
  readonly GetSuitInfoByEquip = attributes.suitOf;
  readonly GetMinStageWear = attributes.lowestWornStage;

  readonly judgeOpenFunc = redPoints.isPageOpen;
  readonly checkRedPoint = redPoints.checkOpenPages;
  readonly checkRecycleRedPoint = redPoints.hasSpares;
  readonly CheckWearEquipRedPoint = () => redPoints.checkPage(EnumViewType.Equip);
  readonly CheckMaintainRedPoint = () => redPoints.checkPage(EnumViewType.Maintain);
  readonly CheckGemstoneRedPoint = () => redPoints.checkPage(EnumViewType.Gemstone);
  readonly checkRefineRedPoint = () => redPoints.checkPage(EnumViewType.EquipRefine);
  readonly CheckDeviceStageUpRedPoint = () => redPoints.checkPage(EnumViewType.DeviceStageUp);
  readonly CheckDeviceStarUpRedPoint = () => redPoints.checkPage(EnumViewType.DeviceStarUp);

  constructor() {
    super();
    this.CleanData();
    for (let slot = 1; slot <= this.gemSlotMaxCount; slot++) this.gemstoneSlotLocks[slot] = new GemstoneSlotLock(slot);
    for (const row of rowsOf('equip_suit')) {
      if (!isGrade(row)) this.suitInfos[row.step] = new EquipSuitInfo(row.step, row);
    }
    bus().on(EquipmentManager.EventRoleLvChange, this, this.EventRoleLvChangeCB);
    bus().on(CommonEnum.EventKey_VipUpdate, this, this.EventKey_VipUpdateCB);
  }

  override CleanData() {
    this.forgetPieces();
    this.curEquipViewType = EnumViewType.Equip;
    this._p_equip_poses = [];
    for (const suit of this.suitInfos) suit?.ClearEquipPart();
    for (const part of this.allEquipParts) {
      this._maintainInfos[part] = new EquipMaintainInfo(part);
      this._refineInfos[part] = new EquipRefineInfo(part, 0);
      this.partGemstones[part] = new EquipGemstoneInfo(part, this.GetPartStoneType(part), this.gemSlotMaxCount);
      this.partFreshes[part] = new EquipFreshInfo(part);
    }
  }

  /** Forgets the pieces, but not how the parts are strengthened: that holds until the server says otherwise. */
  forgetPieces() {
    for (const part of this.allEquipParts) this.equipList.set(part, []);
    this.equipDic.clear();
    this.curEquip.clear();
    this.suitWorths.clear();
  }

  static GetCfgDeviceStageUp(id: number): equip | null {
    return getInstance(EquipmentManager).getEquipmentCfg(id);
  }

  static GetCfgDeviceStarUp(id: number): equip | null {
    return getInstance(EquipmentManager).getEquipmentCfg(id);
  }

  get isOpen() {
    return this._isOpen;
  }
  set isOpen(value: boolean) {
    this._isOpen = value;
    if (value) getInstance(EquipmentModel).getEquipListTos();
  }

  IsSpecialPart(partID: number) {
    return this.specialPartIds.includes(partID);
  }

  ViewTypeBtnName(viewType: EnumViewType) {
    return this._equipViewBtnNames[viewType];
  }

  /** Opens the equipment screen on a page. */
  OpenView(viewType: EnumViewType) {
    const screen = this.equipView;
    this.curEquipViewType = viewType;
    mainUi().OnClickIcon(icons.Icon_EquipMain);
    if (screen === this.equipView) screen?.SetToView(viewType);
  }

  /** Carries out a button of the open equipment tip, and closes that. */
  OnClickEquipTipBtn(btnType: EnumTipBtnType, _typeID?: number, _tipViewType?: EnumBtnsViewType) {
    if (this.equipTipEquipVol) runTipAction(btnType, this.equipTipEquipVol);
    this.equipTipView?.close();
  }

  // What the server says.

  /** All pieces, after `forgetPieces`. */
  addEquipmentList(equipmentList: p_equip[]) {
    for (const record of equipmentList) this.add(record);
    tell(CommonEnum.EventKey_RefreshEquipment);
    tell(CommonEnum.RedPoint_Equipment);
    QuickUse.Ins.UpdateShow();
    refreshRedPoint();
  }

  /** A piece that the player has just got. */
  addEquipment(equipment: p_equip) {
    const equip = this.add(equipment);
    if (!equip) return;
    tell(CommonEnum.EventKey_RefreshEquipment);
    tell(CommonEnum.RedPoint_Equipment);
    const line = (background: number) =>
      `你获得新设备<${CommonEnum.chatColor(equip.color, background)}>${equip.name}</>`;
    chat().addSystemMsg(line(0));
    chat().addLatestMsg(line(1));
    if (!isTooEarly(equip) && gainOf(equip) > 0) {
      const boss = banquets();
      if (boss.isInSettle) boss.equipTipList.push(equip);
      else QuickUse.Ins.AddShowItem(equip);
    }
    refreshRedPoint();
  }

  /** What is worn on each part, and how the parts are strengthened. */
  updateCurEquipment(equipPosList: p_equip_pos[]) {
    for (const part of this.allEquipParts) this.wear(part, null);
    this._p_equip_poses = [];
    for (const position of equipPosList) {
      const { pos_id: part, id, strong, refine } = position;
      this._p_equip_poses[part] = position;
      const equip = this.getEquipById(id);
      this.wear(part, equip?.pos === part ? equip : null);
      if (!this.allEquipParts.includes(part)) continue;
      this.partGemstones[part].UpdateSlots(position);
      this._maintainInfos[part].lv = strong;
      this._refineInfos[part].level = refine;
      this.partFreshes[part].UpdateSlots(position);
    }
    for (const suit of this.suitInfos) suit?.UpdateEquipParts();
    tell(CommonEnum.EventKey_RefreshEquipment);
    tell(CommonEnum.RedPoint_Equipment);
    tell(equipmentEvents.MaintainInfoChange);
    tell(equipmentEvents.GemstoneChange);
    tell(EquipmentManager.EventEquipSuitChange);
    QuickUse.Ins.UpdateShow();
    refreshRedPoint();
  }

  /** Takes in a piece, worn or in the bag. It replaces the one with the same id. */
  private add(record: p_equip): EquipItemVo | null {
    const equip = new EquipItemVo();
    equip.InitByPequip(record);
    if (!this.equipList.contain(equip.pos) || record.pos_id > this.allEquipParts.length) {
      Debug.logError(`错误的typeid：${record.cfg_id}`);
      return null;
    }
    const former = this.getEquipById(record.id);
    if (former) {
      for (const part of this.allEquipParts) if (this.curEquip.get(part) === former) this.curEquip.remove(part);
      this.takeFromBag(former);
    }
    this.equipDic.set(record.id, equip);
    if (record.pos_id > 0) this.wear(record.pos_id, equip);
    else this.putInBag(equip);
    return equip;
  }

  /** What was worn there goes back to the bag. */
  private wear(part: number, equip: EquipItemVo | null) {
    const former = this.getCurEquipByPart(part);
    if (former) this.putInBag(former);
    if (equip) this.takeFromBag(equip);
    this.curEquip.set(part, equip);
    this.suitWorths.clear();
  }

  private putInBag(equip: EquipItemVo) {
    this.equipList.get(equip.pos)?.push(equip);
  }

  private takeFromBag(equip: EquipItemVo) {
    const rest = this.equipList.get(equip.pos)?.filter(other => other !== equip);
    if (rest) this.equipList.set(equip.pos, rest);
  }

  // What the player has.

  getEquipById(id: number): EquipItemVo | null {
    return this.equipDic.get(id);
  }

  getCurEquipByPart(part: number): EquipItemVo | null {
    return this.curEquip.get(part);
  }

  checkEquipIsUsed(equipId: number): boolean {
    return this.allEquipParts.some(part => this.getCurEquipByPart(part)?.equipId === equipId);
  }

  /** The pieces of a part that lie in the bag; 0 for all parts. */
  getEquipListByPart(part: number, isSexLimit = false): EquipItemVo[] {
    const parts = part === 0 ? this.allEquipParts : [part];
    return parts.flatMap(one => this.equipList.get(one) ?? []).filter(equip => !isSexLimit || !isForOthers(equip));
  }

  /** The strongest piece in the bag that the role's level allows. */
  getMaxPowerEquipByPart(part: number, isSexLimit = false): EquipItemVo | null {
    return this.getEquipListByPart(part, isSexLimit)
      .filter(equip => !isTooEarly(equip))
      .reduce<EquipItemVo | null>((best, equip) => (best && best.power >= equip.power ? best : equip), null);
  }

  GetUnbindEquipList(): EquipItemVo[] {
    return this.getEquipListByPart(0).filter(equip => !equip.isBind);
  }

  /** Worn ones too, lowest instance id first. */
  getEquipmentByFilter(filterFuc: (equip: EquipItemVo) => boolean): EquipItemVo[] {
    return this.equipDic
      .getEntrys()
      .map(entry => entry.getValue())
      .filter(equip => filterFuc(equip));
  }

  GetEquipCountByTypeID(typeID: number, includeWear = true): number {
    return this.GetEquipIDByTypeIDWithCount(typeID, includeWear, Number.POSITIVE_INFINITY).length;
  }

  GetEquipIDByTypeIDWithCount(typeID: number, includeWear = true, maxCount = 1): number[] {
    return this.getEquipmentByFilter(
      ({ id, equipId }) => id === typeID && (includeWear || !this.checkEquipIsUsed(equipId)),
    )
      .slice(0, Math.max(0, maxCount))
      .map(equip => equip.equipId);
  }

  /** The first part on which something is worn; 0 for none. */
  GetMinEquip(): number {
    return this.allEquipParts.find(part => this._p_equip_poses[part]?.id > 0) ?? 0;
  }

  // How the parts are strengthened.

  /** The highest suit for which a part is forged; 0 for none. */
  forgeLevel(part: number): number {
    return this._p_equip_poses[part]?.suit_lv ?? 0;
  }

  MaintainInfo(part: number): EquipMaintainInfo | undefined {
    return this._maintainInfos[part];
  }

  getRefineInfo(part: number): EquipRefineInfo | undefined {
    return this._refineInfos[part];
  }

  GetPartGemstoneInfo(part: number): EquipGemstoneInfo | undefined {
    return this.partGemstones[part];
  }

  GetFreshInfo(part: number): EquipFreshInfo | undefined {
    return this.partFreshes[part];
  }

  getMaxRefineLevel(): number {
    if (this.maxRefineLevel < 0) {
      const levels = rowsOf('equip_refine');
      this.maxRefineLevel = Math.max(...levels.map(row => row.id));
    }
    return this.maxRefineLevel;
  }

  /** No part may be maintained further than the role's level allows. */
  UpdateMaintainMaxLv() {
    const perLevel = commonValue(141) ?? 0;
    this.maxMaintainLv = Number(perLevel) * Global.level;
    refreshRedPoint();
  }

  EventRoleLvChangeCB() {
    this.EventKey_VipUpdateCB();
    this.equipView?.UpdateBtns();
    if (bottomButtons()) this.UpdateMaintainMaxLv();
  }

  EventKey_VipUpdateCB() {
    for (const part of this.allEquipParts) {
      if (this.partGemstones[part].UpdateLockState()) tell(equipmentEvents.GemstoneChange);
    }
  }

  // How the server answered. The new state comes with `updateCurEquipment`.

  m_equip_strong_toc(toc: m_equip_strong_toc) {
    tell(equipmentEvents.MaintainResult, [toc.succ]);
    mainUi().CheckShowRedPoint(icons.Icon_EquipMain);
  }

  equipRefineToc() {
    tell(EquipmentManager.EventEquipRefinePos);
  }

  updateFreshToc() {
    tell(EquipmentManager.EventEquipFreshChange);
  }

  m_equip_upstep_toc({ succ }: m_equip_upstep_toc) {
    if (succ) tell(EquipmentManager.EventDeviceStageUp);
  }

  m_equip_upstar_toc({ succ }: m_equip_upstar_toc) {
    if (succ) tell(EquipmentManager.EventDeviceStarUp);
  }
}

const bottomButtons = () => upperPanel().BottomBtnsUI;
const refreshRedPoint = () => bottomButtons()?.UpdateBtnRedPointByType(icons.Icon_EquipMain);

export const equipment = () => getInstance(EquipmentManager);
