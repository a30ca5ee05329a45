import { views } from '../../../Core/View/UIManager';
import type { Label, Sprite } from '../../../engine';
import { PanelChat } from '../../Chat/View/PanelChat';
import { links } from '../../Common/links/NavigateManager';
import type { FuncLink } from '../../Config/Tables';
import { shops } from '../../Dust/DustShopManager';
import { PanelGrowMainView } from '../../GrowSys/View/PanelGrowMainView';
import { AwardsTip } from '../../TipAlert/AwardsTip';
import { Tips } from '../../TipAlert/Tips';
import { BatchUseView } from './BatchUseView';

/** One place where an item can be had. */
export class GoodsFromRender {
  private cell: Sprite;
  private label: Label;
  private lock: Sprite;
  private arrow: Sprite;
  private typeId = 0;
  private link: FuncLink | null = null;

  constructor(cell: Sprite) {
    this.InitUI(cell);
  }

  InitUI(cell: Sprite) {
    this.cell = cell;
    this.label = cell.findChild('labFrom');
    this.lock = cell.findChild('ImgLock');
    this.arrow = cell.findChild('ImgGo');
    cell.findChild('ImgBg').on('click', this, this.onGoto);
  }

  SetData(typeId: number, link: FuncLink) {
    this.typeId = typeId;
    this.link = link;
    const isOpen = links().IsLinkOpen(link.id);
    this.label.text = link.name;
    this.cell.alpha = isOpen ? 1 : 0.6;
    this.lock.visible = !isOpen;
    this.arrow.visible = isOpen;
  }

  onGoto() {
    if (!this.link) return;
    const navigation = links();
    if (!navigation.IsLinkOpen(this.link.id)) return Tips.ShowTip(this.link.notOpenTip);
    clearTheWay();
    navigation.OnLink(this.link.id, this.typeId);
    const chat = PanelChat.Instance;
    if (chat?.IsActive()) chat.close();
  }
}

/** Closes all pop-ups, this row's own among them, and the screens that the player shall not come back to. */
function clearTheWay() {
  views().closeAllPopViews();
  views().getView(BatchUseView)?.close();
  AwardsTip.leave();
  shops().secretView?.close();
  shops().view?.close();
  views().getView(PanelGrowMainView)?.close();
}
