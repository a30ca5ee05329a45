import { getInstance, tell } from '../../Common';
import { BaseModel } from '../../Manager/BaseModel';
import { ChatManager } from '../Chat/ChatManager';
import { ChatModel } from '../Chat/ChatModel';
import { PanelChat } from '../Chat/View/PanelChat';
import { CommonEnum } from '../Common/CommonEnum';
import { ChatMsgType, GoodsColor, GoodsType } from '../Common/enums';
import { Global } from '../Common/Global';
import { MathUtil } from '../Common/MathUtil';
import { GameStringUtil } from '../Common/texts/GameStringUtil';
import { config } from '../Config/ConfigManager';
import { friends } from '../Friend/FriendManager';
import * as proto from '../Net/Proto';
import { ProtoId } from '../Net/Proto';
import { act, send, sendInTurn } from '../Net/send';
import { Alert } from '../TipAlert/Alert';
import { AwardsTip } from '../TipAlert/AwardsTip';
import { Tips } from '../TipAlert/Tips';
import { askingLevel, presentPrice, VipCard } from './cards';
import { investments } from './InvestManager';
import { vips } from './VipManager';

/** The chat turns the words between the bars into a link to the VIP screen. */
const plea = `求V4大佬送小萌新一个V4，大佬可获得【夏日清凉】时装，${presentPrice}钻石还将在7天后返还。|点击前往赠送|`;
const thanks = '感谢大佬赠送的V4，一起参加特邀赛事，带我起飞吧！';

const cardRow = (id: number) => config().GetConfigByIdAync('vip_card', id);

/** Speaks to the server about VIP: cards, the packs of the levels, and super VIP as a present. */
export class VipModel extends BaseModel {
  override InitTocHandle() {
    this.AddTocHandle(ProtoId.m_vip_info_toc, this.m_vip_info_toc);
    this.onSuccess(ProtoId.m_vip_get_toc, this.m_vip_get_toc);
    this.onSuccess(ProtoId.m_vip_buy_card_toc, this.m_vip_buy_card_toc);
    this.AddTocHandle(ProtoId.m_vip_buy_award_toc, this.m_vip_buy_award_toc);
    this.onSuccess(ProtoId.m_vip_ask_help_toc, this.m_vip_ask_help_toc);
    this.onSuccess(ProtoId.m_vip_give_card_toc, this.m_vip_give_card_toc);
    this.AddTocHandle(ProtoId.m_vip_recv_card_toc, this.m_vip_recv_card_toc);
    this.onSuccess(ProtoId.m_vip_get_give_award_toc, this.m_vip_get_give_award_toc);
  }

  m_vip_info_tos() {
    send(new proto.m_vip_info_tos());
  }

  m_vip_get_tos() {
    send(new proto.m_vip_get_tos());
  }

  /** Without `jump` nothing is checked or asked first. */
  m_vip_buy_card_tos(id: number, jump = true) {
    const card = jump ? cardRow(id) : null;
    if (card?.id === VipCard.Trial && Global.level < card.open_lv) Tips.ShowTip(`${card.open_lv}级免费领取VIP1`);
    else if (card?.id === VipCard.Super) this.offerSuperCard(card.price);
    else act(new proto.m_vip_buy_card_tos(), { type: id });
  }

  /** Buys the pack of a VIP level. */
  m_vip_buy_award_tos(id: number) {
    if (act(new proto.m_vip_buy_award_tos(), { id })) vips().askedPacks.push(id);
  }

  m_vip_ask_help_tos() {
    if (Global.level < askingLevel) Tips.ShowTip(`${askingLevel}级可发起求赠送`);
    else act(new proto.m_vip_ask_help_tos());
  }

  m_vip_give_card_tos(targetId: number) {
    act(new proto.m_vip_give_card_tos(), { target_id: targetId });
  }

  /** Claims the giver's reward of a day. */
  m_vip_get_give_award_tos(aid: number) {
    sendInTurn(new proto.m_vip_get_give_award_tos(), { id: aid });
  }

