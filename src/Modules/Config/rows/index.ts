/** The rows of all configuration tables, by feature. */

export type * from './activities';
export type * from './business';
export type * from './cards';
export type * from './cars';
export type * from './contests';
export type * from './equipment';
export type * from './goods';
export type * from './growth';
export type * from './guild';
export type * from './liveRoom';
export type * from './missions';
export type * from './player';
export type * from './settings';
export type * from './shapes';
export type * from './soulMates';
export type * from './stages';
export type * from './texts';
export type * from './welfare';
