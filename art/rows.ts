/** The pictures of table rows: res/Image/<table>/<field>_<id>.png. */
import { tables } from '../tables';
import { building, buildingOf } from './buildings';
import {
  across,
  circle,
  clip,
  type Drawing,
  down,
  drawing,
  group,
  icon,
  oval,
  path,
  place,
  radial,
  rect,
  slant,
  stroke,
  text,
  textWidth,
  times,
} from './drawing';
import { bust, fullFigure, head } from './figures/figure';
import { wordPicture } from './fonts';
import { chip, goods, iconPicture, mainIcons, part } from './icons';
import { kit, rays } from './kit';
import { colour, deep, type Gloss, gloss, mix, quality, shade, veil } from './palette';
import { challenger, opponent, player, soulMate, soulMateIn, streamer } from './people';
import { scene } from './scenes';
import { car, yacht } from './vehicles';

type Maker = (id: number) => Drawing;

const rowOf = (table: keyof typeof tables, id: number): any => (tables[table] as any[]).find(row => row.id === id);
const nameOf = (table: keyof typeof tables, id: number): string => rowOf(table, id)?.name ?? '';

/** By the quality of cards: R, SR, SSR, SP. */
const rank = ['', '', 'R', 'SR', 'SSR', 'SP'];
const rankTone: Gloss[] = ['grey', 'mint', 'sky', 'grape', 'gold', 'rose'];
const rankColor = (q: number) => gloss[rankTone[q] ?? 'grey'];

/** Centred on a canvas of its own: what skeletons put in the place of a piece must have its proportions. */
const fitted = (d: Drawing, width: number, height: number) => {
  const s = Math.min(width / d.width, height / d.height);
  const [w, h] = [d.width * s, d.height * s];
  return drawing(width, height, place(d, (width - w) / 2, (height - h) / 2, w, h));
};

/** A wide picture as an icon of goods. */
const square = (d: Drawing) => drawing(96, 96, place(d, 1, 22, 94));

/** An icon on a coloured disc. */
export const medal = (name: string, tone: string, size = 96) =>
  drawing(
    size,
    size,
    group(
      `scale(${size / 96})`,
      circle(48, 50, 44, deep(tone, 0.4)) +
        circle(48, 47, 44, down(shade(tone, 0.5), tone), 'stroke="#fff" stroke-width="3.5"') +
        oval(48, 22, 28, 13, '#ffffff4d') +
        icon(name, 18, 17, 60),
    ),
  );

/** A picture for lists and pop-ups: a place with something in front of it, rounded. */
export const banner = (where: string, things: string[], width: number, height: number, words = '') => {
  const size = height * (things.length > 1 ? 0.56 : 0.7);
  const left = width - size * things.length * 0.92 - 14;
  const picture =
    scene(where, where + width, width, height).svg +
    rect(0, 0, width, height, across('#2a1a4fa6', '#2a1a4f00 75')) +
    things.map((thing, i) => icon(thing, left + i * size * 0.92, (height - size) / 2, size)).join('');
  const title = { at: 'start', rim: '#5a2a9c' } as const;
  return drawing(
    width,
    height,
    clip(rect(0, 0, width, height, '#000', 22), picture) +
      text(26, height * 0.58, words, Math.min(44, height * 0.24), '#fff', title) +
      rect(1.5, 1.5, width - 3, height - 3, 'none', 21, 'stroke="#ffffffb0" stroke-width="3"'),
    { scale: 1.5 },
  );
};

/** Words on a small ribbon plate. */
const plate = (words: string, tone: Gloss, size = 34) => {
  const [light, main, dark] = gloss[tone];
  const w = Math.round(textWidth(words, size) + size * 1.8);
  const h = Math.round(size * 1.7);
  return drawing(
    w,
    h,
    path(
      `M${h * 0.3} 2 H${w - h * 0.3} L${w - 2} ${h / 2} L${w - h * 0.3} ${h - 3} H${h * 0.3} L2 ${h / 2}Z`,
      across(light, main, light),
      `stroke="${dark}" stroke-width="3" stroke-linejoin="round"`,
    ) +
      stroke(`M${h * 0.42} 9 H${w - h * 0.42}`, '#ffffff99', 2.5) +
      text(w / 2, h / 2 + size * 0.36, words, size, '#fff', { rim: dark }),
  );
};

