/** Everything that tells the player something, at a tap. */
import { eventKeys } from '../Common/Event/eventKeys';
import '../game';
import { SmallButton } from '../../layouts/kit';
import { EventDispatcher, getInstance } from '../Common';
import { LayerManager } from '../Core/Layer/LayerManager';
import { Loader } from '../Core/Loader/Loader';
import { UIManager } from '../Core/View/UIManager';
import { type Box, type Button, clock, createNode, files, layouts, Zip } from '../engine';
import { FontManager } from '../Manager/FontManager';
import { Global } from '../Modules/Common/Global';
import { descDivTips } from '../Modules/Common/View/descDivTips';
import { MsgUI_IntroTip } from '../Modules/Common/View/MsgUI_IntroTip';
import { RrimlessDescDivTip } from '../Modules/Common/View/RrimlessDescDivTip';
import { CornerAlertType } from '../Modules/CornerAlert/CornerAlertType';
import { CornerAlert } from '../Modules/CornerAlert/View/CornerAlert';
import { m_chat_notice_toc, m_live_party_award_toc, p_msg } from '../Modules/Net/Proto';
import { CommonItem } from '../Modules/Package/View/CommonItem';
import { Alert } from '../Modules/TipAlert/Alert';
import { AwardsTip } from '../Modules/TipAlert/AwardsTip';
import { AwardsTipOld } from '../Modules/TipAlert/AwardsTipOld';
import { LoadingTip } from '../Modules/TipAlert/LoadingTip';
import { NetConnecting } from '../Modules/TipAlert/NetConnecting';
import { RuleTip } from '../Modules/TipAlert/RuleTip';
import { Tips } from '../Modules/TipAlert/Tips';
import { TipsNotice } from '../Modules/TipAlert/TipsNotice';
import { AlertVipView } from '../Modules/TipAlert/View/AlertVipView';
import { LiveAwardsView } from '../Modules/TipAlert/View/LiveAwardsView';

/**
 * At most eleven entries can come out of `awards`, since `slice` simply stops at the end of this
 * list.
 */
const goods = [1051001, 1001002, 1010001, 1010015, 2, 4, 1051003, 1001001, 1032011, 2110253, 2600151];
/**
 * Rows of type, id and amount. Every second row takes 10 as its type, the others repeat their id,
 * and amounts grow as fourth powers to give numbers of many lengths: `awards(3)` is [1051001,
 * 1051001, 1], [10, 1001002, 16], [1010001, 1010001, 81].
 */
const awards = (count: number) => goods.slice(0, count).map((id, i) => [i % 2 ? 10 : id, id, (i + 1) ** 4]);
const text = (msg: string) => Object.assign(new p_msg(), { msg });
const rules = [
  '1、点击“抓取”按钮即可为知己抓取心愿礼物，中奖率100%！',
  '2、每天的前4次是免费的，后续可以花费绑钻购买次数。',
  '3、每抓取1次，知己都会上涨10点兴奋度。',
];
const richRules = rules.map(rule => `<font style='fontSize:26' color='#afb8e1'>${rule}</font>`).join('<br/><br/>');

/**
 * `params` goes on as one array, not spread, so its order must fit what the view class expects.
 */
const show = (cls: any, params: any[]) => getInstance(UIManager).showMessageUI(cls, params);

/** A cover over a load of three seconds. */
function load(isFull: boolean) {
  const loader = getInstance(Loader);
  loader.loadingGroups.push('sample');
  LoadingTip.ShowLoading(isFull);
  // Progress runs from 0.1 at 300 ms to 1 at 3000 ms; all ten timers are set at once.
  for (let i = 1; i <= 10; i++) {
    clock.another(i * 300, null, () => getInstance(EventDispatcher).event(eventKeys.loadingProgress, i / 10));
  }
  // Comes 300 ms after the last progress event, so that the full bar is still seen.
  clock.after(3300, null, () => {
    // Takes out one entry only, so two overlapping loads each remove as many as they pushed. The
    // entry must still be there: for an index of -1 `splice` would drop the last group instead.
    loader.loadingGroups.splice(loader.loadingGroups.indexOf('sample'), 1);
    LoadingTip.HideLoading();
  });
}

/**
 * The order of the keys is the order of the buttons. A label that is a plain whole number would
 * jump to the front, as JavaScript lists such keys first.
 */
