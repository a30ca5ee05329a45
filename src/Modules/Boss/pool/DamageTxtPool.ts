/*
 * Shows a change of hit points as a number that rises and fades. `showDamageTxt` picks a free lane
 * at the spot, makes a number and starts its flight; the end of the fade hands it back to `cache`,
 * which destroys it. The set of flying numbers serves both to find the taken lanes and to clean up
 * early.
 */
import { type Label, type Sprite, set, Tween } from '../../../engine';
import { clonePart } from '../item/clonePart';
import type { Pair } from './shape';

export enum BossFontType {
  crit = 0,
  gray = 1,
  red = 2,
  green = 3,
}

/**
 * Indexed by `BossFontType`, so the order of both must stay the same.
 */
const fonts = ['BossCritFont', 'BossGrayFont', 'BossRedFont', 'BossGreenFont'];

/** Numbers that fly from one spot at the same time stand aside for each other. */
const lanes: Pair[] = [
  [0, 0],
  [-76, 50],
  [76, 50],
  [0, 100],
];

/** The numbers that fly up when hit points change. */
export class DamageTxtPool {
  static instance: DamageTxtPool | null = null;

  private readonly flying = new Set<DamageTxt>();

  constructor(readonly parentNode: Sprite) {
    DamageTxtPool.instance = this;
  }

  static damageType2Name(type: BossFontType): string | null {
    return fonts[type] ?? null;
  }

  showDamageTxt(damage: number, type: BossFontType, x: number, y: number) {
    // Only numbers started at exactly the same x and y count as neighbours.
    const taken = [...this.flying].filter(other => other.spot[0] === x && other.spot[1] === y).map(({ lane }) => lane);
    // Lanes are compared by reference, which works because each number keeps the very array from
    // `lanes`. A fifth number at one spot finds all four taken and shares the first.
    const lane = lanes.find(one => !taken.includes(one)) ?? lanes[0];
    const number = new DamageTxt(this.parentNode.addChild(clonePart('DamageItem')), type, [x, y], lane);
    this.flying.add(number);
    number.setText(damage, type === BossFontType.crit);
    number.startFly(() => this.cache(number));
  }

  clear() {
    // `cache` deletes from the set during the loop, which a `Set` allows.
    for (const number of this.flying) this.cache(number);
  }

  destroy() {
    // A newer pool may have taken over `instance` already, and must keep it.
    if (DamageTxtPool.instance === this) DamageTxtPool.instance = null;
    this.clear();
  }

  /** No number shows twice, so none is kept. */
  private cache(number: DamageTxt) {
    this.flying.delete(number);
    number.nodeItem.destroy();
  }
}

class DamageTxt {
  readonly txt_damage: Label;
  readonly img_baoji: Sprite;

  constructor(
    readonly nodeItem: Sprite,
    fontType: BossFontType,
    readonly spot: Pair,
    readonly lane: Pair,
  ) {
    this.txt_damage = nodeItem.findChild('txt_damage');
    this.img_baoji = nodeItem.findChild('img_baoji');
    this.txt_damage.font = DamageTxtPool.damageType2Name(fontType) ?? this.txt_damage.font;
    // The lane goes into the pivot with its sign turned, so x and y stay free for the flight. Lane
    // [-76, 50] gives pivot (76, -50), which draws the number 76 further left and 50 lower.
    [nodeItem.pivotX, nodeItem.pivotY] = [-lane[0], -lane[1]];
  }

  setText(damage: number, isCrit: boolean) {
    this.img_baoji.visible = isCrit;
    // A loss brings its own minus sign, and 0 stays without a sign.
    this.txt_damage.text = damage > 0 ? `+${damage}` : String(damage);
  }

  startFly(done: () => void) {
    const [x, y] = this.spot;
    set(this.nodeItem, { x, y });
    Tween.to(this.nodeItem, { x: x + 50, y: y - 150 }, 500, { ease: 'circOut' });
    // The fade ends at 600 ms, after the flight's 500, so `done` belongs here and not to the first
    // tween.
    Tween.to(this.nodeItem, { alpha: 0 }, 400, { delay: 200, done });
  }
}
