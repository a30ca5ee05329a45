import type { hairStyles } from './hair';
import type { outfits } from './outfits';

/** Everything that makes one person different from the next. */
export interface Look {
  man?: boolean;
  hair: keyof typeof hairStyles;
  hairColor: string;
  eye: string;
  skin?: string;
  outfit: keyof typeof outfits;
  main: string;
  accent: string;
  mood?: 'smile' | 'laugh' | 'calm' | 'wink';
  pose?: 'relaxed' | 'hip' | 'wave' | 'pocket' | 'cheer' | 'carry';
  extra?: 'glasses' | 'headphones' | 'flower' | 'ribbon' | 'earrings' | 'cap' | 'crown';
  /** Degrees by which the brows sink towards the nose. */
  frown?: number;
  /** Things of this one person: on the head, on and behind the body, and in the waving hand, which is their (0, 0). */
  props?: Partial<Record<'head' | 'body' | 'behind' | 'held', string>>;
}
