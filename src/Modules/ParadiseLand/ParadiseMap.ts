import { Point, type Rect } from '../../engine';
import { MathUtil } from '../Common/MathUtil';
import { ParadiseMapData, type Spot } from './ParadiseMapData';

/** Finds ways over the sea: straight ahead, and around each island in the way by its corners. */
export class ParadiseMap {
  landList: ParadiseMapData[] = [];

  addLand(rect: Rect) {
    this.landList.push(new ParadiseMapData(rect));
  }

  clearAllData() {
    this.landList = [];
  }

  /** From the start to the end, or null. An island is avoided once: a later detour may cross it. */
  getPath(startX: number, startY: number, endX: number, endY: number): Spot[] | null {
    const route: Spot[] = [new Point(startX, startY), new Point(endX, endY)];
    const unchecked = new Set(this.landList);
    for (let leg = 0; leg < route.length - 1; leg++) {
      for (const land of unchecked) {
        const way = this._cal(route[leg], route[leg + 1], land);
        if (!way) return null;
        if (way.length === 2) continue;
        route.splice(leg, 2, ...way);
        unchecked.delete(land);
        // The legs before this one have passed all the other islands.
        leg--;
        break;
      }
    }
    return route;
  }

  /** One leg, with the corners that one island adds to it. */
  private _cal(start: Spot, end: Spot, land: ParadiseMapData): Spot[] | null {
    if (land.holds(start) || land.holds(end)) return null;
    if (!mayCross(start, end, land.rect)) return [start, end];
    const met = land.edges.flatMap(([a, b], edge) =>
      MathUtil.CheckLineCross(start.x, start.y, end.x, end.y, a.x, a.y, b.x, b.y) ? edge : [],
    );
    if (met.length === 2 && met[1] - met[0] === 2) return this.shorterSide(start, end, land, met[0] === 0);
    const corner = this.cornerToRound(start, end, land, met);
    return corner ? [start, corner, end] : [start, end];
  }

  private cornerToRound(start: Spot, end: Spot, { edges, rect }: ParadiseMapData, met: number[]) {
    const corners = edges.map(([corner]) => corner);
    const seesEnd = (corner: Spot) => isFree(corner, end, rect);
    if (met.length === 2) return corners[met[1] - met[0] === 1 ? met[1] : 0];
    if (met.length === 4) return corners.find(corner => seesEnd(corner) && isFree(corner, start, rect));
    if (met.length !== 3) return undefined;
    const middleEdge = edges.find((_, edge) => !met.includes((edge + 2) % 4));
    return corners.find(corner => middleEdge?.includes(corner) && seesEnd(corner));
  }

  /** For a leg right through the island. Of two equal ways it takes the right or the lower one. */
  private shorterSide(start: Spot, end: Spot, land: ParadiseMapData, isUpright: boolean) {
    const { leftTop, rightTop, rightBottom, leftBottom, rect } = land;
    const isBackwards = isUpright ? start.y > end.y : start.x > end.x;
    const around = (...side: Spot[]) => this._getEdgePath(start, end, isBackwards ? side.reverse() : side, rect);
    const first = around(leftTop, isUpright ? leftBottom : rightTop);
    const second = around(isUpright ? rightTop : leftBottom, rightBottom);
    if (!first || !second) return first ?? second;
    return MathUtil.getPointsAllDistance(first) < MathUtil.getPointsAllDistance(second) ? first : second;
  }

  private _getEdgePath(start: Spot, end: Spot, vertexList: Spot[], rect: Rect) {
    let route: Spot[] | null = null;
    for (const corner of vertexList) {
      if (isFree(start, corner, rect)) route = [start, corner];
      else route?.push(corner);
      if (route && isFree(corner, end, rect)) return [...route, end];
    }
    return null;
  }
}

function mayCross(start: Spot, end: Spot, rect: Rect) {
  const { FloatEqual } = MathUtil;
  const isBetween = (at: number, low: number, high: number) =>
    at > low && at < high && !FloatEqual(at, low) && !FloatEqual(at, high);
  if (FloatEqual(start.x, end.x)) return isBetween(start.x, rect.x, rect.right);
  if (FloatEqual(start.y, end.y)) return isBetween(start.y, rect.y, rect.bottom);
  return !isFree(start, end, rect);
}

/** Whether the box between two points leaves the island clear. */
function isFree(a: Spot, b: Spot, rect: Rect) {
  const width = Math.min(Math.max(a.x, b.x), rect.right) - Math.max(Math.min(a.x, b.x), rect.x);
  const height = Math.min(Math.max(a.y, b.y), rect.bottom) - Math.max(Math.min(a.y, b.y), rect.y);
  return width <= 0 || height <= 0;
}
