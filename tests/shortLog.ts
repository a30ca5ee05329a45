/** Runs before each test file. The game logs every message in full; a failing test shows only the last few, in short. */
import { beforeEach } from 'vitest';

const kept = 15;
const width = 200;
const lines: string[] = [];
const print = console.log;

console.log = (first, ...rest) => {
  // Each reply is logged twice, first as an object.
  if (first === '接收协议:') return;
  const isOfTheGame = typeof first === 'string' && /^\(\d\d:\d\d:\d\d /.test(first);
  if (!isOfTheGame) return print(first, ...rest);
  lines.push(first);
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
    if (lines.length) print(`The game's last messages:\n${lines.map(shorten).join('\n')}`);
  });
});
