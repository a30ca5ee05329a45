/** The ways to the player's own screens, for previews and tests. */
import { FunctionOpenView } from '../Modules/FunctionOpen/FunctionOpenView';
import { PanelGrowMainView } from '../Modules/GrowSys/View/PanelGrowMainView';
import { PlayerInfoView } from '../Modules/Order/View/PlayerInfoView';
import { UpSystemBtnsView } from '../Modules/UIUpPanel/View/UpSystemBtnsView';
import { pass, see, touch } from './play';

/** Touches the role's head, and then each of these words. */
export async function goHome(...taps: string[]) {
  await touch((await see(PlayerInfoView)).ImageHead);
  const home = await see(PanelGrowMainView);
  await pass(0.3);
  for (const words of taps) await touch(words);
  await pass(0.3);
  return home;
}

export async function openFeaturePreview() {
  await touch((await see(UpSystemBtnsView)).openBtn);
  const view = await see(FunctionOpenView);
  await pass(0.4);
  return view;
}
