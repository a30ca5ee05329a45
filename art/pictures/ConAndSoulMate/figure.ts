/** A soul mate in full figure: one doll of layers on joints, which gives both her pictures and her skeleton. */
import type { Key, SkFile } from '../../../src/engine';
import { circle, clip, down, drawing, group, oval, path, radial, stroke, times } from '../../drawing';
import { buildOf, chest, elbow, ground, lowerArm, neck, upperArm } from '../../figures/body';
import { eyeAt, face, openMouth, skinTone } from '../../figures/face';
import { headAt } from '../../figures/figure';
import type { Look } from '../../figures/look';
import { deep, mix, shade, veil } from '../../palette';
import { bothSides, heart, shadow } from '../../shapes';
import { sway } from '../../skeletons/acts';
import type { Skeleton } from '../../skeletons/figure';

type Box = [x: number, y: number, width: number, height: number];
/** A drawing, and the box that holds all of it. */
export type Thing = [box: Box, svg: string];

export interface Costume {
  /** Behind the body: a coat, a train. */
  behind?: string;
  lower: string;
  upper: string;
  sleeve?: string;
  cuff?: string;
  hat?: string;
}

interface Arm {
  /** Degrees outwards, at shoulder and elbow. */
  pose: [number, number];
  /** What is added to them while she speaks. */
  gesture?: [number, number];
  /** Upright, with the hand at (0, 0). */
  holds?: Thing;
}

export interface Person {
  look: Look;
  /** How far the lids are from the pupil, and how much the outer corner rises. */
  eyes: { upper: number; lower: number; slant: number };
  /** Freckles, a mole, a plaster. */
  marks?: string;
  hairBack: string;
  hairFront: string;
  /** Degrees by which the upper body leans, and the head. */
  lean: [number, number];
  /** On the left and on the right of the picture. */
  arms: [Arm, Arm];
  /** What stands beside her at home. */
  beside?: Thing;
  /** What stands on the ground with her hand on it, wherever she goes. */
  steadies?: Thing;
  /** What hangs before her, under the arms. */
  carries?: Thing;
  own: Costume;
  fashion: Costume;
}

type Gaze = 'open' | 'shut' | 'glad';

/** The eye on the right of the picture; the left one is its mirror image, but for the lights. */
function eye({ look, eyes: { upper, lower, slant } }: Person, gaze: Gaze, side: number) {
  const ink = mix(deep(look.hairColor, 0.6), '#2a1420', 0.75);
  const corner = -slant;
  const lashes = look.man ? '' : path(`M16 ${corner - 5} l12 -4 -6 7 6 1 -9 4Z`, ink);
  if (gaze !== 'open') {
    const arc = gaze === 'shut' ? `M-17 6 Q1 19 19 ${corner + 5}` : `M-17 10 Q1 -10 19 ${corner + 9}`;
    return group(`scale(${side} 1)`, stroke(arc, ink, 4) + group('translate(0 8)', lashes));
  }
  const lid = `M-18 5 C-14 ${-upper} 9 ${-upper * 1.25} 20 ${corner}`;
  const white = `${lid} C18 ${lower * 0.7} 10 ${lower} 0 ${lower} C-10 ${lower} -16 ${lower * 0.7} -18 5Z`;
  const [wide, high] = look.man ? [10.5, 13] : [13, 17];
  const iris =
    oval(0, 2, wide + 1, high + 1, mix(look.eye, '#1c0f2e', 0.7)) +
    oval(0, 2, wide, high, down(mix(look.eye, '#1c0f2e', 0.65), `${look.eye} 50`, shade(look.eye, 0.6))) +
    oval(0, 1, wide * 0.42, high * 0.44, mix(look.eye, '#140a20', 0.78)) +
    oval(0, high * 0.72, wide * 0.6, high * 0.22, veil(shade(look.eye, 0.8), 0.7));
  const drawn =
    clip(path(white, '#000'), path(white, '#ffffff') + iris + stroke(lid, '#3a1a4440', 13)) +
    path(`${lid} l2 -3 C10 ${-upper * 1.25 - 7} -16 ${-upper - 6} -19 5Z`, ink) +
    stroke(lid, ink, 1.6) +
    lashes +
    stroke(`M-11 ${-upper * 0.8 - 6} Q3 ${-upper - 9} 17 ${corner - 11}`, veil(ink, 0.3), 1.4) +
    stroke(`M-4 ${lower + 0.5} Q12 ${lower + 1} 18 ${lower * 0.4}`, veil(ink, 0.5), 1.5);
  return (
    group(`scale(${side} 1)`, drawn) +
    circle(-4.5, 3 - upper * 0.4, wide * 0.3, '#ffffff') +
    circle(5, lower * 0.5, 2, '#ffffffe6')
  );
}

const eyesOf = (person: Person, gaze: Gaze) =>
  [-1, 1].map(side => group(`translate(${side * eyeAt.x} ${eyeAt.y})`, eye(person, gaze, side))).join('');

const blush = bothSides(
  oval(42, 50, 24, 14, radial('#ff5f8fb3', '#ff5f8f00')) +
    stroke('M34 53 l4 -8 M42 54 l4 -8 M50 53 l4 -8', '#e8487f99', 1.6),
);

