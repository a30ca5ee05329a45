/** The workshop in which items are made out of lesser ones. */
import { pictures } from '../declare';
import { circle, down, drawing, edged, group, icon, oval, path, radial, rect, stroke, text } from '../drawing';
import { colour, gloss } from '../palette';
import { all, brass, edge, sparkle } from '../shapes';
import { figureSkeleton } from '../skeletons/figure';
import { flask, jar, shiny, stand } from '../wares';

/**
 * The same path is stroked three times, from wide and dark to narrow and light. The 15 px stroke
 * lies on the 20 px one and leaves 2.5 px of dark rim on either side, so the order must stay.
 */
const pipe = (d: string) => stroke(d, '#b9772a', 20) + stroke(d, '#f5b23d', 15) + stroke(d, '#fff1b8', 4);

/**
 * The 130 dots on the wall fill 13 columns and 10 rows, 57 px apart: i = 129 falls in column 12
 * and row 9, at 702, 617. The pipes run on to x -10 and 730, outside the picture, so that their
 * ends don't show.
 */
const workshop = () =>
  drawing(
    720,
    1280,
    rect(0, 0, 720, 1280, down('#6b43c9', '#d69af0 45')) +
      all(130, i => circle(18 + (i % 13) * 57, 104 + Math.floor(i / 13) * 57, 3, '#2a1a4f2e')) +
      circle(360, 270, 230, radial('#fff3dcb3', '#fff3dc00')) +
      pipe('M156 260 V214 Q156 196 138 196 H-10') +
      pipe('M564 260 V214 Q564 196 582 196 H730') +
      icon('wrench', 20, 108, 60) +
      icon('hammer', 86, 108, 60) +
      icon('screwdriver', 152, 108, 60) +
      stand(flask(colour.mint), 610, 188, 70) +
      stand(jar(gloss.rose[0]), 676, 188, 70),
  );

/** A glass chamber on its foot, with a plate for a name. */
const chamber = (x: number, light: string) =>
  path(`M${x - 112} 296 V130 a112 96 0 0 1 224 0 V296Z`, down('#35188f', '#1c0f45'), edged('#d9f0ff', 5)) +
  circle(x, 186, 104, radial(`${light}b3`, `${light}00`)) +
  stroke(`M${x - 96} 200 V132 Q${x - 94} 86 ${x - 56} 62`, '#ffffff99', 6) +
  rect(x - 34, 18, 68, 24, brass, 9, edge(colour.gold)) +
  rect(x - 126, 290, 252, 60, brass, 16, edge(colour.gold)) +
  rect(x - 106, 300, 212, 40, '#1c0f45', 12);

/** The materials lie on the plans of the machine. */
const drawer = () =>
  rect(20, 604, 680, 426, down('#160c40', '#221458'), 22, edged('#c99a4a', 4)) +
  stroke(all(16, i => `M${60 + i * 40} 608 V1026`) + all(10, i => `M24 ${637 + i * 40} H696`), '#8fb8ff14', 2) +
  [
    [560, 910, 80],
    [436, 962, 42],
  ]
    .map(
      ([x, y, r]) =>
        circle(x, y, r, 'none', 'stroke="#8fb8ff21" stroke-width="18" stroke-dasharray="18 15"') +
        circle(x, y, r - 16, 'none', edged('#8fb8ff21', 14)) +
        circle(x, y, r / 5, '#8fb8ff21'),
    )
    .join('');

/**
 * Later shapes cover earlier ones. The name plates of the chambers reach down to y 350 while the
 * machine's body starts at 340, so the chambers come after it. They stand at 156 and 564, equally
 * far from the middle at 360. The nine lamps sit at y 380, just below the plates.
 */
const machine = () =>
  drawing(
    720,
    1050,
    rect(0, 420, 720, 630, down('#5a34b8', '#38207d')) +
      rect(0, 404, 720, 34, down('#fff3f9', '#e0a8d0')) +
      oval(360, 412, 344, 12, '#2a1a4f40') +
      rect(262, 150, 196, 220, shiny(colour.rose), 26, edge(colour.rose, 3)) +
      rect(266, 168, 188, 48, down('#1c0f45', '#4a27ad'), 8, edged('#ffd76a', 4)) +
      rect(292, 224, 136, 118, '#7a1c52', 20) +
      rect(22, 340, 676, 72, shiny(colour.rose), 20, edge(colour.rose, 3)) +
      all(9, i =>
        circle(120 + i * 60, 380, 10, [gloss.gold[0], gloss.mint[0], gloss.sky[0]][i % 3], edged('#fff', 3)),
      ) +
      drawer() +
      chamber(156, '#3fc1ff') +
      chamber(564, '#ffb82e'),
  );

/**
 * The teeth are one rect turned about the centre in steps of 45 degrees. It spans y 1 to 19 and
 * the disc begins at y 12, so the disc must follow the teeth to hide their inner ends; 11 px of
 * the upright tooth stay in sight.
 */
const gear = () =>
  drawing(
    84,
    84,
    all(8, i => group(`rotate(${i * 45} 42 42)`, rect(34, 1, 16, 18, '#f5b23d', 4))) +
      circle(42, 42, 30, brass) +
      circle(42, 42, 19, 'none', 'stroke="#d9921f" stroke-width="4" stroke-dasharray="12 8"') +
      circle(42, 42, 8, '#7a1c52'),
  );

/**
 * The arrow heads start at x 12, 40, 68 and 96, and the last tip reaches 110 of 120. The index
 * picks the colour directly, so a fifth arrow needs another colour and a wider picture.
 */
const flow = () =>
  drawing(
    120,
    36,
    all(4, i => stroke(`M${12 + i * 28} 6 l14 12 -14 12`, ['#8fe0ff', '#b8f0e0', '#ffeeb0', '#ffd76a'][i], 7)),
  );

const unknown = () =>
  drawing(
    130,
    130,
    rect(8, 8, 114, 114, '#ffffff1f', 24, 'stroke="#ffe184" stroke-width="3" stroke-dasharray="10 8"') +
      text(65, 92, '?', 76, gloss.gold[0]) +
      sparkle(112, 18, 14),
  );

/**
 * Returns a skeleton rather than a drawing, hence its .sk path in the list below.
 */
const tinker = () =>
  figureSkeleton(
    {
      hair: 'pony',
      hairColor: '#f08a4a',
      eye: '#2fa87a',
      outfit: 'cyber',
      main: '#3fc1ff',
      accent: '#ffd76a',
      mood: 'laugh',
      extra: 'glasses',
    },
    520,
  );

export default pictures({
  'res/Image/ItemCompound/workshop.jpg': workshop,
  'res/Image/ItemCompound/machine.png': machine,
  'res/DragonBones/ItemCompound/tinker.sk': tinker,
  'ItemCompound/gear.png': gear,
  'ItemCompound/flow.png': flow,
  'ItemCompound/unknown.png': unknown,
});
