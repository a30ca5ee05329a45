/** How titles are worded and pictured. */
import type { prestige } from '../Config/Tables';
import { equipment } from '../Equipment/EquipmentManager';

export const nameOfTitle = ({ title, stage }: prestige) => title + stage;

export const emblemOf = (title: prestige) => `res/Image/prestige/emblem_${title.prestige}.png`;

export const labelOfEffect = (id: number) => `${equipment().getAttrCfg(id)?.name ?? ''}：`;
