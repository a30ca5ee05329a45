import { Socket } from '../../engine';

export class GameWebSocket extends Socket {
  IsConnectActive(): boolean {
    return !!this.inner && this.connected && this.GetReadyState() === 1;
  }

  /** 0 not yet open, 1 open, 2 closing, 3 closed. */
  GetReadyState(): number {
    return this.readyState;
  }
}
