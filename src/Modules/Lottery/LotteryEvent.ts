/*
 * Typed bus keys, without arguments, that lottery panels listen to for redrawing.
 */
import { eventKey } from '../../Common';

export const LotteryEvent = {
  LotteryEvent_OnLotteryUpdate: eventKey<[]>('LotteryEvent_OnLotteryUpdate'),
  LotteryEvent_OnLotteryBuy: eventKey<[]>('LotteryEvent_OnLotteryBuy'),
};