  private offerSuperCard(price: number) {
    Alert.ShowAlert(`是否使用${price}钻石购买至尊VIP?\n(已获得的VIP经验会转移到至尊VIP等级)`, () => {
      if (Global.IsMoneyEnough(GoodsType.Diamond, price)) this.m_vip_buy_card_tos(VipCard.Super, false);
      else Alert.ShowDiamondAlert();
    });
  }

  private m_vip_info_toc({ vip }: proto.m_vip_info_toc) {
    announceRise(vip);
    vips().vipUpdateData(vip);
  }

  private m_vip_get_toc({ vip, awards }: proto.m_vip_get_toc) {
    vips().info.vip = vip;
    AwardsTip.ShowPanel(awards);
    vips().updateView();
  }

  private m_vip_buy_card_toc({ vip }: proto.m_vip_buy_card_toc) {
    announceRise(vip);
    vips().vipUpdateData(vip);
    if (!vip) return;
    if (vip.vip_lv) investments().vipView?.vipChooseLev(vip.vip_lv);
    const card = cardRow(vip.vip_card);
    if (card) AwardsTip.ShowAward(card.typeId, false);
  }

  private m_vip_buy_award_toc({ succ, awards }: proto.m_vip_buy_award_toc) {
    const level = vips().askedPacks.shift();
    if (!succ) return;
    const { vip } = vips().info;
    if (vip && level) vip.buy_state = MathUtil.setState(level, vip.buy_state);
    AwardsTip.ShowPanel(awards);
    vips().updateView();
  }

  private m_vip_ask_help_toc({ vip }: proto.m_vip_ask_help_toc) {
    getInstance(ChatModel).ChatMsgTos(ChatMsgType.World, 0, plea, true);
    Tips.ShowTip('请求发送成功');
    vips().vipUpdateData(vip);
  }

  private m_vip_give_card_toc({ vip }: proto.m_vip_give_card_toc) {
    vips().vipUpdateData(vip);
    Tips.ShowTip('赠送成功!');
  }

  private m_vip_recv_card_toc({ from_id, vip }: proto.m_vip_recv_card_toc) {
    vips().vipUpdateData(vip);
    const giver = friends().getFriendById(from_id);
    Alert.ShowSingleBtnAlert2(congratulation(giver?.name ?? ''), () => thank(giver), '快速答谢', 3);
  }

  private m_vip_get_give_award_toc({ vip, awards }: proto.m_vip_get_give_award_toc) {
    AwardsTip.ShowPanel(awards);
    vips().vipUpdateData(vip);
    tell(CommonEnum.EventKey_GetVipReward);
  }
}

/** Call it while the old record is still held. */
function announceRise(vip: proto.p_vip | null) {
  if (!vip || vip.vip_lv <= vips().NowVipLevel) return;
  const line = (ground: number) => `你激活了<${CommonEnum.chatColor(GoodsColor.Red, ground)}>VIP${vip.vip_lv}</>`;
  getInstance(ChatManager).addSystemMsg(line(0));
  getInstance(ChatManager).addLatestMsg(line(1));
}

function congratulation(giver: string): string {
  const plain = '#9da5d6';
  const runs = [
    ['恭喜您，您的好友', plain],
    [GameStringUtil.HtmlStrDecode(giver), '#00ff00'],
    ['已经为您激活了', plain],
    ['至尊VIP', '#ffe079'],
    ['，邀请伙伴一起参加特邀赛事吧！', plain],
  ];
  return runs.map(([text, color]) => GameStringUtil.GetColorString(text, color)).join('');
}

function thank(giver: proto.p_friend_info | null) {
  const chat = PanelChat.Instance;
  if (chat?.IsActive()) chat.close();
  if (!giver) return;
  getInstance(ChatModel).ChatMsgTos(ChatMsgType.Private, giver.role_id, thanks, false);
  Tips.ShowTip('已私聊发送答谢');
}
