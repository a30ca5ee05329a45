import { beforeEach, describe, expect, test } from 'vitest';
import { clock, Events, Sequence, Timers, Tween } from '../../src/engine';
import { arrive, catchErrors, resetClock, setDrawing } from '../../src/engine/testing';

let log: string[] = [];
const note = (text: string) => log.push(text);
const me = {};

beforeEach(() => {
  catchErrors();
  resetClock(1_000_000);
  log = [];
});

describe('a frame', () => {
  test('runs its parts in order, whatever throws or stops', () => {
    const fail = () => {
      note('fail');
      throw new Error('broken');
    };
    const stopped = () => note('stopped');
    const box = { x: 0 };
    setDrawing(() => note('draw'));
    clock.later(me, () => {
      note('later');
      clock.later(me, note, ['later still']);
    });
    clock.everyFrames(1, me, note, ['frame']);
    Tween.to(box, { x: 10 }, 100, { step: () => note('tween') });
    clock.every(20, me, fail);
    clock.after(30, me, () => {
      note('timer');
      clock.stop(me, stopped);
      clock.after(0, me, note, ['next frame']);
    });
    clock.after(30, me, stopped);
    arrive(() => note('arrival'));

    expect(() => clock.step()).toThrow('broken');
    expect(log).toEqual(['arrival', 'fail', 'timer', 'tween', 'frame', 'later', 'later still', 'draw']);
    log = [];
    // Ten minutes in the background: nothing is caught up.
    expect(() => clock.step(600_000)).toThrow('broken');
    expect(log).toEqual(['fail', 'next frame', 'tween', 'frame', 'draw']);
    setDrawing(null);
  });

  test('runs a later pair once, with its last arguments, and a pair that asks again in the next frame', () => {
    const draw = (what: string) => {
      note(what);
      if (what === 'new') clock.later(me, draw, ['again']);
    };
    clock.later(me, draw, ['old']);
    clock.later(me, note, ['other']);
    clock.later(me, draw, ['new']);
    clock.step();
    expect(log).toEqual(['new', 'other']);
    clock.step();
    expect(log).toEqual(['new', 'other', 'again']);
  });
});

test('timers: one pair, one entry of each kind; `another` stands beside', () => {
  const timer = new Timers();
  timer.every(100, me, note, ['every']);
  timer.after(50, me, note, ['replaced']);
  timer.after(50, me, note, ['after']);
  timer.another(60, me, note, ['another']);
  clock.run(210);
  expect(log).toEqual(['after', 'another', 'every', 'every']);
  clock.after(10, me, note, ['other timer']);
  timer.end();
  clock.run(200);
  expect(log.slice(4)).toEqual(['other timer']);
});

describe('tweens', () => {
  test('a younger one takes its properties over, the older one ends on time', () => {
    const box = { x: 0, y: 0, color: '#000000' };
    Tween.to(box, { x: 100, y: 100 }, 100, { done: () => note('older') });
    Tween.to(box, { x: -50 }, 100, { delay: 50, done: () => note('younger') });
    Tween.to(box, { color: '#ff8000' }, 100);
    clock.step(50);
    expect(box).toEqual({ x: 50, y: 50, color: '#804000' });
    clock.step(50);
    expect(box).toEqual({ x: 0, y: 100, color: '#ff8000' });
    expect(log).toEqual(['older']);
    clock.step(50);
    expect(box.x).toBe(-50);
    expect(log).toEqual(['older', 'younger']);
  });

  test('`from` jumps and returns; pausing keeps the rest; stopping skips `done`', () => {
    const box = { x: 5 };
    const tween = Tween.from(box, { x: 105 }, 100, { done: () => note('done') });
    expect(box.x).toBe(105);
    clock.step(50);
    tween.pause();
    clock.step(1000);
    expect(box.x).toBe(55);
    tween.resume();
    clock.step(25);
    expect(box.x).toBe(30);
    tween.complete();
    tween.complete();
    expect([box.x, log]).toEqual([5, ['done']]);
    tween.to(box, { x: 0 }, 10, { done: () => note('never') });
    Tween.stopAll(box);
    clock.step();
    expect([box.x, log]).toEqual([5, ['done']]);
  });

  test.each([0, Number.NaN])('a tween of %s ms is there with the next frame', ms => {
    const box = { x: 0 };
    Tween.to(box, { x: 9 }, ms, { done: () => note('done') });
    clock.step();
    expect([box.x, log]).toEqual([9, ['done']]);
  });

  test('a setter may stop or restart the tween that sets it', () => {
    const tween = new Tween();
    const box = {
      size: 0,
      set x(value: number) {
        if (value === 100) tween.to(box, { size: 5 }, 100);
        if (value < 0) tween.stop();
      },
    };
    tween.to(box, { x: 100 }, 100, { done: () => note('replaced') });
    clock.run(300);
    expect(box.size).toBe(5);
    tween.to(box, { x: -9 }, 100, { step: () => note('step'), done: () => note('stopped') });
    clock.run(300);
    expect(log).toEqual([]);
  });

  test('a sequence hands time on from step to step, and starts one pass a frame', () => {
    const box = { x: 0 };
    const path = new Sequence().to(box, { x: 10 }, 50).label('turn').to(box, { x: 0 }, 50);
    path.on('label', me, note);
    path.on('complete', me, note, ['pass']);
    path.play(true);
    clock.step(75);
    expect([box.x, log]).toEqual([5, ['turn']]);
    clock.step(100_000);
    expect(log).toEqual(['turn', 'pass']);
    clock.step(25);
    expect(box.x).toBe(5);
    path.destroy();
    clock.step(25);
    expect(box.x).toBe(5);
  });
});

test('events: one registration per pair; changes during a dispatch wait; arrays spread', () => {
  const bus = new (class extends Events {
    declare readonly $events: { a: []; b: unknown[] };
  })();
  const late = () => note('late');
  const last = () => note('last');
  bus.once('a', me, note, ['old']);
  bus.on('a', me, () => {
    bus.off('a', me, last).on('a', me, late);
    throw new Error('broken');
  });
  bus.on('a', me, last);
  bus.on('a', me, note, ['new']);
  bus.once('a', me, note, ['kept']);
  bus.event('a');
  expect(log).toEqual(['kept']);
  bus.event('a');
  expect(log).toEqual(['kept', 'kept', 'late']);
  expect(() => clock.step()).toThrow('broken');

  const got: any[] = [];
  bus.on('b', me, (...values: any[]) => got.push(values));
  for (const data of [undefined, 0, [1, 2], [[1, 2]]]) bus.event('b', data);
  expect(got).toEqual([[], [0], [1, 2], [[1, 2]]]);
});
