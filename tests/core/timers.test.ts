import { beforeEach, expect, test, vi } from 'vitest';
import { Debug, getInstance, Singleton } from '../../src/Common';
import { clock } from '../../src/engine';
import { catchErrors, resetClock } from '../../src/engine/testing';
import { TimerManager } from '../../src/Manager/TimerManager';
import { TimeSequenceManager } from '../../src/Manager/TimeSequenceManager';

let timers: TimerManager;
let log: any[];
const note = (params: any[]) => void log.push(...params);
const steps = (count: number) => {
  for (let i = 0; i < count; i++) clock.step(33);
};

beforeEach(() => {
  catchErrors();
  resetClock(10_000);
  Debug.IsShowLog = false;
  log = [];
  timers = new TimerManager();
  timers.Init();
});

test('ids and refusals', () => {
  const errors = vi.spyOn(console, 'error').mockImplementation(() => {});
  Debug.IsShowLog = true;
  expect(timers.SetTimer(note, 1, null)).toBe(1);
  expect(timers.SetTimer(note, 0.019, null)).toBeNull();
  expect(timers.SetTimeOut(null as any, 1, null)).toBeNull();
  expect(timers.SetTimeOut(note, 0.001, null, 'at once')).toBeNull();
  expect(timers.SetTimeOut(note, 0.002, null)).toBe(3);
  expect(log).toEqual(['at once']);
  expect(errors.mock.calls.map(([line]) => /(SetTime.*)/.exec(line)![1])).toEqual([
    'SetTimer() 参数异常 delay=19',
    'SetTimeOut() fun：参数异常',
  ]);
  errors.mockRestore();
});

test('a timer fires on the first frame after its delay and never catches up', () => {
  timers.SetTimeOut(note, 0.5, null, 'once');
  timers.SetTimer(note, 0.99, null, 'again');
  clock.step(500);
  expect(log).toEqual([]);
  clock.step(1);
  expect(log).toEqual(['once']);
  clock.step(60_000);
  expect(log).toEqual(['once', 'again']);
  steps(30);
  expect(log.length).toBe(2);
  steps(1);
  expect(log.length).toBe(3);
});

test('one-shots go before repeating timers, the newest first, whatever their callbacks do', () => {
  const ids: Record<string, any> = {};
  const once = (name: string, more = () => {}) => {
    const run = () => {
      log.push(name);
      more();
    };
    ids[name] = timers.SetTimeOut(run, 0.1, null);
  };
  timers.SetTimer(note, 0.1, null, 'repeating');
  once('cancelled');
  once('kept');
  once('late', () => timers.RemoveTimerOut(ids.late));
  once('killer', () => {
    timers.RemoveTimerOut(ids.cancelled);
    // Takes over the record that has just come free.
    timers.SetTimeOut(note, 0.1, null, 'new');
    throw new Error('a callback may fail');
  });
  clock.step(101);
  expect(log).toEqual(['killer', 'late', 'kept', 'repeating']);
  clock.step(101);
  expect(log.slice(4)).toEqual(['new', 'repeating']);
});

test('a repeating timer ends when it fails, and each kind of timer only by its own door', () => {
  const once = timers.SetTimeOut(note, 0.1, null, 'once');
  const again = timers.SetTimer(note, 0.1, null, 'again');
  const fail = () => {
    log.push('fails');
    throw new Error('a callback may fail');
  };
  timers.SetTimer(fail, 0.1, null);
  timers.RemoveTimer(once);
  timers.RemoveTimerOut(again);
  clock.step(60);
  timers.resetTimer(again);
  clock.step(60);
  expect(log).toEqual(['once', 'fails']);
  clock.step(60);
  expect(log).toEqual(['once', 'fails', 'again']);
  timers.RemoveAllTimer();
  clock.step(500);
  expect(log.length).toBe(3);
});

test('a sequence runs one node a frame, in the order of adding', () => {
  Singleton.remove(TimeSequenceManager);
  const manager = getInstance(TimeSequenceManager);
  manager.Init();
  const sequence = manager
    .CreateTimeSequence()
    .AddTimeNode(0.3, () => log.push('a'))
    .AddTimeNodeMilSecond(100, () => {
      log.push('b');
      throw new Error('b');
    })
    .AddTimeNode(0, () => log.push('c'));
  const other = manager.CreateTimeSequence().AddTimeNode(0.334, () => {
    log.push('other');
    other.RemoveTimer();
  });
  sequence.StartTimer();
  other.StartTimer();
  clock.step(299);
  clock.step(1);
  expect(log).toEqual(['a']);
  expect(() => clock.step(34)).toThrow('b');
  expect(log).toEqual(['a', 'other', 'b']);
  steps(3);
  expect(log).toEqual(['a', 'other', 'b', 'c']);
  expect(sequence.isFinish).toBe(true);
  sequence.StartTimer();
  clock.step(300);
  expect(log.at(-1)).toBe('a');
});
