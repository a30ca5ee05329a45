import { config } from '../Config/ConfigManager';

/** Null above the highest level. */
export const levelRow = (level: number) => config().GetConfigByIdAync('guild_lv', level, 'id', false);

export const memberLimit = (level: number) => levelRow(level)?.member_limit ?? 0;
