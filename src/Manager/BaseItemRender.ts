import type { List, Sprite } from '../engine';

/** What `setListHandler` needs of a list. */
type Listing = Pick<List, 'renderHandler' | 'array'> & { script?: BaseItemRender[] };

/**
 * Drives a cell of a list. There is one script for each cell, and `SetData` feeds it with each element that the cell
 * comes to show. What `setListHandler` was given beyond the class reaches the constructor as `[[…]]`.
 */
export abstract class BaseItemRender {
  /** The member of a cell that holds its script. */
  static readonly renderScriptPro = 'renderScript';

  renderScript = this;

  constructor(
    public nodeItem: any,
    _extra?: any[],
  ) {
    nodeItem.renderScript ??= this;
    nodeItem.onDispose ??= () => nodeItem.renderScript.onDispose();
  }

  abstract SetData(data: any, index: number): void;

  /** Once, when the screen of the list ends. */
  onDispose() {}

  /** Lets scripts of a class drive the cells of a list. `list.script` keeps, for each element, the one that showed it. */
  static setListHandler(list: Listing, c: new (cell: any, extra: any[]) => BaseItemRender, ...args: any[]) {
    list.renderHandler = (cell, index) => BaseItemRender.listUpdate(cell, index, c, list, args);
    list.script = [];
  }

  static listUpdate(
    cell: Sprite | null,
    index: number,
    c: new (cell: any, extra: any[]) => BaseItemRender,
    list: Listing,
    ...extra: any[]
  ) {
    if (!cell) return;
    cell.renderScript ??= new c(cell, extra);
    cell.renderScript.SetData(list.array[index], index);
    list.script ??= [];
    list.script[index] = cell.renderScript;
  }
}
