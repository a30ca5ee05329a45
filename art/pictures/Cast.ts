/*
 * Draws two series of portraits, men and girls, with castLooks faces in each and the same number
 * leading to the same background in both.
 */
import { castLooks } from '../../tables/player';
import { numbered, pictures } from '../declare';
import { head } from '../figures/figure';
import { castMember } from '../people';

/**
 * Taken in turn by n % 4, so portrait 5 gets the second pair.
 */
const backs = [
  ['#d9c8ff', '#ffd0e4'],
  ['#bfe9ff', '#e0d0ff'],
  ['#ffe9a8', '#ffc9d0'],
  ['#c4f5e0', '#c9e4ff'],
];

/** The portraits of the other players on our own game server. */
const portraits = (sex: 'man' | 'girl') =>
  numbered(
    castLooks,
    n => `res/Image/Cast/${sex}_${n}.png`,
    n => head(castMember(sex === 'man', n), 128, backs[n % backs.length]),
  );

export default pictures(portraits('man'), portraits('girl'));
