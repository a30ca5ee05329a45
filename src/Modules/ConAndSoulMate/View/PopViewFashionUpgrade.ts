import * as ui from '../../../ui';
import type { p_beauty_skin } from '../../Net/Proto';
import { fashionRow } from '../lookups';
import { FashionProps } from './FashionProps';
import { celebrate, solidStars } from './showing';

/** Compares a soul mate's fashion before and after its new star. */
export class PopViewFashionUpgrade extends ui.ConAndSoulMate.PopViewFashionUpgradeUI {
  override onInit(_before: p_beauty_skin, _after: p_beauty_skin) {
    for (const area of [this.clickBox1, this.clickBox2]) area.on('click', this, this.close, [true]);
  }

  override onShow(before: p_beauty_skin, after: p_beauty_skin) {
    const [beforeRow, afterRow] = [before, after].map(({ id, star }) => fashionRow(id, star));
    if (!beforeRow || !afterRow) return this.close();
    solidStars(this.starNode, 'Card', afterRow.maxStar).NowStarNum = after.star;
    this.textName.text = afterRow.name;
    this.textBeforeCharm.text = before.charm;
    this.textAfterCharm.text = after.charm;
    new FashionProps(this.propSprite, PopViewFashionUpgrade).compare(beforeRow.attr, afterRow.attr);
    this.skSprite.url = beforeRow.skeleton2;
    celebrate(this);
  }
}
