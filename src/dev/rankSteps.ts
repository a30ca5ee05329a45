/** The ways to the rankings, and from there to other players. */
import { icons } from '../Modules/Common/links/icons';
import { PanelRank } from '../Modules/Rank/View/PanelRank';
import { RoleInfoView } from '../Modules/RoleInfo/View/RoleInfoView';
import { pass, see, touch, touchIcon, until } from './play';

export async function openRankings() {
  await touchIcon(icons.Icon_Rank);
  const screen = await see(PanelRank);
  await until(() => screen.rankSelf.visible);
  return screen;
}

/** Scrolls through the ranking of levels to somebody, and opens their card. */
export async function openCardOf(name: string) {
  const { rankList } = await openRankings();
  const indexOf = () => rankList.array.findIndex(row => row.name === name);
  await until(() => {
    rankList.scrollTo(indexOf() < 0 ? rankList.array.length : indexOf());
    return indexOf() >= 0;
  });
  rankList.scrollTo(indexOf());
  await pass(0.1);
  await touch(name, rankList);
  return see(RoleInfoView);
}
