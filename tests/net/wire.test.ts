import { createHash } from 'node:crypto';
import { expect, test } from 'vitest';
import { type Message, messages, records } from '../../src/Modules/Net/declarations';
import { openReply, openRequest, PType, sealReply, sealRequest } from '../../src/Modules/Net/frames';
import * as client from '../../src/Modules/Net/generated/client';
import * as server from '../../src/Modules/Net/generated/server';
import { type BaseToSC, m_fight_frame_toc, ProtoId } from '../../src/Modules/Net/Proto';
import { WireReader, WireWriter } from '../../src/Modules/Net/Wire';
import { filled } from './filled';

const hex = (bytes: Uint8Array) => Buffer.from(bytes).toString('hex');
const bytesOf = (text: string) => Uint8Array.from(Buffer.from(text.replaceAll(' ', ''), 'hex'));

function frame(body: number[], key: number) {
  const writer = new WireWriter(4);
  writer.pos = 2;
  writer.raw(Uint8Array.from(body));
  return sealRequest(writer, key).slice();
}

test.each([
  ['connect', [PType.connect], 0, '0003', '0002'],
  ['ping', [PType.ping], 42, '0003', '002f'],
  ['sum that wraps', [PType.ping], 65535, '0003', '0004'],
  ['request without fields', [PType.buff, 1, 0xf6], 7, '0005', '0101'],
])('frame of a %s', (_name, body, key, length, sum) => {
  const bytes = frame(body, key);
  expect([hex(bytes.subarray(0, 2)), hex(bytes.subarray(-2))]).toEqual([length, sum]);
  expect([...openRequest(bytes, key)!]).toEqual(body);
  expect(openRequest(bytes, key + 1)).toBeNull();
  expect(hex(frame(body, key + 128).subarray(2, -2))).toBe(hex(bytes.subarray(2, -2)));
});

test('a reply comes back from its frame', () => {
  const body = Uint8Array.from({ length: 300 }, (_, i) => i * 7);
  expect(hex(openReply(sealReply(body).buffer as ArrayBuffer))).toBe(hex(body));
});

test.each([
  [ProtoId.m_live_party_share_tos, { index: 1 }, '01 0001 0000'],
  [ProtoId.m_rank_list_tos, { rank_id: -1 }, 'ffffffff 00000001'],
  [ProtoId.m_live_show_rank_tos, { gift_type: 40000 }, '9c40'],
  [ProtoId.m_client_select_tos, { role_id: 2 ** 32 + 7 }, '00000001 00000007'],
  [ProtoId.m_client_exe_cmd_tos, { cmd: 'ab' }, '0002 6162'],
  [ProtoId.m_client_exe_cmd_tos, { cmd: '星𝄞' }, '0007 e6989f f09d849e'],
  [ProtoId.m_client_exe_cmd_tos, { cmd: undefined }, '0000'],
  [ProtoId.m_bag_sell_list_tos, { list: [1, 2] }, '0008 00000001 00000002'],
  [ProtoId.m_item_use_tos, { use_args: ['a'] }, '00000000 00000000 0003 0001 61'],
  [ProtoId.m_bag_sell_list_tos, { list: null }, '0000'],
  [ProtoId.m_item_use_tos, { use_args: null }, '00000000 00000000 0000'],
  [ProtoId.m_bag_get_bag_info_tos, {}, ''],
])('request %i with %j', (id, fields, expected) => {
  const writer = new WireWriter(1);
  client.write[id](writer, Object.assign(ProtoId.GetTosById(id as number)!, fields));
  expect(hex(writer.written())).toBe(expected.replaceAll(' ', ''));
});

test.each([
  [ProtoId.m_client_exe_cmd_toc, '80 0000', { exeok: false, result: '' }],
  [ProtoId.m_chat_recall_toc, 'ffffffff ffffffff', { role_id: 2 ** 64 }],
  // present, absent, present
  [ProtoId.m_title_list_toc, '0020 0001 00000005 00000000 00000000 01 0000 0001 00000006 00000000 00000000 00', [5, 6]],
])('reply %i from %s', (id, text, expected) => {
  const toc = client.read[id](new WireReader(bytesOf(text))) as any;
  if (Array.isArray(expected)) expect(toc.list.map((title: any) => title.id)).toEqual(expected);
  else expect(toc).toMatchObject(expected);
});

// Client and test server are built from the same declarations, so no other test would notice.
test('the declarations are still those of the live servers', () => {
  const declarations = Object.entries({ ...records, ...messages }).sort();
  const fingerprint = createHash('sha1').update(JSON.stringify(declarations)).digest('hex');
  expect(fingerprint, 'A change here needs new live servers, too').toBe('a43abbe674d5732e0fd16de8a0bb880703408067');
});

/** Different values each time. */
let count = 0;
const valuesOf: Record<string, () => unknown> = {
  Boolean: () => count % 2 === 0,
  string: () => '星光 live'.slice(0, count % 8).repeat(count % 11),
  long: () => count * 12345678901,
  Int16: () => (count % 2 ? 1 : -1) * (count % 32768),
  Int32: () => (count % 2 ? 1 : -1) * count * 1000,
  p_msg: () => null,
  'byte[]': () => [{ type: 21, value: { boss_hp: count } }],
};

function fill(message: BaseToSC | null) {
  const valueOf = (type: string) => {
    count++;
    return valuesOf[type]?.();
  };
  return filled(message!, valueOf, () => ++count % 4);
}

test('every message arrives as it was sent, in both directions', () => {
  const writer = new WireWriter(1);
  const pass = (from: typeof client.write, to: typeof client.read, message: any) => {
    writer.pos = 0;
    from[message.GetProtoId()](writer, message);
    return to[message.GetProtoId()](new WireReader(writer.written().slice())) as any;
  };
  const ids = Object.entries(ProtoId).filter(([, id]) => typeof id === 'number') as [string, number][];
  expect(ids).toHaveLength(
    Object.values<Message>(messages)
      .flatMap(({ tos, toc }) => [tos, toc])
      .filter(Boolean).length,
  );
  for (const [name, id] of ids) {
    if (name.endsWith('_tos')) {
      const tos = fill(ProtoId.GetTosById(id));
      expect(pass(client.write, server.read, tos)).toEqual(tos);
    } else {
      const toc = fill(ProtoId.GetTocById(id));
      // A fight's bytes are written from, and read into, a list of attacks.
      const sent = toc instanceof m_fight_frame_toc ? Object.assign(toc, { voList: toc.data, data: [] }) : toc;
      expect({ ...pass(server.write, client.read, sent) }).toEqual({ ...sent });
    }
  }
});

test('a message that is cut off anywhere is an error, never a wrong reply', () => {
  const writer = new WireWriter();
  const letter = { seq: 1, sender_name: '小雨', title: { id: 0 }, attachment: [{ count: 2 }, { count: 3 }] };
  server.write[ProtoId.m_letter_get_mailbox_toc](writer, { succ: true, recv_letters: [letter] });
  const whole = writer.written();
  const read = (bytes: Uint8Array) => () =>
    client.read[ProtoId.m_letter_get_mailbox_toc](new WireReader(bytes.slice()));
  expect(read(whole)).not.toThrow();
  for (let end = 0; end < whole.length; end++) expect(read(whole.subarray(0, end)), `${end} bytes`).toThrow(RangeError);
});
