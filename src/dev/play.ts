/** What a player does, in steps: look, wait, touch. Scenarios and previews are written in them. */
import { middleOf } from '../Common';
import { Button, clock, Label, Panel, Picture, pointer, RichText, type Sprite, set, stage, TextInput } from '../engine';
import { Global } from '../Modules/Common/Global';
import { config } from '../Modules/Config/ConfigManager';
import { AlertView } from '../Modules/TipAlert/View/AlertView';

/** The class of a screen, or of any other node. */
type Kind<T extends Sprite> = abstract new (...args: never[]) => T;
/** A whole text, or a pattern for a part of one. */
type Wording = string | RegExp;

const frameTime = 33;
/** Seconds for which a finger waits for a window to arrive or a cover to go. */
const fingerPatience = 5;

// Time

let ownsClock = false;
const pace = {
  /** Files and pictures arrive meanwhile. */
  breathe: (): Promise<unknown> => new Promise(next => setTimeout(next, ownsClock ? 0 : frameTime)),
  /** For one `pass`. */
  mostFrames: 600,
};

/** From now on the game's time passes in these steps only, as fast as it can. Without this they wait for the page. */
export function takeClock(ownPace?: Partial<typeof pace>) {
  ownsClock = true;
  set(pace, ownPace);
}

/** Lets the game go on until something is so, and returns it. `complaint` says what is wrong when it never is. */
export async function until<T>(
  isSo: () => T,
  seconds = 30,
  complaint = () => `Still not so: ${isSo}`,
): Promise<NonNullable<T>> {
  for (const end = clock.now + seconds * 1000; clock.now < end; await pace.breathe()) {
    const found = isSo();
    if (found) return found;
    // A browser draws when it has time.
    if (ownsClock) clock.step(frameTime, false);
  }
  throw new Error(`${complaint()} (after ${seconds} s)\nOn the screen: ${texts().slice(-40).join(' | ')}`);
}

/** Lets seconds of the game go by. A long while passes in long frames, so that a day takes no longer than a minute. */
export async function pass(seconds: number) {
  const end = clock.now + seconds * 1000;
  const step = Math.max(frameTime, Math.ceil((seconds * 1000) / pace.mostFrames));
  for (let frame = 0; clock.now < end; frame++) {
    clock.step(Math.min(step, end - clock.now), false);
    if (frame % 5 === 0) await pace.breathe();
  }
}

// Eyes

/** Every node that shows, in the order of drawing. */
export function shown(node: Sprite = stage): Sprite[] {
  return node.visible ? [node, ...node.$stacked.flatMap(child => shown(child))] : [];
}

/** What a node itself says; rich text without its markup. */
export function textOf(node: Sprite): string {
  if (node instanceof Button) return node.label;
  if (node instanceof RichText) return node.$items().reduce((all, item) => all + (item.text ?? ''), '');
  return node instanceof Label || node instanceof TextInput ? node.text : '';
}

/** Every text that shows, the labels of buttons too. */
export const texts = (node?: Sprite) => shown(node).map(textOf).filter(Boolean);

/** The topmost node of a class, or with a text. */
function find(wanted: Kind<Sprite> | Wording, within?: Sprite): Sprite | undefined {
  return shown(within).findLast(node => {
    if (typeof wanted === 'function') return node instanceof wanted;
    return typeof wanted === 'string' ? textOf(node) === wanted : wanted.test(textOf(node));
  });
}

const nameOf = (wanted: Kind<Sprite> | Wording) => (typeof wanted === 'function' ? wanted.name : `"${wanted}"`);

/** Waits for a screen or a text. */
export function see<T extends Sprite>(screen: Kind<T>): Promise<T>;
export function see(text: Wording, within?: Sprite): Promise<Sprite>;
export function see(wanted: Kind<Sprite> | Wording, within?: Sprite) {
  const complaint = () => `${nameOf(wanted)} doesn't show`;
  return until(() => find(wanted, within), undefined, complaint);
}

/** Waits until a screen or a text shows no more. */
export async function gone(wanted: Kind<Sprite> | Wording) {
  const complaint = () => `${nameOf(wanted)} still shows`;
  await until(() => !find(wanted), undefined, complaint);
}

// Fingers

/** A node and all that it lies in. */
const lineOf = (node: Sprite | null): Sprite[] => (node ? [node, ...lineOf(node.parent)] : []);

