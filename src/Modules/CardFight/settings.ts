import { commonValue } from '../Config/commonValue';

const rows = { timeScale: 103, vipForSkip: 178, secondsBeforeFight: 179, secondsAfterFight: 181 };

/** What the table `Common` says of fights; 0 where it says nothing. */
export const fightSetting = (name: keyof typeof rows) => Number(commonValue(rows[name])) || 0;
