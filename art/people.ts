/*
 * Decides how people look and returns plain `Look` data; nothing is drawn here. Streamers,
 * opponents and soul mates are first sought in tables by id, and an id without an entry becomes a
 * `stranger`, whose features come from a random sequence seeded by role and id. Challengers and
 * cast members start from a stranger too, with chosen features laid over it. `wearer` takes a
 * fashion id and picks a cast member or the player. Since the seeds are fixed, the order of the
 * random draws and of the lists is part of each person's appearance.
 */
import { castLookOf } from '../tables/player';
import { random } from './drawing';
import type { Look } from './figures/look';
import { opponents } from './opponents';

/** The streamers by the ids of their cards. */
export const streamers: Record<number, Look> = {
  2001: {
    hair: 'bob',
    hairColor: '#7fb4e8',
    eye: '#3f7fd6',
    outfit: 'daily',
    main: '#bfe0ff',
    accent: '#ff9ac2',
    mood: 'smile',
    pose: 'relaxed',
  },
  2002: {
    man: true,
    hair: 'crop',
    hairColor: '#b5603a',
    eye: '#a8602c',
    outfit: 'street',
    main: '#ff8a4c',
    accent: '#ffe08a',
    mood: 'laugh',
    pose: 'wave',
  },
  2003: {
    hair: 'twin',
    hairColor: '#ff9cc4',
    eye: '#d8437f',
    outfit: 'party',
    main: '#ff8fbd',
    accent: '#ffe08a',
    mood: 'laugh',
    pose: 'wave',
    extra: 'ribbon',
  },
  2004: {
    man: true,
    hair: 'wolf',
    hairColor: '#5d6480',
    eye: '#3fa08a',
    outfit: 'smart',
    main: '#6b5aa0',
    accent: '#ffb02e',
    mood: 'calm',
    pose: 'pocket',
    extra: 'glasses',
  },
  2005: {
    hair: 'long',
    hairColor: '#5b3a8f',
    eye: '#7a5be0',
    outfit: 'smart',
    main: '#8a6be0',
    accent: '#ff8fbd',
    mood: 'smile',
    pose: 'hip',
    extra: 'earrings',
  },
  2006: {
    hair: 'wavy',
    hairColor: '#c98a4c',
    eye: '#4f9a5c',
    outfit: 'island',
    main: '#5cc8b0',
    accent: '#ff9a6b',
    mood: 'smile',
    pose: 'relaxed',
    extra: 'flower',
  },
  2007: {
    man: true,
    hair: 'tied',
    hairColor: '#2f2b45',
    eye: '#5a4ad0',
    outfit: 'hanfu',
    main: '#e9edff',
    accent: '#5b6fc9',
    mood: 'calm',
    pose: 'relaxed',
  },
  2008: {
    hair: 'wavy',
    hairColor: '#ffd27a',
    eye: '#2fa0d8',
    outfit: 'gown',
    main: '#e0457f',
    accent: '#ffd76a',
    mood: 'smile',
    pose: 'hip',
    extra: 'earrings',
  },
};

/** The faces of the soul mates by their ids, and their likeness as small dolls. Their own figures are in pictures/SoulMate/. */
export const soulMates: Record<number, Look> = {
  1: {
    hair: 'long',
    hairColor: '#352c55',
    eye: '#7a6ad0',
    outfit: 'smart',
    main: '#6f8fd6',
    accent: '#39407a',
    mood: 'calm',
  },
  2: {
    hair: 'braid',
    hairColor: '#c9793f',
    eye: '#4fa86a',
    outfit: 'daily',
    main: '#ffd36a',
    accent: '#5fb889',
    mood: 'laugh',
  },
  3: {
    hair: 'pony',
    hairColor: '#aab4dc',
    eye: '#3fa0e8',
    outfit: 'street',
    main: '#f0405f',
    accent: '#ffffff',
    mood: 'wink',
    frown: 7,
  },
  4: {
    man: true,
    hair: 'slick',
    hairColor: '#2f3049',
    eye: '#6b6fa8',
    outfit: 'business',
    main: '#525a86',
    accent: '#b8405f',
    mood: 'calm',
  },
  5: {
    man: true,
    hair: 'crop',
    hairColor: '#e0a04c',
    eye: '#3f9f6f',
    outfit: 'street',
    main: '#5f94dc',
    accent: '#f0405f',
    mood: 'laugh',
  },
  6: {
    man: true,
    hair: 'wolf',
    hairColor: '#65432f',
    eye: '#3f8fb0',
    outfit: 'daily',
    main: '#ffc63f',
    accent: '#fff6e4',
    mood: 'smile',
    skin: '#f0c4a0',
  },
};

