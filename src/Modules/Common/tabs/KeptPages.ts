import { bus } from '../../../Common';
import { eventKeys } from '../../../Common/Event/eventKeys';
import type { BaseView } from '../../../Core/View/BaseView';
import { type ViewClass, views } from '../../../Core/View/UIManager';
import type { Sprite } from '../../../engine';

/** The pages behind a screen's tabs. Each loads when it is first chosen, and is kept until the screen ends. */
export class KeptPages {
  /** The page that shows. It stays until the next one has loaded. */
  current: BaseView | null = null;
  private wanted: ViewClass | null = null;
  private readonly loaded = new Map<unknown, BaseView>();

  constructor(
    private readonly holder: Sprite,
    private readonly onArrival: (page: BaseView) => void,
  ) {
    bus().on(eventKeys.OnLoadView, holder, (cls, page) => this.take(cls, page));
  }

  show(cls: ViewClass) {
    this.wanted = cls;
    const page = this.loaded.get(cls);
    if (!page) return views().addChildView(cls, this.holder);
    if (page === this.current) return;
    this.turnTo(page);
    page.visible = true;
    page.onShow();
  }

  showNone() {
    this.wanted = null;
    this.turnTo(null);
  }

  /** A page is visible when it has loaded, though the player may have gone on meanwhile, or have asked for it twice. */
  private take(cls: unknown, page: BaseView) {
    if (page.parent !== this.holder) return;
    if (this.loaded.has(cls)) return page.destroy();
    this.loaded.set(cls, page);
    if (cls === this.wanted) this.turnTo(page);
    else hide(page);
    this.onArrival(page);
  }

  private turnTo(page: BaseView | null) {
    if (this.current) hide(this.current);
    this.current = page;
  }
}

function hide(page: BaseView) {
  page.visible = false;
  page.onHide();
}
