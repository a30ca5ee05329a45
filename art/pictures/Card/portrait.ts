/**
 * How a streamer sits for her card. All is drawn around the paper doll: x 0 is her middle, her eyes are at y 180, her
 * feet at y 913.
 */
import { clip, crop, type Drawing, down, drawing, group, path, random, rect } from '../../drawing';
import { arm, buildOf, chest, elbow, lowerArm, neck, type Point } from '../../figures/body';
import { canvas, dress, headAt, headFront } from '../../figures/figure';
import { hairBack } from '../../figures/hair';
import type { Look } from '../../figures/look';
import { all, at, sparkle } from '../../shapes';

/** Degrees outwards at shoulder and elbow, and what the hand holds, upright around (0, 0). */
type Arm = [shoulder: number, fore: number, holds?: string];

export interface Pose {
  /** On the left and on the right of the picture. */
  left: Arm;
  right: Arm;
  /** Degrees to the right: the whole figure, and the head. */
  lean?: number;
  tilt?: number;
  /** Around the head's middle, in front of the hair. */
  onHead?: string;
  /** Over the clothes. */
  worn?: string;
  /** In place of the outfit's legs and skirt. */
  legs?: string;
  /** The sleeves have slid back to the elbows. */
  bareForearms?: boolean;
  behind?: string;
}

export interface Portrait extends Pose {
  /** What she is known for. */
  motto: string;
  look?: Partial<Look>;
  /** What stands and floats around the whole figure, behind and in front of it. */
  aura?: string;
  front?: string;
  /** Her place, which fills `stageArea`. */
  setting: string;
}

const stageArea = { x: -280, y: -60, width: 560, height: 840 };

export const wall = (...tones: string[]) =>
  rect(stageArea.x, stageArea.y, stageArea.width, stageArea.height, down(...tones));

/** Many small things at places of chance, within the figure's canvas. */
export function strewn(seed: string, count: number, make: (i: number, chance: number) => string, clear = 0) {
  const next = random(seed);
  return all(count, i => {
    const x = (clear + next() * (222 - clear)) * (i % 2 ? 1 : -1);
    return at(Math.round(x), Math.round(10 + (780 * (i + next())) / count), make(i, next()));
  });
}
export const glitter = (seed: string, count: number, tone = '#ffffff', clear = 110) =>
  strewn(seed, count, (_, chance) => sparkle(0, 0, 6 + chance * 11, tone), clear);
export const petal = (tone: string, turn: number, scale = 1) =>
  at(0, 0, path('M0 -12 C10 -6 9 8 0 12 C-9 8 -10 -6 0 -12Z', down('#ffffff', tone)), scale, turn);

function handOf(look: Look, [shoulder, fore]: Arm): Point {
  const [x, y] = buildOf(look.man).shoulder;
  const [upper, lower] = [shoulder, shoulder + fore].map(degrees => (degrees * Math.PI) / 180);
  return [x + elbow * (Math.sin(upper) + Math.sin(lower)), y + elbow * (Math.cos(upper) + Math.cos(lower))];
}

export function posed(look: Look, { left, right, lean = 0, tilt = 0, ...pose }: Pose): string {
  const clothes = dress(look);
  const forearm = pose.bareForearms ? lowerArm(clothes.skin) : clothes.lowerArm;
  const onNeck = (svg: string) => group(`rotate(${tilt} 0 255)`, headAt(look, svg, false));
  const limb = (own: Arm, side: number) => {
    const [shoulder, fore, holds = ''] = own;
    const [x, y] = handOf(look, own);
    const whole = arm(look.man, [shoulder, fore], clothes.upperArm, forearm);
    return at(side * x, y, holds) + group(`scale(${side} 1)`, whole);
  };
  return group(
    `rotate(${lean} 0 560)`,
    [
      pose.behind,
      !pose.legs && clothes.behind,
      onNeck(hairBack(look.hair, look.hairColor)),
      chest(look.man, clothes.skin),
      pose.legs ?? clothes.lower,
      neck(look.man, clothes.skin),
      clothes.upper,
      clothes.over,
      pose.worn,
      onNeck(headFront(look) + (pose.onHead ?? '')),
      limb(left, -1),
      limb(right, 1),
    ]
      .filter(Boolean)
      .join(''),
  );
}

const staged = (look: Look, portrait: Portrait) =>
  (portrait.aura ?? '') + posed({ ...look, ...portrait.look }, portrait) + (portrait.front ?? '');

/** From head to foot, with nothing behind her. */
export const wholeFigure = (look: Look, portrait: Portrait): Drawing =>
  drawing(canvas.width, canvas.height, at(canvas.middle, canvas.top, staged(look, portrait)));

/** Her place without her. */
export function settingOf({ setting }: Portrait): Drawing {
  const { x, y, width, height } = stageArea;
  return drawing(width, height, crop(0, 0, width, height, at(-x, -y, setting)), { scale: 1.5 });
}

/** Head and shoulders in her place; `reach` is how much of it shows. */
export function closeUp(look: Look, portrait: Portrait, size: number, reach: number): Drawing {
  const scale = size / reach;
  const middle = 400 * Math.sin(((portrait.lean ?? 0) * Math.PI) / 180);
  const view = at(size / 2 - middle * scale, size / 2 - 178 * scale, portrait.setting + staged(look, portrait), scale);
  return drawing(size, size, clip(rect(0, 0, size, size, '#000', size * 0.07), crop(0, 0, size, size, view)), {
    scale: 2,
  });
}