/** Players: the fashions by their ids, for men and women. */
interface Fashion {
  /**
   * A fashion holds just these three fields, so spreading it over a `Look` changes the clothes and
   * leaves hair, eyes and mood as they were.
   */
  outfit: Look['outfit'];
  main: string;
  accent: string;
}
/**
 * 1001 has to stay in this table: `player` falls back to it for every id that isn't here.
 */
export const fashions: Record<number, Fashion> = {
  1001: { outfit: 'daily', main: '#a8dcf5', accent: '#ff9ac2' },
  1002: { outfit: 'campus', main: '#4f6bb8', accent: '#e0566b' },
  1003: { outfit: 'street', main: '#ff8f5a', accent: '#ffe08a' },
  1004: { outfit: 'smart', main: '#7f6bd0', accent: '#ff7fb0' },
  1: { outfit: 'gown', main: '#7c6bf0', accent: '#ffe08a' },
  2: { outfit: 'hanfu', main: '#f7dfe4', accent: '#d0506a' },
  3: { outfit: 'cyber', main: '#ff4fd0', accent: '#3fe8f0' },
  4: { outfit: 'island', main: '#4fc3d8', accent: '#ff9a5c' },
  5: { outfit: 'stage', main: '#d83f6f', accent: '#5f4fc9' },
  12: { outfit: 'business', main: '#4a5590', accent: '#e0a83f' },
};

/**
 * `outfit`, `main` and `accent` are there to complete the type; `player` replaces them with those
 * of the fashion.
 */
const hero: Look = {
  man: true,
  hair: 'comma',
  hairColor: '#5a3f5c',
  eye: '#5f6fd8',
  outfit: 'daily',
  main: '',
  accent: '',
};
const heroine: Look = { hair: 'long', hairColor: '#f0a85c', eye: '#5f9fd8', outfit: 'daily', main: '', accent: '' };
/** The player in a fashion; 1001 when it is unknown. */
export const player = (man: boolean, fashion = 1001): Look => ({
  ...(man ? hero : heroine),
  ...(fashions[fashion] ?? fashions[1001]),
});

type Hair = Look['hair'];
/**
 * The order counts: `stranger` and `castMember` choose by position, so inserting, removing or
 * moving an entry gives existing people other hair.
 */
const womensHair: Hair[] = ['long', 'wavy', 'bob', 'twin', 'pony', 'bun', 'braid'];
const mensHair: Hair[] = ['comma', 'crop', 'wolf', 'slick', 'curly', 'tied'];
/**
 * Nine colours go with the step of 4 in `castMember`. The two share no factor, so nine looks in a
 * row get nine different colours; with a length such as 8 the step would reach only two.
 */
const hairColors = ['#3a2f45', '#6b4a3a', '#a8623f', '#e0a85c', '#5d6480', '#8a5fc0', '#e07fa8', '#4f8fb8', '#c9d0e4'];
const eyeColors = ['#5f7fd8', '#4f9a6f', '#a8703f', '#8a5fd0', '#c24f7a', '#3fa0b8'];
const mains = ['#8fb8f0', '#ff9ab8', '#ffb86a', '#8fd0a8', '#a88ff0', '#f08f7a', '#6fc4d0', '#6b78b8'];
const accents = ['#ffd76a', '#ff7fa8', '#ffffff', '#8fe0ff', '#ffb35c'];
/**
 * What strangers may wear by chance. Hanfu, gown and cyber are left out and appear only where
 * somebody is given them.
 */
