/*
 * Ties each picture path of the guild fight to the function that draws it. Functions needing no
 * argument are passed as they are, those with fixed words or flags are wrapped in arrows, and
 * `lettering` supplies the titles. The icon path is the one that uses an id: 1 gives the envelope
 * poster, any other the fight poster.
 */
import { lettering, pictures } from '../declare';
import { booth, gate, lantern, seal, shutDoors, stud } from './GuildKick/gate';
import { envelopePoster, kickPoster, yard } from './GuildKick/posters';
import { beatenGlove, belt, pennants, wallOfHonour } from './GuildKick/results';

export default pictures({
  'res/Image/Guild/yard.jpg': yard,
  'res/Image/guild_activity/icon_#.png': id => (id === 1 ? envelopePoster() : kickPoster()),

  'res/Image/GuildKick/gate.jpg': gate,
  'res/Image/GuildKick/shutDoors.png': shutDoors,
  'GuildKick/lanternLeft.png': () => lantern('踢'),
  'GuildKick/lanternRight.png': () => lantern('馆'),
  'GuildKick/booth.png': booth,
  'GuildKick/won.png': () => seal('击败', '#ff9a1f'),
  'GuildKick/lost.png': () => seal('惜败', '#7f86c8'),
  'Guild/ghtg_03.png': () => stud(true),
  'Guild/ghtg_04.png': () => stud(false),

  'res/Image/GuildKick/victory.png': lettering('踢馆成功', 'gold', 108),
  'res/Image/GuildKick/pennants.png': pennants,
  'res/Image/GuildKick/belt.png': belt,
  'res/Image/GuildKick/defeat.png': lettering('踢馆失败', 'grape', 100),
  'res/Image/GuildKick/beatenGlove.png': beatenGlove,
  'res/Image/GuildKick/wallOfHonour.png': wallOfHonour,
});
