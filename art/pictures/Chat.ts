/*
 * Binds the file names of the chat's pictures to the functions that draw them. Fixed names come
 * first, then a picture for each row of `ChatBubble` that has a `goodsId`, then the faces in two
 * sizes. Both sizes read the same list, so a number means the same face in either.
 */
import { tables } from '../../tables';
import { each, numbered, padded, pictures, sign } from '../declare';
import { iconPicture } from '../icons';
import * as bubbles from './Chat/bubbles';
import * as controls from './Chat/controls';
import * as places from './Chat/places';

/**
 * The place in the list is the number in the file name: the seventh, `thinking-face`, becomes
 * `ChatFace/07_10001.png`. Add new faces at the end, for one put in between renumbers those after
 * it.
 */
const faces = [
  'beaming-face-with-smiling-eyes',
  'face-with-tears-of-joy',
  'smiling-face-with-heart-eyes',
  'face-blowing-a-kiss',
  'winking-face',
  'smiling-face-with-sunglasses',
  'thinking-face',
  'loudly-crying-face',
  'pouting-face',
  'face-screaming-in-fear',
  'sleeping-face',
  'hugging-face',
  'shushing-face',
  'star-struck',
  'thumbs-up',
  'clapping-hands',
  'folded-hands',
  'red-heart',
  'rose',
  'fire',
  'party-popper',
  'hundred-points',
  'money-mouth-face',
  'face-savoring-food',
  'smirking-face',
  'flushed-face',
  'zany-face',
  'partying-face',
  'pleading-face',
  'face-with-rolling-eyes',
  'yawning-face',
  'exploding-head',
  'nerd-face',
  'ghost',
  'cat-with-tears-of-joy',
];

/**
 * Most entries hand over a function to be called later; `controls.arrow(0)` is called at once
 * because it returns such a function. Skins wrap around, so with five of them number 6 shows the
 * first. `offered` doesn't wrap: a row with a `goodsId` needs a skin at its own `id`.
 */
export default pictures(
  {
    'res/Image/Chat/rooftop.png': places.rooftop,
    'res/Image/Chat/wallpaper.jpg': places.wallpaper,
    'res/Image/Chat/windows.jpg': places.windows,
    'res/DragonBones/Chat/caller.sk': places.caller,
    'res/DragonBones/Chat/listener.sk': places.listener,
    'res/Image/Chat/silence.png': places.silence,
    'res/Image/Chat/firstWord.png': places.firstWord,
    'res/Image/Chat/announcement_bg.png': places.announcement,

    'Chat/chat_bubble_001.png': bubbles.others,
    'Chat/chat_bubble_me_001.png': bubbles.own,
    'Chat/whisper.png': bubbles.whisper,
    'Chat/whisper_me.png': bubbles.ownWhisper,
    'res/Image/ChatBubble/skin_#.png': id => bubbles.skins[(id - 1) % bubbles.skins.length](),

    'Chat/strip.png': controls.strip,
    'Chat/fold.png': controls.arrow(0),
    'Chat/unfold.png': controls.arrow(180),
    'Chat/parapet.png': controls.parapet,
    'Chat/bar.png': controls.bar,
    'Chat/drawer.png': controls.drawer,
    'Chat/headFrame.png': controls.headFrame,
    'Chat/vip.png': controls.vip,
    'Chat/closedTab.png': controls.closedTab,
    'res/Image/Chat/locked.png': controls.locked,
    'Chat/faces.png': controls.faces,
    'Chat/bubbles.png': controls.bubbles,
    'Chat/horn.png': sign('loudspeaker', 56),
  },
  each(
    tables.ChatBubble.filter(({ goodsId }) => goodsId),
    ({ goodsId }) => `res/Image/goods/icon_${goodsId}.png`,
    ({ id, fontColor }) => bubbles.offered(id, fontColor),
  ),
  numbered(
    faces.length,
    n => `ChatFace/${padded(n, 2)}_10001.png`,
    n => iconPicture(faces[n - 1], 44, 0.96),
  ),
  // For the strip.
  numbered(
    faces.length,
    n => `ChatFace/${padded(n, 2)}_10002.png`,
    n => iconPicture(faces[n - 1], 26, 1),
  ),
);
