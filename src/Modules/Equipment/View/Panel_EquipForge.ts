import { bus, getInstance } from '../../../Common';
import { type Label, type RichText, type Sprite, set } from '../../../engine';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { EnumSoundType, GoodsColor } from '../../Common/enums';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import { rowsOf } from '../../Config/rowsOf';
import type { Cost } from '../../Config/Tables';
import type { EquipItemVo } from '../../Package/EquipItemVo';
import { heldOf } from '../../Package/heldOf';
import { CommonItem } from '../../Package/View/CommonItem';
import { Tips } from '../../TipAlert/Tips';
import { equipment } from '../EquipmentManager';
import { EquipmentModel } from '../EquipmentModel';
import { equipmentEvents } from '../events';
import { countsFor, isGrade, type SuitGrade, suitTypeOf } from '../suitGrades';
import { affords, benchSlot, PartRack, PartSlot } from './PartSlot';
import { celebrate } from './workbench';

/** By `suit_id`, from 1. */
const suitNames = ['入门', '进阶', '发烧'];

/** The texts of a grade. */
const tones = { reached: '#23df54', ahead: '#abafc4' };

const held = ([, id]: Cost) => heldOf(id);
const isHeld = (cost: Cost) => held(cost) >= cost[2];
const isGoodEnough = ({ color }: EquipItemVo) => color >= GoodsColor.Orange;

/** What a suit brings and costs on a piece; null when it can't be forged there. */
function recipeOf(piece: EquipItemVo, suit: number): { grades: SuitGrade[]; costs: Cost[] } | null {
  const isMeant = (row: { step: number; suit_id: number }) => row.step === piece.step && row.suit_id === suit;
  const grades = rowsOf('equip_suit')
    .filter(isGrade)
    .filter(row => isMeant(row) && row.type === suitTypeOf(piece.pos));
  const costs = rowsOf('equip_suit_consume').find(row => isMeant(row) && row.pos_id === piece.pos)?.consume;
  return isGoodEnough(piece) && grades.length && costs ? { grades, costs } : null;
}

function gradeText({ number, attribute }: SuitGrade): string {
  const nameOf = (effect: number) => equipment().getAttrCfg(effect)?.name ?? '';
  return `[${number}]\n${attribute.map(([effect, value]) => `${nameOf(effect)}: ${value}\n`).join('')}`;
}

/** A part is forged for one suit after the other, whichever tab shows. */
function nextText(done: number): string {
  if (done === suitNames.length) return '该部位已打造至最高级套装';
  return `${done ? `已打造${suitNames[done - 1]}套装，` : ''}该部位接下来打造：${suitNames[done]}套装`;
}

class ForgeEquipItemRender extends BaseItemRender {
  private readonly item = this.nodeItem.addChildAt(new CommonItem(), 0);

  SetData(cost: Cost) {
    this.item.setDataByTypeId(cost[1]);
    const heldText = GameStringUtil.GetColorString(held(cost), isHeld(cost) ? '#00ff00' : '#ff0000', 24);
    this.nodeItem.findChild<RichText>('textNum').innerHTML = `${heldText}/${cost[2]}`;
  }
}

/** The page on which a part is forged for the suits of its stage. */
export class Panel_EquipForge extends ui.Equipment.Panel_EquipForgeUI {
  declare itemList: ListOf<ForgeEquipItemRender>;
  /** 0 for none. */
  private _selectPart = 0;
  private _selectSuitIndex = 1;
  private readonly rack = new PartRack(this.EquipSlots, part => this.OnClickEquipSlot(part), {
    waits: affords('CfgConsume'),
    badge: piece => (isGoodEnough(piece) ? '' : 'Equipment/suit_level_0.png'),
  });
  private readonly _selectEquipSlot = new PartSlot(this.SelectEquip, benchSlot());
  private readonly tabs = [this.SuitTab1, this.SuitTab2, this.SuitTab3];

  override onInit() {
    for (const [i, tab] of this.tabs.entries()) tab.on('click', this, this.OnSelectSuit, [i + 1]);
    this.BtnForgeSuit.on('click', this, this.OnEquipSuit);
    BaseItemRender.setListHandler(this.itemList, ForgeEquipItemRender);
  }

  override onShow() {
    bus().on(equipmentEvents.Forged, this, () => celebrate(this, EnumSoundType.OccupationPromote));
    // The price depends on the piece, and another one can be put on while the page lives.
    bus().on(CommonEnum.EventKey_RefreshEquipment, this, this.UpdateView);
    bus().on(CommonEnum.EventKey_PackageItem, this, this.updateSuitAttr);
    this.UpdateView();
  }

  UpdateView() {
    this.rack.update();
    this.SelectPart(this.rack.pieceOn(this._selectPart) ? this._selectPart : this.rack.firstWorn);
  }

  private SelectPart(part: number) {
    this._selectPart = part;
    this.rack.select(part);
    this._selectEquipSlot.SetData(this.rack.pieceOn(part));
    this.TxtPartName.text = part ? CommonEnum.equipmentPart2Str[part] : '无';
    this.OnSelectSuit(this._selectSuitIndex);
  }

  private OnSelectSuit(suit: number) {
    this._selectSuitIndex = suit;
    for (const [i, tab] of this.tabs.entries()) tab.findChild('btnBg').visible = i + 1 === suit;
    this.updateSuitAttr();
  }

  private updateSuitAttr() {
    const piece = this.rack.pieceOn(this._selectPart);
    const recipe = piece && recipeOf(piece, this._selectSuitIndex);
    this.NodeConsume.visible = !!recipe;
    this.NodeNoEquip.visible = !recipe;
    this.TxtNoEquip.text = piece ? '该设备不可打造' : '该部位未穿戴任何设备无法进行打造';
    if (!recipe) return;
    this.showGrades(recipe.grades);
    this.itemList.width = CommonItem.width * recipe.costs.length;
    this.itemList.array = recipe.costs;
    const done = equipment().forgeLevel(this._selectPart);
    this.TxtNextSuit.text = nextText(done);
    this.BtnForgeSuit.disabled = this._selectSuitIndex !== done + 1 || !recipe.costs.every(isHeld);
  }

  private showGrades(grades: SuitGrade[]) {
    for (const i of [0, 1, 2]) {
      const box = this.NodeConsume.findChild<Sprite>(`attrBg${i}`);
      box.visible = i < grades.length;
      if (!box.visible) continue;
      const isReached = this.countForged(grades[i]) >= grades[i].number;
      const color = isReached ? tones.reached : tones.ahead;
      set(box.findChild<Label>('equipAttr'), { text: gradeText(grades[i]), color });
      box.findChild('attrActive').visible = isReached;
    }
    const [{ suit_id, step, name }] = grades;
    const count = `${this.countForged(grades[0])}/${grades[grades.length - 1].number}`;
    this.suitName.text = `[${suitNames[suit_id - 1]}]${step}阶${name}(${count})`;
  }

  private countForged(grade: SuitGrade): number {
    const worn = [...this.rack.worn];
    return worn.filter(([part, { equip }]) => equip && countsFor(grade, part, equip, equipment().forgeLevel(part)))
      .length;
  }

  private OnClickEquipSlot(part: number) {
    if (this.rack.pieceOn(part)) this.SelectPart(part);
    else Tips.ShowTip('未穿戴装备的部位不可打造');
  }

  private OnEquipSuit() {
    getInstance(EquipmentModel).m_equip_suit_tos(this._selectPart);
  }
}
