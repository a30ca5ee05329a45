/** The three vaults, the door before them, and the plates that their screens are made of. */
import {
  across,
  circle,
  clip,
  down,
  drawing,
  group,
  outlined,
  oval,
  path,
  place,
  radial,
  random,
  rect,
  slant,
  stroke,
  text,
  times,
} from '../../drawing';
import { deep, mix, shade, veil } from '../../palette';
import { sunburst } from '../../selling';
import { all, mirrored, twinkle } from '../../shapes';
import { chestBody, chestLid, edged, gem, heap, polished, rivet, type Style, styles } from './treasure';

/**
 * Composes the hunt's large backgrounds and its plates from the chest parts and styles. A vault is
 * laid in depth: stones, wall furnishings, the lit doorway with its frame, floor, dais, things on
 * the floor and the nameplate. What belongs to the doorway is drawn about (0, 0) and then moved
 * into place, which lets rings and spokes be made by turning one shape. `lockedDoor` reuses the
 * same walls, floor and frame but puts a closed door and three shut chests in front.
 */
const night = '#120830';
const [bronze, silver, gold] = styles;
/**
 * The turning is about (0, 0), so the shape must be drawn at its distance from there and the whole
 * moved afterwards. With n 24 the step is 15 degrees.
 */
const around = (n: number, svg: string) => all(n, i => group(`rotate(${(360 * i) / n})`, svg));
const inDoorway = (svg: string) => group('translate(360 500)', svg);

/**
 * Drawn for a radius of 50 with teeth out to 60, so they reach 1.2 times `r`: a gear of 80 needs
 * 96 around its centre. The inner ends of the teeth disappear under the ring.
 */
const gear = (x: number, y: number, r: number, style: Style) =>
  group(
    `translate(${x} ${y}) scale(${r / 50})`,
    around(10, rect(-8, -60, 16, 20, style.metal[2], 3)) +
      circle(0, 0, 42, 'none', outlined(style.metal[2], 15)) +
      around(5, rect(-4, -38, 8, 38, style.metal[2])) +
      circle(0, 0, 13, polished(style)),
  );

/**
 * The given point is the middle of the foot, and the crystal turns about it, so a leaning one
 * stays on the ground.
 */
const crystal = (x: number, y: number, height: number, turn: number, tone: string) =>
  group(
    `translate(${x} ${y}) rotate(${turn}) scale(${height / 100})`,
    path('M-11 0 L-17 -74 L0 -100 L17 -74 L11 0Z', down(shade(tone, 0.7), tone, deep(tone, 0.4))) +
      path('M0 -100 L17 -74 L11 0 H2 L4 -72Z', veil(deep(tone, 0.5), 0.4)) +
      stroke('M-10 -70 L-7 -24', '#ffffffaa', 2),
  );

/**
 * The sine is 0 at both ends and 1 at the eleventh pearl, which therefore hangs lower by the full
 * `sag`: from 190 to 530 at y 250 with sag 50, the lowest is at (360, 300).
 */
const pearls = (from: number, to: number, y: number, sag: number) =>
  all(21, i =>
    circle(from + ((to - from) * i) / 20, y + sag * Math.sin((Math.PI * i) / 20), 4.5, down('#ffffff', '#e2c4f5')),
  );

