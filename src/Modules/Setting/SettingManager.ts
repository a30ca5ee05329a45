import { getInstance } from '../../Common';
import { storage } from '../../engine';
import { BaseManager } from '../../Manager/BaseManager';
import { cards } from '../Card/CardManager';
import { useUniversalKey } from '../Card/enums';
import { guide } from '../Guide/GuideManager';
import { GuideModel } from '../Guide/GuideModel';
import { sounds } from '../Sound/SoundManager';
import { SettingKey } from './SettingKey';

const switches = [SettingKey.Music, SettingKey.Sound];

/** Keeps the switches for music and sound: 1 on, 0 off. The server remembers them for the role, the device for all. */
export class SettingManager extends BaseManager {
  initSetting() {
    for (const key of switches) this._doSetting(key, this.getSetting(key)!);
    cards().isAutoWangNeng = storage.get(useUniversalKey) === 'true';
  }

  getSetting(key: number): number | null {
    const stored = guide().getState(key) ?? storage.get(String(key));
    if (stored != null) return Number(stored);
    return switches.includes(key) ? 1 : null;
  }

  setSetting(key: number, value: number) {
    this._doSetting(key, value);
    getInstance(GuideModel).store(key, value);
    storage.set(String(key), JSON.stringify(value));
  }

  /** The switches outlive the role. */
  override CleanData() {}

  /** Sets the opposite first: back from the background, the sound player of a shell may have lost the value. */
  private _doSetting(key: number, value: number) {
    const isMuted = Number(value) === 0;
    if (key === SettingKey.Music) {
      sounds().MusicMuted = !isMuted;
      sounds().MusicMuted = isMuted;
    } else if (key === SettingKey.Sound) {
      sounds().SoundMuted = !isMuted;
      sounds().SoundMuted = isMuted;
    }
  }
}

export const settings = () => getInstance(SettingManager);
