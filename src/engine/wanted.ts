import { files } from './files';

/** A node that shows a picture by its path. */
export interface Waiting {
  readonly destroyed: boolean;
  /** The picture is there now. */
  $pictureCame(path: string): void;
}

/** Who waits for which path. Nothing here keeps a node alive. */
const waiting = new Map<string, Set<WeakRef<Waiting>>>();
const references = new WeakMap<Waiting, WeakRef<Waiting>>();
const dropped = new FinalizationRegistry((reference: WeakRef<Waiting>) => {
  for (const nodes of waiting.values()) nodes.delete(reference);
});

function referenceTo(node: Waiting): WeakRef<Waiting> {
  const known = references.get(node);
  if (known) return known;
  const reference = new WeakRef(node);
  references.set(node, reference);
  dropped.register(node, reference);
  return reference;
}

/** Tells a node when a missing picture is in. A file is fetched; a member comes with its atlas. */
export function wantPicture(path: string, node: Waiting) {
  if (!waiting.has(path)) waiting.set(path, new Set());
  waiting.get(path)!.add(referenceTo(node));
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
