import { checkZip } from '../base/Zip';
import type { PackedImage } from '../drawing/Texture';
import { player } from '../sound/howler';
import { countSilence, download } from './download';
import { imageSize, soundLength } from './fileHeaders';

export type Kind = 'image' | 'atlas' | 'buffer' | 'zip' | 'json' | 'xml' | 'sound';

/** What a text looks like, as far as its width depends on it. */
export interface FontLook {
  font: string;
  fontSize: number;
  bold: boolean;
  italic: boolean;
}

export interface Playing {
  stop(): void;
  volume: number;
}

type Store = Pick<Storage, 'getItem' | 'setItem' | 'removeItem' | 'clear'>;

/** All that the engine wants from the world outside. */
export interface Adapters {
  /** Wall clock, ms. */
  time(): number;
  /** The width of a text in one line. */
  measure(text: string, font: FontLook): number;
  /**
   * Brings a file in the form of its kind: an image as a `PackedImage`, atlas and JSON parsed, a sound
   * with its `duration`; null when it failed. Returns what cancels it; then `done` doesn't matter any more.
   */
  fetch(address: string, kind: Kind, done: (data: unknown) => void, progress: (part: number) => void): () => void;
  request(
    url: string,
    data: BodyInit | null,
    method: 'get' | 'post',
    kind: 'text' | 'json' | 'buffer',
    headers: string[],
    done: (data: unknown, error?: unknown) => void,
  ): void;
  socket(address: string): WebSocket;
  store: Store;
  tabStore: Store;
  player: {
    play(address: string, loops: number, volume: number, isEffect?: boolean): Playing;
    sleep?(asleep: boolean): void;
  };
}

function browserAdapters(): Adapters {
  setInterval(countSilence, 1000);
  const canvas = document.createElement('canvas').getContext('2d')!;
  let look = '';
  return {
    time: Date.now,
    measure(text, { font, fontSize, bold, italic }) {
      const wanted = `${italic ? 'italic ' : ''}${bold ? 'bold ' : ''}${fontSize}px ${font || 'sans-serif'}`;
      if (wanted !== look) canvas.font = look = wanted;
      return canvas.measureText(text).width;
    },
    fetch(address, kind, done, progress) {
      const stop = new AbortController();
      download(address, stop, progress)
        .then(data => decode(data, kind))
        .then(done, error => {
          if (error.name !== 'AbortError') console.warn(`${address}: ${error.message}`);
          done(null);
        });
      return () => stop.abort();
    },
    request(url, data, method, kind, headers, done) {
      const pairs: [string, string][] = [];
      for (let i = 0; i + 1 < headers.length; i += 2) pairs.push([headers[i], headers[i + 1]]);
      fetch(url, { method, headers: pairs, body: method === 'post' ? data : undefined })
        .then(async answer => {
          if (!answer.ok) throw new Error(`${answer.status} ${answer.statusText}`);
          return kind === 'buffer' ? answer.arrayBuffer() : kind === 'json' ? answer.json() : answer.text();
        })
        .then(done, error => done(null, error));
    },
    socket(address) {
      const socket = new WebSocket(address);
      socket.binaryType = 'arraybuffer';
      return socket;
    },
    // Read anew each time: where storage is forbidden, the getter throws.
    get store() {
      return localStorage;
    },
    get tabStore() {
      return sessionStorage;
    },
    player,
  };
}

/** A picture of a format that doesn't tell its size is decoded at once. */
function packed(bytes: Uint8Array<ArrayBuffer>): PackedImage | Promise<ImageBitmap> {
  const file = new Blob([bytes]);
  const size = imageSize(bytes);
  return size ? { ...size, decode: () => createImageBitmap(file) } : createImageBitmap(file);
}

/** Gives the contents of a file the form of its kind. */
export function decode(bytes: Uint8Array<ArrayBuffer>, kind: Kind): unknown {
  if (kind === 'image') return typeof createImageBitmap === 'function' ? packed(bytes) : imageSize(bytes);
  if (kind === 'sound') return { duration: soundLength(bytes) };
  // It may be cut off, or the login page of a public network may have come in its place.
  if (kind === 'zip') checkZip(bytes);
  if (kind === 'buffer' || kind === 'zip') {
    return bytes.byteLength === bytes.buffer.byteLength ? bytes.buffer : bytes.slice().buffer;
  }
  const text = new TextDecoder().decode(bytes);
  if (kind !== 'xml') return JSON.parse(text);
  return typeof DOMParser === 'function' ? new DOMParser().parseFromString(text, 'text/xml') : text;
}

