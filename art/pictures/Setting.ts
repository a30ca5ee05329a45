/*
 * Ties the settings' pictures to their drawings. The knobs are wrapped in functions because `knob`
 * needs an icon and a tone, while the others take nothing.
 */
import { pictures } from '../declare';
import { colour } from '../palette';
import { booth, knob, level } from './Setting/booth';
import { readers } from './Setting/readers';

export default pictures({
  'res/Image/Setting/booth.png': booth,
  'res/Image/Setting/readers.png': readers,
  'Setting/level.png': level,
  'Setting/love-letter.png': () => knob('love-letter', colour.rose),
  'Setting/musical-notes.png': () => knob('musical-notes', colour.gold),
  'Setting/speaker-high-volume.png': () => knob('speaker-high-volume', colour.grape),
});
