import { getInstance } from '../../Common';
import { Global } from '../Common/Global';
import { Initer } from '../Common/start/Initer';

/** Tells the collecting server of trouble on a phone. */
export function reportTrouble(code: number, text: string) {
  if (Global.IsAndroidNative || Global.IsIosNative) getInstance(Initer).PostApmLog(code, text);
}
