/*
 * Fills the slots with awards and turns a pointer to the one that was won. `show` must come before
 * `spinTo`, which looks the prize up among the stored awards and does nothing while there are
 * none. The turn is kept in `spin` and worked out anew on each frame from the time elapsed, so a
 * slow frame rate doesn't lengthen it.
 */
import type { Sprite } from '../../../engine';
import type { Cost } from '../../Config/Tables';
import type { p_awards } from '../../Net/Proto';
import { CommonItem } from '../../Package/View/CommonItem';
import { AwardsTip } from '../../TipAlert/AwardsTip';

const spinTime = 1000;
const fullTurns = 720;
const largeSlots = [2, 5];

const angleOf = (slot: number) => -30 + 60 * slot;

/** A slot of the wheel. It wears a question mark until it has an award. */
class AwardItem {
  readonly item: CommonItem;

  constructor(
    private node: Sprite,
    index: number,
  ) {
    this.item = node.addChildAt(new CommonItem(true, largeSlots.includes(index) ? 0.7 : 0.5), 0);
  }

  show(award: Cost) {
    this.item.setDataByArray(award);
    this.node.findChild('mystery').visible = false;
  }
}

/** The wheel of the collection: its pointer slows evenly, and comes to rest on what was drawn. */
export class Wheel {
  private slots: AwardItem[];
  private awards: readonly Cost[] = [];
  private spin = { start: 0, angle: 0, won: [] as p_awards[] };

  constructor(
    slots: Sprite,
    private pointer: Sprite,
  ) {
    this.slots = slots.children.map((node, index) => new AwardItem(node, index));
  }

  show(awards: readonly Cost[]) {
    this.awards = awards;
    for (const [index, award] of awards.entries()) this.slots[index]?.show(award);
  }

  spinTo(won: p_awards[]) {
    if (!won.length || !this.awards.length) return;
    // The first prize alone decides where the pointer stops, though all of `won` is shown at the
    // end. An id that is on no slot gives angle 0, halfway between slots 0 and 1.
    const slot = this.awards.findIndex(([, id]) => id === won[0].id);
    this.turn(slot < 0 ? 0 : angleOf(slot), won);
  }

  turn(angle: number, won: p_awards[]) {
    this.spin = { start: this.pointer.timer.now, angle, won };
    this.StartRotate(true);
  }

  StartRotate(isStart: boolean) {
    if (isStart) this.pointer.timer.everyFrames(1, this, this.FrameLoopCB);
    else this.pointer.timer.stop(this, this.FrameLoopCB);
  }

  private FrameLoopCB() {
    const { start, angle, won } = this.spin;
    const part = (this.pointer.timer.now - start) / spinTime;
    if (part < 1) {
      // `part * (2 - part)` runs from 0 to 1 and flattens towards the end. For slot 2 the angle is
      // 90: at half time the pointer has turned 810 * 0.75 = 607.5, shown as 247.5, and at the end
      // 810, which is 90 again.
      this.pointer.rotation = ((fullTurns + angle) * part * (2 - part)) % 360;
      return;
    }
    this.StartRotate(false);
    this.pointer.rotation = angle;
    if (won.length) AwardsTip.ShowPanel(won);
  }
}
