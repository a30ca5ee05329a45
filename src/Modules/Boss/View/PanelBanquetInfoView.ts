/*
 * Lets the player settle the companions for a banquet and hands the choice to the opener. onInit
 * derives from the banquet's type whether a yacht, a car or neither goes along, fills the three
 * ids and paints them. The two pickers report back through onSMChange and onShipChange, which
 * store the new id and repaint. Confirming passes the three ids to the callback; the close button
 * leaves without calling it.
 */
import { views } from '../../../Core/View/UIManager';
import * as ui from '../../../ui';
import { mates } from '../../ConAndSoulMate/ConAndSoulManager';
import { config } from '../../Config/ConfigManager';
import { marina } from '../../LuxuryShip/LuxuryShipManager';
import { type Companions, usualCompanions, type Wishes } from '../companions';
import { BanquetType } from '../enums';
import { banquetRow } from '../lookups';
import { PanelBossShipSelectView } from './PanelBossShipSelectView';
import { PanelBossSMSelectView } from './PanelBossSMSelectView';

type Callback = (...companions: Companions) => void;

/** The plan for a banquet: the soul mate who comes along, and the car or yacht. Its opener hears of it when confirmed. */
export class PanelBanquetInfoView extends ui.Boss.Panel_BanquetInfoUI {
  curSMId = 0;
  curCarId = 0;
  curShipId = 0;
  private callback: Callback | null = null;

  override onInit(banquetId: number, callback: Callback | null, ...[smId, carId, shipId]: Wishes) {
    const type = banquetRow(banquetId)?.type;
    // Leaves before anything is painted or listened to when the banquet has no row.
    if (!type) return this.close();
    const byShip = type === BanquetType.paradiseLand;
    const byCar = !byShip && type !== BanquetType.person;
    const [usualMate, usualCar, usualShip] = usualCompanions(banquetId);
    this.callback = callback;
    // A car wish of 0 gives way to the usual car, while for yacht and mate just a missing wish
    // does. Wishes of 0, 0, 0 for a banquet by car thus give the usual car but no mate.
    this.curCarId = carId || (byCar ? usualCar : 0);
    this.curShipId = shipId ?? (byShip ? usualShip : 0);
    this.curSMId = smId ?? usualMate;

    this.img_selectBg.skin = byShip ? 'res/Image/Boss/island_001.png' : 'res/Image/Boss/banquet_005.png';
    this.box_shipSelect.visible = byShip;
    this.box_carSelect.visible = byCar;
    // The mate's box moves aside when a car or yacht is shown next to it.
    this.box_smSelect.x = byShip || byCar ? 443 : 330;
    if (byCar) this.refreshCar();
    if (byShip) this.refreshShip();
    this.refreshSoulMate();

    const pickMate = () => views().popView(PanelBossSMSelectView, [banquetId, id => this.onSMChange(id)]);
    const pickShip = () => views().popView(PanelBossShipSelectView, [banquetId, id => this.onShipChange(id)]);
    for (const node of [this.btn_changeSM, this.sp_smArea]) node.on('click', this, pickMate);
    for (const node of [this.btn_changeShip, this.sp_shipArea]) node.on('click', this, pickShip);
    this.btn_ok.on('click', this, this.onOkClick);
    this.btn_close.on('click', this, () => this.close());
  }

  override onShow() {
    this.living.play(0, true);
  }

  /**
   * The pickers are views of their own and would stay open without this.
   */
  override onHide() {
    views().closeView2(PanelBossSMSelectView);
    views().closeView2(PanelBossShipSelectView);
  }

  private refreshCar() {
    const car = this.curCarId ? config().GetConfigByIdAync('car', this.curCarId) : null;
    this.img_carSelect.visible = !car;
    this.img_car.skin = car?.img ?? null;
  }

  private refreshShip() {
    const ship = marina().getShipById(this.curShipId)?.shipCfg;
    this.img_shipSelect.visible = !ship;
    this.img_ship.skin = ship?.img ?? null;
  }

  private refreshSoulMate() {
    const figure = this.curSMId > 0 ? mates().getMySMFashionSKUrl(this.curSMId) : null;
    this.img_soulmateSelect.visible = !figure;
    this.soulmateSK.visible = !!figure;
    // Without a figure the old url stays, hidden by the line above.
    if (figure) this.soulmateSK.url = figure;
  }

  private onSMChange(id: number) {
    // Picking the same mate again neither repaints nor replays the animation.
    if (id === this.curSMId) return;
    this.curSMId = id;
    this.refreshSoulMate();
    this.stepping.play(0, false);
  }

  private onShipChange(id: number) {
    if (id === this.curShipId) return;
    this.curShipId = id;
    this.refreshShip();
  }

  private onOkClick() {
    const { callback } = this;
    // Cleared before the call, so a second click can't report the choice twice.
    this.callback = null;
    callback?.(this.curSMId, this.curCarId, this.curShipId);
    this.close();
  }
}
