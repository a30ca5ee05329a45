import { bus } from '../../../Common';
import { ViewUtil } from '../../../Common/Utils/ViewUtil';
import { type Box, type List, set } from '../../../engine';
import { BaseItemRender, scriptOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { FightScoreSlider } from '../../CardFight/CommonUse/FightScoreSlider';
import { GroupIconView } from '../../CardFight/CommonUse/GroupIconView';
import { CommonEnum } from '../../Common/CommonEnum';
import { commonValue } from '../../Config/commonValue';
import { heldOf } from '../../Package/heldOf';
import { CommonItem } from '../../Package/View/CommonItem';
import { sounds } from '../../Sound/SoundManager';
import { Tips } from '../../TipAlert/Tips';
import { TopBarType } from '../../UIUpPanel/TopBarType';
import { upperPanel } from '../../UIUpPanel/UIUpperPanelManager';
import { attributeAt } from '../attributeAt';
import { ConAndSoulManager, mates } from '../ConAndSoulManager';
import { EnumViewStepType } from '../enums';
import { opensAtText, rowOf, unlockLevel } from '../lookups';
import { SkillShowInfo } from '../SoulMate/SkillShowInfo';
import type { SoulMateData } from '../SoulMate/SoulMateData';
import { DateView } from './DateView';
import { giftGoods, type RoleButton, roleButtons } from './roleButtons';
import { SkillsGroupItem } from './SkillsGroupItem';
import { SoulMateFigure } from './SoulMateFigure';
import { StarView } from './StarView';
import { type AttributeTexts, attributeTexts, showFigure, showPicture, showStars } from './showing';

/** The row of `Common` that says whether locked skills show. */
const lockedSkillsRow = 50;
/** Seconds for which her words show. */
const wordTime = 2.5;

/** The page of one soul mate. */
export class SoulMateRoleView extends ui.ConAndSoulMate.SoulMateViewUI {
  /** Whom the page and its pop-ups are about. It is set before the page opens. */
  static smID: number;
  static isLockSkillShow = false;

  static get mate() {
    return mates().GetSoulMateData(SoulMateRoleView.smID);
  }

  declare effectList: List<AttributeTexts, ui.ConAndSoulMate.SoulMateViewUI.effectList>;
  declare maxEffectList: List<AttributeTexts, ui.ConAndSoulMate.SoulMateViewUI.maxEffectList>;
  declare costList: List<number, Box>;

  private readonly date = new DateView(this.dateNode);
  private readonly stars = new StarView(this.StarNode);
  private readonly skills = new GroupIconView(this.skillNode, SkillsGroupItem);
  private readonly favourBar = new FightScoreSlider(this.sliderExp, 'ProgressFront', 288, 20);
  private readonly figure = new SoulMateFigure(this.SmRoleSk);

  override onInit() {
    SoulMateRoleView.isLockSkillShow = Number(commonValue(lockedSkillsRow)) >= 1;
    this.stars.SetParam(1, 1);
    this.skills.IconItemPrefab = ViewUtil.GetCompByName(SoulMateRoleView, 'SkillFabItem');
    this.wireLists();
    this.wireTabs();
    for (const button of roleButtons) this[button.node].on('click', this, () => this.onButton(button));
    this.SmRoleSk.on('click', this, this.onTouch);
    this.BtnClose.on('click', this, () => mates().ChangeToUI(EnumViewStepType.ListView));
    this.listen();
    const screen = mates().conAndSoulUI;
    if (screen) screen.ChildView = this;
  }

  override onShow() {
    // It may have finished loading in a screen that is closed.
    if (!this.IsActive()) return;
    this.ShowWord(false);
    this.UpdateView();
    this.living.play(0, true);
    const hud = upperPanel();
    hud.ShowBottomSystemBtnUI(false);
    hud.ShowUpSystemBtnsUI(false);
    hud.ShowUpMonneyUI(true, TopBarType.showBack);
  }

  override onHide() {
    this.living.stop();
    sounds().reviveMainMusic();
  }

  /** A page that is covered or closed waits for its next show: her music must not start elsewhere. */
  UpdateView() {
    const { mate } = SoulMateRoleView;
    if (!mate?.P_Beauty || !this.IsActive()) return;
    const { level, exp } = mate.P_Beauty;
    this.playMusic();
    this.textLevel.text = String(level);
    this.TextName.text = mate.Cfg.name;
    if (mate.CfgQuality) this.TextName.color = mate.CfgQuality.nameColor;
    this.TextCharm.text = String(mate.TotalCharm);
    showPicture(this.Bg, rowOf('SoulMate_Appearance', mate.AppearanceBg)?.path);
    showFigure(this.figure, mate);
    showStars(this.stars, mate);
    this.showSkills(mate);
    this.date.UpdateView();
    this.showFavour(mate, level, exp);
    this.showWhatWaits();
  }

  private playMusic() {
    const { mate } = SoulMateRoleView;
    if (mate && this.IsActive()) sounds().PlayMusic(mate.Cfg.bgm);
  }

  /** With a duration of 0 the word stays. While it shows, she answers no other touch. */
  ShowWord(isShow: boolean, text = '', clip?: string, seconds = wordTime) {
    this.timer.stop(this, this.hideWord);
    this.WordNode.visible = isShow;
    this.SmRoleSk.mouseEnabled = !isShow;
    if (!isShow) return this.figure.act();
    this.TextWord.text = text;
    this.speaking.play(0, false);
    if (clip) this.figure.act(clip);
    if (seconds > 0) this.timer.after(seconds * 1000, this, this.hideWord);
  }

  private wireLists() {
    BaseItemRender.setListHandler(this.effectList, (cell, { name, value, later }) => {
      cell.textName.text = cell.textName2.text = name;
      cell.textValue.text = value;
      cell.textNextValue.text = later;
    });
    BaseItemRender.setListHandler(this.maxEffectList, (cell, { name, value }) => {
      cell.textName.text = name;
      cell.textValue.text = value;
    });
    BaseItemRender.setListHandler(this.costList, showGift);
  }

  private wireTabs() {
    this.tabBar.selectHandler = selected => {
      for (const page of this.tabContentBox.children) page.visible = page.name === `tabContent${selected}`;
    };
    this.tabBar.selectedIndex = 0;
    this.btnOpenTabs.on('click', this, () => this.openTabs(true));
    this.btnCloseTabs.on('click', this, () => this.openTabs(false));
  }

  private listen() {
    bus().on(ConAndSoulManager.EventSMRoleUpdate, this, id => id === SoulMateRoleView.smID && this.UpdateView());
    bus().on(ConAndSoulManager.EventSMFashionUpgrade, this, this.UpdateView);
    bus().on(ConAndSoulManager.EventSMSpiritChange, this, () => this.date.UpdateRedPoint());
    bus().on(ConAndSoulManager.EventSMUnlockStory, this, this.showWhatWaits);
    bus().on(ConAndSoulManager.EventSMBuyPresent, this, this.showWhatWaits);
    bus().on(CommonEnum.EventKey_PackageItem, this, this.showWhatWaits);
    bus().on(CommonEnum.EventKey_Oprea_end, this, this.playMusic);
  }

  private openTabs(isOpen: boolean) {
    this.tabContentBox.visible = this.tabBar.visible = this.btnCloseTabs.visible = isOpen;
    this.btnOpenTabs.visible = !isOpen;
  }

  private showSkills({ WishDatas, CfgQuality }: SoulMateData) {
    this.skills.MaxCount = CfgQuality?.skillCount ?? 0;
    this.skills.SetIconDatas(WishDatas.map(({ Cfg, State }) => Cfg && new SkillShowInfo(Cfg.skillID, State)));
  }

  private showFavour({ IsMaxLevel, Cfg }: SoulMateData, level: number, exp: number) {
    const needed = mates().GetSmLevelData(level)?.exp ?? 0;
    this.favourBar.MaxNum = IsMaxLevel ? 100 : needed;
    this.favourBar.Num = IsMaxLevel ? 100 : exp;
    this.textExpSlider.text = IsMaxLevel ? '已满级' : `${exp}/${needed}`;
    this.maxLevelBox.visible = IsMaxLevel;
    this.canUpgradeBox.visible = !IsMaxLevel;
    (IsMaxLevel ? this.maxEffectList : this.effectList).array = Cfg.attr.map(([effect, base]) =>
      attributeTexts(effect, attributeAt(base, level), attributeAt(base, level + 1)),
    );
  }

  /** The red points, what her level hasn't opened yet, and the gifts in the bag. */
  private showWhatWaits() {
    const { mate } = SoulMateRoleView;
    if (!mate || !this.IsActive()) return;
    for (const { node, feature, hasRedPoint } of roleButtons) {
      this[node].gray = !mate.hasOpened(feature);
      this[node].findChild('ImagePointRed').visible = !!hasRedPoint?.(mate);
    }
    this.btnGift.gray ||= !mates().HasAvailabelGiftBySm(mate.id);
    this.costList.array = giftGoods();
  }

  private onButton({ feature, open }: RoleButton) {
    const { mate } = SoulMateRoleView;
    if (mate?.hasOpened(feature)) open(mate);
    else Tips.ShowTip(opensAtText(unlockLevel(feature)));
  }

  private onTouch() {
    const word = SoulMateRoleView.mate?.GetRandomWord();
    if (!word) return;
    const [, text, clip, soundType] = word;
    this.ShowWord(true, text, clip);
    sounds().PlaySound(soundType);
  }

  private hideWord() {
    this.ShowWord(false);
  }
}

function showGift(cell: Box, goods: number) {
  const item = scriptOf(cell, () => cell.addChild(set(new CommonItem(false, 0.72), { name: 'CommonItem' })));
  item.AddFromTip();
  item.setDataByTypeId(goods);
  item.SetNumTxt(String(heldOf(goods)), undefined, 32);
}
