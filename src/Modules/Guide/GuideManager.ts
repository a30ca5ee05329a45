import { Dictionary, getInstance } from '../../Common';
import { BaseManager } from '../../Manager/BaseManager';
import type { p_kvi } from '../Net/Proto';
import { SettingManager } from '../Setting/SettingManager';

/** Knows what the server keeps for the client: how far each tutorial has come, which stories were seen, and settings. */
export class GuideManager extends BaseManager {
  /** The state of a tutorial that is over. */
  static readonly EndId = 9999;

  guideState = new Dictionary<number>();

  init(list: p_kvi[]) {
    for (const { key, value } of list) this.guideState.set(key, value);
    getInstance(SettingManager).initSetting();
  }

  updateState(key: number, value: number) {
    this.guideState.set(key, value);
  }

  /** Null when nothing is kept under the key. */
  getState(key: number): number | null {
    return this.guideState.get(key);
  }

  hasFinish(key: number): boolean {
    return this.getState(key) === GuideManager.EndId;
  }

  override CleanData() {
    this.guideState = new Dictionary();
  }
}
