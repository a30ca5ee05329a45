/*
 * Keeps one LuxuryShipData for each row of the LuxuryShip table, owned or not, and works out from
 * these and the goods held what can be done with a yacht. Records arrive through initShipList for
 * the whole list or updateShip for a single yacht, and only the latter sends an event. The single
 * checks feed checkShipRedPoint, and checkRedPoint asks that for the whole collection.
 */
import { Dictionary, type Entry, getInstance, sumOf, tell } from '../../Common';
import { BaseManager } from '../../Manager/BaseManager';
import { CommonEnum } from '../Common/CommonEnum';
import { commonValue } from '../Config/commonValue';
import { rowsOf } from '../Config/rowsOf';
import type { LuxuryShipComponet } from '../Config/Tables';
import { heldOf } from '../Package/heldOf';
import { LuxuryShipData, type ShipRecord } from './LuxuryShipData';

/** The collection of yachts, and what can be done with each. */
export class LuxuryShipManager extends BaseManager {
  /** Milliseconds. */
  static longClickTime = 0;
  /**
   * The order counts: PageShipUpgrade puts the first in itemNode1 and the second in itemNode2 of
   * its upgrade box.
   */
  static readonly upgradeGoods = [1002601, 1002602];

  /** The server has told of the player's yachts. */
  isOpen = false;
  shipDic = new Dictionary<LuxuryShipData>();

  constructor() {
    super();
    // This has to run after the field initialisers, which would otherwise overwrite the filled
    // dictionary with an empty one.
    this.init();
  }

  init() {
    LuxuryShipManager.longClickTime = Number(commonValue(195));
    this.isOpen = false;
    // Fresh objects are what drops the old records. A LuxuryShipData kept from before this call
    // gets no more updates.
    this.shipDic = new Dictionary();
    for (const row of rowsOf('LuxuryShip')) this.shipDic.set(row.id, new LuxuryShipData(row));
  }

  override CleanData() {
    this.init();
  }

  /**
   * An empty or missing list still opens the collection. Ids without a table row are skipped, and
   * yachts that the list leaves out keep the record they had.
   */
  initShipList(list?: ShipRecord[] | null) {
    this.isOpen = true;
    for (const record of list ?? []) this.getShipById(record.id)?.updateData(record);
  }

  updateShip(record: ShipRecord) {
    const ship = this.getShipById(record.id);
    if (!ship) return;
    ship.updateData(record);
    // Told after the data has changed, so that listeners already read the new values.
    tell(CommonEnum.EventKey_LuxuryShipUpdate, [ship.id]);
  }

  /** By rising id. */
  get ships(): LuxuryShipData[] {
    return this.getShipDicKV().map(({ value }) => value);
  }

  getShipDicKV(): Entry<LuxuryShipData>[] {
    return this.shipDic.getEntrys();
  }

  getShipById(id: number): LuxuryShipData | null {
    return this.shipDic.get(id) ?? null;
  }

  getMyShipList(): LuxuryShipData[] {
    return this.ships.filter(ship => !ship.isLock);
  }

  getTotalCharm(): number {
    return sumOf(this.getMyShipList(), ({ charm }) => charm);
  }

  getHighestQualityShip(): LuxuryShipData | null {
    // Grade decides before charm: grade 5 with charm 100 beats grade 4 with charm 900. The sort
    // works on the new array from filter, so the order of the collection stays.
    return this.getMyShipList().sort((a, b) => b.shipCfg.grade - a.shipCfg.grade || b.charm - a.charm)[0] ?? null;
  }

  getLastShip(): LuxuryShipData | null {
    return this.getMyShipList().at(-1) ?? null;
  }

  /** Whether it is still locked is for the caller to ask. */
  checkShipCanActive(id: number): boolean {
    const ship = this.getShipById(id);
    return !!ship && heldOf(ship.shipCfg.itemId) > 0;
  }

  checkShipCanUpgrade(id: number): boolean {
    // A grade row whose exp is missing or 0 counts as the end of the levels.
    return !!this.owned(id)?.shipGradeCfg?.exp && this.holdsUpgradeGoods();
  }

  checkShipCanStar(id: number): boolean {
    const ship = this.owned(id);
    return !!ship?.nextStarCfg && this.canPayStar(ship);
  }

  checkShipCanComponent(id: number): boolean {
    const ship = this.owned(id);
    return !!ship && rowsOf('LuxuryShipComponet').some(part => this.canModify(ship, part));
  }

  holdsUpgradeGoods(): boolean {
    return LuxuryShipManager.upgradeGoods.some(goods => heldOf(goods) > 0);
  }

  canPayStar({ shipCfg, star }: LuxuryShipData): boolean {
    // The price rises with the stars: going from star 2 to star 3 takes 3 of the yacht's own item.
    return heldOf(shipCfg.itemId) >= star + 1;
  }

  canModify(ship: LuxuryShipData, part: LuxuryShipComponet): boolean {
    return ship.getComponetLevelByPos(part.id) < part.limit && heldOf(part.item) > 0;
  }

  checkShipRedPoint(id: number): boolean {
    // Until the list arrives every yacht looks locked, so isOpen holds back dots on yachts that
    // the player may already own.
    if (!this.owned(id)) return this.isOpen && this.checkShipCanActive(id);
    return this.checkShipCanUpgrade(id) || this.checkShipCanComponent(id) || this.checkShipCanStar(id);
  }

  checkRedPoint(): boolean {
    return this.ships.some(({ id }) => this.checkShipRedPoint(id));
  }

  private owned(id: number): LuxuryShipData | null {
    const ship = this.getShipById(id);
    return ship?.pShip ? ship : null;
  }
}

export const marina = () => getInstance(LuxuryShipManager);
