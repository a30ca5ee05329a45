/** The city: a frame while the street scrolls, and what stays behind when the player comes and goes. */
import { views } from '../../src/Core/View/UIManager';
import { enterGame } from '../../src/dev/entry';
import { pass } from '../../src/dev/play';
import { Sprite, Timers } from '../../src/engine';
import { keepFor, Pixels } from '../../src/engine/testing';
import { SceneMain } from '../../src/Modules/MainUI/View/SceneMain';
import { leave } from '../../tests/entry';
import { enter, frame, reportFrames, reportLeft, title } from '../../tools/bench/inside';

async function look() {
  const { hScrollBar } = SceneMain.instance!.scrollView;
  for (let i = 0; i < 150; i++) {
    hScrollBar.value = (hScrollBar.max * i) / 150;
    await frame();
  }
}

/** In the end no window is open, be it one that greets the player, and no picture is kept that only outlasts its node. */
async function comeAndGo(times: number) {
  for (let i = 0; i < times; i++) {
    leave();
    await enterGame('test');
    await pass(2);
  }
  views().closeAllViews();
  await pass(keepFor / 1000 + 1);
}

title('In the city');
await enter();
await reportFrames('while the street scrolls', look);
await comeAndGo(4);
// Not the pictures' sources: they are made at the first drawing, which is chance here. Each keeps its pixels alive.
await reportLeft('twenty entries', { Sprite, Timers, Pixels }, () => comeAndGo(20), 19);
