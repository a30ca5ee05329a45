/*
 * Draws one post of the current department in detail and lets the player step through the other
 * posts. The chosen post id is the view's main state: clicks and the select event change it, and
 * the holder, the department and all texts are looked up again from the company on the next
 * refresh. Which department that is comes from the static field of DepartStructureView, not from
 * this view. Department news triggers the same refresh while the view is shown.
 */
import { bus, eventKey } from '../../../Common';
import { views } from '../../../Core/View/UIManager';
import type { Label } from '../../../engine';
import * as ui from '../../../ui';
import { cards } from '../../Card/CardManager';
import { portrait, showPicture } from '../../Card/View/looks';
import { PanelCardFetter } from '../../Card/View/PanelCardFetter';
import { departTypes, type EnumDepartType } from '../enums';
import { company, JobAppointManager } from '../JobAppointManager';
import type { JobDepartData } from '../JobDepartData';
import { DepartStructureView } from './DepartStructureView';
import { JobItem, type JobItemNodes, RelationItem, stateOf } from './detailItems';
import { PopViewJobRoleList } from './PopViewJobRoleList';
import { cardRow } from './staff';

type Step = 1 | -1;

/**
 * The numbers that end the names of the fetter nodes, Item1 to Item6.
 */
const fetterPlaces = [1, 2, 3, 4, 5, 6];

/** One post with its holder at full height, and the department's other posts below. Nothing leads here yet. */
export class DepartDetailView extends ui.JobAppoinment.DepartDetailViewUI {
  /**
   * Fires with the id of the post to show. The view listens only between show and hide.
   */
  static readonly EventSelectPost = eventKey<[postId: number]>('DepartDetailView.EventSelectPost');

  private _postIndex: number;
  /** Only for the way back: what shows is the department of the chart. */
  private _departType: EnumDepartType;
  private _jobItems: JobItem[];
  private _fetterItems: RelationItem[];

  override onInit() {
    // The layout decides how many job slots there are: each child of the list node becomes one.
    this._jobItems = (this.NodeRoleList.children as JobItemNodes[]).map(node => new JobItem(node));
    this._fetterItems = fetterPlaces.map(n => new RelationItem(this.NodeRelation.findChild(`Item${n}`)));
    this.BtnReturn.on('click', this, this.OnClickReturn);
    this.BtnRoleDetail.on('click', this, this.OnClickRoleDetail);
    this.BtnRoleReplace.on('click', this, this.OnClickReplace);
    this.ImgPre.on('click', this, this.OnClickPre);
    this.ImgNext.on('click', this, this.OnClickNext);
    this.AreaFetterDetail.on('click', this, this.OnClickRelationDetail);
  }

  /** Without a post when it comes back from under another screen. */
  override onShow(postIndex = this._postIndex, _cardId = 0, departType = this._departType) {
    // Both values are stored before the refresh, because the holder is found through the post
    // index and a later show without arguments falls back on them.
    this._postIndex = postIndex;
    this._departType = departType;
    this.UpdateView();
    bus().on(DepartDetailView.EventSelectPost, this, this.ChangeSelectPost);
    bus().on(JobAppointManager.EventDepartChange, this, this.UpdateView);
  }

  override onHide() {
    bus().off(DepartDetailView.EventSelectPost, this, this.ChangeSelectPost);
    bus().off(JobAppointManager.EventDepartChange, this, this.UpdateView);
  }

