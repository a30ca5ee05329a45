/** All that the features draw: each file in pictures/ adds its own. `declare.ts` tells how. */
import type { Kinds, Pictures } from './declare';

type Maker = (id: number) => Kinds[keyof Kinds];

const files = import.meta.glob<{ default: Pictures[] }>('./pictures/*.ts', { eager: true });

/** By path, with the name of the file that draws it. */
export const makers = new Map<string, { feature: string; make: Maker }>();

for (const [file, { default: groups }] of Object.entries(files)) {
  const feature = file.slice('./pictures/'.length, -'.ts'.length);
  for (const [path, make] of groups.flatMap(group => Object.entries<Maker>(group))) {
    const other = makers.get(path)?.feature;
    if (other) throw new Error(`art/pictures/${feature}.ts: "${path}" is already drawn in ${other}.ts`);
    makers.set(path, { feature, make });
  }
}

const lastNumber = /\d+(?=\.\w+$)/;

export const makerOf = (path: string) => makers.get(path) ?? makers.get(path.replace(lastNumber, '#'));

/** The paths that are built whether or not a text names them. */
export const singlePaths = [...makers.keys()].filter(path => !path.includes('#'));

/** Draws what a path stands for; its ending tells the kind. */
export function draw<Ending extends keyof Kinds = 'png'>(path: string): Kinds[Ending] | undefined {
  return makerOf(path)?.make(Number(lastNumber.exec(path))) as Kinds[Ending] | undefined;
}
