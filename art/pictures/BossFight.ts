/*
 * Maps the path of every picture, particle setting, skeleton and film of the boss fight to the
 * recipe that makes it. A # in a path stands for a number, which the recipe receives as id and
 * uses to pick a decor, an icon or a boss. The shots table feeds two groups, so that a bullet's
 * picture and its particle setting come from the same name. The drawing itself is left to the
 * imported helpers; here they are given their sizes, colours and icons.
 */
import type { ParticleSetting } from '../../src/engine';
import { bosses } from '../bosses';
import { each, lettering, pictures } from '../declare';
import { circle, drawing, radial } from '../drawing';
import { head } from '../figures/figure';
import { both, burst, film, fountain, glowing, gold } from '../films';
import { fitted, medal, ribbonWords } from '../ornaments';
import { quality } from '../palette';
import { ballroom, beam, type Decor, decors } from './BossFight/ballroom';
import { blink, ghost, impact, shaft, shockwave, soundWaves, token, vanishing } from './BossFight/effects';
import { inGuild, usual } from './BossFight/floorPlan';
import * as marks from './BossFight/marks';
import { bossSkeleton } from './BossFight/skeleton';

/**
 * Kept out of decors because that list is looked up by number, while the guild's scene has one
 * fixed path and its own floor plan.
 */
const guildDecor: Decor = { wall: '#8a4a48', velvet: '#b01f30', floor: '#5f3048', crest: 'handshake' };

/** What the bullets are made of. */
const ammunition = {
  heart: 'sparkling-heart',
  note: 'note',
  star: 'glowing-star',
  coin: 'coin',
  rose: 'rose',
};
/**
 * Pairs of file name and icon name. A new entry in ammunition yields both a .png and a .part, and
 * comet refers to the picture by the same name, so the two paths must stay in step.
 */
const shots = Object.entries(ammunition);

/** Dense and short-lived, so that it has a head and a tail. */
const comet = (name: string): ParticleSetting => ({
  duration: 0.3,
  textureName: `res/Particle/shot_${name}.png`,
  rate: 44,
  speed: [10, 90],
  scale: [1, 0.2],
  alpha: [1, 0.3],
  spread: [10, 10],
});

/**
 * Looked up with id - 1, so skill_1 shows two hearts in the colour quality[2], and skill_3 the
 * star in quality[4].
 */
const skillIcons = ['two-hearts', 'rose', 'glowing-star'];

/**
 * Numbers start at 1 for the ballrooms and skills, hence id - 1, but bosses is looked up by the id
 * itself. For the buffs, 1 gives the wine glass and any other number the cake.
 */
export default pictures(
  {
    'Boss/complete.png': () => fitted(ribbonWords('达成合作', 'rose', 'gold'), 280, 91),
    'Boss/pb_blood_01.png': marks.bar('mint'),
    'Boss/pb_blood_02.png': marks.bar('rose'),
    'Boss/pb_blood_03.png': marks.bar('gold'),
    'Boss/pb_blood_trail.png': marks.trail,
    'Boss/pb_blood_bed.png': marks.barBed,
    'Boss/targetFlag.png': marks.targetFlag,
    'Boss/targetRing.png': marks.targetRing,
    'Boss/ownRing.png': marks.ownRing,
    'Boss/attackArrow.png': marks.arrow,
    'Boss/dropName.png': marks.dropName,
    'Boss/speech.png': marks.bubble,
    'Boss/crit.png': lettering('暴击', 'gold', 30),
    'res/Image/Boss/placeCard.png': marks.placeCard,
    'res/Image/Boss/beam.png': beam,
    'res/Image/Boss/ballroom_#.jpg': id => ballroom(decors[id - 1], usual),
    'res/Image/Boss/guildBoss_scene.jpg': () => ballroom(guildDecor, inGuild),
    'res/Image/BossBuff/icon_#.png': id => medal(id === 1 ? 'wine-glass' : 'birthday-cake', '#ff8fb0', 64),
    'res/Image/Boss/skill_#.png': id => medal(skillIcons[id - 1], quality[1 + id]),
    'res/Image/talent_fight/headIcon_#.png': id => head(bosses[id], 112, ['#6a3fb8', '#ff9ab8']),
    'res/DragonBones/talent_fight/skRes_#.sk': id => bossSkeleton(bosses[id]),
  },
  each(
    shots,
    ([name]) => `res/Particle/shot_${name}.png`,
    ([, thing]) => drawing(64, 64, circle(32, 32, 32, radial('#fff3d0c0', '#ffb0d000')) + token(thing, 10, 10, 44)),
  ),
  each(
    shots,
    ([name]) => `res/Particle/shot_${name}.part`,
    ([name]) => comet(name),
  ),
  film('Boss/Fight/dead', 72, 114, ghost, 1.5),
  film('Boss/Owner/owner', 70, 104, blink, 3),
  film('Boss/Fall/fall', 248, 234, vanishing(both(burst(gold, 22), fountain('glowing-star', 10))), 1.5),
  film('Boss/Fight/hearts', 160, 160, impact('#ff6fb0', 'red-heart'), 1),
  film('Boss/Fight/notes', 160, 160, impact('#5fd0ff', 'note'), 1),
  film('Boss/Fight/stars', 160, 160, impact('#ffc23d', 'star'), 1),
  film('Boss/Fight/stamp', 240, 80, shockwave, 1),
  film('Boss/Fight/sound', 320, 120, soundWaves, 1),
  film('Boss/Fight/cheer', 160, 260, shaft('#8fffc0', 'green-heart'), 0.75),
  film('Boss/Fight/limelight', 160, 260, shaft('#ffe9a8', 'sparkles'), 0.75),
  film('Boss/Drop/plain', 100, 100, glowing('#e8dcff', 8)),
  film('Boss/Drop/blue', 100, 100, glowing(quality[2], 8)),
  film('Boss/Drop/orange', 100, 100, glowing(quality[4], 10)),
  film('Boss/Drop/red', 100, 100, glowing(quality[5], 12)),
);
