import type { p_attr } from '../src/Modules/Net/Proto';
import type { Data } from './area';
import { row } from './tables';

/** Rows of the table `effect`, each with a value. */
export type Attributes = readonly (readonly number[])[];

/** The effects 1 to 6, as messages name them. */
export const skillNames = ['meili', 'caiyi', 'kongchang', 'jiaoji', 'yunying', 'gongguan'] as const;

/** What attributes are worth in fight points. */
export const powerOf = (attributes: Attributes) =>
  Math.round(attributes.reduce((sum, [effect, value]) => sum + value * (row('effect', effect)?.tie ?? 0), 0));

export function skillsOf(attributes: Attributes): Data<p_attr> {
  const sumOf = (wanted: number) =>
    attributes.reduce((sum, [effect, value]) => sum + (effect === wanted ? value : 0), 0);
  return Object.fromEntries(skillNames.map((name, i) => [name, sumOf(i + 1)]));
}