/** What makes each vault its own: on the walls, through the round doorway (whose middle is 0, 0), and on the floor. */
const furnishings: { walls: string; beyond: string; floor: string }[] = [
  {
    walls:
      mirrored(
        360,
        stroke('M0 170 H60 L100 130 V84 M0 300 H110 L170 240 V84 M20 640 V330', '#5fe8ff77', 4) +
          rect(140, 84, 20, 560, across('#8f4f24', '#ffd2a0', '#8f4f24')) +
          gear(30, 230, 60, bronze) +
          gear(196, 320, 44, bronze),
      ) + gear(360, 220, 80, bronze),
    beyond:
      all(5, i => circle(0, 0, 176 - 32 * i, 'none', outlined('#d8fcff55', 5 - i * 0.7))) +
      all(15, i => {
        // The distance from the middle column raises the sides, and the sine makes them uneven.
        // Column 7 gets 4 - 1 = 3 bars, column 0 gets 10 and the last gets 12, so the middle stays
        // low and open.
        const bars = 4 + Math.round(0.9 * Math.abs(i - 7) + 2 * Math.sin(i * 2.3));
        // The tallest column has 12 bars, so n / 11 stays within 0 to 1, from blue at the bottom
        // to pink at the top. A taller one would need a larger divisor.
        return all(bars, n => rect(-192 + 26 * i, 122 - 17 * n, 20, 12, mix('#2f7cf0', '#ff9ce0', n / 11), 3));
      }),
    floor: mirrored(360, stroke('M0 690 C80 660 90 720 170 684', '#0a2440', 8) + gear(176, 668, 24, bronze)),
  },
  {
    walls:
      mirrored(
        360,
        path(
          'M0 84 H300 C280 250 190 380 120 440 Q150 560 140 650 H0Z',
          across('#8a1560', '#e2489a', '#9a1a6c', '#f060aa', '#a01c70', '#ff80bd'),
        ) +
          stroke('M250 84 C230 240 160 370 100 436 M170 84 C160 230 120 360 80 436', '#5a0c4866', 7) +
          pearls(0, 360, 120, 56),
      ) + pearls(190, 530, 250, 50),
    beyond:
      circle(-84, -104, 46, down('#ffffff', '#ffe0f4')) +
      [-1, 1]
        .map(
          side =>
            crystal(side * 178, 150, 230, side * -4, '#b06bff') +
            crystal(side * 130, 150, 170, side * -14, '#8fd0ff') +
            crystal(side * 84, 150, 120, side * 8, '#ff8fd0'),
        )
        .join(''),
    floor: mirrored(
      360,
      crystal(166, 690, 96, -12, '#b06bff') + crystal(190, 694, 62, 16, '#8fe0ff') + gem(214, 704, 13, '#ff7fd0', 20),
    ),
  },
  {
    walls:
      sunburst(360, 500, 620, '#ffd76a22') +
      mirrored(
        360,
        rect(116, 120, 62, 520, across('#a8600c', '#fff0b0 35', '#ffc53d 60', '#8a4a08')) +
          stroke('M132 150 V620 M147 150 V620 M162 150 V620', '#8a4a0855', 3) +
          rect(102, 100, 90, 30, polished(gold), 8, edged(gold)) +
          rect(102, 616, 90, 28, polished(gold), 8, edged(gold)),
      ),
    beyond: sunburst(0, 20, 260, '#ffffff44') + heap(-130, 150, 130, 170, 9) + heap(136, 150, 130, 150, 9),
    floor:
      heap(110, 700, 130, 74) +
      heap(610, 700, 130, 74) +
      gem(190, 680, 15, '#ff5470', -16) +
      gem(530, 684, 15, '#2fdc9a', 16),
  },
];

function masonry({ wall }: Style) {
  // Seeded by the wall colour, so a vault gets the same stones whenever it is drawn.
  const next = random(wall);
  // Twelve rows of seven reach down to y 668, just past 640, where `floor` begins and must be
  // painted over them. Odd rows start at -60 and still end at 776, beyond the right edge.
  const stones = times(84, i => {
    const row = Math.floor(i / 7);
    return rect((i % 7) * 120 - (row % 2) * 60, 56 * row, 116, 52, veil('#ffffff', 0.02 + next() * 0.07), 6);
  });
  return rect(0, 0, 720, 1280, down(mix(wall, night, 0.65), `${wall} 40`, night)) + stones.join('');
}

/**
 * The metal ring is 36 wide about radius 212, so it covers 194 to 230, and the two thin lines lie
 * on those borders. It overlaps the opening of radius 200 and hides the cut edge of the view. The
 * wider dark ring beneath serves as its shadow.
 */
const doorFrame = (style: Style) =>
  circle(0, 0, 216, 'none', outlined(veil(night, 0.5), 50)) +
  circle(0, 0, 212, 'none', outlined(slant(...style.metal, style.metal[1]), 36)) +
  [194, 230].map(r => circle(0, 0, r, 'none', edged(style, 3))).join('') +
  around(24, rivet(0, -212, style, 6.5));

/**
 * The lines spread from 60 apart at the wall to 330 apart at the bottom, with the seventh upright
 * at x 360. The cross lines follow 13i², at 640, 653, 692 and so on to 1108, so the gaps widen
 * towards the viewer.
 */
