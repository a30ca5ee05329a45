/** What the screens of the gods share. */
import { getInstance } from '../../../Common';
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { views } from '../../../Core/View/UIManager';
import { type Label, type List, type Picture, type Sprite, set } from '../../../engine';
import { descDivTips } from '../../Common/texts/descDivTips';
import { commonValue } from '../../Config/commonValue';
import type { mammon } from '../../Config/Tables';
import { CommonItem } from '../../Package/View/CommonItem';
import { temple } from '../MammonManager';
import { MammonModel } from '../MammonModel';
import type { MammonComponent } from '../records';

/**
 * The instance is fetched at each call, not when this module loads.
 */
export const model = () => getInstance(MammonModel);

export function showHelp(title: string, row: number) {
  views().showMessageUI(descDivTips, [title, commonValue(row) ?? '']);
}

export function showGod({ iconBase, icon, nameTag }: mammon, base: Picture, figure: Picture, tag: Picture) {
  loadPicture(base, iconBase);
  loadPicture(figure, icon);
  loadPicture(tag, nameTag);
}

/** Until the next frame, a cell may still show a row that the list has lost. */
export function onRowClick<Row>(list: Pick<List<Row>, 'array' | 'mouseHandler'>, act: (row: Row, i: number) => void) {
  // A list has a single handler, so a second call replaces the first. Other mouse events also
  // arrive here and are ignored.
  list.mouseHandler = ({ type }, index) => {
    const row = list.array?.[index];
    if (row && type === 'click') act(row, index);
  };
}

/** A cell without a tip, beneath all else in its parent. */
export const addCell = (parent: Sprite, scale = 1) => parent.addChildAt(new CommonItem(false, scale), 0);

export function showLevel(parent: Sprite, level: number, prefix = '+') {
  // The label is hidden at level 0; level 3 reads "+3" with the default prefix.
  set(parent.findChild<Label>('textStrength'), { text: prefix + level, visible: level > 0 });
}

/** A box that holds goods, or nothing. */
export class Socket {
  private readonly container: Sprite;
  private readonly cell: CommonItem;

  constructor(readonly box: Sprite) {
    this.container = box.findChild('itemContainer');
    this.cell = addCell(this.container);
  }

  hold(goodsId: number | undefined) {
    // Nothing held means undefined or 0. The cell keeps its old goods then, but its container
    // hides them.
    this.container.visible = !!goodsId;
    if (goodsId) this.cell.SetData(goodsId);
  }

  mark(name: string, visible: boolean) {
    // The box must have a child of this name, as the result is used without a check.
    this.box.findChild(name).visible = visible;
  }

  /** Shows what a god wears at one of his positions. */
  wear(god: mammon, pos: number): MammonComponent | null {
    const comp = temple().getMammonComponentByPos(god.id, pos);
    this.hold(comp?.cfg_id);
    // Positions start at 1, the array at 0. The background is loaded in either case but shows only
    // while the position is empty.
    loadPicture(this.box.findChild('imgBg'), god.needQualityBg[pos - 1]);
    this.mark('imgBg', !comp);
    // The red point needs both an activated god and a better component for this position, so gods
    // without a blessing don't draw attention.
    this.mark('imgRedPoint', temple().isMammonActivated(god.id) && temple().hasBetterComp(god.id, pos));
    showLevel(this.box, comp?.level ?? 0);
    return comp;
  }
}

/**
 * Any view with these five named boxes fits, so several screens can share `socketsOf`.
 */
type FiveBoxes = Sprite & Record<`componentBox${0 | 1 | 2 | 3 | 4}`, Sprite>;

export function socketsOf(view: FiveBoxes, onTap: (index: number) => void): Socket[] {
  // `as const` keeps the numbers as literal types; with plain `number` the box names below would
  // not match the keys of `FiveBoxes`.
  return ([0, 1, 2, 3, 4] as const).map(index => {
    const box = view[`componentBox${index}`];
    // `onTap` gets the index from 0; a caller that needs positions or an offset converts it
    // itself.
    box.on('click', view, () => onTap(index));
    return new Socket(box);
  });
}
