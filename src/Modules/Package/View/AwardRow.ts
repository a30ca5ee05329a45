import { Panel, register } from '../../../engine';
import type { p_award, p_awards } from '../../Net/Proto';
import { CommonItem } from './CommonItem';

/** An award as a table writes it, as the server gives it, or as a letter carries it. */
export type AnyAward = number[] | p_awards | p_award;

const roomLeft = { left: 0, center: 0.5, right: 1 };

/** Item cells side by side, each opening its tip. They scroll when there are more than fit. */
export class AwardRow extends Panel {
  cellSize = CommonItem.width;
  space = 8;
  align: keyof typeof roomLeft = 'left';
  showNames = false;
  /** Kept for the next awards, as rows of a list are filled again and again. */
  private made: CommonItem[] = [];

  /** The cells that show, in order. */
  get cells(): CommonItem[] {
    return this.made.filter(cell => cell.visible);
  }

  /** `marksSex`: what the role's sex can't use is marked. */
  show(awards: readonly AnyAward[] | null | undefined, { claimed = false, marksSex = false } = {}) {
    const shown = awards ?? [];
    const step = this.cellSize + this.space;
    const room = this.width - (shown.length * step - this.space);
    const left = Math.max(0, room) * roomLeft[this.align];
    for (const [index, award] of shown.entries()) {
      this.made[index] ??= this.addChild(new CommonItem(true, this.cellSize / CommonItem.width));
      const cell = this.made[index];
      cell.x = left + index * step;
      cell.getImg.visible = claimed;
      cell.showSexBan = marksSex;
      this.fill(cell, award);
      if (marksSex) cell.setSexStatus();
    }
    for (const [index, cell] of this.made.entries()) cell.visible = index < shown.length;
    this.scrollTo(0);
    this.hScrollBarSkin = room < 0 ? '' : null;
  }

  private fill(cell: CommonItem, award: AnyAward) {
    if (Array.isArray(award)) cell.setDataByArray(award, this.showNames);
    else if ('id' in award) cell.setP_awards(award, this.showNames);
    else cell.setDataByTypeId(award.param || award.type, award.count, this.showNames);
  }
}

// It can't be registered together with the screens: the item cell is itself built on one of them.
register('AwardRow', () => AwardRow);
