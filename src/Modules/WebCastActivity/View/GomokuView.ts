/*
 * Runs a solo show with a gomoku game on its stage. The game is given the seconds already played,
 * so a screen opened late can tell the game how far the show has come. The beat has the host say a
 * random comment, and hiding clears game and bubble as well as the show.
 */
import { oneOf } from '../../../Common';
import * as ui from '../../../ui';
import { laneHeights } from '../../WebCast/Crowd/lanes';
import { textsOfType } from '../../WebCast/Crowd/lines';
import { SpeechBubble } from '../../WebCast/Crowd/SpeechBubble';
import { LiveTextType } from '../../WebCast/enums';
import { ShowType } from '../enums';
import { GomokuGame } from '../Stage/GomokuGame';
import { SoloShow } from '../Stage/SoloShow';

/** The gomoku show: a game in a tea house, and the host's comments on it. */
export class GomokuView extends ui.WebCastActivity.GomokuViewUI {
  private game = new GomokuGame(this);
  private bubble = new SpeechBubble(this.bubbleTips, this.bubbleText, { fade: 1000, rise: [932, 800] });
  private show = new SoloShow(this, {
    type: ShowType.gomoku,
    lanes: laneHeights(11, 50, 100),
    crowdTexts: LiveTextType.gomokuBarrage,
    clip: 'jieshao',
    onBeat: () => this.showBubbleTips(),
  });

  override onShow() {
    // Both getters read the server clock, so their values are taken once and stay fixed while the
    // show is set up.
    const { secondsLeft, secondsPlayed } = this.show.frame;
    this.show.onShow();
    if (secondsLeft !== 0) this.game.startChess(secondsPlayed);
  }

  override onHide() {
    this.show.onHide();
    this.game.clear();
    this.bubble.hide();
  }

  private showBubbleTips() {
    const words = oneOf(textsOfType(LiveTextType.gomokuBubble));
    if (words) this.bubble.say(words.text);
  }
}
