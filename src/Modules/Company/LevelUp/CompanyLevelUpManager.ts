import { bus, Debug, Dictionary, eventKey, getInstance, sumOf, tell } from '../../../Common';
import { BaseManager } from '../../../Manager/BaseManager';
import { TimerManager } from '../../../Manager/TimerManager';
import { CardManager } from '../../Card/CardManager';
import { CommonEnum } from '../../Common/CommonEnum';
import { cardSkill, WorkState } from '../../Common/enums';
import { Global } from '../../Common/Global';
import { config } from '../../Config/ConfigManager';
import { commonValue } from '../../Config/commonValue';
import { rowsOf } from '../../Config/rowsOf';
import type { ComLevelUp_LevelData, ComLevelUp_SpeedUpItem } from '../../Config/Tables';
import { BuildingData, type BuildingRecord } from './BuildingData';
import { CompanyLevelUpModel } from './CompanyLevelUpModel';
import { EnumCompanyType, placeNames } from './EnumCompanyType';

const { Company, HumanResource, SalesDepart, AnalyseDepart, DesignDepart, Plant, None } = EnumCompanyType;

export type MenuChoice = [viewType: number, departType: EnumCompanyType | null, param: number | null];

interface AnalyseJob {
  /** A row of `analyse_location`; 0 or less is no job. */
  id: number;
  buy_finish: number;
}

const named = <P extends unknown[] = []>(name: string) => eventKey<P>(`CompanyLevelUpManager.${name}`);
const model = () => getInstance(CompanyLevelUpModel);

/** The company's departments and plants: their levels, the running level-up, what cards bring them. */
export class CompanyLevelUpManager extends BaseManager {
  static readonly EventCompanyDetail = named<MenuChoice>('EventCompanyDetail');
  static readonly EventCompanyLevelUp = named<MenuChoice>('EventCompanyLevelUp');
  static readonly EventCompanySpeedUp = named<MenuChoice>('EventCompanySpeedUp');
  static readonly EventDepartLevelUpStateChange = named<[isStart: boolean]>('EventDepartLevelUpStateChange');
  static readonly EventUpdateBuildingList = named<[type?: EnumCompanyType]>('EventUpdateBuildingList');
  static readonly EventDepartLevelUpLeftTimer = named<[seconds: number]>('EventDepartLevelUpLeftTimer');
  static readonly EventFocusToDepart = named('EventFocusToDepart');
  static readonly EventAnalyseLeftTimer = named('EventAnalyseLeftTimer');
  static readonly EventDesignLeftTimer = named('EventDesignLeftTimer');

  /** The departments that take cards at some level. */
  appointType: EnumCompanyType[] = [];
  /** What a card's analysis, design, production and experience weigh in a department. */
  cardAdd = new Dictionary<number[] | null>();
  buildingDataDict = new Dictionary<BuildingData>();
  plantDataDict = new Dictionary<BuildingData>();
  /** The player's last choice in a building's menu; the default of many questions. */
  buildingType: EnumCompanyType | null = null;
  buildingParam: number | null = null;
  departInLevelUp: EnumCompanyType | null = null;
  /** A free speed-up awaits its reply. */
  isFreeSpeedUp = false;
  analyseInfo: { analyse?: AnalyseJob | null } | null = null;
  analyseTime = 0;
  analyse_ability = 0;
  analyseScore = 0;

  private _departLevelDataDict = new Dictionary<ComLevelUp_LevelData[]>();
  private _departList = [Company, HumanResource, SalesDepart, AnalyseDepart, DesignDepart];
  private _itemSpeedUps: ComLevelUp_SpeedUpItem[] = [];
  private _itemResources: ComLevelUp_SpeedUpItem[] = [];
  private _levelUpTimerId: number | null = null;
  private _freeSpeedUpTime: number | null = null;

  static DepartTypeToStr(departType?: EnumCompanyType | null): string {
    return placeNames[departType ?? companyLevel().buildingType ?? None] ?? '';
  }

