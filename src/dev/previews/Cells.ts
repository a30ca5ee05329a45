/** Layouts whose feature isn't built yet. Each leaves this file when a preview of its feature shows it. */
import * as ui from '../../ui';
import { exhibit, previews } from '../preview';

export default previews({
  cards: () => exhibit(new ui.Card.CardDrawItemUI()),
  soulMate: () => exhibit(new ui.SoulMate.SoulMateItemUI()),
  liveRoom: () => exhibit(new ui.WebCastActivity.WebCastActivityItemUI()),
});
