/*
 * Switches between two panels for the piece chosen in the slots: one that raises its stage and one
 * for a piece already at the highest. The slots report the piece to show, which fills the fitting
 * panel before the visibility of both is set. A stage-up event plays the celebration.
 */
import * as ui from '../../../../ui';
import { EnumSoundType } from '../../../Common/enums';
import type { EquipItemVo } from '../../../Package/EquipItemVo';
import { EquipmentManager } from '../../EquipmentManager';
import { celebrate } from '../workbench';
import { StageUpMaxUI, StageUpUI } from './panels';
import { SoftwareSlots } from './SoftwareSlots';

/** The page on which worn software rises to its next stage. */
export class Panel_DeviceStageUp extends ui.Equipment.Panel_DeviceStageUpUI {
  private readonly raising = new StageUpUI(this.StageUpUI);
  private readonly atTop = new StageUpMaxUI(this.StageMaxUI);
  private readonly slots = new SoftwareSlots([this.stageEquip1, this.stageEquip2], piece => this.show(piece), true);

  override onShow() {
    this.slots.follow(this, EquipmentManager.EventDeviceStageUp, () =>
      celebrate(this, EnumSoundType.OccupationPromote),
    );
  }

  UpdateView() {
    this.slots.update();
  }

  private show(piece: EquipItemVo | null) {
    // No piece counts as not at the top, so the raising panel receives the null and shows its
    // notice for an empty part.
    const isAtTop = !!piece && piece.step >= EquipmentManager.EquipMaxStage;
    if (isAtTop) this.atTop.SetWearEquip(piece);
    else this.raising.SetWearEquip(piece);
    this.atTop.Show(isAtTop);
    this.raising.Show(!isAtTop);
  }
}
