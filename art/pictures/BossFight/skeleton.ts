/** A boss on the floor: a doll with a large head, a halo of its trade, and a thing in its hand to strike with. */
import type { Key, SkFile } from '../../../src/engine';
import { drawing, group, icon } from '../../drawing';
import { headAt } from '../../figures/figure';
import type { Look } from '../../figures/look';
import { sway } from '../../skeletons/acts';
import { figureSkeleton, type Skeleton } from '../../skeletons/figure';

type Clip = SkFile['clips'][number];
/**
 * A clip may come without `bones`, hence `NonNullable` here and the `= {}` where `calm` takes
 * clips apart.
 */
type Moves = NonNullable<Clip['bones']>;

/** Without hats. */
const height = 290;
/** The left arm holds its thing up. */
const raised = { arm: 34, fore: -128 };

/** Pairs of milliseconds and value, as offsets from `rest`; they begin and end there. */
const beats = (ms: number, rest: number, ...row: number[]): Key[] => [
  [0, rest, 'sineInOut'],
  ...row.flatMap((at, i): Key[] => (i % 2 ? [] : [[at, rest + row[i + 1], 'sineInOut']])),
  [ms, rest],
];

const eyesShut: Clip['slots'] = { eyes: { skin: [[0, 'shut']] } };
const shouting: Clip['slots'] = { mouth: { skin: [[0, 'open']] } };

/**
 * Merges a clip's own moves over the defaults, one whole bone at a time. A bone named in `bones`
 * replaces its default entry entirely: `atk2` gives `halo` a `scaleX` and thereby loses the
 * swaying `scaleY`.
 */
function clip(name: string, ms: number, bones: Moves, slots?: Clip['slots']): Clip {
  const halo = { scaleX: sway(0, ms, 1800, 1, 1.05), scaleY: sway(0, ms, 1800, 1, 1.02) };
  const holding = {
    armLeft: { rotation: sway(0, ms, 1800, raised.arm, raised.arm + 6) },
    foreLeft: { rotation: sway(0, ms, 1800, raised.fore, raised.fore + 12) },
  };
  // The hearts stay at alpha 0 unless the caller names their slot, as `cheer` does.
  return { name, ms, bones: { halo, ...holding, ...bones }, slots: { hearts: { alpha: [[0, 0]] }, ...slots } };
}

/**
 * Rows handed to `beats` are offsets, not values. In `attack` the left arm rests at 34, so `160,
 * 70` becomes a key of 104 at 160 ms, and by 800 ms the arm is back at 34.
 */
const swings: Clip[] = [
  // Winds up and lunges.
  clip(
    'attack',
    800,
    {
      root: { x: beats(800, 0, 160, 50, 320, -150, 520, -130) },
      body: { rotation: beats(800, 0, 160, 9, 320, -13, 520, -10) },
      armLeft: { rotation: beats(800, raised.arm, 160, 70, 320, 34, 520, 26) },
      foreLeft: { rotation: beats(800, raised.fore, 160, 50, 320, 116, 520, 110) },
    },
    shouting,
  ),
  // Leaps and stamps.
  clip(
    'atk2',
    900,
    {
      root: {
        y: beats(900, 0, 100, 0, 280, -190, 440, 0),
        scaleY: beats(900, 1, 100, -0.1, 260, 0.06, 460, -0.14, 620, 0),
      },
      halo: { scaleX: beats(900, 1, 280, -0.1, 500, 0.3) },
      armLeft: { rotation: beats(900, raised.arm, 280, 90, 460, 10) },
      foreLeft: { rotation: beats(900, raised.fore, 280, 90, 460, 80) },
      armRight: { rotation: beats(900, 0, 280, -130, 460, -40) },
    },
    shouting,
  ),
  // Rises and lets the halo flare.
  clip(
    'atk3',
    1000,
    {
      root: { y: beats(1000, 0, 300, -70, 700, -60) },
      halo: { scaleX: beats(1000, 1, 300, 0.3, 700, 0.24), scaleY: beats(1000, 1, 300, 0.16, 700, 0.12) },
      armLeft: { rotation: beats(1000, raised.arm, 300, 86, 700, 80) },
      foreLeft: { rotation: beats(1000, raised.fore, 300, 96, 700, 90) },
      armRight: { rotation: beats(1000, 0, 300, -110, 700, -100) },
    },
    shouting,
  ),
  clip(
    'hurt',
    500,
    {
      root: { x: beats(500, 0, 110, 44) },
      body: { rotation: beats(500, 0, 110, 8) },
      head: { rotation: beats(500, 0, 150, 12) },
    },
    eyesShut,
  ),
  // Won over: bowled off the feet, and delighted.
  clip(
    'cheer',
    1200,
    {
      body: { y: sway(0, 1200, 600, -10, -70), rotation: sway(0, 1200, 1200, 12, 24) },
      head: { rotation: sway(0, 1200, 600, -4, 9) },
      armLeft: { rotation: sway(0, 1200, 600, 96, 122) },
      foreLeft: { rotation: [[0, -30]] },
      armRight: { rotation: sway(0, 1200, 600, -100, -132) },
      hearts: { y: sway(0, 1200, 600, 0, -30) },
    },
    { ...eyesShut, ...shouting, hearts: { alpha: [[0, 1]] } },
  ),
];

