/*
 * Shows a chip beside its next level, the bag's chips that count towards it and the money still
 * missing, and sends the request to raise it. The static fields name the chip, part and slot. Bus
 * events lead to readSlot, which takes the slot's present chip into stoneID and redraws; the
 * redraw also decides whether a tap must be confirmed. A tap goes through OnClickLvUp to raise,
 * which sends only part and slot, so the window changes when the success event arrives and not on
 * the tap.
 */
import { bus, getInstance } from '../../../Common';
import type { List } from '../../../engine';
import { BaseItemRender, scriptOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { GoodsType } from '../../Common/enums';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import { commonValue } from '../../Config/commonValue';
import type { equip_gem } from '../../Config/Tables';
import { CommonItem } from '../../Package/View/CommonItem';
import { Alert } from '../../TipAlert/Alert';
import { equipment } from '../EquipmentManager';
import { EquipmentModel } from '../EquipmentModel';
import { dearChipLevel } from '../enums';
import { equipmentEvents } from '../events';
import { type ChipStack, shortfall } from '../rules/chips';
import { markEffect, writeChip } from './chipTexts';

const captionRow = 158;

/** Raises the chip in a slot: the chips of the bag count first, money makes up the rest. Its opener sets the static fields. */
export class Popview_GemstoneLvUp extends ui.Equipment.PopView_GemstoneLvUpUI {
  static stoneID = 0;
  static part = 0;
  static slotID = 0;

  declare ListOwnGemstone: List<ChipStack, ui.Equipment.PopView_GemstoneLvUpUI.ListOwnGemstone>;
  private readonly cellPre = this.ItemPre.addChild(new CommonItem());
  private readonly cellNext = this.ItemNext.addChild(new CommonItem());
  /** What the player is asked before paying; null where nothing is. */
  private question: string | null = null;
  /** Since the window opened. The next level costs more, and the finger may still be on the button. */
  private hasRisen = false;

  override onInit() {
    this.TxtCanLvUp.text = commonValue(captionRow) ?? '';
    BaseItemRender.setListHandler(this.ListOwnGemstone, (cell, [id, count]) =>
      scriptOf(cell, () => cell.Item.addChild(new CommonItem(true, 0.8))).setDataByTypeId(id, count),
    );
    this.BtnClose.on('click', this, this.close, [true]);
    this.BtnStageUp.on('click', this, this.OnClickLvUp);
  }

  override onShow() {
    bus().on(equipmentEvents.GemstoneLvUpSucc, this, this.EventGemstoneLvUpSuccCB);
    bus().on(equipmentEvents.GemstoneChange, this, this.readSlot);
    bus().on(CommonEnum.EventKey_PackageItem, this, this.readSlot);
    this.living.play(0, true);
    // The first drawing relies on the stoneID set by the opener; only later events read it from
    // the slot.
    this.UpdateView();
  }

  private EventGemstoneLvUpSuccCB() {
    // Must be set before readSlot, because the redraw it starts reads this flag when deciding
    // whether to ask.
    this.hasRisen = true;
    this.success.play(0, false);
    this.readSlot();
  }

  private readSlot() {
    const { part, slotID } = Popview_GemstoneLvUp;
    // A slot without a chip, or a part without chip data, gives 0.
    Popview_GemstoneLvUp.stoneID = equipment().GetPartGemstoneInfo(part)?.GemstoneIDs[slotID] ?? 0;
    this.UpdateView();
  }

  private UpdateView() {
    const chip = equipment().GetGemstoneCfg(Popview_GemstoneLvUp.stoneID);
    const next = equipment().GetNextLvStoneId(Popview_GemstoneLvUp.stoneID);
    // There is nothing to raise without a known chip and a next level, so reaching the highest
    // level closes the window by itself.
    if (!chip || !next) return this.close();
    this.cellPre.setDataByTypeId(chip.id);
    this.cellNext.setDataByTypeId(next.id);
    writeChip(chip.id, this.TxtNamePre, this.TxtAttrPre);
    writeChip(next.id, this.TxtNameNext, this.TxtAttrNext);
    markEffect(chip.id, this.ImgAttrPre, this.TxtAttrPre);
    markEffect(chip.id, this.ImgAttrNext, this.TxtAttrNext);

    const stacks = equipment().GetGemstoneByTypeLv(chip.type, chip.lv, -1, true);
    this.ListOwnGemstone.array = stacks;
    this.noChips.visible = stacks.length === 0;
    this.showPrice(chip);
  }

  private showPrice(chip: equip_gem) {
    const missing = shortfall(chip);
    const currency = chip.price[0]?.[0] ?? GoodsType.BidDiamond;
    const amount = GameStringUtil.GetMoneyFormatZh(missing);
    CommonEnum.SetMoneyIcon(this.ImgMoney, currency);
    this.TxtMoney.text = amount;
    this.TxtLvUp.visible = this.TxtMoney.visible = this.ImgMoney.visible = missing > 0;
    // The button's own caption gives way to the price and its text, which are shown only when
    // money is missing.
    this.BtnStageUp.label = missing > 0 ? '' : '立即升级';
    const isDear = this.hasRisen || chip.lv >= dearChipLevel;
    // Asks only if money is due and the chip is dear or one has already risen in this window. A
    // first raise below dearChipLevel with 50 missing goes through at once; the following one asks
    // if anything is missing. With 0 missing there is no question at any level.
    this.question = missing > 0 && isDear ? questionFor(amount, currency) : null;
  }

  private OnClickLvUp() {
    // The id is held from the moment of the tap, so that raise can compare it with the slot's chip
    // when the answer comes.
    const { stoneID } = Popview_GemstoneLvUp;
    if (this.question) Alert.ShowAlert(this.question, () => this.raise(stoneID), '确认', null, '取消');
    else this.raise(stoneID);
  }

  /** A yes holds only for the chip whose price was named. */
  private raise(priced: number) {
    const { stoneID, part, slotID } = Popview_GemstoneLvUp;
    // The window may be gone, or an event may have changed stoneID, while the question was open.
    // If chip 101 was priced and the slot now holds 102, nothing is sent.
    if (this.destroyed || priced !== stoneID) return;
    getInstance(EquipmentModel).m_equip_gem_uplev_tos(part, slotID);
  }
}

const questionFor = (amount: string, currency: number) =>
  currency === GoodsType.Diamond
    ? `是否确认用${amount}钻石进行芯片升级`
    : `是否确认用${amount}绑钻进行芯片升级\n(绑钻不足时自动替换钻石消费)`;
