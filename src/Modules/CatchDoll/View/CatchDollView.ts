/*
 * Shows a soul mate's excitement and awards, and plays out each catch on a moving belt. A click
 * sends the request and grays the button, which also marks the machine as busy. The reply becomes
 * the shared caught record; the next doll to enter the belt is given its picture, and once that
 * has loaded the claw is driven by the doll's position. When the doll has gone far enough, or the
 * screen is hidden first, the awards are shown and the record is cleared. The frame update moves
 * the belt before the claw, so the claw follows the current position.
 */
import { bus, Debug, getInstance, oneOf } from '../../../Common';
import { ViewUtil } from '../../../Common/Utils/ViewUtil';
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { views } from '../../../Core/View/UIManager';
import { clock, Rect } from '../../../engine';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { EnumSoundType } from '../../Common/enums';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import { mates } from '../../ConAndSoulMate/ConAndSoulManager';
import { rowOf } from '../../ConAndSoulMate/lookups';
import { WishShopView } from '../../ConAndSoulMate/View/WishShopView';
import { rowsOf } from '../../Config/rowsOf';
import type { p_awards } from '../../Net/Proto';
import { sounds } from '../../Sound/SoundManager';
import { AwardsTip } from '../../TipAlert/AwardsTip';
import { RuleTip } from '../../TipAlert/RuleTip';
import { Tips } from '../../TipAlert/Tips';
import { vips } from '../../Vip/VipManager';
import { type Catch, CatchDollManager, claw } from '../CatchDollManager';
import { CatchDollModel } from '../CatchDollModel';
import { excitementPerCatch } from '../rules';
import { offerTry } from '../tryPurchase';
import { AwardItemRender } from './AwardItemRender';
import { Claw } from './Claw';
import { DollItem } from './DollItem';

/**
 * Five dolls 195 apart form a loop of 975 units. One that passes 780 is put back by 975, so 790
 * becomes -185 and the gaps stay equal.
 */
const DOLL_ITEM_NUM = 5;
const DOLL_ITEM_GAP = 195;
/** Units a second. */
const TRANSPORTER_MOVE_SPEED = 180;
/** In s. In a longer frame a doll could pass the claw unseen. */
const longestStep = 0.5;
/** The belt's picture repeats after so many units. */
const beltPeriod = 277;
/** Where the caught doll is when the claw closes, half-way through its run. */
const CATCH_X = 231;
/**
 * The lowest VIP level that may switch to spending all tries at once.
 */
const catchAllVip = 4;
/** Milliseconds after which the claw gives up waiting for the server. */
const patience = 10_000;

const rules = [
  '1、点击“抓取”按钮即可为知己抓取心愿礼物，中奖率100%！',
  '2、每天的前4次是免费的，后续可以花费绑钻购买次数，VIP等级越高，可购买次数越多。',
  '3、每抓取1次，知己都会上涨10点兴奋度，当知己的兴奋度达到20、50和100时，将获得知己情缘碎片奖励。',
  '4、获得足够的心愿礼物后，赶快去满足她的心愿吧，会有惊喜的：）',
];

/** The claw machine of a soul mate. The server decides each catch; the belt then brings the doll that stands for it. */
export class CatchDollView extends ui.CatchDoll.Panel_CatchDollUI {
  declare awardList: ListOf<AwardItemRender>;
  private smId = 0;
  private catchAll = false;
  private dollIndex = 0;
  private dollItems: DollItem[] = [];
  private readonly gripper = new Claw(this);

  override onInit() {
    this.cachTime = 0;
    this.glassCase.clip = new Rect(0, 0, this.glassCase.width, this.glassCase.height);
    this.initDollItems();
    BaseItemRender.setListHandler(this.awardList, AwardItemRender);
    this.btnReturn.on('click', this, this.close, [true]);
    this.btnCatch.on('click', this, this.onClickCatch);
    this.btnRule.on('click', this, this.onClickRule);
    this.btnBuyTimes.on('click', this, offerTry);
    this.btnWishShop.on('click', this, () => views().popView(WishShopView));
    this.imgCatchMode.on('click', this, this.onClickChangeCatchMode);
    bus().on(CatchDollManager.EventCatchDoll, this, this.onCatchDoll);
    bus().on(CatchDollManager.EventCatchRefused, this, this.stopWaiting);
    bus().on(CatchDollManager.EventGetAwards, this, this.updateView);
    bus().on(CatchDollManager.EventUpdateInfo, this, this.updateView);
    bus().on(CatchDollManager.EventBuyTimes, this, this.updateView);
  }

