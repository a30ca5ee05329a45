/** All that a file of src/dev/previews/ is written with. */
import type { Visit } from '../entry';

/** For screens without a way in: `views().popView(…)`. */
export { views } from '../../Core/View/UIManager';
export { logIn } from '../entry';
export * from '../play';
export { exhibit } from './exhibit';

type Step = (visit: Visit) => unknown;

export interface Preview {
  /**
   * Who plays: the sample role (as usual) or one that has just been created, both past the login; or nobody, and the
   * game stands at the login screen.
   */
  as?: 'sample' | 'newcomer' | 'nobody';
  /** Runs before the game starts, to change what the server has. */
  before?: Step;
  /** Brings the game to the state, as a player or the screen's real opener would. */
  show: Step;
  /** Seconds from the end of `show` to the picture; as usual, enough for a window to arrive. */
  after?: number;
}

/** The previews of a feature, by the state that each shows. A function alone is a `show` for the sample role. */
export const previews = (states: Record<string, Preview | Step>): Record<string, Preview> =>
  Object.fromEntries(
    Object.entries(states).map(([state, one]) => [state, typeof one === 'function' ? { show: one } : one]),
  );
