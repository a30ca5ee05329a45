import { getInstance, ObjectUtil } from '../../Common';
import { Loader } from './Loader';
import { PackLoader } from './PackLoader';

interface Load {
  cls: Function;
  group: string;
  isWanted: boolean;
  outlivesRole: boolean;
  isPopUp: boolean;
}

/** Screens whose files are on their way. */
export class ScreenLoads {
  private running = new Set<Load>();

  /** Whether a screen is coming already. */
  isComing(cls: Function): boolean {
    const group = ObjectUtil.getClsName(cls);
    const own = [...this.running].filter(load => load.group === group);
    return own.length ? own.some(load => load.isWanted) : getInstance(Loader).isLoadingGroup(group);
  }

  /** `done` may run at once. */
  load(cls: Function, urls: string[] | null, done: () => void, outlivesRole = false, isPopUp = false) {
    const group = ObjectUtil.getClsName(cls);
    const load = { cls, group, isWanted: true, outlivesRole, isPopUp };
    const arrive = () => {
      this.running.delete(load);
      if (load.isWanted) done();
      else getInstance(Loader).clearResByGroup(group);
    };
    this.running.add(load);
    getInstance(PackLoader).loadView(cls, urls, arrive, true);
  }

  /** The role is gone, and nobody waits for its screens any more. */
  drop() {
    for (const load of this.running) load.isWanted &&= load.outlivesRole;
  }

  /** False when none of these was awaited. */
  dropPopUps(isMeant: (cls: Function) => boolean): boolean {
    const dropped = [...this.running].filter(load => load.isWanted && load.isPopUp && isMeant(load.cls));
    for (const load of dropped) load.isWanted = false;
    return dropped.length > 0;
  }
}
