import { Howl, Howler } from 'howler';
import type { Playing } from './adapters';

/** Decoded sounds by address. Long ones are dropped when they end, since a decoded minute takes 20 MB. */
const howls = new Map<string, Howl>();
const longSeconds = 10;

export const player = {
  play(address: string, loops: number, volume: number): Playing {
    const howl = howls.get(address) ?? load(address);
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

  /** Silence while the game is in the background. Some phones sound again only after a tap. */
  sleep(asleep: boolean) {
    const context = Howler.ctx as AudioContext | null;
    if (asleep) void context?.suspend();
    else context?.resume().catch(() => addEventListener('pointerup', () => player.sleep(false), { once: true }));
  },
};

function load(address: string) {
  const format = /\.(\w+)(\?|$)/.exec(address)?.[1] ?? 'mp3';
  const howl = new Howl({ src: [address], format: [format] });
  howl.on('loaderror', () => howls.delete(address));
  howls.set(address, howl);
  return howl;
}
