import { bus, getInstance } from '../../../Common';
import { views } from '../../../Core/View/UIManager';
import { type Picture, Rect, set } from '../../../engine';
import { filters } from '../../../Manager/FiltersManager';
import * as ui from '../../../ui';
import type { checkpoint, XY } from '../../Config/Tables';
import { MainTaskBarView } from '../../Mission/View/MainTaskBarView';
import { Tips } from '../../TipAlert/Tips';
import { PVEEvent } from '../PVEEvent';
import { stages } from '../PVEManager';
import { PVEModel } from '../PVEModel';
import { chapterRow, energyCap, stageRow } from '../stageRows';
import { PopBoxAward } from './PopBoxAward';
import { PopStageInfo } from './PopStageInfo';
import { PVEBoxView } from './PVEBoxView';
import { PVEChapterView } from './PVEChapterView';
import { StageItem } from './StageItem';
import { warnIfWeak } from './warnIfWeak';

/** Shown until the list of stages has come. */
const firstStage = 1001;
const pictureWidth = 720;
const fullEnergyColor = '#38d0fc';

/** The map of one chapter: its stages along a route, its boxes, and the player's energy. */
export class PVEStageView extends ui.PVE.Panel_PVEUI {
  curChapter = 1;
  /** It decides the chapter, and whose information a jump shows. */
  curStageId = firstStage;
  /** In the order of the chapter's stages; they serve every chapter. */
  readonly stageItemList: StageItem[] = [];
  readonly panelBoxView = new PVEBoxView(this.boxView, this);
  readonly m_mainTaskBar = this.mainTaskNode.addChild(new MainTaskBarView());
  /** Each leads to a stage, and the last one out of the chapter. */
  private imgLineList = this.boxLine.children as Picture[];

  override onInit() {
    this.stageContainer.hScrollBar.wheel = false;
    this.btn_chapterSelect.hitArea = new Rect(-350, 0, 500, 70);
    this.btn_chapterSelect.on('click', this, () => views().popView(PVEChapterView));
    this.btnReturn.on('click', this, this.close, [true]);
    this.btnLastChapter.on('click', this, this.toLastChapter);
    this.btnNextChapter.on('click', this, this.toNextChapter);
    // A tap anywhere on the plate counts, also on the plus button within it.
    this.energyView.on('click', this, () => stages().checkBuyEnergy());
  }

  override onShow() {
    stages().pVEStageView ??= this;
    bus().on(PVEEvent.PVEEvent_UpdateEnergy, this, this.RefreshEnergy);
    getInstance(PVEModel).GetCheckEnergyTos();
    this.m_mainTaskBar.onShow();
    this.living.play(0, true);
    this.strolling.play(0, true);
    this.SetData();
  }

  override onHide() {
    bus().off(PVEEvent.PVEEvent_UpdateEnergy, this, this.RefreshEnergy);
    this.m_mainTaskBar.onHide();
    this.living.stop();
    this.strolling.stop();
    views().closeView2(PopStageInfo);
    views().closeView2(PopBoxAward);
  }

  override onDispose() {
    if (stages().pVEStageView === this) stages().pVEStageView = null;
  }

  // Showing

  SetData() {
    const selected = stages().takeJump();
    this.curStageId = selected < 0 ? firstStage : selected;
    this.curChapter = stageRow(this.curStageId)?.chapter ?? this.curChapter;
    const chapter = this.curChapter;
    const rows = stages().GetStageListByChapter(chapter);
    this.updateRedIcon();
    this.RefreshEnergy();
    this.textTitle.text = `第${chapter}章  ${stages().GetChapterName(chapter)}`;
    this.btnLastChapter.visible = chapter > 1 && stages().GetStageListByChapter(chapter - 1).length > 0;
    this.btnNextChapter.visible = chapter > 0 && stages().GetStageListByChapter(chapter + 1).length > 0;
    this.showPainting();
    this.UpdateStageList(rows);
    this.UpdateLineList(rows);
    this.panelBoxView.SetData(chapter);
    this.timer.afterFrames(1, this, this.showAskedInfo);
  }

  updateRedIcon() {
    this.redPoint.visible = stages().checkAllChapterRedpoint();
  }

  RefreshEnergy() {
    const energy = stages().GetEnergy();
    this.textEnergy.text = `${energy}/${energyCap()}`;
    this.textEnergy.color = energy === energyCap() ? fullEnergyColor : 'white';
  }

  private showPainting() {
    const row = chapterRow(this.curChapter);
    hang(this.container1, row?.img1, row?.pos1);
    hang(this.container2, row?.img2, row?.pos2);
    this.life.url = `res/DragonBones/Pve/life_${this.curChapter}.sk`;
    this.stageContent.width = this.container1.width + this.container2.width;
    this.stageContainer.refresh();
  }

  private UpdateStageList(rows: checkpoint[]) {
    const cells = this.stageItemList;
    while (cells.length < rows.length) cells.push(this.boxStage.addChild(new StageItem()));
    for (const [index, cell] of cells.entries()) {
      const row = rows.at(index);
      if (row) cell.SetData(row, stages().GetStageStatusById(row.id), stages().CheckStageIsLocked(row.id));
      else cell.SetData(null, null, true);
    }
  }

  private UpdateLineList(rows: checkpoint[]) {
    const highest = stageRow(stages().GetMaxStageId()) ?? stageRow(stages().GetFirstStageId());
    const maxChapter = highest?.chapter ?? 0;
    const isWalked = (line: number) => {
      if (this.curChapter !== maxChapter) return this.curChapter < maxChapter;
      const target = line < this.imgLineList.length - 1 && rows.at(line);
      return target ? !stages().CheckStageIsLocked(target.id) : stages().starsOf(rows.at(-1)?.id ?? 0) > 0;
    };
    for (const [index, line] of this.imgLineList.entries()) {
      line.filters = isWalked(index) ? null : [filters().GrayFilter];
    }
  }

  private showAskedInfo() {
    stages().showAskedInfo(this.curStageId);
  }

  // What the player does

  /** A story has nothing to tell beforehand, and begins at once. */
  ShowStageInfo(stageId: number) {
    const row = stageRow(stageId);
    if (row?.plot_boy || row?.plot_girl) warnIfWeak(row, () => this.EnterGame(stageId));
    else if (row) views().popView(PopStageInfo, [stageId]);
  }

  EnterGame(stageId: number) {
    if (stages().EnterGame(stageId)) this.close();
  }

  ShowAward(index: number) {
    views().popView(PopBoxAward, [this.curChapter, index]);
  }

  private toLastChapter() {
    this.select(stages().GetFirstStageIdByChapter(this.curChapter - 1));
  }

  private toNextChapter() {
    const first = stages().GetFirstStageIdByChapter(this.curChapter + 1);
    if (first && stages().CheckStageIsLocked(first)) Tips.ShowTip('请先通关此章节');
    else this.select(stages().placeInChapter(this.curChapter + 1));
  }

  private select(stageId: number | null) {
    if (!stageId) return;
    stages().SetCurStage(stageId);
    this.SetData();
  }
}

function hang(container: Picture, picture = '', [x, y]: XY = [0, 0]) {
  container.visible = !!picture;
  container.width = picture ? pictureWidth : 0;
  if (picture) set(container, { skin: picture, x, y });
}