interface Joint {
  name: string;
  parent?: string;
  x?: number;
  y?: number;
  rotation?: number;
  scaleX?: number;
}

/** The joints of the trunk, at their height in the figure. */
const heightOf: Record<string, number> = { root: ground, hips: 440, chest: 470, head: 262, hair: 110, hearts: 120 };

function jointsOf({ look, lean, arms }: Person): Joint[] {
  const link = (name: string, parent: string, rotation = 0) => ({
    name,
    parent,
    y: heightOf[name] - heightOf[parent],
    rotation,
  });
  const [x, y] = buildOf(look.man).shoulder;
  const arm = ({ pose: [out, bend] }: Arm, i: number): Joint[] => [
    { name: `shoulder${i}`, parent: 'chest', x: i ? x : -x, y: y - heightOf.chest, scaleX: i ? 1 : -1 },
    { name: `arm${i}`, parent: `shoulder${i}`, rotation: -out },
    { name: `fore${i}`, parent: `arm${i}`, y: elbow, rotation: -bend },
    { name: `hand${i}`, parent: `fore${i}`, y: 114, rotation: out + bend },
  ];
  return [
    { name: 'root' },
    link('hips', 'root'),
    link('chest', 'hips', lean[0]),
    link('head', 'chest', lean[1]),
    link('hair', 'head', -(lean[0] + lean[1]) * 0.7),
    link('hearts', 'chest'),
    ...arms.flatMap(arm),
  ];
}

interface Layer {
  name: string;
  joint: string;
  box: Box;
  /** By name. The one called "own" shows unless a clip says otherwise. */
  skins: Record<string, string>;
}

function layersOf(person: Person, costume: Costume): Layer[] {
  const { look, arms, beside, steadies, carries } = person;
  const skin = skinTone(look);
  const onHead = (svg: string) => headAt(look, svg, false);
  const wide = (svg: string) => group(`scale(${buildOf(look.man).arm} 1)`, svg);
  const layer = (name: string, joint: string, [box, own]: Thing | [] = []): Layer[] =>
    box && own ? [{ name, joint, box, skins: { own } }] : [];
  const gazes = { own: eyesOf(person, 'open'), shut: eyesOf(person, 'shut'), glad: eyesOf(person, 'glad') };
  const ofFace = (name: string, box: Box, skins: Layer['skins']): Layer => ({
    name,
    joint: 'head',
    box,
    skins: Object.fromEntries(Object.entries(skins).map(([key, svg]) => [key, onHead(svg)])),
  });
  const hearts = heart(-112, 96, 17, '#ff6fa8') + heart(116, 60, 13, '#ff9cc8') + heart(136, 112, 9, '#ffd0e4');
  return [
    ...layer('shadow', 'root', [[-150, 890, 300, 44], shadow(0, 911, 148, 21)]),
    ...layer('behind', 'hips', [[-210, 280, 420, 640], costume.behind ?? '']),
    ...layer('hairBack', 'hair', [[-170, -10, 340, 590], onHead(person.hairBack)]),
    ...layer('lower', 'hips', [[-200, 420, 400, 506], costume.lower]),
    ...layer('beside', 'root', beside ?? steadies),
    ...layer('upper', 'chest', [[-104, 222, 208, 420], chest(look.man, skin) + neck(look.man, skin) + costume.upper]),
    ...layer('carried', 'chest', carries),
    ...arms.flatMap(({ holds }, i) => [
      ...layer(`arm${i}`, `arm${i}`, [[-34, -30, 72, 160], wide(upperArm(skin) + (costume.sleeve ?? ''))]),
      ...layer(`held${i}`, `hand${i}`, holds),
      ...layer(`fore${i}`, `fore${i}`, [[-34, -18, 68, 160], wide(lowerArm(skin) + (costume.cuff ?? ''))]),
    ]),
    ofFace('face', [-90, 76, 180, 184], { own: face(look, true, false) + (person.marks ?? '') }),
    ofFace('blush', [-70, 186, 140, 44], { on: blush }),
    ofFace('eyes', [-66, 150, 132, 62], gazes),
    ofFace('mouth', [-20, 214, 40, 32], { open: openMouth(look) }),
    ...layer('hairFront', 'head', [[-150, -16, 300, 470], onHead(person.hairFront + (costume.hat ?? ''))]),
    { name: 'hearts', joint: 'hearts', box: [-134, 42, 284, 84], skins: { on: hearts } },
  ];
}

const belowTheHips = ['shadow', 'behind', 'lower', 'beside'];

/** She stands still, with the top of her head near y 40 and her feet at y 913. */
export function standing(person: Person, costume = person.own, isWhole = true) {
  const joints = jointsOf(person);
  const hung = (name: string | undefined, svg: string): string => {
    const joint = joints.find(one => one.name === name);
    if (!joint) return group(`translate(0 ${ground})`, svg);
    const { parent, x = 0, y = 0, rotation = 0, scaleX = 1 } = joint;
    return hung(parent, group(`translate(${x} ${y}) rotate(${rotation}) scale(${scaleX} 1)`, svg));
  };
  return layersOf(person, costume)
    .filter(({ name, skins }) => skins.own && (isWhole || !belowTheHips.includes(name)))
    .map(({ joint, skins }) => hung(joint, group(`translate(0 ${-(heightOf[joint] ?? 0)})`, skins.own)))
    .join('');
}

