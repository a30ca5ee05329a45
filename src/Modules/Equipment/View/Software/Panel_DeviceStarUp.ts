/*
 * Sorts the piece chosen in the slots into a state and shows one of two panels by it. A piece that
 * can gain a star, or no piece at all, goes to the raising panel; any other goes to the panel
 * without a raise. A star-up event plays the celebration.
 */
import * as ui from '../../../../ui';
import { EnumSoundType, GoodsColor } from '../../../Common/enums';
import type { EquipItemVo } from '../../../Package/EquipItemVo';
import { EquipmentManager } from '../../EquipmentManager';
import { celebrate } from '../workbench';
import { PieceState, StarUpMaxUI, StarUpUI } from './panels';
import { SoftwareSlots } from './SoftwareSlots';

/**
 * The order of the tests matters: a piece with full stars is AtTop whatever its colour. Below
 * that, a red piece with 1 star can rise, while a red one with 0 stars or a piece of a lower
 * colour is NotEligible.
 */
function stateOf(piece: EquipItemVo | null): PieceState {
  if (!piece) return PieceState.NotWorn;
  if (piece.star >= EquipmentManager.EquipMaxStar) return PieceState.AtTop;
  return piece.color >= GoodsColor.Red && piece.star >= 1 ? PieceState.CanRise : PieceState.NotEligible;
}

/** The page on which worn software gains a star. */
export class Panel_DeviceStarUp extends ui.Equipment.Panel_DeviceStarUpUI {
  private readonly raising = new StarUpUI(this.StageUpUI);
  private readonly atTop = new StarUpMaxUI(this.StageMaxUI);
  private readonly slots = new SoftwareSlots([this.stageEquip1, this.stageEquip2], piece => this.show(piece), false);

  override onShow() {
    this.slots.follow(this, EquipmentManager.EventDeviceStarUp, () => celebrate(this, EnumSoundType.StarPromote));
  }

  UpdateView() {
    this.slots.update();
  }

  private show(piece: EquipItemVo | null) {
    const state = stateOf(piece);
    const stays = !!piece && state !== PieceState.CanRise;
    if (stays) {
      this.atTop.SetWearEquip(piece);
      // Two states share this panel, so it must be told whether the piece is at the top or not
      // eligible.
      this.atTop.ChangeState(state);
    } else this.raising.SetWearEquip(piece);
    this.atTop.Show(stays);
    this.raising.Show(!stays);
  }
}
