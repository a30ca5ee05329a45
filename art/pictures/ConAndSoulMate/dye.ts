/** A costume in another colour. */
import { mix } from '../../palette';
import type { Costume } from './figure';

/** A colour, or a paint whose name lists its colours. */
const colours = /(?<=#|#[vhdr](?:-\w+)*-)[0-9a-f]{6}/g;

/** Light and shade stay. So do warm colours: skin, gold and flowers. */
function tint(hex: string, [dark, middle, light = '#ffffff']: Dye) {
  const [red, green, blue] = [0, 2, 4].map(i => Number.parseInt(hex.slice(i, i + 2), 16));
  if (red >= green && red > blue + 20) return hex;
  const lightness = (0.3 * red + 0.5 * green + 0.2 * blue) / 255;
  const tone = lightness < 0.5 ? mix(dark, middle, 2 * lightness) : mix(middle, light, 2 * lightness - 1);
  return tone.slice(1);
}

/** What black, a middle tone and white become. */
export type Dye = [dark: string, middle: string, light?: string];

export function dyed(costume: Costume, dye: Dye): Costume {
  const pieces = Object.entries(costume).map(([name, svg]) => [
    name,
    svg.replace(colours, (hex: string) => tint(hex, dye)),
  ]);
  return { ...costume, ...Object.fromEntries(pieces) };
}
