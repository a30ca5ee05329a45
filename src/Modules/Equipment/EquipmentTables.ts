import type { Dictionary } from '../../Common';
import { BaseManager } from '../../Manager/BaseManager';
import { config } from '../Config/ConfigManager';
import { commonValue } from '../Config/commonValue';
import { globalRow } from '../Config/globalRow';
import { rowsById } from '../Config/rowsById';
import { rowsOf } from '../Config/rowsOf';
import type {
  Attribute,
  Condition,
  effect,
  equip,
  equip_compose,
  equip_ext,
  equip_gem,
  equip_strong,
  equip_TotleAttr,
} from '../Config/Tables';
import { effDefaultRate } from '../GrowSys/effDefaultRate';
import type { EnumTotleAttrViewType } from './enums';

/** A level that no role reaches. */
const never: Condition = [1, Infinity];

/** What the equipment reads from the tables, prepared once. */
export abstract class EquipmentTables extends BaseManager {
  static EquipMaxStage = 12;
  static EquipMinComposeStage = 1000;
  static EquipMaxStar = 5;

  readonly equipCfgDic: Dictionary<equip>;
  readonly attrCfgDic: Dictionary<effect>;
  /** Highest stage first. */
  protected _lvToStageCfgs: equip_compose[];
  /** By stage. */
  protected _composeCfg: equip_compose[] = [];
  /** By maintain level. */
  protected _maintainConsumes: equip_strong[];
  /** So many chips of a level make one of the next. */
  readonly _stoneLvUpLowToHighRate: number;
  /** The type of the chips that each part takes. */
  protected _partToStoneType: number[];
  protected _cfgGemstoneDict: Dictionary<equip_gem>;
  protected _gemstoneIdByTypeLv: equip_gem[][] = [];
  /** By part and stage. */
  private _refreshRanges: equip_ext[][] = [];
  /** When each page of the equipment screen opens. */
  readonly equipBtnUnlockLvs: Condition[];
  /** By type; lowest tier first. */
  protected _totleAttrCfgs: equip_TotleAttr[][] = [];

  constructor() {
    super();
    this.equipCfgDic = rowsById('equip');
    this.attrCfgDic = rowsById('effect');
    this._maintainConsumes = rowsOf('equip_strong');
    this._stoneLvUpLowToHighRate = Number(commonValue(149) ?? Infinity);
    this._partToStoneType = [0, ...(globalRow(332)?.global_any ?? [])];

    this._cfgGemstoneDict = rowsById('equip_gem');
    for (const chip of rowsOf('equip_gem')) {
      this._gemstoneIdByTypeLv[chip.type] ??= [];
      this._gemstoneIdByTypeLv[chip.type][chip.lv] = chip;
    }

    for (const row of rowsOf('equip_ext')) {
      this._refreshRanges[row.pos] ??= [];
      this._refreshRanges[row.pos][row.lev] = row;
    }

    const pages = [1, 2, 3, 4, 5, 6, 7, 8, 9];
    this.equipBtnUnlockLvs = [
      [1, 0],
      ...pages.map(page => config().GetConfigByIdAync('MainUI', 300 + page)?.condition ?? never),
    ];

    for (const tier of [...rowsOf('equip_TotleAttr')].sort((a, b) => a.minLv - b.minLv)) {
      this._totleAttrCfgs[tier.type] ??= [];
      this._totleAttrCfgs[tier.type].push(tier);
    }

    this._lvToStageCfgs = [...rowsOf('equip_compose')].sort((a, b) => b.stage - a.stage);
    for (const row of this._lvToStageCfgs) this._composeCfg[row.stage] = row;
    const stages = this._lvToStageCfgs.map(row => row.stage);
    EquipmentTables.EquipMaxStage = Math.max(EquipmentTables.EquipMaxStage, ...stages);
    EquipmentTables.EquipMinComposeStage = Math.min(EquipmentTables.EquipMinComposeStage, ...stages);
    EquipmentTables.EquipMaxStar = Number(commonValue(151) ?? EquipmentTables.EquipMaxStar);
  }

  getEquipmentCfg(cfgId: number): equip | null {
    return this.equipCfgDic.get(cfgId);
  }

  getAttrCfg(cfgId: number): effect | null {
    return this.attrCfgDic.get(cfgId);
  }

  /** What refreshing can draw for a piece. */
  refreshRangesOf({ pos, step }: { pos: number; step: number }): equip_ext | undefined {
    return this._refreshRanges[pos]?.[step];
  }

  GetPartStoneType(part: number): number {
    return this._partToStoneType[part];
  }

  GetMaintainConsume(lv: number): equip_strong | undefined {
    return this._maintainConsumes[lv];
  }

  GetMaintainAddAttrs(part: number, lv: number): Attribute[] | undefined {
    return this._maintainConsumes.find(row => row.id === lv)?.[`attribute_${part}`];
  }

  GetGemstoneCfg(id: number): equip_gem | null {
    return this._cfgGemstoneDict.get(id);
  }

  chipsOfType(type: number): equip_gem[] {
    return this._gemstoneIdByTypeLv[type]?.filter(Boolean) ?? [];
  }

  chipOfLevel(type: number, lv: number): equip_gem | null {
    return this._gemstoneIdByTypeLv[type]?.[lv] ?? null;
  }

  /** The row of the chip one level higher; null at the top. */
  GetNextLvStoneId(id: number): equip_gem | null {
    const chip = this.GetGemstoneCfg(id);
    return chip && this.chipOfLevel(chip.type, chip.lv + 1);
  }

  GetEquipComposeCfg(stage: number): equip_compose | null {
    return this._composeCfg[stage] ?? null;
  }

  /** The highest stage that composing shows to a role: the one after the last that its level has opened. */
  LvToMaxStageNum(roleLv: number): number {
    const opened = this._lvToStageCfgs.findIndex(row => row.level <= roleLv);
    return opened < 0 ? 1 : this._lvToStageCfgs[Math.max(0, opened - 1)].stage;
  }

  /** The bonus that a total has reached, or the one after it. */
  GetTotleAttrCfg(lv: number, viewType: EnumTotleAttrViewType, nextCfg = false): equip_TotleAttr | null {
    const tiers = this._totleAttrCfgs[viewType] ?? [];
    return (nextCfg ? tiers.find(tier => tier.minLv > lv) : tiers.findLast(tier => tier.minLv <= lv)) ?? null;
  }

  /** What an attribute adds to the worth of a piece. */
  calPower(cfgId: number, value: number): number {
    return value * (this.getAttrCfg(cfgId)?.tie ?? 0);
  }

  /** Writes the server's value of an attribute as the player reads it, such as "+5%". */
  getAttrValueStr(cfgId: number, value: number): string | null {
    const real = value * effDefaultRate;
    switch (this.getAttrCfg(cfgId)?.type) {
      case 1:
        return `+${Math.round(real)}`;
      case 2:
        return `+${Math.round(real * 100)}%`;
      case 3:
        return `+万分之${Math.round(real * 10000)}`;
      default:
        return null;
    }
  }
}
