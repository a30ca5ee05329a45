import { Panel_Timer } from '../../Modules/Order/View/Panel_Timer';
import { previews, see, views } from '../preview';

async function countDown() {
  views().popView(Panel_Timer);
  (await see(Panel_Timer)).StartTimer(3);
}

export default previews({
  countdown: { show: countDown, after: 0.5 },
  start: { show: countDown, after: 3.5 },
});
