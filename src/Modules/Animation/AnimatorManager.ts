/*
 * Makes frame lists from rows of `Animation` and remembers them by the address of their atlas.
 * `Animator` calls `CreateFrames` before it plays a key, and `CleanAnimationFrame` when it gives
 * up the last reference to an atlas. Both sides must build the key alike, as atlas, underscore and
 * flag.
 */
import { getInstance } from '../../Common';
import { FrameAnimation } from '../../engine';
import { config } from '../Config/ConfigManager';

/** Knows which frame lists were made from which atlas. */
export class AnimatorManager {
  /** Keys of frame lists by the address of their atlas. */
  atlasFrameDic = new Map<string, string[]>();

  static getCfg(atlas: string, flag: string) {
    return config().GetConfigByKeysAync('Animation', [atlas, flag], ['atlas', 'flag'], false);
  }

  CreateFrames(atlasPath: string, atlas: string, flag: string) {
    const key = `${atlas}_${flag}`;
    const row = AnimatorManager.getCfg(atlas, flag);
    // A list that exists is left alone, which also keeps its key from being recorded twice.
    if (!row || FrameAnimation.hasFrames(key)) return;
    FrameAnimation.makeFrames(key, this.aniUrls(row.atlas, row.flag, row.start, row.end));
    this.atlasFrameDic.set(atlasPath, [...(this.atlasFrameDic.get(atlasPath) ?? []), key]);
  }

  /** "Animation/LevelUp/burst_00007.png" and so on. */
  aniUrls(atlas: string, flag: string, start: number, end: number): string[] {
    const names: string[] = [];
    // Both ends count: `start` 3 and `end` 5 give three addresses, numbered 00003, 00004 and
    // 00005.
    for (let i = start; i <= end; i++) names.push(`Animation/${atlas}/${flag}_${String(i).padStart(5, '0')}.png`);
    return names;
  }

  CleanAnimationFrame(atlasPath: string) {
    for (const key of this.atlasFrameDic.get(atlasPath) ?? []) FrameAnimation.clearFrames(key);
    // Without this, lists made later for the same atlas would be added to keys already cleared.
    this.atlasFrameDic.delete(atlasPath);
  }
}

export const animators = () => getInstance(AnimatorManager);
