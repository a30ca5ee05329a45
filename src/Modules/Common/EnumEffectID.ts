/** Lasting effects: `id` in the table `effect`. */
export enum EnumEffectID {
  None = 0,

  // Company attributes.
  CompZhiXingLi = 1,
  CompGouTongLi = 2,
  CompChuangZaoLi = 3,
  CompGuanLiLi = 4,

  // Damage in order fights.
  AutoClickTimes = 4001,
  AutoClickAddNum = 4002,
  AutoClickAddPercent = 4003,
  CritsRate = 4004,
  CritsDamage = 4005,

  // Income.
  CoinAddPercent = 5001,
  ExpAddPercent = 5002,

  // Negotiations.
  NegoAtkAddition = 6001,
  NegoHpAddition = 6002,

  // Cards of each type, by attribute.
  Type0_0Add = 7000,
  Type0_1Add = 7001,
  Type0_2Add = 7002,
  Type0_3Add = 7003,
  Type1_0Add = 7010,
  Type1_1Add = 7011,
  Type1_2Add = 7012,
  Type1_3Add = 7013,
  Type2_0Add = 7020,
  Type2_1Add = 7021,
  Type2_2Add = 7022,
  Type2_3Add = 7023,
  Type3_0Add = 7030,
  Type3_1Add = 7031,
  Type3_2Add = 7032,
  Type3_3Add = 7033,
  Type4_0Add = 7040,
  Type4_1Add = 7041,
  Type4_2Add = 7042,
  Type4_3Add = 7043,
  Type5_0Add = 7050,
  Type5_1Add = 7051,
  Type5_2Add = 7052,
  Type5_3Add = 7053,

  // The player in order fights.
  MagicMax = 8001,
  MagicRecovery = 8002,
  CDReduce = 8003,
}
