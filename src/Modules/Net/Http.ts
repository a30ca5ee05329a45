import { HttpRequest } from '../../engine';

/** 200 with the text, or 500 with what went wrong. */
export type HttpResult = { state: 200; data: string } | { state: 500; msg: string };

type Callback<C> = (this: C, result: HttpResult) => void;

/** One request whose answer is text. */
export class Http {
  private http: HttpRequest | null = new HttpRequest();
  private caller: any = null;
  private callback: Callback<any> | null = null;

  get<C>(url: string, caller?: C, callback?: Callback<C> | null): this {
    this.listen(caller, callback);
    this.http!.send(url, null, 'get', 'text');
    return this;
  }

  post<C>(url: string, data: any, contentType?: string | null, caller?: C, callback?: Callback<C> | null): this {
    this.listen(caller, callback);
    this.http!.send(url, data, 'post', 'text', contentType ? ['content-type', contentType] : []);
    return this;
  }

  Dispose() {
    this.caller = this.callback = null;
    this.http?.offAll();
    this.http = null;
  }

  private listen(caller: any, callback: Callback<any> | null = null) {
    this.caller = caller;
    this.callback = callback;
    if (!callback) return;
    this.http!.once('complete', this, (data: string) => this.tell({ state: 200, data }));
    this.http!.once('error', this, (msg: string) => this.tell({ state: 500, msg }));
  }

  private tell(result: HttpResult) {
    this.callback?.call(this.caller, result);
  }
}
