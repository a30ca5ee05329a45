/*
 * Provides the common base of the software pages' panels: cells, texts and attribute columns, then
 * one panel for a piece that can rise and one for a piece that can't. SetWearEquip is the entry to
 * both. In the raising panel it asks the subclass what stage and star come next, looks up the
 * matching piece, fills both sides and lets the subclass show the price, which decides whether the
 * button works.
 */
import { getInstance } from '../../../../Common';
import type { Button, Label, Sprite } from '../../../../engine';
import { CommonViewObj } from '../../../CardFight/CommonUse/CommonViewObj';
import { GameStringUtil } from '../../../Common/GameStringUtil';
import type { EquipItemVo } from '../../../Package/EquipItemVo';
import { EnumBtnsViewType } from '../../../Package/enums';
import { EquipmentManager } from '../../EquipmentManager';
import { CostCell } from '../CostCell';
import { EquipItem } from '../EquipItem';

/** A part of a software page that shows a worn piece. */
export abstract class SoftwarePanel extends CommonViewObj {
  /**
   * Null until the first SetWearEquip, and again when it is given no piece.
   */
  wearEquip: EquipItemVo | null = null;

  /**
   * Runs while fields are being initialised, so RootNode must already be set by the base
   * constructor.
   */
  protected cellIn(holder: string, scale = 0.8): EquipItem {
    const cell = Object.assign(new EquipItem(), { scaleX: scale, scaleY: scale });
    cell.showTipType = EnumBtnsViewType.Equip_NoGot;
    return this.RootNode.findChild<Sprite>(holder).addChild(cell);
  }

  protected write(path: string, text: string) {
    this.RootNode.findChild<Label>(path).text = text;
  }

  /** `side` ends the names of the two columns. */
  protected writeAttributes(piece: EquipItemVo | null, side: 'Pre' | 'Next' | '' = '') {
    // Lines that can't be read are dropped before names and values are split, which keeps the two
    // labels level row by row. A pair of Attack and 50 becomes "Attack" in one and "+50" in the
    // other; no piece empties both.
    const lines = (piece?.basicAttr ?? []).map(GameStringUtil.EffectToArrayData3).filter(line => line !== null);
    this.write(`NodeAttrs/txtName${side}`, lines.map(([name]) => `${name}\n`).join(''));
    this.write(`NodeAttrs/txtVal${side}`, lines.map(([, value]) => `+${value}\n`).join(''));
  }
}

/** The worn piece beside what it can become, with the price and the button. */
export abstract class RaisePanel extends SoftwarePanel {
  targetEquip: EquipItemVo | null = null;
  private readonly wornCell = this.cellIn('EquipWear');
  private readonly targetCell = this.cellIn('EquipTarget');
  private readonly button = this.RootNode.findChild<Button>('NodeConsume/BtnOK');

  constructor(node: Sprite) {
    super(node);
    // The handler looks up OnClickStageUp only on a tap, when the subclass is fully built. Its
    // fields do not exist yet while this constructor runs.
    this.button.on('click', node, () => this.OnClickStageUp());
  }

  abstract OnClickStageUp(): void;
  /** The stage and star of what a piece becomes. */
  protected abstract raised(piece: EquipItemVo): Pick<EquipItemVo, 'step' | 'star'>;
  protected abstract showRank(piece: EquipItemVo | null, side: 'Pre' | 'Next'): void;
  /** Says whether it can be paid. */
  protected abstract showCost(piece: EquipItemVo): boolean;

  ChangeNoEquip(isNoEquip: boolean) {
    for (const name of ['NodeAttrs', 'NodeConsume']) this.RootNode.findChild(name).visible = !isNoEquip;
    this.RootNode.findChild('TxtNoEquip').visible = isNoEquip;
  }

  SetWearEquip(equip: EquipItemVo | null) {
    // Has to come before showSide, which reads wearEquip to decide whether a cell is visible.
    this.wearEquip = equip;
    this.targetEquip = equip && this.targetOf(equip);
    this.showSide(equip, 'Pre', this.wornCell);
    this.showSide(this.targetEquip, 'Next', this.targetCell);
    // With no piece showCost is not called, so the old price stays in its nodes; ChangeNoEquip
    // then hides them.
    this.button.disabled = !equip || !this.showCost(equip);
    this.ChangeNoEquip(!equip);
  }

  protected costCell(place?: string): CostCell {
    return new CostCell(this.RootNode.findChild('NodeConsume'), place);
  }

  private targetOf(piece: EquipItemVo): EquipItemVo | null {
    const { step, star } = this.raised(piece);
    // Takes the first match for the same colour, sex and part at the raised stage and star, or
    // null if there is none.
    return (
      getInstance(EquipmentManager).GetComposeTargetEquipAll(piece.color, step, piece.sex, star, piece.pos)[0] ?? null
    );
  }

  private showSide(piece: EquipItemVo | null, side: 'Pre' | 'Next', cell: EquipItem) {
    cell.SetEquip(piece);
    // Depends on the worn piece, not on the one drawn, so the target's cell stays visible, though
    // empty, when no target is found.
    cell.visible = !!this.wearEquip;
    this.writeAttributes(piece, side);
    this.showRank(piece, side);
  }
}

/** A piece that can't rise. */
export class MaxPanel extends SoftwarePanel {
  private readonly cell = this.cellIn('EquipTarget');

  /**
   * Takes no null: the pages send an empty part to the raising panel instead.
   */
  SetWearEquip(equip: EquipItemVo) {
    this.wearEquip = equip;
    this.cell.SetEquip(equip);
    this.writeAttributes(equip);
  }
}
