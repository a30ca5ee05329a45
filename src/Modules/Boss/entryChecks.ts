/*
 * Takes a player from the wish to enter a banquet to the `enter` callback. Level limits and a
 * running fight end the attempt with a tip. A player who isn't idle must first agree to leave, and
 * only then does the VIP check run. That check calls `enter` directly with false, or with true
 * once the player agrees to pay.
 */
import { getInstance } from '../../Common';
import { Global } from '../Common/Global';
import type { BanquetInfo } from '../Config/Tables';
import { Alert } from '../TipAlert/Alert';
import { Tips } from '../TipAlert/Tips';
import { vips } from '../Vip/VipManager';
import { banquets } from './BossManager';
import { BossModel } from './BossModel';
import { BanquetState } from './enums';
import { bossRow, bossSetting } from './lookups';

/** Tells the player what bars the way to a banquet, asks what has to be asked, and else lets them `enter`. */
export function checkEntry(banquet: BanquetInfo, bossId: number | null | undefined, enter: (isPay: boolean) => void) {
  const refusal = refusalOf(banquet, bossId);
  if (refusal) return Tips.ShowTip(refusal);
  if (banquets().isInIdle) return checkVip(banquet, enter);
  const changeOver = () => {
    getInstance(BossModel).levelBossTos(BanquetState.banquet, 1);
    checkVip(banquet, enter);
  };
  Alert.ShowAlert(leavingQuestion(banquet), changeOver, '前往');
}

/**
 * Gives the first obstacle found, or null when the way is free. Without a boss row the guest's
 * limit counts as 0, so it bars nobody of level 0 or above.
 */
export function refusalOf({ level_limit }: BanquetInfo, bossId?: number | null) {
  if (level_limit > Global.level) return `${level_limit}级可以进入该宴会`;
  const bossLevel = bossRow(bossId)?.level_limit ?? 0;
  if (bossLevel > Global.level) return `${bossLevel}级解锁该嘉宾`;
  return banquets().isInFight ? '正在宴会商谈合作中，需要手动退出后才能进入!' : null;
}

function leavingQuestion({ name }: BanquetInfo) {
  const current = banquets().banquetCfg?.name;
  return current
    ? `当前已处于 ${current}，点击【前往】直接退出 ${current}，前往 ${name}`
    : `当前已处于其他宴会中，点击【前往】直接退出当前宴会，前往 ${name}`;
}

function checkVip({ vip_limit }: BanquetInfo, enter: (isPay: boolean) => void) {
  // Nobody is asked to pay where there is no way in.
  if (vip_limit <= vips().NowVipLevel || !banquets().isOpen) return enter(false);
  Alert.ShowAlert(`您vip等级不足，是否消耗${bossSetting(17) ?? 0}绑钻进入?`, () => enter(true));
}
