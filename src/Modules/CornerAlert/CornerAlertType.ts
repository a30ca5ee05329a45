/** What calls the player back from another screen. */
export enum CornerAlertType {
  BossAttacked = 0,
  BossRank = 1,
  BossRoleDie = 2,
  OrderComplete = 3,
}
