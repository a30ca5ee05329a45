/*
 * Keeps one of two tabs selected: a tap on a label shows its mark, hides the other and passes the
 * index to the callback.
 */
import { type Sprite, set } from '../../../engine';
import { CommonViewObj } from '../../CardFight/CommonUse/CommonViewObj';

const tabs = [1, 2];

/** Two tabs: their marks come first among the children, then their labels. No screen has them yet. */
export class TabBtns extends CommonViewObj {
  SelectIndex: number | null = null;
  private marks: Sprite[];
  private onSelect: ((index: number) => void) | null = null;

  protected override Init() {
    const root = this._rootNode;
    this.marks = tabs.map(n => set(root.findChild<Sprite>(`Image${n}`), { visible: false }));
    for (const label of tabs.map(n => root.findChild<Sprite>(`Text${n}`))) {
      // The two marks come first, so labels at child places 2 and 3 give the indexes 0 and 1.
      label.on('click', this, this.SelectBtn, [root.getChildIndex(label) - tabs.length]);
    }
  }

  SetClickCb<C>(func: (this: C, index: number) => void, caller: C) {
    this.onSelect = func.bind(caller);
  }

  SelectBtn(index: number) {
    // An index without a mark is ignored, and the current choice stays.
    if (!this.marks[index]) return;
    this.SelectIndex = index;
    for (const [i, mark] of this.marks.entries()) mark.visible = i === index;
    this.onSelect?.(index);
  }
}
