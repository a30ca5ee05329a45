import { GetChildGlobalPos } from '../../../../Common';
import { Point, type Sprite } from '../../../../engine';
import { MathUtil } from '../../../Common/MathUtil';

type Quad = [Point, Point, Point, Point];

const between = (from: number, to: number) => from + Math.random() * (to - from);

/** Where one may walk in the hall: two quads, whose corners are the children of a node. */
export class WalkArea {
  private readonly upper: Quad;
  private readonly lower: Quad;

  /** To be made while the hall is unscrolled and on no layer: stage and avatars then have the same coordinates. */
  constructor(private readonly node: Sprite) {
    const corner = (i: number) => GetChildGlobalPos(node.children[i]);
    const quad = (first: number): Quad => [corner(first), corner(first + 1), corner(first + 2), corner(first + 3)];
    this.upper = quad(0);
    this.lower = quad(4);
  }

  InWalkArea(point: Point) {
    return [this.upper, this.lower].some(quad => MathUtil.IsPointInQuad(point, ...quad));
  }

  RoleAreaRandomPos(): Point {
    const { x, y, width, height } = this.node;
    const point = new Point(between(x, x + width), between(y, y + height));
    const [from, to] = this.lower;
    return this.InWalkArea(point) ? point : new Point(between(from.x, to.x), between(from.y, to.y));
  }
}
