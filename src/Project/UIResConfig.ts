import { Dictionary, ObjectUtil } from '../Common';
import { ConfigDictonary } from './ConfigDictonary';
import { type ClassName, findClass } from './joins';
import { addResources, type Resources } from './resources';

const bursts = ['res/DragonBones/Effect/danmutexiao.sk', 'res/DragonBones/Effect/danmutexiao.png'];

// The build makes the atlases whose pictures are named somewhere; one without any needs its whole path here.
const resources: Resources = {
  MoneyViewUperPanel: ['MainUINew'],
  BottomSystemBtnsView: ['MainUINew'],
  PanelMainUI: ['MainUINew', 'Vip'],
  PanelLoginView: ['Login', 'MainUI'],
  PanelCreateRole: ['Login'],
  OperaView: ['Background'],
  MissionView: ['Mission'],
  PanelCardView: ['Card', 'res/DragonBones/Huode/renwuhuode.png'],
  CardNewRoleView: ['Card'],
  PVEStageView: ['res/Image/Common/common2_009.png', 'Card'],
  NegotiationFightView: ['res/atlas/Animation/Negotiation.atlas'],
  PVEStageOverView: ['PVENew', 'Card'],
  PanelPackage: ['Background'],
  'Player.Pop_LevelUp': ['Player', 'res/atlas/PVE.atlas'],
  'Player.PanelLevelUp': ['Player', 'res/atlas/PVE.atlas'],
  DustShopView: ['res/atlas/Dust.atlas', 'CardRecycle'],
  PanelDrawNew: ['Common', 'Card'],
  GoodsFromTip: ['Common'],
  CardRecycleView: ['Card', 'CardRecycle'],
  EquipmentRecycleView: ['res/DragonBones/CardRecycle/crumble.sk', 'res/DragonBones/CardRecycle/crumble.png'],
  GuideView: ['Guide'],
  PanelGrowMainView: ['GrowSys', 'res/Image/Common/common2_033.png'],
  LearnTalentView: ['GrowSys'],
  PanelChat: ['Common', 'Chat'],
  PanelRank: ['Player'],
  PanelUserInfoView: ['EquipmentIcon'],
  PopviewGotNoWearTip: ['Equipment'],
  PopviewNotGotTip: ['Equipment'],
  PopviewWearEquipTip: ['Equipment'],
  PanelEquipmentFuseNew: ['Equipment', 'EquipmentIcon'],
  Mail_SystemMailView: ['Mail'],
  MailContentView: ['Mail'],
  PanelRankActivityView: [],
  PanelNewOrderView: ['Order'],
  Panel_ConAndSoulMate: ['SoulMate'],
  ChatBarView: ['ChatFace'],
  SceneBoss: ['SkillIcon', 'Login'],
  PanelLuxuryShipView: ['SkillIcon'],
  CornerAlert: ['CornerAlert'],
  'BusyCompetition.Panel_Hall': ['BusyCompetition'],
  'BusyCompetition.Panel_Fight': ['BusyCompetition', 'SkillIcon'],
  'BusyCompetition.Panel_Shop': ['BusyCompetition', 'SkillIcon'],
  MammonMainView: ['res/atlas/res/AniRes.atlas'],
  PanelwebCastMain: ['WebCastActivity'],
  FansInteractionView: bursts,
  CarInteractionView: [...bursts, ...[1, 2, 3, 4].map(number => `res/Image/WebCast/car_info_${number}.png`)],
  GomokuView: bursts,
  PanelTitleBattle: ['res/DragonBones/Title/jineng_1.png', 'res/DragonBones/Title/jineng_2.png'],
};

/** The names by which the tutorial and the links mean screens; some differ from the class. */
const names: (ClassName | [name: string, cls: ClassName])[] = [
  'PVEStageOverView',
  'PanelOrderProduct',
  'PanelMainUI',
  'SceneMain',
  'PanelGrowMainView',
  'PanelDrawNew',
  'PanelInvest',
  'PanelVip',
  'PanelRenown',
  'PanelwebCastMain',
  'PanelGiftBox',
  'CardNewRoleView',
  'PanelCardView',
  'PanelTitlePromotion',
  'Panel_NewWearEquip',
  'PanelEquipmentFilter',
  'Panel_Equip',
  'PVEStageView',
  'PanelBattle',
  'MissionView',
  'PopStageInfo',
  'PVEOperaOverView',
  'Panel_ConAndSoulMate',
  'PanelGuild',
  'NewPanelLuxuryCarView',
  ['Panel_Friend', 'FriendView'],
  ['Panel_GiveGift', 'PanelGiveGift'],
];

/** What views need beyond their own layouts, and how tables name them. */
export class UIResConfig extends ConfigDictonary<string[]> {
  /** The keys of the classes that show as one instance at a time. */
  singleton: string[] = [];
  configName2Cls = new Dictionary<Function>();

  constructor() {
    super();
    this.setSingleton([findClass('PanelEffect')].filter(Boolean));
    addResources(this, resources);
    for (const entry of names) {
      const [name, cls] = Array.isArray(entry) ? entry : [entry, entry];
      this.configName2Cls.set(name, findClass(cls));
    }
  }

  setSingleton(list: Function[]) {
    for (const cls of list) this.singleton.push(ObjectUtil.getClsName(cls));
  }
}
