import type { Label, Picture } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import { config } from '../../Config/ConfigManager';
import { company } from '../../JobAppointment/JobAppointManager';

/** A fetter joins streamers who do better together. It is active while all of them work in one department. */
export const isFetterActive = (fetterId: number) => company().IsFetterAvtive(fetterId);

/** The name of a fetter, on the level tab. */
export class FetterItemRender extends BaseItemRender {
  SetData(fetterId: number) {
    const isActive = isFetterActive(fetterId);
    const name = this.nodeItem.findChild<Label>('textName');
    name.text = config().GetConfigByIdAync('card_fetter', fetterId)?.name ?? '';
    name.color = isActive ? '#42b653' : '#4e557d';
    this.nodeItem.findChild<Picture>('imgActive').gray = !isActive;
    this.nodeItem.findChild<Picture>('fetterImg').skin = isActive ? 'Card/fetter_on.png' : 'Card/fetter_off.png';
  }
}
