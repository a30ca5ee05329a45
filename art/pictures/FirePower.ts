/*
 * Maps resource paths to their drawing functions; flame is wrapped to keep its default scale.
 */
import { pictures } from '../declare';
import { blaze, flame, poster, sparks } from './FirePower/blaze';

export default pictures({
  'res/Image/FirePower/hlqk_01.png': poster,
  'FirePower/flame.png': () => flame(),
  'res/DragonBones/FirePower/blaze.sk': blaze,
  'res/DragonBones/FirePower/sparks.sk': sparks,
});
