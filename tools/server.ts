/** Runs the game server. */
import { GameServer } from '../server/GameServer';
import { serverPort } from '../server/servers';
import { listen } from '../server/socket';

listen(serverPort, new GameServer({ seed: Date.now(), log: console.error }));
console.log(`The game server listens on port ${serverPort}.`);
