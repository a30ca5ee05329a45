import { streetLength } from '../../../tables/mainUI';
import { mainLine } from '../../../tables/road/mainLine';
import { BarView } from '../../Modules/MainUI/View/BarView';
import { MoneyView } from '../../Modules/MainUI/View/MoneyView';
import { SceneMain } from '../../Modules/MainUI/View/SceneMain';
import { exhibit, previews } from '../preview';

/** From here on the city opens at the login. */
const cityLevel = 12;

const longestTask = mainLine.toSorted((a, b) => b.name.length - a.name.length)[0].id;

export default previews({
  city() {},
  /** All icons are there. */
  late: { before: ({ role }) => (role.base.level = 60), show() {} },
  firstVisit: { as: 'newcomer', before: ({ role }) => (role.base.level = cityLevel), show() {} },
  longTask: { before: ({ role }) => (role.mainMission = longestTask), show() {} },
  lastTaskDone: {
    before({ role }) {
      for (const { id } of mainLine) role.did(`missionClaimed:${id}`);
    },
    show() {},
  },
  west: () => SceneMain.setOffX(0),
  east: () => SceneMain.setOffX(1440),
  farEast: () => SceneMain.setOffX(streetLength - 720),
  night: { show() {}, after: 120 },

  rich({ role }) {
    role.give([2, 98_765_432_100], [1, 98_765_432], [3, 98_765_432]);
  },

  async parts() {
    const [banners, money] = [new BarView(), new MoneyView()];
    banners.onInit();
    await exhibit(banners, money);
    money.onShow();
  },
});
