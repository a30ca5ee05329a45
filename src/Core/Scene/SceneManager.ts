import { getInstance, ObjectUtil, tell } from '../../Common';
import { eventKeys } from '../../Common/Event/eventKeys';
import { SceneResConfig } from '../../Project/SceneResConfig';
import { ScreenLoads } from '../Loader/ScreenLoads';
import { dispose } from '../View/dispose';
import type { Opening } from '../View/Opening';
import { views } from '../View/UIManager';
import type { BaseScene } from './BaseScene';

export type SceneClass = new () => BaseScene;

/** Holds the place where the player is, and brings the player to others. */
export class SceneManager {
  sceneConfig = getInstance(SceneResConfig);
  curScene: BaseScene | null = null;
  /** Whether the role that plays has been to a scene, or is on the way. The current one may be left from another role. */
  hasScene = false;
  private loads = new ScreenLoads();

  /** The old scene stays until the new one has loaded. Joining the current one only shows it. */
  joinScene<C extends SceneClass>(cls: C, ...opening: Opening<C, [isShowCover?: boolean]>): void;
  joinScene(cls: SceneClass, param: unknown[] | null = null, isShowCover = true) {
    this.hasScene = true;
    if (this.curScene?.className === ObjectUtil.getClsName(cls)) return this.curScene.setVisible(true);
    if (this.loads.isComing(cls)) return;
    if (isShowCover) tell(eventKeys.EventKey_ShowLoadingTip, [true]);
    this.loads.load(cls, this.sceneConfig.get(cls), () => this.swap(cls, param, isShowCover));
  }

  /** The release step of everything in a scene. */
  releaseScene(scene: BaseScene | null) {
    if (scene) dispose(scene, false);
  }

  get getCurrentScene(): BaseScene | null {
    return this.curScene;
  }

  setVisible(visible: boolean) {
    this.curScene?.setVisible(visible);
  }

  /** By class, by the name of its node, or by the name that tables use. */
  isCurrentScene(scene: SceneClass | string): boolean {
    if (!this.curScene) return false;
    const cls = this.curScene.constructor;
    if (typeof scene !== 'string') return scene === cls;
    return scene === this.curScene.name || views().UIConfig.configName2Cls.get(scene) === cls;
  }

  /** For the return to the login screen: no scene comes any more, and what the last one offers would need a role. */
  CleanData() {
    this.loads.drop();
    this.setVisible(false);
    this.hasScene = false;
  }

  private swap(cls: SceneClass, param: unknown[] | null, isShowCover: boolean) {
    const old = this.curScene;
    if (old) {
      this.releaseScene(old);
      old.leaveScene();
      old.destroy();
    }
    const scene = new cls();
    scene.className = ObjectUtil.getClsName(cls);
    this.curScene = scene;
    scene.enterScene(param);
    tell(eventKeys.OnLoadScene, [cls, scene]);
    if (isShowCover) tell(eventKeys.EventKey_RemoveLoadingTip);
  }
}

export const scenes = () => getInstance(SceneManager);