// Motion

type Clip = SkFile['clips'][number];
type SkinKeys = [ms: number, skin: string][];

/** All clips are as long and breathe alike, since her page changes between them in mid-stride. */
const length = 3600;
const swing = (from: number, to: number, period = length): Key[] => sway(0, length, period, from, to);

const blinking = [1300, 3050, 3330].flatMap(
  (ms): SkinKeys => [
    [ms, 'shut'],
    [ms + 120, 'own'],
  ],
);
const speaking = times(length / 150, (i): SkinKeys[number] => [i * 150, i % 2 || i % 8 === 6 ? '' : 'open']);

function clipsOf({ arms, lean }: Person): Clip[] {
  const breath = {
    chest: { scaleY: swing(1, 1.012), rotation: swing(-0.3, 0.3) },
    head: { rotation: swing(-1, 1), y: swing(0, 1.5) },
    hair: { rotation: swing(1.4, -1.4) },
    ...Object.fromEntries(arms.map((_, i) => [`fore${i}`, { rotation: swing(-1, 1) }])),
  };
  const gestures = Object.fromEntries(
    arms.flatMap(({ gesture }, i) =>
      gesture
        ? [
            [`arm${i}`, { rotation: swing(-gesture[0], -gesture[0] - 2) }],
            [`fore${i}`, { rotation: swing(-gesture[1] - 5, -gesture[1] + 5, 900) }],
            [`hand${i}`, { rotation: swing(gesture[0] + gesture[1], gesture[0] + gesture[1]) }],
          ]
        : [],
    ),
  );
  const tilt = Math.sign(lean[1]) * 5;
  const on = { skin: [[0, 'on']] satisfies SkinKeys };
  const glad = { eyes: { skin: [[0, 'glad']] satisfies SkinKeys } };
  const downcast = { eyes: { skin: [[0, 'shut']] satisfies SkinKeys } };
  const clip = (name: string, bones: Clip['bones'], slots: Clip['slots']): Clip => ({
    name,
    ms: length,
    bones: { ...breath, ...bones },
    slots: { eyes: { skin: blinking }, ...slots },
  });
  return [
    clip('idle', {}, {}),
    clip('stand_daiji', {}, {}),
    clip('talk', { ...gestures, head: { rotation: swing(-2, 2, 1200) } }, { mouth: { skin: speaking } }),
    clip(
      'shy',
      { head: { rotation: swing(tilt, tilt * 0.6, 1800), y: swing(3, 5) }, hearts: { y: swing(4, -14, 1200) } },
      { ...glad, mouth: { skin: speaking }, blush: on, hearts: { ...on, alpha: swing(0.5, 1, 1200) } },
    ),
    clip(
      'cheer',
      { ...gestures, chest: { rotation: swing(-1.5, 1.5, 900) }, head: { rotation: swing(-4, 4, 900) } },
      { ...glad, mouth: { skin: [[0, 'open']] }, blush: on },
    ),
    // At the player's side in a banquet
    clip('walk', { figure: { y: swing(0, -5, 360), rotation: swing(-1.5, 1.5, 720) } }, {}),
    ...['lose5', 'lose6'].map(name =>
      clip(name, { chest: { rotation: swing(-9, -12) }, head: { rotation: swing(-12, -16) } }, downcast),
    ),
  ];
}

/** From the feet to the top of the hair. */
const tall = 870;

/** `detail` is in pixels a unit. */
export function soulMateSkeleton(person: Person, costume: Costume, height: number, detail: number): Skeleton {
  const pieces: Skeleton['pieces'] = {};
  const slots = layersOf(person, costume).map(({ name, joint, box: [x, y, width, high], skins }) => {
    const frameOf = (skin: string) => {
      const piece = drawing(width, high, group(`translate(${-x} ${-y})`, skins[skin]), { scale: detail });
      // Equal pieces, such as the sleeves of both arms, share a picture.
      const frame = Object.keys(pieces).find(known => pieces[known].svg === piece.svg) ?? `${name}_${skin}`;
      pieces[frame] = piece;
      return { frame, x: x + width / 2, y: y + high / 2 - (heightOf[joint] ?? 0) };
    };
    const worn = Object.fromEntries(Object.keys(skins).map(skin => [skin, frameOf(skin)]));
    return { name, bone: joint, skin: skins.own ? 'own' : '', skins: worn };
  });
  const scale = height / tall;
  const bones = [
    { name: 'figure', scaleX: scale, scaleY: scale },
    ...jointsOf(person).map(joint => ({ parent: 'figure', ...joint })),
  ];
  return {
    pieces,
    file: { box: [-height * 0.2, -height, height * 0.4, height], bones, slots, clips: clipsOf(person) },
  };
}
