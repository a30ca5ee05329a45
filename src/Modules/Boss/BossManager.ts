import { Dictionary, getInstance, oneOf } from '../../Common';
import { views } from '../../Core/View/UIManager';
import { clock } from '../../engine';
import { chat } from '../Chat/ChatManager';
import { CommonEnum } from '../Common/CommonEnum';
import { GoodsColor } from '../Common/enums';
import { Global } from '../Common/Global';
import { icons } from '../Common/links/icons';
import { mates } from '../ConAndSoulMate/ConAndSoulManager';
import { rowsOf } from '../Config/rowsOf';
import type { BanquetInfo } from '../Config/Tables';
import { CornerAlertType } from '../CornerAlert/CornerAlertType';
import { CornerAlert } from '../CornerAlert/View/CornerAlert';
import { mainUi } from '../MainUI/MainUiManager';
import type { EquipItemVo } from '../Package/EquipItemVo';
import { SceneParadiseLand } from '../ParadiseLand/View/SceneParadiseLand';
import { TalentFightModel } from '../TalentFight/TalentFightModel';
import { PanelTalentFight } from '../TalentFight/View/PanelTalentFight';
import { QuickUse } from '../UIUpPanel/QuickUse';
import { BanquetRules } from './BanquetRules';
import type { BossInfo } from './BossInfo';
import { BossModel } from './BossModel';
import { offerChance } from './chancePurchase';
import { BossFightController } from './cls/BossFightController';
import { admittedCompanions } from './companions';
import { checkEntry } from './entryChecks';
import { BanquetState, BanquetType, type SpeakType } from './enums';
import { banquetRow, bossSetting, restLeft, talentRow } from './lookups';
import { NewBossModel } from './NewBossModel';
import type { BanquetRole, BossAward, BossRecord, CollectRecord, FightEnterInfo } from './records';
import type { TeamInfo } from './TeamInfo';
import { PanelBanquetSelectView } from './View/PanelBanquetSelectView';
import { PanelBossAwardsView } from './View/PanelBossAwardsView';
import { PanelBossSelectView } from './View/PanelBossSelectView';
import { SceneBoss } from './View/SceneBoss';

type Id = number | null;

/** Milliseconds from a boss's fall to its settlement, and from there to the end of its drops. */
const settleDelay = 500;
const dropTime = 3000;

const model = () => getInstance(BossModel);
const hall = () => views().getView(PanelBossSelectView);
const sea = () => views().getView(SceneParadiseLand);
const fightScene = () => views().getView(SceneBoss);

/** Where the player is among the banquets, the chances of the day, and the course of a boss fight. */
export class BossManager extends BanquetRules {
  curState = BanquetState.idle;
  /** By kind. A kind that the server hasn't told of has no entry. */
  leftCntDic = new Dictionary<number | null>();
  buyCntDic = new Dictionary<number | null>();

  // What the last request to enter has asked for
  isOpenBanquet = false;
  isPopBanquetEnter = false;
  goToBoss: Id = null;

  // What the server tells of the current banquet
  smId: Id = null;
  carId: Id = null;
  readonly bossDic = new Dictionary<BossInfo>();
  readonly banquetRoleDic = new Dictionary<BanquetRole>();
  readonly collectDic = new Dictionary<CollectRecord>();
  /** The banquet of each boss that the player follows. */
  readonly focusBossDic = new Dictionary<number>();
  myTeamInfo: TeamInfo | null = null;
  collectCnt: number | null = null;
  mainRoleDeadTime: number | null = null;

  // The fight, and the last fall of a boss
  controller: BossFightController | null = null;
  lastTargetPos: Id = null;
  lastTargetId: Id = null;
  awards: BossAward[] | null = null;
  belongRoleId: Id = null;
  /** On the frame clock. */
  bossDeadTime: number | null = null;
  /** Equipment that is offered once the fall is settled. */
  equipTipList: EquipItemVo[] = [];

  // How likely an attack comes with a line: of the boss, at the boss, at another role
  bossSpeakRand = 0;
  roleSpeakRand = 0;
  roleSpeakRand2 = 0;

  private _banquetId: Id = null;
  private _banquetCfg: BanquetInfo | null = null;
  private _bossId: Id = null;
  private _isSettle = false;
  private _tiredDic = new Dictionary<number | null>();

  constructor() {
    super();
    this.init();
  }

  init() {
    this.awards = null;
    this.equipTipList = [];
    this.leftCntDic = new Dictionary();
    this.buyCntDic = new Dictionary();
    this._tiredDic = new Dictionary();
    this._isSettle = false;
    this.curState = BanquetState.idle;
    [this.bossSpeakRand, this.roleSpeakRand, this.roleSpeakRand2] = [9, 10, 11].map(id => bossSetting(id) ?? 0);
  }

