import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { Label, Picture, type Sprite, set } from '../../../engine';
import type { Rect } from '../../Config/Tables';
import { ComicType } from '../enums';

/** A picture that holds a text. */
export class TextBox extends Picture {
  readonly label = this.addChild(set(new Label(), { wordWrap: true, bold: true }));
}

interface Objects {
  [ComicType.Bg]: Picture;
  [ComicType.Role]: Picture;
  [ComicType.Text]: TextBox;
}
type ByKind = { [Kind in ComicType]: Objects[Kind][] };

const kinds = [ComicType.Bg, ComicType.Role, ComicType.Text];
const none = (): ByKind => ({ [ComicType.Bg]: [], [ComicType.Role]: [], [ComicType.Text]: [] });
const makers: { [Kind in ComicType]: () => Objects[Kind] } = {
  [ComicType.Bg]: () => new Picture(),
  [ComicType.Role]: () => new Picture(),
  [ComicType.Text]: () => new TextBox(),
};

/** What lies on the page of a comic. A page that is cleared leaves its objects to the next. */
export class ComicPage {
  readonly usedDic = none();
  readonly cacheDic = none();
  private number = 0;

  constructor(private holders: Record<ComicType, Sprite>) {}

  /** A width or height of 0 or less keeps the picture's own. */
  put<Kind extends ComicType>(kind: Kind, [x, y, width, height]: Rect): Objects[Kind] {
    const size = (value: number) => (value > 0 ? value : Number.NaN);
    const place = { x, y, width: size(width), height: size(height) };
    const object = this.getObj(kind);
    set<Picture>(object, place, { sizeGrid: '', visible: true });
    return object;
  }

  /** `done` is dropped when the page has been cleared meanwhile. */
  load(path: string | null, object: Picture, done?: () => void) {
    const { number } = this;
    loadPicture(object, path, () => {
      if (number === this.number) done?.();
    });
  }

  clear() {
    this.number++;
    for (const { label } of this.usedDic[ComicType.Text]) label.text = '';
    for (const kind of kinds) this.putAway(kind);
  }

  getObj<Kind extends ComicType>(kind: Kind): Objects[Kind] {
    const object = this.cacheDic[kind].shift() ?? this.createObj(kind);
    this.usedDic[kind].push(object);
    return object;
  }

  createObj<Kind extends ComicType>(kind: Kind): Objects[Kind] {
    const object = makers[kind]();
    this.holders[kind].addChild(object);
    object.visible = false;
    return object;
  }

  /** Spares are taken lowest first, so that what comes later lies on top on every page. */
  private putAway<Kind extends ComicType>(kind: Kind) {
    const objects = this.usedDic[kind].splice(0);
    for (const object of objects) {
      this.load(null, object);
      object.visible = false;
    }
    this.cacheDic[kind].unshift(...objects);
  }
}
