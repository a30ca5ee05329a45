/** Runs the game server, and keeps its roles. */
import { SaveFile } from '../server/keeping/SaveFile';
import { serverPort } from '../server/servers';
import { listen } from '../server/socket';

const path = '.saved/server.json';
const saveEvery = 2000;

const file = new SaveFile(path, console.error);
setInterval(() => file.save(), saveEvery);
process.on('exit', () => file.close());
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => process.exit());

listen(serverPort, file.server);
console.log(`The game server listens on port ${serverPort}. Roles from ${path}: ${file.server.roles.size}.`);
