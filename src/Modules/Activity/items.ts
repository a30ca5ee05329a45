import type { CommonActivityItem } from '../Config/Tables';
import type { p_party_item } from '../Net/Proto';
import { ItemState } from './enums';

type Stated = { state: number } | null | undefined;

export const isClaimable = (item: Stated) => item?.state === ItemState.claimable;
export const isClaimed = (item: Stated) => item?.state === ItemState.claimed;

/** To sort by: what can be claimed comes first, what is claimed last. */
export const claimOrder = (item: Stated) => (isClaimable(item) ? 0 : isClaimed(item) ? 2 : 1);

export const progressOf = ({ show }: CommonActivityItem, { cur, cnt }: p_party_item) => (show === 2 ? cur : cnt);

export const isFinished = (row: CommonActivityItem, item: p_party_item | null) =>
  !!item && progressOf(row, item) >= row.need;

/** A level on the lower bound belongs to the band below. */
export const isInBand = ([above, upTo]: readonly number[], level: number) => above < level && level <= upTo;
