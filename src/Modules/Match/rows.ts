/*
 * Finds contest rows and type rows by id, and builds the title of a contest.
 */
import { config } from '../Config/ConfigManager';
import type { match } from '../Config/Tables';

export const matchRow = (id: number) => config().GetConfigByIdAync('match', id);

export const matchTypeRow = (type: number) => config().GetConfigByIdAync('match_type', type);

export const titleOf = ({ name, level }: match) => `${name}Lv.${level}`;
