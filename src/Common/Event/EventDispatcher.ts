import { Events } from '../../engine';
import { getInstance } from '../Utils/Singleton';
import type { EventKey } from './eventKey';

/** The bus between features is the one instance of this class; a feature may make another for itself. */
export class EventDispatcher extends Events {
  declare readonly $events: { [key: EventKey]: unknown[] };
}

export const bus = () => getInstance(EventDispatcher);