/** The way back to the city stands among the entries at the bottom. */
const cityButton = 67;

/** An entry of the main screen: a round icon with its name, or the sign of a house in the city. */
function entry(id: number): Drawing {
  const row = rowOf('MainUI', id);
  const name = row?.name ?? '';
  const sign = mainIcons[id] ?? 'star';
  if (row?.Pos === 100) {
    const w = Math.max(150, textWidth(name, 26) + 84);
    return drawing(
      w,
      60,
      rect(2, 8, w - 4, 50, veil('#3a1d78', 0.35), 25) +
        rect(2, 4, w - 4, 50, down('#ffffff', '#f3e8ff'), 25, `stroke="${colour.grape}" stroke-width="4"`) +
        icon(sign, 12, 9, 40) +
        text((w + 44) / 2, 38, name, 26, '#5a2fc0'),
    );
  }
  const bottom = row?.Pos === 210 || id === cityButton;
  return drawing(
    100,
    106,
    (bottom ? '' : circle(50, 44, 41, '#fffffff0', 'stroke="#b59bff" stroke-width="4"')) +
      icon(sign, bottom ? 12 : 21, bottom ? 2 : 13, bottom ? 76 : 58) +
      text(50, 99, name, 23, '#fff', { rim: '#5a2fc0' }),
  );
}

/** A recommendation slot that waits for its star. */
function vacantSlot(id: number): Drawing {
  const [top, bottom, tone] = [
    ['#4a2aa8', '#ff7fb8', '#ffe08a'],
    ['#1f4fa8', '#6fe0e8', '#ffb3d4'],
    ['#7a2a8f', '#ffb35c', '#bfe6ff'],
  ][id % 3];
  const beam = (x: number, lean: number) =>
    path(`M${x} -4 L${86 + lean - 44} 206 H${86 + lean + 44}Z`, down('#ffffff8c', '#ffffff00'));
  return drawing(
    172,
    230,
    rect(0, 0, 172, 230, down(top, bottom)) +
      beam(20, -14) +
      beam(152, 14) +
      oval(86, 206, 62, 12, '#ffffff66') +
      circle(86, 84, 22, veil(deep(top, 0.4), 0.85)) +
      path('M86 108 C118 108 122 140 118 200 H54 C50 140 54 108 86 108Z', veil(deep(top, 0.4), 0.85)) +
      text(86, 168, '?', 52, tone, { rim: deep(top, 0.4) }) +
      icon('sparkles', 118, 44, 34) +
      icon('glowing-star', 22, 60, 26),
    { scale: 3 },
  );
}

const cardBack = (q: number, width: number, height: number) => {
  const [light, main, dark] = rankColor(q);
  return drawing(
    width,
    height,
    rect(0, 2, width, height - 2, dark, 18) +
      rect(0, 0, width, height - 3, down(shade(light, 0.3), main), 18) +
      rect(5, 5, width - 10, height - 13, down(mix(light, '#ffffff', 0.55), mix(main, '#ffffff', 0.25)), 14) +
      circle(width / 2, height * 0.42, width * 0.55, radial('#ffffffd9', '#ffffff00')) +
      times(5, i =>
        path(
          `M${width * (0.12 + i * 0.19)} ${height * (0.2 + (i % 3) * 0.2)} l4 -9 4 9 9 4 -9 4 -4 9 -4 -9 -9 -4z`,
          '#ffffffa6',
        ),
      ).join(''),
    { grid: '24,24,24,24' },
  );
};

const fashionIcon =
  (man: boolean): Maker =>
  id =>
    drawing(128, 128, rect(0, 0, 128, 128, down('#d9c8ff', '#ffd0e4'), 20) + bust(player(man, id), 128, 128, 390).svg);
const figureOf =
  (man: boolean): Maker =>
  id =>
    fullFigure(player(man, id));

