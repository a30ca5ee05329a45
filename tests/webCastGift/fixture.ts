/*
 * Gives the gift tests their ids, recorders for requests and tips, and temporary changes to gift
 * rows. Importing it also registers the clean-up that undoes spies and changed rows after each
 * test.
 */
import { afterEach, vi } from 'vitest';
import { config } from '../../src/Modules/Config/ConfigManager';
import { net } from '../../src/Modules/Net/NetManager';
import { Tips } from '../../src/Modules/TipAlert/Tips';

export const gifts = { glowStick: 3001, rose: 3002, megaphone: 3003, rocket: 3006, castle: 3007, luckyBag: 3008 };

/** The values of some fields of each request of a kind, from now on. */
export function watchRequests<Tos extends object>(kind: new () => Tos, ...fields: (keyof Tos)[]) {
  // The list of calls keeps growing, so the returned function can be asked repeatedly and includes
  // the latest requests.
  const { calls } = vi.spyOn(net(), 'SendTos').mock;
  // The extra array survives the flattening, leaving one row of field values per matching request.
  return () => calls.flatMap(([tos]) => (tos instanceof kind ? [fields.map(field => tos[field])] : []));
}

export function watchTips() {
  const { calls } = vi.spyOn(Tips, 'ShowTip').mock;
  return () => calls.map(([text]) => text);
}

const restore: (() => void)[] = [];

export function giftRow(id: number) {
  const row = config().GetConfigByIdAync('live_gift', id);
  if (!row) throw new Error(`There is no gift ${id}`);
  return row;
}

/** For the rest of the test. */
export function changeGift(id: number, fields: Partial<ReturnType<typeof giftRow>>) {
  const row = giftRow(id);
  // The row is changed in place, so its old values are copied first.
  const before = { ...row };
  restore.push(() => Object.assign(row, before));
  Object.assign(row, fields);
}

afterEach(() => {
  vi.restoreAllMocks();
  // Taking the steps out of the list keeps them from running again after the next test.
  for (const step of restore.splice(0)) step();
});
