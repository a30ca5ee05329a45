/*
 * Offers the first level box that `growth()` lists, to be claimed singly, or doubled after a
 * successful share. `refresh` picks the box and keeps its id in `boxId` for `claim`, so it runs at
 * the opening and again whenever the boxes are said to have changed.
 */
import { bus, getInstance } from '../../../Common';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { ShareResult } from '../../Common/enums';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import { rowsOf } from '../../Config/rowsOf';
import { growth } from '../../GrowSys/GrowSysManager';
import { tellClosed } from '../../TipAlert/tellClosed';
import { ShareTopic } from '../enums';
import { shares } from '../ShareManager';
import { ShareModel } from '../ShareModel';

/** The first gift for a level that is still to be taken. A share doubles it. */
export class PanelLevelBox extends ui.Share.Panel_LevelBoxUI {
  private boxId = 0;

  override onInit() {
    this.btn_get.on('click', this, () => this.claim(1));
    this.btn_double.on('click', this, () => shares().doShare(this.onShareResult, this));
    this.img_bg.on('click', this, this.close, [true]);
    bus().on(CommonEnum.EventKey_RefreshLevelBox, this, this.refresh);
    this.refresh();
  }

  override onShow() {
    this.turning.play(0, true);
  }

  private refresh() {
    const [first] = growth().getLevelBoxList();
    const row = rowsOf('wxShareC').find(({ type, id }) => type === ShareTopic.levelBox && id === first);
    // With an empty list `first` is undefined and no row matches, so the panel closes itself.
    if (!row) return this.close();
    // The amount is the third number of the first award: [[1, 5, 300]] gives 300.
    const [[, , count]] = row.awards;
    this.boxId = row.id;
    this.txt_money.text = GameStringUtil.GetMoneyFormatZh(count);
  }

  private onShareResult(result: ShareResult) {
    // Any other result claims nothing and leaves the panel open.
    if (result === ShareResult.success) this.claim(2);
  }

  private claim(times: number) {
    getInstance(ShareModel).WxShareCTakeTos(ShareTopic.levelBox, this.boxId, times);
    tellClosed();
    this.close();
  }
}
