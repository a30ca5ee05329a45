/** A row of the employee list, and its parts. */

import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { views } from '../../../Core/View/UIManager';
import { type Button, type Label, Picture, type Sprite, set, Tween } from '../../../engine';
import { Animator } from '../../Animation/Animator';
import { cards } from '../../Card/CardManager';
import { CommonViewObj } from '../../CardFight/CommonUse/CommonViewObj';
import { EnumSoundType } from '../../Common/enums';
import { Global } from '../../Common/Global';
import { icons } from '../../Common/links/icons';
import { CustomListItem } from '../../Common/lists/CustomListBase';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import { commonValue } from '../../Config/commonValue';
import type { EnumDepartType } from '../../JobAppointment/enums';
import { company } from '../../JobAppointment/JobAppointManager';
import { mainUi } from '../../MainUI/MainUiManager';
import { shares } from '../../Share/ShareManager';
import { GroupSharePanel } from '../../Share/View/GroupSharePanel';
import { sounds } from '../../Sound/SoundManager';
import { orders } from '../OrderManager';

/**
 * The row itself uses only the card id.
 */
export type EmployeeRow = [cardID: number, getTime: number, department: EnumDepartType];

/** The row of `Common` with the level from which ten levels are bought at once. */
const tenLevelsFrom = 100;
/** The offer of gold for sharing. */
const goldShare = 1;
const starStep = 13;

/**
 * Compares with the setting at each call, so the button appears as soon as the level is reached.
 * The level itself counts.
 */
export const hasTenLevels = () => Global.level >= Number(commonValue(tenLevelsFrom));
export const canRise = (cardID: number) => cards().CanStarUp(cardID) || cards().CanAdvanceUp(cardID);

/**
 * A row of stars that grows when needed. Stars are never removed, only hidden, so a cell that is
 * used for another card can take them over.
 */
export class CardStarView extends CommonViewObj {
  SetStarCount(count: number) {
    while (this.RootNode.children.length < count) this.CreateStar();
    // Three stars begin at -13 and go on at 0 and 13.
    const first = count % 2 ? ((1 - count) * starStep) / 2 : (-count * starStep) / 4;
    for (const [index, star] of this.RootNode.children.entries()) {
      star.x = first + starStep * index;
      // Surplus stars from an earlier, higher count are hidden here.
      star.visible = index < count;
    }
  }

  CreateStar() {
    const look = { skin: 'Common/kp_star.png', anchorX: 0.5, anchorY: 0.5, scaleX: 0.48, scaleY: 0.48 };
    this.RootNode.addChild(set(new Picture(), look));
  }
}

/** Her head, which leads to her card. */
class CardUI extends CommonViewObj {
  cardID = 0;
  private readonly frame: Picture = this.RootNode.findChild('Bg');
  private readonly stars = new CardStarView(this.RootNode.findChild('StarNode'));

  constructor(rootNode: Sprite) {
    super(rootNode);
    // Takes off a click listener left on the same node, so that a tap is not handled twice.
    this.Clean();
    this.frame.on('click', this, this.OnClickIconCB);
  }

  /**
   * A caller that already has the row passes it and saves the lookup. Without a row the pictures
   * get null, and a card without info shows no stars.
   */
  SetToCard(cardID: number, row = cards().GetCardConfig(cardID)) {
    this.cardID = cardID;
    loadPicture(this.RootNode.findChild('ImageIcon'), row && `res/Image/Card/${row.avatar}.png`);
    loadPicture(this.frame, row?.headBg ?? null);
    this.stars.SetStarCount(cards().GetCardInfo(cardID)?.star ?? 0);
    this.CheckRedPoint();
  }

  CheckRedPoint() {
    const isRed = canRise(this.cardID);
    this.RootNode.findChild('ImageRedPoint').visible = isRed;
    // The result is handed on through UpdateCardRedPoint, so the list learns of the point without
    // asking the cards again.
    return isRed;
  }

  Clean() {
    this.frame.offAll('click');
  }

  OnClickIconCB() {
    // Set before the icon is triggered, so that the card screen can already find it when it opens.
    cards().JumpCardId = this.cardID;
    mainUi().OnClickIcon(icons.Icon_Card);
  }
}

/** Buys one level or ten, as soon as the finger comes down. */
class LvUpItem extends CommonViewObj {
  cardID = 0;
  private times = 1;
  private readonly button: Button = this.RootNode.findChild('Btn');

  constructor(rootNode: Sprite, times: 1 | 10) {
    super(rootNode);
    this.LvUpTimes = times;
    // Old listeners go first, because the node may have served before; otherwise one touch could
    // buy twice.
    this.button.offAll('click').offAll('press').on('press', this, this.OnClickLvUpBtnCB);
  }

  set LvUpTimes(times: number) {
    this.times = times;
    this.RootNode.findChild<Label>('TxtBtn').text = times > 1 ? '升 10 级' : '升 1 级';
  }

  set txtCoin(text: string) {
    this.RootNode.findChild<Label>('TxtCoin').text = text;
  }

  set BtnCanClick(canClick: boolean) {
    this.button.disabled = !canClick;
  }

