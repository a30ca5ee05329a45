/*
 * Shows the bosses of a banquet as figures in a scrolling hall and as a list, and turns a click on
 * either into a walk followed by a fight request. Each show begins the visit, fills the hall
 * through refresh and then listens for boss and chance updates; hiding ends the visit and stops
 * the animations. The visit also names a wanted boss, to which the player walks without a click.
 */
import { bus, getInstance } from '../../../Common';
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { views } from '../../../Core/View/UIManager';
import type { ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { EnumMusicType } from '../../Common/enums';
import { numberedChildren } from '../../Common/nodes/numberedChildren';
import { BossEvent } from '../BossEvent';
import { banquets } from '../BossManager';
import { BossModel } from '../BossModel';
import { addChance, showChancesLeft } from '../chancePurchase';
import { BanquetType } from '../enums';
import { NewBossModel } from '../NewBossModel';
import { BossSelectItem } from './hall/BossSelectItem';
import { HallFloor } from './hall/HallFloor';
import { PanelBanquetEnterView } from './PanelBanquetEnterView';
import { BanquetVisit } from './sides/BanquetVisit';
import type { BossInfoItem } from './sides/BossInfoItem';
import type { BossTeamItem } from './sides/BossTeamItem';

/** The hall in which the player strolls between fights, and walks up to a boss to begin one. */
export class PanelBossSelectView extends ui.Boss.Panel_BossSelectUI {
  /**
   * The declare keyword narrows the type and emits no field; a plain redeclaration could reset
   * what the base class has set.
   */
  declare bossList: ListOf<BossInfoItem>;
  declare teamList: ListOf<BossTeamItem>;

  /**
   * Initialisers run in order after the base constructor: the nodes must exist by then, and floor
   * must stand above visit, which takes it.
   */
  readonly floor = new HallFloor(this.pl_banquet, this.playerNode, this.mainPlayerNode);
  readonly bossItemList = numberedChildren(this.pl_banquet, 'boss').map(node => new BossSelectItem(node));
  private readonly visit: BanquetVisit = new BanquetVisit(this, this.floor, { open: 2, folded: -356 });
  /**
   * Null until refresh finds a banquet row; meanwhile the buy button and the count updates do
   * nothing.
   */
  private banquetType: BanquetType | null = null;

  override onInit() {
    this.pl_banquet.hScrollBar.wheel = false;
    for (const item of this.bossItemList) item.nodeItem.on('click', this, this.onBossClick, [item]);
    // A click on row 2 acts on the figure at index 2, the same index by which refreshBoss hands
    // out the bosses.
    this.bossList.mouseHandler = ({ type }, index) => type === 'click' && this.onBossClick(this.bossItemList.at(index));
    this.clickNode.on('click', this, this.onAreaClick);
    this.btn_close.on('click', this, () => this.visit.askToLeave());
    this.btn_buy.on('click', this, () => this.banquetType && addChance(this.banquetType));
  }

  override onShow() {
    this.visit.begin(EnumMusicType.Banquet);
    this.refresh();
    this.living.play(0, true);
    bus().on(BossEvent.BossEvent_BossUpdate, this, this.refreshBoss);
    bus().on(BossEvent.BossEvent_BanquetListUpdate, this, this.updateLeftCnt);
  }

  override onHide() {
    this.visit.end();
    this.living.stop();
    for (const item of this.bossItemList) item.stop();
  }

  private refresh() {
    const { banquetCfg: row, isGuildBanquet, isNormalBanquet } = banquets();
    loadPicture(this.img_bg, row?.bgRes ?? null);
    this.txt_title.text = isGuildBanquet ? '财团宴会大厅' : '宴会大厅';
    this.txt_banquetLevel.text = row ? `(${row.boss_level[0]}级-${row.boss_level[1]}级)` : '';
    // Set before the request below, since updateLeftCnt drops an answer for another type.
    this.banquetType = row?.type ?? null;
    this.txt_leftTip.text = isNormalBanquet ? '今日收益次数:' : 'BOSS列表';
    this.txt_leftCnt.visible = this.btn_buy.visible = isNormalBanquet;
    if (isNormalBanquet) getInstance(BossModel).getBanquetListTos(BanquetType.normal);
    this.refreshBoss();
  }

  private updateLeftCnt(type: BanquetType, used: number) {
    if (type === this.banquetType) showChancesLeft(this.txt_leftCnt, type, used, '#83da0f');
  }

  // Bosses

  private refreshBoss() {
    const { bosses, wanted } = this.visit.listBosses();
    // Figures beyond the end of the list get null: with five figures and three bosses, indexes 3
    // and 4 are emptied.
    for (const [index, item] of this.bossItemList.entries()) item.setData(bosses.at(index) ?? null);
    const goal = this.bossItemList.find(({ bossInfo }) => bossInfo?.id === wanted);
    if (!goal) return;
    // While the enter view is still up, the walk waits for its end event; once keeps it from
    // starting again at a later entrance.
    if (!views().getView(PanelBanquetEnterView)?.visible) return this.onBossClick(goal);
    bus().once(BossEvent.BossEvent_BanquetEnterEnd, this, this.onBossClick, [goal]);
  }

  /** Walks up to a boss, and then asks the server for the fight, even if the boss is resting. */
  private onBossClick(item: BossSelectItem | undefined) {
    if (!item?.bossInfo) return;
    // The id is taken before the walk, because refreshBoss may give this figure another boss on
    // the way.
    const { id } = item.bossInfo;
    this.floor.playerTo(item.nodeItem.x - this.playerNode.x, 0, () => getInstance(NewBossModel).enterBossTos(id));
  }

  private onAreaClick() {
    this.floor.playerTo(this.playerNode.mouseX, this.playerNode.mouseY);
  }
}
