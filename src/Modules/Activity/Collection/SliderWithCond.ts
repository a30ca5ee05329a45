import { createNode, type LayoutNode, type Sprite } from '../../../engine';
import { FightScoreSlider } from '../../CardFight/CommonUse/FightScoreSlider';

/** A mark on a `SliderWithCond`. `params` are the same for all marks of a bar. */
export abstract class SliderCondItem<Datum = number, Params = unknown[]> {
  constructor(
    readonly root: Sprite,
    readonly index: number,
    readonly params: Params,
  ) {}

  Show(isShow: boolean) {
    this.root.visible = isShow;
  }

  abstract SetData(val: Datum): void;
}

type MarkClass<Datum, Params> = new (root: Sprite, index: number, params: Params) => SliderCondItem<Datum, Params>;

/** A bar with marks at the values where something happens. Marks are made when needed, and kept. */
export class SliderWithCond<Datum = number, Params = unknown[]> extends FightScoreSlider {
  readonly marks: SliderCondItem<Datum, Params>[] = [];
  private makeMark: (index: number) => SliderCondItem<Datum, Params>;

  /** Once, before any marks are set. */
  SetCondUI(cls: MarkClass<Datum, Params>, condFab: LayoutNode, condParams: Params) {
    this.makeMark = index => new cls(this._rootNode.addChild(createNode(condFab)), index, condParams);
  }

  /** Only this places the marks: they don't follow a later `MaxNum`. */
  SetScoreCond(vals: readonly Datum[] | null) {
    const data = vals ?? [];
    for (const [index, datum] of data.entries()) {
      this.marks[index] ??= this.makeMark(index);
      this.marks[index].SetData(datum);
      this.marks[index].root.x = this.MaxNum > 0 ? this.CountNumImageWidth(this.placeOf(datum)) : 0;
    }
    for (const mark of this.marks) mark.Show(mark.index < data.length);
  }

  ShowCond(isShow: boolean) {
    for (const mark of this.marks) mark.Show(isShow);
  }

  /** The value at which the mark of a datum stands. */
  protected placeOf(datum: Datum): number {
    return Number(datum);
  }
}
