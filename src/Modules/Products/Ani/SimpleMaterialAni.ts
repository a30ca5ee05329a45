/*
 * Plays keyframes on a picture, with the parsed data shared by url between instances. The request
 * to play and the loaded file may come in either order: both end in the same check, which starts
 * the animation once a play is wanted and no load is pending.
 */
import { Dictionary, getInstance } from '../../../Common';
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { Loader } from '../../../Core/Loader/Loader';
import type { Fn, Picture } from '../../../engine';
import { KeyframeAni } from './KeyframeAni';
import { type AniFile, SimpleFrameData } from './SimpleFrameData';

/** Moves a picture along the first track of an ".ani" file, without fading it. */
export class SimpleMaterialAni extends KeyframeAni<Picture> {
  /** By url, for the whole run. */
  private static aniDataDic = new Dictionary<SimpleFrameData>();

  private frameData: SimpleFrameData | null = null;
  private isLoading = false;

  constructor(img: Picture, url?: string) {
    super(img);
    if (url) this.loadData(url);
  }

  set skin(skin: string) {
    loadPicture(this.node, skin);
  }

  loadData(url: string) {
    // A url that was read before is ready at once and needs no load.
    this.frameData = SimpleMaterialAni.aniDataDic.get(url);
    this.isLoading = !this.frameData;
    if (!this.isLoading) return;
    getInstance(Loader).load(url, 'SimpleMaterialAni', () => this.onResLoaded(url), null, Loader.TYPE_JSON);
  }

  setVisible(visible: boolean) {
    this.node.visible = visible;
  }

  play(onComplete: Fn | null, skin: string) {
    this.prepare(onComplete);
    this.skin = skin;
    this._checkPlay();
  }

  private onResLoaded(url: string) {
    this.isLoading = false;
    const file: AniFile | null = getInstance(Loader).getRes(url);
    if (!file) return;
    // The limit of -1 lies before frame 0, so no alpha keyframe is kept and the picture's own
    // opacity stays.
    this.frameData = new SimpleFrameData(file, null, { alpha: -1 });
    SimpleMaterialAni.aniDataDic.set(url, this.frameData);
    this._checkPlay();
  }

  private _checkPlay() {
    if (this.isPlay && !this.isLoading) this._play(this.frameData);
  }
}
