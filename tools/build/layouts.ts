/** Makes "ui.zip" and the screen declarations in src/ui/ from the layouts, and from what they don't tell. */
import { strToU8, zipSync } from 'fflate';
import type { LayoutNode } from '../../layouts/kit/jsx-runtime';
import screens from '../../layouts/screens.json';
import { type Files, forSite, write } from '../files';

/** What the layout of a screen doesn't tell. */
interface Declaration {
  /** "BaseView" unless given. */
  base?: string;
  /** The game's kinds of nodes that only code uses. */
  registers?: string[];
  /** What only code draws: atlases by their bare name, pictures by their path. */
  resources?: string[];
  /** "embedded": the class carries its layout itself. */
  layout?: string;
}

const declarations = screens as Record<string, Record<string, Declaration>>;
// All in one bundle: hundreds of single files would take longer to load than to run.
const sources = import.meta.glob<LayoutNode>(['../../layouts/*/*.tsx', '!../../layouts/{kit,movies}/*'], {
  eager: true,
  import: 'default',
});
/** Animations that screens load while they run. */
const movies = import.meta.glob<{ default: LayoutNode }>('../../layouts/movies/*.tsx');
const emptyPage: LayoutNode = { type: 'View', props: { width: 720, height: 1280 } };
/** An archive notes the local time: so equal layouts give equal archives in every time zone. */
const mtime = new Date(2020, 0, 1);

/** The engine's class for each kind of node. */
const engineKinds: Record<string, string> = {
  Sprite: 'Sprite',
  Box: 'Box',
  View: 'LayoutView',
  Image: 'Picture',
  Label: 'Label',
  Text: 'Label',
  HTMLDivElement: 'RichText',
  TextInput: 'TextInput',
  Button: 'Button',
  CheckBox: 'CheckBox',
  ProgressBar: 'ProgressBar',
  Panel: 'Panel',
  List: 'List',
  Tab: 'Tab',
  ViewStack: 'Pages',
  SkeletonPlayer: 'SkeletonPlayer',
  Animation: 'FrameAnimation',
};

/** Controls that the game adds to the engine's, with their files in src/. */
const widgets = new Map([
  ['ui.Common.ProgressProp', 'Modules/Common/bars/ProgressProp'],
  ['ScaleList', 'Modules/Common/lists/ScaleList'],
  ['VerticalListEx', 'Modules/Common/lists/VerticalListEx'],
]);

/** Controls that are made of other screens, and so register themselves. The declarations know only their types. */
const composed: Record<string, string> = { AwardRow: "import('../Modules/Package/View/AwardRow').AwardRow" };

/** The class that is built for a kind of node, as the declarations write it. */
function classOf(kind: string): string | null {
  if (engineKinds[kind]) return `engine.${engineKinds[kind]}`;
  const [, module, name] = kind.split('.');
  if (widgets.has(kind) || declarations[module]?.[name]) return `ui.${kind.replace(/^ui\./, '')}`;
  return null;
}

/** Exports the controls of a module, or those without one. */
const exportWidgets = (module = '') =>
  [...widgets]
    .filter(([kind]) => (kind.split('.')[1] ?? '') === module)
    .map(([kind, file]) => `export { ${kind.split('.').at(-1)} } from '../${file}';\n`)
    .join('');

const kindOf = (node: LayoutNode): string => node.props.runtime ?? node.type;
const isList = (node: LayoutNode) => ['List', 'ScaleList', 'VerticalListEx'].includes(kindOf(node));
/** The rows of a VerticalListEx are scripts, which no layout knows. */
const hasTypedCells = (node: LayoutNode) => isList(node) && kindOf(node) !== 'VerticalListEx' && !!node.child?.length;

/** The members that a layout gives its owner, and the types of the cells of its lists. */
function membersOf(root: LayoutNode, screen: string): { members: string[]; cells: string[] } {
  const members = new Map<string, string>();
  const cells: string[] = [];
  const visit = (parent: LayoutNode) => {
    for (const node of parent.child ?? []) {
      const type = composed[kindOf(node)] ?? classOf(kindOf(node));
      if (!type) throw new Error(`unknown kind "${kindOf(node)}"`);
      if (isList(parent)) {
        const inner = membersOf(node, screen);
        if (parent.props.var)
          cells.push(`interface ${parent.props.var} extends ${type} { ${inner.members.join(' ')} }`);
        cells.push(...inner.cells);
        continue;
      }
      const name = node.props.var;
      if (members.has(name)) throw new Error(`two nodes have the var "${name}"`);
      if (name) members.set(name, `${name}: ${type}${hasTypedCells(node) ? `<unknown, ${screen}.${name}>` : ''};`);
      visit(node);
    }
  };
  visit(root);
  for (const { name } of root.animations ?? []) members.set(name, `${name}: engine.Timeline;`);
  return { members: [...members.values()], cells };
}

/** Every node of a layout. */
function* nodesOf(root: LayoutNode): Generator<LayoutNode> {
  yield root;
  for (const child of root.child ?? []) yield* nodesOf(child);
}

