import { Alert } from '../../../TipAlert/Alert';
import { banquets } from '../../BossManager';

/** Asks first while the boss is alive. Without a fight nothing happens. */
export function askToLeave(leave: () => void) {
  const boss = banquets().getFightController()?.getBoss();
  if (boss?.isDead) leave();
  else if (boss) Alert.ShowAlert('是否返回休息区？', leave, '确定', null, '取消');
}
