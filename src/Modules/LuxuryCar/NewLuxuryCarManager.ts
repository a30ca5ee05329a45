/*
 * Keeps the player's car as the server last described it and answers the views' questions about
 * it. The tables fill two dictionaries, one of looks unlocked by the car's level and one of skins;
 * server records are then written into the fields and the skins. Getters and checks compute from
 * these on each call, so no derived figure has to be kept up to date. The checks weigh the tables'
 * prices against the goods held and come together in checkRedPoint. A record has to come after
 * init, which replaces the skins that hold such records.
 */
import { Dictionary, type Entry, getInstance, sumOf, tell } from '../../Common';
import { set } from '../../engine';
import { BaseManager } from '../../Manager/BaseManager';
import { CommonEnum } from '../Common/CommonEnum';
import { config } from '../Config/ConfigManager';
import { commonValue } from '../Config/commonValue';
import { globalRow } from '../Config/globalRow';
import { rowsOf } from '../Config/rowsOf';
import type { car_component, car_lv } from '../Config/Tables';
import { type m_car_info_toc, p_car_info, type p_car_style, type p_kvi } from '../Net/Proto';
import { heldOf } from '../Package/heldOf';
import { CarData, CarSkinData } from './CarData';

type CarRecord = p_car_info | m_car_info_toc;

const levelLook = 1;

const pairsOf = (id: number) => (globalRow(id)?.global_any ?? []) as number[][];
const valuesOf = <T>(entries: Entry<T>[]) => entries.map(({ value }) => value);
/**
 * The second entry of a price is the goods and the third the count: [1, 501, 20] asks for 20 of
 * goods 501. A missing price, as at the top star, gives false.
 */
const canPay = (price?: readonly number[]) => !!price && heldOf(price[1]) >= price[2];

/** The player's one car: its level, its parts, and the looks that it can have. */
export class NewLuxuryCarManager extends BaseManager {
  /** Milliseconds. */
  static longClickTime = 0;

  carLv = 1;
  carExp = 0;
  /** Without that of the skins. */
  charm = 0;
  /** A level's look or a skin. */
  showSkinId = 1;
  /**
   * The key is a part's position and the value its level; a part without an entry is at level 0.
   */
  carComponent: p_kvi[] = [];
  carEffect: p_kvi[] = [];
  carSkills: number[] = [];
  /** What raises the level; each begins with its goods. */
  readonly itemArr = pairsOf(201);
  carDic = new Dictionary<CarData>();
  carSkinDic = new Dictionary<CarSkinData>();
  /** The id of the first skin. */
  typeTwoIndex: number | null = null;

  constructor() {
    super();
    this.init();
  }

  init() {
    NewLuxuryCarManager.longClickTime = Number(commonValue(195));
    this.carDic = new Dictionary();
    this.carSkinDic = new Dictionary();
    for (const row of rowsOf('car')) {
      // The look gets the manager itself and not a number, so its isLock follows carLv without the
      // looks being built again.
      if (row.unlockType === levelLook) this.carDic.set(row.id, new CarData(row, this));
      else {
        this.carSkinDic.set(row.id, new CarSkinData(row));
        this.typeTwoIndex ??= row.id;
      }
    }
  }

  override CleanData() {
    // updateManagerData touches just the skins that a record names, so the last role's skins go
    // only by being replaced here, before the blank record is taken.
    this.init();
    // The next role may have no car, of which the server tells nothing.
    this.updateManagerData(set(new p_car_info(), { level: 1, show: 1 }));
  }

  // What the server says

  updateManagerData({ level, exp, component, effect, skills, show, charm, style }: CarRecord) {
    this.carLv = level;
    this.carExp = exp;
    this.carComponent = component;
    this.carEffect = effect;
    this.carSkills = skills;
    this.showSkinId = show;
    this.charm = charm;
    for (const skin of style) this.updateCarSkin(skin);
  }

  initCarList(record: CarRecord) {
    // Raises no event, unlike updateCar; the caller has to tell the views.
    this.updateManagerData(record);
  }

  updateCar(record: CarRecord) {
    this.updateManagerData(record);
    tell(CommonEnum.EventKey_LuxuryCarUpdate);
  }

  updateCarSkin(record: p_car_style) {
    this.getCarSkinById(record.id)?.updateData(record);
  }

  // Looks

  getCarById(id: number): CarData | null {
    return this.carDic.get(id);
  }

  getCarSkinById(id: number): CarSkinData | null {
    return this.carSkinDic.get(id);
  }

