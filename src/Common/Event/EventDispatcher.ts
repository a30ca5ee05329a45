import { Events } from '../../engine';
import type { EventKey } from './eventKey';

/** The bus between features is the one instance of this class; a feature may make another for itself. */
export class EventDispatcher extends Events {
  declare readonly $events: { [key: EventKey]: unknown[] };
}