/**
 * Must stay inside the box that `wear` gets for it, x -230 to 230 and y -50 to 160; the lowest
 * heart ends at 90 + 52 = 142.
 */
const hearts = icon('sparkling-heart', -220, 0, 96) + icon('red-heart', 130, -40, 80) + icon('red-heart', 160, 90, 52);

/**
 * Takes the skeleton of an ordinary figure, hangs five more drawings on it and swaps its clips. A
 * prop that is absent becomes an empty string, so its slot exists all the same.
 */
export function bossSkeleton({ props = {}, ...rest }: Look): Skeleton {
  const look: Look = { ...rest, pose: 'relaxed' };
  const { file, pieces } = figureSkeleton(look, height, 0.75);
  // The file's own array, not a copy: `wear` splices into it, and `...file` in the result carries
  // the additions along.
  const { slots } = file;

  /** `box` is in the figure's coordinates, in which the bone lies at the height `boneY`. */
  function wear(name: string, bone: string, boneY: number, [x, y, w, h]: number[], svg: string, before?: string) {
    pieces[name] = drawing(w, h, group(`translate(${-x} ${-y})`, svg), { scale: 0.75 });
    // A `before` must name an existing slot, since the -1 of a failed search would make `splice`
    // count from the end.
    const index = before ? slots.findIndex(slot => slot.name === before) : slots.length;
    // Gives the centre of the box as seen from the bone. For the hat that is x = -180 + 180 = 0
    // and y = -100 + 220 - 268 = -148.
    slots.splice(index, 0, { name, bone, skins: { own: { frame: name, x: x + w / 2, y: y + h / 2 - boneY } } });
  }
  // `slots[1]` is read before the splice, so the halo takes the place of the figure's second slot
  // and pushes that one back.
  wear('halo', 'halo', 600, [-340, 20, 680, 900], props.behind ?? '', slots[1].name);
  wear('finery', 'chest', 520, [-140, 230, 280, 310], props.body ?? '', 'face');
  wear('hat', 'head', 268, [-180, -100, 360, 440], headAt(look, props.head ?? '', false));
  // Lies in the forearm's own coordinates, hence the 0. The half turn makes the upright thing run
  // down the box: a point 100 above its origin lands at y 216.
  wear('thing', 'foreLeft', 0, [-130, 20, 260, 420], group('translate(0 116) rotate(180)', props.held ?? ''));
  wear('hearts', 'hearts', 268, [-230, -50, 460, 210], hearts);

  const head = { scaleX: 1.3, scaleY: 1.3 };
  const bones = [
    ...file.bones.map(bone => (bone.name === 'head' ? { ...bone, ...head } : bone)),
    { name: 'halo', parent: 'body' },
    { name: 'hearts', parent: 'head' },
  ];
  // The figure's `armLeft` is taken out because it would otherwise overrule the raised arm that
  // `clip` puts in. Clips other than idle and walk are dropped.
  const calm = file.clips
    .filter(({ name }) => name === 'idle' || name === 'walk')
    .map(({ name, ms, bones: { armLeft: _, ...moves } = {}, slots }) => clip(name, ms, moves, slots));
  return { pieces, file: { ...file, bones, clips: [...calm, ...swings] } };
}
