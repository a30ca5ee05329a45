/*
 * Compares the sound files that the tables name with those that the scores yield, in both
 * directions, so that neither a missing score nor an unused one goes unnoticed.
 */
import { expect, test } from 'vitest';
import { effects } from '../art/sounds/effects';
import { music } from '../art/sounds/music';
import { MusicData, SoundData } from '../tables/texts';

test('every sound that the tables name has a score, and none is written in vain', () => {
  // An effect yields two files, mp3 and ogg, and both must be named; music yields mp3 alone.
  const there = [
    ...Object.keys(music).map(name => `res/Music/${name}.mp3`),
    ...Object.keys(effects).flatMap(name => [`res/Sound/${name}.mp3`, `res/Sound/${name}.ogg`]),
  ];
  const named = [
    ...MusicData.flatMap(row => [row.path, ...(row.otherPaths ?? [])]),
    ...SoundData.flatMap(row => [row.path, row.nativePath]),
  ];
  expect(named.filter(path => !there.includes(path))).toEqual([]);
  expect(there.filter(path => !named.includes(path))).toEqual([]);
});
