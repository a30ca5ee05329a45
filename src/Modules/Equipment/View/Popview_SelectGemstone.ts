/*
 * Lists the bag's chips of one type above a minimum level, and asks the server to set the tapped
 * one into a slot. The static fields hold both halves of the job: type and level choose the list
 * in onShow, part and slot address the request in OnClickSet. The list is read once per showing,
 * and with no chips the window offers the way to the shop instead.
 */
import { bus, getInstance } from '../../../Common';
import type { List } from '../../../engine';
import { BaseItemRender, scriptOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { icons } from '../../Common/links/icons';
import { mainUi } from '../../MainUI/MainUiManager';
import { CommonItem } from '../../Package/View/CommonItem';
import { Tips } from '../../TipAlert/Tips';
import { equipment } from '../EquipmentManager';
import { EquipmentModel } from '../EquipmentModel';
import { equipmentEvents } from '../events';
import type { ChipStack } from '../rules/chips';
import { markEffect, writeChip } from './chipTexts';

type Cell = ui.Equipment.PopView_SelectGemstoneUI.ListGemstones;

/** The tab of the mall that sells them. */
const chipShop = 3;

/** The chips of the bag that a slot would gain by. Its opener sets the static fields. */
export class Popview_SelectGemstone extends ui.Equipment.PopView_SelectGemstoneUI {
  static stoneType = 0;
  /** Only chips above this level are listed. */
  static stoneMinLv = 0;
  static part = 0;
  static slotID = 0;

  declare ListGemstones: List<ChipStack, Cell>;

  override onInit() {
    BaseItemRender.setListHandler(this.ListGemstones, (cell, stack) => this.drawChip(cell, stack));
    this.BtnClose.on('click', this, this.close, [true]);
    this.BtnGoShop.on('click', this, this.goShopping);
  }

  override onShow() {
    // The window closes on the success event, not on the tap, so it stays open for another choice
    // if no success follows.
    bus().on(equipmentEvents.GemstoneSetSucc, this, this.close);
    const { stoneType, stoneMinLv } = Popview_SelectGemstone;
    // Turned round, so the last stack the manager returns is listed first.
    const stacks = equipment().GetGemstoneByTypeLv(stoneType, stoneMinLv).reverse();
    this.ListGemstones.array = stacks;
    this.BtnGoShop.visible = this.noChips.visible = stacks.length === 0;
  }

  private drawChip(cell: Cell, [id, count]: ChipStack) {
    const item = scriptOf(cell, () => {
      const made = cell.Item.addChild(new CommonItem(true, 0.8));
      // Reads the id from the item at the moment of the tap. A cell that has since been given
      // another chip therefore sends the one it now shows, not the one it was made with.
      cell.BtnSet.on('click', this, () => this.OnClickSet(made.typeId));
      return made;
    });
    item.setDataByTypeId(id, count);
    writeChip(id, cell.TxtNameLevel, cell.TxtAttr);
    markEffect(id, cell.imgAttr, cell.TxtAttr);
  }

  private OnClickSet(id: number) {
    const { part, slotID } = Popview_SelectGemstone;
    // The chip's row lists the parts it fits: with pos_id [1, 2], part 3 gets the tip and no
    // request. A chip without a row is refused in the same way.
    if (!equipment().GetGemstoneCfg(id)?.pos_id.includes(part)) Tips.ShowTip('该宝石不能镶嵌该部位');
    else getInstance(EquipmentModel).m_equip_gem_inlay_tos(part, id, slotID);
  }

  private goShopping() {
    this.close();
    mainUi().OnClickIcon(icons.Icon_Shop, [chipShop]);
  }
}
