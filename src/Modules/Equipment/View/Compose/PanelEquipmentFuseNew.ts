import { bus, getInstance } from '../../../../Common';
import { views } from '../../../../Core/View/UIManager';
import { pointer, set } from '../../../../engine';
import * as ui from '../../../../ui';
import { Animator } from '../../../Animation/Animator';
import { RandomCountInRange } from '../../../CardFight/CommonUse/RandomCountInRange';
import { CommonEnum } from '../../../Common/CommonEnum';
import { EnumSoundType } from '../../../Common/enums';
import type { EquipItemVo } from '../../../Package/EquipItemVo';
import { Tips } from '../../../TipAlert/Tips';
import { equipment } from '../../EquipmentManager';
import { EquipmentModel } from '../../EquipmentModel';
import { equipmentEvents } from '../../events';
import { gainOf } from '../../rules/wearing';
import { celebrate } from '../workbench';
import type { ComposeConds } from './conditions';
import { EquipItemSlot, SlotState } from './EquipItemSlot';
import { MsgUI_Introduction } from './MsgUI_Introduction';
import { describeMaterial, isAtHand, isMaterialFor } from './materials';
import { PanelEquipmentSelect } from './PanelEquipmentSelect';
import { Popview_NewEquipComposeSelect } from './Popview_NewEquipComposeSelect';

/** The row of `Animation`. */
const composeEffect = 212;

/** The page on which several pieces become one red piece. A tip or the target pop-up sets the statics first. */
export class PanelEquipmentFuseNew extends ui.Equipment.Panel_EquipmentFuseNewUI {
  static readonly ComposeEquipSlotID = 5;
  static readonly EventEquipCompose = equipmentEvents.EquipCompose;

  static EquipConds: ComposeConds = [];
  static ComposeTargetEquip: EquipItemVo | null = null;
  /** The piece that goes in as the first material. */
  static EquipID: number | null = null;

  private _targetEquipConds: ComposeConds = [];
  private _composeEquip: EquipItemVo | null = null;
  private _composeMatCount = 0;
  /** The material list works on this very array, so it is never replaced. */
  private readonly _selectedIds: number[] = [];
  private readonly _composeFx = this.addChild(set(new Animator(), { x: -19, y: 35, scaleX: 3, scaleY: 3 }));
  private readonly _equipItems = this.ItemNode.children.map((node, index) =>
    index === PanelEquipmentFuseNew.ComposeEquipSlotID
      ? new EquipItemSlot(node, true, () => this.chooseTarget())
      : new EquipItemSlot(node, false, () => this.chooseMaterials()),
  );
  private readonly materialSlots = this._equipItems.slice(0, PanelEquipmentFuseNew.ComposeEquipSlotID);

  override onInit() {
    this.BtnCompose.on('click', this, this.OnComposeBtn);
    this.BtnAutoAdd.on('click', this, this.OnAutoAddClick);
    this.BtnIntro.on('click', this, () => views().showMessageUI(MsgUI_Introduction));
    this._composeFx.on('complete', this, this.HideComposeFx);
    this.BtnClose.on('click', this, () => equipment().equipView?.closePage());
  }

  override onShow() {
    bus().on(equipmentEvents.EquipCompose, this, this.onComposed);
    bus().on(equipmentEvents.ComposeSelectEnd, this, this.onTargetChosen);
    bus().on(CommonEnum.EventKey_RefreshEquipment, this, this.UpdateEquips);
    this.UpdateView();
  }

  override onDispose() {
    for (const slot of this._equipItems) slot.endPress();
    set(PanelEquipmentFuseNew, { EquipConds: [], ComposeTargetEquip: null, EquipID: null });
  }

  UpdateView() {
    const { EquipConds, ComposeTargetEquip, EquipID } = PanelEquipmentFuseNew;
    this._targetEquipConds = [...EquipConds];
    this._selectedIds.length = 0;
    if (EquipID) this._selectedIds.push(EquipID);
    this.setTarget(ComposeTargetEquip);
  }

