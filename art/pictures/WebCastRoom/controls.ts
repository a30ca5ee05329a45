/** The buttons, plates and signs of the room's screen. */
import {
  across,
  circle,
  type Drawing,
  down,
  drawing,
  icon,
  outlined,
  oval,
  path,
  place,
  radial,
  rect,
  slant,
  stroke,
  text,
} from '../../drawing';
import { rays, sliced } from '../../kit';
import { colour, deep, type Gloss, gloss, shade, veil } from '../../palette';
import { all, at, coinGold, glow, heart, mirrored, sparkle, star } from '../../shapes';

/**
 * The sparkle ends at x = 27, inside the left border of 30, and the rounded ends of radius 16 lie
 * inside the borders too, so the strip between them holds nothing but plain fill and edge.
 */
export const barrage = (tone: string) =>
  sliced(
    80,
    32,
    rect(0, 0, 80, 32, veil(tone, 0.8), 16) +
      rect(0.75, 0.75, 78.5, 30.5, 'none', 15, outlined('#ffffff66', 1.5)) +
      sparkle(19, 16, 8, '#ffffffe6'),
    '5,30,5,30',
  );

/**
 * The star ends at x = 33, just within the border of 34; a larger star or a shift to the right
 * needs a wider border.
 */
export const ownBarrage = () =>
  sliced(
    100,
    50,
    rect(2, 2, 96, 46, down('#8a3fe8', '#5a1fc0'), 23, outlined('#ffd76a', 4)) + star(22, 26, 11, coinGold),
    '0,34,0,34',
  );

export const message = () => sliced(48, 34, rect(0, 0, 48, 34, veil(colour.night, 0.62), 17), '0,18,0,18');

export const speech = () => {
  // The outline is 4 wide and so adds 2 outside the path; starting at 3 rather than 0 keeps it in
  // the frame. The tail leaves the body at the lower right, with its tip at (117, 68).
  const shape = 'M24 3 H84 Q105 3 105 24 V44 Q106 60 117 68 Q98 70 90 62 H24 Q3 62 3 41 V24 Q3 3 24 3Z';
  // The borders are uneven because of the tail: 44 on the right begins at x = 76 and 32 at the
  // bottom begins at y = 40, so the whole tail falls in one corner.
  return sliced(120, 72, path(shape, '#ffffff', outlined('#ff8fc4', 4)), '24,44,32,26');
};

/**
 * Indexes 1 and 2 are the entries that disc unpacks as main and dark.
 */
export const viewerBadge = (tone: Gloss) =>
  drawing(58, 24, rect(0, 0, 58, 24, across(gloss[tone][1], gloss[tone][2]), 12) + star(13, 12.5, 8, '#fff3b8'));

/**
 * The right end fades to the same colour at zero opacity, so the hue does not drift on the way.
 * The two light lines lie just within the bar's edges, at 4 and 81 to 84, and the slanted stripes
 * narrow from 14 to 10 to 6.
 */
export const combo = (from: string, to: string) =>
  drawing(
    380,
    88,
    rect(2, 4, 376, 80, across(from, `${veil(to, 0.92)} 62`, veil(to, 0)), 40) +
      rect(44, 4, 320, 3, across('#fff6d0', '#fff6d000')) +
      rect(44, 81, 320, 3, across('#fff6d0', '#fff6d000')) +
      all(3, i => path(`M${206 + i * 26} 81 l30 -74 h${14 - i * 4} l-30 74Z`, '#ffffff24')) +
      glow(316, 44, 44, '#fff6d0', 0.8),
  );

/**
 * The bar runs up to the right edge of the drawing, where its colour has faded to nothing, so no
 * hard end shows.
 */
export const welcome = () =>
  drawing(
    380,
    44,
    rect(10, 3, 370, 38, across('#2f8ff5', '#5f7bffd9 60', '#7c4dff00'), 19) +
      circle(32, 22, 21, down('#ffffff', '#d9ecff')) +
      icon('waving-hand', 17, 6, 31),
  );

