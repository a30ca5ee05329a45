import { bus, oneOf } from '../../../Common';
import type * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import type { live_text } from '../../Config/Tables';
import type { p_live_chat } from '../../Net/Proto';
import { ComboCards } from '../../WebCast/Crowd/ComboCards';
import { madeUpLine, playGift, textsOfType } from '../../WebCast/Crowd/lines';
import { hostFigureUrl } from '../../WebCast/Crowd/Streamer';
import type { LiveTextType } from '../../WebCast/enums';
import { PanelEffect } from '../../WebCast/View/PanelEffect';
import { LineType, type ShowType } from '../enums';
import { WebCastActivityEvent } from '../WebCastActivityEvent';
import { ScoreBar, type ScoreNodes } from './ScoreBar';
import { type BarrageLayers, ScoringBarrage } from './ScoringBarrage';
import { highestViewerLevel, ShowFrame, type ShowPage } from './ShowFrame';

/** A screen whose layout is a `SoloPage` of the kit. */
type SoloPage = ShowPage & BarrageLayers & ScoreNodes & Pick<ui.WebCastActivity.GomokuViewUI, 'roleSk' | 'comboView'>;

/** What sets one show apart from the others. */
interface Programme {
  type: ShowType;
  /** The heights at which lines fly. */
  lanes: number[];
  /** What the made-up crowd says. */
  crowdTexts: LiveTextType;
  /** Of the real viewers, only lines that score are shown. */
  dropsPlainLines?: boolean;
  /** What the host does all the while; without it, the host stands at ease. */
  clip?: string;
  /** Every five seconds. */
  onBeat(): void;
  /** For each line and gift that has come on the screen. */
  onShown?(line: p_live_chat): void;
}

const beatInterval = 5000;
const crowdInterval = 200;

/** A show with one host: a fast barrage with lines to tap, the score, and the room's gifts. */
export class SoloShow {
  readonly frame: ShowFrame;
  private barrage: ScoringBarrage;
  private score: ScoreBar;
  private combos: ComboCards;

  constructor(
    private view: SoloPage,
    private programme: Programme,
  ) {
    this.frame = new ShowFrame(view, programme.type);
    this.barrage = new ScoringBarrage(view, programme.lanes);
    this.score = new ScoreBar(view, this.frame.row?.score_sort[2] ?? 1);
    this.combos = new ComboCards(view.comboView);
  }

  onShow() {
    const { view, programme } = this;
    this.frame.onShow();
    this.score.showTotal();
    view.roleSk.load(hostFigureUrl(), () => programme.clip && view.roleSk.play(programme.clip));
    view.timer.every(beatInterval, programme, programme.onBeat);
    view.timer.every(crowdInterval, this, this.danmuLoop, [textsOfType(programme.crowdTexts)]);
    bus().on(WebCastActivityEvent.CHANGE_FANS_INTERACTION_SCORE, view, toc => this.score.updateScore(toc));
    bus().on(CommonEnum.EventKey_LiveTipsUpdate, view, line => line && this.parseTips(line));
  }

  onHide() {
    this.frame.onHide();
    this.barrage.hide();
    this.combos.clear();
    this.view.roleSk.url = '';
    PanelEffect.instance?.onHide();
  }

  private parseTips(line: p_live_chat) {
    if (line.gift_id > 0) this.showGift(line);
    else if (line.chat_type !== LineType.plain || !this.programme.dropsPlainLines) this.showLine(line);
  }

  private danmuLoop(texts: live_text[]) {
    const chat_body = oneOf(texts)?.text;
    if (chat_body) this.showLine(madeUpLine({ chat_body, chat_type: LineType.plain }, highestViewerLevel));
  }

  private showLine(line: p_live_chat) {
    this.barrage.addDanMuTips(line);
    this.programme.onShown?.(line);
  }

  private showGift(gift: p_live_chat) {
    this.combos.showGiftComboTips(gift);
    playGift(gift);
    this.programme.onShown?.(gift);
  }
}
