/** The quick part of the tests, run before every landing. */
import { spawn } from 'node:child_process';
import { makeLayouts } from './layouts';
import { makeMessages } from './messages';

// The types of src/ lean on classes that are generated.
makeMessages();
await makeLayouts();

const steps = ['tsc --noEmit -p .', 'biome check --error-on-warnings .'];
const run = (step: string) =>
  new Promise<boolean>(done =>
    spawn(`npx --no-install ${step}`, { shell: true, stdio: 'inherit' }).on('exit', code => done(code === 0)),
  );

/** Whether each step holds. */
export const held = await Promise.all(steps.map(run));
if (held.includes(false)) process.exitCode = 1;
