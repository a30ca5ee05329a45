/*
 * Pairs each title id with a winged band bearing its name and a crest.
 */
import { pictures } from '../declare';
import type { Gloss } from '../palette';
import { nameOf } from '../rows';
import { wingedBand } from './GrowSys/insignia';

/**
 * Ids count from 1 and start over after twelve: 13 gets the gold crown of 1 again. Reordering rows
 * changes existing titles.
 */
const crests: [Gloss, string][] = [
  ['gold', 'crown'],
  ['rose', 'fire'],
  ['sky', 'sports-medal'],
  ['grape', 'party-popper'],
  ['gold', 'trophy'],
  ['grape', 'gem-stone'],
  ['rose', 'crown'],
  ['mint', 'glowing-star'],
  ['rose', 'wrapped-gift'],
  ['sky', 'microphone'],
  ['gold', 'glowing-star'],
  ['mint', 'handshake'],
];

export default pictures({
  'res/Image/title/res_#.png': id => wingedBand(nameOf('title', id), ...crests[(id - 1) % crests.length]),
});
