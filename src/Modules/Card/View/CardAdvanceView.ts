/*
 * Compares a card's current stage with the next and lets the player pay for the step up. `SetData`
 * picks the card and redraws the tab, and `updateView` repeats that for the same card when an
 * event it listens for arrives. A tap only sends the request; the new stage shows once the
 * server's card has replaced the old one.
 */
import { getInstance } from '../../../Common';
import { type Label, type List, type Sprite, set } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import { CommonEnum } from '../../Common/CommonEnum';
import type { Cost } from '../../Config/Tables';
import { heldOf } from '../../Package/heldOf';
import { bag } from '../../Package/PackageManager';
import { Tips } from '../../TipAlert/Tips';
import { cards } from '../CardManager';
import { CardModel } from '../CardModel';
import { CardPart } from './CardPart';
import { compare, dashes } from './looks';
import { materialIn } from './materials';

/** The tab on which badges lift a card at its level cap to the next stage. */
export class CardAdvanceView extends CardPart {
  curCardId = 0;

  private readonly materials = this.find<List<Cost>>('Info/itemBox/List');

  constructor(node: Sprite) {
    super(node);
    BaseItemRender.setListHandler(this.materials, this.OnRender);
    this.onTap('Info/itemBox/BtnAdvance', this.AdvanceCard);
  }

  override OnEnable() {
    this.listen(this.updateView, CommonEnum.EventKey_GetShareDAwards, CommonEnum.EventKey_PackageItem);
    super.OnEnable();
  }

  SetData(cardId: number) {
    this.curCardId = cardId;
    const { card, stage } = this.shown();
    if (!card || !stage) return;
    // The current stage's row holds the level and materials for leaving it; the next row only
    // gives values to compare, and its absence marks the top stage.
    const next = cards().GetAdvanceCfg(cardId, card.stage + 1);
    this.write('Info/detBox/titleBox/curLvTxt', `+${card.stage}`);
    this.write('Info/detBox/titleBox/nextLvText', next ? `+${card.stage + 1}` : '已满级');
    this.write('Info/detBox/curLvMaxTxt', stage.need_lv);
    this.write('Info/detBox/nextLvMaxTxt', next?.need_lv ?? 'MAX');
    compare(this.find('Info/detBox'), stage.attr_list, next?.attr_list, dashes);
    this.showIf(!!next, 'Info/itemBox');
    this.showIf(!next, 'maxStageBox');
    if (!next) return;
    this.UpdateItemList();
    // With `need_lv` 40, a card at level 39 reads 39/40 in red.
    this.write('Info/itemBox/TextLevel', card.level, card.level >= stage.need_lv ? '#d5d5e4' : '#d82121');
    this.write('Info/itemBox/TextNeedLevel', `/${stage.need_lv}`);
    this.showIf(cards().CanAdvanceUp(cardId), 'Info/itemBox/imgAdvaneRedPoint');
    this.greyIf(!cards().CanAdvanceUp(cardId), 'Info/itemBox/BtnAdvance');
  }

  updateView() {
    this.SetData(this.curCardId);
  }

  UpdateItemList() {
    const { stage } = this.shown();
    if (stage) this.materials.array = stage.need_list;
  }

  /**
   * Holding 3 of 5 shows a red 3 before `/5`; an exact match counts as enough.
   */
  OnRender(cell: Sprite, [, goodsId, needed]: Cost) {
    materialIn(cell).setDataByTypeId(goodsId);
    const held = heldOf(goodsId);
    set(cell.findChild<Label>('textNum'), { text: String(held), color: held >= needed ? '#ffffff' : '#ff0000' });
    cell.findChild<Label>('textNeedNum').text = `/${needed}`;
  }

  /**
   * Doesn't check for a next stage itself: `SetData` hides the box around its button at the top.
   */
  AdvanceCard() {
    const { card, stage } = this.shown();
    if (!card || !stage) return;
    if (card.level < stage.need_lv) Tips.ShowTip('卡牌等级不足');
    else if (!bag().judgeItemEnoughByAll(stage.need_list)) Tips.ShowTip('材料不足');
    else getInstance(CardModel).AdvanceCardTos(card.id);
  }

  /**
   * Looked up afresh each time, since `UpdateCard` swaps the card object and a kept one would go
   * stale.
   */
  private shown() {
    const card = cards().GetCardInfo(this.curCardId);
    return { card, stage: card && cards().GetAdvanceCfg(card.id, card.stage) };
  }
}
