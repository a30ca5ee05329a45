import { call, type Fn } from '../../../engine';

/** Selects a tab so that its handler runs exactly once, also when it is selected already. */
export function selectTab(tabs: { selectedIndex: number; selectHandler: Fn<[number]> | null }, index: number) {
  const isSame = tabs.selectedIndex === index;
  tabs.selectedIndex = index;
  if (isSame) call(tabs.selectHandler, index);
}
