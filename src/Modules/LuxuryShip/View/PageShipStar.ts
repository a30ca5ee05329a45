/*
 * Shows a yacht's present star beside the next one, with the price of the step between them.
 * setData draws the whole tab and remembers the yacht, which the red dot and the button then use.
 * The button only hands a request to model(), so the tab stays as it is until setData is called
 * again.
 */
import { type Button, type Label, type Sprite, set } from '../../../engine';
import { numberedChildren } from '../../Common/nodes/numberedChildren';
import { describeEffect } from '../../Common/texts/describeEffect';
import type { LuxuryShipStar } from '../../Config/Tables';
import { heldOf } from '../../Package/heldOf';
import { CommonItem } from '../../Package/View/CommonItem';
import { Tips } from '../../TipAlert/Tips';
import type { LuxuryShipData } from '../LuxuryShipData';
import { marina } from '../LuxuryShipManager';
import { lightStars, model } from './pieces';

/** The tab on which a yacht gains stars, for further tickets. */
export class PageShipStar {
  curShip: LuxuryShipData | null = null;
  private readonly box: Sprite;
  private readonly button: Button;
  private readonly ticket: CommonItem;

  constructor(private readonly page: Sprite) {
    this.box = page.findChild('box_upgrade');
    this.button = this.box.findChild('btn_upgrade');
    this.ticket = this.box.findChild<Sprite>('itemNode').addChild(new CommonItem());
    this.button.on('click', this, this.onUpgradeClick);
  }

  setData(ship: LuxuryShipData) {
    // Has to come before refreshRedPoint below, which reads the yacht from this field.
    this.curShip = ship;
    const { star, shipCfg, shipStarCfg, nextStarCfg } = ship;
    // Without a next star row there is nothing to buy, so the box with the price and button gives
    // way to txt_max.
    this.box.visible = !!nextStarCfg;
    this.page.findChild('txt_max').visible = !nextStarCfg;
    this.ticket.setDataByTypeId(shipCfg.itemId);
    // Held against needed: a yacht at star 2 with 5 items held shows "5/3".
    this.ticket.SetNumTxt(`${heldOf(shipCfg.itemId)}/${star + 1}`);
    this.button.disabled = !marina().canPayStar(ship);
    this.showColumn('cur', star, shipStarCfg);
    // At the highest star this column falls back to the effects of the current row, to go with the
    // other title below.
    this.showColumn('next', star + 1, nextStarCfg ?? shipStarCfg);
    this.page.findChild<Label>('txt_nextTitle').text = nextStarCfg ? '下一星级' : '最高星级';
    this.refreshRedPoint();
  }

  refreshRedPoint() {
    // Stricter than the button, which looks at the price alone: the dot also needs an owned yacht
    // and a next star.
    this.button.findChild('img_redPoint').visible = !!this.curShip && marina().checkShipCanStar(this.curShip.id);
  }

  onUpgradeClick() {
    // The goods are counted again at the click, as they may have changed since setData drew the
    // button.
    if (this.curShip && marina().canPayStar(this.curShip)) model().starShipTos(this.curShip.id);
    else Tips.ShowTip('游艇升星所需道具不足！');
  }

  private showColumn(column: 'cur' | 'next', stars: number, row: LuxuryShipStar | null) {
    lightStars(this.page.findChild(`box_${column}Star`), stars);
    for (const [i, key] of numberedChildren<Label>(this.page, `txt_${column}Key`).entries()) {
      // The labels set the number of lines: with 4 labels and 3 effects the fourth pair is emptied
      // and hidden, which also clears what a former yacht left there. Label i belongs to effect i
      // and to the value label numbered i + 1.
      const pair = row?.effect[i];
      const [name, value] = pair ? describeEffect(pair[0], pair[1]) : ['', ''];
      set(key, { text: name, visible: !!pair });
      set(this.page.findChild<Label>(`txt_${column}Value${i + 1}`), { text: value, visible: !!pair });
    }
  }
}
