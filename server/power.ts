import { skillFields } from '../src/Modules/GrowSys/rules';
import type { p_attr } from '../src/Modules/Net/Proto';
import type { Data } from './area';
import { tables } from './tables';

/** Rows of the table `effect`, each with a value. */
export type Attributes = readonly (readonly number[])[];

const worth = new Map(tables.effect.map(({ id, tie }) => [id, tie]));

/** What attributes are worth in fight points. */
export const powerOf = (attributes: Attributes) =>
  Math.round(attributes.reduce((sum, [effect, value]) => sum + value * (worth.get(effect) ?? 0), 0));

/** Each effect once. */
export const merged = (attributes: Attributes): Attributes =>
  [...new Set(attributes.map(([effect]) => effect))].map(effect => [effect, totalOf(attributes, effect)]);

/** The effects that raise a skill in percent: the six from this one on, and one more for 魅力. */
const firstPercent = 111;
const allCharm = 101;

export const totalOf = (attributes: Attributes, wanted: number) =>
  attributes.reduce((sum, [effect, value]) => sum + (effect === wanted ? value : 0), 0);

export function skillsOf(attributes: Attributes): Data<p_attr> {
  const percentOf = (i: number) => totalOf(attributes, firstPercent + i) + (i ? 0 : totalOf(attributes, allCharm));
  return Object.fromEntries(
    skillFields.map((name, i) => [name, Math.floor((totalOf(attributes, i + 1) * (100 + percentOf(i))) / 100)]),
  );
}
