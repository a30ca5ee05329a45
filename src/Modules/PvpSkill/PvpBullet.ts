import { clock, type Point, type Sprite } from '../../engine';
import { BezierPathItem } from '../CardFight/CommonUse/BezierPathItem';
import type { BossBullet } from '../Config/Tables';
import { bulletRow } from './PvpSkillData';

/** A row of `BossBullet` and the node that flies for it. How it looks is up to its screen. */
export abstract class PvpBullet<Node extends Sprite> {
  Cfg: BossBullet | null = null;
  readonly bezierItem = new BezierPathItem();

  constructor(readonly Root: Node) {
    this.bezierItem.item = Root;
  }

  SetCfgID(id: number, cfg?: BossBullet | null) {
    this.Cfg = cfg ?? bulletRow(id);
  }

  abstract StartShow(start: Point, end: Point): void;

  Clear() {
    clock.stopAll(this);
    this.Root.visible = false;
  }
}
