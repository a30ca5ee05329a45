/** Listens to the game and looks at the screen, for all that a player should never meet. */
import { readFileSync } from 'node:fs';
import { Session } from '../../server/Session';
import { scenes } from '../../src/Core/Scene/SceneManager';
import { views } from '../../src/Core/View/UIManager';
import { textOf } from '../../src/dev/play';
import { clock, files, Label, Picture, RichText, SkeletonPlayer, type Sprite, TextInput } from '../../src/engine';
import { Global } from '../../src/Modules/Common/Global';
import { GuideManager } from '../../src/Modules/Guide/GuideManager';
import type { GuideTrigger } from '../../src/Modules/Guide/GuideTrigger';
import { NetManager } from '../../src/Modules/Net/NetManager';
import { type BaseToSC, m_client_enter_game_toc } from '../../src/Modules/Net/Proto';
import { PackageManager } from '../../src/Modules/Package/PackageManager';
import { Tips } from '../../src/Modules/TipAlert/Tips';
import { WebCastActivityManager } from '../../src/Modules/WebCastActivity/WebCastActivityManager';
import { tables } from '../../tables';
import { job } from './chance';
import { framesOf, note, noteError, seen, state } from './diary';
import { classOf, forDevelopers, pathOf, screenOf, visible } from './eyes';

const stackHere = () => framesOf(new Error()).slice(2).join('\n');

// The log

/** Lines that tell of the player's own mischief. */
const ofCutLinks = /^DoReconnect/;
/** Of too many pieces the server takes the plainest, also between a tap and its request. */
const ofFullBags = /^设备不存在/;
const ofFailedFiles = /loadError|加载失败|not found|has not loaded|has no animation/;

function hearWarning(...values: unknown[]) {
  const error = values.find(value => value instanceof Error);
  if (error) return noteError(error);
  const words = values.filter(value => typeof value === 'string' || typeof value === 'number');
  const text = words.join(' ').replace(/^\(\S*?:\d+:\d+\)?/, '');
  const stack = stackHere();
  // A command for developers may name anything.
  if (/\bexcute\b/.test(stack)) return;
  if (ofCutLinks.test(text) || ofFullBags.test(text) || (state.filesFailed && ofFailedFiles.test(text))) return;
  const [, reply] = /消息未注册回调：(\w+)/.exec(text) ?? [];
  if (reply && !job.wanted.includes(reply)) seen.unheard.add(reply);
  else note('warning', text, text.slice(0, 200), stack);
}

export function watchConsole() {
  Error.stackTraceLimit = 16;
  console.log = console.info = console.debug = () => {};
  console.warn = console.error = hearWarning;
  process.on('uncaughtException', noteError).on('unhandledRejection', noteError);
}

// Texts

