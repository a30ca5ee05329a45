/** How titles are worded and pictured. */
import { getInstance } from '../../Common';
import type { prestige } from '../Config/Tables';
import { EquipmentManager } from '../Equipment/EquipmentManager';

export const nameOfTitle = ({ title, stage }: prestige) => title + stage;

export const emblemOf = (title: prestige) => `res/Image/prestige/emblem_${title.prestige}.png`;

export const labelOfEffect = (id: number) => `${getInstance(EquipmentManager).getAttrCfg(id)?.name ?? ''}：`;
