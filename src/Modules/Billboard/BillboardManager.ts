import { getInstance, tell } from '../../Common';
import { ifStillHere, views } from '../../Core/View/UIManager';
import { BaseManager } from '../../Manager/BaseManager';
import { OpenQuestions } from '../../Manager/OpenQuestions';
import { battle } from '../Battle/BattleManager';
import { CommonEnum } from '../Common/CommonEnum';
import { Global } from '../Common/Global';
import { rowsOf } from '../Config/rowsOf';
import type { billboard } from '../Config/Tables';
import type * as proto from '../Net/Proto';
import { player } from '../Player/PlayerManager';
import { BillboardModel } from './BillboardModel';
import { citySlots, SlotAward } from './enums';
import { capOf, coinsIn, grown, slotRow } from './slots';
import { BillboardFightFail } from './View/BillboardFightFail';
import { BillboardFightSucc } from './View/BillboardFightSucc';
import { BillboardInfoView } from './View/BillboardInfoView';
import type { BillboardView } from './View/BillboardView';

/** The recommendation slots: who holds them, the player's cards to contest them with, and what they have yielded. */
export class BillboardManager extends BaseManager {
  /** The page that the slot screen shows, from 1. */
  chooseIndex = 1;
  /** Recommendation cards. */
  actionErg = 0;
  /** By area id. */
  nowOccupyShow = new Map<number, proto.p_occupy_show>();
  nowOccupyAward: proto.p_occupy_award[] = [];
  /** When the server told them. */
  private awardsToldAt = 0;
  billView: BillboardView | null = null;
  /** What the details open that were asked for. */
  private askedInfos = new OpenQuestions<(info: proto.p_occupy_info) => void>();

  get boardPage(): number[] {
    return [...new Set(rowsOf('billboard').map(({ page }) => page))];
  }

  slotsOfPage(page: number): billboard[] {
    return rowsOf('billboard').filter(row => row.page === page);
  }

  // Cards

  SetActionErg({ energy }: { energy: number }) {
    this.actionErg = energy;
    tell(CommonEnum.EventKey_BillboardUpdateEnergy);
  }

  GetActionErg() {
    return this.actionErg;
  }

  // Holders

  getInitBillboardInfo() {
    getInstance(BillboardModel).m_occupy_list_tos(citySlots);
  }

  updateOccupyList(records: proto.p_occupy_show[]) {
    // Whoever wins or loses a slot has other yields from then on.
    const held = this.heldAward?.area_id;
    const isChange = ({ area_id, role_id }: proto.p_occupy_show) => (role_id === Global.role_id) !== (area_id === held);
    if (records.some(isChange)) getInstance(BillboardModel).m_occupy_award_tos();
    for (const record of records) this.nowOccupyShow.set(record.area_id, record);
    tell(CommonEnum.EventKey_BillboardUpdateOccupyList);
    if (records.some(({ area_id }) => area_id === citySlots[0])) tell(CommonEnum.EventKey_BillboardFirstOccupyList);
  }

  getOccupyShowById(areaId: number) {
    return this.nowOccupyShow.get(areaId) ?? null;
  }

  /** The slot that the player holds. */
  get ownSlot(): billboard | null {
    const own = [...this.nowOccupyShow.values()].find(({ role_id }) => role_id === Global.role_id);
    return own ? slotRow(own.area_id) : null;
  }

  /** Opens a slot's details, in place of the `outdated` ones if these are still open. */
  getOccupyInfo(areaId: number, outdated?: BillboardInfoView) {
    const row = slotRow(areaId);
    const open = (info: proto.p_occupy_info) => {
      if (!row || outdated?.destroyed) return;
      outdated?.close();
      views().popView(BillboardInfoView, [info, row]);
    };
    this.askedInfos.ask(ifStillHere(open));
    getInstance(BillboardModel).m_occupy_info_tos(areaId);
  }

  /** Null when it was refused. */
  showOccupyInfo(info: proto.p_occupy_info | null) {
    const open = this.askedInfos.answer();
    if (info) open?.(info);
  }

  showResult(toc: proto.m_occupy_result_toc) {
    battle().tellResult(() => {
      if (toc.type) views().popView(BillboardFightSucc, [toc]);
      else views().popView(BillboardFightFail);
    });
  }

  // Awards

  updateBillboardAwardList({ data }: proto.m_occupy_award_toc) {
    this.nowOccupyAward = data;
    this.awardsToldAt = Global.GetServerTime();
    tell(CommonEnum.EventKey_BillboardGetAwardList);
  }

  getBillboardAward({ type, index, data }: proto.m_occupy_pick_toc) {
    const isPicked = (entry: proto.p_occupy_award) =>
      type === SlotAward.allPast ? entry.type !== SlotAward.held : entry.type === type && entry.index === index;
    this.nowOccupyAward = this.nowOccupyAward.filter(entry => !isPicked(entry));
    tell(CommonEnum.EventKey_BillboardGetAward);
    // The slot is held on, and begins to fill again.
    if (type === SlotAward.held) getInstance(BillboardModel).m_occupy_award_tos();
    player().ShowAwardsTip(data);
  }

  private get heldAward() {
    return this.nowOccupyAward.find(({ type }) => type === SlotAward.held);
  }

  /** What an entry has come to by now. */
  coinsOf({ type, area_id, item }: proto.p_occupy_award): number {
    const row = type === SlotAward.held && slotRow(area_id);
    return row ? grown(coinsIn(item), this.awardsToldAt, row) : coinsIn(item);
  }

  /** Something waits that a slot had yielded when it was lost or left. */
  get hasPastAward(): boolean {
    return this.nowOccupyAward.some(({ type }) => type !== SlotAward.held);
  }

  /** The slot that the player holds, once it can hold no more. */
  get fullSlot(): billboard | null {
    const { heldAward } = this;
    const row = heldAward ? slotRow(heldAward.area_id) : null;
    return heldAward && row && this.coinsOf(heldAward) >= capOf(row) ? row : null;
  }

  showRedPoint(): boolean {
    return this.hasPastAward || !!this.fullSlot;
  }

  override CleanData() {
    this.nowOccupyShow.clear();
    this.chooseIndex = 1;
    this.actionErg = 0;
    this.nowOccupyAward = [];
    this.askedInfos.forget();
  }
}

export const slots = () => getInstance(BillboardManager);