/**
 * The dash pattern is appended to the attribute text that outlined returns; the two must stay in
 * one string.
 */
export const emptySeat = () =>
  drawing(
    54,
    54,
    circle(27, 27, 25, '#ffffff1f', `${outlined('#ffffff80', 2)} stroke-dasharray="5 5"`) +
      rect(17, 16, 20, 16, '#ffffff80', 5) +
      rect(12, 27, 30, 11, '#ffffffa6', 5),
  );

export const more = () => drawing(22, 28, stroke('M6 4 L17 14 6 24', '#ffffff', 5));

export const onAir = () =>
  drawing(
    80,
    30,
    rect(0, 0, 80, 30, across('#ff3366', '#ff6fa8'), 15) +
      circle(15, 15, 5, '#ffffff') +
      text(48, 21.5, 'LIVE', 18, '#ffffff'),
  );

export const experience = () =>
  drawing(
    48,
    48,
    star(24, 26, 22, down('#b9ffe0', '#25c48d'), outlined('#ffffff', 3)) +
      text(24, 32, 'EXP', 13, '#ffffff', { rim: '#0f7a55' }),
  );

/**
 * The inset of 1.5 is half the outline's width, so the stroke touches the edges of the drawing
 * without being cut.
 */
export const levelCard = () =>
  drawing(
    440,
    100,
    rect(1.5, 1.5, 437, 97, across('#4a22a8e6', '#2a1a4fd9'), 28, outlined('#d9c6ffb0', 3)) +
      rect(40, 6, 370, 14, down('#ffffff26', '#ffffff00'), 7),
  );

/**
 * Twelve coins at steps of 30 degrees close the circle. They reach 52 from the centre and the disc
 * painted over them covers 43, which leaves a scalloped rim 9 deep.
 */
export const levelMedal = () =>
  drawing(
    108,
    112,
    all(12, i => at(54, 52, circle(0, -41, 11, coinGold, outlined('#d98a1f', 1.5)), 1, i * 30)) +
      circle(54, 52, 43, coinGold) +
      circle(54, 52, 37, down('#ff9cc8', '#f0357f'), outlined('#ffffff', 2.5)) +
      oval(54, 31, 22, 10, '#ffffff59') +
      rect(12, 82, 84, 26, down('#9a72ff', '#5a2fd0'), 13, outlined('#ffffff', 2.5)) +
      text(54, 101.5, '直播间', 18, '#ffffff'),
  );

/** A glossy disc of 88 with something on it. */
export const disc = (tone: Gloss, emblem: string): Drawing => {
  const [light, main, dark] = gloss[tone];
  // The emblem is painted last, above the shine, and uses the coordinates of the 88 × 88 frame. It
  // may be empty, as giveButton shows.
  return drawing(
    88,
    88,
    circle(44, 46, 41, veil(deep(dark, 0.5), 0.6)) +
      circle(44, 43, 40, down(light, main), outlined('#ffffff', 3.5)) +
      circle(44, 42, 32, radial('#ffffff99', '#ffffff00')) +
      path('M14 34 A32 32 0 0 1 74 34 Q44 22 14 34Z', '#ffffff47') +
      emblem,
  );
};
/**
 * A width of 54 from x = 17 leaves 17 on the right as well, which centres the icon.
 */
export const door = (tone: Gloss, name: string) => disc(tone, icon(name, 17, 12, 54));

/**
 * The loops meet at the origin, and the knot is painted after them to hide the joint. Pass y as
 * the height where the loops meet.
 */
export const bow = (x: number, y: number, scale: number, paint = coinGold) =>
  at(
    x,
    y,
    mirrored(
      0,
      path('M0 0 C-10 -30 -42 -32 -38 -10 C-35 3 -14 3 0 0Z', paint, outlined('#d98a1f', 2)) +
        path('M-6 -3 C-14 -16 -28 -20 -28 -11Z', '#d98a1f80'),
    ) + circle(0, -3, 8, paint, outlined('#d98a1f', 2)),
    scale,
  );

