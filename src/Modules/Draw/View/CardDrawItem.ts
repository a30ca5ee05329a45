import { views } from '../../../Core/View/UIManager';
import * as ui from '../../../ui';
import { cards } from '../../Card/CardManager';
import { PanelDrawNew } from './PanelDrawNew';

/** The way to the draw, as a card among the streamers'. */
export class CardDrawItem extends ui.Card.CardDrawItemUI {
  constructor() {
    super();
    this.x = this.y = 10;
    this.on('click', this, () => views().openView(PanelDrawNew));
  }

  update() {
    this.findChild('ImgRedPoint').visible = cards().HasFreeDrawTimes();
  }
}
