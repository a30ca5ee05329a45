/*
 * Shows the car's level, its progress, what the next level adds and the skills that levels unlock,
 * and spends goods on the upgrade. The constructor builds what stays the same, such as the supply
 * slots and listeners; setData reads the rest from the garage and must run after each change. The
 * button sends a request and alters nothing on the page itself.
 */
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { views } from '../../../Core/View/UIManager';
import type { Box, Label, List, Sprite } from '../../../engine';
import { BaseItemRender, scriptOf } from '../../../Manager/BaseItemRender';
import { ProgressCom } from '../../Common/bars/ProgressCom';
import { numberedChildren } from '../../Common/nodes/numberedChildren';
import { config } from '../../Config/ConfigManager';
import { heldOf } from '../../Package/heldOf';
import { bag } from '../../Package/PackageManager';
import { CommonItem } from '../../Package/View/CommonItem';
import { Tips } from '../../TipAlert/Tips';
import { garage } from '../NewLuxuryCarManager';
import { PopViewCarSkill } from './PopViewCarSkill';
import { model, showSkillLock, showTotals } from './pieces';

/** The tab on which the car gains levels. */
export class NewPageCarUpgrade {
  private readonly skillList: List<number[], Box>;
  private readonly box: Sprite;
  private readonly button: Sprite;
  private readonly bar: ProgressCom;
  private readonly supplies: { goods: number; node: Sprite; item: CommonItem }[];

  constructor(private readonly page: Sprite) {
    this.skillList = page.findChild('skillList');
    this.box = page.findChild('box_upgrade');
    this.button = this.box.findChild('btn_upgrade');
    this.bar = new ProgressCom(this.box.findChild('img_expPb'), 520, 24);
    // upgradeGoods holds at most three goods, and they go to itemNode1 to itemNode3 in that order,
    // so the page needs a node for each.
    this.supplies = garage().upgradeGoods.map((goods, i) => {
      const node: Sprite = this.box.findChild(`itemNode${i + 1}`);
      const item = node.addChild(new CommonItem());
      item.setDataByTypeId(goods);
      return { goods, node, item };
    });
    this.button.on('click', this, this.onUpgradeBtnClick);
    BaseItemRender.setListHandler(this.skillList, (cell, [level, skill]) => {
      scriptOf(cell, () => new NewLuxuryCarSkillItem(cell)).setData(skill, level, garage().carLv);
    });
  }

  setData() {
    this.skillList.array = garage().getcarSkills();
    showTotals(this.page);
    this.showGains();
    this.showLevel();
    this.refreshRedPoint();
  }

  refreshRedPoint() {
    const canRise = garage().checkCarCanUpgrade();
    this.button.findChild('redPoint').visible = canRise;
    // Grey but not disabled: a click without goods should still reach onUpgradeBtnClick, which
    // tells the player what is lacking.
    this.button.gray = !canRise;
  }

  onUpgradeBtnClick() {
    // Item 0 leaves the choice of goods to the server, so it is enough here that one slot has
    // something in it.
    if (this.supplies.some(({ goods }) => heldOf(goods) > 0)) return model().upgradeCarTos(0, 0, 0);
    bag().judgeItemEnoughOne(garage().itemArr.map(([goods]) => goods));
    Tips.ShowTip('豪车升级所需道具不足！');
  }

  private showGains() {
    const [now, next] = [garage().getCarGrade(), garage().nextGrade];
    for (const [i, arrow] of numberedChildren(this.page, 'upImg').entries()) {
      // Attributes are matched by their place in the two rows, so both levels must list them in
      // the same order. [1, 200] followed by [1, 260] shows 60. At the top there is no next row,
      // so the arrow is hidden and the text blank.
      const [from, to] = [now?.attr[i], next?.attr[i]];
      arrow.visible = !!(from && to);
      this.page.findChild<Label>(`effectAddValue${i + 1}`).text = from && to ? to[1] - from[1] : ' ';
    }
  }

  private showLevel() {
    const { carLv, carExp } = garage();
    const need = garage().getCarGrade()?.exp ?? 0;
    // The top level has an exp of 0, so it is treated apart, which also keeps the bar from
    // dividing by zero. Below it, 30 of 120 fills a quarter.
    const isTop = need === 0;
    this.box.findChild<Label>('txt_curLevel').text = `Lv.${carLv}`;
    this.box.findChild<Label>('txt_exp').text = isTop ? 'Max' : `${carExp}/${need}`;
    this.bar.fillTo(isTop ? 1 : carExp / need);
    this.box.findChild('maxImg').visible = isTop;
    this.button.visible = !isTop;
    for (const { goods, node, item } of this.supplies) {
      node.visible = !isTop;
      item.SetNumTxt(String(heldOf(goods)));
    }
  }
}

/**
 * Drives one cell of the skill list. It remembers which skill it shows, so that a refresh with the
 * same skill does not load the icon again, while the lock is redrawn each time because the car's
 * level may have changed.
 */
export class NewLuxuryCarSkillItem {
  private skillId = 0;
  private lockLevel = 0;

  constructor(private readonly cell: Box) {
    // The skill and its level are read at the click, so one listener serves whatever the cell
    // shows by then.
    cell.on('click', this, () => views().popView(PopViewCarSkill, [this.getCurSkillId(), this.lockLevel]));
  }

  setData(skillId: number, lockLevel: number, carLevel: number) {
    if (skillId !== this.skillId) this.showSkill(skillId);
    this.lockLevel = lockLevel;
    showSkillLock(this.cell, lockLevel, carLevel);
  }

  getCurSkillId() {
    return this.skillId;
  }

  private showSkill(id: number) {
    this.skillId = id;
    const skill = config().GetConfigByIdAync('card_skill', id);
    this.cell.findChild<Label>('txt_name').text = skill?.name ?? '';
    if (skill) loadPicture(this.cell.findChild('img_skillIcon'), skill.skillIcon);
  }
}