  /** Without a soul mate when it comes back from under another screen. */
  override onShow(smId = this.smId) {
    // The same soul mate keeps the dolls that are on the belt; only a change deals new ones.
    if (smId !== this.smId) this.begin(smId);
    this.updateView();
    this.randomBubbleWord();
    this.blinking.play(0, true);
    this.timer.everyFrames(1, this, this.updateMove);
  }

  override onHide() {
    this.blinking.stop();
    this.timer.stop(this, this.updateMove);
    // The belt stops while hidden, so a running catch is finished here, or its awards would not be
    // shown.
    if (this.caught) this.onShowCatchAwardEnd(this.caught);
  }

  /**
   * Kept in the claw's shared state, not in the view; null when no catch is being played.
   */
  private get caught() {
    return claw().caught;
  }

  private get machine() {
    return rowOf('beauty_doll_satisfy', this.smId);
  }

  private get excitement() {
    return claw().getCatchDollInfo(this.smId)?.satisfy ?? 0;
  }

  private updateView() {
    const { smId, machine, excitement } = this;
    loadPicture(this.imgIcon, rowOf('beauty', smId)?.composeIcon ?? null);
    this.textRestTimes.text = claw().getRestTimes();
    this.imgCatchAll.visible = this.catchAll;
    // Without a row for this soul mate, the picture and the tries are still brought up to date,
    // but the progress and awards stay as they were.
    if (!machine) return;
    const { maxSatisfy, awards, getAwardSatisfy } = machine;
    this.textProgress.text = `${excitement}/${maxSatisfy}`;
    // Half the excitement on a bar 200 wide gives 101. The extra unit remains at 0, which is why
    // the mask is hidden then.
    this.imgProgressMask.width = Math.ceil((this.imgProgress.width * excitement) / maxSatisfy) + 1;
    this.imgProgressMask.visible = excitement > 0;
    // Tiers count from 1, so index 0 becomes id 1 and takes the first threshold.
    this.awardList.array = awards.map((award, i) => ({ smId, id: i + 1, award, threshold: getAwardSatisfy[i] }));
  }

  private randomBubbleWord() {
    this.textBubble.text = oneOf(this.machine?.words ?? []) ?? '';
  }

  // Buttons

  private onClickCatch() {
    const { smId, machine } = this;
    if (machine && this.excitement >= machine.maxSatisfy) return Tips.ShowTip('兴奋度已满，请先领取奖励');
    // Gray means that a catch is awaited or being played, so a second click sends nothing.
    if (this.btnCatch.gray) return;
    // Tries are sold by the other button: here 确定 would lie under the finger that has just used the last free one.
    if (claw().getRestTimes() <= 0) return Tips.ShowTip('次数不足');
    const model = getInstance(CatchDollModel);
    this.btnCatch.gray = this.catchAll ? model.catchAll(smId) : model.catch(smId);
    // Frees the button if no reply comes; once a catch is being played, this has no effect.
    this.timer.after(patience, this, this.stopWaiting);
  }

  /**
   * Switches only which request the next click sends; a catch under way isn't touched.
   */
  private onClickChangeCatchMode() {
    if (vips().NowVipLevel < catchAllVip) return Tips.ShowTip(`VIP${catchAllVip}开启一键抓取`);
    this.catchAll = !this.catchAll;
    this.imgCatchAll.visible = this.catchAll;
  }

  private onClickRule() {
    RuleTip.Show(rules.map(rule => GameStringUtil.GetColorString(rule, '#afb8e1')).join('<br/>'));
  }

  // The belt

  private initDollItems() {
    const first = this.dollFabItem;
    this.dollItems = Array.from({ length: DOLL_ITEM_NUM }, (_, i) => {
      // The first slot is the node from the layout itself; the other four are clones of it.
      const node = i ? this.transporterBox.addChild(ViewUtil.CloneViewComp(CatchDollView, first.name)) : first;
      node.x = first.x + i * DOLL_ITEM_GAP;
      return new DollItem(node);
    });
  }

  /** Another soul mate's machine has other dolls. */
  private begin(smId: number) {
    // Set before the dolls are dealt, because nextOfPool reads the machine of this soul mate.
    this.smId = smId;
    for (const item of this.dollItems) this.setNextShowItem(item);
  }

