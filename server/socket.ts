import { once } from 'node:events';
import type { AddressInfo } from 'node:net';
import { type WebSocket, WebSocketServer } from 'ws';
import { runFrame } from '../src/engine';
import { GameServer } from './GameServer';
import { loopback } from './loopback';

/** A request's length has 16 bits; its sum follows. */
const longestFrame = 0xffff + 2;

/** Any other page that is open here could play as anybody, and give developers' commands. What is no page has no origin. */
const isOwnPage = ({ origin }: { origin?: string }) =>
  !origin || /^(https?:\/\/(localhost|127\.0\.0\.1|\[::1\])(:\d+)?|file:\/\/)$/.test(origin);

/** Opens a game server to this machine, and keeps its clock running. Port 0 means any that is free. */
export async function listen(port: number, server = new GameServer({ log: console.error })) {
  const door = new WebSocketServer({ host: loopback, port, maxPayload: longestFrame, verifyClient: isOwnPage });
  door.on('connection', (socket: WebSocket) => {
    const link = server.connect({ send: frame => socket.send(frame), close: () => socket.close() });
    socket.on('message', (data: Buffer) => link.receive(new Uint8Array(data)));
    socket.on('close', () => link.closed());
    socket.on('error', () => socket.terminate());
  });
  await once(door, 'listening');
  let last = Date.now();
  const frames = setInterval(() => {
    const now = Date.now();
    runFrame(now - last);
    last = now;
    server.tick();
  }, 33);
  const close = () => {
    clearInterval(frames);
    for (const client of door.clients) client.terminate();
    door.close();
  };
  return { port: (door.address() as AddressInfo).port, close };
}
