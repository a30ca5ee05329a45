import { host } from '../host/host';
import { clock } from '../time/clock';
import { files } from './files';

/** A node that shows a picture by its path. */
export interface Waiting {
  readonly destroyed: boolean;
  /** The picture is there now. */
  $pictureCame(path: string): void;
}

interface Use {
  path: string;
  nodes: Set<WeakRef<Waiting>>;
}

/** For how long a file outlasts its last node, in ms: a list that is scrolled back shows it again. */
export const keepFor = 10_000;

/** Who waits for which path. Nothing here keeps a node alive. */
const waiting = new Map<string, Set<WeakRef<Waiting>>>();
/** Who shows which file. */
const users = new Map<string, Use>();
const filesOf = new WeakMap<Waiting, string[]>();
const references = new WeakMap<Waiting, WeakRef<Waiting>>();
const dropped = new FinalizationRegistry((reference: WeakRef<Waiting>) => {
  for (const nodes of waiting.values()) nodes.delete(reference);
  for (const path of users.keys()) leave(path, reference);
});

function referenceTo(node: Waiting): WeakRef<Waiting> {
  const known = references.get(node);
  if (known) return known;
  const reference = new WeakRef(node);
  references.set(node, reference);
  dropped.register(node, reference);
  return reference;
}

const isFile = (path: string) => /^(res\/|https?:|data:|blob:)/.test(path);

/** Tells a node when a missing picture is in. A file is fetched; a member comes with its atlas. */
export function wantPicture(path: string, node: Waiting) {
  waiting.set(path, (waiting.get(path) ?? new Set()).add(referenceTo(node)));
  if (isFile(path)) files.load(path, { kind: 'image', lent: true });
}

/** A skeleton or font whose file didn't come. To fetch the file again isn't enough: it must start its loading anew. */
interface Stranded {
  $fetchAgain(): void;
}

const stranded = new Set<WeakRef<Stranded>>();

export const wantAgain = (node: Stranded) => stranded.add(new WeakRef(node));

/** For when the net is back: asks once more for the files that failed and are still wanted. */
export function fetchMissing() {
  files.$fetchFailed();
  const isAlive = (reference: WeakRef<Waiting>) => reference.deref()?.destroyed === false;
  for (const [path, nodes] of waiting) {
    if (isFile(path) && [...nodes].some(isAlive)) files.load(path, { kind: 'image', lent: true });
  }
  for (const reference of stranded) reference.deref()?.$fetchAgain();
  stranded.clear();
}

/** Most failures are a weak moment of the phone's net, too short to break the link to the server. In ms. */
const weakMoment = 10_000;
let pause = weakMoment;
files.$failed = isNew => {
  if (isNew) pause = weakMoment;
  clock.after(pause, files, tryAgain);
};

/** Ever more seldom, as some files may be missing for good. */
function tryAgain() {
  pause *= 2;
  fetchMissing();
}

host.on('online', files, () => {
  pause = weakMoment;
  fetchMissing();
});

/** Says which pictures a node shows from now on. A file that was fetched for nodes is freed after the last of them. */
export function showPictures(node: Waiting, paths: string[]) {
  const [before, now] = [filesOf.get(node) ?? [], node.destroyed ? [] : paths.filter(isFile)];
  if (!before.length && !now.length) return;
  const reference = referenceTo(node);
  filesOf.set(node, now);
  for (const path of now) {
    const use = users.get(path) ?? { path, nodes: new Set() };
    users.set(path, use);
    use.nodes.add(reference);
  }
  for (const path of before) if (!now.includes(path)) leave(path, reference);
}

function leave(path: string, reference: WeakRef<Waiting>) {
  const use = users.get(path);
  if (!use?.nodes.delete(reference) || use.nodes.size) return;
  if (files.isLent(path)) clock.after(keepFor, use, freeUnused);
  else users.delete(path);
}

function freeUnused(this: Use) {
  if (this.nodes.size || users.get(this.path) !== this) return;
  users.delete(this.path);
  waiting.delete(this.path);
  files.giveBack(this.path);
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
