/*
 * Assembles a whole person from a look and frames it as a full figure, a bust or a portrait.
 * `dress` fetches the outfit and joins sleeves and cuffs to the bare arms, `person` stacks body,
 * clothes, arms and head from back to front around x 0, and the exported framings scale that
 * stack, cut it where needed and pass it to `drawing`. The order of the strings is the only depth
 * there is, so moving a layer changes what covers what.
 */
import { circle, clip, type Drawing, down, drawing, group, icon, oval, path, rect, stroke } from '../drawing';
import { deep, shade } from '../palette';
import { bothSides } from '../shapes';
import { arm, buildOf, chest, ground, lowerArm, neck, poses, shorten, upperArm } from './body';
import { face, skinTone } from './face';
import { hairBack, hairFront } from './hair';
import type { Look } from './look';
import { outfits } from './outfits';

/** Where full figures stand; a bun needs some room above the head. */
export const canvas = { width: 480, height: 960, middle: 240, top: 22 };

/**
 * Drawn in the head's own coordinates and laid over the front hair. The type demands an entry for
 * each kind of extra that a look can name.
 */
const extras: Record<NonNullable<Look['extra']>, (look: Look) => string> = {
  glasses: () =>
    bothSides(
      `<rect x="11" y="2" width="38" height="33" rx="14" fill="#ffffff26" stroke="#5b4a72" stroke-width="3.4"/>${stroke('M49 12 L67 8', '#5b4a72', 3)}`,
    ) + stroke('M-11 14 C-5 10 5 10 11 14', '#5b4a72', 3),
  headphones: look =>
    stroke('M-80 6 C-92 -90 -52 -128 0 -128 C52 -128 92 -90 80 6', look.accent, 11) +
    stroke('M-76 -40 C-70 -96 -40 -122 0 -122', '#ffffff80', 3) +
    bothSides(rect(66, -8, 25, 52, down(shade(look.accent, 0.3), look.accent, deep(look.accent, 0.2)), 12)),
  flower: look =>
    group(
      'translate(54 -66) rotate(18)',
      [0, 72, 144, 216, 288]
        .map(
          a => `<ellipse cx="0" cy="-13" rx="9" ry="13" fill="${shade(look.accent, 0.35)}" transform="rotate(${a})"/>`,
        )
        .join('') + circle(0, 0, 6.5, '#ffe27a'),
    ),
  ribbon: look =>
    group(
      'translate(48 -78) rotate(24) scale(.9)',
      bothSides(
        path(
          'M2 0 C12 -22 38 -24 42 -10 C44 0 42 14 36 18 C20 20 8 12 2 0Z',
          down(shade(look.accent, 0.25), look.accent),
        ),
      ) + rect(-7, -8, 14, 16, shade(look.accent, 0.4), 6),
    ),
  earrings: look => bothSides(stroke('M73 36 V46', '#ffe08a', 2.5) + path('M73 46 l6 9 -6 11 -6 -11z', look.accent)),
  cap: look =>
    path(
      'M-80 -34 C-84 -106 -48 -134 0 -134 C48 -134 84 -106 80 -34 C40 -52 -40 -52 -80 -34Z',
      down(shade(look.accent, 0.2), look.accent),
    ) +
    path(
      'M-82 -32 C-50 -62 50 -62 82 -32 C92 -22 80 -14 66 -18 C30 -34 -30 -34 -66 -18 C-80 -14 -92 -22 -82 -32Z',
      deep(look.accent, 0.2),
    ) +
    circle(0, -88, 13, '#ffffffd9'),
  // Spans x -30 to 30 and y -150 to -90. If `ownIcons` lacks it, a placeholder remains that
  // `withIcons` has to fill.
  crown: () => icon('crown', -30, -150, 60),
};

/** What the head wears. */
export const headExtras = (look: Look) => (look.extra ? extras[look.extra](look) : '') + (look.props?.head ?? '');

/** The head with its hair, around (0, 0). */
export const headFront = (look: Look, open = true) =>
  face(look, open) + hairFront(look.hair, look.hairColor) + headExtras(look);

