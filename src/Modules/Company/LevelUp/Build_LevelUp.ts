import { clamp, getInstance } from '../../../Common';
import { set, Tween } from '../../../engine';
import * as ui from '../../../ui';
import { Animator } from '../../Animation/Animator';
import { chat } from '../../Chat/ChatManager';
import { EnumSoundType } from '../../Common/enums';
import { Global } from '../../Common/Global';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import { rowsOf } from '../../Config/rowsOf';
import type { Award } from '../../Config/Tables';
import { GuideState } from '../../Guide/enums';
import { guide } from '../../Guide/GuideManager';
import { GuideModel } from '../../Guide/GuideModel';
import { CommonItem } from '../../Package/View/CommonItem';
import { levelUpSeen } from '../../Player/View/levelUpSeen';
import { ProductLoop } from '../../Products/ProductLoop';
import { sounds } from '../../Sound/SoundManager';
import { Tips } from '../../TipAlert/Tips';
import { companyLevel } from './CompanyLevelUpManager';
import { CompanyLevelUpModel } from './CompanyLevelUpModel';
import { EnumCompanyType } from './EnumCompanyType';

const namedTrigger = 1002;
const awardStep = 150;

/** The higher the house, the smaller it shows. */
function zoomFor(storeys: number) {
  const scale = 1.4 * 0.865 ** (storeys - 1);
  return { scaleX: scale, scaleY: scale };
}

/** The company's new level, or its founding, at which it gets its name. */
export class Build_LevelUp extends ui.Player.Build_LevelUpUI {
  private static _view: Build_LevelUp | null = null;

  createName = false;
  private ani: Animator | null = null;

  static closeHd() {
    const view = Build_LevelUp._view;
    if (!view) return;
    guide().onSpecial(namedTrigger);
    view.close();
  }

  override onInit() {
    this.btnOk.on('click', this, this.ok);
    this.randomBtn.on('click', this, this.random);
    GameStringUtil.initHtml(this.html);
    Build_LevelUp._view = this;
  }

  override onShow() {
    const company = companyLevel();
    const level = company.GetDepartData(EnumCompanyType.Company)?.BuildingLevel ?? 1;
    const row = company.GetDepartLevelData(EnumCompanyType.Company, level);
    this.createName = guide().getState(GuideState.buildCompany) == null && getInstance(ProductLoop).isStart();
    this.title.text = this.createName ? '公司成立' : `等级提升至${level}`;
    this.t2.text = this.createName ? '公司起名' : '奖励';
    this.box.visible = !this.createName;
    this.naming.visible = this.ceremony.visible = this.createName;
    if (this.createName) this.found();
    this.html.innerHTML = row?.des ?? '';
    this.showAwards(row?.award ?? []);
    this.raiseHouse(level);
    this.celebrate();
  }

  override onDispose() {
    Build_LevelUp._view = null;
    this.ani?.onDispose();
    levelUpSeen();
  }

  ok() {
    const name = this.inputName.text;
    if (!this.createName) this.close();
    else if (chat().ReplaceShieldWord(name) !== name) Tips.ShowTip('名字不可用：包含非法字符');
    else {
      getInstance(CompanyLevelUpModel).m_pd_comp_set_name_tos(name);
      // No reply will come to close it.
      Build_LevelUp.closeHd();
    }
  }

  random() {
    const names = rowsOf('CompanyName');
    if (names.length) this.inputName.text = names[Math.floor(names.length * Math.random())].name;
  }

  private found() {
    getInstance(GuideModel).store(GuideState.buildCompany, 1);
    this.inputName.text = `${Global.role_name}的公司`;
    this.opening.play(0, false);
  }

  private showAwards(awards: Award[]) {
    this.box.removeChildren();
    awards.forEach((award, i) => {
      this.box.addChild(set(new CommonItem(), { x: awardStep * i })).setDataByArray(award);
    });
    this.box.x = (this.width - awardStep * (awards.length - 1) - CommonItem.width) / 2;
  }

  /** A storey for each level; the newest springs up from the one below. */
  private raiseHouse(level: number) {
    const storeys = this.house.children;
    const count = clamp(level, 1, storeys.length);
    storeys.forEach((storey, i) => {
      storey.visible = i < count;
    });
    storeys[count - 1].scaleY = 0;
    Tween.to(storeys[count - 1], { scaleY: 1 }, 600, { ease: 'backOut', delay: 300 });
    Tween.to(set(this.house, zoomFor(count - 1)), zoomFor(count), 900, { ease: 'sineInOut' });
  }

  private celebrate() {
    if (this.ani) this.ani.play(0, false);
    else this.ani = this.effectCon.addChild(Animator.showEffect('LevelUp', 'gssj_jssj', false, null, false));
    this.arrive.play(0, false);
    this.turning.play(0, true);
    sounds().PlaySound(EnumSoundType.StageWin);
  }
}
