import { views } from '../../../Core/View/UIManager';
import { type Sprite, set, type Tab, type Timeline, Tween } from '../../../engine';
import { CommonEnum } from '../../Common/CommonEnum';
import { Tips } from '../../TipAlert/Tips';
import { TrainView } from '../../Train/View/TrainView';
import { cards } from '../CardManager';
import { CardChange, CardTab } from '../enums';
import { CardAdvanceView } from './CardAdvanceView';
import { CardLevelUpView } from './CardLevelUpView';
import { CardMulLevelUpView } from './CardMulLevelUpView';
import { CardPart } from './CardPart';
import { CardSkillView } from './CardSkillView';
import { CardStarView } from './CardStarView';
import { showHudOf } from './hud';
import { portrait, showCircles, showPicture, showRoleInfo } from './looks';
import { CardAdvanceUpView, CardStarUpView } from './resultBoxes';

/** Where she stands. */
const middle = 360;

/** One of the player's streamers on her stage, with the tabs that make her stronger. It lies over the wall of cards. */
export class CardOverView extends CardPart {
  curCardId = 0;
  btnType = CardTab.Level;

  private readonly tabBar = this.find<Tab>('Tab');
  private readonly tabs = [
    new CardLevelUpView(this.find('ViewStack/item1')),
    new CardAdvanceView(this.find('ViewStack/item2')),
    new CardStarView(this.find('ViewStack/item3')),
    new CardSkillView(this.find('ViewStack/item4')),
  ] as const;
  private readonly results = {
    [CardChange.Advance]: new CardAdvanceUpView(this.box('PanelAdvanceUp')),
    [CardChange.StarUp]: new CardStarUpView(this.box('PanelStarUp')),
  };

  constructor(
    node: Sprite,
    private readonly motions: Timeline,
  ) {
    super(node);
    const all = cards();
    [all.CardLevelUpView, all.CardAdvanceView, all.CardStarView, all.cardSkillViwe] = this.tabs;
    all.CardAdvanceUpView = this.results[CardChange.Advance];
    all.CardStarUpView = this.results[CardChange.StarUp];
    all.cardMulLevelUpView = new CardMulLevelUpView(this.box('PanelLevelUpShare'));

    this.tabBar.selectHandler = index => this.OnSwitch(index);
    // Jobs are switched off: only a link leads to their tab.
    this.showIf(false, `Tab/item${CardTab.Job}`);
    this.onTap('BtnReturn', this.OnReturn);
    this.onTap('BtnLastCard/Btn', this.ShowLastCard);
    this.onTap('BtnNextCard/Btn', this.ShowNextCard);
    this.onTap('btnTrain', this.onClickTrain);
  }

  /** The place of the card in the roster; -1 when it isn't there. */
  get cardIndex(): number {
    return cards().cardList.findIndex(({ id }) => id === this.curCardId);
  }

  SetCardId(cardId: number) {
    this.curCardId = cardId;
  }

  override OnEnable() {
    this.btnType = cards().jumpCardTab in CardTab ? cards().jumpCardTab : CardTab.Level;
    cards().jumpCardTab = CardTab.Level;
    this.tabBar.selectedIndex = this.btnType;
    this.showCard(this.curCardId);
    super.OnEnable();
    this.listen(this.onGetShareDAwards, CommonEnum.EventKey_GetShareDAwards);
    this.listen(this.ShowRedPoint, CommonEnum.EventKey_PackageItem, CommonEnum.EventKey_MoneyUpdt);
    this.takeStage();
  }

  /** The screen is back, and card and purse may have changed meanwhile. */
  resume() {
    this.showCard(this.curCardId);
    this.takeStage();
  }

  /** After a jump, the player returns to where it began. */
  OnReturn() {
    this.tabBar.selectedIndex = CardTab.Level;
    for (const part of [...this.tabs, this]) part.ClosePanel();
    this.motions.stop();
    cards().PanelCardView?.SetData();
    showHudOf('wall');
    if (!cards().JumpCardId) return;
    cards().JumpCardId = 0;
    cards().PanelCardView?.close();
  }

