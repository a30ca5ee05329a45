import { getInstance } from '../../../../Common';
import type { Sprite } from '../../../../engine';
import * as ui from '../../../../ui';
import { CommonViewObj } from '../../../CardFight/CommonUse/CommonViewObj';
import { EnumSoundType, GoodsColor, GoodsType } from '../../../Common/enums';
import { commonValue } from '../../../Config/commonValue';
import type { Cost } from '../../../Config/Tables';
import type { EquipItemVo } from '../../../Package/EquipItemVo';
import { EquipmentManager } from '../../EquipmentManager';
import { EquipmentModel } from '../../EquipmentModel';
import { celebrate } from '../workbench';
import { MaxPanel, RaisePanel } from './SoftwarePanel';
import { SoftwareSlots } from './SoftwareSlots';

enum PieceState {
  NotWorn,
  CanRise,
  AtTop,
  NotEligible,
}

/** The row of `Common` that says which pieces can rise. */
const eligibleRow = 171;

function stateOf(piece: EquipItemVo | null): PieceState {
  if (!piece) return PieceState.NotWorn;
  if (piece.star >= EquipmentManager.EquipMaxStar) return PieceState.AtTop;
  return piece.color >= GoodsColor.Red && piece.star >= 1 ? PieceState.CanRise : PieceState.NotEligible;
}

const extrasText = (piece: EquipItemVo | null) => (piece ? `${piece.star}条附加属性` : '');

class StarView extends CommonViewObj {
  set Star(count: number) {
    for (const n of [1, 2, 3]) this.RootNode.findChild(`ImgStar${n}`).visible = n <= count;
  }
}

class StarUpUI extends RaisePanel {
  private readonly costs = [this.costCell('1'), this.costCell('2')];
  private readonly stars = {
    Pre: new StarView(this.RootNode.findChild('NodeAttrs/StarPre')),
    Next: new StarView(this.RootNode.findChild('NodeAttrs/StarNext')),
  };
  /** The material that is itself equipment. */
  private spares?: Cost;

  OnClickStageUp() {
    const { wearEquip, spares } = this;
    if (!wearEquip || !spares) return;
    const [, id, count] = spares;
    if (getInstance(EquipmentManager).GetEquipIDByTypeIDWithCount(id, false, count).length < count) return;
    getInstance(EquipmentModel).m_equip_upstar_tos(wearEquip.pos);
  }

  protected raised({ step, star }: EquipItemVo) {
    return { step, star: star + 1 };
  }

  protected showRank(piece: EquipItemVo | null, side: 'Pre' | 'Next') {
    this.stars[side].Star = piece?.star ?? 0;
    this.write(`NodeAttrs/txtExtAttr${side}`, extrasText(piece));
  }

  protected showCost({ id }: EquipItemVo) {
    const row = EquipmentManager.GetCfgDeviceStarUp(id);
    const materials = [row?.upstar_metas?.[0], row?.upstar_cost?.[0]];
    this.spares = materials.findLast(cost => cost?.[0] === GoodsType.Equip);
    return !this.costs.map((cell, i) => cell.show(materials[i])).includes(false);
  }
}

class StarUpMaxUI extends MaxPanel {
  private readonly stars = new StarView(this.RootNode.findChild('NodeAttrs/StarPre'));

  constructor(node: Sprite) {
    super(node);
    this.write('TxtEquipTip', String(commonValue(eligibleRow) ?? ''));
  }

  override SetWearEquip(equip: EquipItemVo) {
    super.SetWearEquip(equip);
    this.stars.Star = equip.star;
    this.write('NodeAttrs/txtExtAttr', extrasText(equip));
  }

  ChangeState(state: PieceState) {
    this.RootNode.findChild('ImgStarMax').visible = state <= PieceState.AtTop;
    this.RootNode.findChild('TxtEquipTip').visible = state > PieceState.AtTop;
  }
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
      this.atTop.ChangeState(state);
    } else this.raising.SetWearEquip(piece);
    this.atTop.Show(stays);
    this.raising.Show(!stays);
  }
}
