/**
 * Everything that must hold: types, lint, format and all tests; those in tests/scenarios/ in Node and in Chromium.
 * npm test -- WORD … runs only the test files whose path holds one of the words; previews/Mail tries the mail's previews.
 */
import { createReadStream, readFileSync, rmSync } from 'node:fs';
import { playwright } from '@vitest/browser-playwright';
import type { Plugin } from 'vite';
import type { TestProjectConfiguration } from 'vitest/config';
import { startVitest } from 'vitest/node';
import { bundle } from './bundle.mjs';
import { launchOptions } from './chromium';
import { filesIn } from './files';
import { dealWithSite, gameFolder } from './gameFolder';
import { runTool } from './runTool';

const folder = '.build/tests';
/** Where the players live, wherever the tests run. */
const timezoneId = 'Asia/Shanghai';
const words = process.argv.slice(2);
const previewsIn = (word: string) => /previews\/([A-Z].*)/.exec(word)?.[1];
process.env.PREVIEWS = words.flatMap(word => previewsIn(word) ?? []).join();
/** What to say of the words that fit no file. */
const unknown: string[] = [];
const allTests = filesIn('tests').filter(file => file.endsWith('.test.ts'));
const tests = words.length ? [...new Set(words.flatMap(testsFor))] : allTests;
const scenarios = tests.filter(file => file.startsWith('tests/scenarios/'));
if (!tests.length) throw new Error(unknown.join('\n'));

function testsFor(word: string): string[] {
  const found = allTests.filter(file => file.includes(previewsIn(word) ? 'tests/previews/' : word));
  if (!found.length) {
    const naming = allTests.filter(file => readFileSync(file, 'utf8').toLowerCase().includes(word.toLowerCase()));
    unknown.push(`No test file has "${word}" in its path; these name it:\n${naming.join('\n') || 'none'}`);
  }
  return found;
}

/** As bundles, test files start several times faster: three files to read instead of thousands. */
async function prepare(platform: 'node' | 'browser', files: string[]): Promise<TestProjectConfiguration[]> {
  if (!files.length) return [];
  const dir = `${folder}/${platform}`;
  const input = Object.fromEntries(files.map(file => [file.slice('tests/'.length, -'.ts'.length), file]));
  // Tests load it while they run. Without an entry of its own it would lean on the code of a test that runs alone.
  if (platform === 'node') input['shared/builtFiles'] = 'tests/builtFiles.ts';
  // Node loads for each test only what it needs; a browser is quicker with one large file.
  const codeSplitting = platform === 'node' || { groups: [{ name: 'game', test: /^(?!.*[\\/]tests[\\/])/ }] };
  const names = { entryFileNames: '[name].js', chunkFileNames: 'shared/[name].js' };
  await bundle(input, { dir, ...names, codeSplitting, sourcemap: true }, platform);
  const test = {
    name: platform,
    attachmentsDir: '.build/attachments',
    include: [`${dir}/**/*.test.js`],
    setupFiles: ['tests/shortLog.ts'],
    hookTimeout: 300_000,
    // By default, `expect.poll` gives up after a second.
    expect: { poll: { timeout: 120_000 } },
  };
  if (platform === 'node') return [{ test: { ...test, server: { deps: { external: [/\/shared\//] } } } }];

  const provider = playwright({ launchOptions: launchOptions(), contextOptions: { timezoneId } });
  const instances = [{ browser: 'chromium' as const }];
  const viewport = { width: 720, height: 1280 };
  const browser = { enabled: true, headless: true, provider, instances, viewport };
  // Not in node_modules, which several work trees may share: a browser waits for ever for what another run has replaced.
  const vite = { cacheDir: '.build/vite', publicDir: gameFolder(), optimizeDeps: { entries: [] } };
  // One at a time: all pages share one process that draws, and a page that reads its pixels waits for all the others.
  return [{ ...vite, plugins: [sharedAsItIs], test: { ...test, browser, fileParallelism: false } }];
}

/** Vite would look through the shared code for half a minute, and find nothing to do. */
const sharedAsItIs: Plugin = {
  name: 'shared-as-it-is',
  configureServer: server =>
    void server.middlewares.use((request, response, next) => {
      const [path] = request.url!.split('?');
      if (!path.startsWith(`/${folder}/browser/shared/`)) return next();
      response.setHeader('content-type', 'text/javascript');
      createReadStream(`.${path}`).pipe(response);
    }),
};

process.env.TZ = timezoneId;
rmSync(folder, { recursive: true, force: true });
// The tests play with the very files that players get.
const withSite = tests.includes('tests/site.test.ts');
if (withSite) dealWithSite();
const built = await runTool(withSite ? 'site' : 'build');
const checks = words.length ? [] : import('./check').then(({ held }) => held);
const projects = (await Promise.all([prepare('node', tests), prepare('browser', scenarios)])).flat();
const vitest = await startVitest('test', [], {
  config: false,
  watch: false,
  silent: 'passed-only',
  // They only end what hangs: a busy machine may take many times as long as usual.
  testTimeout: 300_000,
  teardownTimeout: 60_000,
  projects,
});

const modules = vitest.state.getTestModules();
const states = modules.flatMap(module => [...module.children.allTests()].map(test => test.result().state));
const errors = modules.flatMap(module => module.errors()).length + vitest.state.getUnhandledErrors().length;
const broken = errors + [built, ...(await checks)].filter(good => !good).length;
await vitest.close();
const ran = states.filter(state => state !== 'skipped');
const results = [...ran.map(state => state === 'passed'), ...Array(broken).fill(false)];
const failed = results.filter(good => !good).length;
const skipped = states.length - ran.length;
console.log(`${results.length - failed} passed, ${failed} failed${skipped ? `, ${skipped} skipped` : ''}`);
for (const text of unknown) console.log(text);
process.exit(failed || unknown.length ? 1 : 0);
