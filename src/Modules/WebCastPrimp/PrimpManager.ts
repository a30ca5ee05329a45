import { getInstance, sumOf, tell } from '../../Common';
import { BaseManager } from '../../Manager/BaseManager';
import { CommonEnum } from '../Common/CommonEnum';
import { config } from '../Config/ConfigManager';
import { rowsOf } from '../Config/rowsOf';
import type { live_dress, live_dress_star } from '../Config/Tables';
import * as proto from '../Net/Proto';
import { heldOf } from '../Package/heldOf';
import { type DressType, mostDressStars } from './enums';

/** What the player has to dress the live room with, and what is in use. */
export class PrimpManager extends BaseManager {
  /** Both by dress type − 1. */
  useId: number[] = [];
  myPrimp: proto.p_live_have_dress[] = [];

  setMyPrimp(toc: proto.m_live_login_toc) {
    this.useId = toc.used_dress;
    this.myPrimp = toc.have_dress;
    this.changed();
  }

  addPrimp({ dress_type, dress_data }: proto.m_live_dress_active_toc) {
    this.myPrimp[dress_type - 1] ??= new proto.p_live_have_dress();
    if (dress_data) this.owned(dress_type).push(dress_data);
    this.changed();
  }

  primpUpStar({ dress_type, dress_data }: proto.m_live_dress_rise_toc) {
    const owned = this.owned(dress_type);
    const index = owned.findIndex(({ id }) => id === dress_data?.id);
    if (dress_data && index >= 0) owned[index] = dress_data;
    this.changed();
  }

  updatePrimpUse({ dress_type, dress_id }: proto.m_live_dress_used_toc) {
    this.useId[dress_type - 1] = dress_id;
    this.changed();
  }

  /** The dress in use. */
  getPrimp(type: DressType): proto.p_live_dress | null {
    return this.owned(type).find(({ id }) => id === this.useId[type - 1]) ?? null;
  }

  /** Null for a dress that the player doesn't have. */
  getPrimpData(id: number): proto.p_live_dress | null {
    const row = config().GetConfigByIdAync('live_dress', id);
    return (row && this.owned(row.type).find(dress => dress.id === id)) ?? null;
  }

  checkIsunLock(id: number): boolean {
    return !!this.getPrimpData(id);
  }

  getSkinList(type: DressType): live_dress[] {
    return config().GetConfigListByIdAync('live_dress', type, 'type');
  }

  /** What a dress gives at a star, and what reaching that star costs. Null beyond its last star. */
  getStarRow(id: number, star: number): live_dress_star | null {
    if (star > mostDressStars) return null;
    return config().GetConfigByKeysAync('live_dress_star', [id, star], ['id', 'star'], false);
  }

  getTotalCharm(): number {
    return sumOf(this.allOwned, ({ charm }) => charm);
  }

  /** Values by effect id, lowest id first. Every dress counts, in use or not. */
  getTotalAttrAdd(): Map<number, number> {
    const attributes = this.allOwned.flatMap(({ id, star }) => this.getStarRow(id, star)?.attrs ?? []);
    const totals = new Map<number, number>();
    for (const [effect, value] of attributes.sort((a, b) => a[0] - b[0])) {
      totals.set(effect, (totals.get(effect) ?? 0) + value);
    }
    return totals;
  }

  /** Whether the bag holds enough to activate the dress, or to give it its next star. */
  checkSkinStar(id: number): boolean {
    const dress = this.getPrimpData(id);
    const step = dress ? this.getStarRow(id, dress.star + 1) : config().GetConfigByIdAync('live_dress', id);
    const cost = step?.reqItem[0];
    return !!cost && heldOf(cost[1]) >= cost[2];
  }

  checkRedPoint(): boolean {
    return rowsOf('live_dress').some(({ id }) => this.checkSkinStar(id));
  }

  checkTypeRedPoint(type: DressType): boolean {
    return this.getSkinList(type).some(({ id }) => this.checkSkinStar(id));
  }

  override CleanData() {
    this.useId = [];
    this.myPrimp = [];
  }

  private owned(type: DressType): proto.p_live_dress[] {
    return this.myPrimp[type - 1]?.data ?? [];
  }

  private get allOwned(): proto.p_live_dress[] {
    return this.myPrimp.flatMap(({ data }) => data);
  }

  private changed() {
    tell(CommonEnum.EventKey_updatePrimp);
  }
}

export const wardrobe = () => getInstance(PrimpManager);