/** Where files of the in-memory world come from: by address, as bytes, text or ready data. */
export type FileSource = Record<string, unknown> | ((address: string) => unknown);

function memoryStore(): Store {
  const stored = new Map<string, string>();
  return {
    getItem: key => stored.get(key) ?? null,
    setItem: (key, text) => void stored.set(key, String(text)),
    removeItem: key => void stored.delete(key),
    clear: () => stored.clear(),
  };
}

/**
 * A world in memory. Files that `source` lacks wait until `answer` gives them, by the address asked for; null makes
 * them fail.
 */
export function memoryAdapters(source: FileSource = {}) {
  const waiting = new Map<string, ((data: unknown) => void)[]>();
  const find = (address: string) => (typeof source === 'function' ? source(address) : source[address]);

  const answer = (address: string, data: unknown) => {
    const asked = waiting.get(address) ?? [];
    waiting.delete(address);
    for (const done of asked) done(data);
    return asked.length > 0;
  };
  const wait = (address: string, done: (data: unknown) => void) =>
    waiting.set(address, [...(waiting.get(address) ?? []), done]);

  const adapters: Adapters = {
    time: Date.now,
    measure: (text, { fontSize }) => {
      let halves = 0;
      for (const character of text) halves += character > '\u2e7f' ? 2 : 1;
      return (halves * fontSize) / 2;
    },
    fetch(address, kind, done) {
      const take = (data: unknown) => {
        try {
          done(read(data, kind));
        } catch {
          done(null);
        }
      };
      const data = find(address);
      if (data === undefined) wait(address, take);
      else take(data);
      return () => {
        const rest = waiting.get(address)?.filter(other => other !== take);
        if (rest?.length) waiting.set(address, rest);
        else waiting.delete(address);
      };
    },
    request(url, _data, _method, _kind, _headers, done) {
      const take = (data: unknown) => done(data, data === null ? new Error(`No answer from ${url}`) : undefined);
      const data = find(url);
      if (data === undefined) wait(url, take);
      else take(data);
    },
    socket: address => new MemorySocket(address) as unknown as WebSocket,
    store: memoryStore(),
    tabStore: memoryStore(),
    player: { play: (_address, _loops, volume) => ({ stop() {}, volume }) },
  };
  return Object.assign(adapters, { answer, waiting: () => [...waiting.keys()] });
}

function read(data: unknown, kind: Kind) {
  if (data === null) return null;
  if (typeof data === 'string') data = new TextEncoder().encode(data);
  if (data instanceof ArrayBuffer) data = new Uint8Array(data);
  if (!(data instanceof Uint8Array)) return data;
  return kind === 'image' ? imageSize(data) : decode(data as Uint8Array<ArrayBuffer>, kind);
}

/** The game's end of a link in memory. Whoever plays the server finds it in `links` and sets its `server`. */
export class MemorySocket {
  static links: MemorySocket[] = [];
  readyState = 0;
  binaryType = 'arraybuffer';
  onopen: ((event: unknown) => void) | null = null;
  onmessage: ((event: { data: ArrayBuffer }) => void) | null = null;
  onclose: ((event: unknown) => void) | null = null;
  onerror: ((event: unknown) => void) | null = null;
  server: { message?(data: Uint8Array): void; close?(): void } = {};

  constructor(readonly url: string) {
    MemorySocket.links.push(this);
  }

  /** The server accepts the link. */
  open() {
    if (this.readyState !== 0) return;
    this.readyState = 1;
    this.onopen?.({});
  }

  /** The server sends. */
  receive(data: Uint8Array) {
    if (this.readyState === 1) this.onmessage?.({ data: data.slice().buffer as ArrayBuffer });
  }

  /** The link breaks, or the server closes it. */
  cut() {
    if (this.readyState === 3) return;
    this.readyState = 3;
    this.onclose?.({});
  }

  send(data: Uint8Array | ArrayBuffer) {
    const bytes = data instanceof Uint8Array ? data.slice() : new Uint8Array(data.slice(0));
    if (this.readyState === 1) this.server.message?.(bytes);
  }

  close() {
    if (this.readyState === 3) return;
    this.server.close?.();
    this.cut();
  }
}

export const adapters: Adapters = typeof document === 'undefined' ? memoryAdapters() : browserAdapters();
