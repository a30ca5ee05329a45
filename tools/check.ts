/** The quick part of the tests, run before every landing. */
import { spawn } from 'node:child_process';
import { makeLayouts } from './layouts';
import { makeMessages } from './messages';

// The types of src/ lean on classes that are generated.
makeMessages();
await makeLayouts();

const steps = ['tsc --noEmit -p .', 'biome check --error-on-warnings .'];
const results = await Promise.all(
  steps.map(
    step =>
      new Promise<number>(done =>
        spawn(`npx --no-install ${step}`, { shell: true, stdio: 'inherit' }).on('exit', code => done(code ?? 1)),
      ),
  ),
);
process.exitCode = Math.max(...results);
