/*
 * Holds what is known of the gods of wealth and answers questions about it for the views and the
 * red point. Three fields are the whole state: the activated blessings, the components, and the
 * number of open slots. A component belongs to the god whose id is in its `mount`, with 0 for a
 * free one, and its kind from the config gives position, quality and stars. The methods that
 * change the state send no event, so whoever calls them has to announce `EventMammonDataUpdate`
 * for open views to redraw.
 */
import { eventKey, getInstance, sumOf } from '../../Common';
import { set } from '../../engine';
import { BaseManager } from '../../Manager/BaseManager';
import { Global } from '../Common/Global';
import { GameStringUtil } from '../Common/texts/GameStringUtil';
import { config } from '../Config/ConfigManager';
import { rowsOf } from '../Config/rowsOf';
import type { mammon_bless_open, mammon_equip } from '../Config/Tables';
import { p_kvi } from '../Net/Proto';
import { type Blessing, beats, isAtLeast, kindOf, type MammonComponent } from './records';

/**
 * Positions count from 1, while the names and a god's conditions are arrays from 0, hence the `pos
 * - 1` in the lookups.
 */
const positions = [1, 2, 3, 4, 5];
const godRow = (id: number) => config().GetConfigByIdAync('mammon', id);

/** The gods of wealth, the components that they wear, and the slots for their blessings. */
export class MammonManager extends BaseManager {
  static readonly COMPONENT_NUM = positions.length;
  static readonly MAMMON_POS_NAMES = ['貔貅', '聚宝盆', '玉如意', '元宝', '方孔圆钱'];
  static readonly EventMammonDataUpdate = eventKey('MammonManager.EventMammonDataUpdate');
  static readonly EventUnlockSlot = eventKey('MammonManager.EventUnlockSlot');

  activatedMammons: Blessing[] = [];
  /** Worn and free. */
  mammonComponentData: MammonComponent[] = [];
  slotNum = 0;

  override CleanData() {
    this.activatedMammons = [];
    this.mammonComponentData = [];
    this.slotNum = 0;
  }

  // Blessings

  getActivatedMammons(): Blessing[] {
    return this.activatedMammons;
  }

  isMammonActivated(mammonId: number): boolean {
    return this.activatedMammons.some(({ id }) => id === mammonId);
  }

  getSlotNum(): number {
    return this.slotNum;
  }

  get hasFreeSlot(): boolean {
    return this.activatedMammons.length < this.slotNum;
  }

  /**
   * The table's ids number the slots from 1: with 2 slots open the row with id 3 is next.
   * Undefined once no further row exists, which `isLevelEnoughForNextSlot` turns into false.
   */
  get nextSlot(): mammon_bless_open | undefined {
    return rowsOf('mammon_bless_open').find(({ id }) => id === this.slotNum + 1);
  }

  isLevelEnoughForNextSlot(): boolean {
    return !!this.nextSlot && Global.role_base.level >= this.nextSlot.level;
  }

  /**
   * Counts components and not distinct positions, so it relies on a god wearing at most one at
   * each position.
   */
  wearsAll(mammonId: number): boolean {
    return this.getMammonComponents(mammonId).length === MammonManager.COMPONENT_NUM;
  }

  canActivate(mammonId: number): boolean {
    return this.hasFreeSlot && !this.isMammonActivated(mammonId) && this.wearsAll(mammonId);
  }

  getMammonEffect(mammonId: number): p_kvi[] {
    return (godRow(mammonId)?.effect ?? []).map(([key, value]) => set(new p_kvi(), { key, value }));
  }

  // Components

  getMammonComponents(mammonId: number): MammonComponent[] {
    return this.mammonComponentData.filter(({ mount }) => mount === mammonId);
  }

  getAvailableComponents(): MammonComponent[] {
    return this.getMammonComponents(0);
  }

  getMammonComponentById(id: number): MammonComponent | null {
    return this.mammonComponentData.find(comp => comp.id === id) ?? null;
  }

