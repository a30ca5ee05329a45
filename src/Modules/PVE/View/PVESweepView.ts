import { Sequence } from '../../../engine';
import * as ui from '../../../ui';
import { stretchFrame } from '../../Common/texts/showText';
import type { m_dungeon_sweep_toc, p_sweep_award } from '../../Net/Proto';
import { player } from '../../Player/PlayerManager';
import { runsPerBigSweep } from '../enums';
import { stages } from '../PVEManager';
import { SweepItem } from './SweepItem';

const spaceY = 10;
/** For a row to scroll into view, and to fade in. */
const stepTime = 500;

/** Reveals what each sweep has brought, and offers to sweep again. */
export class PVESweepView extends ui.PVE.Panel_SweepUI {
  readonly sweepItemList: SweepItem[] = [];
  private timeline = new Sequence();
  private stageId = 0;

  override onInit({ dungeon_id, awards }: m_dungeon_sweep_toc) {
    this.stageId = dungeon_id;
    // Whoever sweeps on finds the same buttons in each new window.
    for (const button of [this.btnSweep, this.btnSweep10]) button.standsFor = dungeon_id;
    for (const button of [this.btnReturn1, this.btnReturn2]) button.on('click', this, this.close, [true]);
    this.btnSweep.on('click', this, this.OnSweep, [1]);
    this.btnSweep10.on('click', this, this.OnSweep, [runsPerBigSweep]);
    this.imgMask.on('click', this, this.StopAnimation);
    // The last entry is the sum of the others.
    this.ShowAward(awards?.slice(0, -1) ?? []);
    this.PlayAnimation();
  }

  /** The awards have been seen here, and a new level shows after them. */
  override onDispose() {
    this.timeline.destroy();
    player().checkShowDelayLvUp();
    player().checkPopView();
  }

  private ShowAward(sweeps: p_sweep_award[]) {
    let bottom = 0;
    for (const [index, sweep] of sweeps.entries()) {
      const row = this.sweepList.addChild(new SweepItem());
      row.SetData(sweep, index + 1);
      row.y = bottom;
      bottom += row.height + spaceY;
      this.sweepItemList.push(row);
    }
    this.sweepList.height = Math.max(0, bottom - spaceY);

    const viewport = this.viewportSweep;
    const spare = Math.max(0, viewport.height - bottom);
    stretchFrame(this, viewport, viewport.height - spare);
    this.buttons.y -= spare;
    viewport.refresh();
  }

  private PlayAnimation() {
    const { height, vScrollBar } = this.viewportSweep;
    for (const row of this.sweepItemList) {
      const hidden = row.y + row.height + spaceY - height;
      if (hidden > 0) this.timeline.to(vScrollBar, { value: hidden }, stepTime);
      this.timeline.to(row, { alpha: 1 }, stepTime);
    }
    this.timeline.play();
  }

  StopAnimation() {
    this.timeline.stop();
    for (const row of this.sweepItemList) row.alpha = 1;
  }

  OnSweep(count: number) {
    if (stages().SweepWithStageID(this.stageId, count)) this.close();
  }
}
