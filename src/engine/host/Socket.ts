import { Events } from '../base/events';
import { arrive, clock } from '../time/clock';
import { adapters } from './adapters';

const closed = 3;

/**
 * A link that carries binary messages and drops texts. Events: 'open', 'message' (an ArrayBuffer), 'close', 'error';
 * they come at the start of a frame, never inside a call.
 */
export class Socket extends Events {
  declare readonly $events: { open: []; message: [data: ArrayBuffer]; close: []; error: [reason?: string] };

  littleEndian = false;
  /** Milliseconds to wait for the opening; 0 waits as long as it takes. */
  timeOut = 0;
  private link: WebSocket | null = null;
  private open = false;

  get connected() {
    return this.open;
  }

  get readyState(): number {
    return this.link?.readyState ?? closed;
  }

  get inner(): object | null {
    return this.link;
  }

  connect(address: string) {
    this.release();
    let link: WebSocket;
    try {
      link = adapters.socket(address);
    } catch (error) {
      arrive(() => {
        this.event('error', String(error));
        this.event('close');
      });
      return;
    }
    this.link = link;
    const tell = (action: () => void) => arrive(() => this.link === link && action());
    link.onopen = () =>
      tell(() => {
        clock.stop(this, this.giveUp);
        if (link.readyState !== 1) return;
        this.open = true;
        this.event('open');
      });
    link.onmessage = ({ data }) => {
      if (typeof data !== 'string') tell(() => this.event('message', data));
    };
    link.onerror = () => tell(() => this.event('error'));
    link.onclose = () => tell(() => this.end());
    if (this.timeOut > 0) clock.after(this.timeOut, this, this.giveUp);
  }

  /** On a closed link this does nothing. */
  send(data: Uint8Array | ArrayBuffer) {
    if (this.readyState === 1) this.link!.send(data as ArrayBuffer);
  }

  close() {
    this.link?.close();
  }

  /** Drops the link; nothing more is heard of it. */
  release() {
    clock.stop(this, this.giveUp);
    const { link } = this;
    this.link = null;
    this.open = false;
    if (link && link.readyState !== closed) link.close();
  }

  private giveUp() {
    const { link } = this;
    this.event('error', 'No answer in time');
    if (!link || link !== this.link) return;
    // The host may take long to report the end of a link that never opened.
    link.onopen = link.onclose = link.onerror = null;
    link.close();
    this.end();
  }

  private end() {
    clock.stop(this, this.giveUp);
    this.open = false;
    this.event('close');
  }
}
