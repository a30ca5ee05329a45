/*
 * Lets the player browse the skins, activate them, raise their stars and choose the one to drive.
 * The carousel and the strip share one array, so an index means the same skin in both. A choice is
 * made by setting the carousel's index; its callback then sets curIndex, scrolls the strip and
 * redraws everything through updateView. Buttons only send requests, and the view changes when the
 * Star or the package event arrives.
 */
import { bus } from '../../../Common';
import type { Box, Label, List } from '../../../engine';
import { BaseItemRender, scriptOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { EnumSoundType } from '../../Common/enums';
import type { ScaleList } from '../../Common/lists/ScaleList';
import { StripSlider } from '../../Common/lists/StripSlider';
import { describeEffect } from '../../Common/texts/describeEffect';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import { heldOf } from '../../Package/heldOf';
import { CommonItem } from '../../Package/View/CommonItem';
import { sounds } from '../../Sound/SoundManager';
import { Tips } from '../../TipAlert/Tips';
import { type StarList, showStarNum } from '../../WebCastPrimp/View/pieces';
import type { CarSkinData } from '../CarData';
import { garage } from '../NewLuxuryCarManager';
import { LuxuryCarSkinImgItem } from './carouselCells';
import { LuxuryCarItem } from './LuxuryCarItem';
import { model, showArrows } from './pieces';

const cellWidth = 121;
/** Where the present stars stand when there are no next ones beside them. */
const middleX = 196;

/** What the next step costs, and what the player has of the skin's pieces; null at the top. */
function costOf({ isLock, carSkinCfg: { piece }, nextStarCfg }: CarSkinData) {
  // A locked skin costs its pieces, an unlocked one the price of its next star.
  const price = isLock ? piece[0] : nextStarCfg?.reqItem[0];
  if (!price || !piece[0]) return null;
  // The goods come from piece in both cases, so a star has to be paid in the same pieces as the
  // activation. With 15 held and a next star at 20, the result is held 15, need 20.
  const [[, goods]] = piece;
  return { goods, held: heldOf(goods), need: price[2] };
}

/** The skins, large on the turntable and small in a strip; each follows the other. */
export class PanelLuxuryCarSkin extends ui.LuxuryCar.Panel_LuxuryCarSkinUI {
  /**
   * As declare creates no fields, these lines only give the nodes of the base class narrower
   * types.
   */
  declare skinList: ScaleList<CarSkinData, Box>;
  declare carList: List<CarSkinData, Box>;
  declare topStarList: StarList;
  declare curStarList: StarList;
  declare nextStarList: StarList;
  curIndex = 0;
  private isInit = false;
  private readonly skins = garage().skins;
  private readonly commonItem = this.itemNode.addChild(new CommonItem());
  private readonly strip = new StripSlider(this.carList, cellWidth);

  get curSkin(): CarSkinData | undefined {
    return this.skins[this.curIndex];
  }

  override onInit() {
    this.isInit = true;
    this.initList();
    this.btn_close.on('click', this, this.close, [true]);
    this.btn_last.on('click', this, this.step, [-1]);
    this.btn_next.on('click', this, this.step, [1]);
    this.little_btn_last.on('click', this, this.stepAtRest, [-1]);
    this.little_btn_next.on('click', this, this.stepAtRest, [1]);
    this.btn_activate.on('click', this, this.onActivateClick);
    this.btn_upgrade.on('click', this, this.onUpgradeClick);
    this.fightBtn.on('click', this, this.onEvolutionClick);
    bus().on(CommonEnum.EventKey_LuxuryCarStar, this, this.onStar);
    bus().on(CommonEnum.EventKey_PackageItem, this, this.updateView);
  }

  override onShow() {
    const newest = garage().getLastCarSkin();
    // Only the first showing jumps to the last unlocked skin; later ones keep the player's choice.
    // If none is unlocked, the index stays at 0.
    if (this.isInit && newest) this.skinList.selectIndex = this.skins.indexOf(newest);
    this.isInit = false;
    this.updateView();
  }

  private initList() {
    BaseItemRender.setListHandler(this.skinList, LuxuryCarSkinImgItem);
    BaseItemRender.setListHandler(this.carList, (cell, skin, index) => {
      const item = scriptOf(cell, () => new LuxuryCarItem(cell, tapped => this.onItemClick(tapped)));
      // The cell compares with curIndex as it is drawn, so a new choice shows in the strip only
      // after a refresh, which updateView does.
      item.setData(skin, index === this.curIndex, index);
    });
    this.skinList.onSelectIndexChange = index => this.onImgSelectIndexChange(index);
    this.skinList.array = this.carList.array = this.skins;
  }

  // The choice. Whoever makes it tells the carousel, and the carousel tells the rest.

  private onImgSelectIndexChange(index: number) {
    // Set before the rest, because updateView and the cells that it redraws read curIndex.
    this.curIndex = index;
    this.strip.reveal(index);
    this.updateView();
  }

  private step(by: number) {
    // Past either end there is no skin, and the step is ignored.
    if (this.skins[this.curIndex + by]) this.skinList.selectIndex = this.curIndex + by;
  }

  private stepAtRest(by: number) {
    // The small arrows wait for the strip to come to rest, so quick taps do not pile up while it
    // slides.
    if (!this.strip.running) this.step(by);
  }

  private onItemClick(index: number) {
    // Halts a slide still under way, as the choice below makes the strip reveal another place.
    this.strip.stop();
    this.skinList.selectIndex = index;
  }

  // What can be done with the chosen one

  private onActivateClick() {
    if (this.curSkin) model().activeCarTos(this.curSkin.id);
  }

  private onUpgradeClick() {
    const skin = this.curSkin;
    // The cost is worked out at the click, from the goods held by then. At the top star it is
    // null, and the click ends in the tip.
    const cost = skin && costOf(skin);
    if (cost && cost.held >= cost.need) model().starCarTos(skin.id);
    else Tips.ShowTip('豪车升星所需道具不足！');
  }

  private onEvolutionClick() {
    if (this.curSkin) model().carShowTos(this.curSkin.id);
  }

  private onStar(raised?: number) {
    this.updateView();
    // The event also comes without an id, when another look is put on, and for skins other than
    // the one chosen. If skin 12 was raised while 15 is on view, the panel is redrawn but nothing
    // shines.
    if (raised !== this.curSkin?.id || !this.IsActive()) return;
    this.shining.play(0, false);
    sounds().PlaySound(EnumSoundType.StarPromote);
  }

  // What is shown of it

  private updateView() {
    this.carList.refresh();
    if (this.curSkin) this.setData(this.curSkin);
    this.refreshRedPoint();
    const back = [this.btn_last, this.little_btn_last];
    showArrows(this.curIndex, this.skins.length, back, [this.btn_next, this.little_btn_next]);
  }

  private setData(skin: CarSkinData) {
    const { id, isLock, carSkinCfg, carSkin, carStarCfg } = skin;
    this.txt_curCarName.text = carSkinCfg.name;
    this.getwayTxt.text = carSkinCfg.getway;
    // An unlocked skin has its charm from the server, and even a 0 is kept. For a locked one it is
    // worked out from the first three effects of its row for star 0.
    this.txt_curCharm.text = carSkin?.charm ?? GameStringUtil.getAttributePower(carStarCfg?.effect.slice(0, 3) ?? []);
    this.attrNameTxt.text = isLock ? '基础属性' : '外观属性';
    this.lockImg.visible = isLock;
    this.fightImg.visible = !isLock && id === garage().showSkinId;
    this.fightBtn.visible = !isLock && id !== garage().showSkinId;
    this.showStars(skin);
    this.showAttributes(skin);
    this.showCost(skin);
  }

  private showStars({ isLock, star, nextStarCfg }: CarSkinData) {
    this.topStarList.visible = this.titleBox.visible = !isLock;
    // nextStarCfg is null both for a locked skin and at the top star, so isLock is needed to tell
    // them apart. At star 2 with a third to come, 2 and 3 stand side by side with arrows; at the
    // top the present stars move to the middle and the max mark appears; a locked skin has neither
    // arrows nor mark.
    this.arrowsImg.visible = this.nextStarList.visible = !!nextStarCfg;
    this.maxImg.visible = !isLock && !nextStarCfg;
    this.curStarList.x = nextStarCfg ? 0 : middleX;
    showStarNum(this.topStarList, star);
    showStarNum(this.curStarList, star);
    showStarNum(this.nextStarList, star + 1);
  }

  private showAttributes({ carStarCfg, nextStarCfg }: CarSkinData) {
    for (const i of [0, 1, 2]) {
      // Effects are matched by their place in the rows of the two stars. [1, 300] followed by [1,
      // 360] shows the value of 300 and an addition of 60, both worded by describeEffect. Without
      // a next star the addition is empty, and a missing effect leaves its line blank.
      const [now, next] = [carStarCfg?.effect[i], nextStarCfg?.effect[i]];
      const [name, value] = now ? describeEffect(now[0], now[1]) : ['', ''];
      const label = (stem: string) => this.attrBox.findChild<Label>(`${stem}${i + 1}`);
      label('effectName').text = name;
      label('effectValue').text = `  ${value}`;
      label('effectAddValue').text = now && next ? `+${describeEffect(next[0], next[1] - now[1])[1]}` : '';
    }
  }

  private showCost(skin: CarSkinData) {
    const cost = costOf(skin);
    this.box_upgrade.visible = !!cost;
    // Nothing more can be bought, and the box with the price is already hidden, so its contents
    // may stay as they were.
    if (!cost) return;
    this.commonItem.setDataByTypeId(cost.goods);
    this.commonItem.SetNumTxt(`${cost.held}/${cost.need}`);
    this.btn_activate.visible = skin.isLock;
    this.btn_upgrade.visible = !skin.isLock;
    for (const button of [this.btn_activate, this.btn_upgrade]) {
      // Both buttons get the same state, though only one is visible; the red point marks the one
      // that can be pressed.
      button.disabled = cost.held < cost.need;
      button.findChild('img_redPoint').visible = !button.disabled;
    }
  }

  private refreshRedPoint() {
    // The chosen skin itself is left out of both sides. At index 2 of 5, the point for going back
    // looks at skins 0 and 1, the one for going on at 3 and 4.
    const calls = ({ id }: CarSkinData) => garage().checkSkinStar(id);
    this.lastRedPoint.visible = this.skins.slice(0, this.curIndex).some(calls);
    this.nextRedPoint.visible = this.skins.slice(this.curIndex + 1).some(calls);
  }
}
