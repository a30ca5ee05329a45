/*
 * Lists the player's yachts, passes the id of the chosen one to the callback and closes. The charm
 * shown is the total of the fleet, read once at opening, while the cells show the charm of the
 * single yachts.
 */
import type { Label, List, Picture } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import type { LuxuryShipData } from '../../LuxuryShip/LuxuryShipData';
import { marina } from '../../LuxuryShip/LuxuryShipManager';
import { banquetRow } from '../lookups';
import { offer, showLimit } from './companionPicker';

type Cell = ui.Boss.Panel_BossShipSelectUI['shipList']['$cells'][number];

/** Asks which yacht sails to an island. The charm that the island asks for is shown, but bars none. */
export class PanelBossShipSelectView extends ui.Boss.Panel_BossShipSelectUI {
  declare shipList: List<LuxuryShipData, Cell>;

  override onInit(banquetId: number, callback: ((shipId: number) => void) | null) {
    const fleet = marina();
    // The limit is the first entry of car_limit, or 0 when the banquet has no row.
    const [total, limit] = [fleet.getTotalCharm(), banquetRow(banquetId)?.car_limit[0] ?? 0];
    // Descending order: charms of 120, 300 and 200 come out as 300, 200, 120.
    const ships = fleet.getMyShipList().sort((a, b) => b.charm - a.charm);
    showLimit(this, `${total}/${limit}`, total >= limit);
    BaseItemRender.setListHandler(this.shipList, drawShip);
    offer(this, this.shipList, ships, ({ id }) => {
      callback?.(id);
      this.close();
    });
  }
}

function drawShip(cell: Cell, { shipCfg, level, charm }: LuxuryShipData) {
  cell.findChild<Picture>('img_icon').skin = shipCfg.img;
  cell.findChild<Label>('txt_name').text = shipCfg.name;
  cell.findChild<Label>('txt_level').text = `Lv. ${level}`;
  cell.findChild<Label>('txt_charm').text = String(charm);
}
