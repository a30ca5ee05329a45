import { Period, WeekScreen } from '../kit';

export default (
  <WeekScreen
    title="每周特惠"
    ground="res/Image/Charge/event_bg_czlb.png"
    tabs={[
      [1, '每日限购', 'Activity/tab_offers.png'],
      [2, '幸运巡游', 'Activity/tab_cruise.png'],
      [3, '充值福利', 'Activity/tab_welfare.png'],
    ]}
  >
    <Period var="period" textVar="TxtActivityTime" />
  </WeekScreen>
);
