import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { pointer } from '../../../engine';
import * as ui from '../../../ui';
import { EnumSoundType } from '../../Common/enums';
import { config } from '../../Config/ConfigManager';
import type { FakeProps } from '../../Config/Tables';
import { guide } from '../../Guide/GuideManager';
import { sounds } from '../../Sound/SoundManager';

/** A keepsake that a lesson hands over. It belongs to the story: nothing comes into the bag. */
export class PropPopView extends ui.Newspaper.PropsPopViewUI {
  private propId = 0;
  private row: FakeProps | null = null;

  override onInit(id: number) {
    this.propId = id;
    this.row = config().GetConfigByIdAync('FakeProps', id);
    this.btn_gain.on('click', this, this.onGainProp);
  }

  override onShow() {
    if (!this.row) return this.close();
    this.title.text = this.row.title;
    this.description.text = this.row.description;
    this.nums.text = this.row.nums;
    loadPicture(this.prop, this.row.propSkin);
    this.shining.play(0, true);
    sounds().PlaySound(EnumSoundType.AwardsShow);
  }

  onGainProp() {
    if (!pointer.isBlind) this.close();
  }

  override onDispose() {
    guide().onGetItemEnd(this.propId);
  }
}
