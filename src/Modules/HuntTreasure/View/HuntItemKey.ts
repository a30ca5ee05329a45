import { loadPicture } from '../../../Core/Loader/ImgLoader';
import type { Label } from '../../../engine';
import { CommonViewObj } from '../../CardFight/CommonUse/CommonViewObj';
import type { goods } from '../../Config/Tables';
import { heldOf } from '../../Package/heldOf';
import { bag } from '../../Package/PackageManager';
import { EnumHuntType } from '../enums';
import { hunts } from '../HuntTreasureManager';

/** Tells what the key of a hunt does, and how many the player has. */
export class HuntItemKey extends CommonViewObj {
  private typeId = 0;
  private key: goods | null = null;
  private huntType = EnumHuntType.None;

  set HuntType(huntType: EnumHuntType) {
    this.huntType = huntType;
    this.UpdateView();
  }

  get TypeID() {
    return this.typeId;
  }

  set TypeID(typeId: number) {
    this.typeId = typeId;
    this.key = bag().GetGeneralBaseCfg(typeId);
    this.UpdateView();
  }

  UpdateView() {
    const { key, RootNode } = this;
    if (!key) return;
    const hunt = hunts().huntBtns.get(this.huntType)?.btnName ?? '设备寻宝';
    RootNode.findChild<Label>('TxtWord').text = `消耗1个${key.name}可以免费参与1次${hunt}`;
    RootNode.findChild<Label>('TxtWordCount').text = String(heldOf(key.id));
    loadPicture(RootNode.findChild('ImgItem'), key.icon);
  }
}
