/** In a page: marks the work whose time `threadTimes` tells. */
export function timed(name: string, work: () => void) {
  performance.mark('begin');
  work();
  performance.mark(`end ${name}`);
}
