import { bus, getInstance } from '../../../Common';
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { type Fn, type Picture, Point, Rect } from '../../../engine';
import type { ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { BossEvent } from '../../Boss/BossEvent';
import { BossModel } from '../../Boss/BossModel';
import { addChance, showChancesLeft } from '../../Boss/chancePurchase';
import { BanquetType } from '../../Boss/enums';
import { BanquetVisit } from '../../Boss/View/sides/BanquetVisit';
import type { BossInfoItem } from '../../Boss/View/sides/BossInfoItem';
import type { BossTeamItem } from '../../Boss/View/sides/BossTeamItem';
import { BossRoleCamera } from '../../Boss/ViewComp/BossRoleCamera';
import { EnumMusicType } from '../../Common/enums';
import { MathUtil } from '../../Common/MathUtil';
import { numberedChildren } from '../../Common/nodes/numberedChildren';
import { Tips } from '../../TipAlert/Tips';
import { ParadiseLandEffectView } from '../ParadiseLandEffectView';
import { ParadiseMap } from '../ParadiseMap';
import { ParadiseMapData, type Spot } from '../ParadiseMapData';
import { Fleet } from './Fleet';
import { IslandItem } from './IslandItem';
import type { ParadiseLandRoleView } from './ParadiseLandRoleView';
import { Restaurants } from './Restaurants';

/** How far ships keep from the edges of the map. */
const border = { top: 200, right: 150, bottom: 100, left: 150 };

const model = () => getInstance(BossModel);

/** The sea on which the players sail from boss to boss, and to the restaurants between them. */
export class SceneParadiseLand extends ui.ParadiseLand.Scene_ParadiseLandUI {
  declare bossList: ListOf<BossInfoItem>;
  declare teamList: ListOf<BossTeamItem>;

  readonly map = new ParadiseMap();
  readonly islandItemList: IslandItem[] = numberedChildren(this.landNode, 'island', 0).map(
    node => new IslandItem(node, this.uiNode, island => this.gotoLand(island, this.tap)),
  );
  readonly fleet = new Fleet(this.roleNode);
  readonly mainRole = this.fleet.mainRole;
  readonly restaurants: Restaurants = new Restaurants(this);
  readonly effectView = new ParadiseLandEffectView(this);
  private readonly camera = new BossRoleCamera(this.pl_scene, this.mainRole);
  private readonly visit: BanquetVisit = new BanquetVisit(this, this.fleet, { open: 0, folded: -355 });

  override onInit() {
    for (const bar of [this.pl_scene.hScrollBar, this.pl_scene.vScrollBar]) bar.touchScroll = bar.wheel = false;
    for (const tile of numberedChildren(this.mapNode, '0')) {
      loadPicture(tile as Picture, `res/Image/ParadiseLand/${tile.name}.png`);
    }
    this.bossList.mouseHandler = ({ type }, index) => type === 'click' && this.gotoLand(this.islandItemList.at(index));
    this.mapNode.on('click', this, this.onMapClick);
    this.btn_buy.on('click', this, () => addChance(BanquetType.paradiseLand));
    this.btn_exit.on('click', this, () => this.visit.askToLeave());
  }

  override onShow() {
    const { restaurants } = this;
    this.visit.begin(EnumMusicType.ParadiseIsland);
    bus().on(BossEvent.BossEvent_BanquetListUpdate, this, this.updateLeftCnt);
    bus().on(BossEvent.BossEvent_CollectionUpdate, this, () => restaurants.refreshCollection());
    bus().on(BossEvent.BossEvent_BossUpdate, this, this.refreshBoss);
    bus().on(BossEvent.BossEvent_BanquetRoleMove, this, this.moveRole);
    this.refreshBoss();
    model().getBanquetListTos(BanquetType.paradiseLand);
    restaurants.refreshCollection();
    this.timer.every(1000, restaurants, restaurants.update);
    this.timer.later(this.camera, this.camera.startFollow);
    this.effectView.onShow();
  }

  override onHide() {
    this.visit.end();
    this.timer.end();
    this.restaurants.stopCollect();
    this.camera.stopFollow();
    for (const island of this.islandItemList) island.clear();
    this.effectView.onHide();
    this.map.clearAllData();
  }

  /** Any order ends a meal, also one that can't be carried out. */
  sailTo({ x, y }: Spot, onArrival?: Fn) {
    this.restaurants.stopCollect();
    if (this.playerTo(this.mainRole, x, y, onArrival)) model().rolePosTos(x, y);
  }

  private get tap() {
    return new Point(this.landNode.mouseX, this.landNode.mouseY);
  }

  private refreshBoss() {
    const { bosses, wanted } = this.visit.listBosses();
    this.map.clearAllData();
    for (const [index, island] of this.islandItemList.entries()) {
      island.setData(bosses.at(index) ?? null);
      const { rect } = island;
      if (rect) this.map.addLand(new Rect(rect.x + 2, rect.y + 2, rect.width - 2, rect.height - 2));
    }
    this.gotoLand(this.islandItemList.find(({ bossInfo }) => bossInfo?.id === wanted));
  }

  private updateLeftCnt(type: BanquetType, used: number) {
    if (type === BanquetType.paradiseLand) showChancesLeft(this.txt_leftCnt, type, used);
  }

  private moveRole(id: number, pos: Spot, act: number) {
    const figure = this.fleet.roleDic.get(id);
    if (!figure) return;
    if (act === 0) this.playerTo(figure, pos.x, pos.y);
    else this.fleet.put(figure, pos);
  }

  private playerTo(figure: ParadiseLandRoleView, x: number, y: number, onArrival?: Fn) {
    const path = figure.x === x && figure.y === y ? [] : this.map.getPath(figure.x, figure.y, x, y);
    if (path) figure.movePath(path, onArrival);
    else Tips.ShowTip('无法到达目标区域');
    return !!path;
  }

  /** Towards the tap, as far as the border. */
  private onMapClick() {
    const { x, y, width, height } = this.landNode;
    const { top, right, bottom, left } = border;
    const waters = new Rect(x + left, y + top, width - left - right, height - top - bottom);
    const { tap } = this;
    const isWithin = MathUtil.CheckPointInRect(tap.x, tap.y, waters);
    const goal = isWithin ? tap : new ParadiseMapData(waters).crossing(tap, this.mainRole);
    if (goal) this.sailTo(goal);
  }

  /** Towards a point of the island, its anchor unless given. At the shore the player asks for the boss. */
  private gotoLand(island: IslandItem | undefined, point?: Spot) {
    if (!island?.rect || !island.bossInfo) return;
    const { id } = island.bossInfo;
    const [land, goal] = [new ParadiseMapData(island.rect), point ?? island.parentNode];
    if (!land.holds(goal)) return this.sailTo(goal);
    // A ship that is rounding the island lies just within its shore, and has nothing to cross.
    this.sailTo(land.crossing(this.mainRole, goal) ?? this.mainRole, () => model().enterBossTos(id));
  }
}
