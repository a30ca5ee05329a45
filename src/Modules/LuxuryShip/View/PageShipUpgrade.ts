/*
 * Shows one yacht in one of three states: locked, owned with levels to gain, or owned at full
 * level. setData picks between the upgrade box, filled by showLevel, and the getway box, filled by
 * showGetway for the other two states. The skill cells above take their veil from the yacht's own
 * level. Buttons check the goods and hand a request to model(), and the tab changes only with the
 * next setData.
 */
import { StringUtil } from '../../../Common';
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { views } from '../../../Core/View/UIManager';
import type { Box, Button, Label, List, RichText, Sprite } from '../../../engine';
import { BaseItemRender, scriptOf } from '../../../Manager/BaseItemRender';
import { ProgressCom } from '../../Common/bars/ProgressCom';
import { config } from '../../Config/ConfigManager';
import { PopViewCarSkill } from '../../LuxuryCar/View/PopViewCarSkill';
import { showSkillLock } from '../../LuxuryCar/View/pieces';
import { heldOf } from '../../Package/heldOf';
import { CommonItem } from '../../Package/View/CommonItem';
import { Tips } from '../../TipAlert/Tips';
import type { LuxuryShipData, ShipRecord } from '../LuxuryShipData';
import { LuxuryShipManager, marina } from '../LuxuryShipManager';
import { model, showAttributes } from './pieces';

/** The tab on which a yacht is activated, and then gains levels. */
export class PageShipUpgrade {
  curShip: LuxuryShipData | null = null;
  private readonly skillList: List<number[], Box>;
  private readonly upgradeBox: Sprite;
  private readonly upgradeButton: Button;
  private readonly getwayBox: Sprite;
  private readonly activeButton: Button;
  private readonly bar: ProgressCom;
  private readonly ticket: CommonItem;
  private readonly supplies: { goods: number; item: CommonItem }[];

  constructor(private readonly page: Sprite) {
    this.skillList = page.findChild('skillList');
    this.upgradeBox = page.findChild('box_upgrade');
    this.upgradeButton = this.upgradeBox.findChild('btn_upgrade');
    this.getwayBox = page.findChild('box_getway');
    this.activeButton = this.getwayBox.findChild('btn_active');
    this.bar = new ProgressCom(this.upgradeBox.findChild('img_expPb'), 505, 24);
    this.ticket = this.getwayBox.findChild<Sprite>('itemNode3').addChild(new CommonItem());
    // The goods are fixed, so their icons are set once here; showLevel later refreshes only the
    // counts.
    this.supplies = LuxuryShipManager.upgradeGoods.map((goods, i) => {
      const item = this.upgradeBox.findChild<Sprite>(`itemNode${i + 1}`).addChild(new CommonItem());
      item.setDataByTypeId(goods);
      return { goods, item };
    });
    this.upgradeButton.on('click', this, this.onUpgradeBtnClick);
    this.activeButton.on('click', this, this.onActiveBtnClick);
    BaseItemRender.setListHandler(this.skillList, (cell, [level, skill]) => {
      // The item adds a click listener to its cell when constructed, so a new one at every redraw
      // would make one tap count several times.
      const item = scriptOf(cell, () => new LuxuryShipSkillItem(cell, tapped => this.onSkillItemClick(tapped)));
      // A locked yacht passes 0 here. Its level getter would say 1 and lift the veil from a skill
      // that needs level 1.
      item.setData(skill, level, this.curShip?.pShip?.level ?? 0);
    });
  }

  setData(ship: LuxuryShipData) {
    // Comes before the list is filled, because the cell handler reads the yacht's level from this
    // field.
    this.curShip = ship;
    this.skillList.array = ship.shipCfg.skills;
    showAttributes(this.page, ship);
    // The exp needed to leave the present level; missing or 0 means there is no further level.
    const need = ship.shipGradeCfg?.exp;
    this.upgradeBox.visible = !ship.isLock && !!need;
    // Exactly one of the two boxes shows.
    this.getwayBox.visible = !this.upgradeBox.visible;
    if (ship.pShip && need) this.showLevel(ship.pShip, need);
    else this.showGetway(ship);
    this.refreshRedPoint();
  }

