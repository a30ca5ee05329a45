/** The office with more employees than the game has cards. */

import { views } from '../Core/View/UIManager';
import { set } from '../engine';
import { cards } from '../Modules/Card/CardManager';
import { rowsOf } from '../Modules/Config/rowsOf';
import { p_card } from '../Modules/Net/Proto';
import { PanelOrderProduct } from '../Modules/Order/View/PanelOrderProduct';
import { feedOrders } from './OrderFeed';
import { showFalls } from './orderOfficeFalls';
import { see } from './play';

/** Fills the role's cards up with doubles, each under an id of its own and older than the one before. */
export function employ(count: number) {
  const [rows, own] = [rowsOf('card'), cards().GetCardList()];
  const doubles = Array.from({ length: count - own.length }, (_, i) => {
    const id = 9000 + own.length + i;
    rows.push({ ...rows[(i + 3 * Math.floor(i / 2)) % 8], id });
    return set(new p_card(), own[i % own.length], { id, ctime: -id });
  });
  cards().SetCardList([...own, ...doubles]);
}

export function openOffice() {
  views().openView(PanelOrderProduct);
  return see(PanelOrderProduct);
}

/** Orders come and fall. */
export async function fightWith(employees: number) {
  employ(employees);
  const feed = feedOrders();
  const screen = await openOffice();
  showFalls(screen._sceneAnimView);
  return { screen, scene: screen._sceneAnimView, feed: feed.play(screen) };
}
