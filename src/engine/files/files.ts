import { call, Events, type Fn } from '../base/events';
import { type Member, type PackedImage, type Pixels, pixelMemory, Texture, textureOf } from '../drawing/Texture';
import { adapters, type Kind } from '../host/adapters';
import { arrive, clock } from '../time/clock';
import { keepBudget } from './memoryBudget';

export type { Kind };

interface LoadOptions {
  /** Runs once, on a later frame. One url gives the resource or null; a list gives true when all came. */
  done?: Fn<[any]>;
  /** The part that is there, 0 to 1; once a frame at most. */
  progress?: Fn<[number]>;
  kind?: Kind;
  /** 0 (first) to 4, which waits until nothing else is on its way. */
  priority?: number;
  /** false: the resource goes to `done` only. */
  cache?: boolean;
  /** Fetches it again, though it is there. */
  ignoreCache?: boolean;
  /** For later: pictures stay packed until they are loaded without this, or drawn. */
  ahead?: boolean;
  /** For nodes that show it: `giveBack` frees it, unless it is also loaded without this. */
  lent?: boolean;
  group?: string;
}

/** An atlas or a bitmap font: its pictures by name. */
export class Atlas {
  constructor(
    readonly texture: Texture,
    readonly members: Map<string, Texture>,
  ) {}
}

/** One `load`: ends when nothing is left in `open`. */
interface Order {
  urls: string[];
  open: Set<string>;
  results: Map<string, unknown>;
  options: LoadOptions;
  single: boolean;
}

/** The fetching of one url, for all orders that wait for it. */
interface Job {
  url: string;
  kind: Kind;
  /** What is there already, and only needs decoding. */
  packed?: Texture | Atlas;
  priority: number;
  orders: Order[];
  part: number;
  running: boolean;
  cancel: () => void;
}

const kinds: Record<string, Kind> = {
  png: 'image',
  jpg: 'image',
  jpeg: 'image',
  webp: 'image',
  atlas: 'atlas',
  fnt: 'atlas',
  json: 'json',
  ani: 'json',
  part: 'json',
  sk: 'json',
  xml: 'xml',
  zip: 'zip',
  mp3: 'sound',
  ogg: 'sound',
  wav: 'sound',
};
const atOnce = 8;

/** Loads, keeps and frees the game's files. Events: 'error' with each url that failed, 'progress' from 0 to 1. */
class FileStore extends Events {
  declare readonly $events: { error: [url: string]; progress: [part: number] };

  /** Goes before every address that isn't complete. */
  base = '';
  /** Runs whenever something new is there, for the nodes that wait for pictures. */
  $stored: () => void = nothing;
  /** Runs when a file has failed; `isNew`: for the first time. */
  $failed: (isNew: boolean) => void = nothing;
  private manifest: Record<string, string> = {};
  private cache = new Map<string, unknown>();
  /** Atlas members by name. */
  private members = new Map<string, Texture>();
  private lent = new Set<string>();
  /** What has failed, until it comes or nobody wants it any more. */
  private failed = new Map<string, Kind>();
  private jobs = new Map<string, Job>();
  private orders = new Set<Order>();
  private running = 0;
  private reporting = false;

  /** Reads which file stands for which path. Without it, paths are taken as they are. */
  readManifest(address: string, done: Fn<[boolean]>) {
    const read = (more: number) =>
      adapters.fetch(
        address,
        'json',
        data => {
          if (data === null && more > 0) return void read(more - 1);
          arrive(() => {
            if (data) this.manifest = data as Record<string, string>;
            call(done, !!data);
          });
        },
        nothing,
      );
    read(1);
  }

  version(url: string): string {
    return this.manifest[url] ?? url;
  }

  address(url: string): string {
    const name = this.version(url);
    return (/^(https?:|data:|blob:)/.test(url) ? name : this.base + name).replaceAll(' ', '%20');
  }

  load(url: string | string[], options: LoadOptions = {}) {
    const urls = [...new Set(typeof url === 'string' ? [url] : url)];
    const order: Order = { urls, open: new Set(), results: new Map(), options, single: typeof url === 'string' };
    for (const one of urls) {
      if (!options.lent) this.lent.delete(one);
      else if (!this.cache.has(one) && !this.jobs.has(one)) this.lent.add(one);
      if (!options.ahead) this.pixelsAt(one)?.stay();
      if (this.isReady(one, options)) order.results.set(one, this.cache.get(one));
      else order.open.add(one);
    }
    this.orders.add(order);
    if (order.open.size === 0) arrive(() => this.end(order));
    else for (const one of order.open) this.want(one, order);
    // Only urgent files start now. The others start a frame later, after all that is asked for until then.
    this.next(2);
    if ((options.priority ?? 0) > 2) arrive(() => this.next());
  }

  /** What a path gave: a Texture, an Atlas, parsed JSON, an ArrayBuffer, a sound's `{ duration }`; else null. */
  get(url: string): any {
    return this.cache.get(url) ?? null;
  }

  /** A picture by the path asked for: a file or a member of an atlas. */
  texture(path: string): Texture | null {
    const file = this.cache.get(path);
    return file instanceof Texture ? file : (this.members.get(path) ?? null);
  }

