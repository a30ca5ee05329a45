/** The part of the measurement that runs in the browser. */
import { say } from '../server/chat/lines';
import { worldTopics } from '../server/chat/script';
import { people } from '../server/people';
import type { Role } from '../server/Role';
import { Debug, getInstance } from '../src/Common';
import { UIManager } from '../src/Core/View/UIManager';
import { see } from '../src/dev/play';
import { pointer, Sprite } from '../src/engine';
import { runFrame } from '../src/engine/clock';
import { PanelChat } from '../src/Modules/Chat/View/PanelChat';
import { ChatMsgType } from '../src/Modules/Common/enums';
import { p_chat_msg } from '../src/Modules/Net/Proto';
import { enterAsSample } from '../tests/entry';
import { timed } from '../tools/benchMarks';

const bodies = worldTopics.flat();
let role: Role;
let screen: PanelChat;
let said = 0;

async function enter() {
  ({ role } = await enterAsSample());
  Debug.IsShowLog = false;
  getInstance(UIManager).popView(PanelChat);
  screen = await see(PanelChat);
}

/** 5,000 of these take ten minutes of the game. No two are alike, and all of the cast speak. */
async function hearLines(count: number) {
  for (const end = said + count; said < end; said++) {
    const { role_id } = people[said % people.length];
    say(role, { channel_id: ChatMsgType.World, role_id, body: `${bodies[said % bodies.length]}${said}` });
    // The window holds more than five lines, so each is still drawn.
    runFrame(120, said % 5 === 0);
    await new Promise(next => setTimeout(next));
  }
}

async function frame() {
  timed('frame', () => runFrame(16));
  await new Promise(requestAnimationFrame);
}

/** Back to the oldest lines, and down again. */
async function fling() {
  for (const step of [150, 150, 150, -150, -150, -150]) {
    const { value } = screen.chatMsgPanel.vScrollBar;
    pointer.down(690, 760 - 2 * step);
    for (let i = -1; i <= 2; i++) {
      pointer.move(690, 760 + i * step);
      await frame();
    }
    pointer.up(690, 760 + 2 * step);
    for (let i = 0; i < 8; i++) await frame();
    if (screen.chatMsgPanel.vScrollBar.value === value) throw new Error('The list has not moved');
  }
}

Object.assign(window, { enter, hearLines, fling, classes: { Sprite, p_chat_msg } });