/** A box of 100 × 66 whose foot lies at the origin, and its lid, which closes it there. */
export const boxBody = (tone: string) =>
  rect(-50, -66, 100, 66, across(shade(tone, 0.25), tone, deep(tone, 0.2)), 9) +
  rect(-50, -66, 100, 16, `${deep(tone, 0.5)}66`) +
  mirrored(0, heart(-31, -34, 7, '#ffffff99') + circle(-22, -14, 3, '#ffffff99') + circle(-40, -14, 3, '#ffffff99')) +
  rect(-11, -66, 22, 66, coinGold);
/**
 * The bow comes first, so the lid band from -84 covers its lower edge. The lid overlaps the body
 * by 8, from -66 to -58, and stands out 7 on each side.
 */
export const boxLid = (tone: string) =>
  bow(0, -82, 1) +
  rect(-57, -84, 114, 26, down(shade(tone, 0.45), tone), 8) +
  rect(-50, -80, 100, 5, '#ffffff73', 2.5) +
  rect(-13, -84, 26, 26, coinGold);
/**
 * The lid must follow the body to cover its top edge. Since both share the origin, (x, y) is the
 * middle of the box's foot and the turn pivots there.
 */
export const present = (x: number, y: number, scale: number, tone: string, turn = 0) =>
  at(x, y, boxBody(tone) + boxLid(tone), scale, turn);

/**
 * The disc is enlarged from 88 to 144, about 1.64 times, but the box and sparkles are added
 * afterwards and are measured in the larger frame.
 */
export const giveButton = () =>
  drawing(
    144,
    144,
    place(disc('gold', ''), 0, 0, 144) +
      present(72, 110, 0.78, '#ff4f97', -6) +
      sparkle(116, 40, 12) +
      sparkle(28, 52, 8),
  );

export const barrageSkill = () =>
  disc(
    'sky',
    rect(34, 16, 38, 22, '#ffe27a', 11) +
      heart(56, 26, 6, '#ff4f97') +
      path('M26 26 H50 a12 12 0 0 1 0 28 H34 l-10 8 1 -8 a14 14 0 0 1 1 -28Z', '#ffffff') +
      text(38, 46, '666', 17, '#f0357f'),
  );
export const giftSkill = () =>
  disc('rose', present(44, 64, 0.42, '#8f5fff', 8) + heart(20, 28, 7, '#ffffff') + sparkle(69, 24, 8));

/**
 * The borders of 7 equal the corner radius and leave 16 of plain fill between them.
 */
export const boxFill = () => sliced(30, 14, rect(0, 0, 30, 14, down('#ff9cc8', '#f0357f'), 7), '0,7,0,7');

export const partyTime = () =>
  drawing(276, 40, rect(1.5, 1.5, 273, 37, across('#ff4f7f', '#ff8a3d'), 18.5, outlined('#fff0c4', 3)));

/** A balloon that points down at what wants a tap. */
export const call = () =>
  drawing(
    136,
    58,
    path(
      'M23 3 H113 a20 20 0 0 1 0 40 H80 L68 55 L56 43 H23 a20 20 0 0 1 0 -40Z',
      down('#ff6b6b', '#e81e4d'),
      outlined('#ffffff', 3),
    ),
  );

export const flame = () =>
  drawing(
    48,
    54,
    path(
      'M24 3 C28 16 44 22 44 35 a20 17 0 0 1 -40 0 C4 28 8 22 13 18 q1 7 5 8 C17 16 19 9 24 3Z',
      down('#ff8a3d', '#f0254f'),
      outlined('#ffffff', 2.5),
    ) + path('M25 26 C27 33 34 35 34 41 a10 8 0 0 1 -20 0 C14 35 22 33 25 26Z', down('#fff6c4', '#ffc93d')),
  );

