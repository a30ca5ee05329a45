import { set } from '../../engine';
import { p_kvi } from '../Net/Proto';

const integer = (text = '') => Number.parseInt(text, 10);

/** Reads what was typed for a field of a request: 5, true, "1,2,3" for a list, "5;7" for a pair. */
export function parseValue(type: string, value: string): unknown {
  const unwrap = (text: string) => text.replace('[', '').replace(']', '');
  if (type.includes('[]')) {
    return unwrap(value)
      .split(',')
      .map(part => parseValue(unwrap(type), part));
  }
  if (type.includes('Boolean')) return value.toLowerCase() === 'true';
  if (type.includes('Int') || type.includes('long')) return integer(value);
  if (type.includes('Float')) return Number.parseFloat(value);
  if (type !== 'p_kvi') return value;
  const [key, count] = value.split(';');
  return set(new p_kvi(), value ? { key: integer(key), value: integer(count) } : null);
}
