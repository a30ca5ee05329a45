import { getInstance } from '../../../Common';
import type { BaseView } from '../../../Core/View/BaseView';
import { UIManager } from '../../../Core/View/UIManager';
import { Global } from '../Global';

/** Remembers a full-screen view after it has closed, and releases it when its time is up. Times are server seconds. */
export class OpenViewInfo {
  UiView: BaseView | null = null;
  ViewClassName: string | null = null;
  UiCachTime = UIManager.ViewCachTime;
  OpenTimeKey = 0;
  /** 0 while it is open. */
  CloseTimeKey = 0;

  SetViewInfo(view: BaseView) {
    this.UiView = view;
    this.ViewClassName = view.className;
    this.UiCachTime = view.cachTime;
    this.SetOpenInfo();
  }

  SetOpenInfo() {
    this.OpenTimeKey = Global.GetServerTime();
    this.CloseTimeKey = 0;
  }

  SetViewClose() {
    this.CloseTimeKey = Global.GetServerTime();
  }

  CheckNeedDispose() {
    if (!this.CloseTimeKey || Global.GetServerTime() - this.CloseTimeKey < this.UiCachTime) return;
    const view = this.UiView;
    this.resetData();
    if (view) getInstance(UIManager).releaseView(view);
  }

  resetData() {
    this.UiView = this.ViewClassName = null;
    this.UiCachTime = UIManager.ViewCachTime;
    this.OpenTimeKey = this.CloseTimeKey = 0;
  }
}