/**
 * The scale is 36 × 426 and fireFill 20 × 400, so a centred fill leaves 8 at each side and 13 at
 * each end.
 */
export const fireScale = () =>
  drawing(36, 426, rect(2, 2, 32, 422, veil(colour.night, 0.85), 16, outlined('#ffd76a', 3)));
export const fireFill = () =>
  drawing(
    20,
    400,
    rect(0, 0, 20, 400, down('#fff3a6', '#ff9f2e 40', '#f0254f'), 8) + rect(4, 6, 4, 388, '#ffffff66', 2),
  );

/**
 * Looked up with tier - 1, so a further tier needs a further colour here.
 */
const chestTones = ['#3fce8f', '#3fa8ff', '#a05fff', '#ff8a2e', '#ff3f6f'];

/**
 * The tier has to be a whole number from 1 to 5; other values find no colour.
 */
export function chest(tier: number, isOpen = false): Drawing {
  // An open chest changes its tone once, here, and lid and box both derive their shades from the
  // result.
  const tone = isOpen ? deep(shade(chestTones[tier - 1], 0.3), 0.35) : chestTones[tier - 1];
  const edge = outlined('#ffe08a', 3);
  // Both lids end at y = 38 and the box begins at 37, so the box, painted later, covers the joint.
  const lid = isOpen
    ? path('M12 38 L8 14 Q34 4 60 14 L56 38Z', deep(tone, 0.45), edge)
    : path('M8 38 V30 Q8 14 24 14 H44 Q60 14 60 30 V38Z', down(shade(tone, 0.45), tone), edge) +
      mirrored(34, rect(17, 15, 6, 22, coinGold));
  // The closed star grows with the tier, from a radius of 10 for tier 1 to 14 for tier 5. An open
  // chest trades it for a tick in the lower right corner.
  const seal = isOpen
    ? circle(50, 52, 13, '#25c48d', outlined('#ffffff', 2.5)) + stroke('M44 52 l5 5 8 -9', '#ffffff', 3.5)
    : star(34, 39, 9 + tier, coinGold, outlined('#c27a14', 1.5));
  // The seal goes last because the star straddles the seam between lid and box.
  return drawing(68, 68, lid + rect(9, 37, 50, 24, down(tone, deep(tone, 0.3)), 5, edge) + seal);
}

/**
 * The rays are 180 wide and start at x = 25, which centres them in 230. They lie over the
 * background and under the svg passed in.
 */
const poster = (from: string, to: string, svg: string) =>
  drawing(230, 180, rect(0, 0, 230, 180, slant(from, to), 18) + place(rays('#ffffff', 180), 25, 0, 180) + svg);

export const barrageInvitation = () => {
  // The pill spans -50 to 50 around the origin, so x and y name its centre and the turn pivots
  // there; the baseline at 7 brings the words to mid-height.
  const line = (x: number, y: number, words: string, tone: string, turn: number) =>
    at(x, y, rect(-50, -18, 100, 36, tone, 18, outlined('#ffffff', 3)) + text(0, 7, words, 20, '#ffffff'), 1, turn);
  return poster(
    '#6fd0ff',
    '#7c5fff',
    icon('megaphone', 10, 62, 104) +
      line(140, 36, '来啦！', '#ff5fa2', -8) +
      line(170, 88, '666', '#ff9f1f', 2) +
      line(158, 142, '好听！', '#25c48d', 9),
  );
};

/**
 * The large box comes last and its foot is lowest, at 164 against 156 and 158, so it stands in
 * front of the other two.
 */
export const giftInvitation = () =>
  poster(
    '#ffb36f',
    '#ff5fa2',
    present(54, 156, 0.6, '#3fb8ff', -12) +
      present(180, 158, 0.56, '#25c48d', 12) +
      present(116, 164, 1, '#8f5fff') +
      heart(40, 46, 15, '#ffffff') +
      heart(194, 52, 11, '#fff3b8') +
      sparkle(166, 22, 11),
  );
