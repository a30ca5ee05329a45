import { ArrayUtil, Debug, Dictionary } from '../../Common';
import { call, clock, type Fn, files, type Kind } from '../../engine';
import { LoaderCounter } from './LoaderCounter';
import { LoaderPriority } from './LoaderPriority';

type Address = string | { url: string };

type FileEvents = typeof files.$events;

/**
 * Loads files for groups (a screen, a picture, an effect) and frees each as soon as no group needs it any more. Every
 * `load` of a group wants one `clearResByGroup`, also when it failed.
 */
export class Loader {
  /** Hears of each file that didn't come. */
  static onLoadFailed: ((url: string) => void) | null = null;

  static readonly TYPE_IMAGE = 'image';
  static readonly TYPE_ATLAS = 'atlas';
  static readonly TYPE_BUFFER = 'buffer';
  static readonly TYPE_JSON = 'json';
  static readonly TYPE_XML = 'xml';
  static readonly TYPE_SOUND = 'sound';

  /** What each group has loaded last. */
  group2Url = new Map<string, string | string[]>();
  /** One entry for each running load. */
  loadingGroups: string[] = [];
  groupCounter = new LoaderCounter();
  urlCounter = new LoaderCounter();
  /** Since when nobody needs a url that is still kept. */
  urlClearTime = new Dictionary<number>();
  /** For how long a file is kept after its last release, in ms. */
  clearCacheTime = 0;
  hasErrorHandler = false;
  /** The groups of `loadAhead`. */
  private groupsAhead = new Set<string>();

  /** A file of its own; other paths are pictures of an atlas that is there already. */
  static isNeedLoadRes(url: string | null | undefined): boolean {
    return !!url && url.startsWith('res/');
  }

  /** A picture that lies in no atlas. */
  static isBigImage(url: string | null | undefined): boolean {
    return !!url && url.startsWith('res/Image');
  }

  /** `complete` runs on a later frame, also when everything is there: one url gives the resource, a list true or false. */
  load(
    url: string | string[],
    group: string,
    complete: Fn<[any]> | null = null,
    progress: Fn<[number]> | null = null,
    loaderType: Kind | null = null,
    priority = LoaderPriority.DEFAULT,
    cache = true,
    ignoreCache = false,
  ): this {
    const known = this.group2Url.get(group);
    const isOther = known && this.groupCounter.getCount(group) > 0 && Array.isArray(url);
    if (isOther && !ArrayUtil.isEquals([known].flat(), url)) {
      console.warn('load group with different url.', group, known, url);
    }
    // A copy: the caller may go on with its list.
    this.group2Url.set(group, Array.isArray(url) ? [...url] : url);
    this.loadingGroups.push(group);
    this.addGroupCounter(group);
    files.load(url, {
      done: (result: unknown) => this.onCompelete(group, complete, result),
      progress: progress ?? undefined,
      kind: loaderType ?? undefined,
      priority,
      cache,
      group,
      ahead: this.groupsAhead.has(group),
      ignoreCache,
    });
    if (!this.hasErrorHandler) files.on('error', this, this.LoadError);
    this.hasErrorHandler = true;
    return this;
  }

  /** Loads what screens will need later. Its pictures stay packed while no other group has them. */
  loadAhead(urls: string[], group: string, complete: Fn<[boolean]>, progress: Fn<[number]>) {
    this.groupsAhead.add(group);
    this.load(urls, group, complete, progress);
  }

  getRes(url: string): any {
    return files.get(url);
  }

  getUrlCounter(url: string): number {
    return this.urlCounter.getCount(url);
  }

  /** Whether a group is loading that url, or any at all. */
  isLoading(url: string | null = null): boolean {
    if (!url) return this.loadingGroups.length > 0;
    return this.loadingGroups.some(group => this.urlsOf(group).includes(url));
  }

  isLoadingGroup(group: string): boolean {
    return this.loadingGroups.includes(group);
  }

  /** Gives one load of the group back. */
  clearResByGroup(group: string) {
    if (this.groupCounter.decCount(group) === null) return;
    for (const url of [...this.urlsOf(group)]) this.decCounter(url);
  }

  cancelLoadByGroup(group: string) {
    const url = this.group2Url.get(group);
    if (!url) return console.warn('group is not exist:', group);
    files.cancel(url);
    this.endLoading(group);
    this.clearResByGroup(group);
  }

