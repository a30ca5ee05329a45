/*
 * Shows the level looks in a carousel above two tabs, one for upgrading the car and one for its
 * parts. Tabs, arrows and events all end in refreshCurCar or in the current page's setData, which
 * draw from the garage. The first showing picks the newest unlocked look; later ones keep the
 * player's choice. The view listens to the bus only while it is shown, and each showing begins
 * with a full redraw to catch up on what it missed.
 */
import { bus } from '../../../Common';
import { views } from '../../../Core/View/UIManager';
import type { Box } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { EnumSoundType } from '../../Common/enums';
import type { ScaleList } from '../../Common/lists/ScaleList';
import { numberedChildren } from '../../Common/nodes/numberedChildren';
import { sounds } from '../../Sound/SoundManager';
import type { CarData } from '../CarData';
import { garage } from '../NewLuxuryCarManager';
import { LuxuryCarImgItem } from './carouselCells';
import { NewPageCarComponent } from './NewPageCarComponent';
import { NewPageCarUpgrade } from './NewPageCarUpgrade';
import { PanelLuxuryCarSkin } from './PanelLuxuryCarSkin';
import { model, showArrows } from './pieces';

type CarPage = NewPageCarUpgrade | NewPageCarComponent;

/** The showroom: the looks that come with levels, and below them the work on the car. */
export class NewPanelLuxuryCarView extends ui.LuxuryCar.Panel_NewLuxuryCarUI {
  /**
   * The order is shared with pageCls and with the children item0 and item1 of the page stack; a
   * new tab needs all three.
   */
  static readonly NAV = ['升级', '改装'];

  /**
   * Only narrows the type: declare creates no field, which could otherwise overwrite the node that
   * the base class has set.
   */
  declare carImgList: ScaleList<CarData, Box>;
  tabIndex = 0;
  curIndex = 0;
  curPage: CarPage | null = null;
  private isInit = false;
  private readonly pageCls = [NewPageCarUpgrade, NewPageCarComponent];
  /**
   * Pages are built when their tab is first opened and kept from then on, so their listeners are
   * attached once.
   */
  private readonly pageDic: Record<number, CarPage> = {};
  private readonly redPointList = numberedChildren(this.box_navRedPoint, 'img_redPoint', 0);
  /** To tell what an update has brought. */
  private shown = { level: 0, exp: 0, charm: 0 };

  get curCar(): CarData | undefined {
    return this.carImgList.array?.[this.curIndex];
  }

  override onInit() {
    this.isInit = true;
    BaseItemRender.setListHandler(this.carImgList, LuxuryCarImgItem);
    this.carImgList.onSelectIndexChange = index => this.onImgSelectIndexChange(index);
    this.tab_nav.labels = NewPanelLuxuryCarView.NAV.join();
    this.tab_nav.selectHandler = index => this.onNavChange(index);
    this.btn_close.on('click', this, this.close, [true]);
    this.btn_last2.on('click', this, this.step, [-1]);
    this.btn_next2.on('click', this, this.step, [1]);
    this.btn_skin.on('click', this, this.onSkinClick);
    this.fightBtn.on('click', this, this.onEvolutionClick);
  }

  override onShow() {
    if (this.isInit) {
      this.refreshList();
      // The current page is still null here on the first showing, so this draws only the look;
      // onNavChange below makes the page and fills it.
      this.selectNewest();
      this.tab_nav.selectedIndex = this.tabIndex;
      this.onNavChange(this.tabIndex);
      this.isInit = false;
    } else this.refreshCurCar();
    bus().on(CommonEnum.EventKey_LuxuryCarUpdate, this, this.onCarUpdate);
    bus().on(CommonEnum.EventKey_LuxuryCarStar, this, this.refreshCurCar);
    bus().on(CommonEnum.EventKey_PackageItem, this, this.refreshCurCar);
  }

