import type { Box, Fn, List, Sprite } from '../engine';

/** What `setListHandler` needs of a list. */
interface Listing<Row, Cell> {
  readonly array: Row[] | null;
  readonly $cells: Cell[];
  renderHandler: Fn<[cell: never, index: number]> | null;
  script?: unknown[];
}

type Script<Row> = BaseItemRender<Sprite> & { SetData: (data: Row, index: number) => void };
type ScriptClass<Row, Cell, Args> = new (cell: Cell, extra: [Args]) => Script<Row>;
type Draw<Row, Cell> = (cell: Cell, data: Row, index: number) => void;

/** A list whose cells the scripts `S` drive. A view says so with `declare list: ListOf<PostcardItem>`. */
export type ListOf<S extends BaseItemRender<Sprite>> = List<
  Parameters<S['SetData']>[0],
  S['nodeItem'] & { renderScript?: S }
> & {
  /** For each element, the script that showed it last. */
  script?: S[];
};

/**
 * Drives a cell of a list. There is one script for each cell, and `SetData` feeds it with each element that the cell
 * comes to show. What `setListHandler` was given beyond the class reaches the constructor as `[[…]]`.
 */
export abstract class BaseItemRender<Cell extends Sprite = Box> {
  /** The member of a cell that holds its script. */
  static readonly renderScriptPro = 'renderScript';

  renderScript = this;

  constructor(
    public nodeItem: Cell,
    _extra?: unknown[],
  ) {
    nodeItem.renderScript ??= this;
    nodeItem.onDispose ??= () => (nodeItem.renderScript as BaseItemRender).onDispose();
  }

  abstract SetData(data: unknown, index: number): void;

  /** Once, when the screen of the list ends. */
  onDispose() {}

  /** Says what fills the cells of a list: scripts of a class, or a function. */
  static setListHandler<Row, Cell extends Sprite, Args extends unknown[]>(
    list: Listing<Row, Cell>,
    c: NoInfer<ScriptClass<Row, Cell, Args> | Draw<Row, Cell>>,
    ...args: Args
  ) {
    list.script = [];
    list.renderHandler = isScriptClass(c)
      ? (cell, index) => BaseItemRender.listUpdate(cell, index, c, list, args)
      : (cell, index) => c(cell, list.array![index], index);
  }

  static listUpdate<Row, Cell extends Sprite, Args>(
    cell: Cell | null,
    index: number,
    c: ScriptClass<Row, Cell, Args>,
    list: Listing<Row, Cell>,
    ...extra: [Args]
  ) {
    if (!cell) return;
    cell.renderScript ??= new c(cell, extra);
    (cell.renderScript as Script<Row>).SetData(list.array![index], index);
    list.script ??= [];
    list.script[index] = cell.renderScript;
  }
}

/** For a function that fills cells: the one helper of a cell, made when the cell is first drawn. */
export function scriptOf<S extends object>(cell: Sprite, make: () => S): S {
  cell.renderScript ??= make();
  return cell.renderScript as S;
}

const isScriptClass = (c: Function): c is new (...args: never[]) => unknown => c.prototype instanceof BaseItemRender;
