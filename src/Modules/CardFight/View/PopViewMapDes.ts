import { Debug, eventKey, getInstance, tell } from '../../../Common';
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { type Sprite, Tween } from '../../../engine';
import { TimeSequenceManager } from '../../../Manager/TimeSequenceManager';
import * as ui from '../../../ui';
import { stageRow } from '../../PVE/stageRows';
import { fightSetting } from '../settings';

const stampTime = 200;

/** Announces a stage before its fight, until the player starts it or the time is up. */
export class PopViewMapDes extends ui.CardFight.PopViewRoundShowUI {
  static readonly EventMapDesCloseName = eventKey('PopViewMapDes.EventMapDesCloseName');

  private _mapID = 0;
  private _leftTime = 0;
  private _hasClickStart = false;
  private _timeSequence = getInstance(TimeSequenceManager)
    .CreateTimeSequence()
    .AddTimeNodeMilSecond(0, () => this.SpriteStampTween(this.TextStageName, 1.5, 1, stampTime, true))
    .AddTimeNodeMilSecond(300, () => this.SpriteStampTween(this.ImageStageImage, 1.2, 0.8, stampTime, true))
    .AddTimeNodeMilSecond(600, () => this.SpriteStampTween(this.TextStageDes, 1.5, 1, stampTime, true))
    .AddTimeNodeMilSecond(900, () => (this.BtnStart.visible = true));

  override onInit(mapID: number) {
    this._mapID = mapID;
    this.BtnStart.on('click', this, this.OnClick);
  }

  override onShow() {
    this._hasClickStart = this.BtnStart.visible = false;
    this.showSeconds(fightSetting('secondsBeforeFight'));
    this.timer.every(1000, this, this.SecondTimerCB);
    this.SetShowData(this._mapID);
  }

  override onDispose() {
    this.StartShowAnim(false);
  }

  SetShowData(mapID: number) {
    const stage = stageRow(mapID);
    if (!stage) return Debug.logError(`关卡数据不存在('PVE.csv'),  id=${mapID}`);
    this.TextStageName.text = stage.stageName;
    // A plain text has no colours.
    this.TextStageDes.text = stage.descript.replace(/<[^>]*>/g, '');
    loadPicture(this.ImageStageImage, stage.imgStage);
    this.StartShowAnim(true);
  }

  StartShowAnim(isShow: boolean) {
    if (!isShow) return this._timeSequence.RemoveTimer();
    this.TextStageName.visible = this.ImageStageImage.visible = this.TextStageDes.visible = false;
    this._timeSequence.StartTimer();
  }

  SpriteStampTween(sprite: Sprite, startValue: number, endValue: number, time: number, isShow: boolean) {
    sprite.scaleX = sprite.scaleY = startValue;
    if (isShow) sprite.visible = true;
    return Tween.to(sprite, { scaleX: endValue, scaleY: endValue }, time);
  }

  private SecondTimerCB() {
    this.showSeconds(this._leftTime - 1);
    if (this._leftTime <= 0) this.OnClick();
  }

  private showSeconds(seconds: number) {
    this._leftTime = seconds;
    this.BtnStart.label = `开始谈判收购(${seconds}s)`;
  }

  OnClick() {
    if (this._hasClickStart) return;
    this._hasClickStart = true;
    tell(PopViewMapDes.EventMapDesCloseName);
    this.close();
  }
}