export const headAt = (look: Look, svg: string, tilted = true) => {
  const { head } = buildOf(look.man);
  const lean = { smile: 2, laugh: 3.5, calm: -1.5, wink: 4 }[look.mood ?? 'smile'];
  // The head leans around (0, 90), close to the chin, so the chin hardly leaves the neck. `person`
  // comes here twice, for the back hair and for the front, and both need the same lean to fit
  // together.
  return group(`translate(0 ${head.y}) rotate(${tilted ? lean : 0} 0 90) scale(${head.scale})`, svg);
};

export function dress(look: Look) {
  const skin = skinTone(look);
  const clothes = outfits[look.outfit]({ man: look.man, main: look.main, accent: look.accent, skin });
  // The shortened parts must follow the spread, or the long ones would win. `upper` needs no
  // shortening to meet them: y 500 stays in place, as 60 + 0.88 * 500 = 500.
  return {
    ...clothes,
    lower: shorten(clothes.lower),
    behind: clothes.behind && shorten(clothes.behind),
    skin,
    upperArm: upperArm(skin) + (clothes.sleeve ?? ''),
    lowerArm: lowerArm(skin) + (clothes.cuff ?? ''),
  };
}

function held({ man, pose, props }: Look) {
  const [x, y] = buildOf(man).shoulder;
  // The offset is where the waving hand ends up: turned by 42 degrees, the elbow lies at about
  // (75, 83) from the shoulder, and the lower arm, turned by 170 in all, leads back up to about
  // (95, -30). Change it along with `poses.wave`.
  return props?.held && pose === 'wave' ? group(`translate(${x + 94} ${y - 30})`, props.held) : '';
}

/** A person from head to foot, or only to the hips; x 0 is the middle. */
export function person(look: Look, whole = true) {
  const d = dress(look);
  const pose = poses[look.pose ?? 'relaxed'];
  // True for wave (170) and cheer (162); the other poses add up to 5 or less. A raised right arm
  // is drawn after the head, so it passes in front of hair and face, and after the held thing, so
  // the hand covers that.
  const raised = pose[0] + pose[1] > 100;
  const right = arm(look.man, pose, d.upperArm, d.lowerArm);
  // The left arm copies the pose only for cheer and carry, and hangs relaxed otherwise.
  const left = group(
    'scale(-1 1)',
    arm(look.man, look.pose === 'cheer' || look.pose === 'carry' ? pose : poses.relaxed, d.upperArm, d.lowerArm),
  );
  return (
    (look.props?.behind ?? '') +
    (whole ? (d.behind ?? '') : '') +
    headAt(look, hairBack(look.hair, look.hairColor)) +
    chest(look.man, d.skin) +
    (whole ? d.lower : '') +
    neck(look.man, d.skin) +
    d.upper +
    left +
    (raised ? '' : right) +
    (d.over ?? '') +
    (look.props?.body ?? '') +
    headAt(look, headFront(look)) +
    (raised ? held(look) + right : '')
  );
}

export const fullFigure = (look: Look, shadow = true): Drawing =>
  drawing(
    canvas.width,
    canvas.height,
    (shadow ? oval(canvas.middle, canvas.top + ground + 2, 96, 13, '#2a1a4f38') : '') +
      group(`translate(${canvas.middle} ${canvas.top})`, person(look)),
  );

/** From the waist up. */
export const bust = (look: Look, width = 360, height = 400, reach = 450): Drawing =>
  drawing(
    width,
    height,
    clip(
      rect(0, 0, width, height, '#000'),
      group(`translate(${width / 2} ${-height * 0.03}) scale(${height / reach})`, person(look, false)),
    ),
  );

/** A round or square portrait. */
export function head(look: Look, size = 128, back = ['#d9c8ff', '#ffd0e4']): Drawing {
  // Whatever the size, the frame shows y 24.5 to 269.5 of the person, which ends just below the
  // chin. The relaxed pose keeps a raised arm from crossing the face.
  const shape = rect(0, 0, size, size, '#000', size * 0.16);
  return drawing(
    size,
    size,
    clip(
      shape,
      rect(0, 0, size, size, down(...back)) +
        group(
          `translate(${size / 2} ${-size * 0.1}) scale(${size / 245})`,
          person({ ...look, pose: 'relaxed' }, false),
        ),
    ),
  );
}
