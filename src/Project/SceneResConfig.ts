import { ResConfig } from './ResConfig';

/** What scenes need; `wiring/screens.ts` fills it. */
export class SceneResConfig extends ResConfig {}
