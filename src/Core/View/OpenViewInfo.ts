import { clock } from '../../engine';
import type { BaseView } from './BaseView';
import { UIManager, views } from './UIManager';

/** Seconds, counted from 1. */
const now = () => Math.floor(clock.now / 1000) + 1;

/** Remembers a full-screen view after it has closed, and releases it when its time is up. Times are seconds. */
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
    this.OpenTimeKey = now();
    this.CloseTimeKey = 0;
  }

  SetViewClose() {
    this.CloseTimeKey = now();
  }

  CheckNeedDispose() {
    if (!this.CloseTimeKey || now() - this.CloseTimeKey < this.UiCachTime) return;
    const view = this.UiView;
    this.resetData();
    if (view) views().releaseView(view);
  }

  resetData() {
    this.UiView = this.ViewClassName = null;
    this.UiCachTime = UIManager.ViewCachTime;
    this.OpenTimeKey = this.CloseTimeKey = 0;
  }
}
