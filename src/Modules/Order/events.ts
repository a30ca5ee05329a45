import { eventKey } from '../../Common/Event/eventKey';

/** The list of the staff who can be sent to an order is out of date. */
export const EventRoleListUpdate = eventKey('OrderCardRoleView.EventRoleListUpdate');
