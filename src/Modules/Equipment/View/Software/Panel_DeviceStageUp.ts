import { getInstance } from '../../../../Common';
import * as ui from '../../../../ui';
import { EnumSoundType } from '../../../Common/enums';
import { Global } from '../../../Common/Global';
import type { EquipItemVo } from '../../../Package/EquipItemVo';
import { Tips } from '../../../TipAlert/Tips';
import { EquipmentManager } from '../../EquipmentManager';
import { EquipmentModel } from '../../EquipmentModel';
import { celebrate } from '../workbench';
import { MaxPanel, RaisePanel } from './SoftwarePanel';
import { SoftwareSlots } from './SoftwareSlots';

const stageText = (piece: EquipItemVo | null) => (piece ? `设备${piece.step}阶` : '');

class StageUpUI extends RaisePanel {
  private readonly cost = this.costCell();

  OnClickStageUp() {
    const { wearEquip, targetEquip } = this;
    if (!wearEquip) return;
    if (targetEquip && Global.role_base.level < targetEquip.level) Tips.ShowTip('等级不足，不能进阶！');
    else getInstance(EquipmentModel).m_equip_upstep_tos(wearEquip.pos);
  }

  protected raised({ step, star }: EquipItemVo) {
    return { step: step + 1, star };
  }

  protected showRank(piece: EquipItemVo | null, side: 'Pre' | 'Next') {
    this.write(`NodeAttrs/Txt${side}`, stageText(piece));
  }

  protected showCost({ id }: EquipItemVo) {
    return this.cost.show(EquipmentManager.GetCfgDeviceStageUp(id)?.upstep_cost?.[0]);
  }
}

class StageUpMaxUI extends MaxPanel {
  override SetWearEquip(equip: EquipItemVo) {
    super.SetWearEquip(equip);
    this.write('NodeAttrs/TxtPre', stageText(equip));
  }
}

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
    const isAtTop = !!piece && piece.step >= EquipmentManager.EquipMaxStage;
    if (isAtTop) this.atTop.SetWearEquip(piece);
    else this.raising.SetWearEquip(piece);
    this.atTop.Show(isAtTop);
    this.raising.Show(!isAtTop);
  }
}
