import { callFeature, findClass } from './joins';

/** What forgets the role without being a manager, once the managers have. */
export const afterCleaning: (() => void)[] = [
  () => callFeature('NetManager', 'CleanData'),
  () => {
    const OperaManager = findClass('OperaManager');
    if (OperaManager) OperaManager.playing = false;
  },
];
