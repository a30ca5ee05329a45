import { Debug } from '../../Common';
import { call, type Fn, files, type Kind } from '../../engine';

/**
 * Loads files for groups (a screen, an effect) and frees each as soon as no group needs it any more. Every `load` of a
 * group wants one `clearResByGroup`, also when it failed.
 */
export class Loader {
  private group2Url = new Map<string, string | string[]>();
  /** One entry for each running load. */
  private loadingGroups: string[] = [];
  private groupCounter = new Map<string, number>();
  private urlCounter = new Map<string, number>();

  /** `complete` runs on a later frame, also when everything is there: one url gives the resource, a list true or false. */
  load(
    url: string | string[],
    group: string,
    complete?: Fn<[any]> | null,
    progress?: Fn<[number]> | null,
    loaderType?: Kind | null,
    priority = 1,
    cache = true,
    ignoreCache = false,
  ): this {
    const known = this.group2Url.get(group);
    if (known && this.count(this.groupCounter, group) > 0 && Array.isArray(url) && String(known) !== String(url)) {
      console.warn('load group with different url.', group, known, url);
    }
    this.group2Url.set(group, url);
    this.loadingGroups.push(group);
    this.groupCounter.set(group, this.count(this.groupCounter, group) + 1);
    for (const one of [url].flat()) this.urlCounter.set(one, this.count(this.urlCounter, one) + 1);
    files.load(url, {
      kind: loaderType ?? undefined,
      progress: progress ?? undefined,
      priority,
      cache,
      ignoreCache,
      group,
      done: result => {
        const running = this.loadingGroups.indexOf(group);
        if (running >= 0) this.loadingGroups.splice(running, 1);
        call(complete, result);
      },
    });
    return this;
  }

  getRes(url: string): any {
    return files.get(url);
  }

  getUrlCounter(url: string): number {
    return this.count(this.urlCounter, url);
  }

  /** Whether a group is loading that url, or any at all. */
  isLoading(url?: string): boolean {
    if (!url) return this.loadingGroups.length > 0;
    return this.loadingGroups.some(group => [this.group2Url.get(group)].flat().includes(url));
  }

  clearResByGroup(group: string) {
    if (this.decrease(this.groupCounter, group) === null) return;
    for (const url of [this.group2Url.get(group)!].flat()) {
      if (this.decrease(this.urlCounter, url) === 0 && !this.isLoading(url)) files.free(url);
    }
  }

  private count(counter: Map<string, number>, name: string) {
    return counter.get(name) ?? 0;
  }

  /** What is left, or null when there was nothing to take. */
  private decrease(counter: Map<string, number>, name: string): number | null {
    const left = this.count(counter, name) - 1;
    if (left < 0) {
      Debug.logWarn(`counter is 0,can not dec:${name}`);
      return null;
    }
    counter.set(name, left);
    return left;
  }
}
