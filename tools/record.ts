/** Puts the sounds into the cache that it lacks. */
import { sounds } from './build/sounds';
import { cachedFile } from './files';

for (const { key, make } of sounds) await cachedFile(key, make);
