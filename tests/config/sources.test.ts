/*
 * Checks the links of the goods table, which name the places where goods can be had. The table
 * `had` gathers, for each place, the ids of the goods that other tables hand out, drop or sell
 * there. The test then looks up every link in it and lists those whose place does not offer the
 * goods.
 */
import { expect, test } from 'vitest';
import { GoodsColor, ShopType } from '../../src/Modules/Common/enums';
import type { Cost } from '../../src/Modules/Config/Tables';
import { hardwareParts } from '../../src/Modules/Equipment/enums';
import { tables } from '../../tables';

const { beauty, beauty_doll_satisfy, beauty_wish, checkpoint, equip, equip_gem } = tables;

/**
 * An award of three or more numbers has the id of its goods in second place, so [1, 1032008, 5]
 * gives 1032008. Shorter ones name no goods and are dropped.
 */
const goodsIn = (...awards: number[][]) => awards.flatMap(award => (award.length > 2 ? award[1] : []));
/**
 * A row can sell different goods to boys and girls, so both ids count. Duplicates do no harm,
 * since the lists are only searched.
 */
const soldIn = (shop: ShopType) =>
  tables.shop.flatMap(({ shop_id, id_boy, id_girl }) => (shop_id === shop ? [id_boy, id_girl] : []));
const pieces = (test: (piece: (typeof equip)[number]) => boolean) => equip.filter(test).map(({ id }) => id);
const isHardware = ({ pos }: { pos: number }) => hardwareParts.includes(pos);

/** What can be had where a link leads. */
const had: Record<number, number[]> = {
  2: goodsIn(...[...tables.signin, ...tables.signin_total].map(({ items }) => items)),
  // Bosses drop crates, with a plain piece in each.
  3: [
    ...checkpoint.flatMap(({ awardList }) => goodsIn(...awardList)),
    ...pieces(piece => isHardware(piece) && piece.step === 1 && piece.color < GoodsColor.Red),
  ],
  7: goodsIn(
    ...beauty_doll_satisfy.flatMap(({ awards }) => awards),
    // On dates.
    ...beauty_wish.flatMap(({ items }) => items),
    ...beauty.flatMap(({ piece }) => piece),
  ),
  12: equip_gem.filter(({ lv }) => lv > 1).map(({ id }) => id),
  13: pieces(piece => isHardware(piece) && piece.color === GoodsColor.Red),
  17: goodsIn(
    ...tables.mission.flatMap(({ awards_boy, awards_girl }) => [...awards_boy, ...awards_girl]),
    ...tables.active.flatMap(({ awards }) => awards),
  ),
  22: tables.live_gift.filter(({ consume }) => consume.length).map(({ id }) => id),
  23: goodsIn(
    ...tables.live_type.flatMap(({ drop_show_boy, drop_show_girl }) => [...drop_show_boy, ...drop_show_girl]),
  ),
  24: soldIn(ShopType.DustShop),
  25: soldIn(ShopType.Wish2),
  26: tables.goods.filter(({ marketType }) => marketType).map(({ id }) => id),
  29: goodsIn(...tables.talent_fight.flatMap(({ awards }) => awards)),
  30: goodsIn(
    ...tables.match.flatMap(contest => [
      ...contest.show_reward_boy,
      ...contest.show_reward_girl,
      ...contest.show_rank_reward.flat(),
    ]),
  ),
  // The chests of 火力全开.
  31: goodsIn(...tables.global.flatMap(({ id, global_any }) => (461 <= id && id <= 465 ? (global_any as Cost[]) : []))),
  32: soldIn(ShopType.Integration),
  50: soldIn(ShopType.t1),
  51: soldIn(ShopType.t3),
  52: soldIn(ShopType.t2),
  // The first soul mate's tokens.
  63: goodsIn(...beauty.filter(({ id }) => id % 3 === 1).flatMap(({ piece }) => piece)),
  67: pieces(piece => !isHardware(piece) && piece.step > 1),
  69: pieces(piece => !isHardware(piece) && piece.star > 1),
  ...Object.fromEntries(checkpoint.map(({ id, awardList }) => [id, goodsIn(...awardList)])),
};

/** A streamer comes with her fragments. */
const wantedFor = (id: number) => tables.card.find(card => card.id === id)?.need_list[0][1] ?? id;

test('whatever place is named as a source of goods has them', () => {
  // An empty link counts as an empty list, so goods without a source pass. A place that `had` does
  // not know is reported too, because the optional call gives undefined; a new kind of place
  // therefore needs its own entry there.
  const wrong = tables.goods.flatMap(({ id, name, link }) =>
    (JSON.parse(link || '[]') as number[])
      .filter(place => !had[place]?.includes(wantedFor(id)))
      .map(place => `${name} (${id}): ${tables.FuncLink.find(row => row.id === place)?.name ?? place}`),
  );
  // Comparing the whole list shows all wrong links in one run.
  expect(wrong).toEqual([]);
});
