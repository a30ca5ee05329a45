/** Tells the names of all previews, one a line. */
import '../../src/game';
import { previewNames } from '../../src/dev/preview/run';

process.stdout.write((await previewNames()).join('\n'));
