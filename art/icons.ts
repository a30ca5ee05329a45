/** What each thing of the game looks like, by names of the icon set. One meaning, one icon, on every screen. */
import { circle, type Drawing, down, drawing, group, icon, path, rect, stroke, text } from './drawing';
import { deep, mix, quality, shade } from './palette';

/** Money and points, also the goods types. */
export const money = {
  gold: 'coin',
  diamond: 'gem-stone',
  boundDiamond: 'diamond-with-a-dot',
  experience: 'glowing-star',
  energy: 'high-voltage',
  dust: 'sparkles',
  spray: 'lotion-bottle',
  medal: 'sports-medal',
  wish: 'shooting-star',
  guild: 'crossed-flags',
  points: 'rosette',
  liveness: 'fire',
};

/** Goods by id. Card fragments, equipment and chips have drawings by rule. */
export const goods: Record<number, string> = {
  1: money.boundDiamond,
  2: money.gold,
  3: money.diamond,
  4: money.liveness,
  5: money.dust,
  6: money.spray,
  7: money.points,
  8: money.experience,
  9: money.guild,
  11: money.energy,
  13: 'package',
  14: 'bank',
  25: money.wish,
  27: money.medal,
  28: 'bar-chart',
  121: 'red-envelope',
  122: 'red-envelope',
  123: 'red-envelope',
  1000004: '3rd-place-medal',
  1000005: '2nd-place-medal',
  1000006: '1st-place-medal',
  1000007: 'military-medal',
  1001001: 'ticket',
  1001002: 'identification-card',
  1001004: 'love-letter',
  1001006: 'beverage-box',
  1001007: 'passenger-ship',
  1001008: 'incoming-envelope',
  1001009: 'clipboard',
  1001010: 'envelope-with-arrow',
  1001011: 'world-map',
  1002010: 'wrapped-gift',
  1002011: 'shopping-bags',
  1002012: 'name-badge',
  1002013: 'money-bag',
  1002014: 'clutch-bag',
  1002015: 'purse',
  1002016: 'placard',
  1002401: 'blue-book',
  1002402: 'graduation-cap',
  1002411: 'page-facing-up',
  1002412: 'scroll',
  1002413: 'bookmark-tabs',
  1002414: 'money-with-wings',
  1002421: 'admission-tickets',
  1002422: 'credit-card',
  1002423: 'counterclockwise-arrows-button',
  1002424: 'test-tube',
  1002501: 'crystal-ball',
  1002502: 'floppy-disk',
  1002503: 'optical-disk',
  1002504: 'triangular-ruler',
  1002601: 'nut-and-bolt',
  1002602: 'toolbox',
  1010001: 'puzzle-piece',
  1020011: 'chart-increasing',
  1020012: 'chart-increasing-with-yen',
  1031001: 'memo',
  1031002: 'musical-score',
  1031003: 'hot-beverage',
  1031004: 'watch',
  1032001: 'ribbon',
  1032002: 'cherry-blossom',
  1032003: 'hibiscus',
  1032004: 'necktie',
  1032005: 'guitar',
  1032006: 'fountain-pen',
  1032007: 'film-frames',
  1032008: 'bouquet',
  1032009: 'birthday-cake',
  1032010: 'lotus',
  1032011: 'milky-way',
  1032012: 'dress',
  1032013: 'kimono',
  1032014: 'womans-clothes',
  1032015: 'coat',
  1032016: 't-shirt',
  1032017: 'lab-coat',
  1033004: 'jar',
  1051001: 'cup-with-straw',
  1051002: 'bubble-tea',
  1051003: 'bento-box',
  1060001: 'oil-drum',
  1060002: 'cyclone',
  1060003: 'gear',
  1060011: 'wheel',
  1060012: 'flashlight',
  1060013: 'speaker-high-volume',
  1060014: 'seat',
  1060021: 'automobile',
  1060022: 'oncoming-automobile',
  1060023: 'racing-car',
  1070001: 'crown',
  1070002: 'folding-hand-fan',
  1070003: 'goggles',
  1070004: 'beach-with-umbrella',
  1070005: 'microphone',
  1070012: 'briefcase',
  1071001: 'couch-and-lamp',
  1071002: 'framed-picture',
  1072002: 'speech-balloon',
  1072003: 'left-speech-bubble',
  1072004: 'thought-balloon',
  1072005: 'right-anger-bubble',
  1080115: 'wrapped-gift',
  1080510: 'game-die',
  1090001: 'old-key',
  1090002: 'key',
  1090003: 'locked-with-key',
  1090011: 'anchor',
  1090012: 'sailboat',
  1090021: 'small-blue-diamond',
  1090022: 'large-blue-diamond',
  1090023: 'carp-streamer',
  1090041: 'dizzy',
  3001: 'magic-wand',
  3002: 'rose',
  3003: 'postal-horn',
  3004: 'balloon',
  3005: 'racing-car',
  3006: 'rocket',
  3007: 'castle',
  3008: 'clutch-bag',
};

