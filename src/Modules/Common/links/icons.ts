/** The features that the main screen opens: `OnlyName` in the table `MainUI`. */
export const icons = {
  Icon_Activity: 'Activity',
  Icon_Product: 'Product', // the player's live room
  Icon_Stage: 'Stage',
  Icon_Package: 'Package',
  Icon_Task: 'Task',
  Icon_Card: 'Card', // streamers
  Icon_Company: 'Company', // the company scene
  Icon_Draw: 'Draw',
  Icon_Recycle: 'Recycle',
  Icon_DustShop: 'DustShop', // points shop
  Icon_Banquet: 'Banquet',
  Icon_MansionScene: 'MansionScene',
  Icon_Rank: 'Rank',
  Icon_Mail: 'Mail',
  Icon_Shop: 'Shop',
  Icon_RankActivity: 'RankActivity',
  Icon_SoulMate: 'SoulMate',
  Icon_LuxuryCar: 'LuxuryCar',
  Icon_LuxuryShip: 'LuxuryShip', // yacht
  Icon_Weal: 'Weal', // welfare
  Icon_Transaction: 'Transaction', // player market
  Icon_SceneChange: 'SceneChange', // between city and factory
  Icon_Order: 'Icon_Order',
  Icon_Vip: 'Icon_Vip',
  Icon_GM: 'GM', // developer console
  Icon_Share: 'Share',
  Icon_Boss: 'Boss', // matches
  Icon_Home: 'home', // growth of the role
  Icon_Achievement: 'Achievement',
  Icon_JobAppoint: 'Icon_JobAppoint', // job appointment
  Icon_HuntTreasure: 'Icon_HuntTreasure',
  Icon_Guild: 'Guild',
  Icon_Friend: 'Friend',
  Icon_Friend_Talk: 'FriendTalk',
  Icon_FirstPay: 'Icon_FirstPay',
  Icon_Ask: 'Ask', // daily quiz
  Icon_BusyCompetition: 'Icon_BusyCompetition',
  Icon_WeekMidActivity: 'Icon_WeekMidActivity',
  Icon_WeekendActivity: 'Icon_WeekendActivity',
  Icon_SevenDayGoal: 'SevenDayGoal',
  Icon_FirePower: 'Firepower', // event of the live room
  Icon_EquipMain: 'Icon_EquipMain',
  Icon_EquipMaintain: 'Icon_EquipMaintain',
  Icon_EquipGemstone: 'Icon_EquipGemstone',
  Icon_EquipCompose: 'Icon_EquipCompose',
  Icon_EquipRefine: 'Icon_EquipRefine',
  Icon_EquipStageUp: 'Icon_EquipStageUp',
  Icon_EquipStarUp: 'Icon_EquipStarUp',
  Icon_EquipRecycle: 'Icon_EquipRecycle',
  Icon_EquipForge: 'Icon_EquipForge', // sets
  Icon_DailyPay: 'DailyPay',
  Icon_Charge: 'Charge',
  Icon_Train: 'Train',
  Icon_Lottery: 'Icon_Lottery', // zodiac
  Icon_Party: 'Party',
  Icon_Setting: 'Icon_Setting',
  Icon_WishShop: 'Icon_WishShop',
  Icon_CrossService: 'Icon_CrossService', // everything across servers
  Icon_SecretShop: 'Icon_SecretShop',
  Icon_Renown: 'Icon_Renown', // promotion
  Icon_Invest: 'Icon_Invest',
  Icon_Mammon: 'Icon_Mammon', // blessing of the god of wealth
  Icon_ItemCompound: 'Icon_ItemCompound',
  Icon_TalentFight: 'Icon_TalentFight', // talent contest
  Icon_GuildRedEnvelope: 'Icon_GuildRedEnvelope',
  Icon_Strategy: 'Strategy', // strategy goals
  Icon_Primp: 'Icon_Primp', // dress-up of the live room
  Icon_Billboard: 'Billboard', // recommendation slots
} as const;
