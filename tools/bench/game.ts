/** Runs a measurement of bench/game/ inside the game, in a browser. */
import { openPage } from './page';

const page = await openPage(`bench/game/${process.argv[2]}`);
// The page has begun it; this waits for its end.
await page.evaluate("import('/script.js').then(() => {})");
await page.context().browser()!.close();
