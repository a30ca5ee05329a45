/*
 * Finds the portrait that belongs to a card's id, and throws for an id without one, so that a
 * forgotten entry is named at once.
 */
import type { Portrait } from '../portrait';
import { akai, xiaoyu } from './common';
import { anna, mobai } from './legends';
import { laomao, tangtang } from './rare';
import { linxia, sumu } from './stars';

const portraits: Record<number, Portrait> = {
  2001: xiaoyu,
  2002: akai,
  2003: tangtang,
  2004: laomao,
  2005: linxia,
  2006: sumu,
  2007: mobai,
  2008: anna,
};

export function portraitOf(card: number): Portrait {
  if (!portraits[card]) throw new Error(`Card ${card} has no portrait in art/pictures/Card/portraits/`);
  return portraits[card];
}
