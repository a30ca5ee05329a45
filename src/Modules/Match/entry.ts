/** The way into a contest: what is checked, asked and bought before the server hears of it. */
import { views } from '../../Core/View/UIManager';
import { Global } from '../Common/Global';
import type { match } from '../Config/Tables';
import { teamSize } from '../Team/rules';
import { team } from '../Team/TeamManager';
import { Alert } from '../TipAlert/Alert';
import { Tips } from '../TipAlert/Tips';
import { AlertVipView, type Purchase } from '../TipAlert/View/AlertVipView';
import { untilBought } from '../TipAlert/View/StandingOffer';
import { dailyOffer } from '../Vip/dailyOffer';
import { vips } from '../Vip/VipManager';
import { BuyWay, MatchType } from './enums';
import { matches } from './MatchManager';
import { matchTypeRow } from './rows';
import { isHeld } from './tickets';
import { type EntryPurchase, MatchAlertVipView } from './View/MatchAlertVipView';
import { PanelBuyTicket } from './View/PanelBuyTicket';

const shortOfTime = '当前赛事剩余时间不足,是否继续参加该赛事?';
const shortOfPower = '当前人气较低，极大概率导致赛事失败\n建议提升实力或组队后再前往参赛\n是否仍要继续参赛？';

export const lacksVip = (row: match) => vips().NowVipLevel < row.limit_vip;

/** What the player has agreed to on the way in, as it stood then. */
export interface Agreed {
  isLate?: boolean;
  power?: number;
  ticket?: boolean;
}

/**
 * Looks at everything anew after each answer, as a mate may leave and time may run out while a question is open. False
 * for a tap that was meant for something else.
 */
export function tryToEnter(row: match, agreed: Agreed = {}): boolean {
  const power = team().getTeamTotalPower();
  const ask = (warning: string, more: Agreed) =>
    Alert.ShowAlert(warning, () => tryToEnter(row, { ...agreed, ...more }));
  const obstacle = obstacleTo(row);
  if (obstacle) Tips.ShowTip(obstacle);
  else if (matches().usable <= 0 && row.type !== MatchType.special && row.unlimited !== 1) offerEntry(row);
  else if (isLate(row) && !agreed.isLate) ask(shortOfTime, { isLate: true });
  else if (row.advise_power >= power && power < (agreed.power ?? Infinity)) ask(shortOfPower, { power });
  else if (lacksVip(row) && !agreed.ticket) views().popView(PanelBuyTicket, [row, undefined, 0, agreed]);
  else return matches().startMatch(row);
  return true;
}

const isFollower = () => team().getTeamMemberCount() >= teamSize && !team().getIsLeaderById(Global.role_id);

/** Why neither an answer nor a purchase would let the player in now. */
export function obstacleTo(row: match): string | null {
  if (isFollower()) return '只有队长才可以报名参加赛事';
  const [isOpen] = matches().judgeMatchTime(row);
  if (!isOpen) return '赛事暂未开赛！';
  if (Global.level < row.limit_level) return '等级不足，无法参赛！';
  if (Global.level > row.level_max) return '等级过高，无法参赛！';
  if (matches().getMatchRank(row.id) >= 0) return '已完成该赛事！';
  return lacksVip(row) && !row.buy_tickets.length ? 'VIP等级不足！' : null;
}

function isLate(row: match) {
  const [, secondsLeft] = matches().judgeMatchTime(row);
  return row.type !== MatchType.personal && secondsLeft < row.limit_time;
}

/** Opens the dialog that sells one more entry of a contest's type. */
export function offerEntry(row: match) {
  const bought = () => matches().bought;
  const item = matchTypeRow(row.type)?.buy_item ?? [];
  const payItem = () => (isHeld(item) ? matches().addMatchTime(row, BuyWay.item) : Tips.ShowTip('物品数量不足'));

  const forEither = (count: number): EntryPurchase | null => {
    const offer = nextEntry(row, count);
    return offer && [...offer.question, offer.pay, '确定', payItem, '物品增加', ...offer.rights, item];
  };
  const forDiamonds = (count: number): Purchase | null => {
    const offer = nextEntry(row, count);
    return offer && [...offer.question, offer.pay, '确定', null, '取消', ...offer.rights];
  };
  if (row.type === MatchType.regular) MatchAlertVipView.offer(untilBought(bought, forEither));
  else if (row.type === MatchType.personal) AlertVipView.offer(untilBought(bought, forDiamonds));
}

function nextEntry(row: match, bought: number) {
  // The counts are those of the type that the player looks at.
  const isLookedAt = row.type === matches().nowMatchType;
  const offer = isLookedAt && dailyOffer({ prices: 'match', limits: 'match_buy', kind: row.type }, bought);
  if (!offer) return null;
  const pay = () => {
    if (!offer.isPayable) Tips.ShowTip('绑钻不足');
    else if (!offer.isUsedUp) matches().addMatchTime(row, BuyWay.diamonds);
    else Tips.ShowTip(offer.hasBetter ? '今日购买次数已用完，提升vip等级可以增加可购买次数' : '今日购买次数已用完');
  };
  return { ...offer, pay };
}
