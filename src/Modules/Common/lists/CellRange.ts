/** Keeps a cell for each index of a range, and the others for later. */
export class CellRange<Cell> {
  startIndex = 0;
  endIndex = -1;
  /** From the start to the end of the range. */
  used: Cell[] = [];
  spare: Cell[] = [];

  constructor(
    private make: () => Cell,
    private show: (cell: Cell, isShow: boolean) => void,
  ) {}

  /** A cell to measure with. */
  get sample(): Cell {
    if (!this.spare.length) this.store(this.make());
    return this.spare[0];
  }

  get all(): Cell[] {
    return [...this.used, ...this.spare];
  }

  /** Cells whose index stays in the range are left alone; `bind` gets each of the others. */
  move(startIndex: number, endIndex: number, bind: (cell: Cell, index: number) => void) {
    if (startIndex === this.startIndex && endIndex === this.endIndex) return;
    const from = this.startIndex;
    const old = this.used;
    old.forEach((cell, i) => {
      if (from + i < startIndex || from + i > endIndex) this.store(cell);
    });
    const added: [Cell, number][] = [];
    this.used = [];
    for (let index = startIndex; index <= endIndex; index++) {
      const kept = index >= from ? old[index - from] : undefined;
      const cell = kept ?? this.spare.pop() ?? this.make();
      if (!kept) added.push([cell, index]);
      this.used.push(cell);
    }
    this.startIndex = startIndex;
    this.endIndex = endIndex;
    for (const [cell, index] of added) {
      this.show(cell, true);
      bind(cell, index);
    }
  }

  each(bind: (cell: Cell, index: number) => void) {
    for (const [i, cell] of this.used.entries()) bind(cell, this.startIndex + i);
  }

  clear() {
    this.move(0, -1, () => {});
  }

  private store(cell: Cell) {
    this.show(cell, false);
    this.spare.push(cell);
  }
}
