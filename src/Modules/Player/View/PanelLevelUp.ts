/*
 * Lists up to three entries from the level-up manager below the old and the new level. The
 * constructor builds the rows once, `onShow` fills them from the current `Global.level`, and
 * disposal hands over to `levelUpSeen`.
 */
import { getInstance, ViewUtil } from '../../../Common';
import { ImgLoader } from '../../../Core/Loader/ImgLoader';
import type { Box, Label } from '../../../engine';
import * as ui from '../../../ui';
import { Global } from '../../Common/Global';
import type { LevelUpData } from '../LevelUp/LevelUpData';
import { player } from '../PlayerManager';
import { levelUpSeen } from './levelUpSeen';

/** Tells what the new level opens, and what the next ones will. */
export class PanelLevelUp extends ui.Player.Panel_LevelUpUI {
  readonly TIPS_NUM = 3;
  readonly ITEM_HEIGHT = 142;
  /**
   * Set after the base constructor has returned, so `box0` must exist by then.
   */
  private rows: Box[] = [this.box0];

  constructor() {
    super();
    const { box0, TIPS_NUM, ITEM_HEIGHT } = this;
    while (this.rows.length < TIPS_NUM) {
      const row = box0.parent.addChild(ViewUtil.CloneViewComp<Box>(PanelLevelUp, 'box0'));
      // The offset grows with the rows already there: the second row sits 142 below `box0`, the
      // third 284.
      row.y = box0.y + ITEM_HEIGHT * this.rows.length;
      this.rows.push(row);
    }
    this.btnOk.on('click', this, this.close, [true]);
  }

  override onShow() {
    this.txtOldLv.text = `等级 ${Global.level - 1}级`;
    this.txtNowLv.text = `${Global.level}级`;
    const tips = player().levelUpManager.getLevelUpDatas();
    this.rows.forEach((row, i) => {
      // With fewer entries than rows the spare rows are hidden.
      row.visible = !!tips[i];
      if (tips[i]) this.showTip(row, tips[i]);
    });
  }

  override onDispose() {
    levelUpSeen();
  }

  private showTip(row: Box, { level, url, desc, title }: LevelUpData) {
    // Only an entry of exactly the current level counts as open; others show the level that they
    // wait for.
    const isOpen = level === Global.level;
    getInstance(ImgLoader).SetImgSource(url, row.findChild('img'));
    row.findChild<Label>('txtDesc').text = desc;
    row.findChild<Label>('txtTitle').text = title;
    row.findChild('boxOpen').visible = isOpen;
    row.findChild('boxNotOpen').visible = !isOpen;
    row.findChild<Label>('boxNotOpen/txtOpen').text = `${level}级开启`;
  }
}
