/*
 * Shows tips, alerts, award popups, rule texts and loading covers. Most entries call the view's
 * own static opener or pop it with sample data from the constants at the top. The reconnecting
 * entry instead cuts the connection and waits for the view that follows.
 */
import { getInstance, tell } from '../../Common';
import { eventKeys } from '../../Common/Event/eventKeys';
import { LayerType } from '../../Core/Layer/LayerType';
import { Loader } from '../../Core/Loader/Loader';
import { set } from '../../engine';
import { descDivTips } from '../../Modules/Common/texts/descDivTips';
import { MsgUI_IntroTip } from '../../Modules/Common/texts/MsgUI_IntroTip';
import { RrimlessDescDivTip } from '../../Modules/Common/texts/RrimlessDescDivTip';
import { CornerAlertType } from '../../Modules/CornerAlert/CornerAlertType';
import { CornerAlert } from '../../Modules/CornerAlert/View/CornerAlert';
import { m_chat_notice_toc, m_live_party_award_toc, p_msg } from '../../Modules/Net/Proto';
import { CommonItem } from '../../Modules/Package/View/CommonItem';
import { Alert } from '../../Modules/TipAlert/Alert';
import { AwardsTip } from '../../Modules/TipAlert/AwardsTip';
import { AwardsTipOld } from '../../Modules/TipAlert/AwardsTipOld';
import { LoadingTip } from '../../Modules/TipAlert/LoadingTip';
import { RuleTip } from '../../Modules/TipAlert/RuleTip';
import { Tips } from '../../Modules/TipAlert/Tips';
import { TipsNotice } from '../../Modules/TipAlert/TipsNotice';
import { AlertVipView } from '../../Modules/TipAlert/View/AlertVipView';
import { LiveAwardsView } from '../../Modules/TipAlert/View/LiveAwardsView';
import * as ui from '../../ui';
import { pass, previews, see, views } from '../preview';

const goods = [1051001, 1001002, 1010001, 1010015, 2, 4, 1051003, 1001001, 1032011, 2110253, 2600151];
/**
 * Odd positions get type 10 and even ones their own id as type, while amounts are fourth powers:
 * `awards(2)` gives [1051001, 1051001, 1] and [10, 1001002, 16], and the eleventh amount is 14641.
 * So short and long numbers both appear. A count above 11 gives no more than 11.
 */
const awards = (count: number) => goods.slice(0, count).map((id, i) => [i % 2 ? 10 : id, id, (i + 1) ** 4]);
const text = (msg: string) => set(new p_msg(), { msg });
const rules = [
  '1、点击“抓取”按钮即可为知己抓取心愿礼物，中奖率100%！',
  '2、每天的前4次是免费的，后续可以花费绑钻购买次数。',
  '3、每抓取1次，知己都会上涨10点兴奋度。',
];
/**
 * The rules as markup, each in its own font tag with an empty line between; the plain views below
 * join the same rules with newlines.
 */
const richRules = rules.map(rule => `<font style='fontSize:26' color='#afb8e1'>${rule}</font>`).join('<br/><br/>');
/**
 * Pairs of colour and text, joined without separators so that they read as one sentence.
 */
const thanks = [
  ['#9da5d6', '恭喜您，您的好友'],
  ['#00ff00', '小星星'],
  ['#9da5d6', '已经为您激活了'],
  ['#ffe079', '至尊VIP'],
  ['#9da5d6', '，邀请伙伴一起参加特邀赛事吧！'],
]
  .map(([color, part]) => `<font color='${color}'>${part}</font>`)
  .join('');
const priceOfTries =
  "是否花费&nbsp;<img src='Common/token_diamond_b.png' width='26' height='26'/>&nbsp;&nbsp;50购买次数?";

/** The cover over a load that has come this far. */
async function load(isFull: boolean) {
  // Puts a group on the loader's list that nothing here takes off again, so a load stays pending
  // under the cover.
  getInstance(Loader).loadingGroups.push('slow');
  LoadingTip.ShowLoading(isFull);
  // The cover needs time to appear before the progress is told, or it might miss the event; 0.6
  // then leaves it partly filled.
  await pass(0.5);
  tell(eventKeys.loadingProgress, [0.6]);
}

