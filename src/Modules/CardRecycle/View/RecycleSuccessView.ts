import { type Box, type List, set } from '../../../engine';
import { BaseItemRender, scriptOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { EnumSoundType } from '../../Common/enums';
import type { p_awards } from '../../Net/Proto';
import { CommonItem } from '../../Package/View/CommonItem';
import { sounds } from '../../Sound/SoundManager';

/** Fragments whirl together, and leave a jar of dust. */
export class RecycleSuccessView extends ui.CardRecycle.RecycleSuccessViewUI {
  declare awardList: List<p_awards, Box>;

  override onInit(awards: p_awards[]) {
    this.btn_confirm.on('click', this, this.close, [true]);
    BaseItemRender.setListHandler(this.awardList, (cell, award) => this.ShowAward(cell, award));
    this.awardList.width = CommonItem.width * awards.length;
    this.awardList.array = awards;
  }

  override onShow() {
    this.whirl.play(0, false);
    this.arrive.play();
    this.turning.play(0, true);
    sounds().PlaySound(EnumSoundType.Recycled);
  }

  private ShowAward(cell: Box, { id, count }: p_awards) {
    const item = scriptOf(cell, () => cell.addChild(set(new CommonItem(), { name: 'CommonItem' })));
    item.setDataByTypeId(id, count);
  }
}
