import { set, stage } from '../../engine';
import { Layer } from './Layer';
import { LayerType } from './LayerType';

/** The layers of the stage, bottom to top. */
export class LayerManager {
  /** The place where the player is. */
  static Scene: Layer;
  static UIMain: Layer;
  /** Full-screen views, also those that are hidden. */
  static UIView: Layer;
  /** HUD and corner alerts. */
  static UIUpUIView: Layer;
  static UIPop: Layer;
  /** Effects of the live room. */
  static UIWebCast: Layer;
  /** Tips, alerts, awards, tutorial. */
  static UIMessage: Layer;
  /** The reconnecting cover. */
  static UINetView: Layer;

  static init() {
    const add = (name: string, mouseThrough = false) => stage.addChild(set(new Layer(true, mouseThrough), { name }));
    LayerManager.Scene = add('SceneBg');
    LayerManager.UIMain = add('UIMain', true);
    LayerManager.UIView = add('UIView');
    LayerManager.UIUpUIView = add('UIUpUIView');
    LayerManager.UIPop = add('UIPop');
    LayerManager.UIWebCast = add('UIWebCast');
    LayerManager.UIMessage = add('UIMessage');
    LayerManager.UINetView = add('UINetView');
  }

  static type2Layer(layerType: LayerType): Layer | undefined {
    return LayerManager[LayerType[layerType] as keyof typeof LayerType];
  }
}