/** The eight parts of equipment, as a streamer's devices. */
export const parts = [
  'mobile-phone',
  'studio-microphone',
  'headphone',
  'movie-camera',
  'laptop',
  'control-knobs',
  'necklace',
  'ring',
];

/** Features by the icon ids of the game. */
export const features: Record<string, string> = {
  Product: 'video-camera',
  Card: 'joker',
  SoulMate: 'growing-heart',
  Boss: 'trophy',
  Icon_EquipMain: 'headphone',
  Task: 'scroll',
  Friend: 'busts-in-silhouette',
  Mail: 'envelope',
  Achievement: 'sports-medal',
  Weal: 'wrapped-gift',
  Party: 'party-popper',
  Icon_WeekMidActivity: 'calendar',
  Icon_WeekendActivity: 'confetti-ball',
  Icon_Invest: 'chart-increasing',
  DailyPay: 'shopping-bags',
  Charge: 'gem-stone',
  Seven: 'spiral-calendar',
  Shop: 'shopping-cart',
  Rank: 'bar-chart',
  Ask: 'thinking-face',
  Icon_HuntTreasure: 'compass',
  GM: 'hammer-and-wrench',
  Stage: 'clapper-board',
  Package: 'briefcase',
  Activity: 'television',
  Billboard: 'placard',
  Guild: 'crossed-flags',
  Transaction: 'balance-scale',
  LuxuryCar: 'racing-car',
  Icon_JobAppoint: 'office-building',
  Train: 'graduation-cap',
  Icon_TalentFight: 'performing-arts',
  Icon_CrossService: 'globe-with-meridians',
  Icon_Lottery: 'slot-machine',
  LuxuryShip: 'motor-boat',
  Vip: 'crown',
  FirstCharge: 'money-bag',
  Icon_Renown: 'military-medal',
  Fashion: 'dress',
  Title: 'label',
  Setting: 'gear',
  Chat: 'speech-balloon',
  Share: 'link',
  Primp: 'artist-palette',
  Invite: 'megaphone',
  Skill: 'sparkles',
  Gift: 'wrapped-gift',
  Rule: 'red-question-mark',
  City: 'cityscape',
  News: 'newspaper',
  Live: 'movie-camera',
};

/** The features of the main screen by the ids of their rows. */
export const mainIcons: Record<number, string> = {
  1: features.Product,
  2: features.Card,
  3: features.SoulMate,
  4: features.Boss,
  5: features.Icon_Renown,
  6: features.Icon_EquipMain,
  11: features.Task,
  12: features.Friend,
  13: features.Mail,
  14: features.Achievement,
  15: features.Weal,
  16: features.Party,
  17: features.Icon_WeekMidActivity,
  18: features.Icon_WeekendActivity,
  19: features.Activity,
  20: features.Icon_Invest,
  21: features.DailyPay,
  22: features.Charge,
  23: features.Shop,
  24: features.Rank,
  25: features.Ask,
  26: features.Vip,
  27: features.Guild,
  28: features.FirstCharge,
  29: features.Icon_HuntTreasure,
  30: features.GM,
  31: features.Stage,
  32: features.Package,
  41: features.Billboard,
  42: features.Transaction,
  43: features.LuxuryCar,
  44: features.Icon_JobAppoint,
  45: features.Train,
  46: features.Icon_TalentFight,
  47: features.Icon_CrossService,
  48: features.Icon_Lottery,
  49: features.Seven,
  50: features.LuxuryShip,
  205: features.Fashion,
  206: features.Title,
  301: 'headphone',
  302: 'lotion-bottle',
  303: 'floppy-disk',
  304: 'alembic',
  305: 'crystal-ball',
  306: 'chart-increasing',
  307: 'glowing-star',
  308: 'toolbox',
  309: 'hammer-and-pick',
  310: 'recycling-symbol',
  401: 'dress',
  402: 'wrapped-gift',
  403: 'ferris-wheel',
  404: 'teddy-bear',
  405: 'open-book',
  406: 'shooting-star',
  407: 'shopping-bags',
  501: 'microphone',
  502: 'people-hugging',
  503: 'rocket',
  601: features.Primp,
  602: features.Invite,
};

/** An icon as a picture of its own. */
export const iconPicture = (name: string, size = 96, fill = 0.92) =>
  drawing(size, size, icon(name, (size * (1 - fill)) / 2, (size * (1 - fill)) / 2, size * fill));

/**
 * The order is the meaning: the first tone belongs to type 1. Adding a tone needs no other change,
 * since chip takes the remainder by the length of this list, but it gives types above 4 other
 * colours than before.
 */
