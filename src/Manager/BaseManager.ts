import { GameDataManager } from './GameDataManager';

/** Keeps the state and the rules of a feature. */
export abstract class BaseManager {
  constructor() {
    GameDataManager.Instance.managerList.push(this);
  }

  /** Forgets everything that belongs to the current role. */
  abstract CleanData(): void;
}
