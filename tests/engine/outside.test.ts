import { strToU8, zipSync } from 'fflate';
import { beforeEach, expect, test, vi } from 'vitest';
import {
  adapters,
  Bytes,
  clock,
  files,
  HttpRequest,
  MemorySocket,
  memoryAdapters,
  Socket,
  Zip,
} from '../../src/engine';
import { catchErrors, countSilence, download, resetClock } from '../../src/engine/testing';

let world: ReturnType<typeof memoryAdapters>;

beforeEach(() => {
  catchErrors();
  resetClock(1_000_000);
  files.$reset();
  world = memoryAdapters();
  Object.assign(adapters, world);
});

test('bytes: numbers wrap, texts are UTF-8 behind their length, reading past the end throws', () => {
  const bytes = new Bytes();
  bytes.writeUint16(-1);
  bytes.writeInt32(0xffff_fffe);
  bytes.writeText('星光 live');
  bytes.writeFloat64(0.1);
  bytes.writeBytes(new Uint8Array(300).fill(7), 100, 150);
  bytes.pos = 0;
  expect([...bytes.bytes.subarray(0, 8)]).toEqual([255, 255, 255, 255, 255, 254, 0, 11]);
  expect(bytes.readInt16()).toBe(-1);
  expect(bytes.readInt32()).toBe(-2);
  expect(bytes.readText()).toBe('星光 live');
  expect(bytes.readFloat64()).toBe(0.1);
  expect(bytes.readBytes(150)).toEqual(new Uint8Array(150).fill(7));
  expect(() => bytes.readUint8()).toThrow(RangeError);
  for (let i = 0; i < 200; i++) bytes.writeInt32(i);
  bytes.pos -= 4;
  expect(bytes.readInt32()).toBe(199);
  bytes.clear();
  expect(() => bytes.readUint8()).toThrow(RangeError);
});

test('a zip gives the texts of its entries', () => {
  const archive = zipSync({ 'goods.json': strToU8('[{"name":"口红"}]'), 'a/b.json': strToU8('') });
  const zip = new Zip(archive.buffer as ArrayBuffer);
  expect([zip.read('goods.json'), zip.read('a/b.json'), zip.read('b.json')]).toEqual(['[{"name":"口红"}]', '', null]);
});

test('a hashed atlas: sizes in design units, members by path, whatever was trimmed', () => {
  world = memoryAdapters({
    'version.json': {
      'res/atlas/Bag/Tip.atlas': 'res/atlas/Bag/Tip-1.atlas',
      'res/atlas/Bag/Tip.png': 'res/atlas/Bag/Tip-2.webp',
      'res/Image/bg 1.jpg': 'res/Image/bg 1@1.5x-3.webp',
    },
    'cdn/res/atlas/Bag/Tip-1.atlas': JSON.stringify({
      frames: {
        'k.png': { frame: { x: 2, y: 2, w: 60, h: 40 } },
        'cut.png': {
          frame: { x: 70, y: 2, w: 10, h: 10 },
          spriteSourceSize: { x: 4, y: 6 },
          sourceSize: { w: 40, h: 50 },
        },
      },
      meta: { image: 'Tip.png', scale: 2 },
    }),
    'cdn/res/atlas/Bag/Tip-2.webp': { width: 128, height: 64 },
    'cdn/res/Image/bg%201@1.5x-3.webp': { width: 1080, height: 1920 },
  });
  Object.assign(adapters, world);
  files.readManifest('version.json', () => {});
  clock.step();
  files.base = 'cdn/';
  files.load(['res/atlas/Bag/Tip.atlas', 'res/Image/bg 1.jpg']);
  clock.step();
  const size = (path: string) => [files.texture(path)?.width, files.texture(path)?.height];
  expect(size('Bag/Tip/k.png')).toEqual([30, 20]);
  expect(size('Bag/Tip/cut.png')).toEqual([20, 25]);
  expect(size('res/Image/bg 1.jpg')).toEqual([720, 1280]);
  files.free('res/atlas/Bag/Tip.atlas');
  expect(files.texture('Bag/Tip/k.png')).toBeNull();
});

/** Numbers that look random and are the same in every run. */
function dice(seed: number) {
  return (sides: number) => {
    seed = (seed * 1103515245 + 12345) % 2147483648;
    return Math.floor((seed / 2147483648) * sides);
  };
}

test('random loads, cancels and frees, answered in any order: each load ends once, never inside a call', () => {
  const roll = dice(7);
  const urls = ['a.bin', 'b.json', 'c.png', 'res/atlas/D.atlas', 'e.mp3'];
  const answers: Record<string, any> = {
    'a.bin': new ArrayBuffer(4),
    'b.json': { list: [] },
    'c.png': { width: 8, height: 8 },
    'res/atlas/D.atlas': { frames: { 'k.png': { frame: { x: 0, y: 0, w: 4, h: 4 } } }, meta: { image: 'D.png' } },
    'res/atlas/D.png': { width: 8, height: 8 },
    'e.mp3': { duration: 3 },
  };
  const ends: number[] = [];
  let inside = false;
  const call = (action: () => void) => {
    inside = true;
    action();
    inside = false;
  };
  const load = (url: string | string[]) => {
    const id = ends.push(0) - 1;
    files.load(url, {
      ignoreCache: roll(5) === 0,
      cache: roll(5) > 0,
      priority: roll(5),
      done: result => {
        expect(inside).toBe(false);
        ends[id]++;
        if (Array.isArray(url)) expect(result).toBeTypeOf('boolean');
        else expect(result).not.toBeUndefined();
      },
    });
  };
  const answerOne = () => {
    const waiting = world.waiting();
    const address = waiting[roll(waiting.length)];
    if (address) world.answer(address, roll(4) === 0 ? null : answers[address]);
  };
  for (let i = 0; i < 3000; i++) {
    const url = urls[roll(urls.length)];
    const actions = [
      () => load(url),
      () => load([url, urls[roll(urls.length)], url]),
      () => files.cancel(url),
      () => files.free(url),
      answerOne,
      answerOne,
    ];
    call(actions[roll(actions.length)]);
    if (roll(3) === 0) clock.step();
  }
  for (let i = 0; i < 50; i++) {
    while (world.waiting().length) call(answerOne);
    clock.step();
  }
  expect(ends.length).toBeGreaterThan(500);
  expect(ends.every(count => count === 1)).toBe(true);
});

