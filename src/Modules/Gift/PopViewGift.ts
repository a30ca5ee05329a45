/*
 * Shows the text, the two rewards and the price of a gift pack on three plates of the same kind.
 * `onInit` only keeps the data and `UpdateView` draws it, so `onInit` has to come first.
 */
import { loadPicture } from '../../Core/Loader/ImgLoader';
import type { Label, Picture } from '../../engine';
import * as ui from '../../ui';
import { CommonViewObj } from '../CardFight/CommonUse/CommonViewObj';
import { CommonEnum } from '../Common/CommonEnum';
import { EnumMoneyType, GoodsType } from '../Common/enums';
import type { GiftViewData } from './GiftViewData';

/** An amount with its picture, on a plate. */
class BgIconTxt extends CommonViewObj {
  /**
   * The parts are looked up while the plate is built, so the base constructor must already have
   * set `RootNode`.
   */
  private readonly bg: Picture = this.RootNode.findChild('Bg');
  private readonly icon: Picture = this.RootNode.findChild('Icon');
  private readonly txt: Label = this.RootNode.findChild('Txt');

  set Bg(path: string) {
    loadPicture(this.bg, path);
  }

  set Icon(path: string) {
    loadPicture(this.icon, path);
  }

  set Txt(text: string) {
    this.txt.text = text;
  }
}

/** Offers a gift pack; who opens it calls `UpdateView`. Nothing sells such packs yet, so its buttons rest. */
export class PopViewGift extends ui.Gift.Popview_GiftUI {
  private data: GiftViewData;
  private readonly coins = new BgIconTxt(this.AwardNode2);
  private readonly experience = new BgIconTxt(this.AwardNode1);
  private readonly price = new BgIconTxt(this.FabDiamand);

  override onInit(data: GiftViewData) {
    this.data = data;
  }

  UpdateView() {
    const { txtMsg, msgCoinNum, msgExpNum, buyMoneyType, buyMoney } = this.data;
    // The default pack costs `Drills` and so shows the picture of `BidDiamond`; any other money
    // type shows `Diamond`.
    const money = buyMoneyType === EnumMoneyType.Drills ? GoodsType.BidDiamond : GoodsType.Diamond;
    this.TxtInfo.text = txtMsg;
    this.coins.Txt = String(msgCoinNum);
    this.experience.Txt = String(msgExpNum);
    // Only the price changes its picture; the two rewards just get new amounts.
    this.price.Icon = CommonEnum.MoneyImgByType(money);
    this.price.Txt = String(buyMoney);
  }
}
