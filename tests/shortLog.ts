/**
 * Runs before each test file. The game logs every message in full; a failing test shows only the last few, in short,
 * and in full what `console.info` was given. A passing test shows nothing.
 */
import { beforeEach } from 'vitest';

const kept = 15;
const width = 160;
const lines: string[] = [];

console.log = first => {
  // Each reply is logged twice, first as an object.
  if (first !== '接收协议:') lines.push(String(first));
  if (lines.length > kept) lines.shift();
};

const shorten = (line: string) =>
  line
    .replace(/^\(\S+ +\S*?:\d+:\d+\)?/, '')
    .replace(/\s+/g, ' ')
    .slice(0, width);

beforeEach(({ onTestFailed }) => {
  lines.length = 0;
  onTestFailed(() => {
    if (lines.length) console.info(`The game's last messages:\n${lines.map(shorten).join('\n')}`);
  });
});
