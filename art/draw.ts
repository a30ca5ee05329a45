/** Every picture that the game names. */
import { city } from './city';
import { type Drawing, down, drawing, icon, path, place, rect, text } from './drawing';
import { hasIcon } from './emoji';
import { bust, fullFigure, head } from './figures/figure';
import { wordPicture } from './fonts';
import { animationFrame, particlePicture } from './frames';
import { hud } from './hud';
import { badge, iconPicture } from './icons';
import { kit, rays } from './kit';
import { pictured, sameAs, settings, written } from './names';
import { colour, type Gloss, gloss, quality } from './palette';
import { player, stranger } from './people';
import { banner, medal, roomPiece, rows } from './rows';
import { placeFor, scene } from './scenes';
import { loadingPicture, logo, podium, stagePicture, wardrobePicture } from './start';
import { storyPictures } from './stories';
import { car, yacht } from './vehicles';

/**
 * The second argument is the shortened key that `draw` matched, such as "Order/pingtai01", without
 * "res/Image/" and without the ending.
 */
type Rule = [pattern: RegExp, draw: (match: RegExpExecArray, path: string) => Drawing | null];

/**
 * Reads the leading digits, so "07" gives 7; a text without them gives 0 instead of NaN.
 */
const number = (text: string) => Number.parseInt(text, 10) || 0;
/** A number that a path always gives: chooses among equals. */
const choice = (path: string, n: number) => [...path].reduce((sum, c) => (sum * 31 + c.charCodeAt(0)) % 9973, 7) % n;
/**
 * The order counts: `ChatFace/01_…` shows the first face, and an entry put in the middle shifts
 * all after it. The 35 entries match the 35 paths that `composedPaths` lists; a higher number
 * would start again from the top.
 */
const faces = [
  'beaming-face-with-smiling-eyes',
  'face-with-tears-of-joy',
  'smiling-face-with-heart-eyes',
  'face-blowing-a-kiss',
  'winking-face',
  'smiling-face-with-sunglasses',
  'thinking-face',
  'loudly-crying-face',
  'pouting-face',
  'face-screaming-in-fear',
  'sleeping-face',
  'hugging-face',
  'shushing-face',
  'star-struck',
  'thumbs-up',
  'clapping-hands',
  'folded-hands',
  'red-heart',
  'rose',
  'fire',
  'party-popper',
  'hundred-points',
  'money-mouth-face',
  'face-savoring-food',
  'smirking-face',
  'flushed-face',
  'zany-face',
  'partying-face',
  'pleading-face',
  'face-with-rolling-eyes',
  'yawning-face',
  'exploding-head',
  'nerd-face',
  'ghost',
  'cat-with-tears-of-joy',
];
/**
 * Picked by `choice`, whose remainder depends on the length of this list, so adding or removing an
 * entry can change the pictures of paths that have nothing to do with it.
 */
const things = [
  'glowing-star',
  'wrapped-gift',
  'microphone',
  'musical-notes',
  'ribbon',
  'sparkles',
  'trophy',
  'balloon',
];

/**
 * Keyed by what follows "CornerAlert/bt_" in the path. The rule looks the name up without a
 * fallback, so a new sign needs its entry here first.
 */
const cornerSigns: Record<string, [thing: string, words: string, tone: Gloss]> = {
  hit: ['collision', '遇袭', 'rose'],
  cooperation: ['trophy', '结算', 'gold'],
  collapse: ['dizzy', '倒下', 'grape'],
  order: ['bell', '订单', 'sky'],
};

