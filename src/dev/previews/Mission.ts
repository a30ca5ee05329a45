import type { Role } from '../../../server/Role';
import { mainLine } from '../../../tables/road/mainLine';
import { set } from '../../engine';
import { Global } from '../../Modules/Common/Global';
import { icons } from '../../Modules/Common/links/icons';
import { links } from '../../Modules/Common/links/NavigateManager';
import { MainTaskBarView } from '../../Modules/Mission/View/MainTaskBarView';
import { MissionView } from '../../Modules/Mission/View/MissionView';
import { PanelDailyLive } from '../../Modules/Mission/View/PanelDailyLive';
import { SecretShopBtnView } from '../../Modules/Mission/View/SecretShopBtnView';
import { exhibit, previews, see, touch, touchIcon } from '../preview';

function playAWhile({ role }: { role: Role }) {
  role.did('stageFight', 7);
  role.did('giftSent', 4);
  role.did('liveness', 35);
}

async function openDaily() {
  await touchIcon(icons.Icon_Task);
  return see(PanelDailyLive);
}

async function openTimed() {
  await openDaily();
  await touch('限时活动');
}

function openPage() {
  links().openPanel('MissionView');
  return see(MissionView);
}

export default previews({
  daily: { before: playAWhile, show: openDaily },
  firstDay: {
    as: 'newcomer',
    before: ({ role }) => role.did('stageFight', 2),
    show: () => links().openPanel('Panel_Mission'),
  },
  boxTip: async () => touch('150', await openDaily()),
  timed: {
    before({ role }) {
      role.did('quiz');
      role.did('missionClaimed:1113');
      role.did('guildChallenge');
    },
    show: openTimed,
  },
  standIns: {
    before({ role }) {
      for (const id of [1103, 1108]) role.did(`missionReplaced:${id}`);
    },
    async show() {
      (await openDaily()).List.scrollTo(6);
    },
  },
  async ended() {
    Global.SetServerTime(Global.GetServerTime() + 11 * 3600);
    await openTimed();
  },
  async calendar() {
    const { tabNax } = await openDaily();
    tabNax.labels = [...tabNax.labels, '活动日历'];
    tabNax.selectedIndex = 2;
  },
  page: { before: playAWhile, show: openPage },
  pageTip: async () => touch('150', (await openPage()).dailyTaskView.findChild('Box')),
  mainTask: async () => (await see(MainTaskBarView)).showMain(),
  newLine: {
    as: 'newcomer',
    before: ({ role }) => (role.mainMission = mainLine[2].id),
    show: async () => (await see(MainTaskBarView)).showNew(),
  },
  secretShop: () => exhibit(set(new SecretShopBtnView(), { visible: true })),
});