  OnSwitch(index: CardTab) {
    this.btnType = index;
    for (const [i, tab] of this.tabs.entries()) {
      if (i === index) {
        tab.SetData(this.curCardId);
        tab.OnEnable();
      } else tab.ClosePanel();
    }
  }

  /** Fills all but the tabs. */
  SetData(cardId: number) {
    this.curCardId = cardId;
    const row = cards().GetCardConfig(cardId);
    const card = cards().GetCardInfo(cardId);
    if (!row || !card) return;
    showPicture(this.find('ImgRole'), portrait(row.bigImg));
    showPicture(this.find('ImgBg'), row.overViewBg);
    showRoleInfo(this.find('roleInfo'), row, card);
    showCircles(this.find('zhiweiBg'), row);
    this.write('textPower', cards().GetCardPower(cardId));
    this.write('btnTrain/textTrainLevel', `${cards().GetCardManageLevel(cardId)}级`);
    this.showIf(cards().HasCardCount() > 1, 'BtnLastCard', 'BtnNextCard');
    this.ShowRedPoint();
  }

  /** A card that has changed behind the one that shows doesn't take its place: the next tap would pay for the wrong one. */
  showUpdate(cardId: number, reason?: CardChange) {
    this.SetData(this.curCardId);
    // Only now is it known what gold is left for the one that shows.
    if (cardId !== this.curCardId) return this.tabs[CardTab.Level].updatePrices();
    const tab = this.tabs[this.btnType];
    if (tab instanceof CardLevelUpView) {
      tab.AddExpSuccess();
      this.flash();
    } else if (!(tab instanceof CardSkillView)) tab.SetData(cardId);
    const tabOfReason = reason === CardChange.Advance ? CardTab.Advance : CardTab.Star;
    if (reason && this.btnType === tabOfReason) this.results[reason].SetData(cardId);
  }

  ShowRedPoint() {
    const id = this.curCardId;
    this.showIf(cards().CanLevelUp(id), 'Tab/ImgLevelUpRedPoint');
    this.showIf(cards().CanAdvanceUp(id), 'Tab/ImgAdvanceRedPoint');
    this.showIf(cards().CanStarUp(id), 'Tab/ImgStarRedPoint');
    this.showIf(cards().hasCanPromoteJob(id), 'Tab/imgJobRedPoint');
  }

  ShowLastCard() {
    this.turnBy(-1);
  }

  ShowNextCard() {
    this.turnBy(1);
  }

  onClickTrain() {
    if (cards().GetCardManageLevel(this.curCardId) >= cards().CardMaxManageLevel) Tips.ShowTip('该员工管理等级已满级');
    else views().popView(TrainView, [this.curCardId]);
  }

  onGetShareDAwards() {
    this.SetData(this.curCardId);
  }

  private turnBy(step: 1 | -1) {
    const list = cards().GetCardList();
    const card = list.at((this.cardIndex + step) % list.length);
    if (!card) return;
    this.showCard(card.id);
    // After a jump the way back stays the same.
    if (cards().JumpCardId) cards().JumpCardId = card.id;
    // She comes from where the player turned to.
    const figure = set(this.find('ImgRole'), { x: middle + 140 * step, alpha: 0 });
    Tween.to(figure, { x: middle, alpha: 1 }, 240, { ease: 'quintOut', replace: true });
  }

  private showCard(cardId: number) {
    this.SetData(cardId);
    this.OnSwitch(this.btnType);
  }

  private takeStage() {
    if (cards().PanelCardView?.IsActive()) this.motions.play(0, true);
    showHudOf(Object.values(this.results).some(box => box.IsActive()) ? 'result' : 'detail');
  }

  /** Light bursts around her, and her power swells. */
  private flash() {
    const light = set(this.find('imgFlash'), { alpha: 1, scaleX: 0.5, scaleY: 0.5 });
    Tween.to(light, { alpha: 0, scaleX: 1.3, scaleY: 1.3 }, 600, { replace: true });
    const power = set(this.find('textPower'), { scaleX: 1.4, scaleY: 1.4 });
    Tween.to(power, { scaleX: 1, scaleY: 1 }, 400, { ease: 'backOut', replace: true });
  }

  private box(name: string): Sprite {
    return this.panelGo.parent.findChild(`TipLayer/${name}`);
  }
}
