/** The parts of the two software pages. They share a file with their bases, which lie in a circle of imports. */

import { getInstance } from '../../../../Common';
import { type Button, type Label, type Sprite, set } from '../../../../engine';
import { CommonViewObj } from '../../../CardFight/CommonUse/CommonViewObj';
import { CommonEnum } from '../../../Common/CommonEnum';
import { GoodsType } from '../../../Common/enums';
import { GameStringUtil } from '../../../Common/texts/GameStringUtil';
import { commonValue } from '../../../Config/commonValue';
import type { Cost } from '../../../Config/Tables';
import type { EquipItemVo } from '../../../Package/EquipItemVo';
import { EnumBtnsViewType } from '../../../Package/enums';
import { bag } from '../../../Package/PackageManager';
import { Tips } from '../../../TipAlert/Tips';
import { EquipmentManager, equipment } from '../../EquipmentManager';
import { EquipmentModel } from '../../EquipmentModel';
import { isTooEarly } from '../../rules/wearing';
import { CostCell } from '../CostCell';
import { EquipItem } from '../EquipItem';

/** What is bound is spent first, and binds the software that it goes into. */
function binds([type, id]: Cost): boolean {
  if (type !== GoodsType.Equip) return bag().GetPackGoodsNumByTypeIdBind(id, true) > 0;
  const isBoundCopy = (piece: EquipItemVo) =>
    piece.id === id && piece.isBind && !equipment().checkEquipIsUsed(piece.equipId);
  return equipment().getEquipmentByFilter(isBoundCopy).length > 0;
}

/** A part of a software page that shows a worn piece. */
abstract class SoftwarePanel extends CommonViewObj {
  wearEquip: EquipItemVo | null = null;

  protected cellIn(holder: string, scale = 0.8): EquipItem {
    const cell = set(new EquipItem(), { scaleX: scale, scaleY: scale });
    cell.showTipType = EnumBtnsViewType.Equip_NoGot;
    return this.RootNode.findChild<Sprite>(holder).addChild(cell);
  }

  protected write(path: string, text: string) {
    this.RootNode.findChild<Label>(path).text = text;
  }

  /** `side` ends the names of the two columns. */
  protected writeAttributes(piece: EquipItemVo | null, side: 'Pre' | 'Next' | '' = '') {
    const lines = (piece?.basicAttr ?? []).map(GameStringUtil.EffectToArrayData3).filter(line => line !== null);
    this.write(`NodeAttrs/txtName${side}`, lines.map(([name]) => `${name}\n`).join(''));
    this.write(`NodeAttrs/txtVal${side}`, lines.map(([, value]) => `+${value}\n`).join(''));
  }
}

/** The worn piece beside what it can become, with the price and the button. */
abstract class RaisePanel extends SoftwarePanel {
  targetEquip: EquipItemVo | null = null;
  private readonly wornCell = this.cellIn('EquipWear');
  private readonly targetCell = this.cellIn('EquipTarget');
  private readonly button = this.RootNode.findChild<Button>('NodeConsume/BtnOK');

  constructor(node: Sprite) {
    super(node);
    this.button.on('click', node, () => this.OnClickStageUp());
  }

  /** One for each price. */
  protected abstract readonly costs: CostCell[];

  abstract OnClickStageUp(): void;
  /** The stage and star of what a piece becomes. */
  protected abstract raised(piece: EquipItemVo): Pick<EquipItemVo, 'step' | 'star'>;
  protected abstract showRank(piece: EquipItemVo | null, side: 'Pre' | 'Next'): void;
  protected abstract pricesOf(piece: EquipItemVo): (Cost | undefined)[];

  ChangeNoEquip(isNoEquip: boolean) {
    for (const name of ['NodeAttrs', 'NodeConsume']) this.RootNode.findChild(name).visible = !isNoEquip;
    this.RootNode.findChild('TxtNoEquip').visible = isNoEquip;
  }

  SetWearEquip(equip: EquipItemVo | null) {
    this.wearEquip = equip;
    this.targetEquip = equip && this.targetOf(equip);
    this.showSide(equip, 'Pre', this.wornCell);
    this.showSide(this.targetEquip, 'Next', this.targetCell);
    this.ChangeNoEquip(!equip);
    if (equip) this.showPrices(equip);
  }

  private showPrices(piece: EquipItemVo) {
    const prices = this.pricesOf(piece);
    const paid = prices.map((price, i) => this.costs[i].show(price));
    this.button.disabled = paid.includes(false);
    this.button.gray ||= !!this.targetEquip && isTooEarly(this.targetEquip);
    this.RootNode.findChild('NodeConsume/boundNote').visible =
      !piece.isBind && prices.some(price => price && binds(price));
  }

