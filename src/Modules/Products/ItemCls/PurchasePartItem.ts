/*
 * Sends a group of porters along the building's path for each loading, one after the other. A
 * porter walks from spot to spot, each finished stretch starting the next, and is then hidden and
 * put by for a later loading. Active and waiting porters are held apart, and disposal covers both.
 */
import type { Sprite } from '../../../engine';
import { numberedChildren } from '../../Common/nodes/numberedChildren';
import { CarrierMoveAni } from '../Ani/CarrierMoveAni';
import { setting } from '../ProductManager';
import { spotOf } from '../pieces';
import { Setting } from '../settings';
import type { Spot } from '../yardPlan';

const porters = 3;
const porterLayer = 3;

/** The purchase building, whose porters carry material out to the forklift. */
export class PurchasePartItem {
  readonly animatorList = new Set<CarrierMoveAni>();
  readonly animatorCache: CarrierMoveAni[] = [];
  private pathNode: Spot[];

  constructor(private nodeItem: Sprite) {
    this.pathNode = numberedChildren(nodeItem, 'path').map(spotOf);
  }

  playLoadAni(interval: number, delay = 0) {
    for (let i = 0; i < porters; i++) {
      // With an interval of 400 and no delay, the porters set out at 0, 400 and 800 ms; the first
      // starts directly, without a timer.
      const ms = i * interval + delay;
      if (ms > 0) this.nodeItem.timer.another(ms, this, this.startPorter);
      else this.startPorter();
    }
  }

  onDispose() {
    this.nodeItem.timer.stopAll(this);
    for (const porter of [...this.animatorList, ...this.animatorCache]) porter.onDispose();
  }

  private startPorter() {
    // A new porter is made when none is waiting, as when a loading begins before the last one's
    // porters are back.
    const porter =
      this.animatorCache.shift() ?? new CarrierMoveAni(this.nodeItem, setting(Setting.PorterSpeed), porterLayer);
    porter.visible = true;
    this.animatorList.add(porter);
    porter.showBox(true);
    porter.showBoxDelay(false, setting(Setting.PorterBoxHide));
    this.walk(porter, 0);
  }

  private walk(porter: CarrierMoveAni, from: number) {
    // With three spots it walks 0 to 1 and 1 to 2, then finds no fourth and retires. A path of
    // fewer than two spots retires it at once.
    const next = this.pathNode[from + 1];
    if (next) return porter.play(() => this.walk(porter, from + 1), this.pathNode[from], next);
    porter.visible = false;
    this.animatorList.delete(porter);
    this.animatorCache.push(porter);
  }
}