/** Single pictures, and families of them whose names carry a number; the first match counts. */
const rules: Rule[] = [
  [/^Login\/miniloadingBg$/, () => loadingPicture()],
  [/^Login\/login_loadingBg$/, () => stagePicture()],
  [/^Login\/player_bg$/, () => wardrobePicture()],
  [/^Login\/player_01$/, () => podium()],
  [/^Login\/(logo|LoginLogo|logo_txt)$/, () => logo()],
  [/^CornerAlert\/bt_(\w+)$/, ([, name]) => cornerSign(...cornerSigns[name])],
  [/^ChatFace\/(\d+)_/, ([, n]) => iconPicture(faces[(number(n) - 1) % faces.length], 48, 1)],
  [/^Login\/(?:dl_1)?([12])(?:01)?$/, ([, sex]) => head(player(sex === '1'), 128)],
  [/^Head\/head_/, () => head(player(true), 128)],
  [/^MainUI\/vip_(\d+)$/, ([, n]) => wordPicture(`V${number(n)}`, 'gold', 30)],
  [/^Vip\/enent_icon_vip(\d+)$/, ([, n]) => wordPicture(`VIP${n}`, 'gold', 40)],
  [
    /^Rank\/rank_icon(\d)$/,
    ([, n]) =>
      iconPicture(['1st', '2nd', '3rd'][+n - 1] ? `${['1st', '2nd', '3rd'][+n - 1]}-place-medal` : 'sports-medal', 72),
  ],
  [/^Renown\/emblem_num_0*(\d+)$/, ([, n]) => wordPicture('一二三四五'[+n - 1] ?? n, 'gold', 34)],
  [/^Renown\/emblem_bottom_0*(\d+)$/, ([, n]) => badge('★', +n + 1, 180)],
  [
    /^Renown\/emblem_name_bottom_0*(\d+)$/,
    ([, n]) => kit[`ribbon_${['grey', 'sky', 'grape', 'gold', 'rose'][+n % 5]}`](),
  ],
  [/^Activity\/sz_ting_0*(\d)$/, ([, n]) => dice(+n)],
  [/^Login\/dice$/, () => dice(5)],
  [/^PVE\/Route_UnLock_/, () => route()],
  [
    /^Guild\/lw(_k)?_(\d)$/,
    ([, open, n]) =>
      iconPicture(
        open ? 'open-file-folder' : ['wrapped-gift', 'clutch-bag', 'purse', 'money-bag', 'trophy'][+n - 1],
        90,
      ),
  ],
  [/^WebCast\/Live3([4-7])$/, ([, n]) => badge('Lv', +n - 2, 56)],
  [
    /^Equipment\/Jewel_tiny_(\w+)$/,
    ([, tone]) =>
      gem({ purple: quality[3], golden: quality[4], green: quality[1], blue: quality[2] }[tone] ?? quality[2]),
  ],
  [/^Equipment\/suit_level_(\d+)$/, ([, n]) => badge(n, Math.min(6, +n + 1), 40)],
  [
    /^Market\/icon_tabs_(\d+)$/,
    ([, n]) =>
      iconPicture(['balance-scale', 'headphone', 'racing-car', 'wrapped-gift', 'dress', 'joker'][number(n) % 6], 56),
  ],
  [/^Activity\/event_bg_zmhd$/, (_, path) => banner(placeFor(path), [], 640, 360)],
  [/^Activity\/event_bg_miao$/, () => iconPicture('grinning-cat-with-smiling-eyes', 200)],
  [/^Card\/halo_01$/, () => ({ ...rays('#fff1a8', 512), width: 256, height: 256 })],
  [/^Card\/kaipaizhaopin$/, () => recruitCard()],
  [/^PVENew\/pve_boss2$/, () => filledFrame()],
  [/^Card\/card_(r|sr|ssr|sp)$/, ([, grade]) => rows.card.cardItemBg(['r', 'sr', 'ssr', 'sp'].indexOf(grade) + 2)],
  [/^Card\/card_s_(r|sr|ssr|sp)$/, ([, grade]) => rows.card.imgQuality2(['r', 'sr', 'ssr', 'sp'].indexOf(grade) + 2)],
  [/^LiveDress\/[23](\d)0(\d)/, ([, slot, grade]) => roomPiece(+slot, Math.max(1, +grade))],
  [
    /^Guide\/hand_0(\d)$/,
    ([, n]) =>
      drawing(
        110,
        110,
        `<g transform="translate(${n === '1' ? 0 : -8} ${n === '1' ? 0 : -8})">${iconPicture('backhand-index-pointing-up', 110, 0.9).svg}</g>`,
      ),
  ],
  [/^Lottery\/zodiac_common_(\d+)$/, ([, n]) => rows.Lottery.zodiac(+n)],
  [/^Lottery\/zodiac_selected_(\d+)$/, ([, n]) => selected(rows.Lottery.zodiac(+n))],
  [/^ParadiseLand\/ship_(\d+)\/(\d)$/, ([, id, way]) => sailing(+id, way === '1')],
  [/^WebCast\/Live_hd_hc(?:_01)?$/, () => car(3)],
  [
    /^Opera\/hero\d+|^Card\/hero\d+$|^Role\/girl\d+$|event_zmkh_role/,
    (_, path) => fullFigure(stranger(path, /hero28|hero13/.test(path)), false),
  ],
  [/head\d+$|hy_head$|lockhead/, (_, path) => head(stranger(path), 128)],
  [/half\d+$/, (_, path) => bust(stranger(path), 300, 380)],
  [/^Product\/(\w+)/, ([, name]) => rows.house.picture(choice(name, 6) + 60)],
  [/^Order\/(?:beijing|way_di)/, (_, path) => scene('factory', path)],
  [/^Order\/(?:kongzhitai|pingtai|shengjiang)/, (_, path) => platform(path)],
  [/^ParadiseLand\/0\d/, (_, path) => scene('sea', path)],
  [/icon|Icon/, (_, path) => medal(things[choice(path, things.length)], quality[1 + choice(path, 6)])],
  [/btn/, () => kit.btn_rose()],
  [/star/, () => kit.star_on()],
  [/halo|light|guang/, () => rays('#fff1a8')],
  [/caidai|ribbon/, () => kit.ribbon_rose()],
  [/title|txt/, () => kit.title()],
  [/_di$|under|bottom|base|bar/, () => kit.panel()],
];

