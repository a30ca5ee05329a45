/** A world in which the same steps give the same game, however fast the machine is. */
import { adapters, clock, memoryAdapters, stage } from '../../engine';
import { resetClock, testDate } from '../../engine/testing';
import { takeClock } from '../play';

/** Ten minutes pass frame by frame. */
const mostFrames = 18_000;

/** Ends when all files that were asked for have come. */
let deliveries: Promise<unknown> = Promise.resolve();

/** From now on time passes by the steps of a script, the date is the game's, and the device remembers nothing. */
export function holdWorld() {
  stage.paused = true;
  resetClock(testDate);
  takeClock({ breathe: filesCome, mostFrames });
  globalThis.Date = new Proxy(Date, {
    construct: (date, values) => Reflect.construct(date, values.length ? values : [clock.now]),
    get: (date, member) => (member === 'now' ? () => clock.now : Reflect.get(date, member)),
  });
  adapters.time = () => performance.now();
  forgetDevice();
  deliverInOrder();
  seedChance();
}

export function forgetDevice() {
  Object.defineProperty(adapters, 'store', { value: memoryAdapters().store });
}

export function seedChance() {
  let state = 20260101;
  Math.random = () => {
    state = (state * 48271) % 0x7fffffff;
    return state / 0x7fffffff;
  };
}

/** Waits for all files and fonts that are on their way. */
export async function filesCome() {
  for (let awaited = null; awaited !== deliveries; await awaited) awaited = deliveries;
  if (globalThis.document?.fonts.status === 'loading') await document.fonts.ready;
}

type Packed = { decode?(): Promise<unknown> } | null;

/** Decodes pictures as soon as their files come: if it happened later, the moment would depend on the machine. */
let unpack = (file: Packed): unknown => file?.decode?.().catch(() => null) ?? file;

/** For measuring memory: as for a player, pictures are decoded when the game wants them. The steps wait for that too. */
export function leavePicturesPacked() {
  unpack = file => {
    const decode = file?.decode;
    return decode ? { ...file, decode: () => inTurn(decode()) } : file;
  };
}

function inTurn<T>(coming: Promise<T>): Promise<T> {
  deliveries = Promise.allSettled([deliveries, coming]);
  return deliveries.then(() => coming);
}

export function deliverInOrder() {
  const { fetch } = adapters;
  adapters.fetch = (address, kind, done) => {
    const fetched = new Promise(take => fetch(address, kind, take, () => {})).then(data => unpack(data as Packed));
    deliveries = deliveries.then(() => fetched).then(done);
    return () => {};
  };
}
