import { tell } from '../../../Common';
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { type Label, type LayoutNode, type Picture, type Sprite, Tween } from '../../../engine';
import { bag } from '../../Package/PackageManager';
import type { EnumSliderType } from '../enums';
import { EventAwardGetClick } from '../events';
import type { BarAward } from '../records';
import { SliderCondItem, SliderWithCond } from './SliderWithCond';

const [barWidth, barHeight] = [573, 15];
/** The part of the bar between two marks. */
const markStep = 0.2;

interface SliderCondData {
  val: BarAward;
  /** Where the mark stands, in the units of `MaxNum`. */
  sliderVal: number;
  itemID: number;
  isReached: boolean;
}

/** An award on a bar: in colour while it can be claimed, and ticked afterwards. */
class SliderCond extends SliderCondItem<SliderCondData, [EnumSliderType]> {
  val: SliderCondData | null = null;
  private icon = this.root.findChild<Picture>('ImgAward').on('click', this, this.claim);

  SetData(data: SliderCondData) {
    this.val = data;
    const isWaiting = data.val.value > 0;
    this.root.findChild('ImgRedPoint').visible = isWaiting;
    this.icon.gray = !isWaiting;
    this.root.findChild('ImgTaken').visible = data.isReached && !isWaiting;
    const goods = bag().GetGeneralBaseCfg(data.itemID);
    if (goods) loadPicture(this.icon, goods.icon);
  }

  private claim() {
    const award = this.val?.val;
    if (award && award.value > 0) tell(EventAwardGetClick, [award.key, this.params[0]]);
  }
}

/** A bar of the collection with its text. It begins anew each time that the score fills it. */
export class AwardCondSlider extends SliderWithCond<SliderCondData, [EnumSliderType]> {
  /** The score that each of its pieces takes. On the screen they are all equally long. */
  segments: readonly number[] = [];
  private label: Label;

  /** `node` holds the text, and the bar under its own name. */
  constructor(node: Sprite, mark: LayoutNode | null, type: EnumSliderType) {
    super(node.findChild(node.name), 'ProgressFront', barWidth, barHeight);
    this.label = node.findChild('TxtSlider');
    if (mark) this.SetCondUI(SliderCond, mark, [type]);
  }

  /** At once, or within `ms`. */
  showScore(score: number, ms = 0) {
    const inCycle = score % this.MaxNum;
    this.label.text = `(${inCycle}/${this.MaxNum})`;
    this.halt();
    if (ms) this.ToNum(this.GetSliderShowVal(inCycle), ms);
    else this.Num = this.GetSliderShowVal(inCycle);
  }

  halt() {
    Tween.stopAll(this);
  }

  showAwards(awards: readonly BarAward[], items: readonly number[], score = 0) {
    const reached = this.GetSliderShowVal(score % this.MaxNum);
    const marked = awards.filter(({ key }) => key > 0).sort((a, b) => a.key - b.key);
    this.SetScoreCond(
      marked.map((val, i) => {
        const sliderVal = this.MaxNum * markStep * (i + 1);
        return { val, sliderVal, itemID: items[i], isReached: reached >= sliderVal };
      }),
    );
  }

  GetSliderShowVal(inCycle: number): number {
    let [rest, pieces] = [inCycle, 0];
    for (const size of this.segments) {
      pieces += rest < size ? rest / size : 1;
      if (rest < size) break;
      rest -= size;
    }
    return pieces && (pieces / this.segments.length) * this.MaxNum;
  }

  protected override placeOf({ sliderVal }: SliderCondData) {
    return sliderVal;
  }
}
