/*
 * Plays the shows of the live room up to chosen moments. Shows of one's own begin with startShow,
 * which returns once the countdown is on screen, while those of others are entered with visit.
 * Where an entry has an after, it is the number of seconds that follow show, so both together
 * decide which moment is seen.
 */
import { formTeam } from '../../../server/areas/team';
import { people, portraitOf } from '../../../server/people';
import { icons } from '../../Modules/Common/links/icons';
import { PanelShop } from '../../Modules/Dust/View/PanelShop';
import { room } from '../../Modules/WebCast/WebCastManager';
import { LineType, ShowType } from '../../Modules/WebCastActivity/enums';
import { FansInteractionView } from '../../Modules/WebCastActivity/View/FansInteractionView';
import { PanelWebCastActivity } from '../../Modules/WebCastActivity/View/PanelWebCastActivity';
import { PanelWebCastActivityStart } from '../../Modules/WebCastActivity/View/PanelWebCastActivityStart';
import { pass, previews, see, touch, touchIcon } from '../preview';
import { nextLine, openProgramme, playFor, startShow } from '../webCastActivitySteps';

/**
 * Role ids of the cast members whose rooms are visited, by the show that is seen there.
 */
const hosts = { fans: 10004, car: 10006, gomoku: 10008, hotMoment: 10009 };

const visit = (host: number) => () => room().goToRoomOf(host);

const leader = { ...people[0], head: portraitOf(people[0]) };
const offlineFriend = 10005;

async function openTeamTab() {
  await openProgramme();
  await touch('组队活动');
}

export default previews({
  programme: openProgramme,
  locked: { before: ({ role }) => (role.base.level = 12), show: openProgramme },
  alone: openTeamTab,
  team: { before: ({ role }) => formTeam(role, role.id, offlineFriend), show: openTeamTab },
  purchase: async () => touch((await openProgramme()).liveList.cells[0].addLiveNum),
  // Pushes the message straight to the client, so no team has to be formed on the server. The
  // leader has state true, while the role's own record leaves state out.
  check({ role }) {
    const checks = [
      { ...leader, state: true },
      { role_id: role.id, name: role.base.role_name, head: 'Login/101.png' },
    ];
    role.push('m_live_type_check_toc', { succ: true, type_id: ShowType.hotMoment, leader: leader.role_id, checks });
  },
  banner: {
    async show() {
      await touchIcon(icons.Icon_Product);
      await touch('活动');
      await see(PanelWebCastActivity);
      await pass(0.5);
      await touch('前往');
      await see(PanelWebCastActivityStart);
    },
    after: 0.6,
  },
  fans: {
    async show() {
      await startShow(ShowType.fans);
      // Taps lines for 20.5 seconds first. nextLine then waits for an uncleared good line with x
      // between 0 and 360, so the touch that follows meets one that is in reach.
      await playFor(20.5);
      await touch(await nextLine(LineType.good));
    },
    after: 0.25,
  },
  fansVisited: { show: visit(hosts.fans), after: 16.5 },
  guests: {
    async show() {
      // visit only returns a function, hence the second pair of brackets. The result is not
      // awaited; see waits for the view instead.
      visit(hosts.fans)();
      await touch((await see(FansInteractionView)).playerBtn);
    },
  },
  car: { show: () => startShow(ShowType.car), after: 13 },
  carChanging: { show: visit(hosts.car), after: 15.9 },
  gomoku: { show: () => startShow(ShowType.gomoku), after: 51.4 },
  gomokuVisited: { show: visit(hosts.gomoku), after: 106.2 },
  hotMoment: { show: () => startShow(ShowType.hotMoment), after: 20.9 },
  hotMomentVisited: { show: visit(hosts.hotMoment), after: 12 },
  result: {
    async show() {
      await startShow(ShowType.fans);
      // With the 2 seconds of after this makes about 61 seconds from the start of the countdown,
      // the same as the pass in teamResult.
      await playFor(59);
    },
    after: 2,
  },
  resultElsewhere: {
    async show() {
      await startShow(ShowType.fans);
      // Puts the shop's page up while the show is still running, so that its end comes when the
      // player is elsewhere.
      PanelShop.showPage();
    },
    after: 62,
  },
  poorResult: { show: () => startShow(ShowType.car), after: 62 },
  emptyResult: { show: () => startShow(ShowType.fans), after: 62 },
  teamResult: {
    async show() {
      await startShow(ShowType.hotMoment);
      await pass(61);
    },
  },
});
