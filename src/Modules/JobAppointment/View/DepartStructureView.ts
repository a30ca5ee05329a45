/*
 * Shows the posts of one department as boxes, with a panel for whoever holds the chosen post, and
 * starts appointments, training and fetter details from there. Two values steer it: the static
 * department type, which other screens read too, and the chosen post id. A full refresh redraws
 * the boxes and then the panel, while card news redraws the panel alone. Appointing is left to the
 * company manager and the role list; their result comes back as department news.
 */
import { bus } from '../../../Common';
import { views } from '../../../Core/View/UIManager';
import * as ui from '../../../ui';
import { CardManager, cards } from '../../Card/CardManager';
import { PanelCardFetter } from '../../Card/View/PanelCardFetter';
import { descDivTips } from '../../Common/texts/descDivTips';
import { commonValue } from '../../Config/commonValue';
import { PanelDrawNew } from '../../Draw/View/PanelDrawNew';
import type { p_card } from '../../Net/Proto';
import { Tips } from '../../TipAlert/Tips';
import { canLearn, totalExpOf } from '../../Train/experience';
import { TrainView } from '../../Train/View/TrainView';
import { EnumDepartType } from '../enums';
import { company, JobAppointManager } from '../JobAppointManager';
import { CompanyView } from './CompanyView';
import { JobRoleItem } from './JobRoleItem';
import { PopViewJobRoleList } from './PopViewJobRoleList';
import { bonusOf, nameOf, showFigure } from './staff';

/** The row of `Common`. */
const rulesRow = 239;
/** Where the one-key button and its red point stand: alone, and beside the button that replaces. */
const oneKeyPlaces = { alone: [275, 419], beside: [135, 279] };
/**
 * Types without an entry fall back to the default picture in getAttrImgPath.
 */
const talentPictures: Partial<Record<EnumDepartType, string>> = {
  [EnumDepartType.PublicDepart]: 'goutongli',
  [EnumDepartType.DesignDepart]: 'chuangzaoli',
};

/** The chart of a department, and below it the holder of the chosen post. */
export class DepartStructureView extends ui.JobAppoinment.DepartStructureViewUI {
  /** The department that the company's screens are about. */
  static departType = EnumDepartType.None;

  /** The chosen post, which stays from one department to the next; -1 for none. */
  private _selectedIndex = -1;
  /**
   * One box for each post id, built once and refilled when the department changes.
   */
  private _jobSlot: JobRoleItem[];

  override onInit() {
    const onClick = (postId: number, cardId: number) => this.onClickPost(postId, cardId);
    // The layout must have a node named Post plus the id for each of these ids, with the box as
    // its first child.
    this._jobSlot = company().allPostIDs.map(
      id =>
        new JobRoleItem(
          this.findChild(`Post${id}`).children[0] as ui.JobAppoinment.DepartStructureRoleItemUI,
          id,
          onClick,
        ),
    );
    this.BtnReturn.on('click', this, this.OnClickReturn);
    this.btnFetterDetail.on('click', this, this.onClickFetterDetail);
    this.btnAutoAppoint.on('click', this, this.onClickAutoAppoint);
    this.btnAppoint.on('click', this, this.onClickAppoint);
    this.btnTrain.on('click', this, this.onClickTrain);
    this.tipsBtn.on('click', this, this.onClickTips);
  }

  override onShow(departType?: EnumDepartType) {
    // Must come before the refresh, which finds the department through this static field. Opened
    // without a type, the view keeps the department chosen earlier.
    if (departType) DepartStructureView.departType = departType;
    this.UpdateView();
    bus().on(JobAppointManager.EventDepartChange, this, this.UpdateView);
    // A card's new experience arrives only after the news that its training has ended.
    bus().on(CardManager.EventCardUpdate, this, this.updateSelectedPost);
  }

  override onHide() {
    bus().off(JobAppointManager.EventDepartChange, this, this.UpdateView);
    bus().off(CardManager.EventCardUpdate, this, this.updateSelectedPost);
  }

  UpdateView() {
    const { department } = this;
    // The static type may have no data yet; the view then waits for the next department news.
    if (!department) return;
    const { departType } = department;
    const isAnybodyFree = company().getAvailableAutoAppointCards(departType).length > 0;
    this.TxtTitle.text = department.name;
    this.levelTxt.text = `Lv${department.lv}`;
    this.typeImg.skin = `Card/card_job_t${departType}.png`;
    for (const box of this._jobSlot) box.SetData(department, box.postIndex === this._selectedIndex);
    this.updateSelectedPost();
    this.imgRedPoint.visible = company().canAppoint(departType);
    // One-key appointing needs both sides: a card that may be placed and an open post without a
    // holder.
    this.btnAutoAppoint.disabled = !isAnybodyFree || !department.HasEmptyPost();
  }

