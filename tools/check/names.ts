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

/** Nodes of parts that no screen holds yet, and some that the code names as it makes them. */
const otherNodes = `txt_score imgGet ImgCanGet TextGoodAt ImageGoodAt BtnAppoint BtnLevelUp ImageOrder TextItemCount
  img_upBtn ImageVip roleImage bgImage`.split(/\s+/);

/** `texts`: the layouts, and the code, which also gives names. */
export function checkNodes(sources: Source[], texts: string[]): string[] {
  const named = texts.flatMap(text => [...text.matchAll(/\bname"?\s*[:=]\s*["'](\w+)["']/g)].map(([, name]) => name));
  const known = new Set([...named, ...otherNodes]);
  return givenTo('findChild', sources).flatMap(({ text, place }) =>
    text
      .split('/')
      .filter(name => !known.has(name))
      .map(name => `${place}: no layout has a node with the name "${name}"`),
  );
}
