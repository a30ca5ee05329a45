/*
 * Fills a pop-up for one card with its portrait, its fetters and their descriptions. onInit stores
 * the card id and ties each list to its cell class, and onShow then reads the config by that id
 * through updateView.
 */
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { cards } from '../CardManager';
import { CardFetterDescItemRender, CardFetterItemRender, type FetterEntry } from './fetterCells';
import { portrait, showPicture } from './looks';

/** With whom a streamer works best, and what that brings. */
export class PanelCardFetter extends ui.Card.Panel_CardFetterUI {
  declare fetterList: ListOf<CardFetterItemRender>;
  declare descList: ListOf<CardFetterDescItemRender>;

  private cardId = 0;

  override onInit(cardId: number) {
    this.cardId = cardId;
    BaseItemRender.setListHandler(this.fetterList, CardFetterItemRender);
    BaseItemRender.setListHandler(this.descList, CardFetterDescItemRender);
    this.btnClose.on('click', this, this.close, [true]);
  }

  override onShow() {
    this.updateView();
  }

  updateView() {
    const row = cards().GetCardConfig(this.cardId);
    showPicture(this.imgIcon, row && portrait(row.bigImg));
    this.fetterList.array = this.getFetterDatas();
    // Without a config row the portrait is cleared and this list is empty.
    this.descList.array = row?.fetterDesc ?? [];
  }

  /**
   * Each fetter travels with the card id, which its cell needs to put this card first. Entries
   * without a config are dropped.
   */
  getFetterDatas(): FetterEntry[] {
    const { cardId } = this;
    const fetters = cards().GetCardFetters(cardId);
    return fetters.flatMap(cfg => (cfg ? { cfg, cardId } : []));
  }
}
