/** The game's codec against protobufjs, on two of the richest replies. */
import protobuf from 'protobufjs';
import { type Fields, messages, records } from '../src/Modules/Net/declarations';
import { read } from '../src/Modules/Net/generated/client';
import { write } from '../src/Modules/Net/generated/server';
import { WireReader, WireWriter } from '../src/Modules/Net/Wire';
import { row } from '../tools/bench/table';

/**
 * Times the writing and reading of two sample replies, with the game's generated functions and
 * with protobufjs on a schema built here from the same declarations. Records are declared first,
 * each message just before its lookup. Both sides write the same sample, but each reads the bytes
 * of its own writer. The game's encodes share one WireWriter, so its position is reset each time
 * and the bytes to be read are copied.
 */
const bag = {
  succ: true,
  goods_list: Array.from({ length: 200 }, (_, i) => ({
    id: i + 1,
    role_id: 1200010001,
    type_id: 1001001 + i * 7,
    type: 10,
    bind: i % 3 === 0,
    current_num: 99 + i,
    start_time: 1790000000,
    end_time: 0,
  })),
};

const live = {
  succ: true,
  live_level: 35,
  contribute: 50,
  best_rank: 3,
  box_value: 20,
  box_gifts: [1, 2, 3, 4, 5].map(gift_id => ({ gift_id, gift_num: 2 })),
  rank_types: [1, 2, 3],
  used_dress: [1, 2, 3, 4, 5, 6, 7],
  have_dress: [1, 2, 3, 4, 5, 6, 7].map(kind => ({
    data: Array.from({ length: 12 }, (_, i) => ({ id: kind * 100 + i, star: 1, charm: 120 })),
  })),
  live_datas: [1, 2, 3, 4].map(id => ({ id, have: 2, buys: 0 })),
  live_data: { type: 0 },
  offline: { time: 3600, award: [2, 8, 10].map(type => ({ type, id: type === 10 ? 1001006 : 0, count: 5000 })) },
  party_data: { type: 0 },
};

// Role ids as plain numbers in both codecs.
protobuf.util.Long = undefined as any;
// Without Long, protobufjs reads 64-bit fields as numbers, exact up to 2^53; configure makes it
// take up the change.
protobuf.configure();
const kinds: Record<string, string> = {
  Int32: 'int32',
  Int16: 'int32',
  long: 'int64',
  Boolean: 'bool',
  string: 'string',
};
const root = new protobuf.Root();
const declare = (name: string, fields: Fields) => {
  const type = new protobuf.Type(name);
  // Field numbers follow the order of the declaration, starting at 1, so moving a field changes
  // its number here.
  for (const [index, [field, text]] of Object.entries(fields).entries()) {
    // 'Int32[]' becomes a repeated int32; whatever follows ' = ' is dropped, and a name missing
    // from kinds is kept as it is, to be looked up among the declared types.
    const kind = text.split(' = ')[0].replace('[]', '');
    type.add(new protobuf.Field(field, index + 1, kinds[kind] ?? kind, text.includes('[]') ? 'repeated' : undefined));
  }
  root.add(type);
};
for (const [name, fields] of Object.entries(records)) declare(name, fields);

/** Microseconds of the processor for each step. */
function time(step: () => unknown): number {
  const rounds = (ms: number) => {
    const [start, before] = [performance.now(), process.cpuUsage()];
    let count = 0;
    // The clock is read once in 50 steps, to keep its cost out of the figure. 200,000 µs of
    // processor time over 100,000 steps give 2.
    while (performance.now() - start < ms) for (let i = 0; i < 50; i++, count++) step();
    const { user, system } = process.cpuUsage(before);
    return (user + system) / count;
  };
  // This result is thrown away: the round gives the engine time to compile the step. Of the next
  // three the least counts, being the least disturbed.
  rounds(200);
  return Math.min(rounds(200), rounds(200), rounds(200));
}

console.log('\nThe codec');
const writer = new WireWriter();
const samples = { 'bag of 200 goods': ['bag_get_bag_info', bag], 'live-room login': ['live_login', live] } as const;
for (const [title, [stem, sample]] of Object.entries(samples)) {
  const { id, toc } = messages[stem];
  declare(stem, toc);
  const type = root.lookupType(stem);
  const encode = () => {
    writer.pos = 0;
    write[id](writer, sample);
    return writer.written();
  };
  const bytes = encode().slice();
  const others = type.encode(sample).finish();
  const rows = [
    ['write', time(encode), time(() => type.encode(sample).finish())],
    ['read', time(() => read[id](new WireReader(bytes))), time(() => type.decode(others))],
  ] as const;
  for (const [direction, own, other] of rows) {
    row(`${title}, ${direction}`, own, 'µs');
    // 6 µs for protobufjs against 2 for the game's codec give 3.
    row('faster than protobufjs', other / own, 'times', { least: 3 });
  }
}
