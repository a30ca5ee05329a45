import { WeekScreen } from '../kit';

export default (
  <WeekScreen
    title="每周狂欢"
    ground="res/Image/Activity/event_tab2_under2.png"
    tabs={[
      [401, '每日充值', 'Activity/tab_recharge.png'],
      [402, '本周派对', 'Activity/tab_party.png'],
      [403, '登录好礼', 'Activity/tab_login.png'],
      [404, '全服集星', 'Activity/tab_collection.png'],
    ]}
  />
);