  override CleanData() {
    clock.stopAll(this);
    this.dropController();
    for (const records of [this.bossDic, this.banquetRoleDic, this.collectDic, this.focusBossDic]) records.clear();
    this.myTeamInfo = this.collectCnt = this.goToBoss = null;
    this.init();
  }

  // Where the player is

  /** The server has told of banquets. */
  get isOpen() {
    return this.leftCntDic.getCount() > 0 || !this.isInIdle;
  }

  get isInIdle() {
    return this.curState === BanquetState.idle;
  }

  get isInBanquet() {
    return this.curState === BanquetState.banquet;
  }

  get isInFight() {
    return this.curState === BanquetState.fight;
  }

  get isInSettle() {
    return this._isSettle;
  }

  get bossId() {
    return this._bossId;
  }

  get banquetId() {
    return this._banquetId;
  }

  /** It stays when the player has left, and so do the six flags below. */
  get banquetCfg() {
    return this._banquetCfg;
  }

  get isNormalBanquet() {
    return this._banquetCfg?.type === BanquetType.normal;
  }

  get isCityBanquet() {
    return this._banquetCfg?.type === BanquetType.city;
  }

  get isGuildBanquet() {
    return this._banquetCfg?.type === BanquetType.guild;
  }

  get isPersonBanquet() {
    return this._banquetCfg?.type === BanquetType.person;
  }

  get isParadiseLand() {
    return this._banquetCfg?.type === BanquetType.paradiseLand;
  }

  get isTalentFight() {
    return this._banquetCfg?.type === BanquetType.talentFight;
  }

  setBanquet(banquetId: number) {
    this._banquetId = banquetId;
    this._banquetCfg = banquetRow(banquetId);
  }

  // Who is there

  checkIsMyTeamate(roleId: number) {
    return roleId !== Global.role_id && !!this.myTeamInfo?.teammate.some(({ role_id }) => role_id === roleId);
  }

  /** Whether the soul mates together are charming enough for one to come along. */
  checkSoulMateLimit(banquetId: number) {
    const banquet = banquetRow(banquetId);
    return !!banquet && mates().getTotalCharm() >= banquet.sm_limit;
  }

  checkBossNeedRefresh() {
    return this.bossDic.getEntrys().some(({ value }) => restLeft(value.pBoss) > 0);
  }

  updateBossInfo(pBoss: BossRecord) {
    this.bossDic.get(pBoss.boss_id)?.updateData(pBoss);
  }

  updateTiredTime(banquetId: number, tiredTime: number) {
    this._tiredDic.set(banquetId, tiredTime);
  }

  getTiredTime(banquetId: Id) {
    return this._tiredDic.get(banquetId) ?? 0;
  }

  getSpeakStr(type: SpeakType, id: number) {
    return rowsOf('BossSpeak').findLast(line => line.type === type && line.id === id)?.value ?? null;
  }

  getRandomSpeakStr(type: SpeakType): string | null {
    const lines = rowsOf('BossSpeak').filter(line => line.type === type);
    return oneOf(lines)?.value ?? null;
  }

  // Chances

  initBossCnt() {
    const { person, city, normal, paradiseLand } = BanquetType;
    for (const type of [person, city, normal, paradiseLand]) model().getBanquetListTos(type);
  }

  hasChanceLeft(type: BanquetType) {
    return (this.leftCntDic.get(type) ?? 0) > 0;
  }

  checkRedPointByType(type: BanquetType) {
    return Global.level >= this.getOpenLevel(type) && this.hasChanceLeft(type);
  }

  checkRedPoint() {
    return [BanquetType.normal, BanquetType.city, BanquetType.person].some(type => this.checkRedPointByType(type));
  }

  buyBossCnt(type: BanquetType) {
    offerChance(type);
  }

  // Coming and going

  /** A companion of 0 is none; one that is absent is chosen for the player. */
  enterBanquet(banquetId: number, soulMateId?: Id, carId?: Id, shipId?: Id, isPopBossEnter = true, goToBoss?: Id) {
    const banquet = banquetRow(banquetId);
    if (!banquet) return;
    checkEntry(banquet, goToBoss, isPay => {
      this.isPopBanquetEnter = isPopBossEnter;
      this.isOpenBanquet = true;
      const companions = admittedCompanions(banquet, [soulMateId, carId, shipId]);
      if (banquet.type === BanquetType.person || banquet.type === BanquetType.talentFight) {
        return getInstance(TalentFightModel).enterTalentTos(banquetId, goToBoss ?? undefined, ...companions);
      }
      if (goToBoss) this.goToBoss = goToBoss;
      model().enterBanquetTos(banquetId, ...companions, isPay);
    });
  }

