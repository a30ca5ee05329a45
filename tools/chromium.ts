import { execSync } from 'node:child_process';

/**
 * Starts the browser for tests and pictures: what CHROMIUM names, or the one that is installed. On a busy machine that may
 * take longer than the usual 30 s.
 */
export const launchOptions = () => ({
  executablePath: process.env.CHROMIUM ?? execSync('which chromium', { encoding: 'utf8' }).trim(),
  timeout: 300_000,
});
