import { LayerManager } from '../../Core/Layer/LayerManager';
import * as ui from '../../ui';

/** Lies over everything while the link is taken up again. */
export class NetConnecting {
  static netTip: ui.TipAlert.NetConnectingUI | null = null;

  static ShowNetConnecting() {
    NetConnecting.netTip ??= LayerManager.UINetView.addChild(new ui.TipAlert.NetConnectingUI());
    NetConnecting.netTip.visible = true;
    NetConnecting.netTip.turning.play(0, true);
  }

  static HideNetConnecting() {
    if (!NetConnecting.netTip) return;
    NetConnecting.netTip.visible = false;
    NetConnecting.netTip.turning.stop();
  }
}
