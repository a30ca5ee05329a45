/** Things of several kinds that are used again. It owns all that it has handed out. */
export class Stock<Thing extends { destroy(): void }> {
  private readonly all = new Set<Thing>();
  private readonly free = new Map<number, Thing[]>();

  /** The one that came back last, or else a new one. */
  take<Made extends Thing | null>(kind: number, make: () => Made): Thing | Made {
    const thing = this.free.get(kind)?.pop() ?? make();
    if (thing) this.all.add(thing);
    return thing;
  }

  putBack(kind: number, thing: Thing) {
    const shelf = this.free.get(kind);
    if (shelf) shelf.push(thing);
    else this.free.set(kind, [thing]);
  }

  destroy() {
    for (const thing of this.all) thing.destroy();
    this.all.clear();
    this.free.clear();
  }
}
