/*
 * Assigns the post office scenery, the clerk and the stationery to their image paths, by handing
 * `pictures` functions that it can call for the drawings.
 */
import { pictures, sign } from '../declare';
import { clerk, counter, emptyTray, flier, postOffice } from './Mail/postOffice';
import * as stationery from './Mail/stationery';

/**
 * The functions are passed uncalled. `sign('wrapped-gift')` looks like an exception, but its
 * result is again such a function.
 */
export default pictures({
  'res/Image/Mail/postOffice.jpg': postOffice,
  'res/Image/Mail/counter.png': counter,
  'res/DragonBones/Mail/clerk.sk': clerk,
  'Mail/flier.png': flier,
  'Mail/emptyTray.png': emptyTray,

  'res/Image/Mail/sheet.png': stationery.sheet,
  'res/Image/Mail/envelopeBack.png': stationery.envelopeBack,
  'res/Image/Mail/envelopeFront.png': stationery.envelopeFront,

  // The rows of the mailbox share an atlas with the friends.
  'Friend/yj002.png': stationery.slip,
  'Friend/friend_line.png': stationery.dottedLine,
  'Friend/friend_015.png': stationery.sealedLetter,
  'Friend/friend_016.png': stationery.openedLetter,
  'Friend/friend_017.png': sign('wrapped-gift'),
  'Friend/friend_018.png': stationery.newSeal,
  'Friend/friend_020.png': stationery.readMark,
});
