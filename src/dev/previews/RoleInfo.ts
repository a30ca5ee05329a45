/*
 * Opens the cards of several people, and from a card the detail view, if wanted at a given tab.
 * Names choose the person, except on the island, where the profile is asked for by role id.
 */
import { people } from '../../../server/people';
import { EnumInfoType, EnumShowRoleInfoType } from '../../Modules/RoleInfo/enums';
import { profiles } from '../../Modules/RoleInfo/RoleInfoManager';
import { RoleDetailView } from '../../Modules/RoleInfo/View/RoleDetailView';
import { previews, see, touch } from '../preview';
import { openCardOf } from '../rankSteps';

async function openDetail(name: string, tab?: string) {
  await touch((await openCardOf(name)).btnDetail);
  const detail = await see(RoleDetailView);
  if (tab) await touch(tab, detail);
}

export default previews({
  stranger: () => openCardOf('顾北辰'),
  friend: () => openCardOf('南风知我意'),
  // Index 46 means that `people` must have at least 47 entries.
  onIsland: () => profiles().ShowRoleInfo(people[46].role_id, EnumShowRoleInfoType.Default, EnumInfoType.Paradise),
  equipment: () => openDetail('一颗柠檬精'),
  beginner: () => openDetail('隔壁阿木'),
  soulMate: () => openDetail('顾北辰', '知己'),
  car: () => openDetail('顾北辰', '豪车'),
});
