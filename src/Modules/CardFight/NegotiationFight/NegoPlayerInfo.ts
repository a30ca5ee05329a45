/*
 * Fills in a fighter's panel and drives two bars over the same hit points. Setting Hp moves both
 * bars at once, while slideTo moves the front bar first and lets the trail follow. Both share one
 * maximum, which has to be set before Hp, because the text is built from it.
 */
import { type Label, type Sprite, set, Tween } from '../../../engine';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import { CommonViewObj } from '../CommonUse/CommonViewObj';
import { FightScoreSlider } from '../CommonUse/FightScoreSlider';
import { hpBar } from '../enums';
import { replacePicture } from './NegoRoleItem';

const short = (amount: number) => GameStringUtil.GetMoneyFormatZh(amount);

/** A fighter's head, name, power and hit points. */
export class NegoPlayerInfo extends CommonViewObj {
  /**
   * Must stay above the two sliders, whose initialisers use it.
   */
  private bar: Sprite = this._rootNode.findChild('HpSlider');
  readonly Slider = new FightScoreSlider(this.bar, 'ProgressFront', hpBar.width, hpBar.height);
  /** Lags behind the bar, and so shows what a hit has taken. */
  private trail = new FightScoreSlider(this.bar, 'ProgressTrail', hpBar.width, hpBar.height);

  /** Null hides it. */
  set Vip(text: string | null) {
    set(this.label('vipLevel'), { text: text ?? '', visible: text !== null });
  }

  set Name(name: string) {
    this.label('TextName').text = name;
  }

  set Power(power: number) {
    this.label('TextPower').text = String(power);
  }

  set Head(path: string) {
    replacePicture(this._rootNode.findChild('ImageIcon'), path);
  }

  get HpMax() {
    return this.Slider.MaxNum;
  }
  set HpMax(hp: number) {
    this.Slider.MaxNum = this.trail.MaxNum = hp;
  }

  get Hp() {
    // A slider without a number counts as 0.
    return this.Slider.Num ?? 0;
  }
  set Hp(hp: number) {
    // A slide that is still running would go on to overwrite the new value.
    this.stop();
    this.Slider.Num = this.trail.Num = hp;
    this.TxtSlider = `${short(hp)}/${short(this.HpMax)}`;
  }

  set TxtSlider(text: string) {
    this.label('TextHp').text = text;
  }

  /** The text changes at once. */
  slideTo(hp: number, time: number) {
    this.Slider.ToNum(hp, time);
    // The trail waits for as long as the front bar moves: with 600 ms it runs from 600 to 1200,
    // and so outlasts the attack step that started it.
    Tween.to(this.trail, { Num: hp }, time, { delay: time, ease: 'quintOut' });
    this.TxtSlider = `${short(hp)} / ${short(this.HpMax)}`;
  }

  stop() {
    Tween.stopAll(this.Slider);
    Tween.stopAll(this.trail);
  }

  protected label(name: string): Label {
    return this._rootNode.findChild(name);
  }
}

export class BossInfo extends NegoPlayerInfo {
  set Lv(level: number) {
    this.label('TextLv').text = String(level);
  }
}

/** A bar that keeps a text for its owner. */
export class SliderHpWithTxt extends FightScoreSlider {
  constructor(
    rootNode: Sprite,
    imageName: string,
    maxWidth: number,
    maxHeight: number,
    readonly txtSlider: Label,
  ) {
    super(rootNode, imageName, maxWidth, maxHeight);
  }
}
