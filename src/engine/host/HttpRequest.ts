import { Events } from '../base/events';
import { arrive } from '../time/clock';
import { adapters } from './adapters';

/** One request at a time. Events: 'complete' with the data, 'error' with what went wrong. */
export class HttpRequest extends Events {
  declare readonly $events: { complete: [data: unknown]; error: [reason: string] };

  data: unknown = null;
  private last = 0;

  /** `headers`: name, value, name, value. Texts are posted as a form unless a header says otherwise. */
  send(
    url: string,
    data: BodyInit | null = null,
    method: 'get' | 'post' = 'get',
    kind: 'text' | 'json' | 'buffer' = 'text',
    headers: string[] = [],
  ) {
    const named = headers.some((name, i) => i % 2 === 0 && name.toLowerCase() === 'content-type');
    if (method === 'post' && typeof data === 'string' && !named)
      headers = [...headers, 'Content-Type', 'application/x-www-form-urlencoded'];
    const turn = ++this.last;
    adapters.request(url, data, method, kind, headers, (answer, error) =>
      arrive(() => {
        if (turn !== this.last) return;
        this.data = error ? null : answer;
        if (error) this.event('error', String(error instanceof Error ? error.message : error));
        else this.event('complete', [answer]);
      }),
    );
  }
}
