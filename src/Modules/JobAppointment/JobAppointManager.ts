/*
 * Holds the departments, answers who may work where, and fills free posts in one go. `Init`
 * creates one `JobDepartData` for each department and has to run before anything is looked up;
 * `m_comp_get_toc` then puts the server's data into them. The one-key appointment and the red
 * point share `findHolders`, so they agree on whether something can be done. Replies to
 * appointments are counted down in `ungranted`, so that the closing tip comes once for the whole
 * batch.
 */
import { eventKey, getInstance, sum, tell } from '../../Common';
import { BaseManager } from '../../Manager/BaseManager';
import { cards } from '../Card/CardManager';
import { EnumSoundType } from '../Common/enums';
import { icons } from '../Common/links/icons';
import { rowsOf } from '../Config/rowsOf';
import type { comp_career, comp_unit } from '../Config/Tables';
import type { m_comp_appoint_toc, m_comp_get_toc, p_card, p_comp } from '../Net/Proto';
import { EventRoleListUpdate } from '../Order/events';
import { sounds } from '../Sound/SoundManager';
import { Tips } from '../TipAlert/Tips';
import { training } from '../Train/TrainManager';
import { upperPanel } from '../UIUpPanel/UIUpperPanelManager';
import { chartOrder, departTypes, EnumDepartPost, EnumDepartType } from './enums';
import { type Appointment, JobAppointModel } from './JobAppointModel';
import { JobDepartData } from './JobDepartData';
import type { JobPostData } from './JobPostData';

/** What each department asks of a card: its name, and the two attributes that make it up. */
const talents: Partial<Record<EnumDepartType, [name: string, ...fields: (keyof Skills)[]]>> = {
  [EnumDepartType.ProductionDepart]: ['执行力', 'meili', 'caiyi'],
  [EnumDepartType.PublicDepart]: ['沟通力', 'jiaoji', 'gongguan'],
  [EnumDepartType.DesignDepart]: ['创新力', 'kongchang', 'yunying'],
};
type Skills = Record<'meili' | 'caiyi' | 'jiaoji' | 'gongguan' | 'kongchang' | 'yunying', number>;

/** The company's departments, and which streamer holds which post. */
export class JobAppointManager extends BaseManager {
  static readonly EventDepartChange = eventKey('JobAppointManager.EventDepartChange');

  /** From high to low. */
  readonly allPostIDs = [...chartOrder].sort((a, b) => b - a);
  readonly MaxPostIndex = EnumDepartPost.Top;
  readonly MinPostIndex = EnumDepartPost.DownLeft;
  p_comp: p_comp | null = null;
  private departDatas: JobDepartData[] = [];
  /** How many appointments of a one-key appointment the server has yet to grant. */
  private ungranted = 0;

  static DepartAttrTypeName(departType: EnumDepartType): string {
    // A department without an entry in `talents` gets the general name.
    return talents[departType]?.[0] ?? '原力';
  }

  Init() {
    // Makes new, empty departments, so after another call they hold no server data until the next
    // `m_comp_get_toc`.
    this.departDatas = departTypes.map(type => new JobDepartData(type));
  }

  // Tables

  GetDepartLvCfg(departType: EnumDepartType, lv: number): comp_unit | null {
    // Of several matching rows the last one wins, here and in `GetDepartPostCfg`.
    return rowsOf('comp_unit').findLast(row => row.departType === departType && row.lv === lv) ?? null;
  }

  GetDepartPostCfg(departType: EnumDepartType, postIndex: number): comp_career | null {
    return rowsOf('comp_career').findLast(row => row.unit_id === departType && row.career_id === postIndex) ?? null;
  }

  DepartMaxLv(departType: EnumDepartType): number {
    // Rows of other departments turn into empty arrays and vanish in the `flatMap`. The leading 0
    // is the answer when no row is left, where `Math.max` alone would give -Infinity.
    return Math.max(0, ...rowsOf('comp_unit').flatMap(row => (row.departType === departType ? row.lv : [])));
  }

