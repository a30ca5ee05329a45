/** What is on its way. */
const running = new Set<AbortController>();
/** For how many seconds nothing has come of any of it. */
let silence = 0;
/** In s. A link that was lost between two nets may stay silent for ever; a new one brings the file. */
const longestSilence = 20;

/** Runs each second. It counts its runs, not the time: a phone that has slept reports only afterwards what came. */
export function countSilence() {
  silence = running.size ? silence + 1 : 0;
  if (silence < longestSilence) return;
  silence = 0;
  for (const stop of running) stop.abort(new Error(`nothing has come for ${longestSilence} s`));
}

/** Fails when the file is missing, when it is stopped, and when the line falls silent. */
export async function download(address: string, stop: AbortController, progress: (part: number) => void) {
  running.add(stop);
  try {
    return await read(await fetch(address, { signal: stop.signal }), progress);
  } finally {
    running.delete(stop);
  }
}

async function read(answer: Response, progress: (part: number) => void) {
  silence = 0;
  if (!answer.ok) throw new Error(`${answer.status} ${answer.url}`);
  const total = Number(answer.headers.get('content-length'));
  // Small files come in one piece.
  if (!answer.body || total < 10_000) return new Uint8Array(await answer.arrayBuffer());
  // A packed file has another length than its content, and other sites don't tell that it is packed.
  const isLengthTrue = answer.type === 'basic' && !answer.headers.get('content-encoding');
  const parts: Uint8Array<ArrayBuffer>[] = [];
  let size = 0;
  const reader = answer.body.getReader();
  for (let part = await reader.read(); !part.done; part = await reader.read()) {
    silence = 0;
    parts.push(part.value);
    size += part.value.length;
    if (isLengthTrue) progress(size / total);
  }
  return new Uint8Array(await new Blob(parts).arrayBuffer());
}
