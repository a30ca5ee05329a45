import { Howl, Howler } from 'howler';
import { expect, test, vi } from 'vitest';
import { player } from '../../src/engine/testing';

/** A moment of silence as a WAV file. */
function silence(length: number) {
  const bytes = new Uint8Array(44 + length).fill(128, 44);
  const view = new DataView(bytes.buffer);
  bytes.set(new TextEncoder().encode('RIFF....WAVEfmt '));
  bytes.set(new TextEncoder().encode('data'), 36);
  for (const [at, value] of Object.entries({ 4: 36 + length, 16: 16, 20: 0x10001, 24: 8000, 28: 8000, 32: 0x80001 })) {
    view.setUint32(Number(at), value, true);
  }
  view.setUint32(40, length, true);
  return `data:audio/wav;base64,${btoa(String.fromCharCode(...bytes))}`;
}

test.skipIf(typeof document === 'undefined').each([
  [100, 1],
  [5000, 0],
])('an effect that is there after %i ms sounds %i times', async (wait, times) => {
  const play = vi.spyOn(Howl.prototype, 'play').mockReturnValue(1);
  const listen = vi.spyOn(Howl.prototype, 'once');
  const now = Date.now();
  const time = vi.spyOn(Date, 'now').mockReturnValue(now);
  player.play(silence(wait), 1, 1, true);
  time.mockReturnValue(now + wait);
  await new Promise(done => (listen.mock.contexts[0] as Howl).once('load', done));
  // Howler tells the latest listener first.
  await new Promise(next => setTimeout(next, 20));
  const { length } = play.mock.calls;
  vi.restoreAllMocks();
  expect(length).toBe(times);
});

test.skipIf(typeof document === 'undefined')('a phone that wants some taps before it sounds again gets them', () => {
  const resume = vi.fn(() => new Promise<void>(() => {})).mockRejectedValueOnce(new Error('Nobody has tapped'));
  // It hasn't fallen asleep yet.
  const context = { state: 'running', resume };
  Howler.ctx = context as unknown as AudioContext;
  const tap = () => dispatchEvent(new PointerEvent('pointerup'));
  player.sleep(false);
  context.state = 'interrupted';
  tap();
  tap();
  expect(resume).toHaveBeenCalledTimes(3);
  context.state = 'running';
  tap();
  context.state = 'suspended';
  tap();
  expect(resume).toHaveBeenCalledTimes(3);
});
