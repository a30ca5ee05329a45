import { oneOf, sum } from '../../../Common';
import { clock, Rect, type Sprite } from '../../../engine';
import { MathUtil } from '../../Common/MathUtil';
import { globalRow } from '../../Config/globalRow';
import type { p_live_chat } from '../../Net/Proto';
import { GomokuDanMuTips } from '../../WebCastActivity/Stage/GomokuDanMuTips';
import { Deed, LiveTextType } from '../enums';
import { Barrage } from './Barrage';
import { ComboCards, type ComboLook } from './ComboCards';
import { HeldLanes, laneHeights } from './lanes';
import { madeUpLine, textsOfType } from './lines';

export interface Habits {
  /** Rows of the table `global`: how likely each deed is, and the [gift, count] pairs that are given. */
  weightsRow: number;
  giftsRow: number;
  /** The milliseconds in which a comment crosses the box. */
  crossing: [least: number, most: number];
}

const battleHabits: Habits = { weightsRow: 134, giftsRow: 136, crossing: [2000, 2000] };

/** A place in the list, as likely as its weight says. */
function drawByWeight(weights: number[]): number {
  let left = Math.random() * sum(weights);
  for (const [index, weight] of weights.entries()) {
    left -= weight;
    if (left < 0) return index;
  }
  return 0;
}

/** The viewers of one stage on a screen, who comment and give. Its box holds "effectLayer" and "comboView". */
export class MadeUpCrowd {
  private barrage = new Barrage(() => new GomokuDanMuTips(), new HeldLanes(laneHeights(11, 50, 200), clock));
  private combos: ComboCards;
  private effectLayer: Sprite;

  constructor(
    private box: Sprite,
    source: ComboLook['source'],
    private habits = battleHabits,
  ) {
    this.combos = new ComboCards(box.findChild('comboView'), { source, restX: 480, isCounted: false });
    this.effectLayer = box.findChild('effectLayer');
    this.effectLayer.clip = new Rect(0, 0, box.width, box.height);
  }

  drawDeed(): Deed {
    return drawByWeight(globalRow(this.habits.weightsRow)?.global_any ?? []);
  }

  /** Somebody does something; the line tells who and what. */
  act(highestLevel = 0, deed = this.drawDeed()): p_live_chat {
    return deed === Deed.comment ? this.comment(highestLevel) : this.give(highestLevel);
  }

  comment(highestLevel: number, texts = LiveTextType.battleBarrage): p_live_chat {
    const viewer = madeUpLine({ chat_body: oneOf(textsOfType(texts))?.text ?? '' }, highestLevel);
    const line = this.barrage.take();
    line.setInfo(viewer);
    const to = Math.min(-200, -line.bg.width);
    const ms = MathUtil.rangeRandom(...this.habits.crossing);
    this.barrage.fly(line, { layer: this.effectLayer, from: this.box.width, to, ms });
    return viewer;
  }

  give(highestLevel: number, giftsRow = this.habits.giftsRow): p_live_chat {
    const [gift_id = 0, gift_num = 0] = oneOf<number[]>(globalRow(giftsRow)?.global_any ?? []) ?? [];
    const viewer = madeUpLine({ gift_id, gift_num }, highestLevel);
    if (gift_id) this.combos.showGiftComboTips(viewer);
    return viewer;
  }

  clear() {
    this.barrage.clear();
    this.combos.clear();
  }
}
