import { bus, clamp } from '../../../Common';
import type { Box, List } from '../../../engine';
import { BaseItemRender, scriptOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { EnumSoundType } from '../../Common/enums';
import type { ScaleList } from '../../Common/lists/ScaleList';
import { StripSlider } from '../../Common/lists/StripSlider';
import { numberedChildren } from '../../Common/nodes/numberedChildren';
import { sounds } from '../../Sound/SoundManager';
import type { LuxuryShipData } from '../LuxuryShipData';
import { marina } from '../LuxuryShipManager';
import { LuxuryShipImgItem, LuxuryShipItem } from './cells';
import { PageShipComponent } from './PageShipComponent';
import { PageShipStar } from './PageShipStar';
import { PageShipUpgrade } from './PageShipUpgrade';
import { lightStars } from './pieces';

type ShipPage = PageShipUpgrade | PageShipComponent | PageShipStar;

const cellWidth = 121;
const tabWidth = 180;

const isListed = ({ id, isLock, shipCfg }: LuxuryShipData) =>
  !isLock || marina().checkShipCanActive(id) || !!shipCfg.isShow;

/** The marina: the yachts large on the water and small on the pier, and below them the work on the chosen one. */
export class PanelLuxuryShipView extends ui.LuxuryShip.Panel_LuxuryShipUI {
  static readonly NAV = ['升级', '改装', '升星'];

  declare shipList: List<LuxuryShipData, Box>;
  declare shipImgList: ScaleList<LuxuryShipData, Box>;
  curPage: ShipPage | null = null;
  private ships: LuxuryShipData[] = [];
  private index = 0;
  /** To tell whether an update is a gain. */
  private shownCharm = 0;
  private readonly pageCls = [PageShipUpgrade, PageShipComponent, PageShipStar];
  private readonly pageDic: Record<number, ShipPage> = {};
  private readonly redPointList = numberedChildren(this.box_navRedPoint, 'img_redPoint', 0);
  private readonly strip = new StripSlider(this.shipList, cellWidth);

  get curShip(): LuxuryShipData | undefined {
    return this.ships[this.index];
  }

  get curIndex(): number {
    return this.index;
  }
  set curIndex(index: number) {
    if (!this.ships[index] || index === this.index) return;
    this.index = index;
    this.strip.reveal(index);
    this.shipList.refresh();
    this.refreshCurShip(true);
  }

  override onInit() {
    BaseItemRender.setListHandler(this.shipImgList, LuxuryShipImgItem);
    BaseItemRender.setListHandler(this.shipList, (cell, ship, index) => {
      const item = scriptOf(cell, () => new LuxuryShipItem(cell, tapped => this.onItemClick(tapped)));
      item.setData(ship, index === this.index, index);
    });
    this.shipImgList.onSelectIndexChange = index => this.onImgSelectIndexChange(index);
    this.tab_nav.selectHandler = index => this.onNavChange(index);
    this.btn_close.on('click', this, this.close, [true]);
    for (const button of [this.btn_last, this.btn_last2]) button.on('click', this, this.step, [-1]);
    for (const button of [this.btn_next, this.btn_next2]) button.on('click', this, this.step, [1]);
  }

  override onShow() {
    this.refreshList();
    this.refreshCurShip(!this.curPage);
    this.swell.play(0, true);
    bus().on(CommonEnum.EventKey_LuxuryShipUpdate, this, this.onShipUpdate);
  }

  override onHide() {
    bus().off(CommonEnum.EventKey_LuxuryShipUpdate, this, this.onShipUpdate);
    this.swell.stop();
    this.strip.stop();
  }

  /** The choice stays with its yacht; if that has left the list, a neighbour takes its place. */
  private refreshList() {
    const wanted = this.curShip ?? marina().getHighestQualityShip();
    this.ships = marina().ships.filter(isListed);
    const found = this.ships.findIndex(({ id }) => id === wanted?.id);
    this.index = found >= 0 ? found : clamp(this.index, 0, this.ships.length - 1);
    this.shipList.array = this.shipImgList.array = this.ships;
    this.shipImgList.jumpToIndex(this.index);
    this.strip.jumpTo(this.index);
    this.box_ships.visible = this.ships.length > 0;
    this.box_empty.visible = !this.box_ships.visible;
    this.notOpen.visible = this.box_ships.visible && !marina().isOpen;
  }

  private step(by: number) {
    if (!this.strip.running) this.choose(this.index + by);
  }

  private onItemClick(index: number) {
    this.strip.stop();
    this.choose(index);
  }

  private choose(index: number) {
    this.curIndex = index;
    this.shipImgList.selectIndex = this.index;
  }

  private onImgSelectIndexChange(index: number) {
    this.curIndex = index;
  }

  private onNavChange(index: number) {
    this.pageStack.selectedIndex = index;
    this.curPage = this.pageDic[index] ??= new this.pageCls[index](this.pageStack.findChild(`item${index}`));
    if (this.curShip) this.curPage.setData(this.curShip);
  }

  private onShipUpdate(shipId: number) {
    this.shipList.refresh();
    if (shipId !== this.curShip?.id) return;
    if (this.curShip.charm > this.shownCharm) {
      this.rising.play(0, false);
      sounds().PlaySound(EnumSoundType.OccupationPromote);
    }
    this.refreshCurShip();
  }

  private refreshCurShip(resetPage = false) {
    const ship = this.curShip;
    if (!ship) return;
    this.txt_curShipName.text = `${ship.shipCfg.name} Lv.${ship.level}`;
    this.box_charm.visible = this.box_starList.visible = !ship.isLock;
    this.txt_curCharm.text = this.shownCharm = ship.charm;
    lightStars(this.box_starList, ship.star, 0);
    this.showTabs(PanelLuxuryShipView.NAV.slice(0, ship.isLock ? 1 : undefined));
    if ((resetPage || ship.isLock) && this.tab_nav.selectedIndex !== 0) this.tab_nav.selectedIndex = 0;
    else this.curPage?.setData(ship);
    this.shipImgList.refreshList();
    this.refreshRedPoint(ship);
  }

  /** A tab keeps its size, however many there are. */
  private showTabs(labels: string[]) {
    const { space } = this.tab_nav;
    this.tab_nav.labels = labels.join();
    this.tab_nav.width = labels.length * (tabWidth + space) - space;
  }

  private refreshRedPoint({ id, isLock }: LuxuryShipData) {
    const calls = [
      isLock ? marina().checkShipRedPoint(id) : marina().checkShipCanUpgrade(id),
      marina().checkShipCanComponent(id),
      marina().checkShipCanStar(id),
    ];
    for (const [i, point] of this.redPointList.entries()) point.visible = calls[i];
  }
}
