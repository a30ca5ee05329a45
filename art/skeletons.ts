/** Everything that moves on bones: "res/DragonBones/….sk". */
import { tables } from '../tables';
import { challenger, player, soulMate, soulMateIn, stranger, streamer } from './people';
import { figureSkeleton, type Skeleton } from './skeletons/figure';
import { confettiRain, friend, stageLights } from './skeletons/login';
import { actor, rain } from './skeletons/story';
import { house, searchlights, walker, walkers } from './skeletons/street';
import { giftIcon, giftShow, otherEffect, skillEffect, things } from './skeletons/things';
import { friends } from './start';

export type { Skeleton };

/** Soul mates fill the screen on their own page; everywhere else people are as high as the fights expect. */
const page = 880;
const fight = 260;

/**
 * Read once, when this module loads, so `tables` must be filled by then. An id without a row gives
 * undefined, which is then passed on to `figureSkeleton`.
 */
const heads: Record<number, string> = Object.fromEntries(tables.CreateRole.map(row => [row.id, row.flag]));

/** The skeletons of table rows: <table>/<field>_<id>. */
const rows: Record<string, (id: number) => Skeleton> = {
  'fashion/manSK': id => figureSkeleton(player(true, id), fight, 1.5, heads[10001]),
  'fashion/girlSK': id => figureSkeleton(player(false, id), fight, 1.5, heads[20001]),
  'card/roleSkPath': id => figureSkeleton(streamer(id), fight),
  'beauty/defaultSkeleton': id => figureSkeleton(soulMate(id), page, 1.5),
  'beauty/defaultSkeleton2': id => figureSkeleton(soulMate(id), fight),
  'beauty_skin/skeleton': id => figureSkeleton(soulMateIn(Math.floor(id / 10)), page, 1.5),
  'beauty_skin/skeleton2': id => figureSkeleton(soulMateIn(Math.floor(id / 10)), fight),
  'prestige_npc/animation': id => figureSkeleton(challenger(id), fight, 1.5),
  'talent_fight/skRes': id => figureSkeleton(challenger(20 + id), fight),
  'boss/skRes': id => figureSkeleton(challenger(20 + id), fight),
  'live_gift/icon_effects': giftIcon,
  'live_gift/effects': giftShow,
  'skill_pk/resource': skillEffect,
  'Opera/streamer': id => actor(streamer(id)),
  'Opera/soulMate': id => actor(soulMate(id)),
  'MainUI/effects': id => {
    // Only the first entry of `pos` counts, and of that only its third and fourth numbers. A
    // missing row or a missing `pos` falls back to 200 by 300.
    const [[, , width, height]] = tables.MainUI.find(row => row.id === id)?.pos ?? [[0, 0, 200, 300]];
    return house(id, width, height);
  },
};

/** Some people without a row, and what moves at the start and in the city. */
const extras: Record<string, () => Skeleton> = {
  ...Object.fromEntries(friends.map((_, i) => [`Login/friend_${i}`, () => friend(i)])),
  'Login/lights': stageLights,
  'Login/confetti': confettiRain,
  'MainUI/searchlights': searchlights,
  ...Object.fromEntries(walkers.map((look, i) => [`MainUI/walker_${i + 1}`, () => walker(look)])),
  'Order/kpxr_worker': () =>
    figureSkeleton(stranger('operator', true, { outfit: 'street', extra: 'headphones' }), fight),
  'Opera/rain': rain,
  'Boss/kpxr_boss002': () => figureSkeleton(stranger('waiter', true, { outfit: 'smart', main: '#4a3a78' }), fight),
};

/**
 * Takes the full path or just the part after "res/DragonBones/", and gives null for whatever
 * doesn't end in ".sk". The skeleton is made anew by its maker on each call; nothing is kept here.
 */
export function skeleton(path: string): Skeleton | null {
  // The empty list stands in for a failed match, so `name` is undefined instead of the
  // destructuring throwing.
  const [, name] = /^(?:res\/DragonBones\/)?(.+)\.sk$/.exec(path) ?? [];
  if (!name) return null;
  // Splits at the last underscore, and only if nothing but digits follow:
  // "beauty_skin/skeleton2_31" gives "beauty_skin/skeleton2" and "31", which `rows` then draws as
  // the soul mate 3. Without such a number, both parts stay undefined and no row matches.
  const [, row, id] = /^(.+)_(\d+)$/.exec(name) ?? [];
  // The order matters. Names listed in full come first, because some of them also end in a number:
  // "MainUI/walker_1" would split into a row that `rows` doesn't have. Rows follow, with the id
  // turned from text into a number, and `otherEffect` gets the whole name when nothing before it
  // gave a skeleton.
  return (things[name] ?? extras[name])?.() ?? rows[row]?.(+id) ?? otherEffect(name);
}

/** Named skeletons that no table lists. */
export const ownSkeletons = [...Object.keys(things), ...Object.keys(extras)].map(name => `res/DragonBones/${name}.sk`);
