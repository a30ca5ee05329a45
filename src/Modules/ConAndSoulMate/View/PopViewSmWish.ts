import { bus, getInstance } from '../../../Common';
import { views } from '../../../Core/View/UIManager';
import type { Box, List, RichText } from '../../../engine';
import { BaseItemRender, scriptOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import type { beauty_wish, Cost } from '../../Config/Tables';
import { heldOf } from '../../Package/heldOf';
import { CommonItem } from '../../Package/View/CommonItem';
import { Tips } from '../../TipAlert/Tips';
import { ConAndSoulManager } from '../ConAndSoulManager';
import { ConAndSoulModel } from '../ConAndSoulModel';
import { canPay, rowOf } from '../lookups';
import type { SoulMateData } from '../SoulMate/SoulMateData';
import { PopViewSmSkill } from './PopViewSmSkill';
import { SoulMateFigure } from './SoulMateFigure';
import { SoulMateRoleView } from './SoulMateRoleView';
import { showFigure, showPicture, solidStars } from './showing';

const mostStars = 5;
const cellWidth = 130;

const inBag = ([, goodsId]: Cost) => heldOf(goodsId);
const colourOf = (cost: Cost) => (canPay(cost) ? '#2de800' : '#ff0000');

/** The next wish of the soul mate whose page is open; after the last, her endless one. */
export class PopViewSmWish extends ui.ConAndSoulMate.PopViewSmWishUI {
  declare itemList: List<Cost, Box>;
  declare endlessWishItemList: List<Cost, Box>;
  private readonly figure = new SoulMateFigure(this.SmRoleSk);
  private readonly starsBefore = solidStars(this.StarNodeBefore, 'Common');
  private readonly starsAfter = solidStars(this.StarNodeAfter, 'Common');

  override onInit() {
    for (const list of [this.itemList, this.endlessWishItemList]) BaseItemRender.setListHandler(list, drawNeed);
    for (const node of [this.BtnClose, this.closeBox]) node.on('click', this, this.close, [true]);
    for (const button of [this.BtnFulfilWish, this.btnCompleteEndlessWish]) button.on('click', this, this.fulfil);
    bus().on(CommonEnum.EventKey_GetShareDAwards, this, this.UpdateView);
    bus().on(CommonEnum.EventKey_PackageItem, this, this.UpdateView);
    bus().on(ConAndSoulManager.EventSMWishUpdate, this, smID => smID === SoulMateRoleView.smID && this.UpdateView());
  }

  override onShow() {
    this.drifting.play(0, true);
    this.UpdateView();
  }

  private UpdateView() {
    const { mate } = SoulMateRoleView;
    const wish = mate && wishRowOf(mate);
    if (!wish) return this.close();
    const isEndless = mate.hasOpenEndlessWish();
    showFigure(this.figure, mate);
    this.TextWishName.text = wish.name;
    this.TextWord.text = wish.bubbleWord;
    this.WishBox.visible = !isEndless;
    this.endlessWishBox.visible = isEndless;
    if (isEndless) this.updateEndlessWishBox(mate, wish);
    else this.updateWishBox(mate, wish);
  }

  private updateWishBox({ Star }: SoulMateData, { items, skillID }: beauty_wish) {
    const [main] = items;
    showNeeds(this.itemList, items);
    this.showSkill(skillID);
    this.TextCurLevel.text = inBag(main);
    this.TextNeedLevel.text = `/${main[2]}`;
    for (const label of [this.TextCurLevel, this.TextNeedLevel]) {
      label.color = colourOf(main);
      label.stroke = canPay(main) ? 2 : 0;
    }
    this.WishBox.findChild('ImgRedPoint').visible = canPay(main);
    this.BtnFulfilWish.gray = !canPay(main);
    this.starsBefore.NowStarNum = Star;
    this.starsAfter.NowStarNum = Star < mostStars ? Star + 1 : Star;
  }

  private showSkill(skillId: number) {
    const skill = rowOf('card_skill', skillId);
    this.skillAward.visible = !!skill;
    if (!skill) return;
    showPicture(this.skillIcon, skill.skillIcon);
    this.skillName.text = skill.name;
    this.skillAward.on('click', this, this.onClickSkill, [skill.id]);
  }

  private updateEndlessWishBox(mate: SoulMateData, { items, attribute }: beauty_wish) {
    const [main] = items;
    const needs = items.map(([type, goodsId]): Cost => [type, goodsId, main[2]]);
    showNeeds(this.endlessWishItemList, needs);
    this.textCharm.text = GameStringUtil.getAttributePower(attribute);
    this.textEndlessWishCurLv.text = inBag(main);
    this.textEndlessWishCurLv.color = colourOf(main);
    this.textEndlessWishNeedLv.text = `/${main[2]}`;
    this.endlessWishBox.findChild('ImgRedPoint').visible = mate.hasEnoughItemsForEndlessWish();
    this.btnCompleteEndlessWish.gray = !mate.hasEnoughItemsForEndlessWish();
  }

  private onClickSkill(skillId: number) {
    views().popView(PopViewSmSkill, [SoulMateRoleView.smID, skillId]);
  }

  /** Only the first item is looked at; the server checks the others. */
  private fulfil() {
    const { mate } = SoulMateRoleView;
    if (!mate || !canPay(wishRowOf(mate)?.items[0])) return Tips.ShowTip('道具不足');
    const { nextWish } = mate;
    if (nextWish) getInstance(ConAndSoulModel).BeautyWishTos(mate.id, nextWish.wishIndex);
    else getInstance(ConAndSoulModel).BeautyEndlessWishTos(mate.id);
  }
}

const wishRowOf = ({ nextWish, Cfg }: SoulMateData) =>
  nextWish ? nextWish.Cfg : rowOf('beauty_wish', Cfg.endless_wish);

function showNeeds(list: List<Cost, Box>, needs: Cost[]) {
  list.width = cellWidth * needs.length;
  list.array = needs;
}

function drawNeed(cell: Box, need: Cost) {
  const [, goodsId, count] = need;
  const held = GameStringUtil.GetColorString(inBag(need), canPay(need) ? '#00ff00' : '#ff0000', 24);
  scriptOf(cell, () => cell.addChildAt(new CommonItem(), 0)).setDataByTypeId(goodsId);
  cell.findChild<RichText>('textNum').innerHTML = `${held}/${count}`;
}