  InitData() {
    for (const row of rowsOf('ComLevelUp_LevelData')) {
      const levels = this.GetDepartAllLevelData(row.departType) ?? [];
      levels[row.level] = row;
      this._departLevelDataDict.set(row.departType, levels);
      if (row.card_count > 0 && !this.appointType.includes(row.departType)) this.appointType.push(row.departType);
    }
    const items = (...flags: number[]) => rowsOf('ComLevelUp_SpeedUpItem').filter(row => flags.includes(row.itemFlag));
    this._itemSpeedUps = items(1).sort((a, b) => b.speedUpTime - a.speedUpTime);
    this._itemResources = items(2, 4).sort((a, b) => b.resourceNum - a.resourceNum);
    [AnalyseDepart, DesignDepart, SalesDepart, Plant].forEach((type, i) => {
      this.cardAdd.set(type, readWeights(51 + i));
    });
    const { EventCompanyDetail, EventCompanyLevelUp, EventCompanySpeedUp } = CompanyLevelUpManager;
    for (const event of [EventCompanyDetail, EventCompanyLevelUp, EventCompanySpeedUp]) {
      bus().on(event, this, this.ShowCompanyLevelUpView);
    }
    bus().on(CommonEnum.EventKey_VipUpdate, this, this.UpdateVipShow);
  }

  override CleanData() {
    this.buildingDataDict.clear();
    this.plantDataDict.clear();
    this.buildingType = this.buildingParam = this.departInLevelUp = this.analyseInfo = null;
    this.isFreeSpeedUp = false;
    this.StartLevelUpTimer(false);
  }

  // Levels

  GetDepartLevelData(departType: EnumCompanyType, level: number): ComLevelUp_LevelData | null {
    return this.GetDepartAllLevelData(departType)?.[level] ?? null;
  }

  /** Indexed by level. */
  GetDepartAllLevelData(departType: EnumCompanyType): ComLevelUp_LevelData[] | null {
    return this._departLevelDataDict.get(departType);
  }

  CanDepartLevelUp(depart: EnumCompanyType, nowLevel: number) {
    return !!this.GetDepartLevelData(depart, nowLevel + 1);
  }

  // Departments and plants

  /** No department, and plant 0, stand for the chosen one. */
  GetDepartData(departType?: EnumCompanyType | null, plantId = 1): BuildingData | null {
    const type = departType || this.buildingType;
    return (
      this.buildingDataDict.get(type) ?? (type === Plant ? this.GetPlantData(plantId || this.buildingParam) : null)
    );
  }

  GetPlantData(plantId: number | null): BuildingData | null {
    return this.plantDataDict.get(plantId);
  }

  GetPlantDataDic() {
    return this.plantDataDict;
  }

  GetDepartCfg() {
    return this.GetDepartData()?.cfg ?? null;
  }

  /** Those that stand and take cards. */
  GetDepartAll() {
    return [this.buildingDataDict, this.plantDataDict]
      .flatMap(table => table.values())
      .filter(entry => this.appointType.includes(entry.BuildingType) && entry.BuildingLevel > 0);
  }

  IsAppoint(cardId: number) {
    return this.GetDepartAll().some(entry => entry.p_building_data.card_ids?.includes(cardId));
  }

  IsDepartInLevelUp(depart: EnumCompanyType) {
    return !!this.GetDepartData(depart)?.IsInLevelUp;
  }

  IsDepartInSpeedUp(depart: EnumCompanyType) {
    return this.IsDepartInLevelUp(depart) && !!this.GetDepartData(depart)?.IsInSpeedUp;
  }

  GetInLevelUpDepart() {
    return this._departList.find(type => this.IsDepartInLevelUp(type)) ?? None;
  }

  IsDepartLevelEnough(departType: EnumCompanyType, level: number) {
    const entry = this.GetDepartData(departType);
    return !!entry && entry.BuildingLevel >= level;
  }

  /** Only notes the choice: these views don't exist. */
  ShowCompanyLevelUpView(...[, departType, param]: MenuChoice) {
    if (!departType) return;
    this.buildingType = departType;
    this.buildingParam = param;
  }

  DisShowLevelUpView(_viewType: number) {}

  LogAllBuilding() {
    for (const { key, value } of this.buildingDataDict.getEntrys()) Debug.Log(`key=${key}`, `,  value=${value}`);
  }

