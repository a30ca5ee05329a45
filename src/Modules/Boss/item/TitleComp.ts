/*
 * Builds a figure's name plate from a cloned part and keeps its lines stacked. The plate is filled
 * in steps: `showHp` picks the bar's skin and decides whether a light bar trails it, `setHp` moves
 * the bars, and `setData` fills in the texts and stacks whatever is visible. `isShowLight` links
 * the two bar methods, since only a plate with the light bar shown schedules its delayed update.
 */
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { type Label, type Picture, type Sprite, set } from '../../../engine';
import { ProgressMaskBar } from '../../Common/bars/ProgressMaskBar';
import { config } from '../../Config/ConfigManager';
import { clonePart } from './clonePart';

/** Milliseconds for which the light bar shows what was lost. */
const lightDelay = 200;

/** The name plate above a figure. It grows upwards from its origin. */
export class TitleComp {
  readonly titleBox = clonePart('Title');
  readonly txt_guild: Label = this.titleBox.findChild('txt_guild');
  readonly txt_name: Label = this.titleBox.findChild('txt_name');
  readonly img_title: Picture = this.titleBox.findChild('img_title');
  readonly img_targetFlag: Picture = this.titleBox.findChild('img_targetFlag');
  readonly img_arrow: Picture = this.titleBox.findChild('img_arrow');
  readonly pb_hp: Sprite = this.titleBox.findChild('pb_hp');
  private readonly hpFill: Picture = this.pb_hp.findChild('bar2');
  readonly bar_hp = new ProgressMaskBar(this.hpFill);
  readonly bar_light = new ProgressMaskBar(this.pb_hp.findChild('bar1'));
  /** All above the bar that tells who it is. */
  readonly names = [this.txt_guild, this.txt_name, this.img_title];
  isShowLight = false;

  constructor(parentNode: Sprite) {
    parentNode.addChild(this.titleBox);
    // These stay hidden until a setter shows them; the bars wait for `showHp`.
    for (const part of [this.bar_light.bar, this.img_targetFlag, this.img_arrow, this.pb_hp]) part.visible = false;
  }

  setPos(x: number, y: number) {
    set(this.titleBox, { x, y });
  }

  /** Comes after `showHp`, since it stacks the lines. */
  setData(name: string, titleId: number, guildName?: string | null) {
    // A title id of 0 and an id without a row both end with the picture hidden.
    const title = titleId ? config().GetConfigByIdAync('title', titleId) : null;
    this.txt_name.text = name;
    this.img_title.visible = !!title;
    if (title) loadPicture(this.img_title, title.res);
    this.txt_guild.visible = !!guildName;
    if (guildName) this.txt_guild.text = `[${guildName}]`;
    this.rePos();
  }

  setNameColor(color: string) {
    this.txt_name.color = color;
  }

  setTargetVisible(value: boolean) {
    this.img_targetFlag.visible = value;
  }

  setArrowVisible(value: boolean) {
    this.img_arrow.visible = value;
  }

  /** Degrees clockwise from pointing up. */
  rotateArrow(rotate: number) {
    this.img_arrow.rotation = rotate;
  }

  /** From 0 to 1. */
  setHp(percent: number) {
    this.bar_hp.setValue(percent);
    // The light bar gets the same value later, so a drop from 0.8 to 0.5 leaves the stretch
    // between them lit for the delay.
    if (this.isShowLight) this.titleBox.timer.another(lightDelay, this.bar_light, this.bar_light.setValue, [percent]);
  }

  showHp(barSkin: string, isShowLight: boolean) {
    this.pb_hp.visible = true;
    this.hpFill.skin = barSkin;
    this.isShowLight = isShowLight;
    this.bar_light.setVisible(isShowLight);
    // While the light bar is off, `setHp` doesn't touch it. It starts level with the main bar
    // here, or it would show an old value as a fresh loss.
    if (isShowLight) this.bar_light.setValue(this.bar_hp.getValue());
  }

  hideHp() {
    // The lines above stay where they are until `rePos` runs again.
    this.pb_hp.visible = false;
  }

  rePos() {
    let y = 0;
    // The order is from bottom to top, and hidden parts take no room. With heights of 10, 20 and
    // 24 for bar, guild and name, these stand at 0, -12 and -34, and the title at -58.
    for (const part of [this.pb_hp, this.txt_guild, this.txt_name, this.img_title]) {
      if (!part.visible) continue;
      part.y = y;
      y -= part.height + (part === this.pb_hp || part === this.txt_guild ? 2 : 0);
    }
    // After the loop `y` is above the last visible line, so the flag tops the stack.
    this.img_targetFlag.y = y;
  }

  /** Its nodes end with their parent. */
  destroy() {
    // An update of the light bar may still be waiting on this timer.
    this.titleBox.timer.end();
  }
}
