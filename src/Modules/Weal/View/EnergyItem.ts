import { getInstance } from '../../../Common';
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { type Button, type Label, type Picture, type Sprite, set, Tween } from '../../../engine';
import { TimerManager } from '../../../Manager/TimerManager';
import { AwardState } from '../../Common/enums';
import { FunUtil } from '../../Common/money/FunUtil';
import { showClaim } from '../../Common/nodes/claims';
import type { daily_energy } from '../../Config/Tables';
import { MealStatus } from '../enums';
import { wealModel } from './shared';

/** The card of a meal that is eaten; the others have their meal's number. */
const eatenCard = 4;
const eatingSeconds = 2;

/** One place at the table. */
export class EnergyItem {
  readonly imgFood: Picture;
  readonly imgStatus: Picture;
  readonly gain: Picture;
  readonly btnGet: Button;
  readonly payGetInfo: Sprite;
  needBuy = false;
  private timerKey: number | null = null;

  constructor(
    readonly BgImg: Picture,
    readonly Data: daily_energy,
  ) {
    this.imgFood = BgImg.findChild('imgFood');
    this.imgStatus = BgImg.findChild('imgStatus');
    this.gain = BgImg.findChild('gain');
    this.btnGet = BgImg.findChild('btnGet');
    this.payGetInfo = this.btnGet.findChild('payGetInfo');
    this.payGetInfo.findChild<Label>('LabDiamond').text = Data.diamond;
    this.btnGet.on('click', this, this.onBtnGet);
  }

  SetStatus(status: MealStatus) {
    this.StopEffect();
    this.payGetInfo.visible = this.needBuy = status === MealStatus.Missed;
    const face = { button: this.btnGet, dot: this.btnGet.findChild('dot') };
    showClaim(face, this.needBuy ? AwardState.unFinish : AwardState.canGet, { goTo: '补领' });
    const isOffered = status === MealStatus.Served || this.needBuy;
    this.btnGet.visible = this.imgFood.visible = isOffered;
    this.imgStatus.visible = !isOffered;
    if (!isOffered) this.setCard(status === MealStatus.Eaten ? eatenCard : this.Data.id);
  }

  onBtnGet() {
    const { id, diamond } = this.Data;
    if (this.needBuy) FunUtil.UseBindDiamond(diamond, () => wealModel().DailyEnergyGetTos(id, true));
    else wealModel().DailyEnergyGetTos(id, false);
  }

  /** The meal stays for a moment before the plate is empty. */
  showGetEffect() {
    this.StopEffect();
    this.setCard(eatenCard);
    this.btnGet.visible = this.payGetInfo.visible = false;
    Tween.to(set(this.gain, { visible: true, y: 130 }), { y: 10 }, eatingSeconds * 1000);
    this.timerKey = getInstance(TimerManager).SetTimeOut(this.delayDo, eatingSeconds, this);
  }

  StopEffect() {
    if (this.timerKey !== null) getInstance(TimerManager).RemoveTimerOut(this.timerKey);
    this.timerKey = null;
    this.gain.visible = false;
  }

  private delayDo() {
    this.timerKey = null;
    this.SetStatus(MealStatus.Eaten);
  }

  private setCard(number: number) {
    loadPicture(this.imgStatus, `res/Image/Weal/repast_card_00${number}.png`);
  }
}