  // The countdown

  StartLevelUp(departType: EnumCompanyType | null, isStart: boolean) {
    this.departInLevelUp = departType;
    this.StartLevelUpTimer(isStart);
    tell(CompanyLevelUpManager.EventDepartLevelUpStateChange, [isStart]);
  }

  StartLevelUpTimer(isStart: boolean) {
    const timers = getInstance(TimerManager);
    if (isStart) this._levelUpTimerId ??= timers.SetTimer(this.LevelUpPersecondTimerCB, 1, this);
    else {
      timers.RemoveTimer(this._levelUpTimerId);
      this._levelUpTimerId = null;
    }
  }

  LevelUpPersecondTimerCB() {
    const type = this.departInLevelUp;
    if (type != null) {
      const entry = this.GetDepartData(type);
      if (!entry) return;
      entry.LevelUpTimerReduce();
      tell(CompanyLevelUpManager.EventDepartLevelUpLeftTimer, [entry.LevelUpLeftTime]);
      if (entry.LevelUpLeftTime > 0) return;
      model().BuildingUplevFinishTos(type, 0);
    }
    this.StartLevelUp(null, false);
  }

  // Records

  BuildingListToc(toc: { list?: BuildingRecord[] | null }) {
    for (const record of toc.list ?? []) this.receive(record);
    tell(CompanyLevelUpManager.EventUpdateBuildingList);
  }

  BuildingGetToc({ data }: { data: BuildingRecord }) {
    this.receive(data);
    if (data.type !== Plant) tell(CompanyLevelUpManager.EventUpdateBuildingList, [data.type]);
  }

  private receive(record: BuildingRecord) {
    const { type, param, uplev_finish } = record;
    if (type === Plant) return this.UpdateFactoryData(record);
    this.UpdatePBuildingData(type, record);
    if (this.IsDepartInLevelUp(type)) this.StartLevelUp(type, true);
    else if (uplev_finish > 0) model().BuildingUplevFinishTos(type, param);
  }

  UpdatePBuildingData(departType: EnumCompanyType, record: BuildingRecord) {
    const hasRisen = file(this.buildingDataDict, departType, record);
    this.buildingDataDict.get(departType)?.ResetLevelUpLeftTime();
    if (hasRisen) tell(CommonEnum.EventKey_UpgradeBuilding, [record.type]);
  }

  /** The yard shows a plant without a record at its first level, so the first record is told too. */
  UpdateFactoryData(record: BuildingRecord) {
    const isFirst = !this.plantDataDict.contain(record.param);
    if (file(this.plantDataDict, record.param, record) || isFirst)
      tell(CommonEnum.EventKey_UpgradeBuilding, [Plant, record.param]);
  }

  BuildingUplevStartToc(_toc: unknown) {}

  BuildingUplevFinishToc(_toc: unknown) {}

  BuildingUplevQuickToc(succ: boolean) {
    if (this.isFreeSpeedUp && succ) tell(CompanyLevelUpManager.EventDepartLevelUpStateChange, [false]);
    this.isFreeSpeedUp = false;
  }

  // Prices

  /** Seconds of a level-up that cost nothing to skip. No VIP level grants any. */
  GetFreeSpeedUpTime(isMustUpdate = false): number {
    if (isMustUpdate || this._freeSpeedUpTime == null) this._freeSpeedUpTime = 0;
    return this._freeSpeedUpTime;
  }

  UpdateVipShow() {
    this.GetFreeSpeedUpTime(true);
  }

  CountTimeCost(leftTime: number, useFree = true) {
    return priceOf(leftTime - (useFree ? this.GetFreeSpeedUpTime() : 0), this._itemSpeedUps, 'speedUpTime');
  }

  CountResourceCost(amount: number, itemFlag: 2 | 4 = 2) {
    const items = this._itemResources.filter(item => item.itemFlag === itemFlag);
    return priceOf(amount, items, 'resourceNum');
  }

  GetItemSpeedUpCfgs() {
    return this._itemSpeedUps;
  }

  GetItemResourceCfgs() {
    return this._itemResources;
  }

