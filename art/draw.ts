import type { Drawing } from './drawing';
import { bust, fullFigure, head } from './figures/figure';
import { kit } from './kit';
import { scene } from './scenes';
import { soulMates, streamers } from './people';

export function draw(path: string): Drawing | null {
  const [, name] = /^Common\/(\w+)\.png$/.exec(path) ?? [];
  if (kit[name]) return kit[name]();
  const [, where] = /^scene-(\w+)$/.exec(path) ?? [];
  if (where) return scene(where, 7);
  const [, kind, who] = /^(full|bust|head)(\d+)$/.exec(path) ?? [];
  const look = streamers[+who] ?? soulMates[+who];
  return look ? { full: fullFigure, bust, head }[kind as 'full'](look) : null;
}