const daily: Look['outfit'][] = ['daily', 'campus', 'street', 'smart', 'party', 'business', 'island', 'stage'];

/** Somebody for whom nothing else is written: always the same person for the same seed. */
export function stranger(seed: string | number, man?: boolean, more: Partial<Look> = {}): Look {
  // The seed becomes text, so the number 7 and the string '7' give the same person.
  const next = random(`person ${seed}`);
  // The first value is thrown away on purpose of order: without this call every later draw would
  // shift and all strangers would change.
  next();
  // Uses up one value for each choice. With six entries, 0.5 picks index 3.
  const pick = <T>(list: T[]) => list[Math.floor(next() * list.length)];
  // Draws a value only when `man` isn't given. The same seed can therefore give other features
  // with a given `man` than without one, even if the sex comes out the same.
  const isMan = man ?? next() > 0.5;
  // The fields draw in the order written here, so moving or adding a `pick` changes those after
  // it. `more` comes last: it overrides a field, but the draw has been made, so the remaining
  // features stay the same. 'smile' stands twice and so comes up half the time.
  return {
    man: isMan,
    hair: pick(isMan ? mensHair : womensHair),
    hairColor: pick(hairColors),
    eye: pick(eyeColors),
    outfit: pick(daily),
    main: pick(mains),
    accent: pick(accents),
    mood: pick(['smile', 'laugh', 'calm', 'smile']),
    ...more,
  };
}

/** What the cast wear, look by look: the first seven show off. */
const castClothes: Fashion[] = [
  { outfit: 'stage', main: '#d83f6f', accent: '#5f4fc9' },
  { outfit: 'business', main: '#4a5590', accent: '#e0a83f' },
  { outfit: 'hanfu', main: '#dff0ec', accent: '#3f9f8f' },
  { outfit: 'gown', main: '#e0457f', accent: '#ffd76a' },
  { outfit: 'cyber', main: '#8f6bf0', accent: '#3fe8f0' },
  { outfit: 'island', main: '#4fc3d8', accent: '#ff9a5c' },
  { outfit: 'party', main: '#ffb86a', accent: '#ff7fa8' },
  { outfit: 'street', main: '#5f94dc', accent: '#ffe08a' },
  { outfit: 'campus', main: '#4f6bb8', accent: '#e0566b' },
  { outfit: 'daily', main: '#8fd0a8', accent: '#ffd76a' },
  { outfit: 'smart', main: '#7f6bd0', accent: '#ff7fb0' },
  { outfit: 'street', main: '#f08f7a', accent: '#ffffff' },
  { outfit: 'daily', main: '#ffd36a', accent: '#8fe0ff' },
];
/**
 * Empty places are deliberate: three of five looks go without an extra. The `undefined` also
 * reaches the finished `Look` as its `extra`.
 */
const castExtras: Look['extra'][] = [undefined, 'glasses', undefined, undefined, 'headphones'];

/** One of the other players on our own game server. No two looks have the same hair in the same colour. */
export function castMember(man: boolean, look: number): Look {
  // Walks through a list by the number of the look; women start 3 further on, so they don't simply
  // follow the men. For woman 2 the hair is (2 + 3) % 7 = 5, 'bun', and the colour (8 + 3) % 9 =
  // 2. Pairs of hair and colour repeat after 18 looks for men and 63 for women, beyond the 13 in
  // `castClothes`.
  const nth = <T>(list: T[], step = 1) => list[(look * step + (man ? 0 : 3)) % list.length];
  // Eyes and mood still come from the seeded stranger. Looks count from 1, hence the `- 1`; for a
  // number outside the list the spread adds nothing and the stranger's own clothes stay.
  return stranger(`cast ${man} ${look}`, man, {
    hair: nth(man ? mensHair : womensHair),
    hairColor: nth(hairColors, 4),
    extra: nth(castExtras),
    pose: nth<Look['pose']>(['relaxed', man ? 'pocket' : 'hip']),
    ...castClothes[look - 1],
  });
}

