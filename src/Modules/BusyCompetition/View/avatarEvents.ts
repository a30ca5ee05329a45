import { eventKey } from '../../../Common/Event/eventKey';
import type { RoleData } from '../Data/RoleData';

/** x and y are the avatar's place in its parent. */
export const EventClickRole = eventKey<[role: RoleData, x: number, y: number]>('Panel_Hall.EventClickRole');
export const EventRoleMoveEnd = eventKey<[roleID: number]>('Panel_Hall.EventRoleMoveEnd');
