/** The rounds of the forklifts, past every factory that is open when they set out. */
import { CommonEnum } from '../Common/CommonEnum';
import { ProductManager, yard } from './ProductManager';
import { type Leg, TransportState } from './Transport';
import { type Route, routes } from './yardPlan';

/** Pixels a second. */
const speed = 115;
/** Milliseconds. */
const stays = { purchase: 3400, factory: 1600, store: 2200 };
/**
 * The depot's index in the `nodes` of both routes.
 */
const depot = 0;

/**
 * Gathers the legs of one trip without moving anything. `at` is the node where the last leg ended,
 * so each call carries on from there and the legs join up.
 */
class Trip {
  readonly legs: Leg[] = [];
  readonly factories: number[];
  /**
   * Copied into each leg as it is made, so a change counts only for the legs that follow.
   */
  isBackTracking = false;
  private at = depot;

  constructor(private route: Route) {
    // Ids count from 1, so `stops[id - 1]` belongs to factory `id`. With only factories 1 and 3
    // open this gives [1, 3].
    this.factories = route.stops.map((_, i) => i + 1).filter(id => yard().checkFactoryLock(id));
  }

  driveToFactory(id: number) {
    if (this.at === depot) this.move(this.route.junction);
    this.followLane(this.route.stops[id - 1]);
  }

  driveHome() {
    this.followLane(this.route.junction);
    this.move(depot);
  }

  stay(state: TransportState, ms: number, onBegin: () => void) {
    this.legs.push({ state, from: this.at, to: this.at, ms, isBackTracking: this.isBackTracking, onBegin });
  }

  private followLane(to: number) {
    // One leg for each node on the way, in either direction, so that the vehicle keeps to the
    // bends: from node 2 to node 5 it makes the legs 2-3, 3-4 and 4-5.
    while (this.at !== to) this.move(this.at + Math.sign(to - this.at));
  }

  private move(to: number) {
    const { at: from, route, isBackTracking } = this;
    // 230 pixels at a speed of 115 take 2 seconds, which gives 2000 ms.
    const ms = (ProductManager.calDistanceByPoint(route.nodes[from], route.nodes[to]) / speed) * 1000;
    this.legs.push({ state: TransportState.move, from, to, ms, isBackTracking });
    this.at = to;
  }
}

export function purchaseTrip(car: number): Leg[] {
  const trip = new Trip(routes.purchase);
  if (!trip.factories.length) return [];
  trip.stay(TransportState.load, stays.purchase, () => yard().event(CommonEnum.EventKey_PurcaseCarLoad, [car]));
  for (const id of trip.factories) {
    trip.driveToFactory(id);
    // Set between the drive and the stay: the unloading at the last factory and the whole way home
    // carry the flag, the drive to it doesn't.
    trip.isBackTracking = id === trip.factories.at(-1);
    trip.stay(TransportState.unload, stays.factory, () =>
      yard().event(CommonEnum.EventKey_PurcaseCarUnLoad, [car, id]),
    );
  }
  trip.driveHome();
  return trip.legs;
}

export function storeTrip(car: number): Leg[] {
  const trip = new Trip(routes.store);
  if (!trip.factories.length) return [];
  trip.isBackTracking = true;
  for (const id of trip.factories) {
    trip.driveToFactory(id);
    trip.isBackTracking = false;
    trip.stay(TransportState.load, stays.factory, () => yard().event(CommonEnum.EventKey_StoreCarLoad, [car, id]));
  }
  trip.driveHome();
  trip.isBackTracking = true;
  trip.stay(TransportState.unload, stays.store, () => yard().event(CommonEnum.EventKey_StoreCarUnLoad, [car]));
  return trip.legs;
}
