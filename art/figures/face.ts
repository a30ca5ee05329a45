/*
 * Draws a head without hair as a string of SVG. `face` stacks the layers from back to front and
 * moves the parts from `mouth`, `brow` and `eyes` into place, since those are drawn around points
 * of their own. One look steers them all: its `man` flag picks between two sets of shapes, its
 * mood picks the mouth and may close an eye. The strings only name their gradients, so they have
 * to end up inside `drawing`, which defines them.
 */
import { circle, clip, down, group, oval, path, radial, stroke } from '../drawing';
import { deep, mix, shade, veil } from '../palette';
import { bothSides } from '../shapes';
import type { Look } from './look';

/** The head without hair. The eyes lie around (0, 16), the chin at (0, 92). */
const womanFace =
  'M-67 -22 C-70 18 -62 46 -42 68 C-27 84 -11 92 0 92 C11 92 27 84 42 68 C62 46 70 18 67 -22 C62 -88 -62 -88 -67 -22Z';
/**
 * The jaw is wider than in `womanFace`, 50 against 42 at y 68, and the chin reaches y 97.
 */
const manFace =
  'M-66 -24 C-68 16 -63 46 -50 68 C-36 86 -14 97 0 97 C14 97 36 86 50 68 C63 46 68 16 66 -24 C62 -88 -62 -88 -66 -24Z';

const skinOf = (look: Look) => look.skin ?? (look.man ? '#fbd9c4' : '#ffe4d8');

/** One eye without its lights, for the right side of the picture. */
function eye(look: Look, open: boolean) {
  const line = mix(deep(look.hairColor, 0.6), '#2a1420', 0.6);
  const man = look.man;
  if (!open) {
    return (
      stroke(man ? 'M-15 6 C-8 12 8 12 17 3' : 'M-17 6 C-9 15 9 15 19 4', line, man ? 4.2 : 4.6) +
      (man ? '' : stroke('M16 8 L22 11 M9 12.5 L14 17', line, 2.4))
    );
  }
  const white = man
    ? 'M-16 5 C-13 -10 8 -14 18 -3 C17 9 9 14 0 14 C-8 14 -13 11 -16 5Z'
    : 'M-17 6 C-14 -13 9 -18 19 -2 C18 13 10 19.5 0 19.5 C-10 19.5 -16 14 -17 6Z';
  // The iris is taller than the opening, so the lids cut it: for women it spans y -16 to 21, while
  // the white ends at 19.5.
  const [rx, ry, y] = man ? [11.5, 14, 0.5] : [14, 18.5, 2.5];
  // Later shapes cover earlier ones, so the lid's shade over the top has to come last. In the
  // gradient, 50 is the place of the middle stop.
  const iris =
    oval(0, y, rx + 0.8, ry + 0.8, mix(look.eye, '#1c0f2e', 0.65)) +
    oval(0, y, rx, ry, down(mix(look.eye, '#1c0f2e', 0.6), `${look.eye} 50`, shade(look.eye, 0.55))) +
    oval(0, y - ry * 0.05, rx * 0.42, ry * 0.46, mix(look.eye, '#140a20', 0.72)) +
    oval(0, y + ry * 0.6, rx * 0.62, ry * 0.26, veil(shade(look.eye, 0.8), 0.7)) +
    path(man ? 'M-20 -16 H22 V-3 C8 -10 -6 -9 -20 0Z' : 'M-22 -24 H24 V-3 C9 -11 -8 -10 -22 0Z', veil('#3a1a44', 0.3));
  const lash = man
    ? 'M-18 5 C-14 -12 8 -18 21 -4 L19 -1 C10 -10 -8 -9 -18 5Z'
    : 'M-19 7 C-15 -17 10 -23 21 -5 L27 -8 C25 -2 22 1 19 2 C10 -13 -10 -11 -19 7Z';
  // The lashes stay outside the clip because they reach past the white, to x 27 for women.
  return (
    clip(path(white, '#000'), path(white, '#fff') + iris) +
    path(lash, line) +
    (man
      ? stroke('M-9 -15 C-2 -19 9 -18 15 -12', veil(line, 0.35), 1.6) +
        stroke('M2 15 C9 15 14 11 17 5', veil(line, 0.45), 1.6)
      : stroke('M-10 -20 C-2 -25 10 -24 18 -14', veil(line, 0.35), 1.7) +
        stroke('M4 20 C12 19.5 17 14 19 6', veil(line, 0.55), 1.8))
  );
}

const brow = (look: Look) =>
  look.man
    ? path('M-17 -22 C-6 -33 11 -33 24 -22 C11 -27 -4 -26 -16 -16Z', mix(look.hairColor, '#2a1420', 0.45))
    : path('M-14 -33 C-4 -40 10 -40 20 -31 C9 -36 -3 -36 -13 -30.5Z', mix(look.hairColor, '#3a1a34', 0.4));

