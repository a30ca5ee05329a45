import type { Person } from '../figure';
import { cellist } from './cellist';
import { florist } from './florist';
import { lawyer } from './lawyer';
import { photographer } from './photographer';
import { racer } from './racer';
import { singer } from './singer';

/** By their ids. */
export const people: Record<number, Person> = {
  1: cellist,
  2: florist,
  3: racer,
  4: lawyer,
  5: singer,
  6: photographer,
};