  protected costCell(place?: string): CostCell {
    return new CostCell(this.RootNode.findChild('NodeConsume'), place);
  }

  private targetOf(piece: EquipItemVo): EquipItemVo | null {
    const { step, star } = this.raised(piece);
    return equipment().GetComposeTargetEquipAll(piece.color, step, piece.sex, star, piece.pos)[0] ?? null;
  }

  private showSide(piece: EquipItemVo | null, side: 'Pre' | 'Next', cell: EquipItem) {
    cell.SetEquip(piece);
    cell.visible = !!this.wearEquip;
    this.writeAttributes(piece, side);
    this.showRank(piece, side);
  }
}

/** A piece that can't rise. */
class MaxPanel extends SoftwarePanel {
  private readonly cell = this.cellIn('EquipTarget');

  SetWearEquip(equip: EquipItemVo) {
    this.wearEquip = equip;
    this.cell.SetEquip(equip);
    this.writeAttributes(equip);
  }
}

export class StageEquipUI extends SoftwarePanel {
  private readonly cell = this.cellIn('EquipItem', 1);

  SetWearEquip(equip: EquipItemVo | null) {
    this.wearEquip = equip;
    this.cell.SetEquip(equip);
    this.cell.visible = !!equip;
    this.write('TxtName', equip ? CommonEnum.equipmentPart2Str[equip.pos] : '');
    this.write('TxtWear', equip ? '已穿戴' : '未穿戴');
    this.RootNode.findChild<Label>('TxtWear').color = equip ? '#fff371' : '#afc3db';
  }

  setSelect(value: boolean) {
    this.RootNode.findChild('selectRect').visible = value;
  }
}

// Stages

const stageText = (piece: EquipItemVo | null) => (piece ? `设备${piece.step}阶` : '');

export class StageUpUI extends RaisePanel {
  protected readonly costs = [this.costCell()];

  OnClickStageUp() {
    const { wearEquip, targetEquip } = this;
    if (!wearEquip) return;
    if (targetEquip && isTooEarly(targetEquip)) Tips.ShowTip('等级不足，不能进阶！');
    else getInstance(EquipmentModel).m_equip_upstep_tos(wearEquip.pos);
  }

  protected raised({ step, star }: EquipItemVo) {
    return { step: step + 1, star };
  }

  protected showRank(piece: EquipItemVo | null, side: 'Pre' | 'Next') {
    this.write(`NodeAttrs/Txt${side}`, stageText(piece));
  }

  protected pricesOf({ id }: EquipItemVo) {
    return [EquipmentManager.GetCfgDeviceStageUp(id)?.upstep_cost?.[0]];
  }
}

export class StageUpMaxUI extends MaxPanel {
  override SetWearEquip(equip: EquipItemVo) {
    super.SetWearEquip(equip);
    this.write('NodeAttrs/TxtPre', stageText(equip));
  }
}

// Stars

export enum PieceState {
  NotWorn,
  CanRise,
  AtTop,
  NotEligible,
}

/** The row of `Common` that says which pieces can rise. */
const eligibleRow = 171;

const extrasText = (piece: EquipItemVo | null) => (piece ? `${piece.star}条附加属性` : '');

class StarView extends CommonViewObj {
  set Star(count: number) {
    for (const n of [1, 2, 3]) this.RootNode.findChild(`ImgStar${n}`).visible = n <= count;
  }
}

export class StarUpUI extends RaisePanel {
  protected readonly costs = [this.costCell('1'), this.costCell('2')];
  private readonly stars = {
    Pre: new StarView(this.RootNode.findChild('NodeAttrs/StarPre')),
    Next: new StarView(this.RootNode.findChild('NodeAttrs/StarNext')),
  };

  OnClickStageUp() {
    const { wearEquip } = this;
    const copies = wearEquip && this.pricesOf(wearEquip).find(price => price?.[0] === GoodsType.Equip);
    if (!copies) return;
    const [, id, count] = copies;
    if (equipment().GetEquipIDByTypeIDWithCount(id, false, count).length < count) return;
    getInstance(EquipmentModel).m_equip_upstar_tos(wearEquip.pos);
  }

  protected raised({ step, star }: EquipItemVo) {
    return { step, star: star + 1 };
  }

  protected showRank(piece: EquipItemVo | null, side: 'Pre' | 'Next') {
    this.stars[side].Star = piece?.star ?? 0;
    this.write(`NodeAttrs/txtExtAttr${side}`, extrasText(piece));
  }

  protected pricesOf({ id }: EquipItemVo) {
    const row = EquipmentManager.GetCfgDeviceStarUp(id);
    return [row?.upstar_metas?.[0], row?.upstar_cost?.[0]];
  }
}

export class StarUpMaxUI extends MaxPanel {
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
