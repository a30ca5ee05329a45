import { views } from '../../src/Core/View/UIManager';
import { AwardsView } from '../../src/Modules/TipAlert/View/AwardsView';
import type { PanelWeal } from '../../src/Modules/Weal/View/PanelWeal';
import { gone, pass, see, texts, touchOutside } from '../game';

/** The tabs that wear a red point. */
export const dots = ({ tabNax }: PanelWeal) => tabNax.labels.filter((_, i) => tabNax.tabComponet.redPointState[i]);

/** Reads what was received, and puts it away with whatever follows it. */
export async function takeAwards() {
  const awards = await see(AwardsView);
  await pass(1.5);
  const read = texts(awards);
  await touchOutside();
  await gone(AwardsView);
  await putAside();
  return read;
}

/** Closes the pop-ups that are due, one after the other. */
export async function putAside() {
  for (await pass(1); !views().checkPopListIsEmpty(); await pass(1)) {
    views().closeAllPopViews();
  }
}
