import { Events } from '../../engine';

/** The bus between features is the one instance of this class; a feature may make another for itself. */
export class EventDispatcher extends Events {}
