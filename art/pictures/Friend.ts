/*
 * Ties the resource paths of the friends' pages to the functions that draw them, taken from the
 * terrace, the callers and the shared honours. Most are handed over uncalled. The tag is called at
 * once with its size and fill, because that call only returns the function that draws it.
 */
import { pictures } from '../declare';
import { nobody } from '../honours';
import * as callers from './Friend/callers';
import * as terrace from './Friend/terrace';

export default pictures({
  'res/Image/Friend/terrace.jpg': terrace.terrace,
  'res/Image/Friend/bar.png': terrace.bar,
  'res/Image/Friend/lounge.png': terrace.lounge,
  'res/DragonBones/Friend/she.sk': terrace.she,
  'res/DragonBones/Friend/he.sk': terrace.he,
  'res/Image/Friend/balcony.png': callers.balcony,
  'res/DragonBones/Friend/seeker.sk': callers.seeker,
  'res/DragonBones/Friend/visitor.sk': callers.visitor,
  'Friend/cheers.png': terrace.cheers,

  'Friend/row.png': terrace.row,
  'Friend/nobody.png': nobody,
  'Friend/levelTag.png': terrace.tag(84, 32, '#c9307a'),
  'Friend/stateTag.png': terrace.tag(112, 28, '#21124f'),
  'Friend/profile.png': terrace.profile,
  'Friend/visit.png': terrace.visit,
  'Friend/talk.png': terrace.talk,

  'Friend/twoCups.png': terrace.twoCups,
  'Friend/fairWeather.png': terrace.fairWeather,
  'Friend/notFound.png': terrace.notFound,
});
