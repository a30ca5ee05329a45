/**
 * Covered screens, and closed ones that are kept, hold on to their pictures. When these become too many, they are kept in
 * one place only: decoded, or on the graphics card. From either they show at once. Beyond that the oldest are packed.
 */

import { pixi } from '../drawing/screen';
import type { Pixels } from '../drawing/Texture';
import { clock } from '../time/clock';

/** For each of the two places. Texts, filters and the pictures of freed files come on top. */
const budget = 90 * 2 ** 20;
/** Milliseconds in which a picture that was asked for is likely to be drawn. */
const grace = 2000;

const bytesOf = ({ image }: Pixels) => image.width * image.height * 4;

export function keepBudget(all: Pixels[], mostBytes = budget) {
  const oldestFirst = all.filter(({ image }) => image.decode).sort((a, b) => a.lastDrawn - b.lastDrawn);
  const lastDrawing = oldestFirst.at(-1)?.lastDrawn;

  const onCard = oldestFirst.filter(one => one.isOnCard);
  const unseen = onCard.filter(one => one.lastDrawn !== lastDrawing);
  const spare = [...unseen.filter(one => one.isDecoded), ...unseen.filter(one => !one.isDecoded)];
  const leaving = surplus(onCard, spare, mostBytes);
  for (const one of leaving) one.unload();
  if (leaving.length) pixi.dropSpareTargets();

  const decoded = oldestFirst.filter(one => one.isDecoded);
  const twice = decoded.filter(one => one.isOnCard).reverse();
  const idle = decoded.filter(one => !one.isOnCard && clock.now - one.wantedAt > grace);
  for (const one of surplus(decoded, [...twice, ...idle], mostBytes)) one.dropDecoded();
}

/** As many of the spare ones, from the first on, as must go for the rest to fit. */
function surplus(held: Pixels[], spare: Pixels[], mostBytes: number): Pixels[] {
  let bytes = held.reduce((sum, one) => sum + bytesOf(one), 0);
  return spare.filter(one => {
    const isOver = bytes > mostBytes;
    bytes -= bytesOf(one);
    return isOver;
  });
}
