import { afterEach, expect, test, vi } from 'vitest';
import { random, times } from '../../art/drawing';
import { views } from '../../src/Core/View/UIManager';
import { openHall } from '../../src/dev/bossBallroom';
import { admit, bosses, guest, ownRole } from '../../src/dev/bossBanquet';
import { playFreeFight } from '../../src/dev/bossFreeFight';
import { cruise, putToSea } from '../../src/dev/paradiseLand';
import { pointer, type Sprite } from '../../src/engine';
import { timerCallers } from '../../src/engine/testing';
import { PopBossTeamMenu } from '../../src/Modules/Boss/View/PopBossTeamMenu';
import { AlertView } from '../../src/Modules/TipAlert/View/AlertView';
import { AlertVipView } from '../../src/Modules/TipAlert/View/AlertVipView';
import { enterAsSample } from '../entry';
import { pass, texts } from '../game';

afterEach(() => vi.restoreAllMocks());

async function busySea() {
  const scene = await putToSea();
  cruise(scene);
  return scene;
}

function busyHall() {
  admit(101, [ownRole(), ...times(9, n => guest(n, { beauty_id: n % 3 }))], bosses().slice(0, 5));
  return openHall();
}

function stateOf(scene: Sprite) {
  const state: unknown[] = [];
  scene.forEachChildren(({ x, y, visible, text, isPlaying }: Sprite & { text?: string; isPlaying?: boolean }) =>
    state.push([x, y, visible, text, isPlaying]),
  );
  return state;
}

test.each([
  ['the sea', busySea, playFreeFight],
  ['the free fight', playFreeFight, busySea],
  ['the hall', busyHall, playFreeFight],
])('%s takes taps by chance, and stands still however it is closed', async (name, open, cover) => {
  const next = random(name);
  await enterAsSample();
  const errors = vi.spyOn(console, 'error');

  for (let visit = 0; visit < 12; visit++) {
    const scene = await open();
    for (let taps = next() * 30; taps > 1; taps--) {
      const [x, y] = [next() * 720, 90 + next() * 1000];
      pointer.down(x, y);
      pointer.up(x, y);
      await pass(next());
      expect(texts().filter(text => /undefined|NaN|null/.test(text))).toEqual([]);
      views().closeAllPopViews();
      for (const dialog of [AlertView, AlertVipView, PopBossTeamMenu]) views().closeView2(dialog);
    }
    if (visit % 3 === 1) await cover();
    if (visit % 3 < 2) scene.close();
    views().closeAllViews();
    await pass(0.1);
    const state = stateOf(scene);
    await pass(8);
    expect(stateOf(scene)).toEqual(state);
    const parts = new Set(Object.values(scene));
    scene.forEachChildren(node => parts.add(node));
    expect(timerCallers().filter(caller => parts.has(caller))).toEqual([]);
  }
  expect(errors).not.toHaveBeenCalled();
});
