export { clock, Timers } from './clock';
export type { Ease } from './ease';
export * from './events';
export * from './geometry';
export * from './pool';
export * from './tap';
export * from './tween';