/** Whoever goes in a fashion: one of the cast in theirs, the player in all others. */
export const wearer = (man: boolean, fashion: number) =>
  castClothes[castLookOf(fashion) - 1] ? castMember(man, castLookOf(fashion)) : player(man, fashion);

/**
 * Fixes sex and outfit and leaves the rest open. What isn't named here is filled in by `stranger`
 * when `challenger` asks for it.
 */
const rival = (man: boolean, outfit: Look['outfit'], more: Partial<Look> = {}) => ({ man, outfit, ...more });
/** Opponents of title tests, clubs and billboards. */
const challengers: Record<number, Partial<Look>> = {
  1: rival(false, 'campus', { hairColor: '#ff9cc0', hair: 'twin' }),
  2: rival(true, 'street', { hair: 'crop', hairColor: '#5d6480', extra: 'cap' }),
  3: rival(false, 'party', { extra: 'headphones' }),
  4: rival(false, 'daily', { hair: 'bob', extra: 'ribbon' }),
  5: rival(true, 'smart', { hair: 'crop', mood: 'laugh' }),
  6: rival(false, 'cyber', { hair: 'pony', hairColor: '#c23f5c', extra: 'headphones' }),
  7: rival(true, 'hanfu', { hair: 'tied', hairColor: '#2f2b45' }),
  8: rival(true, 'daily', { hair: 'curly', mood: 'laugh' }),
  9: rival(false, 'stage', { hair: 'bun' }),
  10: rival(false, 'gown', { hair: 'wavy', hairColor: '#ffe0a0', main: '#8f6bf0', accent: '#ffe08a', extra: 'crown' }),
  21: rival(true, 'smart', { hair: 'comma' }),
  22: rival(true, 'street', { hair: 'crop', extra: 'headphones' }),
  23: rival(true, 'cyber', { hair: 'wolf', hairColor: '#8a8fa8' }),
  24: rival(false, 'business', { hair: 'bob', extra: 'earrings' }),
  25: rival(true, 'gown', { hair: 'slick', mood: 'calm' }),
  26: rival(false, 'gown', { hair: 'bun', main: '#b8405f' }),
  31: rival(true, 'business', { hair: 'slick', extra: 'glasses' }),
  32: rival(false, 'party', { hair: 'twin', hairColor: '#ffcf6a' }),
  33: rival(false, 'campus', { hair: 'braid' }),
  34: rival(true, 'cyber', { hair: 'tied', extra: 'headphones' }),
  35: rival(true, 'street', { hair: 'curly', extra: 'glasses' }),
  36: rival(true, 'island', { hair: 'crop' }),
};
/**
 * The word in the seed keeps the roles apart: opponent 50 and streamer 50 are different strangers.
 */
export const opponent = (id: number) => opponents[id] ?? stranger(`opponent ${id}`);
/**
 * `man` is passed separately so that the hair is chosen from the right list. Without an entry both
 * arguments are `undefined`, and everything including the sex is drawn from the seed. Challenger 4
 * is always a woman in 'daily' with a bob and a ribbon, while her colours come from the seed.
 */
export const challenger = (id: number) => stranger(`challenger ${id}`, challengers[id]?.man, challengers[id]);
/**
 * Streamers and opponents share some ids, such as 2003, with different looks, so the caller has to
 * know which role is meant.
 */
export const streamer = (id: number) => streamers[id] ?? stranger(`streamer ${id}`);
export const soulMate = (id: number) => soulMates[id] ?? stranger(`soul mate ${id}`);
