import { Dictionary, ObjectUtil } from '../Common';
import { ResConfig } from './ResConfig';

/** What views need, and how tables name them; `wiring/screens.ts` fills it. */
export class UIResConfig extends ResConfig {
  /** The keys of the classes that show as one instance at a time. */
  singleton: string[] = [];
  configName2Cls = new Dictionary<Function>();

  setSingleton(list: Function[]) {
    for (const cls of list) this.singleton.push(ObjectUtil.getClsName(cls));
  }
}
