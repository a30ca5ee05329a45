/** Puts the sounds into the cache that it lacks. */
import { cachedFile } from './files';
import { sounds } from './sounds';

for (const { key, make } of sounds) await cachedFile(key, make);
