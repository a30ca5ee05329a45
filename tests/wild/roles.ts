/** Roles further on in the game than a round could play them. */
import type { GameServer } from '../../server/GameServer';
import type { Role } from '../../server/Role';
import { readyRole } from '../../src/dev/entry';
import { GoodsType } from '../../src/Modules/Common/enums';
import { tables } from '../../tables';

const highestLevel = Math.max(...tables.level.map(({ level }) => level));

/** Where features have just opened, where all have, and where nothing more comes. */
export const levels = [12, 20, 30, 40, 60, 60, highestLevel];

/** From this level on, the bag holds some of every item. */
const hoardsFrom = 60;
const props = tables.goods.filter(({ type }) => type === GoodsType.Prop);

const purses = [GoodsType.BidDiamond, GoodsType.Gold, GoodsType.Diamond, GoodsType.Score, GoodsType.Wish];

/** What the game has just said to be missing, in plenty. */
export function supply(role: Role, goods: number) {
  if (goods) role.server.rules.commands.buy(role, goods, 100);
  role.give(...purses.map(purse => [purse, 1_000_000]));
}

/** Gives a role that has never logged in this level, with stages and money to match. */
export function grow(server: GameServer, account: string, level: number) {
  const role = readyRole(server, account);
  if (role.base.level >= level) return;
  const { commands } = server.rules;
  commands.level(role, level);
  for (const stage of tables.checkpoint) if (stage.level < level) commands.dungeon(role, stage.id);
  commands.attr_streng(role, level ** 2);
  if (level >= hoardsFrom) for (const { id } of props) commands.buy(role, id, level);
  role.give([GoodsType.Gold, 100 * level ** 3], [GoodsType.Diamond, 10 * level ** 2]);
}
