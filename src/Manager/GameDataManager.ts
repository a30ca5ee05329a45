import { call } from '../engine';
import type { BaseManager } from './BaseManager';

/** Knows all managers, and clears them when the player returns to the login screen. */
export class GameDataManager {
  static readonly Instance = new GameDataManager();

  /** Where the device remembers the last server with the role's sex ("12~2"), and the last account. */
  readonly Lcd_LoginServer = 'LoginServer';
  readonly Lcd_LoginAcc = 'LoginAcc';
  managerList: BaseManager[] = [];
  /** What forgets the role without being a manager, once the managers have. */
  afterCleaning: (() => void)[] = [];

  CleanGameDate() {
    // One that fails must not keep the others from forgetting the role.
    for (const manager of [...this.managerList]) call(() => manager.CleanData());
    for (const step of this.afterCleaning) call(step);
  }
}
