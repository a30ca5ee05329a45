import { Howl, Howler } from 'howler';
import type { Playing } from '../host/adapters';

/** Decoded sounds by address. Long ones are dropped when they end, since a decoded minute takes 20 MB. */
const howls = new Map<string, Howl>();
const longSeconds = 10;
/** In ms: an effect that is fetched for longer has missed its moment. */
const tooLate = 800;

export const player = {
  play(address: string, loops: number, volume: number, isEffect = false): Playing {
    const howl = howls.get(address) ?? load(address);
    if (isEffect && howl.state() !== 'loaded') {
      return playInTime(howl, volume, last => player.play(address, loops, last));
    }
    const id = howl.play();
    let left = loops;
    const ended = () => {
      howl.off('end', onEnd, id);
      if (howl.state() === 'loaded' && (howl.duration() <= longSeconds || howl.playing())) return;
      howls.delete(address);
      howl.unload();
    };
    const onEnd = () => {
      if (--left === 1) howl.loop(false, id);
      if (left === 0) ended();
    };
    howl.volume(volume, id);
    howl.loop(loops !== 1, id);
    howl.on('end', onEnd, id);
    return {
      stop() {
        howl.stop(id);
        ended();
      },
      get volume() {
        return volume;
      },
      set volume(value) {
        volume = value;
        howl.volume(value, id);
      },
    };
  },

  /** Silence while the game is in the background. */
  sleep(asleep: boolean) {
    const context = Howler.ctx as AudioContext | null;
    if (asleep) void context?.suspend();
    else if (context) wake(context);
  },
};

/** Some phones sound again only after a tap, and after a call not always after the first. */
function wake(context: AudioContext) {
  context.resume().catch(() => {});
  addEventListener('pointerup', () => context.state === 'running' || wake(context), { once: true });
}

/** Plays an effect when it is there, unless that is too late. */
function playInTime(howl: Howl, volume: number, play: (volume: number) => Playing): Playing {
  const asked = Date.now();
  const start = () => {
    if (Date.now() - asked < tooLate) effect.stop = play(effect.volume).stop;
  };
  const effect: Playing = { volume, stop: () => howl.off('load', start) };
  howl.once('load', start);
  return effect;
}

function load(address: string) {
  const format = /\.(\w+)(\?|$)/.exec(address)?.[1] ?? 'mp3';
  const howl = new Howl({ src: [address], format: [format] });
  howl.on('loaderror', () => howls.delete(address));
  howls.set(address, howl);
  return howl;
}
