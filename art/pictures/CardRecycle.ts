/*
 * Gathers the pictures and skeletons of the recycling workshop under their asset paths. The
 * painters come from the modules beside it and are handed over as functions, not called here; the
 * lettering is the one entry made by a call on the spot.
 */
import { lettering, pictures } from '../declare';
import { crumble, fragmentMill, scrapMill, whirl } from './CardRecycle/mill';
import { pickedMark, sweptUp } from './CardRecycle/things';
import { mechanic, scrapBench, scrapCorner, workbench, workshop } from './CardRecycle/workshop';

/**
 * The ending of a path has to fit its painter: those under .sk build skeletons.
 */
export default pictures({
  'res/Image/Background/gsjy_144.png': workshop,
  'res/Image/CardRecycle/workbench.png': workbench,
  'res/Image/CardRecycle/scrapCorner.jpg': scrapCorner,
  'res/Image/CardRecycle/scrapBench.png': scrapBench,
  'res/DragonBones/CardRecycle/mechanic.sk': mechanic,
  'res/DragonBones/CardRecycle/mill.sk': fragmentMill,
  'res/DragonBones/CardRecycle/scrapMill.sk': scrapMill,
  'res/DragonBones/CardRecycle/whirl.sk': whirl,
  'res/DragonBones/CardRecycle/crumble.sk': crumble,
  'CardRecycle/picked.png': pickedMark,
  'CardRecycle/sweptUp.png': sweptUp,
  'CardRecycle/success.png': lettering('回收成功', 'gold'),
});
