/** The small parts of the screen of one post. */
import { tell } from '../../../Common';
import { type Label, set } from '../../../engine';
import type * as ui from '../../../ui';
import { portrait, showPicture } from '../../Card/View/looks';
import { CommonViewObj } from '../../CardFight/CommonUse/CommonViewObj';
import type { card_fetter } from '../../Config/Tables';
import { Tips } from '../../TipAlert/Tips';
import { company } from '../JobAppointManager';
import type { JobDepartData } from '../JobDepartData';
import { DepartDetailView } from './DepartDetailView';
import { cardRow } from './staff';

export type JobItemNodes = ui.JobAppoinment.DepartDetailRoleItemUI;

enum PostState {
  Locked,
  Empty,
  Filled,
}

const captions = {
  [PostState.Locked]: { text: '未解锁', color: '#eb3937' },
  [PostState.Empty]: { text: '未任命', color: '#93a9d7' },
  [PostState.Filled]: { text: '', color: '#ffffff' },
};
const selectedRise = 20;

/**
 * The lock is asked first, so a locked post counts as Locked whatever card id it has. In an
 * unlocked one, id 0 means Empty.
 */
export function stateOf(department: JobDepartData, postId: number): PostState {
  if (!department.IsPostUnlock(postId)) return PostState.Locked;
  return department.GetPostCardIDByIndex(postId) ? PostState.Filled : PostState.Empty;
}

/** A post in the row of all six. */
export class JobItem extends CommonViewObj {
  /**
   * `declare` narrows the type without creating a field, which could otherwise overwrite the node
   * set by the base class.
   */
  declare protected _rootNode: JobItemNodes;
  /**
   * Read once, after the base constructor, so the node must exist by then. Both positions are
   * reckoned from it, and repeated selecting does not add up: resting at 300, the item goes to 280
   * and back to 300.
   */
  private readonly restingY = this.RootNode.y;
  private postId = 0;
  private state = PostState.Locked;

  protected override Init() {
    this._rootNode.on('click', this, this.onClick);
  }

  SetData(department: JobDepartData, postId: number) {
    const { ImgIcon, TxtName, lock } = this._rootNode;
    this.postId = postId;
    this.state = stateOf(department, postId);
    // Without a row the caption stands in for the name; for a filled post whose card has no row
    // that is the empty text.
    const row = this.state === PostState.Filled ? cardRow(department.GetPostCardIDByIndex(postId)) : null;
    const { text, color } = captions[this.state];
    set(TxtName, { text: row?.name ?? text, color });
    showPicture(ImgIcon, row && portrait(row.avatar));
    lock.visible = this.state === PostState.Locked;
  }

  ChangeSelectState(isSelected: boolean) {
    this._rootNode.y = this.restingY - (isSelected ? selectedRise : 0);
    this._rootNode.Bg.skin = isSelected ? 'JobAppoint/zr_012.png' : 'JobAppoint/zr_010.png';
  }

  private onClick() {
    // Empty posts can be selected as well as filled ones.
    if (this.state === PostState.Locked) Tips.ShowTip('对应职位未解锁');
    else tell(DepartDetailView.EventSelectPost, [this.postId]);
  }
}

/** A fetter of the post's holder. */
export class RelationItem extends CommonViewObj {
  SetData(fetter: card_fetter | null | undefined) {
    // Set before the early return, so that an item hidden for want of a fetter comes back with the
    // next one.
    this.Show(!!fetter);
    if (!fetter) return;
    this.RootNode.findChild<Label>('TxtName').text = fetter.name;
    this.RootNode.findChild('ImgSelect').visible = company().IsFetterAvtive(fetter.id);
  }
}