/** What must be loaded before a screen is built: what its layout draws, and what only code does. */
function resourcesOf(declaration: Declaration, layout: LayoutNode | undefined): string[] {
  const resources = new Set<string>();
  for (const { props } of layout ? nodesOf(layout) : []) {
    for (const value of Object.values(props)) {
      // The pieces of a skeleton lie beside it.
      if (/^[^<]+\.sk$/.test(value)) resources.add(value).add(value.replace(/sk$/, 'png'));
      if (!/^[^<]+\.(png|jpg)$/.test(value)) continue;
      resources.add(value.startsWith('res/') ? value : `res/atlas/${value.slice(0, value.lastIndexOf('/'))}.atlas`);
    }
  }
  for (const one of declaration.resources ?? []) resources.add(one.startsWith('res/') ? one : `res/atlas/${one}.atlas`);
  return [...resources];
}

/** The class that joins a screen to its layout. */
function declare(module: string, name: string, layout: LayoutNode | undefined): string {
  const declaration = declarations[module][name];
  const path = `${module}/${name.slice(0, -2)}`;
  const { members, cells } = layout ? membersOf(layout, name) : { members: ['[member: string]: any;'], cells: [] };
  const used = layout ? [...nodesOf(layout)].map(kindOf) : [];
  const registrations = [...new Set([...used, ...(declaration.registers ?? [])])]
    .filter(kind => !engineKinds[kind] && classOf(kind))
    .map(kind => `engine.register('${kind}', () => ${classOf(kind)});\n    `)
    .join('');

  const embedded = declaration.layout === 'embedded';
  const source = embedded ? `${name}.uiView` : `'${path}'`;
  const statics = embedded
    ? `static uiView: engine.LayoutNode = ${JSON.stringify(layout ?? emptyPage)};`
    : `static UiPath = '${path}';\n  static UiRes = ${JSON.stringify(resourcesOf(declaration, layout))};`;
  const build: Record<string, string> = {
    'engine.Box': `constructor() {
    super();
    this.createUI(${source});
  }
  createUI(uiData: engine.LayoutNode) {
    ${registrations}engine.buildLayout(this, uiData);
  }`,
    'engine.Movie': `constructor() {
    super();
    this.data = ${source};
  }`,
  };
  const { base = 'BaseView' } = declaration;
  return `export class ${name} extends ${base} {
  ${statics}
  ${members.join('\n  ')}
  ${
    build[base] ??
    `override createChildren() {
    ${registrations}super.createChildren();
    engine.buildLayout(this, ${source});
  }`
  }
}
${cells.length ? `export namespace ${name} {\n  ${cells.map(cell => `export ${cell}`).join('\n  ')}\n}\n` : ''}`;
}

const byName = <T>(record: Record<string, T>) => Object.entries(record).sort(([a], [b]) => (a < b ? -1 : 1));

/** What isn't a view of its own lies within others, such as the cells of a list. */
const part: Declaration = { base: 'engine.Box', layout: 'embedded' };

function readLayouts(): Map<string, LayoutNode> {
  const layouts = new Map<string, LayoutNode>();
  for (const [file, layout] of Object.entries(sources)) {
    const [module, name] = file.slice('../../layouts/'.length, -'.tsx'.length).split('/');
    declarations[module] ??= {};
    declarations[module][`${name}UI`] ??= layout.type === 'View' ? {} : part;
    layouts.set(`${module}/${name}`, layout);
  }
  return layouts;
}

const imports: [use: RegExp, line: string][] = [
  [/\bBaseScene\b/, "import { BaseScene } from '../Core/Scene/BaseScene';"],
  [/\bBaseView\b/, "import { BaseView } from '../Core/View/BaseView';"],
  [/\bengine\./, "import * as engine from '../engine';"],
  [/[ <]ui\./, "import * as ui from '.';"],
];

const importsFor = (code: string) => imports.map(([use, line]) => (use.test(code) ? `${line}\n` : '')).join('');

/** Writes src/ui/, one file for each module, and returns "ui.zip" and the animations "res/Ani/….ani". */
export async function makeLayouts(): Promise<Files> {
  const layouts = readLayouts();
  const map: Record<string, LayoutNode> = {};
  const modules = byName(declarations);
  for (const [module, screens] of modules) {
    let code = exportWidgets(module);
    for (const [name, screen] of byName(screens)) {
      const path = `${module}/${name.slice(0, -2)}`;
      const layout = layouts.get(path);
      if (screen.layout !== 'embedded') map[path] = layout ?? emptyPage;
      try {
        code += `\n${declare(module, name, layout)}`;
      } catch (error) {
        throw new Error(`layouts/${path}.tsx: ${(error as Error).message}`);
      }
    }
    write(`src/ui/${module}.ts`, importsFor(code) + code);
  }
  const index = modules.map(([module]) => `export * as ${module} from './${module}';\n`);
  write('src/ui/index.ts', exportWidgets() + index.join(''));
  const texts = { 'ui.json': strToU8(JSON.stringify(map)) };
  const files: Files = new Map([['ui.zip', zipSync(texts, { mtime, level: forSite ? 9 : 0 })]]);
  for (const [file, load] of Object.entries(movies)) {
    const name = file.slice('../../layouts/movies/'.length, -'.tsx'.length);
    files.set(`res/Ani/${name}.ani`, JSON.stringify((await load()).default));
  }
  return files;
}
