/*
 * Holds the event key told once new energy figures are stored.
 */
import { eventKey } from '../../Common';

export const PVEEvent = {
  PVEEvent_UpdateEnergy: eventKey('PVEEvent_UpdateEnergy'),
};
