import { bus, getInstance, sum } from '../../../Common';
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { type Label, type Picture, type RichText, type Sprite, set } from '../../../engine';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { EnumSoundType } from '../../Common/enums';
import { Global } from '../../Common/Global';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import { globalRow } from '../../Config/globalRow';
import { rowsOf } from '../../Config/rowsOf';
import type { EquipItemVo } from '../../Package/EquipItemVo';
import { heldOf } from '../../Package/heldOf';
import { Tips } from '../../TipAlert/Tips';
import { EquipmentManager, equipment } from '../EquipmentManager';
import { EquipmentModel } from '../EquipmentModel';
import { equipmentEvents } from '../events';
import { amountWithin, freshRows, fullValue, linesOf, mostLocks } from '../freshValues';
import { rangeOfLine, topAttribute, topScore, valuesOn } from '../rules/refreshing';
import { CostCell } from './CostCell';
import { affords, PartRack } from './PartSlot';
import { celebrate } from './workbench';

const lines = [1, 2, 3, 4, 5];

const usableLines = ({ star }: EquipItemVo): number => globalRow(freshRows.linesByStar)?.global_any[0][star] ?? 0;
const valuesOf = (piece: EquipItemVo | null) => (piece ? valuesOn(piece.pos) : []);

/** The attribute and the range of a line; null when it has none. */
function textsOf(piece: EquipItemVo, line: number): [info: string, range: string] | null {
  const value = valuesOf(piece)[line - 1];
  const range = rangeOfLine(piece, line);
  if (value === undefined || line > usableLines(piece) || !range) return null;
  const band = rowsOf('polish').find(({ polish_interval: [low, high] }) => low < value && value < high);
  const name = equipment().getAttrCfg(range[0])?.name ?? '';
  const percent = ((100 * value) / fullValue).toFixed(2);
  const info = `${name}：&nbsp;${amountWithin(range, value)}${'&nbsp;'.repeat(5)}(${percent}%)`;
  return [GameStringUtil.GetColorString(info, band?.color_value ?? '#ffffff', 28), `(范围${range[1]}-${range[2]})`];
}

/** Empty for a part whose lines can't reach the score at any star. */
function topAttributeText({ pos, star }: EquipItemVo): string {
  const [effect = 0, value = 0] = topAttribute(pos) ?? [];
  const name = equipment().getAttrCfg(effect)?.name;
  const score = topScore();
  const linesByStar: number[] = globalRow(freshRows.linesByStar)?.global_any[0] ?? [];
  const firstStar = linesByStar.findIndex((_, one) => linesOf(pos, one, linesByStar) * fullValue >= score);
  if (!name || firstStar < 0) return '';
  return `极品属性：${name} +${value}（总评分达到${score}生效${star < firstStar ? `，${firstStar}星起可达` : ''}）`;
}

/** The page on which the extra attributes of a part are drawn anew. */
export class Panel_EquipmentFresh extends ui.Equipment.Panel_EquipmentFreshUI {
  /** 0 for none. */
  private _selectPart = 0;
  private readonly lockedLines = new Set<number>();
  /** Whether the player lets diamonds pay for the locks where goods are too few. */
  private _lockUseDiamond = false;
  private readonly rack = new PartRack(this.EquipSlots, part => this.OnClickEquipSlot(part), {
    waits: affords('CfgConsume'),
  });
  private readonly cost = new CostCell(this.NodeConsume);

  override onInit() {
    for (const line of lines)
      this.boxOf(line).findChild<Sprite>('attrLock').on('click', this, this.OnClickLock, [line]);
    this.NodeConsume.findChild<Sprite>('attrLock').on('click', this, this.OnClickLockUseDiamond);
    this.BtnFresh.on('click', this, this.OnFreshEquip);
  }

