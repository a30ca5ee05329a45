/** The part of the measurement that runs in the browser. */
import { Buffer, TextureSource } from 'pixi.js';
import { getInstance } from '../src/Common';
import { UIManager } from '../src/Core/View/UIManager';
import type { Visit } from '../src/dev/entry';
import { startShow } from '../src/dev/shows';
import { Sprite, Timers } from '../src/engine';
import { runFrame } from '../src/engine/clock';
import { icons } from '../src/Modules/Common/links/icons';
import { PanelwebCastMain } from '../src/Modules/WebCast/View/PanelwebCastMain';
import { ShowType } from '../src/Modules/WebCastActivity/enums';
import { enterAsSample } from '../tests/entry';
import { pass, see, touchIcon } from '../tests/game';
import { timed } from '../tools/benchMarks';

const [rose, rocket] = [3002, 3006];

let visit: Visit;

async function enter() {
  visit = await enterAsSample();
  await touchIcon(icons.Icon_Product);
  await see(PanelwebCastMain);
  Object.assign(window, { classes: { Sprite, Timers, TextureSource, Buffer } });
}

async function enterShow() {
  getInstance(UIManager).closeAllViews();
  await startShow(ShowType.fans);
}

/** Five lines a second, cards that push each other out three at a time, and one rocket after the other. */
async function frames(count: number) {
  const { role, server } = visit;
  for (let i = 0; i < count; i++) {
    const line = { role_name: `观众${i}`, chat_body: '主播今天好可爱！', live_level: i };
    if (i % 6 === 0) role.push('m_live_chat_toc', { succ: true, role_id: role.id, current: true, data: [line] });
    if (i % 7 === 0) server.rules.commands.live_gift(role, i % 70 ? rose : rocket);
    timed('frame', () => runFrame(33));
    await new Promise(requestAnimationFrame);
  }
}

/** The room lives its usual life, and is drawn once a second. */
async function stay(minutes: number) {
  for (let second = 0; second < minutes * 60; second++) {
    for (let frame = 0; frame < 5; frame++) runFrame(200, frame === 0);
    await new Promise(next => setTimeout(next));
  }
  // What was on its way ends.
  visit.role.isOnAir = false;
  await pass(8);
  runFrame(33);
  visit.role.isOnAir = true;
}

Object.assign(window, { enter, enterShow, frames, stay });
