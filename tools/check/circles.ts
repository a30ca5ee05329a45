/**
 * Features import each other in circles, and any file may be the first to load. That is safe as long as no file reads,
 * while it loads, from a file that leads back to it: what it reads might not be there yet.
 */
import type { ESTree } from 'rolldown/utils';
import { type Node, nameOf, type Source } from './sources';

/** The files that each file needs at run time. */
type Imports = Map<Source, Source[]>;

export function checkCircles(sources: Source[]): string[] {
  const byPath = new Map(sources.map(source => [source.path.replace(/(\/index)?\.tsx?$/, ''), source]));
  const find = (source: Source, from: string) =>
    from.startsWith('.') ? byPath.get(source.resolve(from).replace(/\/(index)?$/, '')) : undefined;
  const imports: Imports = new Map(
    sources.map(source => [source, importedPaths(source).flatMap(from => find(source, from) ?? [])]),
  );
  const waysFrom = remembered((start: Source) => shortestWays(start, imports));

  return sources.flatMap(source =>
    readsWhileLoading(source).flatMap(({ node, from }) => {
      const other = find(source, from);
      const way = other && waysFrom(other).get(source);
      if (!way) return [];
      const circle = [source, ...way].map(({ path }) => path.replace(/^src\/(Modules\/)?|\.tsx?$/g, '')).join(' → ');
      return `${source.place(node)}: ${node.name} is read while this file loads, from a circle of imports: ${circle}`;
    }),
  );
}

function remembered<K, V>(make: (key: K) => V) {
  const known = new Map<K, V>();
  return (key: K) => known.get(key) ?? known.set(key, make(key)).get(key)!;
}

function shortestWays(start: Source, imports: Imports): Map<Source, Source[]> {
  const ways = new Map([[start, [start]]]);
  for (const [source, way] of ways) {
    for (const next of imports.get(source) ?? []) if (!ways.has(next)) ways.set(next, [...way, next]);
  }
  return ways;
}

const isOfTypes = (node: object) =>
  ('importKind' in node && node.importKind === 'type') || ('exportKind' in node && node.exportKind === 'type');

function importedPaths({ body }: Source): string[] {
  return body.flatMap(node => {
    if (!('source' in node) || !node.source || isOfTypes(node)) return [];
    const names: object[] = 'specifiers' in node ? node.specifiers : [];
    return names.length && names.every(isOfTypes) ? [] : node.source.value;
  });
}

// What runs while a file loads

interface Read {
  node: ESTree.IdentifierReference;
  from: string;
}

/** Methods that call the function they are given at once. */
const eager = /^(map|flatMap|filter|forEach|find|findLast|findIndex|some|every|reduce|sort|toSorted|from|replace)$/;
/** Fields of a node that hold a type or a plain name. */
const unread = /^(typeAnnotation|typeArguments|superTypeArguments|typeParameters|returnType|implements|id|label)$/;
const withoutCode = /^(Import|ExportAll|ExportNamed|TSInterface|TSTypeAlias|TSModule|TSDeclare|TSAbstract|TSIndex)/;

const isFunction = (node?: Node | null): node is ESTree.Function | ESTree.ArrowFunctionExpression =>
  !!node && /Function(Expression|Declaration)$/.test(node.type);
const isClass = (node?: Node | null): node is ESTree.Class =>
  !!node && /^Class(Expression|Declaration)$/.test(node.type);
const bare = (node: Node): Node => (node.type === 'ParenthesizedExpression' ? bare(node.expression) : node);

function childrenOf(node: Node): Node[] {
  const isName = (field: string) => /^(key|property)$/.test(field) && !('computed' in node && node.computed);
  return Object.entries(node)
    .flatMap(([field, value]) => (unread.test(field) || isName(field) ? [] : value))
    .filter(child => child?.type);
}