  refreshRedPoint() {
    if (!this.curShip) return;
    // The button is on view only for a locked yacht, and for that the check comes down to the list
    // having arrived and the item being held.
    this.activeButton.findChild('redPoint').visible = marina().checkShipRedPoint(this.curShip.id);
    this.upgradeButton.findChild('redPoint').visible = marina().checkShipCanUpgrade(this.curShip.id);
  }

  onUpgradeBtnClick() {
    if (this.curShip && marina().holdsUpgradeGoods()) model().upgradeShipTos(this.curShip.id, 0, 0);
    else Tips.ShowTip('游艇升级所需道具不足！');
  }

  onActiveBtnClick() {
    if (this.curShip && marina().checkShipCanActive(this.curShip.id)) model().activeShipTos(this.curShip.id);
  }

  onSkillItemClick(item: LuxuryShipSkillItem) {
    // Only the id is passed, so the popup shows no unlock condition; it would compare the level
    // with that of the car, not of the yacht.
    views().popView(PopViewCarSkill, [item.getCurSkillId()]);
  }

  private showLevel({ level, exp }: ShipRecord, need: number) {
    this.upgradeBox.findChild<Label>('txt_curLevel').text = `Lv.${level}`;
    this.upgradeBox.findChild<Label>('txt_nextLevel').text = `Lv.${level + 1}`;
    this.upgradeBox.findChild<Label>('txt_exp').text = `${exp}/${need}`;
    // With 30 of 120 exp the bar stands at 0.25. The caller has ruled out a need of 0, so this
    // does not divide by zero.
    this.bar.SetValue(exp / need);
    for (const { goods, item } of this.supplies) item.SetNumTxt(String(heldOf(goods)));
    this.upgradeButton.disabled = !marina().holdsUpgradeGoods();
  }

  private showGetway({ id, isLock, shipCfg }: LuxuryShipData) {
    // An owned yacht gets here only at full level, so the ticket and the way to get one are of no
    // more use to it.
    this.ticket.visible = isLock;
    if (isLock) this.ticket.setDataByTypeId(shipCfg.itemId);
    this.getwayBox.findChild('img_top').visible = !isLock;
    // The button shows once the item is held, even before the list has arrived; until then it is
    // gray.
    this.activeButton.visible = isLock && marina().checkShipCanActive(id);
    this.activeButton.gray = !marina().isOpen;
    const words = this.getwayBox.findChild<Label>('txt_getway');
    // The words take the button's place, so a locked yacht shows how to get it only while its item
    // is missing.
    words.visible = !this.activeButton.visible;
    words.text = isLock ? shipCfg.getway : '游艇等级已满';
  }
}

/**
 * Ties one cell of the skill list to a skill, and passes itself to the click callback so that the
 * page can ask which skill was tapped.
 */
export class LuxuryShipSkillItem {
  private skillId = 0;

  constructor(
    private readonly cell: Box,
    onClick: (item: LuxuryShipSkillItem) => void,
  ) {
    cell.on('click', this, () => onClick(this));
  }

  setData(skillId: number, lockLevel: number, shipLevel: number) {
    // Text and icon are drawn again only for another skill, while the veil below follows the level
    // at each call. The id starts at 0, so a skill with id 0 would not be drawn.
    if (skillId !== this.skillId) this.showSkill(skillId);
    showSkillLock(this.cell, lockLevel, shipLevel);
  }

  getCurSkillId() {
    return this.skillId;
  }

  private showSkill(id: number) {
    this.skillId = id;
    const skill = config().GetConfigByIdAync('card_skill', id);
    this.cell.findChild<RichText>('txt_desc').innerHTML = StringUtil.Str2ColorCode(skill?.des ?? '');
    // Set both ways because a cell can be given another skill: without a table row the former icon
    // would stay, and with one it has to come back.
    this.cell.findChild('img_skillIcon').visible = !!skill;
    if (skill) loadPicture(this.cell.findChild('img_skillIcon'), skill.skillIcon);
  }
}
