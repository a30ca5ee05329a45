import { Howler } from 'howler';
import { expect, test, vi } from 'vitest';
import { player } from '../../src/engine/player';

test.skipIf(typeof document === 'undefined')('a phone that wants a tap before it sounds again gets it', async () => {
  const resume = vi.fn(async () => {}).mockRejectedValueOnce(new Error('Nobody has tapped'));
  Howler.ctx = { resume } as unknown as AudioContext;
  player.sleep(false);
  await vi.waitFor(() => {
    dispatchEvent(new PointerEvent('pointerup'));
    expect(resume).toHaveBeenCalledTimes(2);
  });
});
