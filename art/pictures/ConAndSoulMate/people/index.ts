import { type Dye, dyed } from '../dye';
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

/** The ids of her fashions, stories and appearances begin with her own. */
export const ownerOf = (id: number) => Math.floor(id / 10);

const dyes: Record<number, Dye> = {
  1: ['#4a0620', '#f2385f'],
  2: ['#2a1466', '#5a2fc0', '#b99cf5'],
  3: ['#ff8a2e', '#e8283c', '#2c2640'],
  4: ['#30040f', '#d42a52'],
  5: ['#04242e', '#12c9b0'],
  6: ['#2e1606', '#e08a1e'],
};

/** Her second fashion is the first in another colour. */
export function costumeOf(fashionId: number) {
  const id = ownerOf(fashionId);
  return fashionId % 10 === 1 ? people[id].fashion : dyed(people[id].fashion, dyes[id]);
}
