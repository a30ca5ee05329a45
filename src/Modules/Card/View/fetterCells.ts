/** The cells of the fetter pop-up. */
import type { Box, Label, Picture, RichText } from '../../../engine';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import type { card_fetter } from '../../Config/Tables';
import { company } from '../../JobAppointment/JobAppointManager';
import { bag } from '../../Package/PackageManager';
import { cards } from '../CardManager';
import { isFetterActive } from './FetterItemRender';
import { showPicture } from './looks';

export interface FetterEntry {
  cfg: card_fetter;
  /** The card whose fetters show. */
  cardId: number;
}

/** A fetter, with the streamers whom it binds. */
export class CardFetterItemRender extends BaseItemRender {
  private cardId = 0;
  /**
   * Field initialisers run once the base constructor has returned, so nodeItem must be set there.
   */
  private readonly cardList = this.nodeItem.findChild<ListOf<CardItemInFetterRender>>('cardList');

  constructor(cell: Box) {
    super(cell);
    BaseItemRender.setListHandler(this.cardList, CardItemInFetterRender);
  }

  SetData({ cfg, cardId }: FetterEntry) {
    const cell = this.nodeItem;
    const isActive = isFetterActive(cfg.id);
    // sortCardIds reads this field, so it has to be set before the list is sorted below.
    this.cardId = cardId;
    cell.findChild<Label>('textName').text = cfg.name;
    cell.findChild<RichText>('textDesc').innerHTML = GameStringUtil.HtmlFilterConfig(cfg.desc, '#8d97c0', 20);
    cell.findChild<Picture>('imgActive').visible = isActive;
    cell.findChild<Picture>('imgActive2').gray = !isActive;
    // The pop-up's card leads and the others follow by ascending id: for card 7, the ids 3, 9, 7
    // become 7, 3, 9. The comparer is an arrow function, so it keeps its `this` when handed to
    // sort.
    this.cardList.array = cards().GetCardIdsByFetter(cfg.id).sort(this.sortCardIds);
  }

  /** The pop-up's own card first. */
  readonly sortCardIds = (a: number, b: number) => Number(b === this.cardId) - Number(a === this.cardId) || a - b;
}

/** One of a fetter's streamers: missing, at her post, or without one. */
export class CardItemInFetterRender extends BaseItemRender {
  private cardId = 0;

  constructor(cell: Box) {
    super(cell);
    // Bound once per cell, not in SetData, so that reuse doesn't add listeners. The tap reads
    // whichever card id was set last.
    cell.findChild<Picture>('imgHead').on('click', this, this.showSource);
  }

  SetData(cardId: number) {
    const cell = this.nodeItem;
    const isOwn = cards().HasGetCard(cardId);
    // A post is looked up just for cards the player has; a missing one gets null, which hides the
    // post's background and empties its text.
    const post = isOwn ? company().GetCardPostData(cardId) : null;
    this.cardId = cardId;
    showPicture(cell.findChild('imgBase'), cards().GetCardConfig(cardId)?.headBg ?? null);
    // The card id also serves as a key into the bag's item config, which supplies the head, while
    // the base behind it comes from the card's own row.
    showPicture(cell.findChild('imgHead'), bag().GetGeneralBaseCfg(cardId)?.icon ?? null);
    cell.findChild<Label>('textNotGet').visible = cell.findChild<Picture>('imgMask').visible = !isOwn;
    cell.findChild<Picture>('imgPostBg').visible = !!post;
    cell.findChild<Label>('textJob').text = post?.Cfg.name ?? '';
  }

  private showSource() {
    bag().ShowGoodsFromTip(this.cardId);
  }
}

/**
 * Shows one string of the card's fetterDesc as it stands.
 */
export class CardFetterDescItemRender extends BaseItemRender {
  SetData(text: string) {
    this.nodeItem.findChild<Label>('textContent').text = text;
  }
}
