import { existsSync, readFileSync } from 'node:fs';
import { SourceMap } from 'node:module';
import { dirname, relative, resolve } from 'node:path';

/** @type {Map<string, SourceMap>} */
const maps = new Map();

/** `file:///game/main.mjs:7:12`, also from a server of this machine or as a bare path. */
const place = /(?:file:\/\/|http:\/\/[^/]+)?(\/[^\s():]+\.[cm]?js):(\d+):(\d+)/g;

/** Turns places in a bundle into those in the project's files, if the bundle has a source map. @param {string} text */
export function located(text) {
  return text.replace(place, (written, file, line, column) => {
    if (!existsSync(`${file}.map`)) return written;
    const map = maps.get(file) ?? new SourceMap(JSON.parse(readFileSync(`${file}.map`, 'utf8')));
    maps.set(file, map);
    const entry = map.findEntry(line - 1, column - 1);
    if (!('originalSource' in entry)) return written;
    return `${relative('.', resolve(dirname(file), entry.originalSource))}:${entry.originalLine + 1}`;
  });
}
