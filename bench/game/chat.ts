/** A busy world channel: what stays of 5,000 lines, and the costliest frame while the list is scrolled fast. */
import { say } from '../../server/chat/lines';
import { worldTopics } from '../../server/chat/script';
import { people } from '../../server/people';
import { views } from '../../src/Core/View/UIManager';
import { see } from '../../src/dev/play';
import { pointer, runFrame, Sprite } from '../../src/engine';
import { PanelChat } from '../../src/Modules/Chat/View/PanelChat';
import { ChatMsgType } from '../../src/Modules/Common/enums';
import { p_chat_msg } from '../../src/Modules/Net/Proto';
import { enter, frame, reportLeft, row, times, title } from '../../tools/bench/inside';
import { median } from '../../tools/bench/table';

const bodies = worldTopics.flat();
let said = 0;

title('5,000 chat lines in ten minutes');
const { role } = await enter();
views().popView(PanelChat);
const { chatMsgPanel } = await see(PanelChat);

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

/** Back to the oldest lines, and down again. */
async function fling() {
  for (const step of [150, 150, 150, -150, -150, -150]) {
    const { value } = chatMsgPanel.vScrollBar;
    pointer.down(690, 760 - 2 * step);
    for (let i = -1; i <= 2; i++) {
      pointer.move(690, 760 + i * step);
      await frame('frame', 16);
    }
    pointer.up(690, 760 + 2 * step);
    for (let i = 0; i < 8; i++) await frame('frame', 16);
    if (chatMsgPanel.vScrollBar.value === value) throw new Error('The list has not moved');
  }
}

// The first lines fill the list and the caches.
await hearLines(500);
const before = await window.countMemory();
await reportLeft('them', { Sprite, p_chat_msg }, () => hearLines(5000), 20);
row('memory gained', (await window.countMemory()) - before, 'MB', { most: 2 });
const flings: number[] = [];
for (let run = 0; run < 5; run++) flings.push(Math.max(...(await times(fling)).frame));
row('dearest frame while the list is flung', median(flings), 'ms', { most: 8 });
