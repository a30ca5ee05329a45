import { EnumMoneyType } from '../Common/enums';

export enum EnumGiftType {
  None = 0,
  TianJiangHongFu = 1,
}

/** What a gift pack brings, and its price. */
export class GiftViewData {
  giftType = EnumGiftType.None;
  txtMsg = '立即获得挂机收益';
  msgCoinNum = 100;
  msgExpNum = 200;
  buyMoneyType = EnumMoneyType.Drills;
  buyMoney = 300;
}