const floor = ({ wall, light }: Style) =>
  rect(0, 640, 720, 640, down(shade(wall, 0.12), `${mix(wall, night, 0.55)} 22`, night)) +
  stroke(times(13, i => `M${60 * i} 640 L${360 + (i - 6) * 330} 1280`).join(' '), veil(light, 0.13), 2) +
  stroke(times(7, i => `M0 ${640 + 13 * i * i} H720`).join(' '), veil(light, 0.13), 2) +
  oval(360, 700, 380, 110, radial(veil(light, 0.55), veil(light, 0)));

/**
 * The top lies 12 higher than the metal oval, whose lower part stays visible as the rim.
 */
const dais = (style: Style) =>
  oval(360, 690, 214, 32, polished(style), edged(style)) +
  oval(360, 678, 212, 30, down(deep(style.wood, 0.6), deep(style.wood, 0.2)), outlined(style.metal[0], 3));

/**
 * The plate is symmetrical about x 360, like the gems at 264 and 456; a longer name would run into
 * them.
 */
const nameplate = (style: Style) =>
  path(
    'M232 121 L256 94 H464 L488 121 L464 148 H256Z',
    down(deep(style.wood, 0.3), deep(style.wood, 0.75)),
    outlined(polished(style), 5),
  ) +
  text(360, 133, style.name, 33, down('#ffffff', style.metal[0], style.metal[1]), { rim: night }) +
  [264, 456].map(x => gem(x, 120, 10, style.jewel)).join('');

export function vault(id: number) {
  // Ids count from 1, and both lists are read at the same index. An id without an entry throws
  // here, since undefined cannot be unpacked.
  const [style, { walls, beyond, floor: onFloor }] = [styles[id - 1], furnishings[id - 1]];
  const depth = circle(0, 0, 200, radial('#ffffff', `${style.light} 35`, shade(style.wall, 0.1)));
  // The view is clipped to radius 200, so crystals and heaps may be drawn larger than the opening.
  // No chest is included, and the dais is left empty.
  return drawing(
    720,
    1280,
    masonry(style) +
      walls +
      inDoorway(
        circle(0, 0, 330, radial(`${veil(style.light, 0.5)} 60`, veil(style.light, 0))) +
          clip(circle(0, 0, 200, '#000'), depth + beyond) +
          doorFrame(style),
      ) +
      floor(style) +
      dais(style) +
      onFloor +
      nameplate(style),
  );
}

function shutChest(style: Style, x: number, ground: number, width: number) {
  // Turns the chest's own units into pixels, as both pieces are drawn 340 wide. The feet end 170
  // below the top of the body, so they touch `ground`. The lid goes 110 units higher and is
  // painted last, over the rim. At width 250 and ground 1090 the body starts at 965 and the lid
  // near 884.
  const unit = width / 340;
  return place(chestBody(style), x, ground - 170 * unit, width) + place(chestLid(style), x, ground - 280 * unit, width);
}

/** Shows until a vault has loaded, and while the player's level opens none. */
export function lockedDoor() {
  // A copy, so the shared gold style keeps its own wall; the new colour affects only the stones
  // and the floor.
  const style = { ...gold, wall: '#4a2aa0' };
  // The gold chest is larger, stands 50 lower and comes last, so it looks nearer than the two
  // beside it.
  const chests = shutChest(bronze, 30, 1040, 190) + shutChest(silver, 500, 1040, 190) + shutChest(gold, 235, 1090, 250);
  // Fills radius 200, the same opening that `doorFrame` is made for. The bolts run in to 106 and
  // end beneath the disc of 118. The wheel's knobs lie at the ends of its six spokes.
  const door =
    circle(0, 0, 200, slant(...silver.metal)) +
    around(8, rect(-11, -190, 22, 84, polished(silver), 6, edged(silver))) +
    circle(0, 0, 118, slant('#7a5ad8', '#2a1868'), edged(silver, 4)) +
    around(6, rect(-6, -96, 12, 96, gold.metal[1], 6) + circle(0, -98, 13, polished(gold))) +
    circle(0, 0, 66, 'none', outlined(polished(gold), 13)) +
    circle(0, 0, 28, polished(gold), edged(gold));
  return drawing(
    720,
    1280,
    masonry(style) + floor(style) + group('translate(360 430)', door + doorFrame(gold)) + chests,
    {
      scale: 0.75,
    },
  );
}

