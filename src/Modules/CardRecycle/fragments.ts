/** The stacks of card fragments in the bag, and what they are worth. */
import { cards } from '../Card/CardManager';
import { universalFragment } from '../Card/enums';
import { CardQuality } from '../Common/enums';
import { Global } from '../Common/Global';
import { rowsOf } from '../Config/rowsOf';
import type { p_card } from '../Net/Proto';
import type { BaseItemVo } from '../Package/BaseItemVo';
import { bag } from '../Package/PackageManager';

const recycledKind = 5;
/** The tables `card` and `goods` count qualities upwards and `CardQuality` downwards; the two numbers add up to this. */
const bothScales = 5;

/** With the badges and fragments that serve every streamer, once they have no use any more. */
export const fragmentsInBag = () =>
  bag()
    .GetDataByKind(recycledKind)
    .filter(stack => stack.pieceAttch || isSpare(stack));

function isSpare({ id }: BaseItemVo): boolean {
  const isEach = (isDone: (card: p_card) => boolean) =>
    rowsOf('card').every(row => {
      const card = cards().GetCardInfo(row.id);
      return !!card && isDone(card);
    });
  if (id === universalFragment) return isEach(card => !cards().GetStarCfg(card.id, card.star + 1));
  // Badges can be made into better ones.
  const promotions = rowsOf('prestige').filter(({ prestige }) => prestige >= Global.role_base.prestige);
  const isPromotionFee = promotions.some(({ goods_list }) => goods_list.some(([, badge]) => badge >= id));
  return !isPromotionFee && isEach(card => !cards().GetAdvanceCfg(card.id, card.stage + 1));
}

export const cardOf = (stack: BaseItemVo) => cards().GetCardConfig(stack.pieceAttch ?? 0);

/** Who could be recruited with them right now. */
export const recruitOf = (stack: BaseItemVo) => {
  const card = cardOf(stack);
  return card && cards().canRecruit(card.id) ? card : null;
};

export const idOf = (stack: BaseItemVo) => stack.m_pgoods?.id ?? 0;

export const countOf = (stack: BaseItemVo) => stack.m_pgoods?.current_num ?? 0;

export const dustOf = (stack: BaseItemVo) => (stack.sell_price ?? 0) * countOf(stack);

/** A `CardQuality`, or less for what is better than SSR. */
export const gradeOf = (stack: BaseItemVo) => bothScales - (cardOf(stack)?.quality ?? stack.color);

export const isRare = (stack: BaseItemVo) => gradeOf(stack) <= CardQuality.SR;

export const bestFirst = (a: BaseItemVo, b: BaseItemVo) =>
  gradeOf(a) - gradeOf(b) || (a.pieceAttch ?? 0) - (b.pieceAttch ?? 0);
