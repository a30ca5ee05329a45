/*
 * Checks the question windows and the window of rules on a fresh engine, with taps and time under
 * the control of the test. Alerts share one view and one queue: an answer closes the current one
 * and brings up the next that waits. The tests follow that queue through answers, countdowns,
 * withdrawals and a change of role. Several of them measure the short time after a change in which
 * taps are swallowed, so the pauses between taps matter.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { middleOf } from '../../src/Common';
import { LayerManager } from '../../src/Core/Layer/LayerManager';
import { clock, Point, pointer, Sprite, set } from '../../src/engine';
import { GameDataManager } from '../../src/Manager/GameDataManager';
import { Alert } from '../../src/Modules/TipAlert/Alert';
import { RuleTip } from '../../src/Modules/TipAlert/RuleTip';
import { begin } from './fixture';

beforeEach(begin);

const view = () => Alert.alertView!;
const shown = () => (view().visible ? view().lab_msg.text : null);
const press = (button: Sprite) => pointer.tap(button);

test('alerts show in the order in which they were asked for, whatever the answers do', () => {
  // The follow-up is asked for while 'second' already waits, so it goes behind it.
  Alert.ShowAlert('first', () => Alert.ShowSingleBtnAlert('follow-up', () => Alert.ShowAlert('last')));
  Alert.ShowAlert('second', null, null, () => {
    throw new Error('broken answer');
  });
  expect(shown()).toBe('first');
  press(view().btn_ok);
  expect(shown()).toBe('second');
  press(view().btn_close);
  expect(shown()).toBe('follow-up');
  // The error surfaces with the next step of the clock, not out of the tap, and by then the next
  // alert is already up.
  expect(() => clock.step()).toThrow('broken answer');
  press(view().btn_single);
  expect(shown()).toBe('last');
  press(view().btn_cancel);
  expect([shown(), Alert.IsShowing]).toEqual([null, false]);
});

test('a countdown cancels a question, and opens the button of a delayed alert', () => {
  const cancelled = vi.fn();
  Alert.ShowAlert('?', null, null, cancelled, null, 2);
  Alert.ShowSingleBtnAlert2('!', null, null, 1);
  Alert.ShowSingleBtnAlert2('at once');
  const seen: [string | null, string, boolean][] = [];
  for (let second = 0; second < 6; second++) {
    seen.push([shown(), view().lab_autoTime.visible ? view().lab_autoTime.text : '', view().btn_single.disabled]);
    clock.run(1000);
  }
  // One look per second: the question counts 2, 1, 0 and then cancels itself. The delayed alert
  // counts 1, 0 and then stays, with its button open.
  expect(seen).toEqual([
    ['?', '(2S后关闭)', false],
    ['?', '(1S后关闭)', false],
    ['?', '(0S后关闭)', false],
    ['!', '(1S后可关闭)', true],
    ['!', '(0S后可关闭)', true],
    ['!', '', false],
  ]);
  expect(cancelled).toHaveBeenCalledOnce();
  press(view().btn_single);
  // The next alert has no delay, so the lock of the last one must not carry over to it.
  expect([shown(), view().btn_single.disabled]).toEqual(['at once', false]);
});

test.each<[string, (answer: () => void) => void]>([
  ['is taken back', answer => Alert.Withdraw(answer)],
  [
    'runs out',
    answer => {
      // Steps just until this question has gone, so that the tap below is timed from that moment.
      while (view().visible && view().OkHandler === answer) clock.step();
    },
  ],
])('when a question %s, a late tap hits neither the next one nor what lies beneath', (_, end) => {
  const [first, second, beneath] = [vi.fn(), vi.fn(), vi.fn()];
  LayerManager.UIView.addChild(set(new Sprite(), { width: 720, height: 1280 })).on('click', null, beneath);
  for (const answer of [first, second]) Alert.ShowAlert('?', answer, null, null, null, 5);
  // The spot is worked out while the button shows, and used again when another question, or none,
  // is there.
  const { x, y } = view().btn_ok.toStage(new Point(20, 20));
  const tap = () => {
    pointer.down(x, y);
    pointer.up(x, y);
  };
  // After the first round the second question lies under the finger, after the second round only
  // the sprite beneath. A tap 300 ms after the change must reach neither.
  for (const answer of [first, second]) {
    end(answer);
    clock.run(300);
    tap();
    expect([first, second, beneath].map(({ mock }) => mock.calls.length)).toEqual([0, 0, 0]);
  }
  // This tap comes 800 ms after the last question went, and by then the screen beneath takes taps
  // again.
  clock.run(500);
  tap();
  expect(beneath).toHaveBeenCalledOnce();
});

test('a question that comes up under a double tap is answered by neither half of it, but by the next tap', () => {
  const answer = vi.fn();
  Alert.ShowAlert('invited?', answer);
  // The pauses add up: the taps fall 200, 400 and 900 ms after the question came, and only the
  // last one answers it.
  const answered = [200, 200, 500].map(pause => {
    clock.run(pause);
    const { x, y } = middleOf(view().btn_ok);
    pointer.down(x, y);
    pointer.up(x, y);
    return answer.mock.calls.length;
  });
  expect(answered).toEqual([0, 0, 1]);
});

test('no question to one role waits for the next', () => {
  const returnToLogin = () => {
    // The cleaning drops the alerts that wait, here 'spend 100?'. It has to come before the new
    // question, which would otherwise be dropped as well.
    GameDataManager.Instance.CleanGameDate();
    Alert.ShowAlert('log in again?');
  };
  Alert.ShowSingleBtnAlert('connection lost', returnToLogin);
  Alert.ShowAlert('spend 100?');
  press(view().btn_single);
  expect(shown()).toBe('log in again?');
  GameDataManager.Instance.CleanGameDate();
  expect([shown(), Alert.IsShowing]).toEqual([null, false]);
});

test('the window of rules is as high as each text needs, until it scrolls', () => {
  // The short text comes again after the long one to show that neither its height nor its scroll
  // range stays behind.
  const seen = [8, 100, 8].map(lines => {
    RuleTip.Show(Array(lines).fill('规则').join('<br/>'));
    const { panel, btnClose } = RuleTip.ruleTipView!;
    const frame = RuleTip.ruleTipView!.findChild('frame');
    press(btnClose);
    return [frame.height - panel.height, frame.height < 500, panel.vScrollBar.max > 0];
  });
  expect(seen).toEqual([
    [140, true, false],
    [140, false, true],
    [140, true, false],
  ]);
});
