import { BaseModel } from '../../Manager/BaseModel';
import * as proto from '../Net/Proto';
import { ProtoId } from '../Net/Proto';
import { act, actEachTap, send } from '../Net/send';
import { Tips } from '../TipAlert/Tips';
import { tellClosed } from '../TipAlert/tellClosed';
import { cards } from './CardManager';
import { CardChange } from './enums';

/** Speaks to the server about streamers: recruiting them, and their levels, stages and stars. */
export class CardModel extends BaseModel {
  override InitTocHandle() {
    this.AddTocHandle(ProtoId.m_card_info_toc, this.GetCardInfoToc);
    this.AddTocHandle(ProtoId.m_card_add_toc, this.CardAddToc);
    this.onSuccess(ProtoId.m_card_buy_toc, this.CardBuyToc);
    this.AddTocHandle(ProtoId.m_card_update_toc, this.CardUpdateToc);
    this.AddTocHandle(ProtoId.m_card_upgrade_toc, this.UpgradeCardToc);
    this.onSuccess(ProtoId.m_card_upstar_toc, this.UpStarCardToc);
    this.onSuccess(ProtoId.m_card_upstage_toc, this.AdvanceCardToc);
  }

  GetCardInfoTos() {
    send(new proto.m_card_info_tos());
  }

  /** Recruits from fragments. */
  CardBuyTos(id: number) {
    act(new proto.m_card_buy_tos(), { id });
  }

  /** Single levels follow each other as fast as the player taps; several at once stand alone. False: nothing was sent. */
  UpgradeCardTos(id: number, count = 1): boolean {
    const { askedLevels } = cards();
    if (askedLevels.some(before => before.count > 1 || count > 1)) return false;
    const [tos, fields] = [new proto.m_card_upgrade_tos(), { id, cnt: count }];
    const post = count > 1 ? act : actEachTap;
    if (!post(tos, fields)) return false;
    askedLevels.push({ id, count, price: cards().priceOfLevels(id, count) });
    return true;
  }

  AdvanceCardTos(id: number) {
    act(new proto.m_card_upstage_tos(), { id });
  }

  /** With `flag`, universal fragments make up for what is missing. */
  UpStarCardTos(id: number, flag: boolean) {
    act(new proto.m_card_upstar_tos(), { id, flag });
  }

  // The server knows nothing of these three.

  PromoteJob(_cardId: number, _jobId: number) {
    tellClosed();
  }

  SwitchJob(_cardId: number, _jobId: number) {
    tellClosed();
  }

  MulLevelUpCard(isMul: boolean) {
    if (isMul) tellClosed();
  }

  private GetCardInfoToc({ card_list }: proto.m_card_info_toc) {
    cards().SetCardList(card_list);
  }

  /** `card_id` is 0 for a brand-new card. A refusal that names a card brings goods in its place. */
  private CardAddToc({ succ, card_id, new_card, awards }: proto.m_card_add_toc) {
    if (!succ) {
      if (!card_id) return;
      cards().OldCarAwards.push(...awards);
      cards().exchanges.push({ cardId: card_id, goods: awards });
    } else if (new_card) {
      cards().UpdateCard(new_card);
      if (!card_id) cards().GetNewRole(new_card.id);
    }
  }

  private CardBuyToc() {
    cards().ShowNewRole();
  }

  private CardUpdateToc({ new_card }: proto.m_card_update_toc) {
    if (new_card) cards().UpdateCard(new_card);
  }

  private UpgradeCardToc({ succ, new_card }: proto.m_card_upgrade_toc) {
    cards().askedLevels.shift();
    if (succ && new_card) cards().UpdateCard(new_card);
    else cards().AddExpFail();
  }

  private UpStarCardToc({ new_card }: proto.m_card_upstar_toc) {
    if (!new_card) return;
    Tips.ShowTip('升星成功');
    cards().UpdateCard(new_card, CardChange.StarUp);
  }

  private AdvanceCardToc({ new_card }: proto.m_card_upstage_toc) {
    if (new_card) cards().UpdateCard(new_card, CardChange.Advance);
  }
}
