import { Label, Picture, Sprite, set } from '../../../engine';
import type { p_live_chat } from '../../Net/Proto';
import { wordsOf } from '../../WebCast/Crowd/lines';
import { LineType } from '../enums';

const looks = {
  [LineType.plain]: { skin: 'WebCast/Live18.png', y: -1, height: 32, sign: '', rim: '' },
  [LineType.bad]: {
    skin: 'WebCast/Live_hd_31.png',
    y: -12,
    height: 54,
    sign: 'WebCastActivity/bomb.png',
    rim: '#5c0a2e',
  },
  [LineType.good]: {
    skin: 'WebCast/Live_hd_32.png',
    y: -12,
    height: 54,
    sign: 'WebCastActivity/heart.png',
    rim: '#a34a00',
  },
};

/** A line of a show's barrage. Those that score stand out, and carry a sign. */
export class FansDanMuTips extends Sprite {
  readonly bg = this.addChild(set(new Picture(), { sizeGrid: '5,30,5,30' }));
  readonly msg = this.addChild(set(new Label(), { x: 35, y: 1, fontSize: 24, color: '#ffffff' }));
  private sign = this.addChild(set(new Picture(), { x: -28, y: -20, width: 64, height: 64 }));

  type = LineType.plain;
  chatSeq = 0;
  /** Tapped, or through: it scores no more. */
  isClear = false;

  setInfo(type: LineType, data: p_live_chat) {
    const { sign, rim, ...ground } = looks[type];
    this.type = type;
    this.chatSeq = data.chat_seq;
    this.isClear = false;
    this.alpha = 1;
    this.sign.skin = sign;
    set(this.msg, { stroke: rim ? 4 : 0, strokeColor: rim, text: `${data.role_name}：${wordsOf(data)}` });
    set(this.bg, ground, { width: this.msg.width + 70 });
  }
}
