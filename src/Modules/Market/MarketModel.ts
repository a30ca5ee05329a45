import { BaseModel } from '../../Manager/BaseModel';
import { EnumSoundType } from '../Common/enums';
import { commonValue } from '../Config/commonValue';
import * as proto from '../Net/Proto';
import { ProtoId } from '../Net/Proto';
import { act, send, sendEachTap } from '../Net/send';
import { bag } from '../Package/PackageManager';
import { sounds } from '../Sound/SoundManager';
import { Alert } from '../TipAlert/Alert';
import { Tips } from '../TipAlert/Tips';
import { market } from './MarketManager';
import { noLimit } from './terms';

/** The row of `Common` that tells a seller where the new listing is. */
const listedText = 172;

/** Speaks to the server about listings. What moves goods or money says whether it went out. */
export class MarketModel extends BaseModel {
  override InitTocHandle() {
    // Its reason shows as a tip by itself, as that of every refusal.
    this.AddTocHandle(ProtoId.m_ex_error_toc, () => {});
    this.AddTocHandle(ProtoId.m_ex_list_toc, this.onList);
    this.AddTocHandle(ProtoId.m_ex_mine_toc, this.onMine);
    this.onSuccess(ProtoId.m_ex_sale_toc, this.onSale);
    this.onSuccess(ProtoId.m_ex_over_toc, this.onTakeDown);
    this.AddTocHandle(ProtoId.m_ex_buy_toc, this.onBuy);
    this.onSuccess(ProtoId.m_ex_resale_toc, this.onRelist);
  }

  GetExListTos(
    type_id: number,
    price_asc: number,
    col_type: number,
    col_asc: number,
    color: number,
    min_step: number,
    max_step: number,
    min_star: number,
    max_star: number,
    pass: number,
    page: number,
    sex: number,
  ) {
    const order = { price_asc, col_type, col_asc };
    const ranges = { min_lv: noLimit, max_lv: noLimit, min_step, max_step, min_star, max_star };
    market().searches.ask(type_id);
    sendEachTap(new proto.m_ex_list_tos(), { type_id, color, pass, sex, page, ...order, ...ranges });
  }

  GetMySaleGoods() {
    send(new proto.m_ex_mine_tos());
  }

  /** `item_id` is the instance of a piece of equipment, and the type of other goods. */
  SaleGoodsTos(type_id: number, item_id: number, amount: number, price: number, pass: string) {
    return act(new proto.m_ex_sale_tos(), { type_id, item_id, amount, price, pass });
  }

  UnSaleGoodsTos(id: number) {
    return act(new proto.m_ex_over_tos(), { id });
  }

  BuyGoodsTos(id: number, pass: string) {
    return act(new proto.m_ex_buy_tos(), { id, pass });
  }

  ExResaleTos(id: number) {
    return act(new proto.m_ex_resale_tos(), { id });
  }

  private onList({ list, count }: proto.m_ex_list_toc) {
    market().searches.answer();
    if (market().searches.isAnswered) market().OnGoodsListToc(list, count);
  }

  private onMine({ list }: proto.m_ex_mine_toc) {
    market().OnMySalesListToc(list);
  }

  private onSale() {
    market().RefreshMySaleView();
    Alert.ShowSingleBtnAlert(String(commonValue(listedText) ?? '上架成功'));
  }

  private onTakeDown() {
    market().RefreshMySaleView();
  }

  private onBuy({ succ, base_id, amount }: proto.m_ex_buy_toc) {
    // Also what somebody else has bought meanwhile leaves the list.
    market().RefreshSaleListView();
    if (!succ) return;
    const { SelectGoods: picked, shownPanel } = market();
    // A locked listing has stayed picked, for another try.
    if (picked?.pass && picked.base_id === base_id) shownPanel?.pick(null);
    shownPanel?.showDeal();
    sounds().PlaySound(EnumSoundType.ReceiveButton);
    Tips.ShowTip('购买成功');
    const goods = bag().GetGeneralBaseCfg(base_id);
    if (goods) Tips.ShowTip(`购买获得:${goods.name}*${amount}`);
  }

  private onRelist({ id, ctime }: proto.m_ex_resale_toc) {
    market().shownPanel?.UpdtSaleItem(id, ctime);
  }
}
