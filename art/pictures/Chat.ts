import { numbered, padded, pictures, piece } from '../declare';
import { down, drawing, path, rect } from '../drawing';
import { iconPicture } from '../icons';

const chatBubbles = [
  ['#ffffff', '#ffffff', '#d9c6ff'],
  ['#ffe0ee', '#ffc9de', '#ff8fbd'],
  ['#4a3fa8', '#7c5cf0', '#b9a8ff'],
  ['#d8f8e4', '#a8ecc4', '#4fc48a'],
  ['#fff3c4', '#ffd976', '#e09a1f'],
];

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

export default pictures(
  {
    'Chat/chat_bubble_001.png': piece('bubble_left'),
    'Chat/chat_bubble_me_001.png': piece('bubble_right'),
    'res/Image/Chat/announcement_bg.png': piece('announcement'),
    'res/Image/ChatBubble/skin_#.png': id => {
      const [top, bottom, rim] = chatBubbles[(id - 1) % 5];
      return drawing(
        100,
        70,
        path('M20 26 L3 33 20 42Z', rim) +
          rect(16, 3, 80, 62, down(top, bottom), 24, `stroke="${rim}" stroke-width="3"`),
        { grid: '30,34,30,44' },
      );
    },
  },
  numbered(
    faces.length,
    n => `ChatFace/${padded(n, 2)}_10001.png`,
    n => iconPicture(faces[n - 1], 48, 1),
  ),
);