  UpdateView() {
    const { department, _jobRoleId: cardId } = this;
    // Without data for the department the screen keeps what it showed before.
    if (!department) return;
    const row = cardRow(cardId);
    // A vacant post has holder 0 and is treated as having no fetters, so the loop below hands
    // undefined to all six places and no earlier holder's fetters are passed on.
    const fetters = row ? cards().GetCardFetters(cardId) : [];
    this.TxtTitle.text = department.name;
    this.TxtPost.text = department.GetPostDataByIndex(this._postIndex)?.Cfg.name ?? '';
    this.TxtPower.text = company().GetCardPowerInDepartByID(cardId, department.departType);
    this.TxtName.text = row?.name ?? '';
    showPicture(this.ImgRole, row && portrait(row.bigImg));
    this.BtnAdminLv.visible = !!row;
    this.vacancy.visible = !row;
    this.textTrainLevel.text = `${cards().GetCardManageLevel(cardId)}级`;
    // The label names end in the department type's own value, so a new type also needs its TxtAttr
    // node in the layout.
    for (const type of departTypes) {
      this.NodeAttr.findChild<Label>(`TxtAttr${type}`).text = company().GetCardDepartAttr(
        cards().GetCardInfo(cardId),
        type,
      );
    }
    // Places past the end of the holder's fetters receive undefined.
    for (const [i, item] of this._fetterItems.entries()) item.SetData(fetters[i]);
    this.showPosts(department);
  }

  ChangeSelectPost(postId: number) {
    this._postIndex = postId;
    this.UpdateView();
  }

  /**
   * Gives the nearest open post in the direction of the step, or the start itself if no other post
   * is open.
   */
  NextUnlockPostIndex(start: number, step: Step): number {
    return this.walk(start, step, id => !!this.department?.IsPostUnlock(id));
  }

  /**
   * The same walk as for open posts, but it stops only at a post that somebody holds.
   */
  NextAppointPostIndex(start: number, step: Step): number {
    return this.walk(start, step, id => !!this.department?.GetPostCardIDByIndex(id));
  }

  OnClickPre() {
    // This arrow climbs in post id and the other one descends; both wrap round at the ends.
    this.ChangeSelectPost(this.NextUnlockPostIndex(this._postIndex, 1));
  }

  OnClickNext() {
    this.ChangeSelectPost(this.NextUnlockPostIndex(this._postIndex, -1));
  }

  OnClickRoleDetail() {
    if (this._jobRoleId) cards().JumpShowCardDetailView(this._jobRoleId);
  }

  OnClickRelationDetail() {
    if (this._jobRoleId) views().popView(PanelCardFetter, [this._jobRoleId]);
  }

  OnClickReplace() {
    // The list gets the post and its present holder, which is 0 when the post is vacant.
    views().popView(PopViewJobRoleList, [this._postIndex, this._jobRoleId]);
  }

  OnClickReturn() {
    // If this view was never given a department type, undefined goes along and the chart keeps the
    // department it already has.
    views().openView(DepartStructureView, [this._departType]);
  }

  private get department() {
    // Looked up at each use, so a change of the chart's department shows here at the next refresh.
    return company().GetDepartData(DepartStructureView.departType);
  }

  /** Who holds the post; 0 for nobody. */
  private get _jobRoleId(): number {
    return this.department?.GetPostCardIDByIndex(this._postIndex) ?? 0;
  }

  /** The filled ones first, then the open ones. */
  private showPosts(department: JobDepartData) {
    // toSorted works on a copy, which leaves the company's shared list of ids in its order. The
    // sort is stable, so posts in the same state keep that order among themselves.
    const posts = company().allPostIDs.toSorted((a, b) => stateOf(department, b) - stateOf(department, a));
    for (const [i, item] of this._jobItems.entries()) {
      item.SetData(department, posts[i]);
      item.ChangeSelectState(posts[i] === this._postIndex);
    }
  }

  /** Once round the posts, to the first that fits; else it ends where it began. */
  private walk(start: number, step: Step, fits: (postId: number) => boolean): number {
    const count = company().MaxPostIndex;
    // Lists the other posts in walking order and leaves out the start, hence count - 1. Ids must
    // run from 1 to count without gaps. With 6 posts, start 1 and step -1, the first is (1 - 1 + 6
    // - 1) % 6 + 1 = 6, then 5, 4, 3, 2. Adding count keeps the left side of % from going
    // negative; from 6 with step 1 it wraps to 1.
    const round = Array.from({ length: count - 1 }, (_, i) => ((start - 1 + count + step * (i + 1)) % count) + 1);
    return round.find(fits) ?? start;
  }
}