function mouth(look: Look) {
  // `openMouth` sits 2 units below these heights, at 73 and 68, so move both together.
  const y = look.man ? 71 : 66;
  const line = look.man ? '#a8524f' : '#c2405f';
  const shapes = {
    smile:
      path('M-11 -2 C-5 1 5 1 11 -2 C8 8 -8 8 -11 -2Z', '#b23252') +
      path('M-8 0 C-3 1.6 3 1.6 8 0 C7 2.6 -7 2.6 -8 0Z', '#fff') +
      stroke('M-12 -2.6 C-5 1 5 1 12 -2.6', line, 2.2),
    laugh:
      path('M-14 -4 C-6 -1 6 -1 14 -4 C12 14 -12 14 -14 -4Z', '#a82a4c') +
      path('M-11 -2 C-4 0 4 0 11 -2 C10 3 -10 3 -11 -2Z', '#fff') +
      path('M-7 8 C-3 4 3 4 7 8 C3 11 -3 11 -7 8Z', '#ff8fa3'),
    calm: stroke('M-9 0 C-4 3.5 4 3.5 9.5 -1', line, 2.8) + stroke('M-4 8 H4', veil(line, 0.3), 2),
    wink: stroke('M-11 -1 C-4 6 6 5 12 -3', line, 3),
  };
  const lips = look.man ? '' : oval(0, 6, 6, 2.6, '#ff9fb455');
  return group(`translate(0 ${y})`, lips + shapes[look.mood ?? 'smile']);
}

/** Lies over the mouth while its owner speaks. */
export const openMouth = (look: Look) =>
  group(
    `translate(0 ${look.man ? 73 : 68})`,
    path('M-14.5 -6.5 C-6 -4 6 -4 14.5 -6.5 C13 16 -13 16 -14.5 -6.5Z', '#a82a4c') +
      path('M-11 -4.5 C-4 -3 4 -3 11 -4.5 C10 1 -10 1 -11 -4.5Z', '#fff') +
      oval(0, 7, 6.5, 3, '#ff8fa3'),
  );

/** One eye with its brow, for the right side of the picture; the other is its mirror image. */
export const eyeAt = { x: 31, y: 22 };
export const eyes = (look: Look, open = true) => {
  const lights = look.man
    ? circle(-4, -5, 3.4, '#fff') + circle(5, 6, 1.8, '#ffffffd9')
    : circle(-5, -4, 4.6, '#fff') + circle(6, 10, 2.6, '#ffffffe6') + circle(-6, 9, 1.5, '#ffffffb0');
  // Only the eye is mirrored. The lights stay outside that group, so in both eyes the big one sits
  // left of the centre, as if from one lamp.
  const at = (side: number, seen: boolean) =>
    group(`translate(${side * eyeAt.x} ${eyeAt.y})`, group(`scale(${side} 1)`, eye(look, seen)) + (seen ? lights : ''));
  // A wink closes just the eye on the right of the picture; `open` false closes both, whatever the
  // mood.
  return at(-1, open) + at(1, open && look.mood !== 'wink');
};

/**
 * Without its eyes, a face followed by `eyes(look, open)` gives the same picture, because the eyes
 * are the last layer.
 */
export function face(look: Look, open = true, withEyes = true) {
  const skin = skinOf(look);
  const shadow = mix(skin, '#e0607a', 0.3);
  const shape = look.man ? manFace : womanFace;
  // The ears come first so that the head hides their inner edges. The shadow under the hair
  // reaches out to x 90 and needs the clip to stay on the face.
  return (
    bothSides(
      path('M64 2 C78 -6 84 12 78 28 C74 38 66 38 62 32Z', skin) + stroke('M69 10 C75 8 76 18 71 26', shadow, 2),
    ) +
    path(shape, down(mix(skin, '#ffffff', 0.25), skin, mix(skin, '#ffb7a8', 0.18))) +
    clip(
      path(shape, '#000'),
      path(
        'M-90 -100 H90 V-8 C70 -34 40 -24 30 -14 C6 -30 -30 -26 -44 -12 C-60 -22 -76 -18 -90 0Z',
        veil(shadow, 0.45),
      ),
    ) +
    bothSides(oval(46, 50, 17, 10, radial('#ff7f9f8c', '#ff7f9f00'), look.man ? 'opacity=".5"' : '')) +
    (look.man
      ? stroke('M3 36 C5 43 6 46 3 49 C1 51 -2 51 -4 50', veil(mix(skin, '#9a3d3a', 0.6), 0.8), 2.2)
      : stroke('M1.5 48 C2.5 50 0.5 51.5 -2 51', veil(mix(skin, '#b0485a', 0.7), 0.9), 2.2) +
        circle(1, 43, 1.7, '#ffffffa6')) +
    mouth(look) +
    bothSides(
      group(`translate(${eyeAt.x} ${eyeAt.y})${look.frown ? ` rotate(${-look.frown} 0 -26)` : ''}`, brow(look)),
    ) +
    (withEyes ? eyes(look, open) : '')
  );
}

export const skinTone = skinOf;
