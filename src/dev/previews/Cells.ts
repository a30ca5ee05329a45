/** Layouts that no screen shows whole. */
import * as ui from '../../ui';
import { exhibit, previews } from '../preview';

export default previews({
  soulMate: () => exhibit(new ui.SoulMate.SoulMateItemUI()),
  liveRoom: () => exhibit(new ui.WebCastActivity.WebCastActivityItemUI()),
});