  // What cards bring

  getCardSkillValue(cardId: number, data?: BuildingData | null) {
    return this.getCardSkillValueByDepartType(cardId, (data ?? this.GetDepartData())?.cfg?.departType ?? None);
  }

  getCardSkillValueByDepartType(cardId: number, departType: EnumCompanyType) {
    const abilities = [cardSkill.analyze, cardSkill.design, cardSkill.product].map(skill => abilityOf(cardId, skill));
    const values = [...abilities, getInstance(CardManager).GetCardInfo(cardId)?.exp ?? 0];
    return Math.round(this.cardAdd.get(departType)?.reduce((all, weight, i) => all + weight * values[i], 0) ?? 0);
  }

  getCardSkillAllValue(data?: BuildingData | null) {
    return this.sumOverCards(data, id => this.getCardSkillValue(id, data));
  }

  getCardAbility(cardId: number, data?: BuildingData | null) {
    const skill = (data ?? this.GetDepartData())?.cfg?.addType;
    return skill ? abilityOf(cardId, skill) : 0;
  }

  getCardAllAbility(data?: BuildingData | null) {
    return this.sumOverCards(data, id => this.getCardAbility(id, data));
  }

  private sumOverCards(data: BuildingData | null | undefined, worth: (cardId: number) => number) {
    const cards = (data ?? this.GetDepartData())?.p_building_data.card_ids ?? [];
    return sumOf(cards, id => id && worth(id));
  }

  // The analysis department's job

  AnalyseIsUnLock(id: number) {
    const row = this.GetDepartData(AnalyseDepart)?.cfg;
    return !!row && id <= row.analyseLocation;
  }

  getAnalyseState() {
    if (this.getAnalyseId() <= 0) return WorkState.normal;
    return this.Analysing() ? WorkState.doing : WorkState.finish;
  }

  getAnalyseVo() {
    const id = this.getAnalyseId();
    return id > 0 ? config().GetConfigByIdAync('analyse_location', id) : null;
  }

  /** Negative once the job has ended. */
  getAnalyseLeftTime() {
    const job = this.analyseInfo?.analyse;
    return job ? job.buy_finish - Global.GetServerTime() : 0;
  }

  getAnalyseId() {
    return this.analyseInfo?.analyse?.id ?? 0;
  }

  Analysing() {
    return this.getAnalyseLeftTime() > 0;
  }

  setAnalyseInfo(info: AnalyseJob) {
    this.analyseInfo = { analyse: info };
  }
}

/** Says whether the record raises the level. */
function file(table: Dictionary<BuildingData>, key: number, record: BuildingRecord) {
  const entry = table.get(key) ?? new BuildingData(record);
  const before = entry.BuildingLevel;
  entry.p_building_data = record;
  table.set(key, entry);
  return before < record.lev;
}

/** Each item, the largest first, leaves a rest of up to its own size; the last rest costs one of the smallest. */
function priceOf(amount: number, items: ComLevelUp_SpeedUpItem[], size: 'speedUpTime' | 'resourceNum') {
  if (amount <= 0) return 0;
  const usable = items.filter(item => item[size] > 0);
  let rest = amount;
  let price = usable.at(-1)?.money ?? 0;
  for (const item of usable) {
    const count = Math.ceil(rest / item[size]) - 1;
    price += count * item.money;
    rest -= count * item[size];
  }
  return price;
}

/** Of the four abilities, the server sends only `market` so far. */
function abilityOf(cardId: number, skill: cardSkill): number {
  const attr: Partial<Record<keyof typeof cardSkill, number>> | null | undefined =
    getInstance(CardManager).GetCardInfo(cardId)?.attr;
  return attr?.[cardSkill[skill] as keyof typeof cardSkill] ?? 0;
}

function readWeights(id: number): number[] | null {
  try {
    const weights = JSON.parse(commonValue(id) ?? '');
    if (weights.length === 4 && weights.every(Number.isFinite)) return weights;
  } catch {}
  Debug.logWarn(`Common ${id} holds no four weights`);
  return null;
}

export const companyLevel = () => getInstance(CompanyLevelUpManager);
