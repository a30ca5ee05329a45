import { AddEventDispatch, EventDispatcher, getInstance } from '../../../Common';
import { ImgLoader } from '../../../Core/Loader/ImgLoader';
import { UIManager } from '../../../Core/View/UIManager';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { EnumMusicType } from '../../Common/enums';
import { numberedChildren } from '../../Common/numberedChildren';
import { SoundManager } from '../../Sound/SoundManager';
import { Alert } from '../../TipAlert/Alert';
import { BossEvent } from '../BossEvent';
import { BossManager } from '../BossManager';
import { BossModel } from '../BossModel';
import { addChance, showChancesLeft } from '../chancePurchase';
import { BanquetState, BanquetType } from '../enums';
import { NewBossModel } from '../NewBossModel';
import { BossSelectItem } from './hall/BossSelectItem';
import { HallFloor } from './hall/HallFloor';
import { PanelBanquetEnterView } from './PanelBanquetEnterView';
import { PanelBanquetInfoView } from './PanelBanquetInfoView';
import { BossInfoItem, bossesInOrder } from './sides/BossInfoItem';
import { BossTeamItem } from './sides/BossTeamItem';
import { Fold } from './sides/Fold';
import { RefreshItem } from './sides/RefreshItem';

const banquet = () => getInstance(BossManager);
const views = () => getInstance(UIManager);
const playMusic = (type: EnumMusicType) => getInstance(SoundManager).PlayMusic(String(type));

/** The hall in which the player strolls between fights, and walks up to a boss to begin one. */
export class PanelBossSelectView extends ui.Boss.Panel_BossSelectUI {
  declare bossList: ListOf<BossInfoItem>;
  declare teamList: ListOf<BossTeamItem>;

  readonly floor = new HallFloor(this.pl_banquet, this.playerNode, this.mainPlayerNode);
  readonly bossItemList = numberedChildren(this.pl_banquet, 'boss').map(node => new BossSelectItem(node));
  private readonly refreshItem = new RefreshItem(this.btn_refresh, this.refreshItemNode);
  private readonly folds = [
    new Fold(this.box_bossList, this.btn_bossFold, { open: 2, folded: -356, ms: 300 }),
    new Fold(this.box_teamList, this.btn_teamFold, { open: 596, folded: 720, ms: 150 }),
  ];
  private banquetType: BanquetType | null = null;

  override onInit() {
    for (const { hScrollBar, vScrollBar } of [this.pl_banquet, this.bossList]) (hScrollBar ?? vScrollBar).wheel = false;
    for (const item of this.bossItemList) item.nodeItem.on('click', this, this.onBossClick, [item]);
    BaseItemRender.setListHandler(this.bossList, BossInfoItem);
    BaseItemRender.setListHandler(this.teamList, BossTeamItem);
    this.bossList.mouseHandler = ({ type }, index) => type === 'click' && this.onBossClick(this.bossItemList.at(index));
    this.clickNode.on('click', this, this.onAreaClick);
    this.btn_close.on('click', this, this.onCloseClick);
    this.btn_buy.on('click', this, () => this.banquetType && addChance(this.banquetType));
  }

  override onShow() {
    const { floor } = this;
    banquet().endBossFightSettle();
    playMusic(EnumMusicType.Banquet);
    views().closeView2(PanelBanquetInfoView);
    this.refresh();
    this.living.play(0, true);
    AddEventDispatch(BossEvent.BossEvent_BossUpdate, this, this.refreshBoss);
    AddEventDispatch(BossEvent.BossEvent_BanquetRoleEnter, this, roleId => floor.addRole(roleId));
    AddEventDispatch(BossEvent.BossEvent_BanquetRoleLeave, this, roleId => floor.removeRole(roleId));
    AddEventDispatch(BossEvent.BossEvent_BanquetRoleUpdate, this, roleId => floor.updateRole(roleId));
    AddEventDispatch(BossEvent.BossEvent_BanquetListUpdate, this, this.updateLeftCnt);
    AddEventDispatch(BossEvent.BossEvent_TeamUpdate, this, this.refreshTeam);
    AddEventDispatch(BossEvent.BossEvent_TeamJoin, this, roleId => this.markTeammate(roleId, true));
    AddEventDispatch(BossEvent.BossEvent_TeamLeave, this, roleId => this.markTeammate(roleId, false));
  }

  override onHide() {
    playMusic(EnumMusicType.MainUI);
    getInstance(EventDispatcher).offCallers(new Set([this]));
    this.living.stop();
    this.floor.clear();
    for (const item of this.bossItemList) item.stop();
    for (const row of this.bossList.script ?? []) row.onDispose();
    for (const fold of this.folds) fold.complete();
  }

  private refresh() {
    const { banquetCfg: row, isGuildBanquet, isNormalBanquet } = banquet();
    getInstance(ImgLoader).SetImgSource(row?.bgRes ?? null, this.img_bg);
    this.txt_title.text = isGuildBanquet ? '财团宴会大厅' : '宴会大厅';
    this.txt_banquetLevel.text = row ? `(${row.boss_level[0]}级-${row.boss_level[1]}级)` : '';
    this.banquetType = row?.type ?? null;
    this.txt_leftTip.text = isNormalBanquet ? '今日收益次数:' : 'BOSS列表';
    this.txt_leftCnt.visible = this.btn_buy.visible = isNormalBanquet;
    if (isNormalBanquet) getInstance(BossModel).getBanquetListTos(BanquetType.normal);
    this.floor.refreshRoleList();
    this.refreshBoss();
    this.refreshTeam();
  }

  private updateLeftCnt(type: BanquetType, used: number) {
    if (type === this.banquetType) showChancesLeft(this.txt_leftCnt, type, used, '#83da0f');
  }

  // Bosses

  private refreshBoss() {
    const [wanted, bosses] = [banquet().goToBoss, bossesInOrder()];
    banquet().goToBoss = null;
    for (const [index, item] of this.bossItemList.entries()) item.setData(bosses.at(index) ?? null);
    this.bossList.array = bosses;
    this.refreshItem.refresh();
    const goal = this.bossItemList.find(({ bossInfo }) => bossInfo?.id === wanted);
    if (!goal) return;
    if (!views().getView(PanelBanquetEnterView)?.visible) return this.onBossClick(goal);
    getInstance(EventDispatcher).once(BossEvent.BossEvent_BanquetEnterEnd, this, this.onBossClick, [goal]);
  }

  /** A resting boss is asked all the same. */
  private onBossClick(item: BossSelectItem | undefined) {
    if (!item?.bossInfo) return;
    const { id } = item.bossInfo;
    this.floor.playerTo(item.nodeItem.x - this.playerNode.x, 0, () => getInstance(NewBossModel).enterBossTos(id));
  }

  private onAreaClick() {
    this.floor.playerTo(this.playerNode.mouseX, this.playerNode.mouseY);
  }

  // The team

  private refreshTeam() {
    this.teamList.array = [0, 1];
    for (const [roleId, figure] of this.floor.roleDic) figure.setTeammate(banquet().checkIsMyTeamate(roleId));
  }

  private markTeammate(roleId: number, isTeammate: boolean) {
    this.teamList.refresh();
    this.floor.roleDic.get(roleId)?.setTeammate(isTeammate);
  }

  private onCloseClick() {
    Alert.ShowAlert('确定退出宴会？', () => {
      if (banquet().isInBanquet) banquet().leaveState(BanquetState.banquet);
      else this.close();
    });
  }
}