  private updateMove() {
    // At most half a second counts, so a step is at most 90 units, however long the frame was.
    const seconds = Math.min(longestStep, clock.delta / 1000);
    const step = TRANSPORTER_MOVE_SPEED * seconds;
    const belt = this.imgTransporter;
    belt.x += step;
    // One subtraction is enough, as a step is shorter than the period.
    if (belt.x > 0) belt.x -= beltPeriod;
    for (const item of this.dollItems) {
      item.rootNode.x += step;
      if (item.rootNode.x <= DOLL_ITEM_GAP * (DOLL_ITEM_NUM - 1)) continue;
      item.rootNode.x -= DOLL_ITEM_GAP * DOLL_ITEM_NUM;
      this.setNextShowItem(item);
    }
    this.moveClaw(seconds);
  }

  /**
   * Deals a doll to a slot. While a catch has no slot yet, the slot gets the caught doll; once it
   * has one, other slots that come round keep their old dolls until the catch ends.
   */
  private setNextShowItem(item: DollItem) {
    const { caught } = this;
    if (!caught) return item.setItem(this.nextOfPool());
    if (caught.item) return;
    caught.item = item;
    item.setItem(caught.dollId, () => {
      // The picture may load after its catch has ended, and must not start the claw for another
      // one. The claw is aimed only now because it needs the height of the loaded picture.
      if (caught !== this.caught) return;
      caught.isMoving = true;
      this.gripper.aimAt(item.getImgHeight());
    });
  }

  private nextOfPool() {
    const stars = mates().GetSoulMateData(this.smId)?.Star ?? 0;
    const pool = this.machine?.pool[stars] ?? [];
    // Goes round the pool: with 3 dolls, index 4 gives the second. An empty or missing pool gives
    // doll 1.
    return pool[this.dollIndex++ % pool.length] ?? 1;
  }

  // A catch

  private moveClaw(seconds: number) {
    const { caught, gripper } = this;
    if (!this.btnCatch.gray) return gripper.idle(seconds);
    if (!caught?.item) return gripper.sink(seconds);
    // -1 where the doll comes in, 0 where it is gripped, 1 where the catch ends.
    const run = (caught.item.rootNode.x - CATCH_X) / (CATCH_X + DOLL_ITEM_GAP);
    // Tested before isMoving, so a catch also ends if its picture never loads. The limit is x =
    // 657, short of the 780 where the slot would be dealt a new doll.
    if (run > 1) return this.onShowCatchAwardEnd(caught);
    if (!caught.isMoving) return gripper.sink(seconds);
    // Run goes from -1 to 0 here, so the part goes from 0 to 1: at x = 18 it is 0.5.
    if (run < 0) return gripper.descend(1 + run, seconds);
    // Lifting makes the claw's icon visible, so the sound plays once per catch. From here on the
    // icon replaces the doll on the belt, which is hidden.
    if (!this.iconOnClaw.visible) sounds().PlaySound(EnumSoundType.PropTrainCard);
    caught.item.hideItem();
    gripper.lift(run);
  }

  private stopWaiting() {
    // With a catch being played, the button is freed at its end instead.
    if (!this.caught) this.btnCatch.gray = false;
  }

  private onCatchDoll(times: number, awards: p_awards[]) {
    // A reply for which the claw had stopped waiting can meet the next one.
    if (this.caught) this.onShowCatchAwardEnd(this.caught);
    const dollId = randomDollIdByWishNum(awards[0]?.count ?? 0);
    const caught: Catch = { times, awards, dollId };
    // With the screen hidden there is no belt to wait for, so the awards are shown at once.
    if (!this.IsActive()) return this.onShowCatchAwardEnd(caught);
    claw().caught = caught;
    // Needed for a late reply: the wait may have run out and freed the button, and the claw would
    // idle instead of catching.
    this.btnCatch.gray = true;
    loadPicture(this.iconOnClaw, rowOf('CatchDoll_Doll', dollId)?.img ?? null);
  }

  /**
   * The single end of a catch, whether played out, cut short by hiding or never started. It clears
   * the record and frees the button, which lets the claw idle and the belt deal from the pool
   * again.
   */
  private onShowCatchAwardEnd({ times, awards }: Catch) {
    AwardsTip.ShowPanel(awards, () => Tips.ShowTip(`兴奋度+${excitementPerCatch * times}`));
    claw().caught = null;
    this.btnCatch.gray = false;
    this.gripper.release();
    this.updateView();
    this.randomBubbleWord();
  }
}

/**
 * Picks at random among the dolls whose wish equals the count. If there is none, it logs an error
 * and falls back to doll 1, so the catch still goes on.
 */
function randomDollIdByWishNum(count: number) {
  const doll = oneOf(rowsOf('CatchDoll_Doll').filter(({ wish }) => wish === count));
  if (!doll) Debug.logError(`doll with wish+${count} not found`);
  return doll?.id ?? 1;
}
