/** Runs the game server, and keeps its roles. */
import { GameServer } from '../server/GameServer';
import { SaveFile } from '../server/keeping/SaveFile';
import { serverPort } from '../server/realms';
import { listen } from '../server/socket';
import { claimFile } from './claimFile';
import { insistOnPort } from './freePort';

const path = '.saved/server.json';
const saveEvery = 2000;
const commands = process.env.GAME_COMMANDS !== 'off';

async function openServer(): Promise<GameServer> {
  const release = await claimFile(path, serverPort);
  if (!release) {
    console.error(`Another game server is using ${path}. This one begins empty, and saves nothing.`);
    console.error(`If there is no other, delete ${path}.port and start again.`);
    return new GameServer({ seed: Date.now(), log: console.error, commands });
  }
  const file = new SaveFile(path, console.error, commands);
  setInterval(() => file.saveAside(), saveEvery);
  process.on('exit', () => file.save()).on('exit', release);
  console.log(`Roles are kept in ${path}; there are ${file.server.roles.size}.`);
  return file.server;
}

for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => process.exit());
// `npm start` was killed: a server that stays would keep the port and the file.
process.on('disconnect', () => process.exit());
await insistOnPort(serverPort);
await listen(serverPort, await openServer());
console.log(`The game server listens on port ${serverPort}.`);
