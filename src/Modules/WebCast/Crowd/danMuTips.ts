/*
 * Builds a barrage line from a background and a text, and sizes the background to the words each
 * time `setInfo` fills it, so one line can be used again.
 */
import { Label, Picture, Sprite, set } from '../../../engine';
import { Global } from '../../Common/Global';
import type { p_live_chat } from '../../Net/Proto';
import { wordsOf } from './lines';

const grounds = {
  own: { skin: 'WebCast/barrage_own.png', sizeGrid: '0,34,0,34', height: 50, x: 0, y: -10 },
  other: { skin: 'WebCast/Live18.png', sizeGrid: '5,30,5,30', height: 32, x: 15, y: 0 },
};

/** The crowd speaks in many colours. */
const crowdGrounds = [
  grounds.other.skin,
  'WebCast/barrage_rose.png',
  'WebCast/barrage_sky.png',
  'WebCast/barrage_grape.png',
];

/** A line of the room's barrage. The player's own stand out. */
export class danMuTips extends Sprite {
  readonly bg = this.addChild(new Picture());
  readonly msg = this.addChild(set(new Label(), { x: 50, y: 3, fontSize: 24, color: '#ffffff' }));

  setInfo(data: p_live_chat) {
    this.msg.text = `${data.role_name}：${wordsOf(data)}`;
    // The level picks the colour in turn: level 6 of 4 skins gives index 2.
    const skin = crowdGrounds[data.live_level % crowdGrounds.length];
    const ground = data.role_id === Global.role_id ? grounds.own : { ...grounds.other, skin };
    // Text 200 wide gives others 270 from x 15, and the player's own 300 from x 0, which is 15
    // more on either side.
    set(this.bg, ground, { width: this.msg.width + 70 + (grounds.other.x - ground.x) * 2 });
  }
}
