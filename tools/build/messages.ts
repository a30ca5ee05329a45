/** Writes the message classes and the codecs of client and server from the declarations. */
import { type Fields, type Message, messages, records } from '../../src/Modules/Net/declarations';
import { write as writeFile } from '../files';

const folder = 'src/Modules/Net/generated';
const listed = Object.entries<Message>(messages);
const requests = listed.flatMap(([stem, { id, tos }]) => (tos ? [{ name: `m_${stem}_tos`, id, fields: tos }] : []));
const replies = listed.flatMap(([stem, { id, toc }]) => (toc ? [{ name: `m_${stem}_toc`, id, fields: toc }] : []));

type Declared = (typeof requests)[number];

interface Field {
  name: string;
  type: string;
  list: boolean;
  start?: string;
}

function split(fields: Fields): Field[] {
  return Object.entries(fields).map(([name, text]) => {
    const [type, start] = text.split(' = ');
    const list = type.endsWith('[]');
    return { name, type: list ? type.slice(0, -2) : type, list, start };
  });
}

const starts: Record<string, string> = {
  Int32: '0',
  Int16: '0',
  long: '0',
  Boolean: 'false',
  string: "''",
  bytes: '[] as number[]',
};
const plain: Record<string, string> = { Int32: 'number', Int16: 'number', long: 'number', string: 'string' };

function declareField({ name, type, list, start }: Field): string {
  if (list) return `${name}: ${plain[type] ?? type}[] = [];`;
  if (type in starts) return `${name} = ${start ?? (name === 'succ' ? 'true' : starts[type])};`;
  return `${name}: ${type} | null = null;`;
}

function declareClass(name: string, id: number, fields: Fields): string {
  const types = split(fields).map(field => (field.type === 'bytes' ? 'byte[]' : field.type + (field.list ? '[]' : '')));
  return `export class ${name} {
  ${split(fields).map(declareField).join(' ')}${'data' in fields && fields.data === 'bytes' ? ' declare voList?: FightItem[];' : ''}
  GetProtoId() { return ${id} as const; }
  GetParamType() { return describe(this, '${types.join(' ')}'); }
}`;
}

function writeClasses(): string {
  const table = (list: { name: string; id: number }[]) => list.map(({ id, name }) => `${id}: ${name}`).join(', ');
  return `import type { ReplyId } from '../../../Manager/replyHandlers';
import { describe } from '../BaseToSC';
import type { FightItem } from '../FightItem';

${Object.entries<Fields>(records)
  .map(([name, fields]) => declareClass(name, 0, fields))
  .join('\n')}
${[...requests, ...replies].map(({ name, id, fields }) => declareClass(name, id, fields)).join('\n')}

export const structs = { ${Object.keys(records).join(', ')} };
export const requests = { ${table(requests)} };
export const replies = { ${table(replies)} };
export const ids = {
  ${requests.map(({ id, name }) => `${name}: ${id}`).join(', ')},
  ${replies.map(({ id, name }) => `${name}: ${id} as ReplyId<${name}>`).join(', ')},
} as const;
`;
}

/** The bytes of types with a fixed size. Such fields in a row are read and written from one position. */
const sizes: Record<string, number> = { Int32: 4, Int16: 2, long: 8, Boolean: 1 };

const isFixed = ({ type, list }: Field) => !list && type in sizes;

const readFixed: Record<string, (at: string, next: string) => string> = {
  Int32: at => `v.getInt32(${at})`,
  Int16: at => `v.getInt16(${at})`,
  long: (at, next) => `v.getUint32(${at}) * 4294967296 + v.getUint32(${next})`,
  Boolean: at => `v.getInt8(${at}) > 0`,
};

const writeFixed: Record<string, (value: string, at: string, next: string) => string> = {
  Int32: (value, at) => `v.setInt32(${at}, ${value});`,
  Int16: (value, at) => `v.setInt16(${at}, ${value});`,
  long: (value, at, next) => `v.setUint32(${at}, ${value} / 4294967296); v.setUint32(${next}, ${value});`,
  Boolean: (value, at) => `v.setInt8(${at}, ${value} ? 1 : 0);`,
};

function byRuns(fields: Fields, fixed: (run: Field[]) => string[], other: (field: Field) => string): string {
  const lines: string[] = [];
  let run: Field[] = [];
  const end = () => {
    if (run.length) lines.push(...fixed(run));
    run = [];
  };
  for (const field of split(fields)) {
    if (isFixed(field)) run.push(field);
    else {
      end();
      lines.push(other(field));
    }
  }
  end();
  return lines.join(' ');
}

const at = (offset: number) => (offset ? `p + ${offset}` : 'p');

function placed<T>(run: Field[], step: (field: Field, at: string, next: string) => T): { steps: T[]; size: number } {
  let size = 0;
  const steps = run.map(field => {
    const offset = size;
    size += sizes[field.type];
    return step(field, at(offset), at(offset + 4));
  });
  return { steps, size };
}

