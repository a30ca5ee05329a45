/** The two limited-time orders; they are held among the daily ones. */
export enum LimitOrderId {
  Exp = 2007,
  Coin = 2008,
}

export enum LimitOrderState {
  None = 0,
  Countdown = 1,
  Fighting = 2,
}

/** What stands between an idle monster and its next stage. */
export enum StageUpCode {
  Ready = -1,
  FewKills = 0,
  LowLevel = 1,
  LastStage = 2,
}

/** The size of the employee list. */
export enum EnumCardListUIState {
  None = 0,
  Closed = 1,
  Normal = 2,
  Max = 3,
}

/** The boss of a stage has its monster's id plus this. */
export const bossIdBase = 1000;

/** A daily order's id is its row of `order_type` plus this. */
export const dailyIdBase = 2000;

export const isLimitOrder = (orderId: number) => orderId === LimitOrderId.Exp || orderId === LimitOrderId.Coin;

/** The nodes of the production screen that move with its layout step. */
export enum EnumChangePosUIType {
  None = 0,
  UpBg = 1,
  SceneRootUI = 2,
  CardRoleListUI = 3,
  BgCloud = 4,
}

/** The clips of an employee's skeleton. The operator works with the second. */
export enum EnumCardSkAnimType {
  Idle = 0,
  Attack = 1,
}

/** The clips of the robot arm. */
export enum EnumArmAnimType {
  Idel = 0,
  Make = 1,
}

export enum EnumOrderAnimType {
  None = 0,
  OrderShowFx = 1,
  EndCoinFlyFx = 2,
  EndWordShowFx = 3,
}