/** The ground of a prize. */
export const niche = (tone: string, style: Style) =>
  drawing(
    170,
    170,
    rect(3, 3, 164, 164, down(deep(tone, 0.5), deep(tone, 0.1)), 30, outlined(polished(style), 5)) +
      circle(85, 66, 78, radial(shade(tone, 0.6), veil(tone, 0))) +
      path('M6 124 H164 V137 Q164 164 137 164 H33 Q6 164 6 137Z', veil(night, 0.45)) +
      twinkle(19, 100, 8) +
      twinkle(152, 34, 7),
    { scale: 1.5 },
  );

/** Light, since its texts are black. */
export const plaque = () =>
  drawing(
    326,
    106,
    rect(2, 2, 322, 102, down('#fffdf5', '#ffecc4'), 51, outlined(polished(gold), 4)) +
      rect(8, 8, 310, 90, 'none', 45, outlined('#e8c27a', 1.5)),
    { scale: 1.5 },
  );

/**
 * `fill` goes straight to the rectangle, so it may be a plain colour or a gradient; the callers
 * pass one of each.
 */
export const recordTab = (fill: string, rim: string) =>
  drawing(80, 56, rect(2, 2, 76, 52, fill, 18, outlined(rim, 2.5)));

export const tabLight = () =>
  drawing(
    220,
    104,
    path('M4 0 H216 V74 Q216 100 190 100 H30 Q4 100 4 74Z', down('#7646ff', '#c45fe8'), outlined('#ffd76a', 3)) +
      oval(110, 90, 100, 30, radial('#ffe9a877', '#ffe9a800')),
    { scale: 1 },
  );

/**
 * Nothing changes across its 16 pixels, so it can be stretched sideways without harm.
 */
export const tabBar = () =>
  drawing(16, 112, rect(0, 0, 16, 112, down('#35188f', '#1a0c4a')) + rect(0, 0, 16, 4, '#ffd76a'));

/** Behind what a hunt has brought; it is stretched in its height. */
export function awardBand() {
  // A strip 6 high with its ornaments centred on it. The calls at 12 and 142 make the strips
  // straddle the band's edges at 14 and 146.
  const hem = (y: number) =>
    rect(0, y, 720, 6, across('#b86e0c', '#fff8cf', '#b86e0c')) +
    mirrored(360, gem(40, y + 3, 12, '#ff5fa2') + twinkle(76, y + 3, 9, '#fff8cf'));
  return drawing(720, 160, rect(0, 14, 720, 132, across('#2a1468', '#6232c4', '#2a1468')) + hem(12) + hem(142), {
    scale: 1,
  });
}

/** A single prize stands on it. */
export const stand = () =>
  drawing(
    420,
    216,
    circle(210, 100, 100, radial('#fff3b0 30', '#ffd76a00')) +
      heap(110, 196, 86, 40, 9) +
      heap(310, 196, 86, 40, 9) +
      path('M126 156 V190 a84 17 0 0 0 168 0 V156Z', across('#b86e0c', '#fff8cf 35', '#b86e0c'), edged(gold)) +
      oval(210, 156, 84, 17, down('#a01c40', '#f0486a'), outlined(gold.metal[0], 3)) +
      gem(210, 189, 11, silver.jewel) +
      twinkle(112, 70, 14) +
      twinkle(312, 96, 11) +
      twinkle(290, 40, 7),
  );

/** The head of the points shop; its keeper stands on the right. */
export function counter() {
  // The chests stand at 176, a little below the ledge's upper edge at 168, so their feet rest on
  // the gold. The heap comes before the gold chest and shows at both sides of it.
  const room =
    rect(0, 0, 640, 200, across('#35188f', '#a03cb8')) +
    sunburst(500, 130, 520) +
    rect(0, 168, 640, 32, down('#ffd76a', '#b86e0c')) +
    heap(330, 176, 130, 44, 9) +
    shutChest(bronze, 20, 176, 104) +
    shutChest(silver, 128, 176, 104) +
    shutChest(gold, 264, 176, 150) +
    twinkle(430, 50, 13) +
    twinkle(270, 34, 9);
  // The rays reach 520 from their centre, far beyond the picture, so the clip both trims them and
  // rounds the corners.
  return drawing(640, 200, clip(rect(0, 0, 640, 200, '#000', 20), room));
}
