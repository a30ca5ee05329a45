/*
 * Paints one category tab, with its colours for selected or not and its red point, each time the
 * list in CyberCelebrityView renders the cell.
 */
import type * as ui from '../../ui';
import type { strategy } from '../Config/Tables';
import { strategies } from './CyberCelebrityManager';

/** The tab of a category. */
export class CyberCelebrityBtn {
  index = 0;

  constructor(private cell: ui.CyberCelebrity.CyberCelebrityViewUI.btnList) {}

  setData(cfg: strategy, isSelected: boolean, index: number) {
    const { selectImg, btn, nameTxt, redPoint } = this.cell;
    // The click handler gets this object and reads index from it, so it must follow the row now
    // shown.
    this.index = index;
    selectImg.visible = btn.selected = isSelected;
    nameTxt.text = cfg.name;
    nameTxt.color = isSelected ? '#f6f6ff' : '#bcbccd';
    nameTxt.strokeColor = isSelected ? '#572173' : '#47445d';
    redPoint.visible = strategies().checkStrategyRedPoint(cfg.id);
  }
}
