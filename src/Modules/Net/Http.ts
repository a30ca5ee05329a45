import { HttpRequest } from '../../engine';

/** 200 with the text, or 500 with what went wrong. */
export type HttpResult = { state: 200; data: string } | { state: 500; msg: string };

type Callback<C> = (this: C, result: HttpResult) => void;

/** One request whose answer is text. */
export class Http {
  private readonly http = new HttpRequest();
  private callback: ((result: HttpResult) => void) | null = null;

  get<C>(url: string, caller?: C, callback?: Callback<C> | null): this {
    this.listen(caller, callback);
    this.http.send(url, null, 'get', 'text');
    return this;
  }

  post<C>(
    url: string,
    data: BodyInit | null,
    contentType?: string | null,
    caller?: C,
    callback?: Callback<C> | null,
  ): this {
    this.listen(caller, callback);
    this.http.send(url, data, 'post', 'text', contentType ? ['content-type', contentType] : []);
    return this;
  }

  Dispose() {
    this.callback = null;
    this.http.offAll();
  }

  private listen<C>(caller: C | undefined, callback: Callback<C> | null = null) {
    this.callback = callback?.bind(caller as C) ?? null;
    if (!callback) return;
    this.http.once('complete', this, data => this.tell({ state: 200, data: data as string }));
    this.http.once('error', this, (msg: string) => this.tell({ state: 500, msg }));
  }

  private tell(result: HttpResult) {
    this.callback?.(result);
  }
}
