import { ownIcons } from './ownIcons';
import { colour } from './palette';

export interface Drawing {
  width: number;
  height: number;
  /** What stands inside the svg element, in design units. */
  svg: string;
  /** Pixels a unit; 2 for atlas members and 1.5 for large pictures, unless given. */
  scale?: number;
  /** Nine-slice margins: "top,right,bottom,left". */
  grid?: string;
}

type Paint = (...colours: string[]) => string;
/**
 * Paints carry their recipe in their name, and `drawing` writes the definitions.
 * Colours are "#rrggbb" or "#rrggbbaa", with a place if wanted: "#ff5fa2 40".
 */
const paint =
  (kind: string): Paint =>
  (...colours) =>
    `url(#${kind}${colours.map(c => `-${c.slice(1).replace(' ', '_')}`).join('')})`;
export const down = paint('v');
export const across = paint('h');
export const slant = paint('d');
/** From the middle outwards. */
export const radial = paint('r');

const area: Record<string, string> = {
  v: '<linearGradient x1="0" y1="0" x2="0" y2="1"',
  h: '<linearGradient x1="0" y1="0" x2="1" y2="0"',
  d: '<linearGradient x1="0" y1="0" x2="1" y2="1"',
  r: '<radialGradient cx=".5" cy=".5" r=".5"',
};

function define(id: string) {
  const [kind, ...recipe] = id.split('-');
  if (kind === 'b') {
    return `<filter id="${id}" x="-50%" y="-50%" width="200%" height="200%"><feGaussianBlur stdDeviation="${recipe[0]}"/></filter>`;
  }
  const stops = recipe.map((stop, i) => {
    const [hex, at = (100 * i) / Math.max(1, recipe.length - 1)] = stop.split('_');
    const opacity = hex.length > 6 ? ` stop-opacity="${(Number.parseInt(hex.slice(6), 16) / 255).toFixed(3)}"` : '';
    return `<stop offset="${+at / 100}" stop-color="#${hex.slice(0, 6)}"${opacity}/>`;
  });
  const open = area[kind];
  return `${open} id="${id}">${stops.join('')}</${open.slice(1, open.indexOf(' '))}>`;
}

/**
 * A finished drawing: every paint that it names is defined in it. Opacity goes into the paints, because the renderer
 * fails on a layer of its own that lies far outside the picture; `clip` makes such layers too.
 */
export function drawing(width: number, height: number, source: string, more: Partial<Drawing> = {}): Drawing {
  const svg = source.replace(/ opacity="([\d.]+)"/g, ' fill-opacity="$1" stroke-opacity="$1"');
  const ids = new Set([...svg.matchAll(/url\(#([vhdrb]-[\w.-]+)\)/g)].map(m => m[1]));
  const missing = [...ids].filter(id => !svg.includes(` id="${id}"`));
  const defs = missing.length ? `<defs>${missing.map(define).join('')}</defs>` : '';
  return { width, height, svg: defs + svg, ...more };
}

const hash = (text: string) => {
  let h = 2166136261;
  for (let i = 0; i < text.length; i++) h = Math.imul(h ^ text.charCodeAt(i), 16777619);
  return (h >>> 0).toString(36);
};

/** Shows the content only where the shape is. */
export const clip = (shape: string, content: string) => {
  const id = `c${hash(shape)}`;
  return `<clipPath id="${id}">${shape}</clipPath><g clip-path="url(#${id})">${content}</g>`;
};
/** Shows a rectangle of something larger, which may reach far beyond it. */
export const crop = (x: number, y: number, width: number, height: number, content: string) => {
  const id = `p${hash(content)}${hash(`${x} ${y} ${width} ${height}`)}`;
  const tile = `x="${x}" y="${y}" width="${width}" height="${height}"`;
  return `<pattern id="${id}" ${tile} patternUnits="userSpaceOnUse"><g transform="translate(${-x} ${-y})">${content}</g></pattern><rect ${tile} fill="url(#${id})"/>`;
};
export const blur = (radius: number, content: string) => `<g filter="url(#b-${radius})">${content}</g>`;
export const group = (transform: string, content: string) => `<g transform="${transform}">${content}</g>`;
export const fade = (opacity: number, content: string) => `<g opacity="${opacity}">${content}</g>`;

const scaled = (x: number, y: number, sx: number, sy: number, svg: string) => {
  const n = (v: number) => +v.toFixed(4);
  return `<g transform="translate(${n(x)} ${n(y)}) scale(${n(sx)} ${n(sy)})">${svg}</g>`;
};
/** A drawing inside another one, scaled to the box. */
export const place = (d: Drawing, x: number, y: number, width: number, height = (width * d.height) / d.width) =>
  scaled(x, y, width / d.width, height / d.height, d.svg);

export const path = (d: string, fill: string, more = '') => `<path d="${d}" fill="${fill}" ${more}/>`;
export const stroke = (d: string, color: string, width: number, more = '') =>
  `<path d="${d}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${more}/>`;
/** A line around a shape, as its `more`; its corners are sharp. */
export const edged = (color: string, width: number) => `stroke="${color}" stroke-width="${width}"`;
/** The same with round corners. */
export const outlined = (color: string, width = 3) => `${edged(color, width)} stroke-linejoin="round"`;
export const circle = (x: number, y: number, r: number, fill: string, more = '') =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}" ${more}/>`;
export const oval = (x: number, y: number, rx: number, ry: number, fill: string, more = '') =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}" ${more}/>`;
export const rect = (x: number, y: number, width: number, height: number, fill: string, r = 0, more = '') =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${r}" fill="${fill}" ${more}/>`;

const escaped: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' };
interface TextStyle {
  at?: 'start' | 'middle' | 'end';
  rim?: string;
  rimWidth?: number;
}
/** A line of text; y is its baseline. */
export const text = (x: number, y: number, words: string, size: number, fill = colour.ink, style: TextStyle = {}) => {
  const rim = style.rim
    ? ` stroke="${style.rim}" stroke-width="${style.rimWidth ?? Math.max(3, size / 6)}" paint-order="stroke" stroke-linejoin="round"`
    : '';
  return `<text x="${x}" y="${y}" font-family="Noto Sans Hans" font-weight="700" font-size="${size}" text-anchor="${style.at ?? 'middle'}" fill="${fill}"${rim}>${words.replace(/[&<>"]/g, c => escaped[c])}</text>`;
};
/** How wide a text is about: full for wide characters, 0.58 for others. */
export const textWidth = (words: string, size: number) =>
  [...words].reduce((sum, c) => sum + (c.charCodeAt(0) > 0x2e80 ? 1 : 0.58), 0) * size;

/** A full-colour picture of the icon set; `withIcons` puts it in when the drawing is done. */
export const icon = (name: string, x: number, y: number, size: number) =>
  scaled(x, y, size / 32, size / 32, ownIcons[name]?.body ?? `<icon name="${name}"/>`);

/** Numbers between 0 and 1 that are the same at every build. */
export function random(seed: number | string) {
  let s = typeof seed === 'number' ? seed : Number.parseInt(hash(seed), 36);
  s = (s % 2147483646) + 1;
  return () => {
    s = (s * 16807) % 2147483647;
    return s / 2147483647;
  };
}
export const times = <T>(n: number, make: (i: number) => T) => Array.from({ length: n }, (_, i) => make(i));