const skillIcons: Record<number, string> = {
  101: 'microphone',
  102: 'megaphone',
  103: 'glowing-star',
  201: 'racing-car',
  202: 'money-with-wings',
  203: 'graduation-cap',
  301: 'two-hearts',
  302: 'musical-notes',
  303: 'shield',
  304: 'fireworks',
  305: 'headphone',
  401: 'water-wave',
};
const roomSkills: Record<number, string> = { 1: 'speech-balloon', 2: 'wrapped-gift', 11: 'megaphone', 12: 'fireworks' };
const roomSkill = (id: number) => roomSkills[Math.floor(id / 100)] ?? 'sparkles';

/** Things of the live room: slot, then grade. */
const furniture: Record<number, string[]> = {
  2: ['bed', 'bed', 'bed'],
  3: ['teddy-bear', 'musical-score', 'cat-face'],
  4: ['window', 'window', 'window'],
  5: ['framed-picture', 'clapper-board', 'world-map'],
  6: ['potted-plant', 'optical-disk', 'crystal-ball'],
  7: ['light-bulb', 'crescent-moon', 'milky-way'],
};
const roomPlaces = ['room', 'garden', 'rooftop'];
const curtain = (tone: string) => {
  const side = times(4, i =>
    path(
      `M${i * 34} 12 H${i * 34 + 36} C${i * 26 + 36} 150 ${i * 26 + 30} 240 ${i * 18 + 26} 330 H${i * 18}Z`,
      across(deep(tone, 0.14), shade(tone, 0.2), deep(tone, 0.14)),
    ),
  ).join('');
  return drawing(
    420,
    340,
    side +
      group('translate(420 0) scale(-1 1)', side) +
      rect(0, 0, 420, 18, down('#ffe9b0', '#d99a4a'), 9) +
      times(9, i => circle(26 + i * 46, 18, 6, '#fff3cf')).join(''),
  );
};
const bedTones = ['#8fc4e8', '#ff9cc4', '#7a6be8'];
const bed = (grade: number) => {
  const tone = bedTones[grade - 1] ?? bedTones[0];
  return drawing(
    420,
    260,
    oval(210, 244, 200, 14, '#2a1a4f33') +
      path('M16 60 Q16 20 60 30 Q100 0 140 30 Q180 20 180 60 V220 H16Z', down(shade('#b98a66', 0.3), '#a8744f')) +
      rect(16, 150, 388, 76, down('#d9ab84', '#a8744f'), 14) +
      rect(30, 110, 360, 76, down('#ffffff', '#efe4fb'), 26) +
      rect(40, 84, 110, 56, '#ffffff', 24, 'stroke="#e0d0f2" stroke-width="3"') +
      path('M150 112 H366 Q396 112 396 142 V200 Q270 220 150 200Z', down(shade(tone, 0.35), tone)) +
      times(6, i => circle(190 + (i % 3) * 70, 142 + Math.floor(i / 3) * 34, 9, '#ffffff8c')).join('') +
      stroke('M150 114 Q164 156 150 198', '#ffffffb0', 7),
  );
};
/** A piece of the live room as it stands there; the picture of the background fills the stage. */
export function roomPiece(slot: number, grade: number): Drawing {
  if (slot === 1) return scene(roomPlaces[grade - 1] ?? 'room', `room ${grade}`);
  if (slot === 2) return bed(grade);
  if (slot === 4) return curtain(['#cfe0ff', '#ffc4dc', '#8f7be8'][grade - 1] ?? '#ffc4dc');
  const name = furniture[slot]?.[grade - 1] ?? furniture[slot]?.[0] ?? 'potted-plant';
  return drawing(180, 190, oval(90, 176, 66, 9, '#2a1a4f33') + icon(name, 10, 8, 160));
}
const roomIcon = (id: number) => {
  const piece = roomPiece(Math.floor(id / 100), id % 100);
  const s = Math.min(100 / piece.width, 100 / piece.height);
  const [w, h] = [piece.width * s, piece.height * s];
  return drawing(112, 112, place(piece, (112 - w) / 2, (112 - h) / 2, w, h));
};