  /**
   * Also runs by itself on card news, so it looks the card up afresh and sets each control for
   * both cases, with and without a holder.
   */
  updateSelectedPost() {
    const cardId = this.selectedCardId;
    const card = cards().GetCardInfo(cardId);
    this.txtCardName.text = cardId ? nameOf(cardId) : '未选中朋友';
    this.cardLevelTxt.text = card ? `Lv ${card.level}` : '';
    this.txtPower.text = card ? cards().GetCardPower(cardId) : '';
    this.txtActiveFetterNum.text = cardId && company().GetActiveFetterNum(cardId);
    // Training needs the card's data, so without it the button is grey and takes no clicks.
    this.imgAttr.visible = this.btnTrain.mouseEnabled = !!card;
    this.btnTrain.gray = !card;
    this.btnFetterDetail.disabled = !cardId;
    this.btnAppoint.visible = !!cardId;
    // The first number places the button, the second its red point. With a holder they stand at
    // 135 and 279, otherwise at 275 and 419, so the point keeps its distance of 144.
    [this.btnAutoAppoint.x, this.imgRedPoint.x] = oneKeyPlaces[cardId ? 'beside' : 'alone'];
    this.nobody.visible = this.hint.visible = !cardId;
    showFigure(this.holder, cardId);
    this.showManaging(card);
  }

  onClickPost(postId: number, cardId: number) {
    // Set before the refresh, so that the right box is marked and the role list below opens for
    // this post.
    this._selectedIndex = postId;
    this.UpdateView();
    // A vacant post has nothing to show in the panel, so the click goes straight on to the list of
    // candidates.
    if (!cardId) this.onClickAppoint();
  }

  onClickAppoint() {
    // The index is -1 until a post is chosen, and then there is nothing to appoint to.
    if (this._selectedIndex > 0) views().popView(PopViewJobRoleList, [this._selectedIndex, this.selectedCardId]);
  }

  onClickAutoAppoint() {
    company().autoAppoint(DepartStructureView.departType);
  }

  onClickTrain() {
    const cardId = this.selectedCardId;
    // canLearn decides between the training screen and the tip that the card's management level is
    // already full.
    if (cardId && canLearn(cardId)) views().popView(TrainView, [cardId]);
    else Tips.ShowTip('该员工管理等级已满级');
  }

  onClickFetterDetail() {
    if (this.selectedCardId) views().popView(PanelCardFetter, [this.selectedCardId]);
  }

  onClickTips() {
    views().showMessageUI(descDivTips, ['规则说明', commonValue(rulesRow) ?? '']);
  }

  onClickDraw() {
    views().openView(PanelDrawNew);
  }

  getAttrImgPath(departType: EnumDepartType): string {
    return `JobAppoint/${talentPictures[departType] ?? 'zhixingli'}.png`;
  }

  OnClickReturn() {
    // The chart closes itself before the tower opens; the static department type outlives both
    // steps.
    this.close();
    views().openView(CompanyView);
  }

  private get department() {
    return company().GetDepartData(DepartStructureView.departType);
  }

  private get selectedCardId(): number {
    // Index -1 matches no post and gives 0, as does a post this department lacks or nobody holds.
    // The callers can treat all three alike.
    return this.department?.GetPostCardIDByIndex(this._selectedIndex) ?? 0;
  }

  /** The bar measures all of her experience, from level 0. */
  private showManaging(card: p_card | null) {
    // No row for the following level means the card is at the top: the box for the next level
    // hides and the bar is full.
    const next = card && cards().manageRow(card.mng_lv + 1);
    this.textTrainLevel.text = `${card?.mng_lv ?? 0}级`;
    this.textAddUpName.text = card ? '属性加成：' : '';
    this.txtAddUp.text = card ? bonusOf(card.mng_lv) : '';
    this.nextLevelBox.visible = !!next;
    this.txtNextLevelAddUp.text = next ? bonusOf(next.level) : '';
    // A share of the next level's total: 300 experience towards a total of 1200 gives 0.25. The
    // top level gives 1, no card gives 0.
    if (card) this.trainProgress.setValue(next ? totalExpOf(card) / next.total_exp : 1);
    else this.trainProgress.setValue(0);
  }
}
