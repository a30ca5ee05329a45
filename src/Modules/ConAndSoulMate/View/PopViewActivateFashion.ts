import * as ui from '../../../ui';
import { mates } from '../ConAndSoulManager';
import { fashionRow } from '../lookups';
import { FashionProps } from './FashionProps';
import { celebrate, solidStars } from './showing';

/** Presents a soul mate in the fashion that she has just been given. */
export class PopViewActivateFashion extends ui.ConAndSoulMate.PopViewActivateFashionUI {
  override onInit(_fashionId: number) {
    for (const area of [this.clickBox1, this.clickBox2]) area.on('click', this, this.close, [true]);
  }

  override onShow(fashionId: number) {
    const held = mates().GetFashionData(fashionId);
    const row = held && fashionRow(held.id, held.star);
    if (!row) return this.close();
    solidStars(this.starNode, 'Card', row.maxStar).NowStarNum = held.star;
    this.textName.text = row.name;
    this.textCharm.text = held.charm;
    new FashionProps(this.propSprite, PopViewActivateFashion).show(row.attr);
    this.skSprite.url = row.skeleton2;
    celebrate(this);
  }
}