const activityIcons: Record<number, string> = {
  101: 'party-popper',
  201: 'money-bag',
  202: 'gem-stone',
  303: 'video-camera',
  401: 'coin',
  402: 'confetti-ball',
  403: 'calendar',
  404: 'dizzy',
  501: 'rosette',
};
const strategies = [
  '',
  'busts-in-silhouette',
  'movie-camera',
  'joker',
  'headphone',
  'trophy',
  'racing-car',
  'growing-heart',
];
const talents = [
  '',
  'microphone',
  'brain',
  'high-voltage',
  'handshake',
  'money-with-wings',
  'flexed-biceps',
  'glowing-star',
];
const clubs = ['', 'hot-beverage', 'video-game', 'guitar', 'dress', 'cocktail-glass', 'performing-arts'];
const clubPlaces = ['', 'cafe', 'darkStudio', 'night', 'showroom', 'ballroom', 'stage'];
const channels: Record<number, string> = {
  101: 'newspaper',
  102: 'fire',
  103: 'seedling',
  201: 'musical-notes',
  202: 'video-game',
  203: 'camping',
};
const dolls = ['', 'rabbit-face', 'bear', 'panda', 'fox', 'unicorn'];
const zodiac = [
  'aries',
  'taurus',
  'gemini',
  'cancer',
  'leo',
  'virgo',
  'libra',
  'scorpio',
  'sagittarius',
  'capricorn',
  'aquarius',
  'pisces',
];
const treasures = ['', 'coin', 'magic-wand', 'ribbon', 'top-hat', 'hiking-boot'];
const gods = ['#ff8f5a', '#ffc93f', '#b98cff'];

const god = (id: number) =>
  fullFigure({
    man: id !== 1,
    hair: id === 1 ? 'bun' : 'tied',
    hairColor: '#3a2a3a',
    eye: '#8a5a2f',
    outfit: 'hanfu',
    main: '#e0483f',
    accent: gods[(id - 1) % 3],
    mood: 'laugh',
    pose: 'cheer',
    extra: 'crown',
  });

const chatBubbles = [
  ['#ffffff', '#ffffff', '#d9c6ff'],
  ['#ffe0ee', '#ffc9de', '#ff8fbd'],
  ['#4a3fa8', '#7c5cf0', '#b9a8ff'],
  ['#d8f8e4', '#a8ecc4', '#4fc48a'],
  ['#fff3c4', '#ffd976', '#e09a1f'],
];

const stageThings = ['', 'house', 'movie-camera', 'key', 'speech-balloon', 'memo'];
const stageIcon = (id: number) => stageThings[id % 10] ?? 'clapper-board';

/** Awards and packs that grow with their number. */
const packs = ['wrapped-gift', 'money-bag', 'gem-stone', 'purse', 'trophy', 'crown', 'glowing-star'];

