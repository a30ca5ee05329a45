/** Tells the names of all previews to play from, one a line. */
import '../../src/game';
import { previewNames } from '../../src/dev/preview/run';

/** Nothing would ever end these. */
const still = ['TipAlert.loadingScene', 'TipAlert.loadingView', 'Vip.giftOffer'];

process.stdout.write((await previewNames()).filter(name => !still.includes(name)).join('\n'));
