import { type Button, type Label, type Sprite, set } from '../../../engine';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import type { live_dress, live_dress_star } from '../../Config/Tables';
import { CommonItem } from '../../Package/View/CommonItem';
import { activate, costOf, describe, starsOf, starUp } from '../dresses';
import { attributeRows, offer, showFramed, showStarNum } from './pieces';

/** A page of the pop-up of a dress: what it gives, what it costs, and the button that pays. */
export abstract class DressForm {
  protected readonly button: Button;
  private readonly item = new CommonItem();

  constructor(
    protected readonly box: Sprite,
    protected readonly dress: live_dress,
    buttonName: string,
    pay: (dress: live_dress) => void,
  ) {
    this.button = box.findChild(buttonName);
    this.button.on('click', this, () => pay(dress));
    box.findChild('itemNode').addChild(this.item);
  }

  abstract onShow(): void;

  protected showDress(luxury: number) {
    showFramed(this.box.findChild('img_bg'), this.dress);
    this.box.findChild<Label>('luxury/powerTxt').text = luxury;
    this.box.findChild<Label>('getwayTxt').text = this.dress.getWay;
  }

  /** Returns the labels of the column. */
  protected showAttributes(column: 'a' | 'na', row: live_dress_star | null): Label[] {
    return attributeRows.map(i => {
      const attribute = row?.attrs[i - 1];
      const label: Label = this.box.findChild(`${column}txt${i}`);
      label.visible = !!attribute;
      if (!attribute) return label;
      const [name, value] = describe(attribute);
      label.text = name;
      set(label.findChild<Label>(`${column}vtxt${i}`), { text: `  ${value}`, x: label.textWidth });
      return label;
    });
  }

  protected showCost(row: live_dress_star | null) {
    const cost = costOf(row);
    offer(this.button, cost);
    this.item.visible = !!cost;
    if (!cost) return;
    this.item.SetData(cost.goods);
    this.item.SetLeftTxt(cost.have, cost.isCovered ? '#ffffff' : '#ff0000');
    this.item.SetRightTxt(`/${cost.need}`);
  }
}

/** Makes a dress the player's own. */
export class PanelPrimpActivateView extends DressForm {
  constructor(box: Sprite, dress: live_dress) {
    super(box, dress, 'btn_activate', activate);
  }

  onShow() {
    const { owned, now } = starsOf(this.dress);
    const shown = now?.attrs.slice(0, attributeRows.length) ?? [];
    this.showDress(owned?.charm ?? GameStringUtil.getAttributePower(shown));
    this.showAttributes('a', now);
    this.showCost(now);
  }
}

/** Of the present attributes: beside those of the next star, or alone. */
const columnX = { left: 111, middle: 286 };

/** Gives a dress its next star. */
export class PanelPrimpStarUpView extends DressForm {
  constructor(box: Sprite, dress: live_dress, wasActivatedHere: boolean) {
    super(box, dress, 'btn_upgrade', () => starUp(dress, wasActivatedHere));
  }

  onShow() {
    const { owned, star, now, next } = starsOf(this.dress);
    this.showDress(owned?.charm ?? 0);
    showStarNum(this.box.findChild('starList'), star);
    for (const label of this.showAttributes('a', now)) label.x = next ? columnX.left : columnX.middle;
    this.showAttributes('na', next);
    this.showCost(next);
    for (const name of ['btn_upgrade', 'getwayTxt', 'arrowImg']) this.box.findChild(name).visible = !!next;
    this.box.findChild('maxImg').visible = !next;
  }
}
