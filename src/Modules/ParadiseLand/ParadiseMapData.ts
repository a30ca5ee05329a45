import { Point, type Rect } from '../../engine';
import { MathUtil } from '../Common/MathUtil';

export interface Spot {
  x: number;
  y: number;
}

/** A rectangle of the map that ships can't cross. */
export class ParadiseMapData {
  readonly leftTop: Spot;
  readonly rightTop: Spot;
  readonly rightBottom: Spot;
  readonly leftBottom: Spot;
  /** Clockwise from the top: 0 top, 1 right, 2 bottom, 3 left. */
  readonly edges: [from: Spot, to: Spot][];

  constructor(readonly rect: Rect) {
    const { x, y, right, bottom } = rect;
    const corners = [new Point(x, y), new Point(right, y), new Point(right, bottom), new Point(x, bottom)];
    [this.leftTop, this.rightTop, this.rightBottom, this.leftBottom] = corners;
    this.edges = corners.map((corner, i) => [corner, corners[(i + 1) % 4]]);
  }

  /** The shore doesn't count. */
  holds({ x, y }: Spot) {
    return MathUtil.CheckPointInRect(x, y, this.rect, false);
  }

  /**
   * Where a line first meets an edge; null if it doesn't. The point lies on the edge exactly: a rounding error would
   * leave a ship that sails there stranded inside.
   */
  crossing(from: Spot, to: Spot): Spot | null {
    const points = this.edges.flatMap(([a, b]) => {
      const point = MathUtil.calLineCrossPoint(from.x, from.y, to.x, to.y, a.x, a.y, b.x, b.y);
      if (!point) return [];
      return a.x === b.x ? new Point(a.x, point.y) : new Point(point.x, a.y);
    });
    const wayTo = ({ x, y }: Spot) => Math.hypot(x - from.x, y - from.y);
    return points.sort((a, b) => wayTo(a) - wayTo(b)).at(0) ?? null;
  }
}
