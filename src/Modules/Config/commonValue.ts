import { config } from './ConfigManager';

/** A setting of the table `Common`; one that is missing is logged and has no value. */
export const commonValue = (id: number) => config().GetConfigByIdAync('Common', id)?.Value;

export const commonNumber = (id: number) => Number(commonValue(id) ?? 0);
