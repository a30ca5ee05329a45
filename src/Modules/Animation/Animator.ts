import { getInstance, StringUtil } from '../../Common';
import { Loader } from '../../Core/Loader/Loader';
import { call, clock, type Fn, FrameAnimation, files } from '../../engine';
import { EnumActionDir } from '../Common/enums';
import { config } from '../Config/ConfigManager';
import { AnimatorManager, animators } from './AnimatorManager';

/**
 * Plays the short effects of the table `Animation`. Its atlas loads by itself; until then it shows nothing, and all that
 * a caller sets meanwhile stays. `callBack` runs when the action begins.
 */
export class Animator extends FrameAnimation {
  static readonly url = 'res/atlas/Animation/{0}.atlas';

  /** The atlas of `doAction` when it is given none. */
  atlas: string | null = null;
  /** The address last asked for. */
  latestPath: string | null = null;
  /** The address whose reference this animator holds. */
  curAtlasPath: string | null = null;

  static getAnimator(atlas: string | null = null, offPos = true): Animator {
    const animator = new Animator();
    animator.mouseEnabled = false;
    if (offPos) {
      animator.pivotX = 128;
      animator.pivotY = 200;
    }
    animator.atlas = atlas;
    if (atlas) animator.preload(addressOf(atlas));
    return animator;
  }

  static showEffect(atlas: string, flag: string, loop = true, callBack: Fn | null = null, offPos = true): Animator {
    const animator = Animator.getAnimator(atlas, offPos);
    animator.showAction(atlas, flag, loop, callBack);
    return animator;
  }

  static showEffectById(id: number, loop = true, callBack: Fn | null = null, offPos = true): Animator {
    const row = rowOf(id);
    return row ? Animator.showEffect(row.atlas, row.flag, loop, callBack, offPos) : Animator.getAnimator(null, offPos);
  }

  showAction(atlas: string, flag: string, loop = true, callBack: Fn | null = null) {
    const row = AnimatorManager.getCfg(atlas, flag);
    this.interval = row?.interval || 100;
    if (!row || this.destroyed) return;
    const path = addressOf(atlas);
    const loader = getInstance(Loader);
    const isKnown = FrameAnimation.hasFrames(keyOf(atlas, flag)) || loader.getUrlCounter(path) > 0;
    if (this.latestPath === path && isKnown && loader.getRes(path)) {
      this.begin(path, atlas, flag, loop, callBack);
      return;
    }
    this.latestPath = path;
    loader.load(path, path, () => this.OnAtlasLoaded(path, atlas, flag, loop, callBack));
  }

  showActionById(id: number, loop = true, callBack: Fn | null = null) {
    const row = rowOf(id);
    if (row) this.showAction(row.atlas, row.flag, loop, callBack);
  }

  /** Only the directions from `Up` clockwise to `Down` are drawn; the others are their mirror images. */
  doAction(
    action: string,
    direction: EnumActionDir,
    atlas: string | null = null,
    loop = true,
    callBack: Fn | null = null,
  ) {
    const mirrored = direction > EnumActionDir.Down;
    this.scaleX = mirrored ? -1 : 1;
    this.showAction(atlas || this.atlas || '', `${action}_${mirrored ? 10 - direction : direction}`, loop, callBack);
  }

  doActionById(id: number, direction: EnumActionDir, loop = true, callBack: Fn | null = null) {
    const row = rowOf(id);
    if (row) this.doAction(row.flag, direction, row.atlas, loop, callBack);
  }

  override destroy() {
    if (this.destroyed) return;
    super.destroy();
    if (this.curAtlasPath) giveBack(this.curAtlasPath);
    this.curAtlasPath = this.latestPath = this.atlas = null;
  }

  override onDispose() {
    this.destroy();
  }

  private preload(path: string) {
    getInstance(Loader).load(path, path, () => {
      if (this.destroyed || (this.latestPath && this.latestPath !== path)) giveBack(path);
      else if (!this.latestPath) this.latestPath = this.curAtlasPath = path;
    });
  }

  private OnAtlasLoaded(path: string, atlas: string, flag: string, loop: boolean, callBack: Fn | null) {
    if (this.destroyed || this.latestPath !== path || this.curAtlasPath === path) return giveBack(path);
    if (this.curAtlasPath) restLater(this.curAtlasPath);
    this.curAtlasPath = path;
    this.begin(path, atlas, flag, loop, callBack);
  }

  private begin(path: string, atlas: string, flag: string, loop: boolean, callBack: Fn | null) {
    animators().CreateFrames(path, atlas, flag);
    this.play(0, loop, keyOf(atlas, flag));
    call(callBack);
  }
}

const addressOf = (atlas: string) => StringUtil.format(Animator.url, atlas);
const keyOf = (atlas: string, flag: string) => `${atlas}_${flag}`;
const rowOf = (id: number) => config().GetConfigByIdAync('Animation', id);

/** Frame lists go with their atlas, or the next show would play pictures that are no longer there. */
function giveBack(path: string) {
  const loader = getInstance(Loader);
  loader.clearResByGroup(path);
  if (loader.getUrlCounter(path) < 1) animators().CleanAnimationFrame(path);
  else restLater(path);
}

/** Of an atlas that no effect has needed for a minute, only the file is kept. */
const restLater = (path: string) => clock.after(60_000, path, rest);

function rest(this: string) {
  files.rest(this);
}