  GetDepartOpenPostNum(departType: EnumDepartType, departLv: number): number {
    // If the posts ask for department levels 1, 1, 3 and 5, level 3 opens three of them.
    return rowsOf('comp_career').filter(row => row.unit_id === departType && row.unit_lev <= departLv).length;
  }

  /** No post adds anything of its own. */
  GetPostAdminAddCfg(_unitID: number, _postCfgID: number, _adminLv: number): number {
    return 0;
  }

  // Departments

  GetDepartData(departType: EnumDepartType): JobDepartData | null {
    return this.departDatas.find(department => department.departType === departType) ?? null;
  }

  HasEmptyPost(departType: EnumDepartType): boolean {
    return this.GetDepartData(departType)?.HasEmptyPost() ?? false;
  }

  GetDepartTotalLv(): number {
    return sum(this.departDatas.map(({ lv }) => lv));
  }

  GetAllDepartFetterNum(): number {
    return sum(this.departDatas.map(department => department.GetTotalActiveFetterNum()));
  }

  /** A post is free, and so is somebody who is trained for it. */
  canAppoint(departType: EnumDepartType): boolean {
    return this.findHolders(departType).length > 0;
  }

  showRedPoint(): boolean {
    // A department waits if it can rise a level or has a post to give; training can light the
    // point without either.
    const waits = ({ departType, canLevelUp }: JobDepartData) => canLevelUp || this.canAppoint(departType);
    return this.departDatas.some(waits) || training().ShowRedPoint();
  }

  /** Gives the highest of the free posts to the best of the free cards, as far as both last and she is trained for it. */
  autoAppoint(departType: EnumDepartType) {
    const chosen = this.findHolders(departType);
    if (chosen.length) {
      // The count starts only if `appointAll` reports that it went ahead; otherwise no replies
      // would come to bring it down.
      if (getInstance(JobAppointModel).appointAll(departType, chosen)) this.ungranted = chosen.length;
    } else if (!this.HasEmptyPost(departType)) Tips.ShowTip('无闲置职位');
    else if (this.getAvailableAutoAppointCards(departType).length) Tips.ShowTip('管理等级不足，先去培训中心学习吧');
    else Tips.ShowTip('没有更多朋友可任职，去招聘看看吧');
  }

  /** In the order of the chart. The post that asks for most training chooses first. */
  private findHolders(departType: EnumDepartType): Appointment[] {
    // A new array, from which the picking below may take cards without touching the player's list.
    const free = this.getAvailableAutoAppointCards(departType);
    // No more posts are looked at than there are free cards.
    const posts = this.GetDepartData(departType)?.getEmptyPosts().slice(0, free.length) ?? [];
    // A post without a table row asks for level 0, which puts no demand on the card.
    const demand = (post: number) => this.GetDepartPostCfg(departType, post)?.mng_lv ?? 0;
    const chosen = posts
      .toSorted((a, b) => demand(b) - demand(a))
      .flatMap(post => {
        // Takes the first card that is trained enough, and `splice` removes it so that it cannot
        // get a second post. Say post A asks for 1 and post B for 4, and the free cards have
        // levels 5 and 2. B chooses first and takes the 5, and A takes the 2. If A chose first it
        // would take the 5, and B would stay empty.
        const index = free.findIndex(id => cards().GetCardManageLevel(id) >= demand(post));
        return index < 0 ? [] : { post, cardId: free.splice(index, 1)[0] };
      });
    // The picking went by demand, so the order of the posts has to be restored.
    return chosen.sort((a, b) => posts.indexOf(a.post) - posts.indexOf(b.post));
  }

  // Cards

  /** The player's cards that may work in the department, whether they have a post or not. */
  cardsFor(departType: EnumDepartType): p_card[] {
    // A card without a table row gives undefined, which the filter treats as not fitting.
    const fits = ({ id }: p_card) => cards().GetCardConfig(id)?.circle_id.includes(departType);
    return cards().GetCardList().filter(fits);
  }

