import { bus } from '../../../Common';
import { views } from '../../../Core/View/UIManager';
import { type List, type Picture, set } from '../../../engine';
import { BaseItemRender, scriptOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { EnumSoundType } from '../../Common/enums';
import { showRules } from '../../Common/texts/showRules';
import { globalRow } from '../../Config/globalRow';
import { EnumBtnsViewType, EnumTipBtnType } from '../../Package/enums';
import { Tips } from '../../TipAlert/Tips';
import { equipment } from '../EquipmentManager';
import { equipmentEvents } from '../events';
import { hasUseFor } from '../rules/chips';
import { canImproveChips } from '../rules/redPoints';
import { EquipItem } from './EquipItem';
import { byChipType, GemstoneSlot } from './GemstoneSlot';
import { Popview_GemstoneLvUp } from './Popview_GemstoneLvUp';
import { Popview_SelectGemstone } from './Popview_SelectGemstone';
import { cheer } from './workbench';

type PartCell = ui.Equipment.Panel_NewEquipGemstoneUI.equipList;

const rulesRow = 341;
/** By the type of the chip. */
const markTones = ['purple', 'golden', 'green', 'blue'];

/** The page on which each part takes six chips. */
export class Panel_NewGemstone extends ui.Equipment.Panel_NewEquipGemstoneUI {
  declare equipList: List<number, PartCell>;

  /** 0 while nothing is worn. */
  private part = 0;
  private readonly _gemstoneSlots = this.GemstoneSlots.children.map(node => new GemstoneSlot(node));
  private readonly _equipSelect = this.EquipItem.addChild(
    set(new EquipItem(), { showTipType: EnumBtnsViewType.Equip_NoGot }),
  );

  override onInit() {
    this._gemstoneSlots.forEach((slot, i) => {
      slot.Bg.on('click', this, () => this.onTapSlot(i + 1));
    });
    this.ImgIntro.on('click', this, () => showRules(globalRow(rulesRow)?.global_string));
    BaseItemRender.setListHandler(this.equipList, (cell, part) => this.drawPart(cell, part));
  }

  override onShow() {
    bus().on(equipmentEvents.GemstoneChange, this, this.onChipsChanged);
    bus().on(CommonEnum.EventKey_PackageItem, this, this.UpdateView);
    this.UpdateView();
  }

  private UpdateView() {
    if (!equipment().getCurEquipByPart(this.part)) this.part = equipment().GetMinEquip();
    const piece = equipment().getCurEquipByPart(this.part);
    if (!piece) this.part = 0;
    this._equipSelect.SetEquip(piece);
    this._equipSelect.visible = !!piece;
    this.TxtPartName.text = piece ? CommonEnum.equipmentPart2Str[this.part] : '未穿戴';
    this.UpdateGemstoneSlot();
    this.equipList.array = equipment().allEquipParts;
  }

  private UpdateGemstoneSlot() {
    const info = equipment().GetPartGemstoneInfo(this.part);
    this._gemstoneSlots.forEach((slot, i) => {
      const lock = equipment().gemstoneSlotLocks[i + 1];
      const state = info?.GemstoneIDs[i + 1] ?? (lock?.IsUnLock ? 0 : -1);
      slot.SetStoneID(state, lock?.CfgSlot ?? null);
      slot.ShowRedPoint(!!info && hasUseFor(state, info.stoneType));
      this.traces.children[i].visible = state > 0;
    });
  }

  /** Celebrates a chip that is new in its socket. */
  private onChipsChanged() {
    const { part } = this;
    const before = this._gemstoneSlots.map(slot => slot.stoneID);
    this.UpdateView();
    const fresh = this._gemstoneSlots.find(({ stoneID }, i) => stoneID > 0 && stoneID !== before[i]);
    if (!fresh || part !== this.part) return;
    set(this.flash, { x: fresh.RootNode.x, y: fresh.RootNode.y });
    this.success.play(0, false);
    cheer(this.worker, EnumSoundType.OccupationPromote);
  }

  /** All eight cells show at once, so each always has the same part, and its tap needs to be set up only once. */
  private drawPart(cell: PartCell, part: number) {
    const item = scriptOf(cell, () => {
      cell.on('click', this, () => this.onTapPart(part));
      return cell.EquipItem.addChild(set(new EquipItem(), { tipBtnArgs: [EnumTipBtnType.Change] }));
    });
    const piece = equipment().getCurEquipByPart(part);
    item.SetEquip(piece);
    item.visible = !!piece;
    cell.defaultEquipment.skin = `EquipmentIcon/equip_icon_00${part}.png`;
    cell.defaultEquipment.visible = !piece;
    cell.TxtName.text = piece?.name ?? '未穿戴';
    cell.selectRect.visible = part === this.part;
    cell.ImgRedPoint.visible = !!piece && canImproveChips(part);
    const states = equipment().GetPartGemstoneInfo(part)?.GemstoneIDs ?? [];
    cell.Slots.children.forEach((mark, i) => {
      drawMark(mark.findChild<Picture>('Img'), states[i + 1] ?? -1);
    });
  }

  private onTapPart(part: number) {
    if (!equipment().getCurEquipByPart(part)) return Tips.ShowTip('未穿戴设备不能镶嵌');
    this.part = part;
    this.UpdateView();
  }

  private onTapSlot(slotID: number) {
    const { part } = this;
    const info = equipment().GetPartGemstoneInfo(part);
    if (!info) return Tips.ShowTip('未穿戴设备不能镶嵌芯片');
    const stoneID = info.GemstoneIDs[slotID];
    if (stoneID < 0) return Tips.ShowTip('槽位未解锁');
    if (stoneID === 0 || equipment().IsBagLvBigStoneLv(stoneID)) {
      const stoneMinLv = equipment().GetGemstoneCfg(stoneID)?.lv ?? 0;
      set(Popview_SelectGemstone, { stoneType: info.stoneType, stoneMinLv, part, slotID });
      views().popView(Popview_SelectGemstone);
    } else if (equipment().GetNextLvStoneId(stoneID)) {
      set(Popview_GemstoneLvUp, { stoneID, part, slotID });
      views().popView(Popview_GemstoneLvUp);
    } else Tips.ShowTip('芯片已最高级');
  }
}

function drawMark(mark: Picture, state: number) {
  const tone = byChipType(markTones, equipment().GetGemstoneCfg(state)?.type);
  mark.visible = state !== 0;
  mark.skin = state < 0 ? 'Common/icon_binding.png' : `Equipment/Jewel_tiny_${tone}.png`;
  mark.scaleX = mark.scaleY = state < 0 ? 0.6 : 1;
}
