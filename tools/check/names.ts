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