  override onHide() {
    // The caller and method must be the same as in onShow for the listener to be found.
    bus().off(CommonEnum.EventKey_LuxuryCarUpdate, this, this.onCarUpdate);
    bus().off(CommonEnum.EventKey_LuxuryCarStar, this, this.refreshCurCar);
    bus().off(CommonEnum.EventKey_PackageItem, this, this.refreshCurCar);
  }

  private onNavChange(index: number) {
    this.tabIndex = this.pageStack.selectedIndex = index;
    this.curPage = this.pageDic[index] ??= new this.pageCls[index](this.pageStack.findChild(`item${index}`));
    this.curPage.setData();
  }

  private onImgSelectIndexChange(index: number) {
    this.curIndex = index;
    this.refreshCurCar();
  }

  private step(by: number) {
    // A step past either end finds no look and does nothing. Otherwise the carousel is moved, and
    // its callback sets curIndex.
    if (this.carImgList.array?.[this.curIndex + by]) this.carImgList.selectIndex = this.curIndex + by;
  }

  private onSkinClick() {
    views().openView(PanelLuxuryCarSkin);
  }

  private onEvolutionClick() {
    if (this.curCar) model().carShowTos(this.curCar.id);
  }

  private onCarUpdate() {
    // Must come first: selectNewest ends in refreshCurCar, which overwrites the figures that
    // celebrate compares with.
    this.celebrate();
    this.selectNewest();
  }

  private celebrate() {
    const { carLv, carExp, charm } = garage();
    const isNewLevel = carLv > this.shown.level;
    const isCharming = charm > this.shown.charm;
    // Experience may fall when a level is gained, so a rise in charm counts as well. From level 3,
    // exp 80, charm 100 to level 4, exp 5, charm 120, the rising animation plays with the
    // promotion sound. A rise in exp alone, from 80 to 90, brings only the lesser sound.
    if (!isCharming && carExp <= this.shown.exp) return;
    if (isCharming) (isNewLevel ? this.rising : this.tuning).play(0, false);
    sounds().PlaySound(isNewLevel ? EnumSoundType.OccupationPromote : EnumSoundType.PropTrainCard);
  }

  private selectNewest() {
    // Turns an id into an index, which holds as long as the looks' ids run from 1 in list order:
    // id 3 is at index 2. With nothing unlocked it falls back to the first.
    this.curIndex = (garage().getLastCar()?.id ?? 1) - 1;
    this.carImgList.selectIndex = this.curIndex;
    // Redraws even if the carousel was already at this index and has no change to report.
    this.refreshCurCar();
  }

  private refreshList() {
    this.carImgList.array = garage().looks;
  }

  private refreshCurCar() {
    const look = this.curCar;
    if (!look) return;
    const { carLv, carExp, charm, showSkinId } = garage();
    // Noted at each redraw, so the next update is measured against what the player last saw.
    this.shown = { level: carLv, exp: carExp, charm };
    this.txt_curCarName.text = look.carCfg.name;
    this.txt_curCharm.text = Math.floor(charm);
    this.lockSp.visible = look.isLock;
    this.lockTxt.text = look.carCfg.lockTip;
    this.fightImg.visible = !look.isLock && look.id === showSkinId;
    // A locked look shows neither badge nor button. While a skin is driven, each unlocked look
    // offers the button, since showSkinId covers both kinds.
    this.fightBtn.visible = !look.isLock && look.id !== showSkinId;
    this.curPage?.setData();
    this.carImgList.refreshList();
    this.refreshRedPoint();
    showArrows(this.curIndex, garage().looks.length, [this.btn_last2], [this.btn_next2]);
  }

  private refreshRedPoint() {
    // In the order of the numbered red points, from 0: upgrade, parts, skins.
    const calls = [garage().checkCarCanUpgrade(), garage().checkCarCanComponent(), garage().checkCarSkinCanStar()];
    for (const [i, point] of this.redPointList.entries()) point.visible = calls[i];
  }
}
