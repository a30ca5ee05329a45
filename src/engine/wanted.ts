import { files } from './files';

/** A node that shows a picture by its path. */
export interface Waiting {
  readonly destroyed: boolean;
  /** The picture is there now. */
  $pictureCame(path: string): void;
}

const waiting = new Map<string, Set<WeakRef<Waiting>>>();

/** Tells a node when a missing picture is in. A file is fetched; a member comes with its atlas. */
export function wantPicture(path: string, node: Waiting) {
  if (!waiting.has(path)) waiting.set(path, new Set());
  waiting.get(path)!.add(new WeakRef(node));
  if (/^(res\/|https?:|data:|blob:)/.test(path)) files.load(path, { kind: 'image' });
}

files.$stored = () => {
  for (const [path, nodes] of waiting) {
    if (!files.texture(path)) continue;
    waiting.delete(path);
    for (const reference of nodes) {
      const node = reference.deref();
      if (node && !node.destroyed) node.$pictureCame(path);
    }
  }
};
