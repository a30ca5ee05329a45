import * as ui from '../../../ui';
import { commonValue } from '../../Config/commonValue';
import { draws } from '../DrawManager';
import { Pool } from '../enums';
import { LevelCardPreviewBox } from './LevelCardPreviewBox';

/** The row of `Common` with a pool's best cards; those of the lesser tiers stand before it. */
const bestRow: Record<Pool, number> = { [Pool.All]: 96, [Pool.Recruit]: 108, [Pool.Headhunt]: 111 };
const gap = 20;

function cardsIn(row: number): number[] {
  const text = String(commonValue(row) ?? '');
  return text.split('#').filter(Boolean).map(Number);
}

/** The cards that a pool can give, the rarest on top. */
export class PanelDrawPreView extends ui.Draw.Panel_DrawPreUI {
  readonly levelBoxArr = [this.box_level3, this.box_level2, this.box_level1].map(box => new LevelCardPreviewBox(box));

  override onInit() {
    this.preView.vScrollBar.wheel = false;
    this.btnClose.on('click', this, this.close, [true]);
    this.refresh();
  }

  refresh() {
    const best = bestRow[draws().CardPreViewType] ?? bestRow[Pool.All];
    let y = 0;
    for (const [i, tier] of this.levelBoxArr.entries()) {
      const ids = cardsIn(best - i);
      tier.SetVisible(ids.length > 0);
      if (!ids.length) continue;
      tier.setY(y);
      y += tier.SetData(ids) + gap;
    }
    this.box_content.height = Math.max(0, y - gap);
    this.preView.refresh();
  }
}
