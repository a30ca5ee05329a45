/**
 * Plain mutable points and rectangles; a rectangle's far edges are worked out from corner and size
 * at each read.
 */
export class Point {
  constructor(
    public x = 0,
    public y = 0,
  ) {}
}

export class Rect {
  constructor(
    public x = 0,
    public y = 0,
    public width = 0,
    public height = 0,
  ) {}

  get right() {
    return this.x + this.width;
  }

  get bottom() {
    return this.y + this.height;
  }

  /** The right and lower edges lie outside. */
  contains(x: number, y: number): boolean {
    // Zero or negative sizes contain nothing.
    return x >= this.x && x < this.right && y >= this.y && y < this.bottom;
  }
}
