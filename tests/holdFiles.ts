import { onTestFinished } from 'vitest';
import { adapters } from '../src/engine';

/** Files, or those with this in their address, arrive only when the function that it returns is called. */
export function holdFiles(part = '') {
  const { fetch } = adapters;
  const waiting: Parameters<typeof fetch>[] = [];
  const release = () => {
    adapters.fetch = fetch;
    for (const request of waiting.splice(0)) fetch(...request);
  };
  adapters.fetch = (...request) => {
    if (!request[0].includes(part)) return fetch(...request);
    waiting.push(request);
    return () => {};
  };
  onTestFinished(release);
  return release;
}