export const rows: Record<string, Record<string, Maker>> = {
  MainUI: {
    Icon: entry,
    OpenIcon: id =>
      drawing(
        200,
        200,
        circle(100, 104, 94, veil('#3a1d78', 0.3)) +
          circle(100, 98, 94, down('#ffffff', '#e9dcff'), 'stroke="#ffc94d" stroke-width="8"') +
          icon(mainIcons[id] ?? 'star', 40, 38, 120),
      ),
    PopupRes: id => {
      const words = id === 28 ? '首充大礼' : '贵宾特权';
      const [light, full] = gloss.rose;
      const rim = 'stroke="#ffffff" stroke-width="3"';
      const balloon = rect(2, 2, 94, 32, down(light, full), 16, rim);
      return drawing(98, 46, path('M38 30 H60 L49 44Z', full, rim) + balloon + text(49, 25, words, 19, '#ffffff'));
    },
  },
  CreateRole: { icon: id => head(player(id < 20000), 128) },
  Role: { head: id => head(player(id < 20000), 128), boyBody: figureOf(true), girlBody: figureOf(false) },
  fashion: {
    manIcon: fashionIcon(true),
    girlIcon: fashionIcon(false),
    res: id => wordPicture(nameOf('fashion', id), 'rose', 44),
  },
  goods: {
    icon: id => (id > 1060020 && id < 1060024 ? square(car(id - 1060010)) : iconPicture(goods[id] ?? 'package')),
    part,
    chip,
  },
  card: {
    icon: id => head(streamer(id), 112),
    avatar: id => head(streamer(id), 128),
    bigImg: id => fullFigure(streamer(id), false),
    name_icon: id =>
      fitted(wordPicture(nameOf('card', id), rankTone[rowOf('card', id)?.quality] ?? 'rose', 56), 250, 84),
    desc_icon: id => fitted(plate(['星光主播', '温柔电台', '元气担当', '控场高手'][id % 4], 'grape', 30), 180, 51),
    atkBulletPath: id => iconPicture(['musical-note', 'red-heart', 'star', 'rose'][id % 4], 64),
    imgQuality: q => wordPicture(rank[q] ?? 'R', rankTone[q], 50),
    imgQuality2: q => wordPicture(rank[q] ?? 'R', rankTone[q], 32),
    cardItemBg: q => cardBack(q, 156, 220),
    overViewBg: q => cardBack(q, 320, 460),
    headBg: q => kit[`frame_${[0, 1, 2, 3, 4, 5][q] ?? 0}`](),
    imgHalo: q => rays(rankColor(q)[0], 400),
  },
  CardTag: {
    bg: id =>
      drawing(
        96,
        36,
        rect(1, 1, 94, 34, down(shade(quality[id % 7], 0.3), quality[id % 7]), 17, 'stroke="#fff" stroke-width="2"'),
        { grid: '17,20,17,20' },
      ),
  },
  card_skill: { skillIcon: id => medal(skillIcons[id] ?? 'sparkles', quality[2 + (id % 4)]) },
  skill: { icon: id => medal(roomSkill(id), quality[2 + (Math.floor(id / 100) % 4)]) },
  skill_pk: {
    image: id => bust(id % 2 ? player(true, 5) : player(false, 5), 360, 400),
    talk_icon: id => fitted(wordPicture(id % 10 === 1 ? '全场给我燃起来' : '礼物都刷起来', 'sky', 36), 360, 54),
    name_icon: id => {
      const names: Record<number, string> = { 1: '暖场互动', 2: '礼物互动', 11: '全场应援', 12: '礼物风暴' };
      return fitted(wordPicture(names[id] ?? '全场焦点', 'gold', 50), 320, 75);
    },
  },
  skill_buff: {
    icon: id =>
      medal(
        ['', 'megaphone', 'fireworks', 'snowflake'][id] ?? 'sparkles',
        ['#b06bff', '#ff9f3d', '#ff5470', '#4fb2ff'][id] ?? '#b06bff',
        64,
      ),
  },
  checkpoint: {
    headIcon: id =>
      rowOf('checkpoint', id)?.characterID
        ? head(opponent(rowOf('checkpoint', id).characterID), 96)
        : medal(stageIcon(id), '#b06bff'),
    imgStage: id => medal(stageIcon(id), quality[1 + (id % 5)], 110),
    pveImgStage: id =>
      banner(
        ['street', 'stage', 'night'][Math.floor(id / 1000) - 1] ?? 'dusk',
        [stageIcon(id)],
        560,
        260,
        rowOf('checkpoint', id)?.stageName ?? '',
      ),
  },
  chapter: {
    img1: id => scene(['street', 'stage', 'night'][id - 1] ?? 'dusk', `chapter ${id}`, 720, 1280),
    img2: id => scene(['street', 'stage', 'night'][id - 1] ?? 'dusk', `chapter ${id} b`, 720, 1280),
  },
  Character: {
    head: id => head(opponent(id), 128),
    image: id => fullFigure(opponent(id), false),
    sceneBg: id => scene(['street', 'room', 'stage', 'night'][id % 4], `fight ${id}`),
  },
  prestige_npc: {
    image: id => fullFigure(challenger(id), false),
    scene: id => scene(['stage', 'darkStudio', 'ballroom'][id % 3], `contest ${id}`),
  },
  talent_fight: {
    bgRes: id => banner(clubPlaces[id] ?? 'stage', [clubs[id] ?? 'star'], 640, 220, nameOf('talent_fight', id)),
    headIcon: id => head(challenger(20 + id), 112),
  },
  Talent: { img: id => medal(talents[id] ?? 'star', quality[1 + (id % 6)], 110) },
  beauty: {
    icon: id => head(soulMate(id), 128),
    composeIcon: id => bust(soulMate(id), 300, 380),
  },
  beauty_quality: { listBgPath: id => cardBack(id + 2, 300, 420) },
  beauty_skin: { icon: id => head(soulMateIn(Math.floor(id / 10)), 128) },
  beauty_story: {
    icon: id => banner(['cafe', 'rooftop', 'beach', 'park', 'rain', 'garden'][id % 6], ['open-book'], 260, 150),
  },
  SoulMate_Appearance: {
    path: id => {
      const mate = Math.floor(id / 10);
      return id % 10 === 1
        ? scene(['', 'garden', 'park', 'showroom', 'office', 'stage', 'harbour'][mate] ?? 'dream', `home ${mate}`)
        : fullFigure(soulMate(mate), false);
    },
  },
  CatchDoll_Doll: {
    img: id =>
      drawing(
        120,
        130,
        oval(60, 122, 40, 6, '#2a1a4f33') +
          circle(60, 60, 52, radial('#fff6d0', '#fff6d000')) +
          icon(dolls[id] ?? 'teddy-bear', 8, 10, 104),
      ),
  },
  live_type: {
    icon: id =>
      banner(
        ['', 'stage', 'showroom', 'cafe', 'night'][id] ?? 'stage',
        [['', 'people-hugging', 'racing-car', 'black-circle', 'glowing-star'][id] ?? 'star'],
        620,
        180,
        nameOf('live_type', id),
      ),
  },
  live_dress: { icon: roomIcon, image: roomIcon, resources: id => roomPiece(Math.floor(id / 100), id % 100) },
  car: { img: id => car(id), icon: id => drawing(160, 90, place(car(id), 2, 2, 156)) },
  LuxuryShip: { img: id => yacht(id), icon: id => drawing(160, 90, place(yacht(id), 2, 2, 156)) },
  title: {
    res: id => plate(nameOf('title', id), (['gold', 'rose', 'sky', 'grape', 'gold'] as const)[(id - 1) % 5], 32),
  },
  billboard: {
    frame: id => cardBack(2 + (id % 4), 300, 200),
    bg_image: id =>
      banner(
        ['dusk', 'stage', 'room', 'night', 'darkStudio', 'park'][Math.floor(id / 100) * 3 - 3 + (id % 100) - 1] ??
          'dusk',
        [channels[id] ?? 'star'],
        600,
        260,
        nameOf('billboard', id),
      ),
  },
  CommonActivity: {
    icon: id => iconPicture(activityIcons[id] ?? 'party-popper'),
    img: id =>
      banner(
        ['dream', 'treasure', 'stage', 'beach'][id % 4],
        [activityIcons[id] ?? 'party-popper'],
        660,
        240,
        rowOf('CommonActivity', id)?.title ?? '',
      ),
  },
  target_seven: { icon: id => iconPicture(packs[(id - 1) % 7]) },
  gift_seven: {
    img1: id => iconPicture(packs[(id - 1) % 7], 120),
    img2: id => wordPicture(`第${'一二三四五六七'[id - 1]}天`, 'gold', 36),
  },
  pay: { icon: id => iconPicture(id > 100 ? packs[id % 7] : 'gem-stone'), picture: gems },
  strategy: {
    icon: id => iconPicture(strategies[id] ?? 'star'),
    desc: id => wordPicture(nameOf('strategy', id), 'rose', 38),
  },
  Guild: { icon: id => medal(['crossed-flags', 'shield', 'castle'][id % 3], quality[2 + (id % 4)]) },
  guild_activity: { icon: id => medal(id === 1 ? 'red-envelope' : 'boxing-glove', '#ff8f6a', 110) },
  ChatBubble: {
    skin: id => {
      const [top, bottom, rim] = chatBubbles[(id - 1) % 5];
      return drawing(
        100,
        70,
        path('M20 26 L3 33 20 42Z', rim) +
          rect(16, 3, 80, 62, down(top, bottom), 24, `stroke="${rim}" stroke-width="3"`),
        { grid: '30,34,30,44' },
      );
    },
  },
  Bar: {
    bgName: id =>
      banner(
        ['dream', 'treasure', 'stage', 'dusk'][(id - 1) % 4],
        [['party-popper', 'gem-stone', 'trophy', 'wrapped-gift'][(id - 1) % 4]],
        680,
        150,
        ['嗨翻派对', '累充福利', '赛事开启', '七日好礼'][(id - 1) % 4],
      ),
  },
  Share: { img: id => scene(['room', 'night', 'office'][id % 3], `share ${id}`, 500, 400) },
  GroupShare: {
    titleImg: id => wordPicture(['邀请好友', '升级有礼', '分享有礼'][id % 3], 'gold', 48),
    img: () => banner('dream', ['busts-in-silhouette', 'wrapped-gift'], 560, 300),
    itemImg: id => iconPicture(packs[id % 7]),
  },
  BanquetInfo: {
    bgRes: id =>
      banner(
        ['ballroom', 'night', 'stage', 'dream', 'beach', 'sea'][Math.floor(id / 100) - 1] ?? 'ballroom',
        ['clinking-glasses'],
        640,
        260,
        nameOf('BanquetInfo', id),
      ),
  },
  BossIsland: {
    res: id =>
      drawing(
        360,
        220,
        oval(180, 160, 172, 50, '#8fe6e8') +
          oval(180, 146, 150, 44, down('#ffeec9', '#f0c88a')) +
          icon(['palm-tree', 'hut', 'desert-island'][(id - 1) % 3], 100, 0, 160),
      ),
  },
  BossBuff: { icon: id => medal(id === 1 ? 'wine-glass' : 'birthday-cake', '#ff8fb0', 64) },
  BusyComp_Items: {
    icon: id =>
      iconPicture(
        ['', 'banana', 'face-with-tears-of-joy', 'dog-face', 'beverage-box', 'musical-notes', 'nazar-amulet'][id] ??
          'package',
      ),
  },
  order: {
    monsterPath: id => iconPicture(id % 10 === 8 ? 'money-bag' : id % 10 === 7 ? 'open-book' : 'megaphone', 220),
  },
  develop: {
    monsterPath: id => iconPicture(['', 'newspaper', 'department-store', 'cityscape'][id % 10] ?? 'cityscape', 220),
  },
  pd_Production: { icon: id => iconPicture(['headphone', 'mobile-phone', 'laptop'][id % 3]) },
  FakeProps: { propSkin: id => iconPicture(id === 1 ? 'placard' : 'umbrella', 220) },
  mammon: {
    iconBase: id => rays(gods[(id - 1) % 3], 300),
    icon: god,
    nameTag: id => plate(nameOf('mammon', id), 'gold', 34),
    needQualityBg: id => kit[`frame_${Math.min(6, id)}`](),
  },
  mammon_equip: { pos: id => medal(treasures[id] ?? 'coin', '#ffc94d') },
  global: { global_string: id => vacantSlot(id) },
  Lottery: { zodiac: id => iconPicture(zodiac[(id - 1) % 12], 110) },
  house: { picture: id => building(buildingOf(id)) },
};

/** Diamonds for sale: the more, the higher the heap. */
function gems(id: number) {
  const n = id > 100 ? 2 : Math.min(7, id + 1);
  const heap = times(n, i => {
    const row = i < 4 ? 0 : 1;
    const x = 80 + (i - row * 4 - (Math.min(n, 4) - 1 - row) / 2) * 36;
    return icon(id > 100 ? packs[(id + i) % 7] : 'gem-stone', x - 30, 66 - row * 36, 60);
  });
  return drawing(
    160,
    140,
    oval(80, 124, 66, 9, '#2a1a4f33') +
      circle(80, 74, 66, radial('#e0f6ff', '#e0f6ff00')) +
      heap.join('') +
      path('M128 26 l5 -12 5 12 12 5 -12 5 -5 12 -5 -12 -12 -5z', slant('#ffffff', '#fff3b0')),
  );
}
