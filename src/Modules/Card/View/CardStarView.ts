import { getInstance, sumOf } from '../../../Common';
import { type List, type Sprite, storage } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import { CommonEnum } from '../../Common/CommonEnum';
import type { Cost, card_star } from '../../Config/Tables';
import { heldOf } from '../../Package/heldOf';
import { bag } from '../../Package/PackageManager';
import { cards } from '../CardManager';
import { CardModel } from '../CardModel';
import { useUniversalKey } from '../enums';
import { CardPart } from './CardPart';
import { compare, type StarList, showPicture, showStars } from './looks';
import { materialIn, showHolding } from './materials';

/** Where the present stars stand. */
const starsX = { besideNext: 59, alone: 285 };

/** Universal fragments may make up for what is missing. */
function canPay({ need_list, need_list_2: [substitute] }: card_star) {
  const missing = sumOf(need_list, ([, goodsId, count]) => Math.max(0, count - heldOf(goodsId)));
  return missing <= (cards().isAutoWangNeng && substitute ? heldOf(substitute[1]) : 0);
}

/** The tab on which fragments buy stars. */
export class CardStarView extends CardPart {
  curCardId = 0;

  private readonly materials = this.find<List<Cost>>('upBox/List');

  constructor(node: Sprite) {
    super(node);
    BaseItemRender.setListHandler(this.materials, this.OnRender);
    this.onTap('wnBox/checkImg1', this.checkHandler);
    this.onTap('upBox/BtnStarUp', this.StarUp);
  }

  override OnEnable() {
    this.listen(this.updateView, CommonEnum.EventKey_GetShareDAwards, CommonEnum.EventKey_PackageItem);
    super.OnEnable();
  }

  SetData(cardId: number) {
    this.showTick();
    if (!cardId) return;
    this.OnEnable();
    this.curCardId = cardId;
    const card = cards().GetCardInfo(cardId);
    if (!card) return;
    const next = cards().GetStarCfg(cardId, card.star + 1);
    const stars = this.find<StarList>('curStarList');
    stars.x = next ? starsX.besideNext : starsX.alone;
    showStars(stars, card.star, 'Card');
    showStars(this.find('nextStarList'), card.star + 1, 'Card');
    const { attribute } = cards().GetStarCfg(cardId, card.star) ?? {};
    compare(this.find('infoBox'), attribute, next?.attribute, name => [name, 'MAX']);
    this.showIf(!!next, 'Icon', 'nextStarList', 'upBox/List', 'upBox/BtnStarUp');
    this.showIf(!next, 'textMaxStar');
    this.showIf(cards().CanStarUp(cardId), 'upBox/starUpRedImg');
    this.UpdateItemList();
  }

  UpdateItemList() {
    const card = cards().GetCardInfo(this.curCardId);
    const hasNext = card && cards().GetStarCfg(card.id, card.star + 1);
    const price = hasNext && cards().GetStarCfg(card.id, card.star);
    this.materials.array = price?.need_list ?? [];
    this.greyIf(!!price && !canPay(price), 'upBox/BtnStarUp');
    this.showWnspBox(price?.need_list_2?.[0]);
  }

  /** How many universal fragments the player holds. */
  showWnspBox(entry?: Cost) {
    this.showIf(!!entry, 'wnBox');
    if (!entry) return;
    const [, goodsId] = entry;
    showPicture(this.find('wnBox/wnIcon'), bag().GetGeneralBaseCfg(goodsId)?.icon ?? null);
    this.write('wnBox/txtCount', ` X ${heldOf(goodsId)}`);
  }

  OnRender(cell: Sprite, [, goodsId, needed]: Cost) {
    const item = materialIn(cell);
    item.setDataByTypeId(goodsId, needed);
    showHolding(item, needed, '#00ff00');
  }

  checkHandler() {
    cards().isAutoWangNeng = !cards().isAutoWangNeng;
    storage.set(useUniversalKey, String(cards().isAutoWangNeng));
    this.showTick();
    this.UpdateItemList();
  }

  /** The server tells whether the fragments are enough. */
  StarUp() {
    getInstance(CardModel).UpStarCardTos(this.curCardId, cards().isAutoWangNeng);
  }

  private updateView() {
    this.SetData(this.curCardId);
  }

  private showTick() {
    this.showIf(cards().isAutoWangNeng, 'wnBox/checkImg1/checkImg2');
  }
}
