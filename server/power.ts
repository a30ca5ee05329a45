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

/** The effect that raises all of 魅力, in percent. */
const allCharm = 101;

export const totalOf = (attributes: Attributes, wanted: number) =>
  attributes.reduce((sum, [effect, value]) => sum + (effect === wanted ? value : 0), 0);

export function skillsOf(attributes: Attributes): Data<p_attr> {
  const skills = Object.fromEntries(skillNames.map((name, i) => [name, totalOf(attributes, i + 1)]));
  return { ...skills, meili: skills.meili + Math.floor((skills.meili * totalOf(attributes, allCharm)) / 100) };
}
