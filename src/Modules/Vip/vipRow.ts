import { config } from '../Config/ConfigManager';

/** Null above the top level, without the warning of `VipManager.getVipByLev`. */
export const vipRow = (level: number) => config().GetConfigByIdAync('vip', level, 'level', false);
