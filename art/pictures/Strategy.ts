/*
 * Writes a strategy's name and draws its icon, both by id.
 */
import { pictures } from '../declare';
import { wordPicture } from '../fonts';
import { iconPicture } from '../icons';
import { nameOf } from '../rows';

/**
 * The place in the list is the id, so new ones go at the end; beyond 7, `star` steps in.
 */
const strategies = [
  '',
  'busts-in-silhouette',
  'movie-camera',
  'joker',
  'headphone',
  'trophy',
  'racing-car',
  'growing-heart',
];

export default pictures({
  'res/Image/strategy/desc_#.png': id => wordPicture(nameOf('strategy', id), 'rose', 38),
  'res/Image/strategy/icon_#.png': id => iconPicture(strategies[id] ?? 'star'),
});
