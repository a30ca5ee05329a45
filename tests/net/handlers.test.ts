/** Client and server fit together: whatever one of them can send, the other has a handler for. */
import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { GameServer } from '../../server/GameServer';
import { getInstance } from '../../src/Common';
import { BaseModel } from '../../src/Manager/BaseModel';
import { replyHandlers } from '../../src/Manager/replyHandlers';
import { ProtoId } from '../../src/Modules/Net/Proto';
import { filesIn } from '../../tools/files';
import { enterAsNewcomer } from '../entry';

const models = import.meta.glob<Record<string, new () => object>>('../../src/Modules/**/*Model.ts', { eager: true });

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

  const classes = Object.values(models).flatMap(file => Object.values(file));
  for (const model of classes) if (model.prototype instanceof BaseModel) getInstance(model);
  const replies = answered.map(name => name.replace(/tos$/, 'toc')).filter(name => ids.has(name));
  // The progress of loading is answered with `noReply`.
  expect([...pushes, ...replies].filter(name => !isHeard(name))).toEqual(['m_fight_load_toc']);
});
