import { bus } from '../../../../Common';
import type { Sprite } from '../../../../engine';
import { CommonEnum } from '../../../Common/CommonEnum';
import type { EquipItemVo } from '../../../Package/EquipItemVo';
import { Tips } from '../../../TipAlert/Tips';
import { type EquipmentManager, equipment } from '../../EquipmentManager';
import { StageEquipUI } from './panels';

function wornIn(slot: number) {
  return equipment().getCurEquipByPart(equipment().specialPartIds[slot - 1]);
}

/** The choice between the two software parts. Slots count from 1; 0 is none. */
export class SoftwareSlots {
  private _nowSelect = 0;
  private readonly slots: StageEquipUI[];

  /** With `keepsDefault`, the first slot that shows stays chosen as if it had been tapped. */
  constructor(
    nodes: Sprite[],
    private showPiece: (piece: EquipItemVo | null) => void,
    private keepsDefault: boolean,
  ) {
    this.slots = nodes.map(node => new StageEquipUI(node));
    for (const [i, node] of nodes.entries()) node.on('click', node, () => this.onClickEquip(i + 1));
  }

  /** Shows what is worn, now and after each change, for as long as the page lives. */
  follow(page: Sprite, raised: typeof EquipmentManager.EventDeviceStageUp, onRaised: () => void) {
    bus().on(raised, page, onRaised);
    const { EventKey_PackageItem, EventKey_RefreshEquipment, EventKey_RoleLevUp } = CommonEnum;
    for (const event of [raised, EventKey_PackageItem, EventKey_RefreshEquipment, EventKey_RoleLevUp]) {
      bus().on(event, page, () => this.update());
    }
    this.update();
  }

  update() {
    if (this._nowSelect) {
      this.setStarUpEquip(this._nowSelect);
      return;
    }
    for (const [i, slot] of this.slots.entries()) slot.SetWearEquip(wornIn(i + 1));
    const first = this.slots.findIndex(slot => slot.wearEquip) + 1;
    this.show(first);
    if (this.keepsDefault) this._nowSelect = first;
  }

  private onClickEquip(index: number) {
    if (this.slots[index - 1].wearEquip) this.setStarUpEquip(index);
    else Tips.ShowTip('未穿戴设备!');
  }

  private setStarUpEquip(index: number) {
    this.slots[index - 1].SetWearEquip(wornIn(index));
    this.show(index);
    this._nowSelect = index;
  }

  private show(index: number) {
    this.showPiece(this.slots[index - 1]?.wearEquip ?? null);
    for (const [i, slot] of this.slots.entries()) slot.setSelect(i + 1 === index);
  }
}
