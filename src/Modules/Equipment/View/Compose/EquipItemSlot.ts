import { clock, type Picture, type Sprite, stage } from '../../../../engine';
import { CommonViewObj } from '../../../CardFight/CommonUse/CommonViewObj';
import { commonValue } from '../../../Config/commonValue';
import type { EquipItemVo } from '../../../Package/EquipItemVo';
import { EnumBtnsViewType } from '../../../Package/enums';
import { EquipItem } from '../EquipItem';
import { openPlainTip, openTip } from '../openTip';

export enum SlotState {
  Locked = -1,
  Open = 0,
}

/** The row of `Common` with the milliseconds of a long press. */
const longPressRow = 167;

/** A place for a material or for the target: a tap chooses, a long press shows the tip of its piece. */
export class EquipItemSlot extends CommonViewObj {
  EquipVol: EquipItemVo | null = null;
  private state = SlotState.Open;
  /** The last press was a long one, whose release is no tap. */
  private wasHeld = false;
  private readonly cell = this.RootNode.findChild<Sprite>('Item').addChild(new EquipItem());
  private readonly plus = this.RootNode.findChild<Picture>('ImgPlus');

  constructor(
    node: Sprite,
    private isTarget: boolean,
    onTap: () => void,
  ) {
    super(node);
    this.cell.showTipType = EnumBtnsViewType.Equip_NoGot;
    this.cell.scaleX = this.cell.scaleY = isTarget ? 1 : 0.8;
    const area = node.findChild<Sprite>('ClickArea');
    area.on('press', this, this.onPress);
    area.on('click', this, () => this.state === SlotState.Open && !this.wasHeld && onTap());
    this.State = SlotState.Open;
  }

  set State(state: SlotState) {
    this.state = state;
    this.plus.skin = state === SlotState.Open ? 'EquipmentIcon/equip_13.png' : 'CommonNew/common_019.png';
  }

  SetData(piece: EquipItemVo | null) {
    this.EquipVol = piece;
    this.cell.SetEquip(piece);
    this.cell.visible = !!piece;
    this.plus.visible = this.RootNode.findChild('ImgBg').visible = !piece;
  }

  endPress() {
    clock.stop(this, this.onLongPress);
    stage.off('release', this, this.endPress);
  }

  private onPress() {
    this.wasHeld = false;
    const delay = Number(commonValue(longPressRow) ?? Infinity);
    clock.after(delay, this, this.onLongPress);
    stage.on('release', this, this.endPress);
  }

  private onLongPress() {
    this.endPress();
    const piece = this.EquipVol;
    if (!piece) return;
    this.wasHeld = true;
    if (this.isTarget) openPlainTip(piece);
    else openTip(piece);
  }
}
