/*
 * Draws one floor of the ladder in a list cell and starts the fight from it. SetData decides
 * whether the floor is in reach; if so, it fills in the host, the awards and the way in, and
 * otherwise shows the shutter. During a wait, a timer on the cell redraws the button until the
 * time is up, so each new fill has to stop the timer of the club before. A tap is checked for
 * attempts, wait and strength before the manager starts the fight.
 */
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { type Box, type List, Rect } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import type * as ui from '../../../ui';
import { TimeUtil } from '../../Common/time/TimeUtil';
import { config } from '../../Config/ConfigManager';
import type { Award } from '../../Config/Tables';
import { growth } from '../../GrowSys/GrowSysManager';
import { itemIn } from '../../Package/View/itemIn';
import { Alert } from '../../TipAlert/Alert';
import { Tips } from '../../TipAlert/Tips';
import { Attempts } from '../enums';
import type { TalentFightInfo } from '../TalentFightInfo';
import { clubs } from '../TalentFightManager';

type Cell = ui.TalentFight.Panel_TalentFightUI.talentList & { awardList: List<Award, Box> };

const emptyFloor = 'res/Image/TalentFight/talent_bg_001.jpg';
const weakWarning = '当前人气较低，极大概率导致交友失败\n 建议提升实力后再前往交友\n是否仍要继续交友？';

function drawAward(cell: Box, award: Award) {
  itemIn(cell, 0.65).setDataByArray(award);
}

/** One floor: a club with its host, or a shutter. */
export class TalentFightItem extends BaseItemRender<Cell> {
  /**
   * The click handler is bound once for each cell while the clubs in it change, so it reads the
   * club from here.
   */
  private club: TalentFightInfo | null = null;

  constructor(cell: Cell) {
    super(cell);
    cell.room.clip = new Rect(0, 0, cell.room.width, cell.room.height);
    cell.awardList.hScrollBar.wheel = false;
    BaseItemRender.setListHandler(cell.awardList, drawAward);
    cell.btn_go.on('click', this, this.onGoClick);
    cell.checkBox.on('click', this, this.checkBoxClick);
  }

  SetData(club: TalentFightInfo | null) {
    const { img_bg, txt_name, name_bg, box_info, fightBox, box_lock, timer } = this.nodeItem;
    // In reach are the unlocked clubs and the very next one. With a maximum of 4, club 5 shows its
    // host and its condition, while 6 and 7 stay behind the shutter.
    const isInReach = !!club && (!club.isLock || club.cfg.id === clubs().curMaxId + 1);
    this.club = club;
    // Comes before the early return: a cell that changes to a shutter would otherwise go on
    // redrawing the button for its former club.
    timer.stop(this, this.showButton);
    loadPicture(img_bg, club?.cfg.bgRes ?? emptyFloor);
    txt_name.text = isInReach ? club.cfg.name : '';
    name_bg.visible = box_info.visible = fightBox.visible = isInReach;
    box_lock.visible = !isInReach;
    if (!isInReach) return;
    this.showHost(club);
    this.showAwards(club);
    this.showWayIn(club);
  }

  private showHost({ cfg, attemptsLeft }: TalentFightInfo) {
    const { txt_bossName, txt_bossLv, txt_power, txt_leftCnt, skNode } = this.nodeItem;
    txt_bossName.text = cfg.name;
    txt_bossLv.text = `Lv.${cfg.level}`;
    txt_power.text = `人气：${cfg.power}`;
    // The first number in cnt says how attempts are counted, the second how many there are. A
    // locked club with [1, 3] reads as 3 a day, one with [2, 3] as 3 left in all.
    txt_leftCnt.text = `${cfg.cnt[0] === Attempts.daily ? '每日次数' : '剩余次数'}：${attemptsLeft}`;
    loadPicture(skNode, config().GetConfigByIdAync('prestige_npc', cfg.npc_id)?.image ?? null);
  }

  private showAwards({ cfg: { awards } }: TalentFightInfo) {
    const { awardList } = this.nodeItem;
    // The width has just two steps, so five awards get no more room than two.
    awardList.width = awards.length > 1 ? 170 : 85;
    awardList.array = awards;
    // The list may still stand where it was scrolled to for the former club.
    awardList.scrollTo(0);
  }

  private showWayIn(club: TalentFightInfo) {
    const { checkBox, blackImg, txt_unlockInfo, btn_go, timer } = this.nodeItem;
    checkBox.selected = clubs().isSkip;
    blackImg.visible = txt_unlockInfo.visible = club.isLock;
    btn_go.visible = !club.isLock;
    if (club.isLock) {
      const stage = config().GetConfigByIdAync('checkpoint', club.cfg.conds);
      txt_unlockInfo.text = `通关${stage?.stageName ?? ''}解锁`;
      return;
    }
    timer.every(100, this, this.showButton, [club]);
    // Draws the button at once, not only after the first 100 ms. Without a wait this call also
    // stops the timer, so it has to come after the timer is set.
    this.showButton(club);
  }

  /**
   * The timer hands over the club itself, so its getters work out the wait and the readiness anew
   * at each tick.
   */
  private showButton({ secondsToWait, isReady }: TalentFightInfo) {
    const { btn_go, img_redPoint, timer } = this.nodeItem;
    btn_go.label = secondsToWait ? TimeUtil.GetLeftHMS(secondsToWait) : '交友';
    btn_go.disabled = !isReady;
    img_redPoint.visible = isReady;
    if (!secondsToWait) timer.stop(this, this.showButton);
  }

  private onGoClick() {
    const { club } = this;
    if (!club) return;
    // Asked before the wait, so a club without attempts explains itself even while its time runs.
    if (club.attemptsLeft <= 0) return Tips.ShowTip('交友次数不足');
    if (club.secondsToWait) return;
    const start = () => clubs().startTalentFight(club.cfg.id);
    // Only a player below the club's power has to confirm. With 500 against 500 the fight starts
    // directly.
    if (growth().fightPoint < club.cfg.power) Alert.ShowAlert(weakWarning, start, '确定', null, '取消');
    else start();
  }

  private checkBoxClick() {
    // The flag is one for all clubs; the other floors take it over when they are next filled.
    clubs().isSkip = this.nodeItem.checkBox.selected = !clubs().isSkip;
  }
}
