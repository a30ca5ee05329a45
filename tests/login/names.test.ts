import { expect, test } from 'vitest';
import { GameServer } from '../../server/GameServer';
import { BareClient } from '../server/client';

test("a name is kept without signs that nobody sees, and can't look like another player's", () => {
  const client = new BareClient(new GameServer());
  client.ask('m_client_login_tos', { account: 'new', server_id: 1 });
  const role = client.server.roleOf('new');
  const create = (role_name: string) => {
    client.ask('m_client_create_role_tos', { role_name, sex: 2, hero_id: 20001 });
    return role.base?.role_name;
  };
  // Nothing but blanks, 星梦 with two of no width, and 小满同学 with a radical in place of its first letter.
  for (const name of ['\u200b\u3164', '星\u200b梦', '星梦\ufffc', '\u2f29满同学']) expect(create(name)).toBeUndefined();
  expect(create('小雨\u200d')).toBe('小雨');

  role.give([10, 1002012, 1]);
  const { id: goods_id } = role.goods.find(({ type_id }) => type_id === 1002012)!;
  const rename = (name: string) => client.ask('m_item_use_tos', { goods_id, use_num: 1, use_args: [name] }).succ;
  expect([rename('星梦\u2060'), rename('\u00ad阿木')]).toEqual([false, true]);
  expect(role.base.role_name).toBe('阿木');
});
