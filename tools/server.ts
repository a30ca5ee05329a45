/** Runs the game server. */
import { listen } from '../server/socket';
import { settings } from '../src/settings';

listen(settings.serverPort);
console.log(`The game server listens on port ${settings.serverPort}.`);
