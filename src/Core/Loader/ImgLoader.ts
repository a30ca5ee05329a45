import { getInstance } from '../../Common';
import type { Sprite } from '../../engine';
import { Loader } from './Loader';

/** An image, with what this loader remembers of it. */
type Image = Sprite & {
  skin: string | null;
  /** It shows a picture that was loaded for it. */
  _isCounterLoaded?: boolean;
  /** The picture that the `Loader` keeps for it until it is given back. */
  _held?: string | null;
  /** What it was asked to show last, and what it showed then. */
  _asked?: { path: string | null; before: string | null };
};

/** Shows pictures that are chosen while the game runs. Those with a file of their own stay loaded while they show. */
export class ImgLoader {
  /** For what scrolls without a visible bar: the bar is hidden, but needs a skin to scroll. */
  static readonly HScrollBarSkin = 'Background/hscroll.png';
  static readonly VScrollBarSkin = 'Background/vscroll.png';

  /** The last picture asked for wins. `onCompelete` runs once it shows; an atlas member shows at once. */
  SetImgSource(path: string | null, img: Image | null, onCompelete: ((path: string) => void) | null = null) {
    if (!img) return;
    img._asked = { path, before: img.skin };
    // Screens ask again whenever something changes.
    if (path && path === img._held && path === img.skin) return onCompelete?.(path);
    const show = (isLoad: boolean) => this.OnImgLoaded(path, img, onCompelete, isLoad);
    if (path && Loader.isNeedLoadRes(path)) getInstance(Loader).load(path, path, () => show(true));
    else show(false);
  }

  OnImgLoaded(path: string | null, img: Image | null, onCompelete: ((path: string) => void) | null, isLoad: boolean) {
    if (!img || img.destroyed || isOutdated(img, path)) {
      if (isLoad && path) getInstance(Loader).clearResByGroup(path);
      return;
    }
    giveBack(img);
    if (isLoad && path) hold(img, path);
    img._isCounterLoaded = isLoad;
    img.skin = path;
    onCompelete?.(path ?? '');
  }
}

/** Shows a picture as soon as its file is there. */
export function loadPicture(image: Image | null, path: string | null, whenShown?: ((path: string) => void) | null) {
  getInstance(ImgLoader).SetImgSource(path, image, whenShown);
}

/** Whether something else was asked for since, or set directly. */
function isOutdated({ skin, _asked }: Image, path: string | null) {
  return !!_asked && (_asked.path !== path || (skin !== _asked.before && skin !== path));
}

function hold(img: Image, path: string) {
  // The first time, the image learns to give back what it holds when it ends.
  if (img._held === undefined) {
    const { destroy } = img;
    img.destroy = withChildren => {
      giveBack(img);
      destroy.call(img, withChildren);
    };
  }
  img._held = path;
  img.onDispose ??= () => {
    if (img._held) img.destroy();
  };
}

function giveBack(img: Image) {
  if (img._held) getInstance(Loader).clearResByGroup(img._held);
  if (img._held !== undefined) img._held = null;
}
