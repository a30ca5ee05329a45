/*
 * Puts the factory yard on screen and leaves most of the work to three controllers, for buildings,
 * orders and offices, which onInit creates and which are then shown, hidden and disposed together.
 * While the scene shows, a frame timer passes the elapsed time to the shared ProductLoop. The
 * buildings share a single menu, whose entries carry functions: a click on a building fills and
 * opens it, and btnClick closes it before running the chosen function.
 */
import { getInstance } from '../../../Common';
import { views } from '../../../Core/View/UIManager';
import { clock, type Sprite, Tween } from '../../../engine';
import * as ui from '../../../ui';
import { icons } from '../../Common/links/icons';
import { numberedChildren } from '../../Common/nodes/numberedChildren';
import { companyLevel } from '../../Company/LevelUp/CompanyLevelUpManager';
import { EnumCompanyType } from '../../Company/LevelUp/EnumCompanyType';
import { RedPackageItem } from '../../GuildRedEnvelope/View/RedPackageItem';
import { mainUi } from '../../MainUI/MainUiManager';
import { PanelNewOrderView } from '../../Order/View/PanelNewOrderView';
import { tellClosed } from '../../TipAlert/tellClosed';
import { upperPanel } from '../../UIUpPanel/UIUpperPanelManager';
import { canLevelUp, OfficeController } from '../ItemCls/OfficeController';
import { OrderController } from '../ItemCls/OrderController';
import { ProductBuildingController } from '../ItemCls/ProductBuildingController';
import { ProductLoop } from '../ProductLoop';
import { yard } from '../ProductManager';
import { BuildingMenu, type MenuEntry } from './BuildingMenu';

type Destination = () => void;

/**
 * Returns a function, so `mainUi()` is asked for at the click and not while this module loads.
 */
const likeIcon = (icon: string) => () => mainUi().OnClickIcon(icon);

/**
 * Each key is also the name of a child of `box_content`: onInit finds the building by it, so the
 * two must be renamed together.
 */
const depotMenus: Record<string, MenuEntry<Destination>> = {
  purchase: ['商场', 'menu_shop.png', likeIcon(icons.Icon_Shop)],
  store: ['背包', 'menu_bag.png', likeIcon(icons.Icon_Package)],
  order: ['订单', 'menu_order.png', () => views().openView(PanelNewOrderView)],
};

/** The buildings' own screens don't exist yet. */
const menuOf = (type: EnumCompanyType): MenuEntry<Destination>[] => [
  ['详情', 'menu_detail.png', tellClosed],
  companyLevel().IsDepartInLevelUp(type)
    ? ['加速', 'menu_speedUp.png', tellClosed]
    : ['升级', 'menu_levelUp.png', tellClosed, canLevelUp(type)],
];

/** The factory yard. The production loop runs only while it shows. */
export class SceneProduct extends ui.Product.Scene_ProductUI {
  /** With those of the parts that it copies. */
  static override get UiRes() {
    const { FactoryItemUI, ProductCarUI, ProductProcessUI } = ui.Product;
    const parts = [FactoryItemUI, ProductCarUI, ProductProcessUI].flatMap(part => part.UiRes);
    // The set keeps a file that several parts share from being listed twice.
    return [...new Set([...super.UiRes, ...parts, 'res/atlas/Animation/Factory.atlas'])];
  }

  /** The vehicles drive among the buildings, so that they can pass behind them. */
  readonly carNode = this.box_content;
  readonly orderCarNode = this.box_content;
  /**
   * These four are set in onInit and must not be used before it.
   */
  buildings: ProductBuildingController;
  orders: OrderController;
  private offices: OfficeController;
  private menu: BuildingMenu<Destination>;

  override onInit() {
    this.buildings = new ProductBuildingController(this);
    this.orders = new OrderController(this);
    this.offices = new OfficeController(this);
    this.menu = new BuildingMenu(this.menuBox, this);
    this.buildings.onInit();
    // The entries are passed as a function, because a level-up can begin or end between two
    // clicks, and the menu must then offer the other choice.
    for (const { node, type } of this.offices.offices) this.offerMenu(node, () => menuOf(type));
    for (const [name, entry] of Object.entries(depotMenus))
      this.offerMenu(this.box_content.findChild(name), () => [entry]);
    // Factory ids count from 1 and `i` from 0, so the first node asks about factory 1. A factory
    // that is not open gets an empty list of entries.
    for (const [i, node] of numberedChildren(this.box_content, 'factory').entries()) {
      this.offerMenu(node, () => (yard().checkFactoryLock(i + 1) ? menuOf(EnumCompanyType.Plant) : []));
    }
    this.ground.on('click', this, this.closeMenu);
    this.btnBack.on('click', this, likeIcon(icons.Icon_SceneChange));
  }

  override onShow() {
    views().CleanMainUI();
    const hud = upperPanel();
    hud.SetUIVisisble(false);
    RedPackageItem.show(false);
    hud.ShowUpHeadUI(true);
    hud.ShowUpMonneyUI(true);
    // The loop is started before the timer can step it for the first time.
    getInstance(ProductLoop).start();
    this.timer.everyFrames(1, this, this.stepLoop);
    for (const part of [this.buildings, this.orders, this.offices]) part.onShow();
  }

  override onHide() {
    this.closeMenu();
    // Needs the same caller and method that onShow gave to `everyFrames`, so stepLoop must stay a
    // method and not become an inline function.
    this.timer.stop(this, this.stepLoop);
    for (const part of [this.buildings, this.orders, this.offices]) part.onHide();
  }

  override onDispose() {
    for (const part of [this.buildings, this.orders, this.offices]) part.onDispose();
  }

  /**
   * The menu closes first, so a destination that opens another screen leaves no menu behind in the
   * yard.
   */
  btnClick(destination: Destination) {
    this.closeMenu();
    destination();
  }

  private stepLoop() {
    getInstance(ProductLoop).step(clock.delta);
  }

  private offerMenu(building: Sprite, entries: () => MenuEntry<Destination>[]) {
    building.on('click', this, () => {
      // Read at the click, so a building that has moved still gets its menu at its middle: with x
      // 100 and width 80 the menu is placed at x 140.
      const { x, y, width, height } = building;
      this.menu.showMenu(x + width / 2, y + height / 2, ...entries());
      // Shrunk again at each click, so that the tween to full size has a way to go even if the
      // menu was open already.
      this.menu.scale(0.6, 0.6);
      Tween.to(this.menuBox, { scaleX: 1, scaleY: 1 }, 250, { ease: 'backOut' });
    });
  }

  private closeMenu() {
    this.menu.visible = false;
  }
}
