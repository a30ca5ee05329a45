import { getInstance } from '../../../Common';
import { UIManager } from '../../../Core/View/UIManager';
import * as ui from '../../../ui';
import { GuildRedEnvelopeView } from './GuildRedEnvelopeView';

/** The envelope that wriggles on the HUD while there is one to open. */
export class RedPackageItem extends ui.Guild.RedPackageItemUI {
  static Instance: RedPackageItem | null = null;

  static show(isShown: boolean) {
    if (RedPackageItem.Instance) RedPackageItem.Instance.visible = isShown;
  }

  override onInit() {
    RedPackageItem.Instance = this;
    this.visible = false;
    this.redNode.on('click', this, () => getInstance(UIManager).popView(GuildRedEnvelopeView));
  }

  override onDispose() {
    if (RedPackageItem.Instance === this) RedPackageItem.Instance = null;
  }
}
