import { views } from '../../../Core/View/UIManager';
import type { Button, Label, List, Picture, Sprite } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import type { live_dress } from '../../Config/Tables';
import { costOf, isInUse, putOn, starsOf } from '../dresses';
import { DressAction } from '../enums';
import { wardrobe } from '../PrimpManager';
import { PanelPrimpPopView } from './PanelPrimpPopView';
import { type StarList, showFramed } from './pieces';

export const cellsInView = 5;
const buttonGap = 8;

/** The screen that the shelf belongs to. */
interface Chooser {
  readonly curIndex: number;
  onItemClick(index: number): void;
}

type Shelf = Pick<List, 'firstIndex'>;

/** A dress on the shelf. The selected one offers what can be done with it. */
export class PrimpIconItem extends BaseItemRender {
  cfg: live_dress | null = null;
  private index = 0;
  private readonly chooser: Chooser;
  private readonly shelf: Shelf;
  private readonly frame: Picture = this.nodeItem.findChild('img_bg');
  private readonly btn1: Button = this.nodeItem.findChild('btn1');
  private readonly btn2: Button = this.nodeItem.findChild('btn2');
  private readonly btn3: Button = this.nodeItem.findChild('btn3');

  constructor(cell: BaseItemRender['nodeItem'], [[chooser, shelf]]: [[Chooser, Shelf]]) {
    super(cell);
    this.chooser = chooser;
    this.shelf = shelf;
    cell.on('click', this, () => chooser.onItemClick(this.index));
    this.btn1.on('click', this, this.openPopView, [DressAction.activate]);
    this.btn2.on('click', this, this.openPopView, [DressAction.starUp]);
    this.btn3.on('click', this, this.baocunHandler);
  }

  SetData(dress: live_dress, index: number) {
    this.cfg = dress;
    this.index = index;
    const { owned, next } = starsOf(dress);
    const isSelected = index === this.chooser.curIndex;
    this.nodeItem.findChild<Label>('txt_name').text = dress.name;
    showFramed(this.frame, dress);
    this.frame.scaleX = this.frame.scaleY = isSelected ? 1 : 0.83;
    this.part('lightImg').visible = isSelected;
    this.part('img_selected').visible = !!owned && isInUse(dress);
    this.part('img_redPoint').visible = wardrobe().checkSkinStar(dress.id);

    const flag = this.part<Picture>('img_flag');
    flag.visible = !owned;
    const canActivate = !!costOf(dress)?.isCovered;
    flag.skin = `LuxuryCar/car_title_${canActivate ? 1 : 2}.png`;
    this.part<StarList>('starList').cells.forEach((star, i) => {
      star.visible = i < (owned?.star ?? 0);
    });

    this.btn1.gray = !canActivate;
    this.btn2.gray = !costOf(next)?.isCovered;
    this.btn1.visible = isSelected && !owned;
    this.btn2.visible = isSelected && !!owned;
    this.btn3.visible = this.btn2.visible && !isInUse(dress);
    this.placeButtons();
  }

  /** Two are wider than the cell, and move inwards at the ends of the shelf. */
  private placeButtons() {
    const buttons = [this.btn1, this.btn2, this.btn3].filter(button => button.visible);
    const step = this.btn1.width + buttonGap;
    const free = this.nodeItem.width - (buttons.length * step - buttonGap);
    const place = this.index - this.shelf.firstIndex;
    let left = free / 2;
    if (place <= 0) left = Math.max(left, 0);
    if (place >= cellsInView - 1) left = Math.min(left, free);
    for (const [i, button] of buttons.entries()) button.x = left + i * step;
  }

  private part<T extends Sprite>(name: string): T {
    return this.frame.findChild(name);
  }

  private openPopView(action: DressAction) {
    if (this.cfg) views().popView(PanelPrimpPopView, [action, this.cfg]);
  }

  private baocunHandler() {
    if (this.cfg) putOn(this.cfg);
  }
}
