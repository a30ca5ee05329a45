/** Serves the game while it is worked on, and builds again what changes. */
import { type ChildProcess, spawn } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { resolve } from 'node:path';
import { createServer, type Plugin } from 'vite';
import { takeGamePort } from './freePort';
import { gameFolder } from './gameFolder';
import { runTool } from './runTool';
import { watchFolder } from './watchFolder';

console.log('Building …');
await runTool('build');

// Not before: what starts in the meantime would take the same one.
await takeGamePort();
// Tests and other tools build into the same folder, and write the usual port into the list of servers.
const { makeStartFiles, serverList } = await import('./build/startFiles');
const ownServers: Plugin = {
  name: 'own-servers',
  configureServer({ middlewares }) {
    middlewares.use(`/${serverList}`, (_request, response) => response.end(makeStartFiles().get(serverList)));
  },
};

/** Until the first bundle is there, Vite knows its waiting page by this name only, and "/" would be missing. */
const pageByName: Plugin = {
  name: 'page-by-name',
  configureServer({ middlewares }) {
    middlewares.use((request, _response, next) => {
      request.url = request.url?.replace(/^\/(?=\?|$)/, '/index.html');
      next();
    });
  },
};

let gameServer: ChildProcess | undefined;
/** All files that it is made of: it shares rules with the game. */
let serverSources: unknown[] = [];
/** A server that dies sooner than this after its start would only do so again. */
const startingTime = 5000;

/** Starts the game server, or starts it anew. */
function serve() {
  if (gameServer) {
    gameServer.kill();
    return;
  }
  const started = Date.now();
  const child = spawn(process.execPath, ['tools/run.mjs', 'server'], {
    stdio: ['inherit', 'inherit', 'inherit', 'ipc'],
  });
  gameServer = child;
  child.on('message', (sources: unknown[]) => {
    serverSources = sources;
  });
  child.on('exit', (code, signal) => {
    gameServer = undefined;
    if (child.killed) return serve();
    // It was told to stop, as by Ctrl-C.
    if (code === 0) return;
    const hasRun = Date.now() - started > startingTime;
    const next = hasRun ? 'It starts again' : 'Nobody can log in until what it says above is mended';
    console.error(`The game server has died (${signal ?? `code ${code}`}). ${next}.`);
    if (hasRun) serve();
  });
}
process.on('exit', () => gameServer?.kill());
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => process.exit());

serve();
const server = await createServer({ plugins: [ownServers, pageByName] });
await server.listen();
server.printUrls();

/** Stands for all that the game fetches; empty until a first build has succeeded. */
function version() {
  const file = `${gameFolder()}/version.json`;
  return existsSync(file) ? readFileSync(file, 'utf8') : '';
}
let changed = false;
let building = false;
let broken = false;

/** Builds until nothing has changed meanwhile, and shows the result. */
async function rebuild() {
  changed = true;
  if (building) return;
  building = true;
  const before = version();
  while (changed) {
    // Saving a file once can bring several events.
    await new Promise(next => setTimeout(next, 30));
    changed = false;
    const held = await runTool('build');
    if (held && broken) console.log('The build works again.');
    broken = !held;
  }
  building = false;
  if (version() !== before) server.ws.send({ type: 'full-reload' });
}

const generated = /^src.(ui|Modules.Net.generated)\b/;
/** A new file here belongs to the game server, too. */
const servers = /^(server|tables)\b/;
/** A server that couldn't even be bundled has named no sources, and any change may have mended it. */
const concernsServer = (path: string) => !gameServer || servers.test(path) || serverSources.includes(resolve(path));
for (const folder of ['art', 'layouts', 'server', 'src', 'tables']) {
  watchFolder(folder, path => {
    if (concernsServer(path)) serve();
    if (folder !== 'server' && !generated.test(path)) rebuild();
  });
}
