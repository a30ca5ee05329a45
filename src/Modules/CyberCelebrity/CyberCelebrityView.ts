/*
 * Shows a strip of category tabs, the goals of the chosen one and its summary. A click on a tab
 * sets curIndex and runs updateView, which repaints the strip, the goals and the bottom part; the
 * EventKey_UpdateStrategy event takes the same path. Cells keep their script object in
 * renderScript, so it is made once and only refilled later. The two arrows are driven apart from
 * this, by the strip's scroll bar.
 */
import { bus, getInstance } from '../../Common';
import { loadPicture } from '../../Core/Loader/ImgLoader';
import { fadeIn, popIn } from '../../Core/View/motion';
import type { List } from '../../engine';
import * as ui from '../../ui';
import { CommonEnum } from '../Common/CommonEnum';
import { rowsOf } from '../Config/rowsOf';
import type { strategy } from '../Config/Tables';
import { CyberCelebrityBtn } from './CyberCelebrityBtn';
import { CyberCelebrityItem } from './CyberCelebrityItem';
import { strategies } from './CyberCelebrityManager';
import { CyberCelebrityModel } from './CyberCelebrityModel';
import { StrategyState, type strategyGoalData } from './strategyData';

type TabCell = ui.CyberCelebrity.CyberCelebrityViewUI.btnList & { renderScript?: CyberCelebrityBtn };
type GoalCell = ui.CyberCelebrity.CyberCelebrityViewUI.itemList & { renderScript?: CyberCelebrityItem };

/** It lies beyond the end of the strip, so the arrow wears its red point. */
const farCategory = 7;

/** The strategy room: the plan of a category on the wall, and its goals below. */
export class CyberCelebrityView extends ui.CyberCelebrity.CyberCelebrityViewUI {
  declare btnList: List<strategy, TabCell>;
  declare itemList: List<strategyGoalData, GoalCell>;

  curIndex = 0;
  private scrollBarVal = 0;
  private cellWidth = 0;
  private MaxBarVal = 0;

  override onInit() {
    this.btnList.renderHandler = (cell, index) => this.btnListUpdate(cell, index);
    this.btnList.array = rowsOf('strategy');
    // Rendering at once runs btnListUpdate, which measures cellWidth; without it the next line
    // would multiply by 0.
    this.btnList.renderNow();
    this.MaxBarVal = this.btnList.array.length * this.cellWidth;
    if (this.btnList.scrollBar) this.btnList.scrollBar.changeHandler = value => this.onChange(value);
    this.itemList.renderHandler = (cell, index) => this.itemListUpdate(cell, index);
    for (const { scrollBar } of [this.btnList, this.itemList]) if (scrollBar) scrollBar.wheel = false;
    this.btn_close.on('click', this, this.close, [true]);
    this.activateBtn.on('click', this, this.onClickActivate);
    bus().on(CommonEnum.EventKey_UpdateStrategy, this, this.updateView);
    this.pointBack(false);
    this.living.play(0, true);
  }

  override onShow() {
    this.updateItemList();
  }

  updateView() {
    this.btnList.refresh();
    this.updateItemList();
  }

  private updateItemList() {
    // Counts on category ids that run from 1 in the order of the tabs: tab 0 shows the goals of
    // type 1. updateBottomInfo takes the id from the row instead.
    this.itemList.array = strategies().getStrategyGoalList(this.curIndex + 1);
    this.itemList.scrollTo(0);
    this.rightPointImg.visible = strategies().checkStrategyRedPoint(farCategory);
    this.updateBottomInfo();
    this.notOpen.visible = !strategies().isOpen;
  }

  private updateBottomInfo() {
    const category = strategies().getStrategy(this.btnList.array[this.curIndex]?.id);
    // Without a category the bottom part keeps what it showed before.
    if (!category) return;
    const { cfg, cur, state, isClaimable } = category;
    // Compared before the load below is asked for, so that a mere refresh of the same category
    // doesn't fade the picture in again.
    const isNew = this.typeImg.skin !== cfg.desc;
    loadPicture(this.typeImg, cfg.desc, () => isNew && fadeIn(this.typeImg));
    loadPicture(this.iconImg, cfg.icon);
    this.nameTxt.text = cfg.name;
    this.addTxt.text = cfg.awardsDesc;
    this.curTxt.text = String(cur);
    this.curTxt.color = state === StrategyState.Open ? '#ff4343' : '#76ec84';
    this.totalTxt.text = `/${strategies().getTotalStrategy(cfg.id)}`;
    this.activateBtn.disabled = !isClaimable;
    this.redPointImg.visible = isClaimable;
    this.imgActive.visible = state === StrategyState.Done;
    this.activateBox.visible = !this.imgActive.visible;
  }

  private onClickActivate() {
    getInstance(CyberCelebrityModel).activateStrategyTos(this.btnList.array[this.curIndex].id);
  }

  private btnListUpdate(cell: TabCell, index: number) {
    this.cellWidth = cell.width;
    if (!cell.renderScript) {
      cell.renderScript = new CyberCelebrityBtn(cell);
      // Bound once for each cell. The script is passed rather than the index, since the cell may
      // show another row by the time it is clicked.
      cell.on('click', this, this.onBtnClick, [cell.renderScript]);
    }
    cell.renderScript.setData(this.btnList.array[index], index === this.curIndex, index);
  }

  private itemListUpdate(cell: GoalCell, index: number) {
    cell.renderScript ??= new CyberCelebrityItem(cell);
    cell.renderScript.setData(this.itemList.array[index], index);
  }

  private onBtnClick({ index }: CyberCelebrityBtn) {
    this.curIndex = index;
    this.updateView();
    popIn(this.iconImg, 0);
  }

  private onChange(value: number) {
    // The end is near when less than one strip width is left. With 7 tabs of 100 and a strip 500
    // wide, 700 - 201 = 499 turns the arrow, while 200 doesn't yet. The value must also have
    // grown, so scrolling back leaves the arrow until the start is reached.
    if (value > this.scrollBarVal && this.MaxBarVal - value < this.btnList.width) this.pointBack(true);
    if (value <= 0) this.pointBack(false);
    this.scrollBarVal = value;
  }

  private pointBack(isAtEnd: boolean) {
    this.leftImg.visible = isAtEnd;
    this.rightImg.visible = !isAtEnd;
  }
}
