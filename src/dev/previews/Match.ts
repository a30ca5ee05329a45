import { formTeam } from '../../../server/areas/team';
import { PanelMatchWin } from '../../Modules/Match/View/PanelMatchWin';
import type { Visit } from '../entry';
import { enterContest, openContests } from '../matchSteps';
import { answerAlert, pass, previews, see, touch } from '../preview';

const withMate = ({ role }: Visit) => formTeam(role, role.id, 10002);

async function play(seconds: number) {
  await openContests();
  const screen = await enterContest();
  await pass(seconds);
  return screen;
}

async function openRanking() {
  await touch((await openContests()).rankRewardBtn);
  await see('赛事排名');
}

export default previews({
  regular: () => openContests(),
  awardWaits: { before: withMate, show: () => openContests('常规赛·新秀', '早间新秀赛') },
  locked: () => openContests('常规赛·巅峰'),
  special: { before: withMate, show: () => openContests('特别赛') },
  personal: () => openContests('星路赛'),
  completed: {
    before: ({ role }) => (role.contestWins[107] = { roles: [role.id], seconds: 40, until: role.now + 3600 }),
    show: () => openContests(),
  },
  followed: async () => touch((await openContests()).focusMatchBtn),
  purchase: async () => touch((await openContests()).addTimeBtn),
  async ticket() {
    await openContests('红毯邀请赛');
    await touch('vip4参赛');
  },
  ranking: openRanking,
  async rankAwards() {
    await openRanking();
    await touch('排名奖励');
  },
  check: {
    before: withMate,
    async show() {
      await openContests();
      await touch('前往参赛');
    },
  },
  begins: { show: () => play(0), after: 0.7 },
  alone: { show: async () => touch((await play(24)).skillIcon2), after: 1.4 },
  team: { before: withMate, show: () => play(8), after: 0.6 },
  async won() {
    await play(60);
    await see(PanelMatchWin);
  },
  async claimed() {
    const { matchInfoList } = await openContests('常规赛·新秀');
    await touch(matchInfoList.cells[0].rewardItem);
  },
  failed: {
    async show() {
      await openContests('特别赛');
      await touch('前往参赛');
      await answerAlert(/当前人气较低/);
    },
    after: 92,
  },
  timedOut: {
    before: ({ server }) => server.setTime(23, 58),
    async show() {
      await openContests();
      await touch('前往参赛');
      await answerAlert(/剩余时间不足/);
    },
    after: 60,
  },
});