const broken = /undefined|NaN|\bnull\b|\[object|Infinity|\{\d+\}|%[sd]\b|\$\{/;
const rawMarkup = /<\/?(font|span|br|img|a)\b[^>]*>|&(nbsp|lt|gt|amp|quot);/;
const typedMarkup = /<[^>]*=\s*"?wild/;

/** What the player typed may come back, also cut short. */
function withoutTyped(text: string): string {
  let rest = text;
  for (const typed of state.typed) {
    for (let length = Math.min(typed.length, 30); length > 1; length--) {
      rest = rest.replaceAll(typed.slice(0, length), '');
    }
  }
  return rest;
}

function checkText(text: string, where: () => string, pattern = broken) {
  const word = pattern.test(text) && pattern.exec(withoutTyped(text))?.[0];
  if (word) note('text', `${word} in ${where()}`, `${where()} shows "${text.slice(0, 80)}"`);
}

function noteLack(goods: number) {
  state.lacking = { goods, tapped: state.key };
}

function hearTip(text: unknown) {
  if (text === '功能暂未开放') seen.closed.add(state.key);
  if (String(text).includes('不足')) noteLack(state.counted);
  if (String(text ?? '').trim()) checkText(String(text), () => 'a tip');
  else note('text', `empty tip after ${state.key}`, `a tip shows ${JSON.stringify(text)}`, stackHere());
}

// One role after another

/** One stay of a role in the game: its names, and every text that the server told it. */
const newStay = (role: number) => ({
  role,
  calmSince: clock.frame,
  names: new Set<string>(),
  heard: new Set<string>(),
});
type Stay = ReturnType<typeof newStay>;

let stay = newStay(0);
const earlier: Stay[] = [];
/** In which stay a text was written last. */
const written = new WeakMap<Sprite, Stay>();
const gameWords = JSON.stringify(tables) + readFileSync(job.wordsFile, 'utf8');
const triedNames = new Set<string>();
/** Nodes that seem to show a former role, by the frame in which that was first seen. */
const doubted = new WeakMap<Sprite, number>();

function collectTexts(value: unknown) {
  if (typeof value === 'string' && value.length > 1) stay.heard.add(value);
  if (value && typeof value === 'object' && !ArrayBuffer.isView(value)) Object.values(value).forEach(collectTexts);
}

function hearReply(toc: BaseToSC) {
  if (toc instanceof m_client_enter_game_toc && toc.succ) {
    if (stay.role) earlier.push(stay);
    stay = newStay(toc.role_id);
    triedNames.clear();
    Object.assign(state, { inGame: true, changedAt: clock.frame, entries: state.entries + 1 });
  }
  collectTexts(toc);
}

/** Only a name that no text of the game holds by chance can give a role away. */
function learnName(name: string) {
  if (triedNames.has(name)) return;
  triedNames.add(name);
  if (/^\p{Script=Han}{2,}\d*$/u.test(name) && !gameWords.includes(name)) stay.names.add(name);
}

function checkFormerRole(node: Sprite, text: string) {
  const isForeign = (word: string) => text.includes(word) && ![...stay.heard].some(own => own.includes(word));
  const writer = written.get(node);
  const isLeftOver = writer && writer.role !== stay.role && (/[1-9]/.test(text) || [...writer.heard].some(isForeign));
  const isForeigner = isLeftOver || earlier.some(({ role, names }) => role !== stay.role && [...names].some(isForeign));
  // A list that has just been filled draws its cells in the next frame.
  if (!isForeigner) doubted.delete(node);
  else if ((doubted.get(node) ?? clock.frame) === clock.frame) doubted.set(node, clock.frame);
  else {
    note('former role', pathOf(node), `${pathOf(node)} shows "${text.slice(0, 60)}", which belongs to a role before`);
  }
}

/** Runs `before` ahead of a method or setter. Fails when there is none, so that no check goes blind unnoticed. */
function listenIn<Owner extends object>(owner: Owner, name: string, before: (this: Owner, ...values: never[]) => void) {
  const old = Object.getOwnPropertyDescriptor(owner, name);
  const part = old?.set ? 'set' : 'value';
  if (typeof old?.[part] !== 'function') throw new Error(`The wild player can't watch "${name}" any more`);
  Object.defineProperty(owner, name, {
    ...old,
    [part](this: Owner, ...values: never[]) {
      before.apply(this, values);
      return old[part].apply(this, values);
    },
  });
}

/** The viewers that a room makes up are named from the same table as new roles. */
function hearMadeUpNames() {
  const shows = WebCastActivityManager.prototype;
  const { OnRandomName } = shows;
  shows.OnRandomName = function (sex) {
    const name = OnRandomName.call(this, sex);
    stay.heard.add(name);
    return name;
  };
}

export function watchGame() {
  hearMadeUpNames();
  listenIn(NetManager.prototype, 'SendTos', (tos: BaseToSC) => seen.requests.add(tos.constructor.name));
  listenIn(NetManager.prototype, 'OnTocReturn', hearReply);
  listenIn(NetManager.prototype, 'CleanData', () => Object.assign(state, { inGame: false, changedAt: clock.frame }));
  listenIn(Tips, 'ShowTip', hearTip);
  listenIn(PackageManager.prototype, 'GetPackGoodsByTypeId', (counted: number) => Object.assign(state, { counted }));
  listenIn(PackageManager.prototype, 'ShowGoodsFromTip', noteLack);
  listenIn(Session.prototype, 'send', function (frame: Uint8Array) {
    state.echo = () => this.send(frame);
  });
  listenIn(GuideManager.prototype, 'startGuide', ({ id }: GuideTrigger) => seen.lessons.add(String(id)));
  function write(this: Sprite) {
    if (state.inGame) written.set(this, stay);
    else written.delete(this);
  }
  listenIn(Label.prototype, 'text', write);
  listenIn(RichText.prototype, 'innerHTML', write);
  // The rows of a busy list change their pictures all the time.
  listenIn(Picture.prototype, 'skin', function (path: string) {
    if (path !== this.skin) missing.delete(this);
  });
  files.on('error', state, (url: string) => state.filesFailed || note('file', url, `${url} can't be loaded`));
}

// The screen

const missing = new WeakMap<Sprite, { path: string; time: number; frame: number }>();

function awaitedBy(node: Sprite): string | null {
  if (node instanceof Picture && !node.texture) return node.skin;
  return node instanceof SkeletonPlayer && !node.ready ? node.url : null;
}

function checkPicture(node: Sprite, isLoading: boolean) {
  const path = awaitedBy(node);
  const since = missing.get(node);
  if (!path || isLoading || state.filesFailed) missing.delete(node);
  else if (since?.path !== path) missing.set(node, { path, time: clock.now, frame: clock.frame });
  else if (clock.now - since.time > 500 && clock.frame - since.frame > 10) {
    note('picture', `${path} in ${screenOf(node)}`, `${pathOf(node)} stays without "${path}"`);
  }
}

function checkPlace(node: Sprite) {
  const { x, y, scaleX, scaleY, alpha } = node;
  if (Number.isFinite(x + y + scaleX + scaleY + alpha)) return;
  note('place', pathOf(node), `${pathOf(node)} lies at ${x}, ${y}, scale ${scaleX}, alpha ${alpha}`);
}

function checkWords(node: Sprite, mayTellOfOthers: boolean) {
  const where = () => pathOf(node);
  if (node instanceof RichText && typedMarkup.test(node.innerHTML)) {
    note('text', `typed markup in ${where()}`, `${where()} obeys typed markup: ${node.innerHTML.slice(0, 80)}`);
  }
  const text = textOf(node);
  if (!text) return;
  // Without a screen nobody else would lay the text out.
  void (node as Label).$lines;
  if (node instanceof TextInput || forDevelopers.test(screenOf(node))) return;
  checkText(text, where);
  if (node instanceof Label) checkText(text, where, rawMarkup);
  if (!mayTellOfOthers) checkFormerRole(node, text);
}

const classesMet = new Set<unknown>();

/** A screen shows the classes that it is made from, too. */
function noteClasses(one: object | null) {
  if (!one || classesMet.has(one.constructor)) return;
  classesMet.add(one.constructor);
  seen.classes.add(classOf(one));
  if (!state.usedDeveloperPanel && !forDevelopers.test(classOf(one))) seen.classesWithoutCommands.add(classOf(one));
  noteClasses(Object.getPrototypeOf(one.constructor.prototype));
}

/** The frame in which the player was last seen somewhere. */
let somewhere = 0;

/** A player in the game is on a full screen, in the city, or on the way there. */
function checkGround(isSure: boolean) {
  const { curView, loadingView } = views();
  if (!isSure || curView?.visible || scenes().curScene?.visible || loadingView) somewhere = clock.frame;
  else if (clock.frame - somewhere > 90) note('place', 'nowhere', `neither a screen nor the city shows: ${state.key}`);
}

/** Looks at all that shows. `isCalm`: replies and files come at once. */
export function inspect(isLoading: boolean, isCalm: boolean) {
  const isIn = state.inGame && Global.role_id === stay.role;
  if (isIn) learnName(Global.role_name);
  if (!isIn || !isCalm) stay.calmSince = clock.frame;
  checkGround(isIn && isCalm && !isLoading);
  const mayTellOfOthers = !earlier.length || clock.frame - stay.calmSince <= 90;
  for (const node of visible()) {
    noteClasses(node);
    checkPlace(node);
    checkPicture(node, isLoading);
    checkWords(node, mayTellOfOthers);
  }
}
