import { getInstance } from '../../../Common';
import { views } from '../../../Core/View/UIManager';
import { type Picture, type Sprite, Tween } from '../../../engine';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import type { ProgressProp } from '../../Common/bars/ProgressProp';
import { CommonEnum } from '../../Common/CommonEnum';
import { EnumSoundType } from '../../Common/enums';
import { Global } from '../../Common/Global';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import { commonNumber } from '../../Config/commonValue';
import type { p_card } from '../../Net/Proto';
import { shares } from '../../Share/ShareManager';
import { GroupSharePanel } from '../../Share/View/GroupSharePanel';
import { sounds } from '../../Sound/SoundManager';
import { Tips } from '../../TipAlert/Tips';
import { cards } from '../CardManager';
import { CardModel } from '../CardModel';
import { CardPart } from './CardPart';
import { FetterItemRender } from './FetterItemRender';
import { PanelCardFetter } from './PanelCardFetter';

type Growth = Pick<p_card, 'level' | 'stage' | 'exp' | 'attr'>;

const topLevel = 500;
/** What shows of a card that isn't the player's. */
const beginner: Growth = { level: 1, stage: 1, exp: 0, attr: null };

/** Rows of `Common`. */
const fillTimeRow = 12;
const tenLevelsRow = 93;
/** The row of `ShareSetting` and `GroupShare` that offers gold. */
const goldShare = 1;

/** The tab on which gold buys levels. */
export class CardLevelUpView extends CardPart {
  curCardId = 0;
  /** The level that the bar shows, or is on its way to. */
  private curLevel = 0;

  private readonly animTime = commonNumber(fillTimeRow);
  private readonly progressTweener = new Tween();
  private readonly bar = this.find<ProgressProp>('Exp/ProgressBar');
  private readonly fill = this.find('Exp/ProgressBar/fill');
  private readonly fetterList = this.find<ListOf<FetterItemRender>>('Property/fetterList');

  constructor(node: Sprite) {
    super(node);
    BaseItemRender.setListHandler(this.fetterList, FetterItemRender);
    this.onTap('Property/fetterClickBox', this.onClickFetter);
    this.onTap('Exp/LevelUpBox/BtnUpgrade', () => this.tryUpgradeCard(1));
    this.onTap('Exp/LevelUp10Box/BtnUpgrade10', () => this.tryUpgradeCard(10));
  }

  override OnEnable() {
    this.listen(this.updatePrices, CommonEnum.EventKey_MoneyUpdt);
    super.OnEnable();
  }

  override ClosePanel() {
    if (this.progressTweener.running) this.SetData(this.curCardId);
    super.ClosePanel();
  }

  SetData(cardId: number) {
    this.progressTweener.stop();
    this.curCardId = cardId;
    const own = cards().GetCardInfo(cardId);
    const card = own ?? beginner;
    this.curLevel = card.level;
    this.write('Exp/TextLevel', card.level);
    this.write('Exp/TextMaxLevel', cards().GetMaxLevel(card.stage));
    this.bar.setValue(this.paidPart(card));
    this.showButtons(own);
    this.showPrices(card);
    this.showAttributes(card);
    this.fetterList.array = cards().GetCardConfig(cardId)?.fetters ?? [];
  }

  getLevelUp10NeedGold(card: Growth): number {
    return cards().GetLevelUp10NeedGold(this.curCardId, card);
  }

  tryUpgradeCard(count: number) {
    const card = cards().GetCardInfo(this.curCardId);
    if (!card) return;
    if (!cards().isLevelUpMoneyEnough(card)) this.tryShare();
    else if (cards().isAtLevelCap(card)) Tips.ShowTip('朋友等级达到当前阶级上限，请先突破');
    else {
      const wentOut = getInstance(CardModel).UpgradeCardTos(card.id, cards().payableLevels(card.id, count));
      if (wentOut) sounds().PlaySound(EnumSoundType.PropTrainCard);
      this.showPrices(card);
    }
  }

