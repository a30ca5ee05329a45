/** What a player does on the market. */
import type { List, Sprite, TextInput } from '../engine';
import { icons } from '../Modules/Common/links/icons';
import { PanelMarketView } from '../Modules/Market/View/PanelMarketView';
import { PasswordView } from '../Modules/Market/View/PasswordView';
import type { p_ex } from '../Modules/Net/Proto';
import { gone, pass, see, touch, touchIcon, until } from './play';

export async function openMarket() {
  await touchIcon(icons.Icon_Transaction);
  const market = await see(PanelMarketView);
  await until(() => market.contentList.array.length);
  return market;
}

export async function openStall() {
  const market = await openMarket();
  await choose('我的出售');
  return market;
}

/** Touches texts one after the other, and waits for what each brings. */
export async function choose(...labels: string[]) {
  for (const label of labels) {
    await touch(label);
    await pass(0.3);
  }
}

/** Picks the first listing of the page that is as wanted. */
export async function pickListing({ contentList: list }: PanelMarketView, isWanted = (_: p_ex) => true) {
  const index = list.array.findIndex(isWanted);
  list.scrollTo(index);
  await touch(await until(() => list.getCell(index)));
  return list.array[index];
}

/** Opens the dialog of a cell: one of the bag, or a slot of the stall. */
export async function openDialog({ mySalesView }: PanelMarketView, list: 'packList' | 'saleList', index = 0) {
  await touch(await until(() => mySalesView.findChild<List>(list).getCell(index)));
  await pass(0.4);
  return mySalesView.findChild<Sprite>(list === 'packList' ? 'saleTip/frame' : 'unsaleTip/frame');
}

/** Types over what a field holds. */
export function typeOver(input: TextInput, text: string) {
  input.$typed(text);
}

export async function enterPassword(password: string) {
  const dialog = await see(PasswordView);
  typeOver(dialog.inputPsw, password);
  await touch(dialog.btn_ok);
  await gone(PasswordView);
}
