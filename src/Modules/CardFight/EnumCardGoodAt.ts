/** What a card is good at. */
export enum EnumCardGoodAt {
  None = 0,
  FenXiLi = 1,
  ChuangZaoLi = 2,
  ZhiXingLi = 3,
  GouTongLi = 4,
}
