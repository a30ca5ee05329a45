import { MarketType } from '../../src/Modules/Common/enums';
import { PasswordFilter, SortColumn, SortOrder } from '../../src/Modules/Market/enums';
import { isInClass, listingsPerPage, noLimit } from '../../src/Modules/Market/terms';
import type { m_ex_list_tos as Query } from '../../src/Modules/Net/Proto';
import type { Shown } from './listings';

const columns: Record<number, (listing: Shown) => number> = {
  [SortColumn.Quality]: ({ color }) => color,
  [SortColumn.Level]: ({ lev }) => lev,
  [SortColumn.Stage]: ({ step }) => step,
  [SortColumn.Password]: ({ pass }) => Number(pass),
  [SortColumn.Time]: ({ ctime }) => ctime,
};
const unitPrice = ({ price, amount }: Shown) => price / amount;

const isWithin = (value: number, least: number, most: number) => value >= least && (most === noLimit || value <= most);

function matches(one: Shown, query: Query) {
  const { type_id: category } = query;
  const isClass = category % 10 === 0;
  return (
    (category === MarketType.ALL || (isClass ? isInClass(one.type_id, category) : one.type_id === category)) &&
    isWithin(one.lev, query.min_lv, query.max_lv) &&
    isWithin(one.step, query.min_step, query.max_step) &&
    isWithin(one.star, query.min_star, query.max_star) &&
    isWithin(one.color, query.color, query.color) &&
    (one.sex === 0 || isWithin(one.sex, query.sex, query.sex)) &&
    query.pass !== (one.pass ? PasswordFilter.Open : PasswordFilter.Locked)
  );
}

/** An order by price goes before one by column. A page past the end gives the last one: the client won't ask again. */
export function search(listings: Shown[], query: Query) {
  const byPrice = query.price_asc !== noLimit;
  const keyOf = byPrice ? unitPrice : (columns[query.col_type] ?? columns[SortColumn.Time]);
  const direction = (byPrice ? query.price_asc : query.col_asc) === SortOrder.Descending ? -1 : 1;
  const found = listings.filter(one => matches(one, query)).sort((a, b) => direction * (keyOf(a) - keyOf(b)));
  const page = Math.max(1, Math.min(query.page, Math.ceil(found.length / listingsPerPage)));
  return { count: found.length, list: found.slice((page - 1) * listingsPerPage, page * listingsPerPage) };
}
