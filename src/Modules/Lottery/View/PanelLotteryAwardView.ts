/*
 * Shows the sum of the awards it is opened with and the levels won, which it reads from the
 * lottery's state. The list is filled and rendered first, then the title is stamped, and after it
 * the ribbons of the cells one by one.
 */
import { sumOf } from '../../../Common';
import { type List, type Sprite, set, Tween } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { Animator } from '../../Animation/Animator';
import { EnumSoundType } from '../../Common/enums';
import { sounds } from '../../Sound/SoundManager';
import { prizeName, wonLevels } from './tickets';

const titleGlow = 206;

const scale = (to: number) => ({ scaleX: to, scaleY: to });

/** Falls from above, is pressed to `squeezed`, and springs back. */
function stamp(node: Sprite, squeezed: number, done: () => void) {
  set(node, scale(1.8), { visible: true });
  Tween.to(node, scale(squeezed), 300, { done });
  // Its delay equals the length of the first tween, so it starts where that one ends. `done`
  // belongs to the first, so the next stamp begins while this node is still springing back.
  Tween.to(node, scale(1), 150, { delay: 300 });
}

/** The money of a draw, and the prize levels that brought it. */
export class PanelLotteryAwardView extends ui.Lottery.Panel_LotteryAwardUI {
  declare awardList: List<number, ui.Lottery.Panel_LotteryAwardUI.awardList>;

  override onInit(...awards: { count: number }[]) {
    this.btn_ok.on('click', this, this.close, [true]);
    this.txt_awardNum.text = String(sumOf(awards, ({ count }) => count));
    this.showLevels(wonLevels());
    this.titleAniNode.addChild(set(Animator.showEffectById(titleGlow, true, null, false), scale(2)));
    this.playAniLine();
    sounds().PlaySound(EnumSoundType.StageWin);
  }

  playAniLine() {
    for (const { ribbon } of this.awardList.cells) ribbon.visible = false;
    stamp(this.img_title, 0.8, () => this.showCellItem(0));
  }

  /**
   * Calls itself for the next cell after each stamp and ends at the first index without a cell.
   */
  showCellItem(index: number) {
    const cell = this.awardList.getCell(index);
    if (cell) stamp(cell.ribbon, 0.9, () => this.showCellItem(index + 1));
  }

  /** The layout has room for one level; the window grows with each further one. */
  private showLevels(levels: number[]) {
    const { awardList: list } = this;
    // Taken before the loop changes the list's height. With three levels, a height of 60 and a gap
    // of 10, everything grows by 2 × 70 = 140; one level or none adds nothing.
    const more = Math.max(0, levels.length - 1) * (list.height + list.spaceY);
    for (const node of [list, this.box_content, this.img_back]) node.height += more;
    this.btn_ok.y += more;
    BaseItemRender.setListHandler(list, ({ txt_name }, level) => {
      txt_name.text = prizeName(level);
    });
    list.array = levels;
    // `playAniLine` goes through the cells right afterwards, so they have to be there by then.
    list.renderNow();
  }
}
