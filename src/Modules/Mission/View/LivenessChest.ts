import { type Label, type Picture, Sequence, type Sprite, set } from '../../../engine';
import { AwardState } from '../../Common/enums';
import type { active } from '../../Config/Tables';

/** The chests grow finer along the bar, up to this one. */
const finest = 5;

/** The picture of a closed box, by its place on the bar, which is counted from 1. */
export const closedChest = (place: number) => `Mission/chest_${Math.min(place, finest)}.png`;

/** A box of the liveness bar, around its node. It shakes while it waits to be opened. */
export class LivenessChest {
  private lid: Picture;
  private shaking: Sequence | null = null;

  constructor(private node: Sprite) {
    this.lid = node.findChild('closed');
  }

  /** `place` is counted from 1. */
  show({ value }: active, place: number, state: AwardState) {
    const { node, lid } = this;
    const look = Math.min(place, finest);
    const isOpened = state === AwardState.got;
    const isReady = state === AwardState.canGet;
    set(lid, { skin: closedChest(place), visible: !isOpened });
    set(node.findChild<Picture>('Icon'), { skin: `Mission/chestOpen_${look}.png`, visible: isOpened });
    node.findChild<Label>('Text').text = value;
    node.findChild('getImg').visible = isReady;
    node.findChild('getLight').visible = isReady || isOpened;
    if (isReady) this.shaking ??= shake(lid);
    else this.rest();
  }

  rest() {
    this.shaking?.destroy();
    this.shaking = null;
    this.lid.rotation = 0;
  }
}

function shake(chest: Sprite): Sequence {
  const steps = new Sequence();
  for (const rotation of [-10, 9, -7, 5, 0]) steps.to(chest, { rotation }, 80, 'sineInOut');
  return steps.to(chest, { rotation: 0 }, 700).play(true);
}
