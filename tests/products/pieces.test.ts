/*
 * Tests the small animations of the yard one by one: a timed series of pieces, a player of
 * keyframes and the flight of rewards. The first two are driven by stepping the clock by hand, so
 * that positions and callbacks can be compared at exact milliseconds. The flight loads its real
 * file and runs in the game's own time.
 */
import { beforeAll, expect, test, vi } from 'vitest';
import { getInstance } from '../../src/Common';
import { Loader } from '../../src/Core/Loader/Loader';
import { clock, Label, Picture, Sprite } from '../../src/engine';
import { LineMoveAni } from '../../src/Modules/Products/Ani/LineMoveAni';
import { rewardFlyAni } from '../../src/Modules/Products/Ani/rewardFlyAni';
import { SeriesAniController } from '../../src/Modules/Products/Ani/SeriesAniController';
import { SimpleMaterialAni } from '../../src/Modules/Products/Ani/SimpleMaterialAni';
import { pass, startGame, until } from '../game';

beforeAll(startGame);

const steps = (...times: number[]) => {
  for (const ms of times) clock.step(ms, false);
};

/** A player whose file, of 24 frames a second, arrives when `arrive` is called. */
function playerOf(tracks: Record<string, Record<number, number>>) {
  const keyframes = Object.fromEntries(
    Object.entries(tracks).map(([name, keys]) => [
      name,
      Object.entries(keys).map(([index, value]) => ({ index: +index, value })),
    ]),
  );
  // Nothing is really loaded: the spy catches the callback that the player hands to load as its
  // third argument. The name is made from the tracks, so different tracks never share a file.
  const loader = getInstance(Loader);
  const load = vi.spyOn(loader, 'load').mockReturnThis();
  const node = new Picture();
  const player = new SimpleMaterialAni(node, JSON.stringify(tracks));
  const loaded = load.mock.calls[0][2] as () => void;
  load.mockRestore();
  const arrive = () => {
    // getRes is replaced only while the callback runs, so the player has to take its keyframes
    // within that call.
    const getRes = vi
      .spyOn(loader, 'getRes')
      .mockReturnValue({ animations: [{ frameRate: 24, nodes: [{ keyframes }] }] });
    loaded();
    getRes.mockRestore();
  };
  return { node, player, arrive, done: vi.fn() };
}

test('a timed series starts a piece after each interval, uses it again, and ends once', () => {
  const [make, done] = [vi.fn(() => new Sprite()), vi.fn()];
  const series = new SeriesAniController(LineMoveAni, make);
  series.play(3000, 1000, done, { x: 0, y: 0 }, { x: 10, y: 0 }, 400);
  // Each entry is the number of running pieces followed by the number of calls to done. Pieces
  // start at 1000, 2000 and 3000 ms and last 400, so none runs at 1500. At 3100 the series has
  // ended although its last piece is still on its way, and at 3600 that is gone too.
  const seen = [500, 500, 500, 500, 1000, 100, 500].map(ms => {
    steps(ms);
    return `${series.aniList.size}${done.mock.calls.length}`;
  });
  expect(seen).toEqual(['00', '10', '00', '10', '10', '11', '01']);
  expect(make).toHaveBeenCalledOnce();
});

test('keyframes wait for their file and their first frame, and never fade the picture', () => {
  const { node, player, arrive, done } = playerOf({
    x: { 0: 0, 5: 50, 12: 20 },
    y: { 12: 7, 24: 17 },
    alpha: { 0: 0 },
  });
  const overtaken = vi.fn();
  // Both calls come before the file. The second replaces the first, whose callback must never run.
  player.play(overtaken, '');
  player.play(done, '');
  arrive();
  // The steps add up to 208, 500, 750 and 1000 ms, which are frames 5, 12, 18 and 24. y holds its
  // first value, 7, until frame 12 and is halfway to 17 at frame 18. x has no keyframe after 12
  // and stays at 20.
  const seen = [208, 292, 250, 250].map(ms => {
    steps(ms);
    return [node.x, node.y, done.mock.calls.length];
  });
  expect(seen).toEqual([
    [50, 7, 0],
    [20, 7, 0],
    [20, 12, 0],
    [20, 17, 1],
  ]);
  expect([node.alpha, overtaken.mock.calls]).toEqual([1, []]);
});

test.each<[string, Parameters<typeof playerOf>[0]]>([
  ['first', { y: { 0: 5 }, x: { 0: 0, 24: 9 } }],
  ['last', { x: { 0: 0, 12: 9 }, y: { 24: 5 } }],
])('with a single keyframe that comes %s, the end still waits for all', (_, tracks) => {
  // In both cases the last keyframe is frame 24 or ends there, so done is due at 1000 ms and not
  // at 990. The further step of 100 shows that it isn't called again.
  const { player, arrive, done } = playerOf(tracks);
  arrive();
  player.play(done, '');
  steps(990);
  expect(done).not.toHaveBeenCalled();
  steps(10, 100);
  expect(done).toHaveBeenCalledOnce();
});

test('rewards leave their path for their goal; one that was stopped before its file came stays', async () => {
  const [flying, stopped, last] = [0, 1, 2].map(() => {
    const node = new Sprite();
    node.addChild(Object.assign(new Label(), { name: 'txt_num' }));
    const icon = node.addChild(Object.assign(new Picture(), { name: 'img_icon' }));
    const [fly, done] = [new rewardFlyAni(node), vi.fn()];
    fly.play(done, 300, -400);
    return { icon, fly, done };
  });
  // Stopped before its file has come, so the late arrival must neither move the icon nor call
  // done.
  stopped.fly.stop();
  await until(() => !flying.fly.checkIsPlay());
  await pass(0.5);
  const outcome = ({ icon, done }: typeof flying) => [icon.x, icon.y, icon.alpha, done.mock.calls.length];
  expect([flying, stopped, last].map(outcome)).toEqual([
    [300, -400, 0, 1],
    [0, 0, 1, 0],
    [300, -400, 0, 1],
  ]);
  // All three have let go of the file, the stopped one included.
  expect(getInstance(Loader).getUrlCounter('res/Ani/hd_feixinguiji1.ani')).toBe(0);
});
