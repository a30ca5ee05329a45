/*
 * Tells of a boss's return and offers to go straight to its banquet. Both ids must lead to rows,
 * or the pop-up closes at once. Going passes the boss id along with the banquet; the tick box
 * changes whether the player follows the boss and leaves the pop-up open.
 */
import { getInstance, StringUtil } from '../../../Common';
import * as ui from '../../../ui';
import { readable } from '../../Common/texts/showText';
import { banquets } from '../BossManager';
import { BossModel } from '../BossModel';
import { BanquetType } from '../enums';
import { banquetRow, talentRow } from '../lookups';

/** A boss that the player follows is back. */
export class PopBossAlert extends ui.Boss.Pop_BossAlertUI {
  override onInit(banquetId: number, bossId: number) {
    const [banquet, boss] = [banquetRow(banquetId), talentRow(bossId)];
    if (!banquet || !boss) return this.close();
    const news = `${banquet.name}<#ffd43f>${boss.name}(${boss.level}级嘉宾)</><br/>已经复活，是否立刻前往？`;
    this.txt_content.innerHTML = readable(StringUtil.Str2ColorCode(news), this.txt_content.color);
    this.guestFigure.url = boss.skRes;
    this.btn_close.on('click', this, () => this.close());
    this.btn_go.on('click', this, () => {
      // True for every type but person and paradiseLand.
      const byCar = banquet.type !== BanquetType.person && banquet.type !== BanquetType.paradiseLand;
      banquets().enterBanquet(banquetId, null, null, null, byCar, bossId);
      this.close();
    });
    this.box_attention.on('click', this, () => {
      this.img_check.visible = !this.img_check.visible;
      // The tick has already flipped, so this sends the new state: 1 to follow, 0 to stop.
      getInstance(BossModel).focusBossTos(this.img_check.visible ? 1 : 0, banquetId, bossId);
    });
  }
}