  offer(cardID: number) {
    this.cardID = cardID;
    // The id has to be set first, since the cost is read through it.
    this.txtCoin = GameStringUtil.GetMoneyFormatZh(this.cost);
  }

  OnClickLvUpBtnCB() {
    // With too little gold the offer for sharing comes up, if it is open. In every other case the
    // purchase is tried, even when the gold is short.
    if (Global.role_attr.gold < this.cost && shares().checkShareOpenById(goldShare)) {
      views().popView(GroupSharePanel, [goldShare]);
    } else cards().TryUpgradeCard(this.cardID, this.times);
  }

  private get cost() {
    const card = cards().GetCardInfo(this.cardID);
    // A card without info has no price and is shown with 0.
    if (!card) return 0;
    return this.times > 1 ? cards().GetCardLvUp10CoinDelta(card.id, card) : cards().GetCardLvUpCoinDelta(card.id, card);
  }
}

/**
 * Init builds the parts of a cell once, and SetData fills them again for each employee it is to
 * show. The last card, level and power are remembered, so that a rise in level can be told from a
 * mere change of card.
 */
export class ListCardRoleItem extends CustomListItem {
  private head: CardUI;
  private one: LvUpItem;
  private ten: LvUpItem;
  /**
   * Starts with card 0, so the first filling of a cell with a real card is not taken for a rise.
   */
  private shown = { cardID: 0, level: 0, power: 0 };

  override Init(cell: Sprite) {
    super.Init(cell);
    this.head = new CardUI(cell.findChild('CardUI'));
    this.one = new LvUpItem(cell.findChild('BtnLvUp1'), 1);
    this.ten = new LvUpItem(cell.findChild('BtnLvUp10'), 10);
  }

  override SetData([cardID]: EmployeeRow) {
    const row = cards().GetCardConfig(cardID);
    // A card without info is shown with level 0 and stage 0.
    const { level = 0, stage = 0 } = cards().GetCardInfo(cardID) ?? {};
    const power = Math.floor(orders().GetCardExecPowerById(cardID));
    const post = company().GetCardPostData(cardID);
    this.ChangeToCardUI(true);
    this.head.SetToCard(cardID, row);
    this.part('TxtName').text = row?.name ?? '';
    this.part('TxtCap').text = power;
    this.part('TxtJobLv').text = `Lv.${level}`;
    this.part('TxtStage').text = `+${stage}`;
    this.part('TxtJob').text = post?.Cfg.name ?? '';
    // Without a post the label and its background both vanish, so no empty plate remains.
    this.part('TxtJob').visible = this.part('ImgPostBg').visible = !!post;
    this.one.offer(cardID);
    this.ten.offer(cardID);
    this.ShowBtnLv10(hasTenLevels());
    // Only the same card at a higher level counts. If power goes from 120 to 135 with the level,
    // +15 rises; a cell that now shows someone else stays still.
    if (cardID === this.shown.cardID && level > this.shown.level) this.celebrate(power - this.shown.power);
    // Comes after the comparison, which needs the old values.
    this.shown = { cardID, level, power };
  }

  override Clean() {
    this.head.Clean();
  }

  ChangeToCardUI(isCard: boolean) {
    this.part('ImgBg').visible = this.part('ImgBg2').visible = isCard;
  }

  UpdateCardRedPoint() {
    return this.head.CheckRedPoint();
  }

  ShowBtnLv10(isShow: boolean) {
    this.ten.Show(isShow);
  }

  /**
   * Typed as a label for the sake of the texts, but also used for pictures, of which only the
   * common properties of a sprite are touched.
   */
  private part(name: string): Label {
    return this.RootNode.findChild(name);
  }

  /** Light runs over the row, head and level jump, and the power that she has gained rises from her number. */
  private celebrate(gain: number) {
    const light = Animator.showEffect('Order/Screen', 'level_up', false, null, false);
    // The effect plays once and destroys itself at the end, so repeated rises leave nothing behind
    // in the row.
    light.on('complete', light, light.destroy);
    // Inserted at the index of the head, so the light lies under the head and over whatever was
    // below it.
    this.RootNode.addChildAt(light, this.RootNode.getChildIndex(this.head.RootNode));
    for (const name of ['CardUI', 'TxtJobLv']) {
      // Both start a quarter larger and spring back to their normal size.
      const node = set(this.part(name), { scaleX: 1.25, scaleY: 1.25 });
      Tween.to(node, { scaleX: 1, scaleY: 1 }, 400, { ease: 'backOut' });
    }
    const { y } = this.part('TxtCap');
    // Power that stayed the same or fell gives an empty text, so no zero or minus is shown.
    const gained = set(this.part('TxtGain'), { text: gain > 0 ? `+${gain}` : '', y: y + 14, alpha: 1 });
    // Starts 14 below the power number and ends 4 above it: with the number at 100, from 114 to
    // 96.
    Tween.to(gained, { y: y - 4 }, 400, { ease: 'backOut', replace: true });
    // The fade begins after the rise is over, at 700 milliseconds, and is done at 1000.
    Tween.to(gained, { alpha: 0 }, 300, { delay: 700 });
    sounds().PlaySound(EnumSoundType.PropTrainCard);
  }
}