  getAvailableAutoAppointCards(departType: EnumDepartType): number[] {
    // Keeps the order of the card list, which decides who is looked at first in `findHolders`.
    return this.cardsFor(departType).flatMap(({ id }) => (this.IsCardHasAppoint(id) ? [] : id));
  }

  IsCardHasAppoint(cardID: number): boolean {
    return this.departDatas.some(department => department.IsCardHasAppoint(cardID));
  }

  IsCardAppointInDepart(cardID: number, departType: EnumDepartType): boolean {
    return this.GetDepartData(departType)?.IsCardHasAppoint(cardID) ?? false;
  }

  GetCardPostData(cardID: number): JobPostData | null {
    // Departments where she holds no post give an empty result, and `find(Boolean)` skips those.
    return this.departDatas.map(department => department.GetCardAppointData(cardID)).find(Boolean) ?? null;
  }

  /** All of its members work in one department. */
  IsFetterAvtive(fetterID: number): boolean {
    return this.departDatas.some(department => department.holdsFetter(fetterID));
  }

  GetActiveFetterNum(cardId: number): number {
    const fetters = cards().GetCardFetters(cardId);
    // The list may have empty entries, hence the test before `id` is read.
    return fetters.filter(fetter => fetter && this.IsFetterAvtive(fetter.id)).length;
  }

  GetCardDepartAttr(card: p_card | null, departType: EnumDepartType): number {
    // A department without talents has no fields, so its sum is 0. A missing card or attribute
    // also counts as 0: `meili` 30 and `caiyi` 20 give 50 for production.
    const [, ...fields] = talents[departType] ?? [''];
    return sum(fields.map(field => card?.attr?.[field] ?? 0));
  }

  /** The same in every department. */
  GetCardPowerInDepart(card: p_card | null, departType: EnumDepartType): number {
    // `departType` only has to name a department that exists; otherwise, and before `Init`, the
    // answer is 0.
    return this.GetDepartData(departType) ? sum(departTypes.map(type => this.GetCardDepartAttr(card, type))) : 0;
  }

  GetCardPowerInDepartByID(cardID: number, departType: EnumDepartType): number {
    return this.GetCardPowerInDepart(cards().GetCardInfo(cardID), departType);
  }

  // What the server says

  m_comp_get_toc({ data }: m_comp_get_toc) {
    this.p_comp = data;
    // Departments that the reply does not mention keep the data they had, and units of an unknown
    // department are skipped.
    for (const unit of data?.units ?? []) {
      const department = this.GetDepartData(unit.id);
      if (department) department.p_comp_unit = unit;
    }
    // Told after the departments are filled, so that listeners who ask the manager get the new
    // state.
    tell(JobAppointManager.EventDepartChange);
    tell(EventRoleListUpdate);
    this.updateRedPoint();
  }

  m_comp_unit_uplev_toc() {
    this.updateRedPoint();
  }

  m_comp_appoint_toc({ succ }: m_comp_appoint_toc) {
    // Tested before the count goes down, so it meets the last reply of a batch. Three appointments
    // go 3, 2, 1, and the tip comes with the reply that finds 1. A single appointment made by hand
    // finds 0 and gives no tip.
    if (succ && this.ungranted === 1) Tips.ShowTip('一键混迹成功');
    // One refusal ends the count, so the rest of that batch brings no closing tip.
    this.ungranted = succ ? Math.max(0, this.ungranted - 1) : 0;
    // The sound waits for the end of a batch, but a single appointment has nothing outstanding and
    // plays it at once.
    if (succ && !this.ungranted) sounds().PlaySound(EnumSoundType.StarPromote);
    this.updateRedPoint();
  }

  updateRedPoint() {
    upperPanel().updateBottomBtnRedPointByType(icons.Icon_JobAppoint);
  }

  override CleanData() {
    this.p_comp = null;
    this.ungranted = 0;
    // The departments themselves stay and lose only their server data, so `Init` need not run
    // again for the next role.
    for (const department of this.departDatas) department.p_comp_unit = null;
  }
}

export const company = () => getInstance(JobAppointManager);
