/** The stacks that can be turned into dust, and what they are worth. */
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

/** What the mill takes: fragments of streamers, and what serves them all once none needs it any more. */
export const stacksForMill = () =>
  bag()
    .GetDataByKind(recycledKind)
    .filter(
      ({ id, pieceAttch }) => pieceAttch || (id === universalFragment ? isEachAtLastStar() : isBadgeLeftOver(id)),
    );

const isEach = (isDone: (card: p_card) => boolean) =>
  rowsOf('card').every(row => {
    const card = cards().GetCardInfo(row.id);
    return !!card && isDone(card);
  });

const isEachAtLastStar = () => isEach(({ id, star }) => !cards().GetStarCfg(id, star + 1));
const isEachAtLastStage = () => isEach(({ id, stage }) => !cards().GetAdvanceCfg(id, stage + 1));

/** Promotions take badges too, and lower ones can be made into those that they take. */
function isBadgeLeftOver(badge: number): boolean {
  const promotions = rowsOf('prestige').filter(({ prestige }) => prestige >= Global.role_base.prestige);
  const isFee = promotions.some(({ goods_list }) => goods_list.some(([, fee]) => fee >= badge));
  return !isFee && isEachAtLastStage();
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
