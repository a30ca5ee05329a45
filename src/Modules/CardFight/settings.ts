import { getInstance } from '../../Common';
import { ConfigManager } from '../Config/ConfigManager';

const rows = { timeScale: 103, vipForSkip: 178, secondsBeforeFight: 179, secondsAfterFight: 181 };

/** What the table `Common` says of fights; 0 where it says nothing. */
export const fightSetting = (name: keyof typeof rows) =>
  Number(getInstance(ConfigManager).GetConfigByIdAync('Common', rows[name])?.Value) || 0;
