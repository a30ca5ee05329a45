import { Label, Picture, Sprite, set } from '../../../engine';
import type { p_live_chat } from '../../Net/Proto';

/** A plain line of a made-up crowd. */
export class GomokuDanMuTips extends Sprite {
  readonly bg = this.addChild(set(new Picture('WebCast/Live18.png'), { sizeGrid: '5,30,5,30' }));
  readonly msg = this.addChild(set(new Label(), { x: 35, y: 1, fontSize: 24, color: '#ffffff' }));

  setInfo({ role_name, chat_body }: p_live_chat) {
    this.msg.text = `${role_name}：${chat_body}`;
    this.bg.width = this.msg.width + 70;
  }
}