const chipTones = ['#9b6bff', '#ffb02e', '#2fc48d', '#2fa8f5'];
/** A software chip, in the colour of its type. */
export function chip(type: number): Drawing {
  // Types count from 1 and go round: type 6 gives index 1 and so the second tone. Type 0 would
  // give -1, which finds no tone.
  const tone = chipTones[(type - 1) % chipTones.length];
  // Twelve pins in one path, three to a side at 30, 48 and 66. Their inner ends reach under the
  // body, which begins at 19 from the left and 18 from the top, so no gap can show between pin and
  // body. They have to be painted before it for that reason.
  const leg =
    'M30 12 V24 M48 12 V24 M66 12 V24 M30 72 V84 M48 72 V84 M66 72 V84 M12 30 H24 M12 48 H24 M12 66 H24 M72 30 H84 M72 48 H84 M72 66 H84';
  // The dark square lies 3 lower than the bright one of the same size, and the strip that stays
  // visible makes the chip look thick. The field of 36 has the same middle as the bright square,
  // 48 across and 47 down, and the star comes last to lie on top of it.
  return drawing(
    96,
    96,
    stroke(leg, '#a9a3ba', 6) +
      rect(19, 21, 58, 58, deep(tone, 0.5), 12) +
      rect(19, 18, 58, 58, down(shade(tone, 0.35), tone), 12) +
      rect(30, 29, 36, 36, deep(tone, 0.25), 8) +
      path('M48 35 L52.5 44 62 45 55 51.5 57 61 48 56 39 61 41 51.5 34 45 43.5 44Z', '#fff6c9'),
  );
}

/**
 * In the same order as the names in parts, one tone for each place. The function part counts with
 * a fixed 8, so a ninth entry in either list is not reached until that number changes too. The
 * seventh tone is also read directly by necklace.
 */
const partTones = ['#ff7fb0', '#8f6bff', '#3fb8ff', '#ff9f3d', '#5bd0a0', '#ff6f7f', '#ffcf4d', '#c77dff'];
/** A device of the streamer, by the place where it is worn. */
export function part(pos: number): Drawing {
  // The necklace is the one device with a drawing of its own, so it leaves before an icon is
  // looked up. The test is for exactly 7: position 15 would go on and get the icon named in parts.
  // The constant necklace is defined further down, which works because part runs only when it is
  // called; calling it for 7 while this module is still loading would throw.
  if (pos === 7) return necklace();
  // Positions count from 1 and repeat after 8, so 1 and 9 both get the first tone.
  const tone = partTones[(pos - 1) % 8];
  // The disc is a light mix of the tone, so that the icon stands out from it. For whole positions
  // from 1 on the remainder is 0 to 7 and finds a name; the ring steps in only where the list has
  // none, such as for index -1.
  return drawing(
    96,
    96,
    circle(48, 50, 40, mix('#ffffff', tone, 0.35)) + icon(parts[(pos - 1) % 8] ?? 'ring', 12, 12, 72),
  );
}

/**
 * Uses the same disc as the other devices, with the tone that position 7 would get from the
 * remainder, so it looks like one of the set. The chain is stroked twice along one line, 7 wide
 * and dark, then 3 wide and light, which leaves a dark edge of 2 on both sides. Its lowest point
 * is at 62 and the pendant begins at 58, so the stone covers the bend and seems to hang from it.
 */
const necklace = () =>
  drawing(
    96,
    96,
    circle(48, 50, 40, mix('#ffffff', partTones[6], 0.35)) +
      stroke('M22 20 C22 52 38 62 48 62 C58 62 74 52 74 20', '#e0982a', 7) +
      stroke('M22 20 C22 52 38 62 48 62 C58 62 74 52 74 20', '#ffe08a', 3) +
      path('M48 58 L62 70 48 88 34 70Z', down('#a8ecff', '#2f9cf0'), 'stroke="#fff" stroke-width="2.5"'),
  );

/** A number or a short word on a shield of its quality. */
export const badge = (words: string, grade: number, size = 72) => {
  // Holds the grade between 0 and 6, the highest index used here: 9 becomes 6 and -2 becomes 0. It
  // does not round, so the grade has to be a whole number; 2.5 would find no colour.
  const tone = quality[Math.max(0, Math.min(6, grade))];
  // All coordinates are for a shield of 72, and the scale brings them to the size asked for: 36
  // halves everything, the rim and the letters too. Up to two characters are set at 30 and longer
  // words at 20 so that they fit between the sides: "99" is large, "100" small. Still longer words
  // are not shrunk further. The pale shine lies under the text, which is painted last.
  return drawing(
    size,
    size,
    group(
      `scale(${size / 72})`,
      path(
        'M36 3 L64 14 V38 C64 54 50 64 36 70 C22 64 8 54 8 38 V14Z',
        down(shade(tone, 0.45), tone),
        `stroke="${deep(tone, 0.35)}" stroke-width="3" stroke-linejoin="round"`,
      ) +
        path('M36 9 L58 18 V36 L14 50 Q13 44 14 18Z', '#ffffff4d') +
        text(36, 46, words, words.length > 2 ? 20 : 30, '#fff', { rim: deep(tone, 0.5) }),
    ),
  );
};
