import * as ui from '../../../ui';

/** A full screen with a bar for what has been loaded, from 0 to 1. */
export class LoadingScreen extends ui.Login.FullLoadingViewUI {
  constructor() {
    super();
    this.onProgress(0);
  }

  onProgress(progress: number) {
    if (this.destroyed) return;
    this.progressBar.setValue(progress);
    this.labPercent.text = `资源加载中    ${Math.floor(progress * 100)}%`;
  }
}
