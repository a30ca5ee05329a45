/** Client and server fit together: whatever one of them can send, the other has a handler for. */
import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { Chance } from '../../server/Chance';
import { GameServer } from '../../server/GameServer';
import { getInstance } from '../../src/Common';
import { clock } from '../../src/engine';
import { BaseModel } from '../../src/Manager/BaseModel';
import { replyHandlers } from '../../src/Manager/replyHandlers';
import { net } from '../../src/Modules/Net/NetManager';
import { ProtoId } from '../../src/Modules/Net/Proto';
import { filesIn } from '../../tools/files';
import { enterAsNewcomer, enterAsSample } from '../entry';
import { filled } from './filled';

const models = import.meta.glob<Record<string, new () => object>>('../../src/Modules/**/*Model.ts', { eager: true });

function makeModels() {
  const classes = Object.values(models).flatMap(file => Object.values(file));
  for (const model of classes) if (model.prototype instanceof BaseModel) getInstance(model);
}

const codeIn = (folder: string) =>
  filesIn(folder)
    .filter(path => path.endsWith('.ts') && !/generated|^src.dev\b/.test(path))
    .map(path => readFileSync(path, 'utf8'))
    .join('\n');
const [client, server] = ['src', 'server'].map(codeIn);
const found = (code: string, pattern: RegExp) => [...new Set(code.match(pattern))];

const ids = new Map<string, unknown>(Object.entries(ProtoId));
const isHeard = (reply: string) => replyHandlers.has(Number(ids.get(reply)));
const answered = Object.keys(new GameServer().rules.handlers);

test('the server answers every request that the client can send, and no other', () => {
  const uncalled = { m_common_get_free_energy_tos: 'GetFreeEnergyTos', m_fight_reset_tos: 'FightResetTos' };
  for (const builder of Object.values(uncalled)) expect(client.split(builder), builder).toHaveLength(2);
  const built = found(client, /(?<=new |proto\.)m_\w+_tos\b/g);
  expect(answered.toSorted()).toEqual(built.filter(name => !(name in uncalled)).sort());
});

test('the client hears every push from its entry on, and every reply', async () => {
  await enterAsNewcomer();
  const pushes = found(server, /\bm_\w+_toc\b/g);
  // The stall is pushed only to a client that has asked for it.
  expect(pushes.filter(name => !isHeard(name))).toEqual(['m_ex_mine_toc']);

  makeModels();
  const replies = answered.map(name => name.replace(/tos$/, 'toc')).filter(name => ids.has(name));
  // The progress of loading is answered with `noReply`.
  expect([...pushes, ...replies].filter(name => !isHeard(name))).toEqual(['m_fight_load_toc']);
});

const chance = new Chance(1);
const numbers = [0, 1, 2, 3, 5, 12, 101, 1001, 10001, 1001001, 777_777, -1];
const strange: Record<string, () => unknown> = {
  Boolean: () => chance.happens(0.8),
  string: () => chance.pick(['', '小雨', '<b>&']),
  long: () => chance.pick(numbers),
  Int16: () => chance.pick(numbers.filter(number => number < 32768)),
  Int32: () => chance.pick(numbers),
  'byte[]': () => [],
};
const valueOf = (type: string) => (type in strange ? strange[type]() : chance.happens(0.3) ? null : undefined);

// The live servers may know rows that our tables lack, and leave out what the test server always sends.
test('whatever a reply holds, the game goes on', async () => {
  await enterAsSample();
  makeModels();
  // The lower ones lead in and out of the game.
  const replies = [...replyHandlers.keys()].filter(id => id > 300);
  for (const id of [...replies, ...replies, ...replies]) {
    const reply = filled(ProtoId.GetTocById(id)!, valueOf, () => chance.between(0, 3));
    const receive = () => {
      net().OnTocReturn(reply);
      clock.run(66);
    };
    expect(receive, `${reply.constructor.name} ${JSON.stringify(reply)}`).not.toThrow();
  }
});