/** Code for the start of a codec, needed only if the message has fields of a fixed size. */
const forRuns = (fields: Fields, code: string) => (split(fields).some(isFixed) ? `${code} ` : '');

function read(name: string, fields: Fields): string {
  const body = byRuns(
    fields,
    run => {
      const { steps, size } = placed(run, (field, at, next) => `o.${field.name} = ${readFixed[field.type](at, next)};`);
      return ['p = r.pos;', ...steps, `r.pos = p + ${size};`];
    },
    ({ name, type, list }) => {
      if (list) return type in plain ? `r.${type}s(o.${name});` : `readList_${type}(r, o.${name});`;
      if (type === 'string') return `o.${name} = r.text();`;
      if (type === 'p_msg') return `o.${name} = readServerText(r);`;
      if (type === 'bytes') return 'o.voList = readFightItems(r);';
      return `if (r.present()) o.${name} = read_${type}(r);`;
    },
  );
  return `{ const o = new m.${name}(); ${forRuns(fields, 'const v = r.view; let p;')}${body} return o; }`;
}

function write(fields: Fields): string {
  const body = byRuns(
    fields,
    run => {
      const { steps, size } = placed(run, (field, at, next) => writeFixed[field.type](`o.${field.name}`, at, next));
      return [`w.need(${size}); v = w.view; p = w.pos;`, ...steps, `w.pos = p + ${size};`];
    },
    ({ name, type, list }) => {
      if (list) return type in plain ? `w.${type}s(o.${name});` : `writeList_${type}(w, o.${name});`;
      if (type === 'string') return `w.text(o.${name});`;
      if (type === 'p_msg') return `writeServerText(w, o.${name});`;
      if (type === 'bytes') return `writeFightItems(w, o.voList);`;
      return `if (w.mark(o.${name})) write_${type}(w, o.${name});`;
    },
  );
  return `{ ${forRuns(fields, 'let v, p;')}${body} }`;
}

/** The parameters of a codec; a message without fields needs none. */
const parameters = (fields: Fields, names: string) => (Object.keys(fields).length ? `(${names})` : '()');

const readers = (messages: Declared[]) => `export const read: Readers = {
${messages.map(({ name, id, fields }) => `  ${id}${parameters(fields, 'r')} ${read(name, fields)},`).join('\n')}
};`;

const writers = (messages: Declared[]) => `export const write: Writers = {
${messages.map(({ name, id, fields }) => `  ${id}${parameters(fields, `w, o: m.${name}`)} ${write(fields)},`).join('\n')}
};`;

/** The records that replies carry, and those of them that stand in lists; requests carry none. */
const carried = Object.entries<Fields>(records).filter(([name]) => name !== 'p_msg');
const inLists = new Set(
  [...carried.map(([, fields]) => fields), ...replies.map(({ fields }) => fields)]
    .flatMap(split)
    .flatMap(({ type, list }) => (list && type in records ? [type] : [])),
);

const writeClient = () => `import { readFightItems, readServerText } from '../ServerText';
import type { Readers, WireReader, WireWriter, Writers } from '../Wire';
import * as m from './messages';

/** The requests that have room for a text never send one. */
const writeServerText = (w: WireWriter, _text: m.p_msg | null) => w.mark(null);
${carried.map(([name, fields]) => `export function read_${name}(r: WireReader) ${read(name, fields)}`).join('\n')}
${[...inLists].map(name => `function readList_${name}(r: WireReader, list: m.${name}[]) { const end = r.list(); while (r.pos < end) if (r.present()) list.push(read_${name}(r)); r.endList(end); }`).join('\n')}
${readers(replies)}
${writers(requests)}
`;

const writeServer = () => `import { readServerText, writeFightItems, writeServerText } from '../../../../server/texts';
import type { Readers, WireWriter, Writers } from '../Wire';
import * as m from './messages';

${carried.map(([name, fields]) => `export function write_${name}(w: WireWriter, o: m.${name}) ${write(fields)}`).join('\n')}
${[...inLists].map(name => `function writeList_${name}(w: WireWriter, list?: m.${name}[]) { const start = w.open(); if (list) for (const o of list) if (w.mark(o)) write_${name}(w, o); w.close(start); }`).join('\n')}
${readers(requests)}
${writers(replies)}
`;

function refuseDoubles(messages: Declared[]) {
  const names = new Map<number, string>();
  for (const { id, name } of messages) {
    if (names.has(id)) throw new Error(`declarations.ts gives ${names.get(id)} and ${name} the same id, ${id}`);
    names.set(id, name);
  }
}

export function makeMessages() {
  refuseDoubles(requests);
  refuseDoubles(replies);
  writeFile(`${folder}/messages.ts`, writeClasses());
  writeFile(`${folder}/client.ts`, writeClient());
  writeFile(`${folder}/server.ts`, writeServer());
}
