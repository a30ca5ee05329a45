import { getInstance, ObjectUtil, tell } from '../../Common';
import { eventKeys } from '../../Common/Event/eventKeys';
import { call, type Fn, type LayoutNode } from '../../engine';
import { Loader } from './Loader';

/** A class that knows what its layout draws. */
export interface Packed {
  UiRes?: string[];
  uiView?: LayoutNode;
}

/** Loads all that a screen needs as one group, which has the key of the screen's class for its name. */
export class PackLoader {
  /**
   * `handler` gets true when everything came, and runs at once when there is nothing to load. While the class loads
   * already, further requests are dropped, unless `canMultiLoad`.
   */
  loadView(cls: Function & Packed, urls: string[] | null, handler: Fn<[boolean?]> | null, canMultiLoad = false) {
    const loader = getInstance(Loader);
    const group = ObjectUtil.getClsName(cls);
    const list = [...(urls ?? [])];
    if (Array.isArray(cls.UiRes)) {
      for (const url of cls.UiRes) if (!list.includes(url)) list.push(url);
    } else if (cls.uiView) this.getUIViewPreloadImage(cls.uiView, list);
    if (!list.length) {
      // Its view gives the group back like any other.
      loader.groupCounter.addCount(group);
      call(handler);
    } else if (canMultiLoad || !loader.isLoadingGroup(group)) loader.load(list, group, handler, this.onProgress);
  }

  /** An animation file, always fetched anew, and then all pictures that it names. */
  loadAni(url: string, handler: Fn<[boolean?]>) {
    getInstance(Loader).load(url, url, () => this.loadedAni(url, handler), null, Loader.TYPE_JSON, 0, true, true);
  }

  loadedAni(url: string, handler: Fn<[boolean?]>) {
    const isPicture = (value: unknown): value is string =>
      typeof value === 'string' && /res\/Image/.test(value) && /\.(png|jpg)/.test(value);
    const pictures = ObjectUtil.getAllValue(getInstance(Loader).getRes(url)).filter(isPicture);
    if (pictures.length) getInstance(Loader).load(pictures, url, handler);
    else call(handler);
  }

  /** Adds the large pictures of a layout. */
  getUIViewPreloadImage(uiView: LayoutNode, preLoadList: string[]) {
    if (Loader.isBigImage(uiView.props.skin)) preLoadList.push(uiView.props.skin);
    for (const child of uiView.child ?? []) this.getUIViewPreloadImage(child, preLoadList);
  }

  onProgress(progress: number) {
    tell(eventKeys.loadingProgress, [progress]);
  }
}
