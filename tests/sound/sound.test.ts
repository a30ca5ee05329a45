/*
 * Drives the sound manager on a clock that the tests move by hand, with two small tables in place
 * of the game's own. Tracks are asked for by id, their files are answered or failed through the
 * engine's test helpers, and a fake player notes each address that starts. As loading, fades and
 * playlists run on the same clock, a test decides exactly what arrives before what. The last test
 * swaps the fake player for the audio contexts of the mini-game host.
 */
import { beforeEach, expect, test } from 'vitest';
import { Singleton } from '../../src/Common';
import { Loader } from '../../src/Core/Loader/Loader';
import { adapters, clock, host, sound } from '../../src/engine';
import { answer, fresh } from '../../src/engine/testing';
import { Global } from '../../src/Modules/Common/Global';
import { config } from '../../src/Modules/Config/ConfigManager';
import { SoundManager, sounds } from '../../src/Modules/Sound/SoundManager';

const MusicData = [
  { id: 1, type: 1, path: 'city.mp3', loopType: 0, vol: 0.6 },
  { id: 2, type: 2, path: 'boss.mp3', loopType: 0, vol: 0.8 },
  { id: 3, type: 3, otherPaths: ['a.mp3', 'b.mp3', 'c.mp3'], otherMusicTimes: [10, 20, 15], loopType: 1, vol: 0.5 },
];
const SoundData = [{ id: 1, type: 1, path: 'click.mp3', nativePath: 'click.ogg', vol: 0.7 }];

let music: SoundManager;
let played: string[];
/**
 * Empties the list as it reads it, so each check sees just what has started since the one before.
 */
const news = () => played.splice(0);

function arrive(file: string, data: any = { duration: 8 }) {
  // Music lets pictures go first.
  clock.step();
  answer(file, data);
  clock.step();
}

beforeEach(() => {
  fresh();
  // Without this a manager or loader from the test before would bring its current track and
  // requests along.
  for (const cls of [Loader, SoundManager]) Singleton.remove(cls);
  Object.assign(config(), { _configDatas: { MusicData, SoundData } });
  Object.assign(Global, { IsWeiXin: false });
  sound.stopMusic();
  played = [];
  adapters.player = {
    play(address, _loops, volume) {
      played.push(address);
      return { stop() {}, volume };
    },
  };
  music = sounds();
  music.Init();
});

test.each([
  ['city.mp3', 'boss.mp3'],
  ['boss.mp3', 'city.mp3'],
])('of two tracks that load, the one asked for last plays, though %s comes first', (first, second) => {
  music.PlayMusic(1);
  music.PlayMusic(2);
  arrive(first);
  arrive(second);
  clock.run(5000);
  // Both orders of arrival must end alike: track 1 never starts, and the volume reaches the 0.8 of
  // track 2.
  expect([news(), Number(sound.musicVolume.toFixed(2))]).toEqual([['boss.mp3'], 0.8]);

  // An id given as a string means the same track, which plays on without a new start.
  music.PlayMusic('2');
  clock.run(5000);
  expect(news()).toEqual([]);
  music.PlayMusic(1);
  clock.run(1000);
  // One second into the change the old track has sunk from 0.8 to about 0.5 and nothing new has
  // begun. At 2.1 seconds the city track has started, at about 0.1, still far below its own 0.6.
  expect([news(), Number(sound.musicVolume.toFixed(1))]).toEqual([[], 0.5]);
  clock.run(1100);
  expect([news(), Number(sound.musicVolume.toFixed(1))]).toEqual([['city.mp3'], 0.1]);
});

test('a visit whose music is still loading leaves the city its own', () => {
  music.PlayMusic(2);
  arrive('boss.mp3');
  music.PlayMusic(1);
  arrive('city.mp3');
  clock.run(1000);
  music.PlayMusic(3);
  clock.run(1500);
  music.PlayMusic(1);
  // These files come after the playlist has been given up, so they must start nothing, and the
  // city track must not start a second time.
  for (const file of ['a.mp3', 'b.mp3', 'c.mp3']) answer(file, { duration: 8 });
  clock.run(5000);
  expect(news()).toEqual(['boss.mp3', 'city.mp3']);
});

test('a track that cannot be loaded is tried again only when it is asked for', () => {
  music.PlayMusic(1);
  arrive('city.mp3', null);
  // The engine itself has a second try.
  arrive('city.mp3', null);
  clock.run(1000);
  // False means that nobody waits for the file: a second after both failures no further request is
  // open.
  expect(answer('city.mp3', null)).toBe(false);
  music.PlayMusic(1);
  arrive('city.mp3');
  expect(news()).toEqual(['city.mp3']);
});

test('a playlist goes on for ever, and never plays a track twice in a row', () => {
  music.PlayMusic(3);
  const order: string[] = [];
  for (let second = 0; second < 600; second++) {
    for (const file of ['a.mp3', 'b.mp3', 'c.mp3']) answer(file, { duration: 8 });
    clock.run(1000);
    order.push(...news());
  }
  // Even if each track took 20 seconds, 600 seconds would hold 30, so 25 leaves some room for the
  // changes between them.
  expect(order.length).toBeGreaterThan(25);
  expect(new Set(order).size).toBe(3);
  expect(order.filter((file, i) => file === order[i - 1])).toEqual([]);
});

test('the mini-game host reuses its players, and keeps silent when the player wants it so', () => {
  const players: any[] = [];
  host.wx = {
    createInnerAudioContext() {
      const player = { src: '', duration: 1, seek() {}, play: () => played.push(player.src), stop() {} };
      players.push(player);
      return player;
    },
  } as unknown as typeof host.wx;
  Global.IsWeiXin = true;
  for (let i = 0; i < 3; i++) music.PlaySound(1);
  clock.run(1200);
  music.PlaySound(1);
  // Three sounds at once need three players. After 1.2 seconds these one-second sounds are over,
  // so the fourth takes one of them.
  expect([news().length, players.length]).toEqual([4, 3]);
  music.SoundMuted = music.MusicMuted = true;
  music.PlaySound(1);
  music.PlayMusic(1);
  // A muted sound does not start at all, while muted music does start, at volume 0.
  expect([news(), players.find(({ src }) => src === 'city.mp3').volume]).toEqual([['city.mp3'], 0]);
  music.SoundMuted = music.MusicMuted = false;
  music.PlaySound(1);
  expect([news(), players.map(({ volume }) => volume).includes(1)]).toEqual([['click.mp3'], true]);
});
