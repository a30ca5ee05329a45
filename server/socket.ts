import { type WebSocket, WebSocketServer } from 'ws';
import { runFrame } from '../src/engine/clock';
import { GameServer } from './GameServer';

/** Opens a game server to the network, and keeps its clock running. Returns what closes it. */
export function listen(port: number, server = new GameServer()): () => void {
  const door = new WebSocketServer({ port });
  door.on('connection', (socket: WebSocket) => {
    const link = server.connect({ send: frame => socket.send(frame), close: () => socket.close() });
    socket.on('message', (data: Buffer) => link.receive(new Uint8Array(data)));
    socket.on('close', () => link.closed());
    socket.on('error', () => socket.terminate());
  });
  let last = Date.now();
  const frames = setInterval(() => {
    const now = Date.now();
    runFrame(now - last);
    last = now;
  }, 33);
  return () => {
    clearInterval(frames);
    for (const client of door.clients) client.terminate();
    door.close();
  };
}
