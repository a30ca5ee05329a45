import { adapters, clock, MemorySocket } from '../src/engine';
import type { GameServer } from './GameServer';
import type { Link } from './Link';

/**
 * A way to the server without a network: from now on the game's sockets end here. The line has a delay, and can be cut:
 * what is under way is lost then.
 */
export class MemoryDoor {
  /** Milliseconds for each way. */
  delay = 0;
  /** A closed door takes no new links. */
  open = true;
  /** Every address that was tried. */
  readonly addresses: string[] = [];
  private socket: MemorySocket | null = null;
  private link: Link | null = null;
  private underWay: { due: number; arrive: () => void }[] = [];

  constructor(public server: GameServer) {
    adapters.socket = address => this.connect(address) as any;
    clock.everyFrames(1, this, this.deliver);
  }

  private connect(address: string): MemorySocket {
    const socket = new MemorySocket(address);
    this.addresses.push(address);
    this.underWay = [];
    if (!this.open) {
      this.send(() => socket.cut());
      return socket;
    }
    this.socket = socket;
    const link = this.server.connect({
      send: frame => this.send(() => socket.receive(frame)),
      close: () => this.send(() => socket.cut()),
    });
    this.link = link;
    socket.server = {
      message: frame => this.send(() => link.receive(frame)),
      close: () => link.closed(),
    };
    this.send(() => socket.open());
    return socket;
  }

  /** True when there was a link to cut. */
  cut(): boolean {
    const cut = !!this.socket && this.socket.readyState < 2;
    this.underWay = [];
    this.link?.closed();
    this.socket?.cut();
    return cut;
  }

  private send(arrive: () => void) {
    const due = Math.max(clock.now + this.delay, this.underWay.at(-1)?.due ?? 0);
    this.underWay.push({ due, arrive });
  }

  private deliver() {
    this.server.tick();
    while (this.underWay.length && this.underWay[0].due <= clock.now) this.underWay.shift()!.arrive();
  }
}
