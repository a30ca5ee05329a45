/** Finds texts in the code that name something which isn't there. */
import type { Source } from './sources';

/** The texts that calls of some functions begin with; not those that a condition compares with. */
const givenTo = (functions: string, sources: Source[]) =>
  sources.flatMap(source =>
    [...source.text.matchAll(new RegExp(`\\b(?:${functions})(?:<[^()]*>)?\\(((?:'[^']*'|[^'(),])*)`, 'g'))].flatMap(
      ({ index, 1: argument }) =>
        [...argument.matchAll(/(?<!== )'([^']+)'/g)].map(([, text]) => ({
          text,
          place: source.place({ start: index }),
        })),
    ),
  );

/** The server refuses in words of the table `LangTxt`. */
export function checkRefusals(server: Source[], texts: { name: string }[]): string[] {
  const known = new Set(texts.map(({ name }) => name));
  return givenTo('refuse|reasonOf|textId', server)
    .filter(({ text }) => !known.has(text))
    .map(({ text, place }) => `${place}: the table LangTxt has no row with the words "${text}"`);
}
