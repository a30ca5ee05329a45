/** Runs the game server. */
import { serverPort } from '../server/servers';
import { listen } from '../server/socket';

listen(serverPort);
console.log(`The game server listens on port ${serverPort}.`);
