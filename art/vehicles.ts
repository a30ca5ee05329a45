/** Cars and yachts, seen from the side. */
export { car } from './cars';
export { yacht } from './yachts';