  /** From now on one release of `dstGroup` frees the urls of both. */
  mergeGroup(dstGroup: string, srcGroup: string) {
    const isIdle = this.isLoadingGroup(srcGroup) && this.groupCounter.getCount(srcGroup) <= 0;
    if (!this.group2Url.has(srcGroup) || isIdle) Debug.logWarn('group has not loaded.', srcGroup);
    this.group2Url.set(dstGroup, [...this.urlsOf(dstGroup), ...this.urlsOf(srcGroup)]);
    this.groupCounter.decCount(srcGroup);
  }

  spliceUrlInGroup(group: string, url: string) {
    const urls = this.group2Url.get(group);
    if (urls && String(urls) === url) return this.clearResByGroup(group);
    if (!Array.isArray(urls) || !urls.includes(url)) return;
    urls.splice(urls.indexOf(url), 1);
    this.urlCounter.decCount(url);
  }

  /** From now on files stay for a while after their last release. */
  openClearCache(cacheTime = 60000) {
    this.clearCacheTime = cacheTime;
    if (cacheTime > 0) clock.every(1000, this, this.onClearTimer);
  }

  /** Frees the graphics memory; it fills again when the picture is next drawn. */
  clearTextureRes(url: string) {
    files.freePixels(url);
  }

  /** The name under which the build has published the file. */
  addVersion(url: string): string {
    return files.version(url);
  }

  addFullUrl(url: string): string;
  addFullUrl<T extends { url: string }>(url: T): T;
  addFullUrl(url: Address[]): Address[];
  addFullUrl(url: Address | Address[]): Address | Address[];
  addFullUrl(url: Address | Address[]): Address | Address[] {
    if (Array.isArray(url)) return url.flatMap(one => this.addFullUrl(one));
    if (typeof url === 'string')
      return url.startsWith('http') ? this.addVersion(url) : files.base + this.addVersion(url);
    url.url = this.addFullUrl(url.url);
    return url;
  }

  /** The events of all loading: 'progress' and 'error'. */
  on<T extends keyof FileEvents, A extends unknown[] = []>(
    type: T,
    caller: unknown,
    listener: NoInfer<(...values: [...A, ...FileEvents[T]]) => void>,
    args?: [...A],
  ) {
    return files.on(type as keyof FileEvents, caller, listener as () => void, args as never);
  }

  once<T extends keyof FileEvents, A extends unknown[] = []>(
    type: T,
    caller: unknown,
    listener: NoInfer<(...values: [...A, ...FileEvents[T]]) => void>,
    args?: [...A],
  ) {
    return files.once(type as keyof FileEvents, caller, listener as () => void, args as never);
  }

  off(type: keyof FileEvents, caller: unknown, listener: Function, onceOnly = false) {
    return files.off(type, caller, listener, onceOnly);
  }

  /** For developers: what is in use. */
  checkLoadedMap() {
    console.debug('loader group map:');
    for (const { key, value } of this.groupCounter.getCounterMap().getEntrys()) {
      if (value > 0) console.debug(`${key},${value}`, this.group2Url.get(key));
    }
    console.debug('loader url counter:');
    for (const { key, value } of this.urlCounter.getCounterMap().getEntrys()) {
      if (value > 0) console.debug(`${key},${value}`);
    }
  }

  private urlsOf(group: string): string[] {
    return [this.group2Url.get(group) ?? []].flat();
  }

  private addGroupCounter(group: string) {
    this.groupCounter.addCount(group);
    for (const url of this.urlsOf(group)) {
      this.urlCounter.addCount(url);
      this.urlClearTime.remove(url);
    }
  }

  private decCounter(url: string) {
    const count = this.urlCounter.decCount(url);
    if (count && count <= this.countAhead(url)) files.rest(url);
    // What a running load wants must be there when it ends.
    if (count !== 0 || this.isLoading(url)) return;
    if (this.clearCacheTime > 0) this.urlClearTime.set(url, clock.now);
    else files.free(url);
  }

  private countAhead(url: string) {
    const groups = [...this.groupsAhead].filter(group => this.urlsOf(group).includes(url));
    return groups.reduce((sum, group) => sum + this.groupCounter.getCount(group), 0);
  }

  private endLoading(group: string) {
    const index = this.loadingGroups.indexOf(group);
    if (index >= 0) this.loadingGroups.splice(index, 1);
  }

  private onCompelete(group: string, complete: Fn<[any]> | null, result: unknown) {
    this.endLoading(group);
    call(complete, result);
  }

  private LoadError(url: string) {
    Loader.onLoadFailed?.(url);
    console.error('#loadError:', url);
  }

  private onClearTimer() {
    for (const { key, value } of this.urlClearTime.getEntrys()) {
      if (value >= clock.now - this.clearCacheTime) continue;
      this.urlClearTime.remove(key);
      files.free(key);
    }
  }
}
