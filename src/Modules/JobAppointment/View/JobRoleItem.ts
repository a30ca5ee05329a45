/*
 * Draws one post as locked, vacant or held, and reports clicks to the chart through the handler it
 * was given. SetData compares the new department and holder with the ones shown last, so that a
 * newcomer is greeted but a switch of department is not. The box is reused for all departments and
 * hides where its post does not exist.
 */
import { popIn } from '../../../Core/View/motion';
import { views } from '../../../Core/View/UIManager';
import { Tween } from '../../../engine';
import type * as ui from '../../../ui';
import { showPicture } from '../../Card/View/looks';
import { PanelCardFetter } from '../../Card/View/PanelCardFetter';
import { CommonViewObj } from '../../CardFight/CommonUse/CommonViewObj';
import { Tips } from '../../TipAlert/Tips';
import { company } from '../JobAppointManager';
import type { JobDepartData } from '../JobDepartData';
import { cardRow } from './staff';

type Nodes = ui.JobAppoinment.DepartStructureRoleItemUI;

const emptyChair = 'JobAppoint/company_no.png';
const portraitScale = 1.35;

/** A post in the chart of a department. */
export class JobRoleItem extends CommonViewObj {
  /**
   * Only narrows the type. A real field here could be initialised after the base constructor and
   * wipe the node stored there.
   */
  declare protected _rootNode: Nodes;
  private department: JobDepartData | null = null;
  /** Who showed last; 0 for nobody. */
  private holder = 0;

  constructor(
    rootNode: Nodes,
    readonly postIndex: number,
    private readonly clickHandler: (postId: number, cardId: number) => void,
  ) {
    super(rootNode);
  }

  protected override Init() {
    this._rootNode.Bg.on('click', this, this.OnClick);
    this._rootNode.TxtFetterWord.on('click', this, this.showFetters);
  }

  SetData(department: JobDepartData, selected: boolean) {
    const box = this._rootNode;
    const post = department.GetPostDataByIndex(this.postIndex);
    // Must be compared before the next line overwrites the old department. On the first call the
    // old one is null, so nobody is greeted.
    const isSameChart = department === this.department;
    this.department = department;
    this.Show(!!post);
    if (!post) return;
    const isOpen = department.IsPostUnlock(this.postIndex);
    box.TxtPost.text = post.Cfg.name;
    box.TxtTip.text = isOpen ? '' : `${department.name}${post.Cfg.unit_lev}级解锁`;
    box.ImgSelected.visible = selected;
    box.ImgLock.visible = !isOpen;
    box.addImg.visible = isOpen && !post.cardId;
    // A locked post is drawn with the empty chair, whatever its data says.
    this.showHolder(isOpen ? post.cardId : 0);
    // A change from 0 to 12 or from 12 to 15 greets; 12 to 0 or an unchanged 12 does not. The old
    // holder is replaced only afterwards.
    if (isSameChart && this.cardId && this.cardId !== this.holder) this.greet();
    this.holder = this.cardId;
  }

  OnClick() {
    const { department, postIndex, cardId } = this;
    if (!department) return;
    // The order decides which tip shows: first the department's level, then the posts that must be
    // filled before this one. A held post skips both tests and can be chosen at any time.
    if (!cardId && !department.IsPostUnlock(postIndex)) Tips.ShowTip(`${department.name}等级不足`);
    else if (!cardId && !department.IsPostAppointPreCond(postIndex)) Tips.ShowTip('请先任职前置职位');
    else this.clickHandler(postIndex, cardId);
  }

  private get cardId(): number {
    return this.department?.GetPostCardIDByIndex(this.postIndex) ?? 0;
  }

  private showHolder(cardId: number) {
    const { ImgIcon, imgQuality, unlockBox, TxtFetterNum } = this._rootNode;
    const row = cardRow(cardId);
    unlockBox.visible = !!row;
    showPicture(ImgIcon, row ? `res/Image/Package/${row.avatar}.png` : emptyChair);
    // Portrait and empty chair share one image node, so the scale is set back to 1 when the holder
    // leaves.
    ImgIcon.scaleX = ImgIcon.scaleY = row ? portraitScale : 1;
    if (!row) return;
    showPicture(imgQuality, row.imgQuality2);
    TxtFetterNum.text = company().GetActiveFetterNum(cardId);
  }

  /** Somebody takes the post before the player's eyes. */
  private greet() {
    const { welcome } = this._rootNode;
    popIn(this._rootNode, 0);
    welcome.alpha = 1;
    Tween.to(welcome, { alpha: 0 }, 900, { replace: true });
  }

  private showFetters() {
    views().popView(PanelCardFetter, [this.cardId]);
  }
}