  override onShow() {
    bus().on(equipmentEvents.Refreshed, this, () => celebrate(this, EnumSoundType.PropTrainCard));
    bus().on(EquipmentManager.EventEquipFreshChange, this, this.UpdateView);
    bus().on(CommonEnum.EventKey_RefreshEquipment, this, this.UpdateView);
    bus().on(CommonEnum.EventKey_PackageItem, this, this.updateConsumeItem);
    bus().on(CommonEnum.EventKey_MoneyUpdt, this, this.updateConsumeItem);
    this.UpdateView();
  }

  /** The chosen part and its locks stay while something is worn there. */
  UpdateView() {
    this.rack.update();
    this.SelectPart(this.rack.pieceOn(this._selectPart) ? this._selectPart : this.rack.firstWorn);
  }

  private SelectPart(part: number) {
    if (part !== this._selectPart) this.clearSelect();
    this._selectPart = part;
    this.rack.select(part);
    this.NodeNoEquip.visible = !part;
    this.NodeAttrs.visible = this.NodeConsume.visible = !!part;
    this.updateAttrInfo(this.rack.pieceOn(part));
    this.updateConsumeItem();
  }

  private clearSelect() {
    this.lockedLines.clear();
    this._lockUseDiamond = false;
  }

  private boxOf(line: number) {
    return this.NodeAttrs.findChild<Sprite>(`attrBox${line}`);
  }

  private updateAttrInfo(piece: EquipItemVo | null) {
    for (const line of lines) {
      const box = this.boxOf(line);
      const [info, range] = (piece && textsOf(piece, line)) ?? ['', ''];
      box.findChild<RichText>('attrInfo').innerHTML = info;
      box.findChild<Label>('attrRange').text = range;
      const awaitsValue = !!piece && line <= Math.min(usableLines(piece), piece.ext_attrs.length);
      box.findChild<Label>('vacant').text = info || !piece ? '' : awaitsValue ? '洗炼后激活' : '未开启';
    }
    this.maxAttrInfo.text = piece ? topAttributeText(piece) : '';
    this.attrScore.text = sum(valuesOf(piece));
    loadPicture(this.washed, piece?.icon ?? '');
  }

  private showLocks() {
    for (const line of lines) {
      const isLocked = this.lockedLines.has(line);
      const skin = isLocked ? 'Common/common2_027.png' : 'Common/common2_026.png';
      set(this.boxOf(line).findChild<Picture>('attrLock'), { skin, alpha: isLocked ? 1 : 0.55 });
      this.boxOf(line).findChild('lockedMark').visible = isLocked;
    }
    this.NodeConsume.findChild('attrLock/agreed').visible = this._lockUseDiamond;
  }

  /** Locks cost more goods. Where those are too few, they cost diamonds, if the player allows it. */
  private updateConsumeItem() {
    this.showLocks();
    const [plain, locked] = [globalRow(freshRows.price), globalRow(freshRows.price + this.lockedLines.size)];
    const [, lockingGoods, lockingCount] = locked?.global_any[0] ?? [];
    const usesDiamonds = this._lockUseDiamond && heldOf(lockingGoods) < lockingCount;
    const [goods, money] = usesDiamonds ? [plain, locked] : [locked, plain];
    const diamonds = money?.global_number ?? 0;
    this.useNum.text = `${diamonds}锁定`;
    this.BtnFresh.disabled =
      !this.cost.show(goods?.global_any[0]) || !money || Global.role_attr.diamond_white < diamonds;
  }

  private OnClickEquipSlot(part: number) {
    if (this.rack.pieceOn(part)) this.SelectPart(part);
    else Tips.ShowTip('未穿戴设备的部位不可洗炼');
  }

  private OnClickLock(line: number) {
    if (!this._selectPart) return;
    if (!this.lockedLines.delete(line) && this.lockedLines.size < mostLocks) this.lockedLines.add(line);
    this.updateConsumeItem();
  }

  private OnClickLockUseDiamond() {
    this._lockUseDiamond = !this._lockUseDiamond;
    this.updateConsumeItem();
  }

  private OnFreshEquip() {
    const locks = lines.filter(line => this.lockedLines.has(line));
    getInstance(EquipmentModel).m_equip_fresh_tos(this._selectPart, locks);
  }
}
