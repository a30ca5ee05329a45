/*
 * Lists the pictures of the treasure hunt by asset path and binds each to a function that draws
 * it. Drawings without arguments are passed as they are, while those that need a colour or a style
 * are wrapped in an arrow function. The paths number from 1 but the arrays from 0, so the keepers
 * and chests convert here, whereas `vault` does it itself.
 */
import { each, numbered, pictures, sign } from '../declare';
import { down } from '../drawing';
import type { Look } from '../figures/look';
import { gloss } from '../palette';
import { presenter } from '../selling';
import { chestBody, chestHoard, chestLid, chestLining, shaft, sparks, styles } from './HuntTreasure/treasure';
import * as vaults from './HuntTreasure/vaults';

/**
 * The order matters: keeper_1 is the first entry and keeper_3 the last.
 */
const keepers: Look[] = [
  {
    hair: 'pony',
    hairColor: '#e8834a',
    eye: '#1f9ab0',
    outfit: 'street',
    main: '#ffd24d',
    accent: '#1fa3b4',
    mood: 'laugh',
    pose: 'wave',
    extra: 'headphones',
  },
  {
    hair: 'wavy',
    hairColor: '#d8d0f5',
    eye: '#9a4fd8',
    outfit: 'party',
    main: '#8a5cff',
    accent: '#ffffff',
    mood: 'smile',
    pose: 'hip',
    extra: 'earrings',
  },
  {
    hair: 'long',
    hairColor: '#4a2a4f',
    eye: '#d8433f',
    outfit: 'party',
    main: '#1fae82',
    accent: '#ffb82e',
    mood: 'wink',
    pose: 'wave',
    extra: 'crown',
  },
];

/**
 * The keys become part of the file names, so renaming one changes the path of three pictures.
 */
const chestPieces = { body: chestBody, lid: chestLid, lining: chestLining, hoard: chestHoard };
/**
 * Taken by position, so this depends on the order of `styles`; the two grounds for prizes use only
 * the second and third.
 */
const [, silver, gold] = styles;

/**
 * The last group crosses three styles with four pieces, which gives twelve pictures from
 * body_1.png to hoard_3.png.
 */
export default pictures(
  {
    'res/Image/Background/bg.jpg': vaults.lockedDoor,
    'res/Image/HuntTreasure/awardBand.png': vaults.awardBand,
    'res/Image/HuntTreasure/counter.png': vaults.counter,
    'res/Image/HuntTreasure/stand.png': vaults.stand,
    'res/Image/HuntTreasure/shaft.png': shaft,
    'res/Image/HuntTreasure/sparks_1.png': () => sparks('early'),
    'res/Image/HuntTreasure/sparks_2.png': () => sparks('late'),
    'HuntTreasure/plaque.png': vaults.plaque,
    'HuntTreasure/tab_bar.png': vaults.tabBar,
    'HuntTreasure/tab_light.png': vaults.tabLight,
    'HuntTreasure/tab_icon_dingzhi.png': sign('crown'),
    'HuntTreasure/tab_icon_liwu.png': sign('wrapped-gift'),
    'HuntTreasure/tab_icon_zuanshi.png': sign('gem-stone'),
    'HuntTreasure/treasure_under_blue.png': () => vaults.niche('#3f8cff', silver),
    'HuntTreasure/treasure_under_orange.png': () => vaults.niche('#ff9a2e', gold),
    'Common/tab_new_001_01.png': () => vaults.recordTab('#1c1048', '#5a3fb0'),
    'Common/tab_new_001_02.png': () => vaults.recordTab(down(gloss.grape[1], gloss.grape[2]), '#ffd76a'),
  },
  numbered(3, n => `res/Image/HuntTreasure/vault_${n}.jpg`, vaults.vault),
  numbered(
    3,
    n => `res/DragonBones/HuntTreasure/keeper_${n}.sk`,
    n => presenter(keepers[n - 1]),
  ),
  ...styles.map((style, i) =>
    each(
      Object.entries(chestPieces),
      ([piece]) => `res/Image/HuntTreasure/${piece}_${i + 1}.png`,
      ([, draw]) => draw(style),
    ),
  ),
);
