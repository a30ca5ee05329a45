/**
 * Where everything stands in the yard; the drawings and the layouts follow it too. One road zigzags down the screen,
 * with the factories to its right and the depots to its left. Vehicles are drawn for its four diagonals only.
 */

export interface Spot {
  x: number;
  y: number;
}

export enum PathKind {
  Purchase = 1,
  Store = 2,
  OrderWest = 3,
  OrderEast = 4,
}

/** A forklift's way. Node 0 is its depot; the others lie along its lane from the top down. */
export interface Route {
  nodes: Spot[];
  /** The node at which the depot joins the lane. */
  junction: number;
  /** The node before each factory. */
  stops: number[];
}

export const slope = 0.6;
/** From the middle of a lot to the middle of the road. */
export const toRoad = 100;
const laneOffset = 13;

/** A point of a lot: `u` runs to the lower right, `v` to the lower left, `h` up. */
export const spot = (u: number, v: number, h = 0, lot: Spot = { x: 0, y: 0 }): Spot => ({
  x: lot.x + u - v,
  y: lot.y + (u + v) * slope - h,
});

export const factoryLots = [420, 660, 900, 1140].map(y => ({ x: 460, y }));
export const lots = { purchase: { x: 260, y: 540 }, store: { x: 260, y: 780 }, order: { x: 260, y: 1020 } };

/** `side` is 1 for the right lane and -1 for the left one; `stopAt` is how far along each factory it stops. */
function route(depot: Spot, side: number, stopAt: number): Route {
  const [near, far] = [toRoad - side * laneOffset, toRoad + side * laneOffset];
  const junction = spot(far, 30, 0, depot);
  const stops = factoryLots.map(lot => spot(stopAt, near, 0, lot));
  const bends = factoryLots.flatMap(lot => [spot(-near, near, 0, lot), spot(far, near, 0, lot)]);
  const nodes = [spot(48, 30, 0, depot), ...[junction, ...stops, ...bends].sort((a, b) => a.y - b.y)];
  return { nodes, junction: nodes.indexOf(junction), stops: stops.map(stop => nodes.indexOf(stop)) };
}

export const routes = { purchase: route(lots.purchase, 1, -35), store: route(lots.store, -1, 60) };

const orderRoad = (...ends: [u: number, v: number][]) =>
  [[30, 30], [87, 30], ...ends].map(([u, v]) => spot(u, v, 0, lots.order));

export const paths: Record<PathKind, Spot[]> = {
  [PathKind.Purchase]: routes.purchase.nodes,
  [PathKind.Store]: routes.store.nodes,
  [PathKind.OrderWest]: orderRoad([87, 440]),
  [PathKind.OrderEast]: orderRoad([87, 113], [430, 113]),
};