  leaveState(state: BanquetState) {
    getInstance(NewBossModel).levelBossTos(state);
  }

  /** Brings back the fight, the hall or the sea from another screen. False outside a banquet. */
  returnToBanquet() {
    if (this.isInIdle) return false;
    this.removeAlerts();
    const place = this.isParadiseLand ? SceneParadiseLand : PanelBossSelectView;
    views().openView(this.isInFight ? SceneBoss : place);
    return true;
  }

  /** All that call the player back. */
  removeAlerts() {
    const { BossAttacked, BossRoleDie, BossRank } = CornerAlertType;
    for (const type of [BossAttacked, BossRoleDie, BossRank]) CornerAlert.removeCornerAlert(type);
  }

  toIdleState() {
    CornerAlert.removeCornerAlert(CornerAlertType.BossAttacked);
    CornerAlert.removeCornerAlert(CornerAlertType.BossRoleDie);
    this.curState = BanquetState.idle;
    const places = [hall(), fightScene(), sea()];
    if (places.some(place => place?.visible)) this.openWayIn();
    for (const place of places) views().closeView3(place, false);
    this.dropController();
  }

  /** The screen from which banquets of the current kind are entered. */
  private openWayIn() {
    const city = mainUi();
    if (this.isGuildBanquet) city.OnClickIcon(icons.Icon_Guild, [3]);
    else if (this.isParadiseLand) city.OnClickIcon(icons.Icon_CrossService, [0]);
    else if (this.isTalentFight) city.OnClickIcon(icons.Icon_TalentFight);
    else views().openView(PanelBanquetSelectView);
  }

  // The fight

  getFightController() {
    return this.controller;
  }

  enterBoss() {
    if (this._bossId) model().enterBossTos(this._bossId);
  }

  startBossFight(enterInfo: FightEnterInfo) {
    // A scene that still shows the last fight has to be built anew.
    views().closeView3(fightScene(), false);
    this.dropController();
    this.curState = BanquetState.fight;
    this.setBanquet(enterInfo.party_id);
    this._bossId = enterInfo.boss_id;
    this.countChancesUsed(enterInfo.daily_cnt);
    this.controller = new BossFightController(enterInfo);
    model().getSkillInfoTos();
    model().getTeamInfoTos();
    const picker = views().getView(PanelBanquetSelectView);
    for (const view of [picker, hall(), sea(), views().getView(PanelTalentFight)]) views().closeView3(view, false);
    views().openView(SceneBoss);
  }

  /** The boss has fallen to the role `belongId`. */
  bossFightSettle(belongId: number, awards: BossAward[] | null) {
    this._isSettle = true;
    clock.after(settleDelay, this, this.settle, [belongId, awards]);
  }

  needShowDrop() {
    return this.bossDeadTime !== null && clock.now - this.bossDeadTime <= dropTime;
  }

  endBossFightSettle() {
    const won = this.belongRoleId === Global.role_id ? this.awards : null;
    this._isSettle = false;
    this.awards = null;
    if (won) views().popView(PanelBossAwardsView, [won]);
    else this.offerWaitingEquipment();
  }

  offerWaitingEquipment() {
    for (const piece of this.equipTipList.splice(0)) QuickUse.Ins.AddShowItem(piece);
  }

  /** Leaves `curState` as it is. */
  endBossFight() {
    if (this.isInFight) this.dropController();
  }

  private dropController() {
    this.controller?.stopAutoSkill();
    this.controller?.destroy();
    this.controller = null;
  }

  private countChancesUsed(used: number) {
    const type = this._banquetCfg?.type;
    const limit = type && this.getMaxCntByType(type);
    if (limit != null) this.leftCntDic.set(type, limit - used);
  }

  private settle(belongId: number, awards: BossAward[] | null) {
    this.awards = awards;
    this.belongRoleId = belongId;
    this.bossDeadTime = clock.now;
    if (awards && !fightScene()?.visible) CornerAlert.addCornerAlert(CornerAlertType.BossRank);
    if (belongId === Global.role_id) this.announceCooperation();
    if (this._banquetCfg) model().getBanquetListTos(this._banquetCfg.type);
  }

  private announceCooperation() {
    const [banquet, boss] = [this._banquetCfg, talentRow(this._bossId)];
    if (!banquet || !boss) return;
    const line = (background: number) => {
      const [blue, red] = [GoodsColor.Blue, GoodsColor.Red].map(color => CommonEnum.chatColor(color, background));
      return `你在<${blue}>${banquet.name}</>与<${red}>${boss.name}</>达成合作!`;
    };
    chat().addSystemMsg(line(0));
    chat().addLatestMsg(line(1));
  }
}

export const banquet = () => banquets();

export const banquets = () => getInstance(BossManager);