function describe(node: Sprite): string {
  const way = lineOf(node).map(one => one.name || one.constructor.name);
  return `${way.reverse().join('/')} ${texts(node)[0] ?? ''}`.trim();
}

/** Why a tap on the middle of a node would miss it; null when it wouldn't. */
function obstacle(node: Sprite): string | null {
  const order = shown();
  if (!order.includes(node)) return "it doesn't show";
  const { x, y } = middleOf(node);
  if (x < 0 || y < 0 || x > stage.width || y > stage.height) return 'it lies outside the stage';
  const taker = pointer.hit(x, y);
  if (taker === stage) return 'nothing takes the tap';
  if ('disabled' in taker && taker.disabled) return `${describe(taker)} is disabled`;
  if (lineOf(taker).includes(node)) return null;
  // A mere text or picture is touched for the sake of what lies beneath it.
  const isMere = !node.solid && !node.hasListener('click');
  return isMere && order.indexOf(taker) < order.indexOf(node) ? null : `${describe(taker)} takes the tap`;
}

/** Scrolls the panels around a node until it lies in their middle. */
function scrollTo(node: Sprite) {
  for (const panel of lineOf(node.parent)) {
    if (!(panel instanceof Panel)) continue;
    const { x, y } = panel.fromStage(middleOf(node));
    if (panel.hScrollBar) panel.hScrollBar.value += x - panel.width / 2;
    if (panel.vScrollBar) panel.vScrollBar.value += y - panel.height / 2;
  }
}

/** Taps as somebody who looks first: not as the second half of a double tap, nor on what has only just come there. */
export async function tap(findPlace: () => { x: number; y: number }) {
  const counts = () => {
    const { x, y } = findPlace();
    return pointer.wouldCount(x, y);
  };
  if (!counts()) await until(counts);
  const { x, y } = findPlace();
  pointer.down(x, y);
  pointer.up(x, y);
}

/** A finger on the middle of a node, or of the topmost text with these words. It fails when something else is hit. */
export async function touch(target: Sprite | Wording, within?: Sprite) {
  const node = typeof target === 'string' || target instanceof RegExp ? await see(target, within) : target;
  if (obstacle(node)) {
    scrollTo(node);
    const complaint = () => `${describe(node)} can't be touched: ${obstacle(node)}`;
    await until(() => !obstacle(node), fingerPatience, complaint);
  }
  await tap(() => middleOf(node));
}

/** A second tap, `after` ms after the last one and at the same place, on whatever lies there by now. */
export async function slip(after = 150) {
  await pass(after / 1000);
  pointer.down(pointer.x, pointer.y);
  pointer.up(pointer.x, pointer.y);
}

/** A finger that rests on the middle of a node, until the function that it returns lifts it. */
export function press(node: Sprite) {
  const { x, y } = middleOf(node);
  pointer.down(x, y);
  return () => pointer.up(x, y);
}

/** A finger near the edge of the screen, as closes tips and awards. */
export async function touchOutside() {
  await tap(() => ({ x: 10, y: stage.height / 2 }));
  await pass(0.1);
}

/** Touches the entry of a feature, on the HUD or in the city: `touchIcon(icons.Icon_Mail)`. */
export async function touchIcon(name: string) {
  await touch(await seeIcon(name));
}

export function seeIcon(name: string): Promise<Sprite> {
  const entry = config().GetConfigByIdAync('MainUI', name, 'OnlyName');
  if (!entry) throw new Error(`The table MainUI has no icon "${name}"`);
  const isIt = (node: Sprite) => (node instanceof Button || node instanceof Picture) && node.skin === entry.Icon;
  const complaint = () =>
    `The icon "${name}" doesn't show; it opens at level ${entry.OpenLev}, and the role has ${Global.level}`;
  return until(() => shown().findLast(isIt), undefined, complaint);
}

/** Whether the entry of a feature wears its red point. */
export async function hasRedPoint(name: string): Promise<boolean> {
  const { parent } = await seeIcon(name);
  // The HUD looks at them twice a second.
  await pass(0.6);
  return shown(parent).some(node => node.name === 'imgRedPoint' || node.name === 'red');
}

/** Waits for the alert that asks this, and touches the button with that label. */
export async function answerAlert(question: Wording, label = '确定') {
  const alert = await see(AlertView);
  await see(question, alert);
  await touch(label, alert);
}