  /** Forgets a file. What is shown of it stays. */
  free(url: string) {
    this.freePixels(url);
    // Pools and batches of PixiJS may hold on to it for long.
    this.rest(url);
    this.lent.delete(url);
    this.failed.delete(url);
    const resource = this.cache.get(url);
    this.cache.delete(url);
    if (resource instanceof Atlas) this.unlist(url, resource);
  }

  /** Frees the graphics memory; it fills again when the picture is next drawn. */
  freePixels(url: string) {
    this.pixelsAt(url)?.unload();
  }

  /** Nobody needs the picture for now: soon only its file is kept, as if it had been loaded `ahead`. */
  rest(url: string) {
    this.pixelsAt(url)?.rest();
  }

  isLent(url: string) {
    return this.lent.has(url);
  }

  giveBack(url: string) {
    if (!this.isLent(url)) return;
    this.cancel(url);
    this.free(url);
  }

  /** Asks once more for all that has failed and is still wanted. */
  $fetchFailed() {
    for (const [url, kind] of this.failed) this.load(url, { kind, ahead: true, lent: this.isLent(url) });
  }

  /** Gives up what is still on its way; the loads that wait for it end without it. */
  cancel(url: string | string[]) {
    for (const one of typeof url === 'string' ? [url] : url) {
      const job = this.jobs.get(one);
      if (!job) continue;
      this.leave(job);
      job.cancel();
      arrive(() => this.settle(job, null));
    }
    this.next();
  }

  /** For measurements: whether a load has yet to end. */
  get $isBusy() {
    return this.orders.size > 0;
  }

  /** The pictures that are kept, by url. */
  $pixels(): [string, Pixels][] {
    return [...this.cache].flatMap(([url, resource]) => {
      const pixels = pixelsOf(resource);
      return pixels ? [[url, pixels]] : [];
    });
  }

  /** For tests: an empty store. */
  $reset() {
    for (const job of this.jobs.values()) job.cancel();
    this.offAll();
    this.base = '';
    this.manifest = {};
    for (const map of [this.cache, this.members, this.lent, this.failed, this.jobs, this.orders]) map.clear();
    this.running = 0;
    this.reporting = false;
  }

  private pixelsAt(url: string) {
    return pixelsOf(this.cache.get(url));
  }

  private isReady(url: string, { ignoreCache, ahead }: LoadOptions) {
    return !ignoreCache && this.cache.has(url) && (ahead || !this.pixelsAt(url)?.isPacked);
  }

  private want(url: string, order: Order) {
    const { kind, priority = 1, ignoreCache } = order.options;
    let job = this.jobs.get(url);
    if (!job) {
      job = { url, kind: kind ?? kindOf(url), priority, orders: [], part: 0, running: false, cancel: nothing };
      if (!ignoreCache) job.packed = this.cache.get(url) as Job['packed'];
      this.jobs.set(url, job);
    }
    job.priority = Math.min(job.priority, priority);
    job.orders.push(order);
  }

  /** Starts the most urgent jobs, the oldest first. */
  private next(leastUrgent = 4) {
    while (this.running < atOnce) {
      let best: Job | null = null;
      for (const job of this.jobs.values()) {
        if (!job.running && (!best || job.priority < best.priority)) best = job;
      }
      if (!best || best.priority > leastUrgent || (best.priority === 4 && this.running > 0)) return;
      this.start(best);
    }
  }

  private start(job: Job) {
    job.running = true;
    this.running++;
    const attempt = (more: number) => {
      let over = false;
      const finish = (resource: unknown) => {
        if (over) return;
        over = true;
        if (resource === null && more > 0 && this.jobs.get(job.url) === job) return attempt(more - 1);
        arrive(() => this.arrived(job, resource));
      };
      const cancel = this.fetch(job, resource => decodeFor(job, resource, finish));
      job.cancel = () => {
        over = true;
        cancel();
      };
    };
    attempt(1);
  }

  private fetch(job: Job, done: (resource: unknown) => void): () => void {
    const { url, kind, packed } = job;
    if (packed) {
      done(packed);
      return nothing;
    }
    const progress = (part: number) => {
      // A second attempt begins from the start, what has been told doesn't.
      job.part = Math.max(job.part, part);
      this.report();
    };
    if (kind === 'atlas') return this.fetchAtlas(url, done, progress);
    const address = this.address(url);
    const take = (data: unknown) =>
      done(data && kind === 'image' ? textureOf(data as PackedImage, scaleOf(address)) : (data ?? null));
    return adapters.fetch(address, kind, take, progress);
  }

