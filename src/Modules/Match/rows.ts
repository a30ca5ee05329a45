import { getInstance } from '../../Common';
import { ConfigManager } from '../Config/ConfigManager';
import type { match } from '../Config/Tables';

export const matchRow = (id: number) => getInstance(ConfigManager).GetConfigByIdAync('match', id);

export const matchTypeRow = (type: number) => getInstance(ConfigManager).GetConfigByIdAync('match_type', type);

export const titleOf = ({ name, level }: match) => `${name}Lv.${level}`;
