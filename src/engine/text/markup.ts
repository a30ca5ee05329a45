/** Reads the markup of rich text: font, span, a, br, img. Other tags are skipped, broken ones never fail. */
import type { TextItem, TextStyle } from './textLayout';

const tag = /<\s*(\/?)\s*([a-z][a-z0-9]*)\b([^>]*)>/gi;
const attribute = /([\w-]+)\s*=\s*(?:"([^"]*)"?|'([^']*)'?|([^\s"']+))/g;
const entities: Record<string, string> = {
  '&lt;': '<',
  '&gt;': '>',
  '&amp;': '&',
  '&quot;': '"',
  '&apos;': "'",
  '&nbsp;': '\u00a0',
};

function plain(text: string) {
  return text.replace(/&(lt|gt|amp|quot|apos|nbsp);/g, entity => entities[entity]);
}

function attributes(text: string) {
  const found: Record<string, string> = {};
  for (const [, name, double, single, bare] of text.matchAll(attribute)) {
    found[name.toLowerCase()] = plain(double ?? single ?? bare ?? '');
  }
  return found;
}

/** The style inside a font, span or a. Equal styles stay one object, so that their texts are drawn as one. */
function inner(outer: TextStyle, { color, style, href }: Record<string, string>): TextStyle {
  const changes: Partial<TextStyle> = {};
  if (color) changes.color = color.trim();
  if (href !== undefined) changes.link = href;
  for (const rule of style?.split(';') ?? []) {
    const [name, value = ''] = rule.split(':').map(part => part.trim());
    if (name === 'color' && value) changes.color = value;
    if (name === 'font' && value) changes.font = value;
    if (/^font-?size$/i.test(name) && Number.parseFloat(value) > 0) changes.fontSize = Number.parseFloat(value);
  }
  const differs = Object.entries(changes).some(([name, value]) => outer[name as keyof TextStyle] !== value);
  return differs ? { ...outer, ...changes } : outer;
}

export function readMarkup(source: string, base: TextStyle): TextItem[] {
  const items: TextItem[] = [];
  const open: { name: string; style: TextStyle }[] = [];
  let style = base;
  const write = (text: string) => {
    const last = items[items.length - 1];
    if (!text) return;
    if (last?.style === style && last.picture === undefined) last.text += text;
    else items.push({ style, text });
  };

  let end = 0;
  for (const match of source.matchAll(tag)) {
    write(plain(source.slice(end, match.index)));
    end = match.index + match[0].length;
    const [, closing, written, rest] = match;
    const name = written.toLowerCase();
    if (name === 'br') write('\n');
    else if (name === 'img' && !closing) {
      const { src = '', width, height } = attributes(rest);
      items.push({ style, text: '', picture: src, width: size(width), height: size(height) });
    } else if (name === 'font' || name === 'span' || name === 'a') {
      if (closing) {
        const index = open.findLastIndex(one => one.name === name);
        if (index >= 0) style = open.splice(index)[0].style;
      } else if (!rest.endsWith('/')) {
        open.push({ name, style });
        style = inner(style, attributes(rest));
      }
    }
  }
  write(plain(source.slice(end)));
  return items;
}

function size(text: string | undefined) {
  const value = Number.parseFloat(text ?? '');
  return value >= 0 ? value : undefined;
}
