import { views } from '../../../Core/View/UIManager';
import * as ui from '../../../ui';
import { upperPanel } from '../../UIUpPanel/UIUpperPanelManager';
import { GuildRedEnvelopeView } from './GuildRedEnvelopeView';

/** The envelope that wriggles on the HUD while there is one to open. */
export class RedPackageItem extends ui.Guild.RedPackageItemUI {
  static Instance: RedPackageItem | null = null;

  static show(isShown: boolean) {
    if (RedPackageItem.Instance) RedPackageItem.Instance.visible = isShown;
  }

  override onInit() {
    RedPackageItem.Instance = this;
    this.redNode.on('click', this, () => views().popView(GuildRedEnvelopeView));
  }

  /** The envelopes may have arrived before the button's own files. */
  override onShow() {
    upperPanel().checkCanShowRedPackage();
  }

  override onDispose() {
    if (RedPackageItem.Instance === this) RedPackageItem.Instance = null;
  }
}
