/** Steps to the clubs and to a promotion, for previews and tests. */
import { icons } from '../Modules/Common/links/icons';
import { PanelRenownBtn } from '../Modules/GrowSys/View/PanelRenownBtn';
import { PanelTalentFight } from '../Modules/TalentFight/View/PanelTalentFight';
import { PanelTitlePromotion } from '../Modules/Title/View/PanelTitlePromotion';
import { pass, see, touch, touchIcon, until } from './play';

export async function openClubs() {
  await touchIcon(icons.Icon_TalentFight);
  return see(PanelTalentFight);
}

/** On the screen of the clubs: scrolls to one. */
export async function floorOf(name: string) {
  const { talentList } = await see(PanelTalentFight);
  const index = talentList.array.findIndex(({ cfg }) => cfg.name === name);
  talentList.scrollTo(index);
  await pass(0.1);
  return until(() => talentList.getCell(index));
}

export const befriend = async (name: string) => touch('交友', await floorOf(name));

export async function openPromotion() {
  await touch(await see(PanelRenownBtn));
  return see(PanelTitlePromotion);
}
