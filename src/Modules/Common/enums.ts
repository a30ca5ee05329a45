// Numbers that the server, the tables and several features share.

/** What an award, a price or a bag entry is. The first ones are money. */
export enum GoodsType {
  BidDiamond = 1, // bound diamonds
  Gold = 2,
  Diamond = 3,
  Liveness = 4,
  Score = 5,
  MarketCost = 6,
  SevenScore = 7,
  Exp = 8,
  GuildExp = 9,
  Prop = 10,
  Card = 15,
  OfflineExp = 18,
  Gf = 19,
  Title = 20,
  Equip = 21,
  Wish = 25,
  MammonComp = 26,
  Busy_Medal = 27,
  Busy_Integral = 28,
  GIFT = 30,
}

export enum Sex {
  man = 1,
  girl = 2,
}

/** Whether an award waits. In this order lists put what can be claimed first. */
export enum AwardState {
  canGet = 1,
  unFinish = 2,
  got = 3,
}

/** The `channel_id` of a chat message. */
export enum ChatMsgType {
  System = -1,
  Notice = 0, // runs across the screen
  World = 1,
  Family = 2, // the guild
  Private = 3,
  Cross = 4,
}

/** The `shop_id` of a shop. */
export enum ShopType {
  t0 = 0, // the tabs of the mall; the first one recharges
  t1 = 1,
  t2 = 2,
  t3 = 3,
  Integration = 10, // points of the treasure hunt
  DustShop = 11,
  sevenShop = 20,
  Wish0 = 25, // soul-mate wishes
  Wish1 = 26,
  Wish2 = 27,
  secretShop = 30,
  dailyOffers = 40, // mid-week
}

/** Market categories. 10, 20 and 30 are the big ones; what lies strictly between belongs to the one before. */
export enum MarketType {
  ALL = 0,
  EQUIP = 10,
  CLOTHES = 11,
  TROUSERS = 12,
  SHOES = 13,
  BELT = 14,
  WATCH = 15,
  NECKTIE = 16,
  SHOW = 20, // appearance
  CAR = 21,
  FASHION = 22,
  MATEFASHION = 23,
  GOODS = 30,
  CARGOODS = 31,
  TRAINGOODS = 32,
  MATEGOODS = 33,
  EquipGOODS = 34,
}

/** Guild posts: the higher one may do more. */
export enum EnumGuildJob {
  Leader = 5,
  SecondLeader = 4,
  Senior = 3,
  Junior = 2,
}

/** The keys under which the server announces changed money, with their field of `p_role_attr`. */
export enum EnumMoneyType {
  None = 0,
  Drills = 3, // diamond: the bound ones
  CompanyFounds = 4, // gold
  Integration = 5, // score
  Diamonds = 8, // diamond_white
  MarketCost = 9, // assets
  Wish = 10, // wish
}

/** Quality of goods and equipment: the higher the better. */
export enum GoodsColor {
  Gray = 0,
  Green = 1,
  Blue = 2,
  Purple = 3,
  Orange = 4,
  Red = 5,
  Pink = 6,
}

/** Quality of cards: the lower the better. */
export enum CardQuality {
  SSR = 1,
  SR = 2,
  R = 3,
  N = 4,
}

/** Quality of a streamer in the collection book. */
export enum AnchorType {
  Blue = 2,
  Purple = 3,
  Gold = 4,
  Red = 5,
  Pink = 6,
}

/** Bag classes. */
export enum MenuType {
  Item = 1,
  Material = 2,
  Equip = 3,
  CardScrap = 4,
  MammonComp = 5,
  GIFT = 6,
}

/** The slots of the equipment. Their names are older than what they hold now. */
export enum EquipmentPart {
  Suit = 1,
  Pants = 2,
  Shoes = 3,
  Belt = 4,
  Watch = 5,
  Necktie = 6,
  VOICE_CHANGER = 7,
  INTELLIGENT_SOFT = 8,
  Length = 9, // one past the last
}