const samples: Record<string, () => void> = {
  提示: () => Tips.ShowTip('背包已满，请先整理背包'),
  两色提示: () => Tips.ShowTip('人气值提升#+1280'),
  无底提示: () => Tips.ShowTip('挑战开始！', false),
  三条提示: () => {
    for (const msg of ['金币 +1000', '经验 +200', '获得了新的主播']) Tips.ShowTip(msg);
  },

  确认: () => Alert.ShowAlert('当前选中了珍稀的卡牌碎片，是否确定回收', () => Tips.ShowTip('已回收')),
  单按钮: () => Alert.ShowSingleBtnAlert('网络连接已中断'),
  // `richThanks` is declared further down; this works because it is read at the tap, when the
  // module has long been evaluated.
  倒计时: () => Alert.ShowSingleBtnAlert2(richThanks, null, '快速答谢', 3),
  钻石不足: () => Alert.ShowDiamondAlert(),
  // `as const` makes the spread a tuple, without which TypeScript can't match it to the single
  // parameters.
  VIP对比: () =>
    AlertVipView.ShowConfirm(
      '购买次数',
      "是否花费&nbsp;<img src='Common/token_diamond_b.png' width='26' height='26'/>&nbsp;&nbsp;50购买次数?",
      ...([2, 3, () => Tips.ShowTip('购买成功'), null, null, null, '每日可购买3/5次', '每日可购买8次'] as const),
    ),
  VIP满级: () =>
    AlertVipView.ShowConfirm('购买体力', '是否购买50点体力?', 15, 16, null, null, null, null, '每日可购买3次'),

  奖励1: () => AwardsTip.ShowAward(awards(1)),
  奖励5: () => AwardsTip.ShowAward(awards(5)),
  奖励11: () => AwardsTip.ShowAward(awards(11)),
  旧卡奖励: () => {
    AwardsTip.showOldCardTip = true;
    AwardsTip.ShowAward(awards(3));
  },
  // Four times the full list, 44 rows, as one call can't give more than eleven.
  很多奖励: () => AwardsTip.ShowAward([...awards(11), ...awards(11), ...awards(11), ...awards(11)]),
  分列奖励: () => {
    // The merge is shallow: `role_base` is replaced as a whole and then holds `exp` alone.
    Object.assign(Global, { level: 12, role_base: { exp: 700 } });
    // The filter drops the fifth sample, [2, 2, 625], so type 2 comes only once; five of the six
    // remain, eight rows in all.
    AwardsTipOld.ShowAward([[2, 5000], [1, 80], [8, 300], ...awards(6).filter(([type]) => type > 8)]);
  },
  派对奖励: () => {
    const toc = new m_live_party_award_toc();
    toc.awards = CommonItem.getAwards(awards(6));
    toc.reason = text('完成【100】人派对奖励');
    getInstance(UIManager).popView(LiveAwardsView, [toc]);
  },

  跑马灯: () => {
    const toc = new m_chat_notice_toc();
    toc.data = text("恭喜 <font color='#ffd76a'>小星星</font> 开启直播派对，快去围观吧！");
    TipsNotice.showMsg(toc);
  },
  角标提醒: () => {
    const { BossAttacked, BossRank, BossRoleDie, OrderComplete } = CornerAlertType;
    // An alert that is still open is closed first; with none there, `?.` skips the call.
    getInstance(UIManager).getView(CornerAlert)?.close();
    getInstance(UIManager).popView(CornerAlert, [BossAttacked, BossRank, BossRoleDie, OrderComplete], 3);
  },

  规则: () => RuleTip.Show(richRules),
  说明: () => show(descDivTips, ['规则说明', rules.join('\n\n')]),
  无框说明: () => show(RrimlessDescDivTip, ['规则', richRules]),
  文字说明: () => show(MsgUI_IntroTip, ['规则说明', rules.join('\n')]),

  小加载: () => load(false),
  大加载: () => load(true),
  重连: () => {
    NetConnecting.ShowNetConnecting();
    // The method is handed over unbound, so its class goes along as the caller; the arrow
    // functions above need none and pass null.
    clock.after(3000, NetConnecting, NetConnecting.HideNetConnecting);
  },
};

/**
 * Joined without a separator, so that the five coloured parts read as one sentence.
 */
const richThanks = [
  ['#9da5d6', '恭喜您，您的好友'],
  ['#00ff00', '小星星'],
  ['#9da5d6', '已经为您激活了'],
  ['#ffe079', '至尊VIP'],
  ['#9da5d6', '，邀请伙伴一起参加特邀赛事吧！'],
]
  .map(([color, part]) => `<font color='${color}'>${part}</font>`)
  .join('');

export function showNotices(page: Box) {
  files.load(['ui.zip', 'res/config/config.zip'], {
    done: () => {
      // Must come before the buttons below are created from their layout.
      layouts.install(JSON.parse(new Zip(files.get('ui.zip')).read('ui.json')!));
      // As in the game, this one stays.
      getInstance(Loader).load('res/atlas/Common.atlas', 'gallery');
      // Layers and fonts are set up once only, so the page can be shown again or after something
      // else has made them.
      if (!LayerManager.UIMessage) {
        LayerManager.init();
        getInstance(FontManager).init();
      }
      Object.entries(samples).forEach(([label, open], i) => {
        // Three columns, 12 apart: the fifth sample, `i` = 4, lands in column 1 of row 1, at x =
        // 252 and y = 92.
        const look = { label, width: 216, x: 24 + (i % 3) * 228, y: 20 + Math.floor(i / 3) * 72 };
        const button: Button = page.addChild(createNode(SmallButton(look)));
        button.clickHandler = open;
      });
    },
  });
}
