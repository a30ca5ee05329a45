/*
 * Shows the contest's offers of the current loop with price, number owned and the player's medals.
 * `UpdateView` turns the offered ids into configured rows, and the list has `drawOffer` fill a
 * cell for each. The box for opening the shop after a fight mirrors a flag of the contest, which
 * outlives this view.
 */
import { bus, tell } from '../../../Common';
import type { Box, Button, Label, List } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { GoodsType } from '../../Common/enums';
import { Global } from '../../Common/Global';
import { showRulesOf } from '../../Common/texts/showRules';
import type { BusyComp_Items } from '../../Config/Tables';
import { CheckBtn } from '../../Order/View/CheckBtn';
import { tellClosed } from '../../TipAlert/tellClosed';
import { BusyCompetitionManager, contest } from '../BusyCompetitionManager';
import { itemRow, showItemIcon } from './fight/items';

/**
 * An item taken in this loop can't be had again, whatever the player owns. Medals are kept in the
 * player's contest unit, so without a unit nothing that costs medals can be taken; other
 * currencies are looked up globally. A price equal to the medals held is enough: 30 for 30.
 */
function canTake({ id, cost: [currency, price] }: BusyComp_Items) {
  if (contest().nthloopGetItemIDs.includes(id)) return false;
  if (currency !== GoodsType.Busy_Medal) return Global.IsMoneyEnough(currency, price);
  const unit = contest().selfRole?.bizUnit;
  return !!unit && unit.medal >= price;
}

function drawOffer(cell: Box, item: BusyComp_Items) {
  const [currency, price] = item.cost;
  const texts = {
    TxtName: item.name,
    TxtDes: item.desc,
    TxtCount: contest().RoleHasItemCount(item.id),
    TxtMedal: price,
  };
  // The keys are the names of the nodes in the cell.
  for (const [name, text] of Object.entries(texts)) cell.findChild<Label>(name).text = text;
  showItemIcon(cell.findChild('ImgSkill'), item.id);
  CommonEnum.SetMoneyIcon(cell.findChild('ImgMoney'), currency);
  const button = cell.findChild<Button>('BtnGet');
  button.disabled = !canTake(item);
  button.on('click', cell, tellClosed);
}

/** The pranks that are on sale in this loop. */
export class Panel_Shop extends ui.BusyCompetition.Panel_ShopUI {
  declare ListShop: List<BusyComp_Items, Box>;
  private readonly _checkAutoShow = new CheckBtn(this.CheckAutoShow);

  override onInit() {
    BaseItemRender.setListHandler(this.ListShop, drawOffer);
    this.BtnClose.on('click', this, this.close, [true]);
    this.ImgIntro.on('click', this, () => showRulesOf(208, 209));
    this.CheckAutoShow.on('click', this, this.OnAutoShowCheckBtn);
  }

  override onShow() {
    bus().on(BusyCompetitionManager.EventShopItemsChange, this, this.UpdateView);
    bus().on(BusyCompetitionManager.EventFightEndAutoShop, this, this.EventFightEndAutoShop);
    this.UpdateView();
  }

  UpdateView() {
    // An id without a configured row yields an empty array and so vanishes from the list.
    // `soldOut` counts the rows that remain.
    const offers = (contest().GetShopItems() ?? []).flatMap(({ id }) => itemRow(id) ?? []);
    this.ListShop.array = offers;
    this.soldOut.visible = !offers.length;
    this.TxtMedal.text = contest().selfRole?.bizUnit?.medal ?? 0;
    this.EventFightEndAutoShop();
  }

  private OnAutoShowCheckBtn() {
    contest().isFightEndAutoShop = !contest().isFightEndAutoShop;
    // The box isn't changed here. This view hears its own event and then takes the state from the
    // flag, as it does on each update.
    tell(BusyCompetitionManager.EventFightEndAutoShop);
  }

  private EventFightEndAutoShop() {
    this._checkAutoShow.ChangeSelect(contest().isFightEndAutoShop);
  }
}