/** What the player calls the parts, in their order. */
export const partNames = ['麦克风', '声卡', '补光灯', '摄像头', '耳机', '音响', '变声软件', '智能软件'];

/** `type` in the table `SoundData`. */
export enum EnumSoundType {
  None = 0,
  OrdinaryButton = 1,
  UISceneBack = 2,
  UIFloatSceneClose = 3,
  ReceiveButton = 4,
  PropTrainCard = 101,
  OccupationPromote = 102,
  StarPromote = 103,
  StageWin = 104,
  StageFail = 105,
  OrderCome = 106,
  FightHit = 107,
  OrderMonsterClick = 201,
  OrderMonsterKill = 202,
  Applause = 203,
  Recycled = 504,
  ChestOpens = 505,
  AwardsShow = 506,
}

/** `type` in the table `MusicData`, there written as text. */
export enum EnumMusicType {
  None = 0,
  MainUI = 1, // also the login
  OpeningPlot = 3,
  MainOrder = 101,
  DailyOrder = 102,
  BossOrder = 103,
  Banquet = 201,
  ParadiseIsland = 202,
}

/** The experience drinks, weakest to strongest. */
export enum EnumExpAddItemID {
  Min = 1051001,
  Max = 1051003,
}

/** Gift packs of the first recharge. */
export enum EnumFirstChargeGiftID {
  Min = 1080115,
  Max = 1080126,
}

/** What a card does for a department. */
export enum cardSkill {
  analyze = 1,
  design = 2,
  product = 3,
  market = 4,
}

/** Company attributes. */
export enum EnumAttrType {
  ZhiXingLi = 0,
  GouTongLi = 1,
  ChuangZaoLi = 2,
  FenXiLi = 3,
}

/** What a card is good at. */
export enum EnumCardGoodAt {
  None = 0,
  FenXiLi = 1,
  ChuangZaoLi = 2,
  ZhiXingLi = 3,
  GouTongLi = 4,
}

/** Pop-ups wait while the player is not in `Normal`. */
export enum PlayerCommonState {
  Normal = 0,
  Fighting = 1,
  StageOver = 2,
}

/** `SDKType` in the start-up settings. */
export enum SDKPlatformId {
  WX = 0, // the mini-game platform alone
  WXRalo = 1, // with the publisher's SDK
  ApkVX = 2,
}

export enum ShareType {
  common = 0,
  randomGift = 1,
  group = 2,
}

export enum ShareResult {
  success = 0,
  fail = 1,
}

/** State of the company's market analysis. */
export enum WorkState {
  normal = 0,
  doing = 1,
  finish = 2,
}

export enum ProductOrderType {
  TimeOrder = -1,
  TaskOrder = 1, // main line
  TodayOrder = 2,
  LimitOrder = 3, // breakthrough
}

/** State of a production order. */
export enum OrderState {
  Normal = 0,
  Doing = 1,
  Done = 2,
  Finish = 3,
}

/** Where a figure looks, clockwise. */
export enum EnumActionDir {
  Up = 1,
  RightUp = 2,
  Right = 3,
  RightDown = 4,
  Down = 5,
  LeftDown = 6,
  Left = 7,
  LeftUp = 8,
}

/** Active skills of cards. */
export enum EnumSkillType {
  None = 0,
  RoleDamageAdditionSelf = 1,
  ActionTimesAddition = 2,
  ActiveChase = 3,
  RoleDamageAdditionTeam = 4,
  MonsterInjuredAddition = 5,
  ContinuedDemage = 6,
  AoeDamange = 7,
  PercentDamange = 8,
}

export enum EnumFightAttackDataType {
  None = 0,
  ObjHp = 1,
  CardFcnt = 2,
  AddObjBuff = 3,
  AddCardBuff = 4,
  DelObjBuff = 5,
  DelCardBuff = 6,
}

export enum RankType {
  FightPower = 1,
  RoleLev = 2,
}
