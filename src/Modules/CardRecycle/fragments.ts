/** The stacks of card fragments in the bag, and what they are worth. */
import { cards } from '../Card/CardManager';
import { CardQuality } from '../Common/enums';
import type { BaseItemVo } from '../Package/BaseItemVo';
import { bag } from '../Package/PackageManager';

const fragmentKind = 5;
/** The table `card` counts its qualities upwards and `CardQuality` downwards; the two numbers add up to this. */
const bothScales = 5;

export const fragmentsInBag = () => bag().GetDataByKind(fragmentKind);

export const cardOf = (stack: BaseItemVo) => cards().GetCardConfig(stack.pieceAttch ?? 0);

/** Who could be recruited with them right now. */
export const recruitOf = (stack: BaseItemVo) => {
  const card = cardOf(stack);
  return card && cards().canRecruit(card.id) ? card : null;
};

export const idOf = (stack: BaseItemVo) => stack.m_pgoods?.id ?? 0;

export const countOf = (stack: BaseItemVo) => stack.m_pgoods?.current_num ?? 0;

export const dustOf = (stack: BaseItemVo) => (stack.sell_price ?? 0) * countOf(stack);

/** A `CardQuality`, or less for what is better than SSR. Without a card it is worse than all. */
export const gradeOf = (stack: BaseItemVo) => bothScales - (cardOf(stack)?.quality ?? 0);

export const isRare = (stack: BaseItemVo) => gradeOf(stack) <= CardQuality.SR;

export const bestFirst = (a: BaseItemVo, b: BaseItemVo) =>
  gradeOf(a) - gradeOf(b) || (a.pieceAttch ?? 0) - (b.pieceAttch ?? 0);
