/** The live room: its busiest frames, and whether half an hour in it leaves more than a minute does. */
import { Buffer, TextureSource } from 'pixi.js';
import { views } from '../../src/Core/View/UIManager';
import { pass, see, touchIcon } from '../../src/dev/play';
import { startShow } from '../../src/dev/webCastActivitySteps';
import { runFrame, Sprite, Timers } from '../../src/engine';
import { icons } from '../../src/Modules/Common/links/icons';
import { PanelwebCastMain } from '../../src/Modules/WebCast/View/PanelwebCastMain';
import { ShowType } from '../../src/Modules/WebCastActivity/enums';
import { enter, frame, reportFrames, reportLeft, title } from '../../tools/bench/inside';

const [rose, rocket] = [3002, 3006];

title('In the live room');
const { role, server } = await enter();
await touchIcon(icons.Icon_Product);
await see(PanelwebCastMain);

/** Five lines a second, cards that push each other out three at a time, and one rocket after the other. */
async function rush(count: number) {
  for (let i = 0; i < count; i++) {
    const line = { role_name: `观众${i}`, chat_body: '主播今天好可爱！', live_level: i };
    if (i % 6 === 0) role.push('m_live_chat_toc', { succ: true, role_id: role.id, current: true, data: [line] });
    if (i % 7 === 0) server.rules.commands.live_gift(role, i % 70 ? rose : rocket);
    await frame();
  }
}

/** The room lives its usual life, and is drawn once a second. */
async function stay(minutes: number) {
  for (let second = 0; second < minutes * 60; second++) {
    for (let frame = 0; frame < 5; frame++) runFrame(200, frame === 0);
    await new Promise(next => setTimeout(next));
  }
  // What was on its way ends.
  role.isOnAir = false;
  await pass(8);
  runFrame(33);
  role.isOnAir = true;
}

// The first busy seconds load the gifts and fill the pools.
await rush(240);
await reportFrames('with barrage, combos and a great gift', () => rush(150));
await stay(1);
// What the moment may add by chance: a card, a gift's pictures, a page of letters.
await reportLeft('another 29 minutes', { Sprite, Timers, TextureSource, Buffer }, () => stay(29), 20);
views().closeAllViews();
await startShow(ShowType.fans);
await rush(240);
await reportFrames('with the same in the fans show', () => rush(150));