/** What a file declares by name, and what it imports. */
function topLevel(source: Source) {
  const own = new Map<string, Node | null>();
  const imported = new Map<string, string>();
  for (const node of source.statements) {
    if (node.type === 'ImportDeclaration') {
      for (const { local } of node.specifiers) imported.set(local.name, node.source.value);
    } else if (node.type === 'VariableDeclaration') {
      for (const { id, init } of node.declarations) own.set(nameOf(id), init);
    } else if (isFunction(node) || isClass(node)) own.set(nameOf(node.id), node);
  }
  own.delete('');
  return { own, imported };
}

/** The parameters and variables of a function, which hide imports of the same name. */
function localsOf(node: Node): string[] {
  const names = (pattern: Node): string[] => {
    if (pattern.type === 'AssignmentPattern') return names(pattern.left);
    return pattern.type === 'Identifier' ? [pattern.name] : childrenOf(pattern).flatMap(names);
  };
  const variables = (inner: Node): string[] => {
    if (inner.type === 'VariableDeclarator') return names(inner.id);
    return isFunction(inner) ? [] : childrenOf(inner).flatMap(variables);
  };
  return isFunction(node) ? [...node.params.flatMap(names), ...childrenOf(node).flatMap(variables)] : [];
}

/** The imports that are read at the top level, in static fields, and in the file's own functions that these call. */
function readsWhileLoading(source: Source): Read[] {
  const { own, imported } = topLevel(source);
  const reads: Read[] = [];
  const seen = new Set<Node>();

  interface Scope {
    locals: string[];
    self?: Node | null;
  }

  /** Enters a function that is called, or a class that is built. */
  function run(node: Node | null | undefined, { locals, self }: Scope) {
    if (!node || seen.has(node)) return;
    seen.add(node);
    if (isFunction(node)) {
      for (const child of childrenOf(node)) visit(child, { locals: [...locals, ...localsOf(node)], self });
    } else if (isClass(node)) {
      run(own.get(nameOf(node.superClass)), { locals: [] });
      run(memberOf(node, 'constructor'), { locals: [], self: node });
      for (const field of fieldsOf(node, false)) visit(field, { locals: [], self: node });
    }
  }

  function follow({ callee, arguments: args }: ESTree.CallExpression | ESTree.NewExpression, scope: Scope) {
    const enter = (node: Node) => (nameOf(node) ? run(own.get(nameOf(node)), { locals: [] }) : run(bare(node), scope));
    if (callee.type !== 'MemberExpression') return enter(nameOf(callee) === 'getInstance' ? args[0] : callee);
    const self = callee.object.type === 'ThisExpression' ? scope.self : own.get(nameOf(callee.object));
    if (isClass(self)) run(memberOf(self, nameOf(callee.property)), { locals: [], self });
    if (eager.test(nameOf(callee.property))) args.forEach(enter);
  }

  function visit(node: Node, scope: Scope) {
    if (isFunction(node) || withoutCode.test(node.type)) return;
    if (node.type === 'Identifier') {
      const from = imported.get(node.name);
      if (from && !scope.locals.includes(node.name)) reads.push({ node: node as Read['node'], from });
    } else if (isClass(node)) {
      if (node.superClass) visit(node.superClass, scope);
      for (const field of fieldsOf(node, true)) visit(field, { ...scope, self: node });
    } else {
      for (const child of childrenOf(node)) visit(child, scope);
      if (node.type === 'CallExpression' || node.type === 'NewExpression') follow(node, scope);
    }
  }

  for (const node of source.statements) visit(node, { locals: [] });
  return reads;
}

function fieldsOf(cls: ESTree.Class, isStatic: boolean): Node[] {
  return cls.body.body.filter(member =>
    member.type === 'StaticBlock' ? isStatic : member.type === 'PropertyDefinition' && member.static === isStatic,
  );
}

function memberOf(cls: ESTree.Class, name: string): Node | null {
  const member = cls.body.body.find(member => 'key' in member && nameOf(member.key) === name);
  return member && 'value' in member ? member.value : null;
}