export default previews({
  tips: {
    show() {
      // All three are asked for in the same turn, so the tips have to share the screen.
      for (const tip of ['背包已满，请先整理背包', '人气值提升#+1280', '获得了新的主播']) Tips.ShowTip(tip);
    },
    after: 0.7,
  },
  bareTip: { show: () => Tips.ShowTip('挑战开始！', false), after: 0.5 },
  marquee: {
    show() {
      const data = text("恭喜 <font color='#ffd76a'>小星星</font> 开启直播派对，快去围观吧！");
      TipsNotice.showMsg(set(new m_chat_notice_toc(), { data }));
    },
    after: 4,
  },
  corner() {
    const { BossAttacked, BossRank, BossRoleDie, OrderComplete } = CornerAlertType;
    // The four alert types go in as one list, so a single popup has to deal with them all.
    views().popView(CornerAlert, [BossAttacked, BossRank, BossRoleDie, OrderComplete], LayerType.UIUpUIView);
  },

  question: () => Alert.ShowAlert('当前选中了珍稀的卡牌碎片，是否确定回收', () => Tips.ShowTip('已回收')),
  statement: () => Alert.ShowSingleBtnAlert('网络连接已中断'),
  countdown: () => Alert.ShowSingleBtnAlert2(thanks, null, '快速答谢', 5),
  noDiamonds: () => Alert.ShowDiamondAlert(),
  vip: () =>
    AlertVipView.ShowConfirm(
      '购买次数',
      priceOfTries,
      2,
      3,
      null,
      null,
      null,
      null,
      '每日可购买3/5次',
      '每日可购买8次',
    ),
  highestVip: () =>
    AlertVipView.ShowConfirm('购买体力', '是否购买50点体力?', 8, 9, null, null, null, null, '每日可购买3次'),

  // This and the next two entries show 1, 11 and 44 awards, the last being the full list four
  // times over.
  oneAward: () => AwardsTip.ShowAward(awards(1)),
  awards: { show: () => AwardsTip.ShowAward(awards(11)), after: 2 },
  manyAwards: { show: () => AwardsTip.ShowAward([1, 2, 3, 4].flatMap(() => awards(11))), after: 4 },
  knownCards() {
    // A static flag and not an argument, so it has to be set before the call.
    AwardsTip.showOldCardTip = true;
    AwardsTip.ShowAward(awards(3));
  },
  awardsInRows: {
    // Of the six sample awards the filter drops only the fifth, whose type is 2, a type already
    // listed by hand. Three written rows and five others make eight.
    show: () => AwardsTipOld.ShowAward([[2, 5000], [1, 80], [8, 300], ...awards(6).filter(([type]) => type > 8)]),
    after: 4,
  },
  partyAwards() {
    // The view expects ready items and a message object, so the raw triples are converted and the
    // reason is wrapped.
    const prizes = { awards: CommonItem.getAwards(awards(6)), reason: text('完成【100】人派对奖励') };
    views().popView(LiveAwardsView, [set(new m_live_party_award_toc(), prizes)]);
  },

  rules: () => RuleTip.Show(richRules),
  explanation: () => views().showMessageUI(descDivTips, ['规则说明', rules.join('\n\n')]),
  rimlessExplanation: () => views().showMessageUI(RrimlessDescDivTip, ['规则', richRules]),
  plainExplanation: () => views().showMessageUI(MsgUI_IntroTip, ['规则说明', rules.join('\n')]),

  loadingView: () => load(false),
  loadingScene: () => load(true),
  async reconnecting({ door }) {
    // The door is closed before the line is cut; the other way round the client could get straight
    // back in and the view would not stay.
    door.open = false;
    door.cut();
    await see(ui.TipAlert.NetConnectingUI);
  },
});
