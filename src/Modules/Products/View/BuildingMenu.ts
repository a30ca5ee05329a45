/*
 * Spreads a set of buttons along an arc in the lower half of a box and reports which was pressed.
 * showMenu assigns each visible button a label, a picture and a type, and a click looks that type
 * up by the button's number and passes it to the owner. The menu does not hide itself after a
 * click.
 */
import { Dictionary } from '../../../Common';
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { type Button, type Sprite, set } from '../../../engine';
import { numberedChildren } from '../../Common/nodes/numberedChildren';
import { place } from '../pieces';

export type MenuEntry<Type> = [label: string, icon: string, type: Type, warning?: boolean];

/** A fan of buttons below a point. */
export class BuildingMenu<Type> {
  /** Degrees between neighbours. */
  static readonly OFFSET_ANGLE = 35;

  private circleX: number;
  private circleY: number;
  private btnArr: Button[];
  private handlerDic = new Dictionary<Type>();

  /**
   * With null as owner, clicks have no effect.
   */
  constructor(
    private menuBox: Sprite,
    private sceneProduct: { btnClick(type: Type): void } | null,
  ) {
    // Half the box's size serves as both centre and radius, so a box that is not square gives an
    // ellipse.
    this.circleX = menuBox.width / 2;
    this.circleY = menuBox.height / 2;
    this.btnArr = numberedChildren<Button>(menuBox, 'btn');
    for (const [i, button] of this.btnArr.entries()) {
      button.anchorX = button.anchorY = 0.5;
      // The listener passes the button's number, counted from 1, which is the key in handlerDic.
      button.on('click', this, this.onClick, [i + 1]);
    }
  }

  set visible(visible: boolean) {
    this.menuBox.visible = visible;
  }

  pos(x: number, y: number) {
    place(this.menuBox, { x, y });
  }

  scale(scaleX: number, scaleY: number) {
    set(this.menuBox, { scaleX, scaleY });
  }

  showMenu(x: number, y: number, ...entries: MenuEntry<Type>[]) {
    // Entries beyond the number of buttons are dropped.
    const count = Math.min(entries.length, this.btnArr.length);
    for (const [i, button] of this.btnArr.entries()) {
      button.visible = i < count;
      if (!button.visible) continue;
      const [label, icon, type, warning] = entries[i];
      // 270 degrees is straight down. Three entries get 235, 270 and 305, running from left to
      // right; a single one gets 270.
      const angle = ((270 + (i - (count - 1) / 2) * BuildingMenu.OFFSET_ANGLE) * Math.PI) / 180;
      place(button, { x: (1 + Math.cos(angle)) * this.circleX, y: (1 - Math.sin(angle)) * this.circleY });
      button.label = label;
      loadPicture(button.findChild('icon'), `Product/${icon}`);
      button.findChild<Sprite>('warning').visible = !!warning;
      // Hidden buttons may keep an older type, which is replaced before they show again.
      this.handlerDic.set(i + 1, type);
    }
    this.pos(x, y);
    this.visible = true;
  }

  private onClick(number: number) {
    const type = this.handlerDic.get(number);
    // Compared with null because a type may be 0.
    if (type != null) this.sceneProduct?.btnClick(type);
  }
}