  getCarDicKV(): Entry<CarData>[] {
    return this.carDic.getEntrys();
  }

  getCarSkinDicKV(): Entry<CarSkinData>[] {
    return this.carSkinDic.getEntrys();
  }

  get looks(): CarData[] {
    return valuesOf(this.getCarDicKV());
  }

  get skins(): CarSkinData[] {
    return valuesOf(this.getCarSkinDicKV());
  }

  getMyCarList(): CarData[] {
    return this.looks.filter(look => !look.isLock);
  }

  getLastCar(): CarData | null {
    // Last in the dictionary's order; the unlock levels are not compared.
    return this.getMyCarList().at(-1) ?? null;
  }

  getLastCarSkin(): CarSkinData | null {
    return this.skins.findLast(skin => !skin.isLock) ?? null;
  }

  // Figures

  /** Every skill there is, as [level that unlocks it, skill]. */
  getcarSkills(): number[][] {
    return pairsOf(202);
  }

  getCarGrade(): car_lv | null {
    return config().GetConfigByIdAync('car_lv', this.carLv, 'level');
  }

  /** Null at the top. */
  get nextGrade(): car_lv | null {
    return config().GetConfigByIdAync('car_lv', this.carLv + 1, 'level', false);
  }

  /** What the unlocked skills add up to, by effect. */
  getCarSkillAttr(): Record<number, number> {
    const sums: Record<number, number> = {};
    const effects = this.carSkills.flatMap(id => config().GetConfigByIdAync('card_skill', id)?.effect ?? []);
    // Each effect is a pair. Skills with [[1, 100]] and [[1, 50], [2, 30]] give {1: 150, 2: 30}; a
    // skill without a row adds nothing.
    for (const [effect, amount] of effects) sums[effect] = (sums[effect] ?? 0) + amount;
    return sums;
  }

  getCarEffectById(effectId: number): number {
    // Entries that share a key are added up, and an effect that is not there gives 0.
    return sumOf(this.carEffect, ({ key, value }) => (key === effectId ? value : 0));
  }

  getComponetLevelByPos(pos: number): number {
    return this.carComponent.find(({ key }) => key === pos)?.value ?? 0;
  }

  /** The highest level that a part may have at the car's level. */
  capOf(pos: number): number {
    // Positions count from 1 and the row's list from 0, so part 3 reads entry 2. Without a row the
    // cap is 0, and then canModify is false.
    return this.getCarGrade()?.componentLevel[pos - 1] ?? 0;
  }

  getTotalCharm(): number {
    // Starts from the car's own charm: 500 with skins of 120 and 80 makes 700. Locked skins have
    // no record and add 0.
    return this.skins.reduce((sum, { carSkin }) => sum + (carSkin?.charm ?? 0), this.charm);
  }

  // What can be done

  checkCarCanActive(skinId: number): boolean {
    return canPay(this.getCarSkinById(skinId)?.carSkinCfg.piece[0]);
  }

  /** Whether it can be activated, or gain a star. */
  checkSkinStar(skinId: number): boolean {
    const skin = this.getCarSkinById(skinId);
    // A locked skin is weighed by its pieces, an unlocked one by the price of its next star. An
    // unknown id and a skin at the top star both end in canPay without a price, which is false.
    return skin?.isLock ? this.checkCarCanActive(skinId) : canPay(skin?.nextStarCfg?.reqItem[0]);
  }

  checkCarSkinCanStar(): boolean {
    return this.skins.some(({ id }) => this.checkSkinStar(id));
  }

  get upgradeGoods(): number[] {
    return this.itemArr.slice(0, 3).map(([goods]) => goods);
  }

  checkCarCanUpgrade(): boolean {
    // An exp of 0 marks the top level, where goods can raise nothing more. Below it, a single
    // piece of one of the goods is enough.
    return (this.getCarGrade()?.exp ?? 0) > 0 && this.upgradeGoods.some(goods => heldOf(goods) > 0);
  }

  canModify({ id, item }: car_component): boolean {
    return this.getComponetLevelByPos(id) < this.capOf(id) && heldOf(item[0][1]) > 0;
  }

  checkCarCanComponent(): boolean {
    return rowsOf('car_component').some(part => this.canModify(part));
  }

  checkRedPoint(): boolean {
    return this.checkCarSkinCanStar() || this.checkCarCanUpgrade() || this.checkCarCanComponent();
  }
}

export const garage = () => getInstance(NewLuxuryCarManager);
