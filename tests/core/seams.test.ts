/*
 * Tests the checks and seams that hold the code together: import circles, words of refusals, names
 * of layout nodes, the table of modules, reply handlers and the state of layouts. Most tests feed
 * a checker small made-up sources or trees and compare the faults it names, with file and line.
 * The accepted cases matter as much as the faults, since a checker that reports too much would
 * block good code.
 */
import { expect, test, vi } from 'vitest';
import { call } from '../../src/engine';
import { BaseModel } from '../../src/Manager/BaseModel';
import { replyHandlers } from '../../src/Manager/replyHandlers';
import { ProtoId } from '../../src/Modules/Net/Proto';
import { stateWithImports } from '../../tools/build/closure';
import { checkCircles } from '../../tools/check/circles';
import { checkModules } from '../../tools/check/modules';
import { checkNodes, checkRefusals } from '../../tools/check/names';
import { Source } from '../../tools/check/sources';
import { write } from '../../tools/files';

/**
 * Builds sources in memory, so no files are needed. The key becomes the path: 'C/index' stands for
 * src/C/index.ts.
 */
const sources = (files: Record<string, string>) =>
  Object.entries(files).map(([name, text]) => new Source(`src/${name}.ts`, text));

/** A has this as its second line, and B leads back to it. */
const circlesWith = (line: string, back = "export * from '../A';") =>
  checkCircles(sources({ A: `import { B } from './B';\n${line}`, B: "import './C';", 'C/index': back }));

// In each of these lines B is read while A is still being loaded, be it directly, through a call
// or through a constructor. In a circle B may not be set by then.
test.each([
  'export class A extends B {}',
  'const { shorten } = B;',
  'export default { [B.key]: 1 };',
  'class A { static one = B.one; }',
  'class A { static { B.add(); } }',
  'enum A { One = B.one }',
  'const all = [1, 2].map(id => B.row(id));',
  'const one = first(); function first() { return second(); } const second = () => B.one;',
  'const one = (() => B.one)();',
  'class A { static Instance = getInstance(A); one = B.one; }',
  'class A { constructor() { this.init(); } init() { B.add(); } } new A();',
])('a read from a circle is named with its place: %s', line => {
  expect(circlesWith(line)).toEqual([expect.stringMatching(/^src\/A.ts:2: B is read .*: A → B → C\/index → A$/)]);
});

// Here B is read only when a function or constructor runs later, or the name is a type, a
// parameter, a property or a mere export.
test.each([
  'const one = () => B.one;',
  'class A implements B { one = B.one; declare two: B; constructor() { B.add(); } static three() { return B; } }',
  'const table = { B: later(() => B.one), two: other.B } as Record<string, B>;',
  'const all = [1].map(B => B + 1);',
  'export { B };',
])('what is read later, or not at all, is no fault: %s', line => {
  expect(circlesWith(line)).toEqual([]);
});

// Type imports vanish when the code is compiled, so they load nothing and the circle stays open.
test.each(["import type { A } from '../A';", "import { type A } from '../A';"])('types close no circle: %s', back => {
  expect(circlesWith('export class A extends B {}', back)).toEqual([]);
});

test('words of a refusal that no row has are named with their place', () => {
  // Both branches of the condition are looked up, and '没有了' has no row. The last call passes a
  // variable, whose words cannot be known, and is left alone.
  const code =
    "if (!card) return refuse('没有', { id });\nreturn refuse(state === 'old' ? '过期' : '没有了');\nrefuse(reason);";
  expect(checkRefusals(sources({ cards: code }), [{ name: '没有' }, { name: '过期' }])).toEqual([
    'src/cards.ts:2: the table LangTxt has no row with the words "没有了"',
  ]);
});

test('a node that its layout lacks is named with its place, also within a path', () => {
  // A path is checked part by part: "2" exists, "Clik" does not. 'icon' fails because it is only
  // the var of a node, not its name.
  const code = "cell.findChild<Label>('txt');\ncell.findChild('2/Clik').visible = false;\ncell.findChild('icon');";
  const page = { props: { name: '2' }, child: [{ props: { name: 'Click' } }, { props: { name: 'txt', var: 'icon' } }] };
  // A class that extends a layout is checked against that layout alone, so 'txt' is a fault here
  // although another layout has it.
  const screen = "class Letter extends ui.Mail.LetterUI {\nseal = this.findChild('txt');}";
  const layouts = { 'Mail/Page': page, 'Mail/Letter': { props: { name: 'seal' } } };
  expect(checkNodes(sources({ Cell: code, Letter: screen }), layouts)).toEqual([
    'src/Cell.ts:2: no node in any layout has the name "Clik"',
    'src/Cell.ts:3: no node in any layout has the name "icon"',
    'src/Letter.ts:2: no node in layouts/Mail/Letter.tsx has the name "txt"',
  ]);
});

test('what bears the name of no module is named, and so is what the table of modules lacks or has left', () => {
  // CardReveal passes because a capital follows the module's name, and Cardigan does not. Only the
  // first letter may change its case, so webCast passes and webcast fails.
  const tree: Record<string, string[]> = {
    'src/Modules': ['Card', 'Dust', 'Fog', 'PVE', 'WebCast'],
    'src/dev': ['play', 'pveSteps', 'ghostSteps'],
    'src/dev/previews': ['CardReveal', 'Cardigan', 'PVE'],
    'art/pictures': ['Shop'],
    tests: ['webCast', 'webcast'],
    tables: ['cards', 'shops', 'ghosts', 'texts'],
    'server/areas': ['liveGifts'],
  };
  // `live…` covers whatever begins with live, such as liveGifts. Snow stands under a later heading
  // and so is not read as a module.
  const rows = ['`Dust` | shops | `shops`, `prices`', '`WebCast` | the live room | `live…`', '`Rain` | wet | '];
  const readme = `## Modules\n\n${rows.map(row => `| ${row} |`).join('\n')}\n\n## More\n\n| \`Snow\` | cold | |\n`;
  const faults = [
    'src/dev/ghostSteps',
    'src/dev/previews/Cardigan',
    'art/pictures/Shop',
    'tests/webcast',
    'tables/ghosts',
    'src/Modules/Fog',
    'src/Modules/PVE',
    '"prices" of Dust',
    'no module "Rain"',
  ];
  expect(checkModules(folder => tree[folder], readme)).toEqual(faults.map(fault => expect.stringContaining(fault)));
});

test('a missing handler is refused, and so is a second one', () => {
  const [warn, error] = (['warn', 'error'] as const).map(how => vi.spyOn(console, how).mockImplementation(() => {}));
  const [first, second] = [vi.fn(), vi.fn()];
  const id = ProtoId.m_client_login_toc;
  new (class extends BaseModel {
    override InitTocHandle() {
      // Registers nothing, then two handlers for the same id; the one that came first must stay.
      for (const handler of [undefined as never, first, second]) this.AddTocHandle(id, handler);
    }
  })();
  call(replyHandlers.get(id));
  // One warning and one error are logged, and the reply reaches the first handler only.
  expect([warn, error, first, second].map(spy => spy.mock.calls.length)).toEqual([1, 1, 1, 0]);
});

test('a layout that has only got another name is built anew', () => {
  const states = ['Letter', 'Postcard'].map(name => {
    const path = `.build/renamed/${name}.tsx`;
    // Both files have the same content, so only the path can make their states differ.
    write(path, 'export default null;');
    return stateWithImports(path);
  });
  expect(states[0]).not.toBe(states[1]);
});
