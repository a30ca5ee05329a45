import { execSync } from 'node:child_process';

/** The browser for tests and pictures: what CHROMIUM names, or the one that is installed. */
export const chromiumPath = () => process.env.CHROMIUM ?? execSync('which chromium', { encoding: 'utf8' }).trim();