/** By the ending of a name, what a path stands for that nothing else knows. */
function byKind(key: string, path: string): Drawing | null {
  // This test comes first, so a .jpg among the backgrounds takes the usual size of a scene, and
  // the 720 by 1280 of the next line is for other endings.
  if (path.endsWith('.jpg')) return scene(placeFor(path), key);
  if (path.startsWith('res/Image/Background/')) return scene(placeFor(path), key, 720, 1280);
  // The thing is chosen from the key, not at random, so a banner looks the same each time it is
  // drawn.
  if (/bg|Bg|banner|scene/.test(key)) return banner(placeFor(path), [things[choice(key, things.length)]], 640, 360);
  // Stands after the narrower tests, because it takes whatever is left under "res/Image/". A
  // member of an atlas goes on to null, which lets `draw` try its name as an icon.
  if (path.startsWith('res/Image/')) return kit.popup();
  return null;
}

/** Paths that were drawn by their kind alone, and may deserve a drawing of their own. */
export const drawnByKind = new Set<string>();

/**
 * Goes from the particular to the general and stops at the first answer: exact names, then makers
 * that take a number, then the patterns in `rules`, then the mere kind of the path. Moving a step
 * up lets it take pictures from those it passes. Null means that nothing here knows the path.
 */
export function draw(path: string): Drawing | null {
  // A file and a member of an atlas come to the same form: "res/Image/Card/card_sr.png" and
  // "Card/card_sr.png" both give "Card/card_sr". The ending is gone too, so later steps that care
  // about .jpg must look at `path`.
  const key = path.replace(/^res\/Image\//, '').replace(/\.(png|jpg)$/, '');
  // `name` is the second part alone: "ParadiseLand/ship_3/1" gives "ship_3", and its last digit is
  // seen just by the rules, which match the whole key.
  const [folder, name = ''] = key.split('/');
  if (folder === 'Animation') return animationFrame(path);
  if (path.startsWith('res/Particle/')) return particlePicture(path);
  // The loading screen has its few pieces of the kit in an atlas of its own.
  if ((folder === 'Common' || folder === 'LoginLoading') && kit[name]) return kit[name]();
  const own = city[key] ?? hud[key] ?? storyPictures[key];
  if (own) return own();
  // Four tables of exact keys, each with its own kind of value: a piece of the kit, an icon, the
  // arguments for a word picture, or a place for a scene. A key found in two of them follows the
  // earlier one.
  if (sameAs[key]) return kit[sameAs[key]]();
  if (pictured[key]) return iconPicture(pictured[key]);
  if (written[key]) return wordPicture(...written[key]);
  if (settings[key]) return scene(settings[key], key);

  // Splits off the last number: "cardItemBg_3" gives "cardItemBg" and "3". A name of another shape
  // leaves both undefined, so it finds no maker and moves on to the rules.
  const [, field, id] = /^(\w+?)_(\d+)$/.exec(name) ?? [];
  // Packages show cards, so a field that the folder itself does not know is looked up among the
  // card makers: "Package/cardItemBg_3" is drawn by `rows.card.cardItemBg(3)`.
  const maker = rows[folder]?.[field] ?? (folder === 'Card' || folder === 'Package' ? rows.card[field] : undefined);
  if (maker) return maker(+id);
  // Holds in whatever folder, as for "MainUINew/Icon_4". It must stand before the rules, where the
  // loose pattern for icons would make a medal of it.
  if (field === 'Icon') return rows.MainUI.Icon(+id);
  if (field === 'skillIcon') return rows.card_skill.skillIcon(+id);

  for (const [pattern, make] of rules) {
    const match = pattern.exec(key);
    // A .jpg listens just to patterns that begin with "^"; loose ones such as the one for "bar"
    // would turn a whole scene into a panel. The test reads the start of the source, so the later
    // alternatives of such a pattern count as well. What the rule returns is final, even null.
    if (match && !(path.endsWith('.jpg') && !pattern.source.startsWith('^'))) return make(match, key);
  }
  // Noted before the outcome is known, so the set also holds paths that end as an icon or as null.
  drawnByKind.add(path);
  return byKind(key, path) ?? (hasIcon(name) ? iconPicture(name) : null);
}

/** Leans on the right edge of the screen. */
const cornerSign = (thing: string, words: string, tone: Gloss) => {
  const [light, main, dark] = gloss[tone];
  // `x` is the leftmost point of the round end, a half circle of radius 36. The right side lies at
  // 112, outside the width of 110, so the white border of 4 is cut off there and the plate seems
  // to come from beyond the screen.
  const plate = (x: number, y: number) => `M112 ${y} H${x + 36} a36 36 0 0 0 0 72 H112Z`;
  // The dark plate lies 5 lower than the bright one and shows below it as a thick edge.
  return drawing(
    110,
    87,
    path(plate(6, 11), dark) +
      path(plate(6, 6), down(light, main), 'stroke="#fff" stroke-width="4"') +
      icon(thing, 38, 1, 50) +
      text(64, 70, words, 23, '#fff', { rim: dark }),
  );
};

const gem = (tone: string) =>
  drawing(
    32,
    32,
    `<path d="M16 3 L28 12 16 29 4 12Z" fill="${down('#ffffff', tone)}" stroke="#fff" stroke-width="2.5" stroke-linejoin="round"/>`,
  );

/** The way to new streamers, as a card among theirs. */
const recruitCard = () =>
  drawing(
    130,
    213,
    place(rows.card.cardItemBg(3), 0, 0, 130, 213) +
      icon('busts-in-silhouette', 25, 46, 80) +
      text(65, 170, '招募主播', 26, '#fff', { rim: gloss.grape[2] }),
  );

/** A round frame that also serves as a mask. */
const filledFrame = () => drawing(100, 100, place(kit.avatar_back(), 6, 6, 88) + place(kit.avatar_rose(), 0, 0, 100));

/**
 * Two digits for each pip, its column and its row on a grid from 0 to 4; the place in the list is
 * the number thrown. Three is "002244": with steps of 13 from 29 and 26, its pips lie at (29, 26),
 * (55, 52) and (81, 78), the second in the middle of the face. Digits must come in pairs, since a
 * single one would be left as text in the drawing.
 */
const pips = ['', '22', '0044', '002244', '00044044', '0004224044', '000204402444'];
/**
 * A number beyond the list takes the last entry, and 0 gives an empty face. The single pip of a
 * one is rose, the others are grape.
 */
const dice = (n: number) =>
  drawing(
    110,
    110,
    rect(5, 8, 100, 98, '#c9b0f0', 24) +
      rect(5, 4, 100, 96, down('#ffffff', '#f0e6ff'), 24, `stroke="${colour.lilac}" stroke-width="3"`) +
      (pips[n] ?? pips[6]).replace(
        /(\d)(\d)/g,
        (_, x, y) =>
          `<circle cx="${29 + +x * 13}" cy="${26 + +y * 13}" r="9" fill="${n === 1 ? colour.rose : colour.grape}"/>`,
      ),
  );
/**
 * The dots stand 24 apart with half a step free at both ends, so pictures set side by side
 * continue the row evenly.
 */
const route = () =>
  drawing(
    120,
    24,
    [0, 1, 2, 3, 4]
      .map(i => `<circle cx="${12 + i * 24}" cy="12" r="7" fill="#ffe08a" stroke="#fff" stroke-width="2.5"/>`)
      .join(''),
  );
/**
 * The light strip starts between 60 and 119, depending on the path, so platforms differ but each
 * keeps its look. At 200 wide it ends by 319, well inside the lower block.
 */
const platform = (seed: string) =>
  drawing(
    480,
    120,
    rect(4, 20, 472, 40, down('#b9a8f0', '#7c62c9'), 18) +
      rect(30, 56, 420, 56, down('#6a4fb0', '#4a358a'), 10) +
      rect(40, 28, 400, 6, '#ffffff80', 3) +
      rect(60 + choice(seed, 60), 76, 200, 10, '#8fe8ff', 5),
  );

/**
 * Lays a glowing plate under a finished picture and keeps its size, so it can take the place of
 * the plain one. The inset of 3 leaves room for half of the border of 5, which would otherwise be
 * cut off.
 */
const selected = (d: Drawing) =>
  drawing(
    d.width,
    d.height,
    rect(3, 3, d.width - 6, d.height - 6, '#fff3b0b0', 20, 'stroke="#ffb82e" stroke-width="5"') + d.svg,
  );

/** A ship on the island's sea, heading up or down to the right; without a ship it is a float. */
const sailing = (id: number, away: boolean) => {
  // Number 0 stands for no ship, and the float looks the same for both headings.
  if (!id) return iconPicture('ring-buoy', 200);
  const ship = place(yacht(id), 15, 26, 330);
  // Turns about the middle of the picture. A positive angle is clockwise in SVG, so -9 lifts the
  // right end, for paths that end in "/1", and 9 lowers it.
  return drawing(360, 230, `<g transform="rotate(${away ? -9 : 9} 180 115)">${ship}</g>`);
};
