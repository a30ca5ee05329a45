import type { SceneClass } from '../Scene/SceneManager';
import type { ViewClass } from './UIManager';

/** The parameters of a hook, or `Otherwise` when it takes none. */
type Taken<P extends unknown[], Otherwise> = [P[number]] extends [never] ? Otherwise : P;

/**
 * What a view is opened with: the parameters of its `onInit` or, if that takes none, of its `onShow`. Of a class that
 * is only known to be some view or scene, the compiler can't tell.
 */
type ViewParams<C extends ViewClass> = SceneClass extends C
  ? unknown[]
  : Taken<Parameters<InstanceType<C>['onInit']>, Taken<Parameters<InstanceType<C>['onShow']>, []>>;

/** The arguments of an opener: the view's parameters, which may be left out if it needs none, and then `More`. */
export type Opening<C extends ViewClass, More extends unknown[] = []> =
  [] extends ViewParams<C> ? [param?: ViewParams<C> | null, ...More] : [param: ViewParams<C>, ...More];

/** For the call of a hook: the openers have checked these. */
export const asParams = (param: unknown[] | null) => (param ?? []) as never[];
