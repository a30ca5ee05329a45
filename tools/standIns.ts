import { readFileSync } from 'node:fs';

export const standInList = 'art/standIns.txt';

/** The paths that no feature draws yet. */
export const standIns = readFileSync(standInList, 'utf8').split('\n').filter(Boolean);
