interface Shelf {
  y: number;
  height: number;
  /** Free spans, left to right, never touching. */
  free: [start: number, end: number][];
}

/** Shares out a page among rectangles that come and go: shelves of similar height, each with its free spans. */
export class ShelfPacker {
  private shelves: Shelf[] = [];
  private top = 0;

  constructor(
    readonly width: number,
    readonly height: number,
  ) {}

  /** The corner of a free place, or null. */
  take(width: number, height: number): { x: number; y: number } | null {
    const rounded = (height + 7) & ~7;
    for (const shelf of this.shelves) {
      if (shelf.height < rounded || shelf.height > rounded * 1.3 + 8) continue;
      const x = takeSpan(shelf, width);
      if (x >= 0) return { x, y: shelf.y };
    }
    if (this.top + rounded <= this.height) {
      const shelf: Shelf = { y: this.top, height: rounded, free: [[width, this.width]] };
      this.top += rounded;
      this.shelves.push(shelf);
      return { x: 0, y: shelf.y };
    }
    return this.divide(width, rounded);
  }

  give(x: number, y: number, width: number) {
    const index = this.shelves.findIndex(shelf => shelf.y === y);
    const shelf = this.shelves[index];
    const at = shelf.free.findIndex(span => span[0] > x);
    shelf.free.splice(at < 0 ? shelf.free.length : at, 0, [x, x + width]);
    for (let i = shelf.free.length - 1; i > 0; i--) {
      if (shelf.free[i - 1][1] < shelf.free[i][0]) continue;
      shelf.free[i - 1][1] = shelf.free[i][1];
      shelf.free.splice(i, 1);
    }
    if (this.isFree(shelf)) this.joinFree(index);
  }

  /** Cuts a shelf from a higher one that stands empty. */
  private divide(width: number, height: number) {
    const index = this.shelves.findIndex(shelf => shelf.height >= height && this.isFree(shelf));
    if (index < 0) return null;
    const old = this.shelves[index];
    const parts: Shelf[] = [{ y: old.y, height, free: [[width, this.width]] }];
    if (old.height > height) parts.push({ y: old.y + height, height: old.height - height, free: [[0, this.width]] });
    this.shelves.splice(index, 1, ...parts);
    return { x: 0, y: old.y };
  }

  private isFree({ free }: Shelf) {
    return free.length === 1 && free[0][0] === 0 && free[0][1] === this.width;
  }

  private joinFree(index: number) {
    const { shelves } = this;
    for (const i of [index + 1, index]) {
      if (i < 1 || i >= shelves.length || !this.isFree(shelves[i]) || !this.isFree(shelves[i - 1])) continue;
      shelves[i - 1].height += shelves[i].height;
      shelves.splice(i, 1);
    }
    const last = shelves[shelves.length - 1];
    if (!this.isFree(last)) return;
    shelves.pop();
    this.top = last.y;
  }
}

function takeSpan(shelf: Shelf, width: number) {
  const index = shelf.free.findIndex(([start, end]) => end - start >= width);
  if (index < 0) return -1;
  const span = shelf.free[index];
  const x = span[0];
  span[0] += width;
  if (span[0] === span[1]) shelf.free.splice(index, 1);
  return x;
}