test('a failing file is tried twice, then named, and a list with it gives false', () => {
  const asked: string[] = [];
  adapters.fetch = (address, _kind, done) => {
    asked.push(address);
    done(address === 'good.json' ? {} : null);
    return () => {};
  };
  const failed: string[] = [];
  const results: any[] = [];
  files.on('error', null, (url: string) => failed.push(url));
  files.load(['good.json', 'bad.json'], { done: all => results.push(all) });
  files.load('bad.json', { done: data => results.push(data) });
  clock.step();
  expect(asked).toEqual(['good.json', 'bad.json', 'bad.json']);
  expect(failed).toEqual(['bad.json']);
  expect(results).toEqual([false, null]);
});

test('a file that is fetched anew takes nothing back of the progress', () => {
  const tries: { progress: (part: number) => void; done: (data: unknown) => void }[] = [];
  adapters.fetch = (_address, _kind, done, progress) => {
    tries.push({ done, progress });
    return () => {};
  };
  const told: number[] = [];
  files.load('large.json', { progress: part => told.push(part) });
  clock.step();
  tries[0].progress(0.9);
  clock.step();
  tries[0].done(null);
  tries[1].progress(0.1);
  clock.step();
  tries[1].done({});
  clock.step();
  expect(told).toEqual([0.9, 0.9, 1]);
});

test('a download ends when its line has been silent for long, however slowly it came before', async () => {
  let give: (bytes: Uint8Array) => void;
  vi.stubGlobal('fetch', async (_address: string, { signal }: RequestInit) => {
    const start = (body: ReadableStreamDefaultController) => {
      give = bytes => body.enqueue(bytes);
      signal!.addEventListener('abort', () => body.error(signal!.reason));
    };
    return new Response(new ReadableStream({ start }), { headers: { 'content-length': '100000' } });
  });
  const end = download('long.mp3', new AbortController(), () => {}).catch(error => error.message);
  const state = () => Promise.race([end, 'on its way']);
  for (let part = 0; part < 3; part++) {
    await vi.waitFor(() => give(new Uint8Array(10_000)));
    await new Promise(next => setTimeout(next, 10));
    for (let second = 0; second < 15; second++) countSilence();
    expect(await state()).toBe('on its way');
  }
  for (let second = 0; second < 5; second++) countSilence();
  expect(await end).toBe('nothing has come for 20 s');
  vi.unstubAllGlobals();
});

function linked() {
  const socket = new Socket();
  const heard: string[] = [];
  for (const type of ['open', 'close', 'error'] as const) socket.on(type, heard, () => heard.push(type));
  socket.on('message', heard, (data: ArrayBuffer) => heard.push(`got ${new Uint8Array(data)}`));
  socket.timeOut = 6000;
  socket.connect('ws://game');
  return { socket, heard, link: MemorySocket.links.at(-1)! };
}

test('a link tells of its events in order, at the start of a frame', () => {
  const { socket, heard, link } = linked();
  const sent: Uint8Array[] = [];
  link.server = { message: data => sent.push(data) };
  socket.send(new Uint8Array([9]));
  link.open();
  link.onmessage?.({ data: '4000000000' } as never);
  link.receive(new Uint8Array([1, 2]));
  expect([heard, socket.connected]).toEqual([[], false]);
  clock.step();
  socket.send(new Uint8Array([3]));
  socket.close();
  expect(heard).toEqual(['open', 'got 1,2']);
  clock.run(10_000);
  expect(heard).toEqual(['open', 'got 1,2', 'close']);
  expect(sent).toEqual([new Uint8Array([3])]);
  expect(socket.connected).toBe(false);
});

test('a link that never opens is given up; a released one stays silent', () => {
  const slow = linked();
  clock.run(7000);
  slow.link.cut();
  clock.step();
  expect(slow.heard).toEqual(['error', 'close']);

  const dropped = linked();
  dropped.link.open();
  dropped.socket.release();
  clock.run(7000);
  expect(dropped.heard).toEqual([]);
  expect(dropped.socket.inner).toBeNull();
  expect(dropped.link.readyState).toBe(3);
});

test('only the latest request of an HttpRequest is answered, and texts are posted as a form', () => {
  const request = new HttpRequest();
  const heard: any[] = [];
  const sent: string[][] = [];
  const { request: send } = adapters;
  adapters.request = (url, data, method, kind, headers, done) => {
    sent.push(headers);
    send(url, data, method, kind, headers, done);
  };
  request.on('complete', heard, (data: any) => heard.push(data));
  request.on('error', heard, () => heard.push('error'));
  request.send('/a');
  request.send('/b', 'x=1', 'post', 'json');
  world.answer('/a', 'late');
  world.answer('/b', [1, 2]);
  clock.step();
  request.send('/c');
  world.answer('/c', null);
  clock.step();
  expect([heard, sent[1]]).toEqual([
    [[1, 2], 'error'],
    ['Content-Type', 'application/x-www-form-urlencoded'],
  ]);
});
