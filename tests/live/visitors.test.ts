import { expect, test } from 'vitest';
import { GameServer } from '../../server/GameServer';
import { GiftSource } from '../../src/Modules/WebCast/enums';
import { BareClient, wait } from '../server/client';

const balloon = 3002;

test('two players visit each other: the host sees the guest, reads the line and keeps the gift', () => {
  const server = new GameServer();
  const [home, away] = [new BareClient(server), new BareClient(server)];
  const [host, guest] = [home.enter(), away.enter('guest')];
  guest.give([3, 100], [10, balloon, 2]);
  const role_id = host.id;
  expect(away.ask('m_live_enter_tos', { role_id: guest.id }).succ).toBe(false);
  expect(away.ask('m_live_enter_tos', { role_id })).toMatchObject({
    succ: true,
    role_name: '星梦',
    live_level: host.room.level,
    is_online: true,
  });

  wait(server, 1);
  const arrived = home.heard('m_live_guest_enter_toc').flatMap(({ current, guests }) => (current ? guests : []));
  expect(arrived.map(({ name }) => name)).toContain('guest');

  const before = host.giftBox[balloon];
  home.heard('m_live_chat_toc');
  away.ask('m_live_chat_tos', { body: '我来串门啦' });
  away.ask('m_live_give_gift_tos', { role_id, gift_id: balloon, gift_num: 2, gift_from: GiftSource.bag });
  const lines = home.heard('m_live_chat_toc').flatMap(({ data }) => data);
  expect(lines.filter(line => line.role_id === guest.id).map(line => line.chat_body || line.gift_num)).toEqual([
    '我来串门啦',
    2,
  ]);
  expect(host.giftBox[balloon]).toBe(before + 2);

  away.leave();
  wait(server, 1);
  expect(home.heard('m_live_guest_leave_toc').map(({ guest_id }) => guest_id)).toContain(guest.id);
});
