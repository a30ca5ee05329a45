import type { BaseView } from '../../../Core/View/BaseView';
import { type ViewClass, views } from '../../../Core/View/UIManager';
import { Box, type Sprite } from '../../../engine';
import { ViewTypeBtn } from './ViewTypeBtn';

export interface PageTab<Type> {
  type: Type;
  page: ViewClass;
  hasRedPoint?: () => boolean;
}

/** The tabs of the mid-week or the weekend screen, and the one page that shows. The page ends with the screen. */
export class TabbedPages<Type extends number> {
  viewType: Type | null = null;
  /** A page enters itself here when it has loaded. */
  page: BaseView | null = null;
  private buttons: ViewTypeBtn<Type>[];
  /** Each page is asked for into a holder of its own: one that arrives after its holder has gone is never built. */
  private holder: Sprite | null = null;

  constructor(
    private screen: { Btns: Sprite; Child: Sprite },
    private tabs: PageTab<Type>[],
    choose: (type: Type) => void,
  ) {
    this.buttons = tabs.map(({ type }) => new ViewTypeBtn(screen.Btns, type, choose));
  }

  /** The page that shows already refreshes itself. */
  ChangeToView(viewType: Type) {
    if (viewType === this.viewType) return this.page?.onShow();
    this.closePage();
    this.viewType = viewType;
    this.SelectViewBtn(viewType);
    const tab = this.tabs.find(({ type }) => type === viewType);
    if (tab) this.ShowToView(tab.page);
  }

  showRedPoints() {
    for (const [index, { hasRedPoint }] of this.tabs.entries()) this.buttons[index].showRedPoint(!!hasRedPoint?.());
  }

  private SelectViewBtn(viewType: Type) {
    for (const button of this.buttons) button.ChangeSelect(button.viewType === viewType);
  }

  private ShowToView(page: ViewClass) {
    this.holder = this.screen.Child.addChild(new Box());
    views().addChildView(page, this.holder);
  }

  private closePage() {
    this.page?.onHide();
    this.page?.close();
    this.holder?.destroy();
    this.page = this.holder = null;
  }
}
