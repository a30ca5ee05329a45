import { config } from './ConfigManager';

/** A setting of the table `global`: a number, a text, a list, or several of them. One that is missing is logged. */
export const globalRow = (id: number) => config().GetConfigByIdAync('global', id);

export const globalNumber = (id: number) => globalRow(id)?.global_number ?? 0;