  /** The bar fills once for each new level, and only then do the texts change: all but the prices. */
  AddExpSuccess() {
    const card = cards().GetCardInfo(this.curCardId);
    if (!card) return;
    const steps = card.level - this.curLevel;
    const part = this.paidPart(card);
    this.curLevel = card.level;
    if (steps > 0) {
      this.showPrices(card);
      this.fillBar(steps, part);
      return;
    }
    const { width } = this.fill;
    this.SetData(card.id);
    this.fill.width = width;
    this.moveBar(part);
  }

  onClickFetter() {
    views().popView(PanelCardFetter, [this.curCardId]);
  }

  updatePrices() {
    const card = cards().GetCardInfo(this.curCardId);
    if (card) this.showPrices(card);
  }

  tryShare() {
    if (!shares().checkShareOpenById(goldShare)) Tips.ShowTip('金币不足');
    else views().popView(GroupSharePanel, [goldShare, this.onShareResult, this]);
  }

  onShareResult() {
    this.SetData(this.curCardId);
  }

  /** Also where no further stage would let her rise. */
  private isAtTop({ level, stage }: Growth): boolean {
    const isLastStage = !cards().GetAdvanceCfg(this.curCardId, stage + 1);
    return level >= topLevel || (isLastStage && level >= cards().GetMaxLevel(stage));
  }

  private paidPart(card: Growth): number {
    return this.isAtTop(card) ? 1 : Math.max(0, card.exp / cards().GetLevelUpNeedGold(this.curCardId, card.level));
  }

  private fillBar(times: number, lastPart: number) {
    const next = () => {
      this.fill.width = 0;
      this.fillBar(times - 1, lastPart);
    };
    if (times > 0) this.moveBar(1, next);
    else this.moveBar(lastPart, () => this.SetData(this.curCardId));
  }

  /** Ends the move that runs, with all that would have followed it. */
  private moveBar(part: number, done?: () => void) {
    this.progressTweener.to(this.fill, { width: this.bar.width * part }, this.animTime, { done });
  }

  private showButtons(own: p_card | null) {
    const canRise = !!own && !this.isAtTop(own);
    const offersTen = canRise && Global.role_base.level >= commonNumber(tenLevelsRow);
    this.showIf(canRise, 'Exp/LevelUpBox');
    this.showIf(offersTen, 'Exp/LevelUp10Box');
    this.showIf(!!own && !canRise, 'Exp/maxImg');
    // Opposite the other button, or alone in the middle.
    const one = this.find('Exp/LevelUpBox');
    const room = this.panelGo.width - one.width;
    one.x = offersTen ? room - this.find('Exp/LevelUp10Box').x : room / 2;
  }

  private showPrices(now: Growth) {
    const card = cards().soon(this.curCardId, now);
    const one = cards().GetLevelUpNeedGold(this.curCardId, card.level) - card.exp;
    const ten = this.getLevelUp10NeedGold(card) - card.exp;
    const color = one > cards().goldLeft ? '#FF0000' : '#ead9b1';
    this.write('Exp/LevelUpBox/TextGold', GameStringUtil.GetMoneyFormatZh(one), color);
    this.write('Exp/LevelUp10Box/TextGold10', GameStringUtil.GetMoneyFormatZh(ten), color);
    const canRise = cards().CanLevelUp(this.curCardId);
    this.showIf(canRise, 'Exp/LevelUpBox/imgRedPoint');
    this.greyIf(!canRise, 'Exp/LevelUpBox/BtnUpgrade', 'Exp/LevelUp10Box/BtnUpgrade10');
  }

  /** There is room for the first three. */
  private showAttributes({ attr }: Growth) {
    const attributes = cards()
      .weighAttributes(attr)
      .filter(({ value }) => value > 0);
    for (const i of [0, 1, 2]) {
      this.write(`Property/TextName${i + 1}`, attributes[i]?.name ?? '');
      this.write(`Property/TextValue${i + 1}`, attributes[i]?.power ?? '');
      this.find<Picture>(`Property/ImgSkill${i + 1}`).skin = attributes[i] ? `Card/skill_${attributes[i].id}.png` : '';
    }
  }
}
