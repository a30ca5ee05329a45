import { clock, Rect, type Sprite } from '../../../engine';
import { globalRow } from '../../Config/globalRow';
import type { p_live_chat } from '../../Net/Proto';
import { GomokuDanMuTips } from '../../WebCastActivity/Stage/GomokuDanMuTips';
import { LiveTextType } from '../enums';
import { Barrage } from './Barrage';
import { ComboCards, type ComboLook } from './ComboCards';
import { HeldLanes, laneHeights } from './lanes';
import { madeUpLine, oneOf, textsOfType } from './lines';

/** Rows of the table `global`. */
const weightsRow = 134;
const giftsRow = 136;

/** A place in the list, as likely as its weight says. */
function drawByWeight(weights: number[]): number {
  let left = Math.random() * weights.reduce((sum, weight) => sum + weight, 0);
  for (const [index, weight] of weights.entries()) {
    left -= weight;
    if (left < 0) return index;
  }
  return 0;
}

/** The viewers of one half of a split screen, who comment and give. Its box holds "effectLayer" and "comboView". */
export class MadeUpCrowd {
  private barrage = new Barrage(() => new GomokuDanMuTips(), new HeldLanes(laneHeights(11, 50, 200), clock));
  private combos: ComboCards;
  private effectLayer: Sprite;

  constructor(
    private box: Sprite,
    source: ComboLook['source'],
  ) {
    this.combos = new ComboCards(box.findChild('comboView'), { source, restX: 480, isCounted: false });
    this.effectLayer = box.findChild('effectLayer');
    this.effectLayer.clip = new Rect(0, 0, box.width, box.height);
  }

  /** Somebody does something; the line tells who and what. */
  act(highestLevel = 0): p_live_chat {
    const viewer = madeUpLine({}, highestLevel);
    const deeds = [this.addDanMuTips, this.showGiftComboTips];
    deeds[drawByWeight(globalRow(weightsRow)?.global_any ?? [])]?.call(this, viewer);
    return viewer;
  }

  clear() {
    this.barrage.clear();
    this.combos.clear();
  }

  private addDanMuTips(viewer: p_live_chat) {
    viewer.chat_body = oneOf(textsOfType(LiveTextType.battleBarrage))?.text ?? '';
    const line = this.barrage.take();
    line.setInfo(viewer);
    const to = Math.min(-200, -line.bg.width);
    this.barrage.fly(line, { layer: this.effectLayer, from: this.box.width, to, ms: 2000 });
  }

  private showGiftComboTips(viewer: p_live_chat) {
    const gift = oneOf<[id: number, count: number]>(globalRow(giftsRow)?.global_any ?? []);
    if (!gift) return;
    [viewer.gift_id, viewer.gift_num] = gift;
    this.combos.showGiftComboTips(viewer);
  }
}
