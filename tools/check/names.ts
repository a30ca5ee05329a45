/** Finds texts in the code that name something which isn't there. */
import type { Source } from './sources';

/** The texts that calls of some functions begin with; not those that a condition compares with. */
function givenTo(functions: string, sources: Source[]) {
  const calls = new RegExp(`\\b(?:${functions})(?:<[^()]*>)?\\(((?:'[^']*'|[^'(),])*)`, 'g');
  return sources.flatMap(source =>
    [...source.text.matchAll(calls)].flatMap(({ index, 1: argument }) => {
      const texts = argument.replace(/== '[^']*'/g, '').match(/'[^']+'/g) ?? [];
      return texts.map(text => ({ text: text.slice(1, -1), place: source.place({ start: index }) }));
    }),
  );
}

/** The server refuses in words of the table `LangTxt`. */
export function checkRefusals(server: Source[], texts: { name: string }[]): string[] {
  const known = new Set(texts.map(({ name }) => name));
  return givenTo('refuse|reasonOf|textId', server)
    .filter(({ text }) => !known.has(text))
    .map(({ text, place }) => `${place}: the table LangTxt has no row with the words "${text}"`);
}

/** Any reply of a kind counts as the one that is awaited, so each kind of request goes by one verb. */
export function checkVerbs(sources: Source[]): string[] {
  const verbs = new Map<string, string>();
  const calls = /\b((?:send|act)\w*)\(\s*new (?:\w+\.)?(m_\w+_tos)\b/g;
  return sources.flatMap(source =>
    [...source.text.matchAll(calls)].flatMap(({ index, 1: verb, 2: kind }) => {
      const first = verbs.get(kind) ?? verb;
      verbs.set(kind, first);
      return verb === first ? [] : `${source.place({ start: index })}: elsewhere ${kind} goes by ${first}`;
    }),
  );
}

/** Nodes of parts that no screen holds yet, and some that the code names as it makes them. */
const otherNodes = `txt_score imgGet ImgCanGet TextGoodAt ImageGoodAt BtnAppoint BtnLevelUp ImageOrder TextItemCount
  img_upBtn ImageVip roleImage bgImage`.split(/\s+/);

const namesIn = (text: string) => [...text.matchAll(/\bname"?\s*[:=]\s*["'](\w+)["']/g)].map(([, name]) => name);

/** The layouts that the code of a screen speaks of: the one that its class extends, and those that it copies. */
function layoutsOf({ text }: Source, layouts: object): string[] {
  if (!/ extends ui\.\w+\.\w+UI\b/.test(text)) return [];
  return [...text.matchAll(/\bui\.(\w+)\.(\w+)UI\b/g)]
    .map(([, module, name]) => `${module}/${name}`)
    .filter(path => path in layouts);
}

/** A screen finds nodes of its own layouts, other code those of any. `layouts`: by path, "Mail/Panel_Mail". */
export function checkNodes(sources: Source[], layouts: Record<string, object>): string[] {
  const namesOf = (path: string) => namesIn(JSON.stringify(layouts[path]));
  const given = sources.flatMap(({ text }) => namesIn(text));
  const anywhere = new Set([...Object.keys(layouts).flatMap(namesOf), ...given, ...otherNodes]);
  return sources.flatMap(source => {
    const own = layoutsOf(source, layouts);
    const known = own.length ? new Set([...own.flatMap(namesOf), ...namesIn(source.text), ...otherNodes]) : anywhere;
    const where = own.length ? `layouts/${own[0]}.tsx` : 'any layout';
    return givenTo('findChild|childIfAny', [source]).flatMap(({ text, place }) =>
      text
        .split('/')
        .filter(name => !known.has(name))
        .map(name => `${place}: no node in ${where} has the name "${name}"`),
    );
  });
}
