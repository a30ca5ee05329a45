import { tell } from '../../../Common';
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import type { Box } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import type { skill_buff } from '../../Config/Tables';
import type { Wiring } from '../wiring';

/** A buff that a side holds. */
export interface HeldBuff {
  row: skill_buff;
}

/** The icon of a buff; a press shows what it does. */
export class BattleSKillItem extends BaseItemRender {
  private buff: HeldBuff;

  constructor(cell: Box, [[{ buffTip }]]: [[Wiring]]) {
    super(cell);
    if (buffTip) cell.on('press', this, () => tell(buffTip, [this.buff.row]));
  }

  SetData(buff: HeldBuff) {
    this.buff = buff;
    loadPicture(this.nodeItem.findChild('skillIcon'), buff.row.icon);
  }
}