  /** An atlas and its image, both at once when the manifest shows where the image is. */
  private fetchAtlas(url: string, done: (atlas: Atlas | null) => void, progress: (part: number) => void) {
    const folder = url.slice(0, url.lastIndexOf('/') + 1);
    const images = new Map<string, PackedImage | null | undefined>();
    let description: AtlasFile | null | undefined;
    const cancels: (() => void)[] = [];
    const finish = () => {
      const image = description && images.get(folder + description.meta.image);
      if (image && description) done(makeAtlas(image, description));
      else if (image === null || description === null) done(null);
    };
    const fetchImage = (path: string) => {
      if (images.has(path)) return;
      images.set(path, undefined);
      const take = (data: unknown) => {
        images.set(path, (data ?? null) as PackedImage | null);
        finish();
      };
      cancels.push(adapters.fetch(this.address(path), 'image', take, progress));
    };
    const take = (data: unknown) => {
      description = isAtlasFile(data) ? data : null;
      if (description) fetchImage(folder + description.meta.image);
      finish();
    };
    const neighbour = url.replace(/\.\w+$/, '.png');
    if (neighbour in this.manifest) fetchImage(neighbour);
    cancels.push(adapters.fetch(this.address(url), 'atlas', take, nothing));
    return () => {
      for (const cancel of cancels) cancel();
    };
  }

  private arrived(job: Job, resource: unknown) {
    if (this.jobs.get(job.url) !== job) return;
    this.leave(job);
    const isKept = job.orders.some(order => order.options.cache !== false);
    if (resource === null) {
      if (isKept) this.$failed(!this.failed.has(job.url));
      if (isKept) this.failed.set(job.url, job.kind);
      this.event('error', job.url);
    } else if (isKept) this.keep(job.url, resource);
    this.settle(job, resource);
    this.next();
  }

  private keep(url: string, resource: unknown) {
    const old = this.cache.get(url);
    if (old instanceof Atlas) this.unlist(url, old);
    this.cache.set(url, resource);
    this.failed.delete(url);
    if (resource instanceof Atlas && !url.endsWith('.fnt')) {
      for (const [name, texture] of resource.members) this.members.set(memberPath(url, name), texture);
    }
    this.$stored();
  }

  private unlist(url: string, atlas: Atlas) {
    for (const [name, texture] of atlas.members) {
      const path = memberPath(url, name);
      if (this.members.get(path) === texture) this.members.delete(path);
    }
  }

  private leave(job: Job) {
    this.jobs.delete(job.url);
    if (job.running) this.running--;
    job.running = false;
  }

  private settle(job: Job, resource: unknown) {
    for (const order of job.orders) {
      order.results.set(job.url, resource);
      order.open.delete(job.url);
      if (order.open.size === 0) this.end(order);
    }
    this.report();
  }

  private end(order: Order) {
    const { urls, results, options, single } = order;
    this.orders.delete(order);
    call(options.progress, 1);
    call(options.done, single ? results.get(urls[0]) : urls.every(url => results.get(url) !== null));
  }

  /** Tells, on the next frame, how far everything is. */
  private report() {
    if (this.reporting) return;
    this.reporting = true;
    arrive(() => {
      this.reporting = false;
      let all = 0;
      let there = 0;
      for (const order of [...this.orders]) {
        const part = this.partOf(order);
        all += order.urls.length;
        there += part * order.urls.length;
        if (part > 0) call(order.options.progress, part);
      }
      this.event('progress', all ? there / all : 1);
    });
  }

  private partOf({ urls, open }: Order) {
    let there = urls.length - open.size;
    for (const url of open) there += this.jobs.get(url)?.part ?? 0;
    return there / (urls.length || 1);
  }
}

function nothing() {}

function pixelsOf(resource: unknown): Pixels | undefined {
  if (resource instanceof Atlas) return resource.texture.pixels;
  if (resource instanceof Texture) return resource.pixels;
  return undefined;
}

/** Hands a resource on once its pixels are there, if anybody wants them now. */
function decodeFor({ orders }: Job, resource: unknown, done: (resource: unknown) => void) {
  const pixels = pixelsOf(resource);
  if (!pixels?.isPacked || orders.every(order => order.options.ahead)) done(resource);
  else pixels.decode().then(isGood => done(isGood ? resource : null));
}

interface AtlasFile {
  frames: Record<string, Member>;
  meta: { image: string; scale?: number };
}

const isAtlasFile = (data: unknown): data is AtlasFile => !!(data as Partial<AtlasFile> | null)?.frames;

function makeAtlas(image: PackedImage, { frames, meta }: AtlasFile) {
  const texture = textureOf(image, Number(meta.scale) || 1);
  return new Atlas(texture, new Map(Object.entries(frames).map(([name, member]) => [name, texture.part(member)])));
}

function kindOf(url: string): Kind {
  return kinds[/\.(\w+)(\?.*)?$/.exec(url)?.[1].toLowerCase() ?? ''] ?? 'buffer';
}

/** "bg50@1.5x-3f9a1c.webp" has 1.5 pixels a design unit. */
function scaleOf(address: string) {
  return Number(/@([\d.]+)x/.exec(address)?.[1] ?? 1);
}

/** "k.png" of "res/atlas/A/B.atlas" is "A/B/k.png". */
function memberPath(url: string, name: string) {
  return `${url.replace(/^res\/atlas\//, '').replace(/\.atlas$/, '')}/${name}`;
}

export const files = new FileStore();

const trimPictures = () => keepBudget(files.$pixels().map(([, pixels]) => pixels));
pixelMemory.grown = () => clock.afterFrames(1, files, trimPictures);
