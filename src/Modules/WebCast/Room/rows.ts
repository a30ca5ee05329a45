import { config } from '../../Config/ConfigManager';
import { globalRow } from '../../Config/globalRow';

/** Null beyond the highest level. */
export const levelRow = (level: number) => config().GetConfigByIdAync('live_upgrade', level, 'id', false);

/** How much contribution the gift box of a room holds. 0 for a level without a row. */
export const boxCapacityOf = (level: number) => levelRow(level)?.contribute_storage ?? 0;

export const skillRow = (id: number) => config().GetConfigByIdAync('skill', id);

/** The rows of the table `global` that the room's screen reads. */
const settings = {
  bubbleTime: 401,
  inviteTimeMax: 403,
  sendDanMuMoney: 405,
  emojiTotal: 414,
  firePowerRules: 456,
  tier1: 461,
  tier2: 462,
  tier3: 463,
  tier4: 464,
  tier5: 465,
  skillUses: 471,
};
export type Setting = keyof typeof settings;

export const setting = (name: Setting) => globalRow(settings[name]);

export const settingNumber = (name: Setting) => setting(name)?.global_number ?? 0;
