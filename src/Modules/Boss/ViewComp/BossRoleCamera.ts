import type { Panel, ScrollBar, Sprite } from '../../../engine';

/** One direction in which the panel scrolls. */
interface Axis {
  key: 'x' | 'y';
  bar: ScrollBar;
  max: number;
  half: number;
}

/**
 * Scrolls a panel so that a figure stays in its middle, as far as the content allows. The figure's x and y count as
 * those of the content. The limits are taken once: a content of another size needs a new camera.
 */
export class BossRoleCamera {
  isFollow = false;
  private readonly targetPos = { x: 0, y: 0 };
  private readonly axes: Axis[] = [];

  /** Without a panel or a target it does nothing. */
  constructor(
    private readonly area: Panel | null,
    private readonly target: Sprite | null,
  ) {
    if (!area || !target) return;
    area.refresh();
    const { hScrollBar: across, vScrollBar: down } = area;
    if (across) this.axes.push({ key: 'x', bar: across, max: across.max, half: area.width / 2 });
    if (down) this.axes.push({ key: 'y', bar: down, max: down.max, half: area.height / 2 });
    // Or the bars would measure the whole content with every step.
    for (const { bar, max } of this.axes) bar.max = max;
    this.look();
  }

  startFollow() {
    if (this.isFollow || !this.area || !this.target) return;
    this.isFollow = true;
    this.updateImme();
    this.area.timer.everyFrames(1, this, this.update);
  }

  stopFollow() {
    this.area?.timer.stopAll(this);
    this.isFollow = false;
  }

  updateImme() {
    this.look();
    this._updateLater();
  }

  onDestroy() {
    this.stopFollow();
  }

  private update() {
    if (this.look()) this.area?.timer.later(this, this._updateLater);
  }

  /** Takes the target's position; true when it has moved. */
  private look() {
    const { target, targetPos } = this;
    if (!target || (target.x === targetPos.x && target.y === targetPos.y)) return false;
    targetPos.x = target.x;
    targetPos.y = target.y;
    return true;
  }

  private _updateLater() {
    for (const { key, bar, max, half } of this.axes) bar.value = Math.min(max, Math.max(0, this.targetPos[key] - half));
  }
}
