import { set } from '../../engine';
import { cards } from '../Card/CardManager';
import type { Cost, comp_unit } from '../Config/Tables';
import { p_comp_career, type p_comp_unit } from '../Net/Proto';
import { heldOf } from '../Package/heldOf';
import { chartOrder, type EnumDepartType } from './enums';
import { company } from './JobAppointManager';
import { JobPostData } from './JobPostData';

/** A department: its level, and its posts with their holders. */
export class JobDepartData {
  private unit: p_comp_unit | null = null;
  /** From the highest id down. A post without a row is left out. */
  private readonly _postDatas: JobPostData[];
  private _hasAppointCardIDs: number[] = [];

  constructor(readonly departType: EnumDepartType) {
    const rows = company().allPostIDs.flatMap(id => company().GetDepartPostCfg(departType, id) ?? []);
    this._postDatas = rows.map(row => new JobPostData(row, departType));
  }

  get p_comp_unit(): p_comp_unit | null {
    return this.unit;
  }
  set p_comp_unit(unit: p_comp_unit | null) {
    this.unit = unit;
    this.UpdatePostData();
  }

  /** The server lists only the posts that are filled. */
  UpdatePostData() {
    const careers = this.unit?.careers ?? [];
    this._hasAppointCardIDs = careers.map(({ card_id }) => card_id);
    for (const post of this._postDatas) {
      const vacant = this.unit && set(new p_comp_career(), { id: post.PostID, card_id: 0 });
      post.p_comp_career = careers.findLast(({ id }) => id === post.PostID) ?? vacant;
    }
  }

  // The level

  get lv(): number {
    return this.unit?.lev ?? 0;
  }

  get Cfg(): comp_unit | null {
    return company().GetDepartLvCfg(this.departType, this.lv);
  }

  get name(): string {
    return this.Cfg?.departName ?? '';
  }

  get isAtTop(): boolean {
    return this.lv >= company().DepartMaxLv(this.departType);
  }

  get LvUpMoney(): Cost | null {
    return this.Cfg?.uplev_cost[0] ?? null;
  }

  /** The first price of the next level of which the bag holds too little. */
  get lackingCost(): Cost | null {
    return this.Cfg?.uplev_cost.find(([, goodsId, count]) => heldOf(goodsId) < count) ?? null;
  }

  get canLevelUp(): boolean {
    return !this.isAtTop && !!this.Cfg && !this.lackingCost;
  }

  // The posts

  get MaxPostNum(): number {
    return this._postDatas.length;
  }

  GetPostDataByIndex(postIndex: number): JobPostData | null {
    return this._postDatas.find(post => post.PostID === postIndex) ?? null;
  }

  GetPostCardIDByIndex(postIndex: number): number {
    return this.GetPostDataByIndex(postIndex)?.cardId ?? 0;
  }

  IsPostUnlock(postIndex: number): boolean {
    const post = this.GetPostDataByIndex(postIndex);
    return !!post && this.lv >= post.Cfg.unit_lev;
  }

  IsPostAppointPreCond(postID: number): boolean {
    return this.GetPostDataByIndex(postID)?.Cfg.prev.every(id => this.GetPostCardIDByIndex(id) > 0) ?? true;
  }

  /** Those that are open and free, from the top of the chart. */
  getEmptyPosts(): number[] {
    return chartOrder.filter(id => this.IsPostUnlock(id) && !this.GetPostCardIDByIndex(id));
  }

  HasEmptyPost(): boolean {
    return this.getEmptyPosts().length > 0;
  }

  // The staff

  get HasAppointCount(): number {
    return this._hasAppointCardIDs.length;
  }

  IsCardHasAppoint(cardID: number): boolean {
    return this._hasAppointCardIDs.includes(cardID);
  }

  GetCardAppointData(cardID: number): JobPostData | null {
    return this._postDatas.find(post => post.cardId > 0 && post.cardId === cardID) ?? null;
  }

  /** All of its members work here. */
  holdsFetter(fetterId: number): boolean {
    return cards()
      .GetCardIdsByFetter(fetterId)
      .every(member => this.IsCardHasAppoint(member));
  }

  /** A fetter counts once for each of its members. */
  GetTotalActiveFetterNum(): number {
    const fetters = this._hasAppointCardIDs.flatMap(cardId => cards().GetCardFetters(cardId));
    return fetters.filter(fetter => fetter && this.holdsFetter(fetter.id)).length;
  }
}
