/** The flaws of a screen that a program can see. */
import { LayerManager } from '../../Core/Layer/LayerManager';
import { BaseView } from '../../Core/View/BaseView';
import {
  Box,
  Button,
  Picture,
  pointer,
  Rect,
  SkeletonPlayer,
  type Sprite,
  stage,
  TextInput,
  TextSprite,
} from '../../engine';
import { areaOf, type Letter, lettersOf, photographGround, type Seen, seenNodes, wordsOf } from '../../engine/testing';
import { pass } from '../play';
import { contrastOf, Ink } from './ink';

/** In design units. */
const leastButton = 44;
/** The part of a letter that may be lost or shared unnoticed: its box is larger than its strokes. */
const slack = 0.25;
/** Of the contrast between a text and its ground, from 1 to 21. What is switched off may be paler. */
const leastContrast = { usual: 2, pale: 1.3 };
const slips = /undefined|NaN|\bnull\b|Infinity|\[object |\{\d+\}|%[sd]\b|<\/?(font|br|img|span)\b|&(nbsp|lt|gt|amp);/;

interface Flaw {
  /** The nodes concerned; the first one has the flaw. While one of them moves, it doesn't count. */
  of: Seen[];
  says: string;
}

interface Text extends Seen {
  /** Those that aren't scrolled out of sight. */
  letters: Letter[];
  all: Letter[];
}

/** Names the flaws of what shows now, of which `photo` has just been taken. A moment of game time passes. */
export async function findFlaws(photo: ImageData): Promise<string[]> {
  const ink = new Ink(photo, photographGround());
  const front = inPlay();
  const texts = front.flatMap(textOf);
  const always = slipsOnScreen();
  const atRest = [
    ...texts.flatMap(text => flaw([text], misplaced(text) ?? muddy(text) ?? illegible(text, ink, front))),
    ...collisions(texts, front),
    ...front.filter(isButton).flatMap(button => flaw([button], tooSmall(button) ?? covered(button))),
  ];
  await pass(0.1);
  const later = new Map(seenNodes().map(seen => [seen.node, seen]));
  const rests = (seen: Seen) => poseOf(seen) === poseOf(later.get(seen.node));
  return [...new Set([...always, ...atRest.filter(({ of }) => of.every(rests)).map(tell)])];
}

/** The flaws that need no picture and no true fonts. `npm test -- previews` refuses them too. */
export function slipsOnScreen(): string[] {
  const slipsOf = (seen: Seen) => flaw([seen], slip(seen) ?? missingPicture(seen));
  return inPlay().flatMap(slipsOf).map(tell);
}

const tell = ({ of, says }: Flaw) => `${describe(of[0])} ${says}`;
const flaw = (of: Seen[], says: string | null): Flaw[] => (says ? [{ of, says }] : []);
const poseOf = (seen?: Seen) => seen && `${seen.area.x} ${seen.area.y} ${seen.area.height} ${seen.alpha}`;

// What counts

/** What lies beneath a dialog is out of play. */
function inPlay(): Seen[] {
  const all = seenNodes();
  const fillsStage = ({ area }: Seen) => shareIn(wholeStage(), area) > 0.95;
  const takesTaps = ({ node, path }: Seen) =>
    (node.solid || node.hasListener('click')) && !node.mouseThrough && path.every(one => one.mouseEnabled);
  const cover = all.findLastIndex(seen => fillsStage(seen) && takesTaps(seen));
  return all.slice(Math.max(0, cover)).filter(({ alpha }) => alpha > 0.05);
}

function textOf(seen: Seen): Text[] {
  if (!(seen.node instanceof TextSprite)) return [];
  const all = lettersOf(seen.node).filter(({ area }) => area.width > 1 && area.height > 1);
  const letters = all.filter(({ area }) => seen.frames.every(frame => shareIn(area, frame.area) > 1 - slack));
  return all.length ? [{ ...seen, letters, all }] : [];
}

const isMeant = ({ path }: Pick<Seen, 'path'>) => path.some(node => node.overlaps);

/** Tips and notices float over screens, and the bars of the main UI over the scene. */
function floatsOver(upper: Sprite[], lower: Sprite[]): boolean {
  const [[, layer, view], [, lowerLayer, lowerView]] = [upper, lower];
  if (view === lowerView) return false;
  return lowerLayer === LayerManager.Scene || stage.getChildIndex(layer) >= stage.getChildIndex(LayerManager.UIPop);
}

// Texts

function slip({ node }: Seen): string | null {
  const [found] = (node instanceof TextSprite && slips.exec(wordsOf(node))) || [];
  return found ? `shows "${found}"` : null;
}

function misplaced(text: Text): string | null {
  if (isMeant(text)) return null;
  let { all } = text;
  for (const frame of text.frames.toReversed()) {
    const inSight = all.filter(({ area }) => shareIn(area, frame.area) > 0);
    // What lies wholly outside may be meant to come into view later.
    if (!inSight.length) return null;
    const isCut = ({ area }: Letter) =>
      (!frame.scrollsX && shareX(area, frame.area) < 1 - slack) ||
      (!frame.scrollsY && shareY(area, frame.area) < 1 - slack);
    if (all.some(isCut)) return `is cut off by ${nameOf(frame.node)}`;
    all = inSight;
  }
  const shares = text.letters.map(({ area }) => shareIn(area, wholeStage()));
  if (shares.some(share => share < 1 - slack)) return 'leaves the stage';
  return outgrowsBox(text);
}

function outgrowsBox({ node, area, all }: Text): string | null {
  if (node instanceof TextInput) return null;
  if (all.some(letter => shareX(letter.area, area) < 0.5))
    return `is too long for its width of ${Math.round(node.width)}`;
  const hasLines = all.some(letter => letter.area.y > all[0].area.bottom - 1);
  const isTooHigh = hasLines && node.height > 0 && all.some(letter => shareY(letter.area, area) < 0.5);
  return isTooHigh && !node.clip ? `has too many lines for its height of ${Math.round(node.height)}` : null;
}

/** A rim of the text's own colour only makes it bolder. */
function muddy({ letters }: Text): string | null {
  const isMud = ({ style: { color, stroke, strokeColor } }: Letter) =>
    stroke >= 2 && color !== strokeColor && contrastOf(color, strokeColor) < leastContrast.usual;
  const style = letters.find(isMud)?.style;
  return style ? `doesn't stand out from its rim: ${style.color} in ${style.strokeColor}` : null;
}

function illegible(text: Text, ink: Ink, front: Seen[]): string | null {
  const above = front.slice(front.findIndex(({ node }) => node === text.node) + 1);
  // The animation of a gift passes over everything.
  if (above.some(({ node, path }) => node instanceof SkeletonPlayer && path.includes(LayerManager.UIWebCast)))
    return null;
  const floating = above.filter(({ node, path }) => node instanceof Picture && floatsOver(path, text.path));
  const letters = text.letters.filter(
    ({ text, area }) =>
      /[\p{L}\p{N}]/u.test(text) && shareIn(area, wholeStage()) > 0.5 && !floating.some(one => shareIn(area, one.area)),
  );
  if (!letters.length) return null;
  const pictures = above.filter(({ node }) => node instanceof Picture);
  const coverOf = ({ area }: Letter) => pictures.findLast(one => shareIn(area, shownPart(one)) > 0.5);
  const isPale = text.node instanceof TextInput ? !text.node.text : text.path.some(node => node.gray);
  const least = isPale ? leastContrast.pale : leastContrast.usual;
  const faint = letters.filter(({ area }) => ink.contrast(area) < least);
  const [open, hidden] = [faint.filter(letter => !coverOf(letter)), faint.filter(coverOf)];
  const count = (some: Letter[], { style }: Letter) => some.filter(one => one.style.color === style.color).length;
  const weak = open.find(letter => count(open, letter) > count(letters, letter) / 3);
  if (weak) {
    const contrast = ink.contrast(weak.area).toFixed(1);
    return `doesn't stand out from its ground: ${weak.style.color} has a contrast of ${contrast}, and needs ${least}`;
  }
  // What is covered or dimmed as a whole is so on purpose.
  const cover = hidden.length && !letters.every(coverOf) && coverOf(hidden[0]);
  return cover && !isMeant(text) && !isMeant(cover) ? `is partly covered by ${describe(cover)}` : null;
}

function collisions(texts: Text[], front: Seen[]): Flaw[] {
  const written = texts.filter(text => !isMeant(text));
  return written.flatMap((upper, i) =>
    written
      .slice(0, i)
      .filter(lower => runsOver(upper, lower, front))
      .flatMap(lower => flaw([upper, lower], `runs over ${describe(lower)}`)),
  );
}

function runsOver(upper: Text, lower: Text, front: Seen[]): boolean {
  const meets = (a: Letter, b: Letter) => Math.max(shareIn(a.area, b.area), shareIn(b.area, a.area)) > slack;
  const met = lower.letters.filter(a => upper.letters.some(b => meets(a, b)));
  if (!met.length || floatsOver(upper.path, lower.path)) return false;
  // The same words twice are a shadow or a rim.
  if (wordsIn(upper) === wordsIn(lower) && shareIn(upper.all[0].area, lower.all[0].area) > 0.6) return false;
  // A text with a ground of its own, such as a stamp, hides the other one.
  const [from, to] = [lower, upper].map(text => front.findIndex(({ node }) => node === text.node));
  const grounds = front.slice(from, to).filter(({ node }) => node instanceof Picture);
  return !grounds.some(ground => upper.letters.every(({ area }) => shareIn(area, shownPart(ground)) > 1 - slack));
}

// Pictures

function missingPicture({ node }: Seen): string | null {
  return node instanceof Picture && node.skin && !node.texture ? `lacks its picture "${node.skin}"` : null;
}

// Buttons

function isButton(seen: Seen): boolean {
  const { node, path } = seen;
  const isLive = path.every(one => one.mouseEnabled && !(one instanceof Box && one.disabled));
  // Screens, masks and lists listen too, with other things on top of them.
  const isSmall = shareIn(wholeStage(), seen.area) < 0.05 && seen.area.width > 0;
  return isLive && (node instanceof Button || (node.hasListener('click') && isSmall));
}

const touchArea = ({ node, area }: Seen) => (node.hitArea ? areaOf(node, node.hitArea) : area);

function tooSmall(button: Seen): string | null {
  const [width, height] = [touchArea(button).width, touchArea(button).height].map(Math.round);
  return Math.min(width, height) < leastButton ? `is ${width} × ${height}, and a finger needs ${leastButton}` : null;
}

function covered(button: Seen): string | null {
  const area = touchArea(button);
  const [x, y] = [area.x + area.width / 2, area.y + area.height / 2];
  if (isMeant(button) || button.frames.some(frame => !frame.area.contains(x, y))) return null;
  if (!wholeStage().contains(x, y)) return 'lies outside the stage';
  const path = pathOf(pointer.hit(x, y));
  if (path.includes(button.node) || floatsOver(path, button.path) || isMeant({ path })) return null;
  // Figures and other things that answer a tap may stand in a crowd.
  const takerAnswers = path.findLast(node => node.hasListener('click'));
  if (!(button.node instanceof Button) && takerAnswers && !button.path.includes(takerAnswers)) return null;
  return `is covered: a tap on it goes to ${describe({ path })}`;
}

// Areas

const wholeStage = () => new Rect(0, 0, stage.width, stage.height);
const shareX = (part: Rect, whole: Rect) =>
  Math.max(0, Math.min(part.right, whole.right) - Math.max(part.x, whole.x)) / (part.width || 1);
const shareY = (part: Rect, whole: Rect) =>
  Math.max(0, Math.min(part.bottom, whole.bottom) - Math.max(part.y, whole.y)) / (part.height || 1);
/** How much of an area lies within another, 0 to 1. */
const shareIn = (part: Rect, whole: Rect) => shareX(part, whole) * shareY(part, whole);

function shownPart({ area, frames }: Seen): Rect {
  const areas = [area, ...frames.map(frame => frame.area)];
  const [x, y] = [Math.max(...areas.map(one => one.x)), Math.max(...areas.map(one => one.y))];
  return new Rect(x, y, Math.min(...areas.map(one => one.right)) - x, Math.min(...areas.map(one => one.bottom)) - y);
}

// Words

const pathOf = (node: Sprite | null): Sprite[] => (node ? [...pathOf(node.parent), node] : []);
const nameOf = (node: Sprite) => (node instanceof BaseView ? '' : node.name) || node.constructor.name;
const wordsIn = ({ all }: Text) => all.map(({ text }) => text).join('');

/** 'MailView/list/title "你好"': the innermost screen, the named nodes in it, and what the node says or shows. */
function describe({ path }: Pick<Seen, 'path'>): string {
  const node = path[path.length - 1];
  const way = path.slice(
    Math.max(
      0,
      path.findLastIndex(one => one instanceof BaseView),
    ),
  );
  const names = way.filter((one, i) => !i || one.name || one === node).map(nameOf);
  const words = node instanceof TextSprite ? wordsOf(node) : node instanceof Button ? node.label : '';
  const shows = words.slice(0, 24) || (node instanceof Picture || node instanceof Button ? node.skin : '');
  return shows ? `${names.join('/')} "${shows}"` : names.join('/');
}
