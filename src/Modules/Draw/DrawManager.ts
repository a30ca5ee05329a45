/*
 * Takes the awards of a draw from their arrival to the screens that show them. The awards are
 * stored for the summary, while the ids of the cards among them go to the card manager, whose list
 * feeds the reveal. A listener on the bus stays registered until that list is empty. The questions
 * about free draws have a fixed answer, so red points that rest on them stay dark.
 */
import { bus, getInstance } from '../../Common';
import { views } from '../../Core/View/UIManager';
import { BaseManager } from '../../Manager/BaseManager';
import { cards } from '../Card/CardManager';
import { CommonEnum } from '../Common/CommonEnum';
import { GoodsType } from '../Common/enums';
import { icons } from '../Common/links/icons';
import type { p_awards } from '../Net/Proto';
import { player } from '../Player/PlayerManager';
import { upperPanel } from '../UIUpPanel/UIUpperPanelManager';
import { Pool } from './enums';
import { DrawAwardView } from './View/DrawAwardView';
import { PanelDrawNew } from './View/PanelDrawNew';

/** Leads new cards to their reveal, and a draw on to its summary. Draws themselves are switched off. */
export class DrawManager extends BaseManager {
  /** Whose cards the preview lists. */
  CardPreViewType = Pool.All;
  /** What the last draw has brought. */
  GetAwards: p_awards[] | null = null;
  /** Free draws a day. */
  CfgFreeTimes = 0;

  SrHasFreeTime(): boolean {
    return false;
  }

  SsrHasFreeTime(): boolean {
    return false;
  }

  HasFreeTime(): boolean {
    return this.SrHasFreeTime() || this.SsrHasFreeTime();
  }

  /**
   * The list of cards is replaced, not added to, and must be filled before `ShowAwardCards`, which
   * does nothing when it is empty.
   */
  ShowAwardInfo(awards: p_awards[]) {
    endWaiting();
    this.GetAwards = awards;
    cards().ShowCardList = awards.filter(({ type }) => type === GoodsType.Card).map(({ id }) => id);
    cards().IsShowNewCardGuid = true;
    this.ShowAwardCards();
    upperPanel().updateBottomBtnRedPointByType(icons.Icon_Card);
  }

  OnGewAwardFail() {
    endWaiting();
  }

  ShowAwardCards() {
    if (!cards().ShowCardList.length) return;
    // Registered before the tip opens, so that its closing can't be missed.
    bus().on(CommonEnum.EventKey_CloseNewCard, this, this.OnCardShowOver);
    player().PopNewCardTip();
  }

  OnCardShowOver() {
    // While ids are left the listener stays for the next closing.
    if (!cards().ShowCardList.length) bus().off(CommonEnum.EventKey_CloseNewCard, this, this.OnCardShowOver);
  }

  ShowAwardView() {
    views().popView(DrawAwardView);
  }

  override CleanData() {
    this.GetAwards = null;
  }
}

function endWaiting() {
  // Without an open draw panel there is no flag to clear.
  if (PanelDrawNew.Instance) PanelDrawNew.Instance.IsWaiting = false;
}

export const draws = () => getInstance(DrawManager);
