/** Steps into a team and a contest, for previews, tests and measurements. */
import { icons } from '../Modules/Common/links/icons';
import { PanelMatchBattle } from '../Modules/Match/View/PanelMatchBattle';
import { PanelMatchSelect } from '../Modules/Match/View/PanelMatchSelect';
import { PanelTeamInfo } from '../Modules/Team/View/PanelTeamInfo';
import { PanelTeamInvite } from '../Modules/Team/View/PanelTeamInvite';
import { TeamBarView } from '../Modules/Team/View/TeamBarView';
import { pass, see, texts, touch, touchIcon, until } from './play';

/** From the city. */
export async function openTeam() {
  await touch((await see(TeamBarView)).teamBox);
  return see(PanelTeamInfo);
}

export async function openInvitations() {
  await touch('邀请', await openTeam());
  return see(PanelTeamInvite);
}

/** From the city and back, with a friend of the cast. */
export async function teamUpWith(name: string) {
  const list = await openInvitations();
  await touch('邀请', await until(() => list.teamList.cells.find(cell => texts(cell).includes(name))));
  await see(`${name}成功加入队伍`);
  await touch(list.btnClose);
  await touch((await see(PanelTeamInfo)).btnClose);
}

/** Opens the selection, and touches these tabs and contests in turn. */
export async function openContests(...way: string[]) {
  await touchIcon(icons.Icon_Boss);
  return chooseContest(...way);
}

export async function chooseContest(...way: string[]) {
  const screen = await see(PanelMatchSelect);
  for (const words of way) {
    await pass(0.3);
    await touch(words, screen);
  }
  await pass(0.3);
  return screen;
}

/** From the selection, where nothing stands in the way. */
export async function enterContest() {
  await touch('前往参赛');
  return see(PanelMatchBattle);
}