  getMammonComponentByPos(mammonId: number, pos: number): MammonComponent | null {
    return this.getMammonComponents(mammonId).find(comp => kindOf(comp)?.pos === pos) ?? null;
  }

  getMammonComponentPosName(pos: number): string {
    return MammonManager.MAMMON_POS_NAMES[pos - 1];
  }

  getMammonComponentScore({ effect }: MammonComponent): number {
    return sumOf(effect, entry => GameStringUtil.EffectToArrayData2(entry)?.[2] ?? 0);
  }

  /**
   * Sorts the stored array in place: higher quality first, then more stars, then the lower
   * position. Quality 4 with 1 star thus comes before quality 3 with 5 stars. Components whose
   * kind isn't found go to the end.
   */
  sortCompData() {
    this.mammonComponentData.sort((one, other) => {
      const [a, b] = [kindOf(one), kindOf(other)];
      return a && b ? b.quality - a.quality || b.star - a.star || a.pos - b.pos : Number(!a) - Number(!b);
    });
  }

  updateMammonComp(comp: MammonComponent) {
    // Replaces the entry where it stands, without sorting again. A component with an unknown id is
    // ignored, not added.
    const index = this.mammonComponentData.findIndex(({ id }) => id === comp.id);
    if (index >= 0) this.mammonComponentData[index] = comp;
  }

  removeUsedComponents(ids: number[] | null) {
    for (const used of ids ?? []) {
      // The index is looked up anew for each id because every `splice` shifts the entries behind
      // it. Unknown ids are skipped, and null removes nothing.
      const index = this.mammonComponentData.findLastIndex(({ id }) => id === used);
      if (index >= 0) this.mammonComponentData.splice(index, 1);
    }
  }

  // Red points

  /** Whether it beats what the god wears at its position. The god's own demands don't count here. */
  isBetter(mammonId: number, kind: mammon_equip): boolean {
    const worn = this.getMammonComponentByPos(mammonId, kind.pos);
    const wornKind = worn && kindOf(worn);
    // An empty position gives false: there is nothing to beat, and filling gaps is the business of
    // `canFill`.
    return !!wornKind && beats(kind, wornKind);
  }

  hasBetterComp(mammonId: number, pos: number): boolean {
    return this.freeKinds(pos).some(kind => this.isBetter(mammonId, kind));
  }

  /**
   * An activated god only calls for attention when something better lies free. Any other needs a
   * free slot first, and then all five positions worn or fillable: wearing 1 to 3 with suitable
   * free components for 4 and 5 gives true, but with one for 4 alone it gives false.
   */
  checkRedPointByMammon(mammonId: number): boolean {
    if (this.isMammonActivated(mammonId)) return positions.some(pos => this.hasBetterComp(mammonId, pos));
    if (!this.hasFreeSlot) return false;
    return this.wearsAll(mammonId) || positions.every(pos => this.canFill(mammonId, pos));
  }

  showRedPoint(): boolean {
    return rowsOf('mammon').some(({ id }) => this.checkRedPointByMammon(id));
  }

  private canFill(mammonId: number, pos: number): boolean {
    if (this.getMammonComponentByPos(mammonId, pos)) return true;
    // Unlike `isBetter`, this does test the god's own demand for the position. A god without a
    // row, or without a condition there, can't be filled.
    const condition = godRow(mammonId)?.condition[pos - 1];
    return !!condition && this.freeKinds(pos).some(kind => isAtLeast(kind, condition));
  }

  private freeKinds(pos: number): mammon_equip[] {
    // The empty array makes `flatMap` drop components whose kind isn't found, so callers needn't
    // check for that.
    return this.getAvailableComponents()
      .flatMap(comp => kindOf(comp) ?? [])
      .filter(kind => kind.pos === pos);
  }
}

export const temple = () => getInstance(MammonManager);
