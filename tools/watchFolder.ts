import { type FSWatcher, readdirSync, statSync, watch } from 'node:fs';
import { join } from 'node:path';

const watchers = new Map<string, FSWatcher>();
const isFolder = (path: string) => !!statSync(path, { throwIfNoEntry: false })?.isDirectory();

/** Tells of what changes in a folder and below. Node's recursive way loses files that are replaced, as many editors do. */
export function watchFolder(folder: string, changed: (path: string) => void) {
  watchers.get(folder)?.close();
  const watcher = watch(folder, (_event, name) => {
    const path = join(folder, name ?? '');
    if (name && isFolder(path)) watchFolder(path, changed);
    changed(path);
  });
  // The folder is gone.
  watcher.on('error', () => watcher.close());
  watchers.set(folder, watcher);
  for (const name of readdirSync(folder)) if (isFolder(join(folder, name))) watchFolder(join(folder, name), changed);
}
