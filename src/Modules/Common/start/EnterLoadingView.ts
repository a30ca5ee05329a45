import { getInstance } from '../../../Common';
import { Loader } from '../../../Core/Loader/Loader';
import { views } from '../../../Core/View/UIManager';
import { login } from '../../Login/LoginManager';
import { Global } from '../Global';
import { LoadingScreen } from './LoadingScreen';

const group = 'enterLoadingRes';

/** Loads the main screens, then lets the game begin. */
export class EnterLoadingView extends LoadingScreen {
  preloadResList: string[];
  override cachTime = 0;

  override onShow() {
    const loader = getInstance(Loader);
    this.preloadResList = [...login().GetEnterLoadingRes()];
    loader.loadAhead(
      this.preloadResList,
      group,
      () => this.onLoaded(),
      progress => this.onProgress(progress),
    );
    // From now on the main screens' files stay; one reference is enough.
    if (loader.groupCounter.getCount(group) > 1) loader.clearResByGroup(group);
  }

  /** The first screen covers it, and nothing shall lead back here. */
  override onHide() {
    this.timer.later(this, this.leave);
  }

  private leave() {
    if (views().curView !== this) views().closeView3(this, false);
  }

  private onLoaded() {
    // The player may have gone back to the login screen meanwhile.
    if (!this.destroyed && !Global.role_id) login().OnEnterLoadOk();
  }
}