  private setTarget(target: EquipItemVo | null) {
    this._composeEquip = target;
    this._composeMatCount = (target && equipment().GetEquipComposeCfg(target.step)?.matCount) ?? 0;
    this._equipItems[PanelEquipmentFuseNew.ComposeEquipSlotID].SetData(target);
    for (const [i, slot] of this.materialSlots.entries()) {
      slot.State = i < this._composeMatCount ? SlotState.Open : SlotState.Locked;
    }
    this.BtnAutoAdd.disabled = !target;
    this.targetName.text = target?.name ?? '选择合成目标';
    this.UpdateEquips();
  }

  /** A piece that has gone meanwhile, or was put on where the target won't replace it, frees its place. */
  private UpdateEquips() {
    const chosen = this._selectedIds
      .flatMap(id => equipment().getEquipById(id) ?? [])
      .filter(piece => isAtHand(piece, this._composeEquip?.pos));
    this._selectedIds.splice(0, Infinity, ...chosen.map(piece => piece.equipId));
    for (const [i, slot] of this.materialSlots.entries()) {
      slot.SetData(chosen[i] ?? null);
      this.feeds.children[i].visible = i < chosen.length;
    }
    const needed = this._composeMatCount;
    this.BtnCompose.disabled = chosen.length < needed || (!!this._composeEquip && !needed);
    this.recipe.text = needed ? `放入${describeMaterial(this._targetEquipConds)}` : '点击上方的核心，选择目标';
    this.boundNote.visible = chosen.some(piece => piece.isBind);
    this.tally.text = needed ? `${chosen.length}/${needed}` : '-';
  }

  private chooseTarget() {
    pointer.leadAway();
    Popview_NewEquipComposeSelect.EquipConds = [...this._targetEquipConds];
    views().popView(Popview_NewEquipComposeSelect);
  }

  private onTargetChosen() {
    PanelEquipmentFuseNew.EquipID = null;
    this.UpdateView();
  }

  private chooseMaterials() {
    const filterFunc = (piece: EquipItemVo) => isMaterialFor(this._targetEquipConds, piece, this._composeEquip?.pos);
    const redraw = () => this.destroyed || this.UpdateEquips();
    views().popView(PanelEquipmentSelect, [filterFunc, redraw, this._selectedIds, this._composeMatCount]);
  }

  private OnAutoAddClick() {
    const free = this._composeMatCount - this._selectedIds.length;
    if (free <= 0) return;
    const candidates = equipment().getEquipmentByFilter(
      piece => isMaterialFor(this._targetEquipConds, piece) && !this._selectedIds.includes(piece.equipId),
    );
    if (!candidates.length) Tips.ShowTip('没有合成所需设备');
    const byGain = candidates
      .filter(piece => piece.pos !== this._composeEquip?.pos && gainOf(piece) > 0)
      .sort((a, b) => gainOf(a) - gainOf(b));
    // The best for each part, except where the target will be worn.
    const wanted = new Set(new Map(byGain.map(piece => [piece.pos, piece])).values());
    // Any of them, but what can still be sold goes last, and what the player would rather wear after that.
    const inOrder = RandomCountInRange(candidates.length, candidates.length)
      .map(i => candidates[i])
      .sort((a, b) => Number(wanted.has(a)) - Number(wanted.has(b)) || Number(b.isBind) - Number(a.isBind));
    this._selectedIds.push(...inOrder.slice(0, free).map(({ equipId }) => equipId));
    this.UpdateEquips();
  }

  private OnComposeBtn() {
    const model = getInstance(EquipmentModel);
    const target = this._composeEquip;
    // What was just composed becomes the next target when it comes.
    if (!target) return model.isComposing || this.chooseTarget();
    if (!model.compoundEquipmentTos(target.id, [...this._selectedIds])) return;
    this._selectedIds.length = 0;
    this.setTarget(null);
  }

  private onComposed(succ: boolean, made: EquipItemVo | null) {
    if (!succ) return;
    this.ShowCoposeFx();
    celebrate(this, EnumSoundType.StageWin);
    // The answer was late, and the player is at the next piece already, or has opened the page anew.
    if (this._composeEquip || !this._targetEquipConds.length) return;
    PanelEquipmentFuseNew.ComposeTargetEquip = made;
    this.setTarget(made);
  }

  private ShowCoposeFx() {
    this._composeFx.visible = true;
    Tips.standAsideFor(this._composeFx);
    this._composeFx.showActionById(composeEffect, false);
  }

  private HideComposeFx() {
    this._composeFx.visible = false;
  }
}
