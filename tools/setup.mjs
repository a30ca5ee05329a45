// Makes a fresh machine ready: the packages, and with --browser a Chromium for tests and pictures.
import { execSync } from 'node:child_process';
import { existsSync, lstatSync, readFileSync, writeFileSync } from 'node:fs';

/** Runs a command, which says itself why it fails; the advice tells what to do then. */
const run = (command, advice) => {
  try {
    execSync(command, { stdio: ['ignore', 'ignore', 'inherit'] });
  } catch {
    console.error(advice);
    process.exit(1);
  }
};
const works = command => {
  try {
    execSync(command, { stdio: 'ignore' });
    return true;
  } catch {
    return false;
  }
};

const lock = readFileSync('package-lock.json', 'utf8');
const mark = 'node_modules/.installed';
const installed = existsSync(mark) && readFileSync(mark, 'utf8') === lock;
// A work tree beside the main one borrows its packages through a link.
const borrowed = existsSync('node_modules') && lstatSync('node_modules').isSymbolicLink();
if (!installed && !borrowed) {
  console.log('Installing packages …');
  run('npm ci --no-audit --no-fund', 'The packages could not be installed. Mend what npm names, and try again.');
  writeFileSync(mark, lock);
}

if (process.argv.includes('--browser') && !process.env.CHROMIUM && !works('which chromium')) {
  console.log('Installing Chromium …');
  const root = process.getuid?.() === 0 ? '' : 'sudo ';
  run(
    `${root}apt-get update -qq && ${root}apt-get install -y -qq chromium >/dev/null`,
    'Chromium could not be installed. Install it yourself, or name a Chromium or Chrome in CHROMIUM.',
  );
}
