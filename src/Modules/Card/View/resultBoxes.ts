/** The two boxes that celebrate a card's new star and its new stage. */

import { getInstance, middleOf } from '../../../Common';
import { fadeIn, popIn } from '../../../Core/View/motion';
import { Sequence, type Sprite, set, Tween } from '../../../engine';
import { ShareResult } from '../../Common/enums';
import type { p_card } from '../../Net/Proto';
import { shares } from '../../Share/ShareManager';
import { ShareModel } from '../../Share/ShareModel';
import { Tips } from '../../TipAlert/Tips';
import { cards } from '../CardManager';
import { CardPart } from './CardPart';
import { showHudOf } from './hud';
import { compare, dashes, portrait, type StarList, showCircles, showPicture, showRoleInfo, showStars } from './looks';

/**
 * Milliseconds in which the box grows to full size; the prize waits as long before it starts.
 */
const openTime = 500;
/** For the prize to grow, and then to fly to its place. */
const prizeTimes = { grow: 400, fly: 350 };
/** The kind of award for sharing a new star. */
const starShare = 11;

/**
 * Runs the course common to both boxes: SetData opens the box, fills in the card, lets the
 * subclass write the comparison through showStep, and sends the prize to the node that
 * placeOfPrize names.
 */
abstract class ResultBox extends CardPart {
  curCardId = 0;

  protected abstract readonly title: string;
  private readonly tweener = new Tween();
  private readonly flight = new Sequence();

  /**
   * A subclass sets its title after this constructor has run, so the title can't be read here.
   */
  constructor(node: Sprite) {
    super(node);
    this.onTap('BtnConfirm', this.ClosePanel);
  }

  /** Opens it for a card that has just made the step. */
  SetData(cardId: number) {
    const row = cards().GetCardConfig(cardId);
    const card = cards().GetCardInfo(cardId);
    // The card's data must already hold the new star or stage, because showStep takes the state
    // before from the value minus one. If the row or the data is absent, the box stays closed.
    if (!row || !card) return;
    this.OnEnable();
    this.curCardId = cardId;
    showPicture(this.find('imgTitle'), this.title);
    showPicture(this.find('ImgBg'), row.overViewBg);
    showPicture(this.find('ImgRole'), portrait(row.bigImg));
    showRoleInfo(this.panelGo, row, card);
    showCircles(this.find('zhiweiBg'), row);
    // showRoleInfo has just written the name; this writes it again with the colour of the card's
    // stage.
    this.write('TextName', row.name, cards().GetCardStageConfig(card.stage)?.color);
    this.showStep(card);
    this.present(this.placeOfPrize(card));
  }

  override OnEnable() {
    // Shrunk before it is enabled, so that the box doesn't appear at full size before the tween
    // starts.
    this.panelGo.scaleX = this.panelGo.scaleY = 0;
    super.OnEnable();
    this.tweener.to(this.panelGo, { scaleX: 1, scaleY: 1 }, openTime, { ease: 'backOut' });
    showHudOf('result');
    Tips.standAsideFor(this.panelGo);
  }

  override ClosePanel() {
    super.ClosePanel();
    // The HUD depends on what lies underneath: the detail if it is active, otherwise the wall.
    showHudOf(cards().CardOverView?.IsActive() ? 'detail' : 'wall');
  }

  /** Shows the card before and after the step. */
  protected abstract showStep(card: p_card): void;

  /** Where the prize flies to, on the streamer's pennant. */
  protected abstract placeOfPrize(card: p_card): Sprite;

  /** When the box is open, the prize shines before her, and then takes its place. */
  private present(place: Sprite) {
    const { timer } = this.panelGo;
    this.flight.reset();
    this.find('prize').alpha = 0;
    popIn(this.find('imgTitle'), openTime / 2);
    // The sum is 500 + 400 + 350 = 1250 milliseconds, the moment at which the prize reaches this
    // place.
    fadeIn(place, openTime + prizeTimes.grow + prizeTimes.fly);
    // A call still waiting from an earlier SetData would start a second flight, perhaps to another
    // place.
    timer.stop(this, this.flyTo);
    timer.after(openTime, this, this.flyTo, [place]);
  }

  private flyTo(place: Sprite) {
    const prize = this.find('prize');
    // Measured now and not in present, because the panel's scale enters into the conversion and
    // was still growing from 0 then.
    const { x, y } = this.panelGo.fromStage(middleOf(place));
    // Shrinks the prize to the height of its target: a prize 200 high flying to a place 40 high
    // ends at 0.2.
    const scale = place.height / prize.height;
    set(prize, { x: 360, y: 470, scaleX: 0, scaleY: 0, alpha: 1 });
    this.flight
      .to(prize, { scaleX: 1, scaleY: 1 }, prizeTimes.grow, 'backOut')
      .to(prize, { x, y, scaleX: scale, scaleY: scale }, prizeTimes.fly, 'sineInOut')
      .to(prize, { alpha: 0 }, 100)
      .play();
  }
}

/**
 * Compares the attributes of the star just reached with those of the star before.
 */
export class CardStarUpView extends ResultBox {
  protected readonly title = 'res/Image/Card/sxcg.png';

  onClickShare() {
    this.ClosePanel();
    const done = (result: ShareResult, groupId?: string) => {
      // The award is asked for on success alone; other results end without a request.
      if (result === ShareResult.success) getInstance(ShareModel).WxShareDTakeTos(starShare, 0, groupId);
    };
    shares().doShare(done, this);
  }

  protected placeOfPrize({ star }: p_card) {
    // Stars count from 1 and cells from 0, so the third star is cells[2], the one just gained.
    return this.find<StarList>('StarList').cells[star - 1];
  }

  protected showStep({ id, star }: p_card) {
    compare(this.find('infoBox'), cards().GetStarCfg(id, star - 1)?.attribute, cards().GetStarCfg(id, star)?.attribute);
    showStars(this.find('curStarList'), star - 1, 'Card');
    showStars(this.find('nextStarList'), star, 'Card');
  }
}

/**
 * Compares the stage just reached with the one before, including the level each requires.
 */
export class CardAdvanceUpView extends ResultBox {
  protected readonly title = 'res/Image/Card/szcg.png';

  protected placeOfPrize() {
    return this.find('textStage');
  }

  protected showStep({ id, stage }: p_card) {
    const before = cards().GetAdvanceCfg(id, stage - 1);
    const after = cards().GetAdvanceCfg(id, stage);
    // Where the new stage has no attribute to set against an old one, dashes fill the second
    // column.
    compare(this.find('infoBox'), before?.attr_list, after?.attr_list, dashes);
    this.write('TextBefore', `突破+${stage - 1}`);
    this.write('TextAfter', `突破+${stage}`);
    // A stage without a config row leaves its level empty.
    this.write('infoBox/curLvMaxTxt', before?.need_lv ?? '');
    this.write('infoBox/nextLvMaxTxt', after?.need_lv ?? '');
  }
}
