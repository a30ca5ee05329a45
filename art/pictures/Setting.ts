import { pictures, sign } from '../declare';

export default pictures({
  'Setting/love-letter.png': sign('love-letter'),
  'Setting/musical-notes.png': sign('musical-notes'),
  'Setting/speaker-high-volume.png': sign('speaker-high-volume'),
});
