import { getInstance } from '../../../Common';
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { Loader } from '../../../Core/Loader/Loader';
import { PackLoader } from '../../../Core/Loader/PackLoader';
import { isUncovered } from '../../../Core/View/isUncovered';
import { clock, Movie, type Picture, SkeletonPlayer, type Sprite, set, stage, Tween } from '../../../engine';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import { filters } from '../../../Manager/FiltersManager';
import * as ui from '../../../ui';
import { Global } from '../../Common/Global';
import type { Opera } from '../../Config/Tables';
import { Figure } from '../../Player/View/Figure';
import { sounds } from '../../Sound/SoundManager';
import { OperaManager } from '../OperaManager';
import { OperaListItem } from './OperaListItem';

/** Between a line that has been read out and the next, in auto-play. */
const pause = 1000;
/** In ms: so long after a question has been written out, a tap was still meant for the line. */
const hesitation = 400;
/** In ms: so long it takes to read the answers. Before, no tap passes them by. */
const readingTime = 1500;
const alignments = ['center', 'right'] as const;

/** Plays a story: backdrops, figures, and lines that type themselves. */
export class OperaView extends ui.Opera.Panel_OperaUI {
  static instance: OperaView | null = null;
  /** Stays on for the next stories. */
  static autoPlay = false;

  declare list: ListOf<OperaListItem>;

  cfg: Opera | null = null;
  /** How many characters of the line show. */
  nowIndex = 1;
  /** Characters a frame. */
  rate = 1;
  showAllTxt = false;
  shakeTime = 0;
  shakeRange = 20;
  desColor = '#3c3c38';
  desSize: number;
  roleImgArr: Picture[];
  roleImgPos: number[];
  autoPlayTimer = false;
  loadSmUrl = '';
  private tw1 = new Tween();
  private tw2 = new Tween();
  private tw3 = new Tween();
  private twDes = new Tween();
  private figure: Figure | null = null;
  private _smRoleSK1: SkeletonPlayer | null = null;
  /** What the skeleton does as soon as it is there. */
  private action = '';
  /** Characters of the line. */
  private length = 0;
  private writtenAt = 0;

  constructor() {
    super();
    OperaView.instance = OperaManager.view = this;
    this.desSize = this.des.width;
    this.roleImgArr = [this.role1, this.role2, this.role3];
    this.roleImgPos = this.roleImgArr.map(role => role.x);
    for (const role of this.roleImgArr) role.skin = null;
    this.des.text = '';
    this.bgImg.on('click', this, () => this.answerTime >= readingTime && this.onNext());
    this.img_end.on('click', this, this.onEnd);
    this.autoBox.on('click', this, this.autoHd);
    BaseItemRender.setListHandler(this.list, OperaListItem);
    this.timer.everyFrames(1, this, this.update);
  }

  override onShow() {
    this.autoBox.selected = OperaView.autoPlay;
    playMovie(this.air, OperaManager.path, true);
    this.breathing.play(0, true);
    const step = OperaManager.getNowStep();
    if (step) this.show(step);
  }

  update() {
    if (!OperaManager.playing) return;
    this.textUpdate();
    this.shakeUpdate();
  }

  private textUpdate() {
    if (!this.cfg) return;
    if (!this.showAllTxt) {
      this.nowIndex += this.rate;
      this.des.shown = this.nowIndex;
      if (this.nowIndex >= this.length) this.onNext();
      return;
    }
    this.nowIndex = 1;
    this.des.shown = Number.POSITIVE_INFINITY;
    this.more.visible = !this.cfg.options;
    this.boxList.visible = !!this.cfg.options;
    // While a film plays, auto-play waits for its end.
    if (!OperaView.autoPlay || this.autoPlayTimer || !this.box1.mouseEnabled || !isUncovered(this)) return;
    this.autoPlayTimer = true;
    this.timer.after(pause, this, this.autoPlayNext);
  }

  private shakeUpdate() {
    const shake = this.cfg?.shake;
    if (!shake || clock.now - this.shakeTime >= shake.time * 1000) {
      this.x = this.y = 0;
      return;
    }
    this.shakeRange = shake.range;
    this.x = (Math.random() - 0.5) * this.shakeRange;
    this.y = (Math.random() - 0.5) * this.shakeRange;
  }

  /** Shows the whole line first, then moves on: to the step given, or else the following one. */
  onNext(toIndex = 0) {
    this.stopAutoPlay();
    if (!toIndex && !this.showAllTxt) {
      this.showAllTxt = true;
      this.writtenAt = clock.now;
      return;
    }
    this.showAllTxt = false;
    OperaManager.next(toIndex);
    const step = OperaManager.getNowStep();
    if (step) return this.show(step);
    this.nowIndex = 1;
    this.onEnd();
  }

  get mayAnswer() {
    return this.answerTime >= hesitation;
  }

  /** For how many ms the answers have shown. Other lines wait for none. */
  private get answerTime() {
    return this.cfg?.options && this.showAllTxt ? clock.now - this.writtenAt : Number.POSITIVE_INFINITY;
  }

  onEnd() {
    OperaManager.endOpera();
  }

  autoHd() {
    OperaView.autoPlay = !OperaView.autoPlay;
    this.autoBox.selected = OperaView.autoPlay;
  }

  /** Of several answers, the first. */
  private autoPlayNext() {
    if (!isUncovered(this)) return this.stopAutoPlay();
    if (this.cfg?.options) this.list.getCell(0)?.renderScript?.hd();
    else this.onNext();
    this.autoPlayTimer = false;
  }

  private stopAutoPlay() {
    this.timer.stop(this, this.autoPlayNext);
    this.autoPlayTimer = false;
  }

  show(step: Opera) {
    this.cfg = step;
    this.shakeTime = clock.now;
    this.nowIndex = 1;
    this.showType1(step);
    const { musicType, soundType } = step.music ?? {};
    if (musicType) sounds().PlayMusic(String(musicType));
    if (soundType) sounds().PlaySound(String(soundType));
  }

  private showType1(step: Opera) {
    this.showLine(step);
    this.showFigure(step.roleIcon === 'self');
    this.doImage(this.roleIcon, step.roleIcon === 'self' ? null : step.roleIcon);

    if (this.bg1.visible) {
      // At once: the old backdrop is there, and must not blink when the new one takes its place.
      if (step.bg) this.bg2.skin = this.bg1.skin;
      this.doImage(this.bg2, step.bg && this.bg1.skin);
    }
    this.doImage(this.bg1, step.bg);
    this.placeItem(step);
    this.doImage(this.item, step.item, () => this.placeItem(step));

    for (const slot of [0, 1, 2]) this.showRole(slot, step.roleArr?.[slot]);
    this.bgChange(step.bgAni, step.bgTime);
    this.showMovie(step);
    this.SmSkeletonPlay(step.skAmi, step.action);

    // They show when the question has been read out.
    this.boxList.visible = false;
    const { options } = step;
    if (!options) return;
    this.list.array = options;
    this.list.height = (this.list.spaceY + 90) * options.length;
  }

  private showLine(step: Opera) {
    const { des, roleName, con } = this;
    roleName.text = step.name ?? '';
    if (step.nameColor) roleName.color = step.nameColor;
    des.align = alignments[step.desAlign ?? -1] ?? 'left';
    des.color = step.desColor || this.desColor;
    des.width = step.roleIcon ? 330 : this.desSize;
    des.text = (step.des ?? '').replaceAll('#self#', () => Global.role_name);
    des.shown = 0;
    this.length = [...des.text].length;
    this.more.visible = false;
    con.y = step.desPos || 820;
    con.scaleY = 1;
    this.twDes.from(con, { scaleY: 0.6 }, 200);
    this.doImage(this.desBg, step.desBg);
  }

  /** On the left, in the middle or on the right. */
  private placeItem({ itemPosition }: Opera) {
    const { item } = this;
    if (itemPosition === -1) item.x = item.width / 2;
    if (itemPosition === 0) item.x = 360;
    if (itemPosition === 1) item.x = 720 - item.width / 2;
  }

  private showRole(slot: number, person: NonNullable<Opera['roleArr']>[number] | undefined) {
    const role = this.roleImgArr[slot];
    this.doImage(role, person?.img);
    Tween.stopAll(role);
    role.x = this.roleImgPos[slot];
    role.alpha = 1;
    role.filters = person?.gray ? [filters().BlackLightFilter] : null;
    role.scaleX = role.scaleY = person?.gray ? 0.95 : 1;
    if (person?.in === 1) Tween.from(role, { x: -600 }, 600);
    if (person?.in === 2) Tween.from(role, { x: 1600 }, 600);
    if (person?.in === 3) Tween.from(role, { alpha: 0 }, 1500);
  }

  /** From the old backdrop to the new one: 1 slides, 2 fades, 3 spins the old one away, 4 wipes. */
  bgChange(type = 0, time = 0) {
    const { bg1, bg2, bgMask, tw1, tw2, tw3 } = this;
    const { width, height } = stage;
    for (const tween of [tw1, tw2, tw3]) tween.complete();
    bgMask.visible = false;
    reset(bg1);
    if (type) reset(bg2);
    else bg2.visible = false;
    const hide = () => {
      bg2.visible = false;
    };

    if (type === 1) {
      tw1.from(bg1, { x: width }, time);
      tw2.to(bg2, { x: -width }, time);
    } else if (type === 2) {
      tw1.from(bg1, { alpha: 0 }, time);
      tw2.to(bg2, { alpha: 0 }, time, { done: hide });
    } else if (type === 3) {
      set(bg2, { anchorX: 0.5, anchorY: 0.5, x: width / 2, y: height / 2, rotation: 3600 });
      tw2.to(bg2, { rotation: 0, scaleX: 0.1, scaleY: 0.1, x: 0, y: 0 }, 3 * time, { done: hide });
    } else if (type === 4) {
      bg1.x = bgMask.x = width;
      bgMask.visible = true;
      tw1.to(bg1, { x: 0 }, 1, { delay: time / 2 });
      tw2.to(bg2, { x: -width }, 1, { delay: time / 2 });
      tw3.to(bgMask, { x: -bgMask.width }, time);
    } else set(bg2, { anchorX: 0.5, anchorY: 0.5, x: width / 2, y: height / 2 });
  }

  private showMovie(step: Opera) {
    const { movie } = step;
    for (const old of [...this.AniCon.children]) old.destroy();
    this.aniComplete();
    if (!movie) return;
    getInstance(PackLoader).loadAni(movie, () => {
      if (this.destroyed || this.cfg !== step) return;
      const player = playMovie(this.AniCon, movie);
      if (!player) return;
      this.mouseCanClick(false);
      player.on('complete', this, this.aniComplete);
    });
  }

  mouseCanClick(on: boolean) {
    this.box1.mouseEnabled = on;
  }

  aniComplete() {
    this.mouseCanClick(true);
  }

  /** The player's own figure, beside the line. */
  showFigure(shown: boolean) {
    if (shown && !this.figure) {
      this.figure = addBeneath(this.roleIcon, new Figure());
      this.figure.updateByRenown();
      this.figure.setMaskHeight(400);
      set(this.figure, { x: 600, y: 520, scaleX: 0.8, scaleY: 0.8, pivotX: this.figure.width / 2 });
    }
    if (this.figure) this.figure.visible = shown;
  }

  /** Somebody who moves, in the middle of the stage. */
  SmSkeletonPlay(path?: string, action = 'stand_daiji') {
    if (this._smRoleSK1) this._smRoleSK1.visible = !!path;
    if (!path) return;
    if (!this._smRoleSK1) {
      this._smRoleSK1 = addBeneath(this.role2, new SkeletonPlayer());
      set(this._smRoleSK1, { x: 360, y: 1900 });
    }
    const actor = this._smRoleSK1;
    this.action = action;
    if (actor.url === path) return this.DefaultSkAction(action);
    // The last figure goes at once; the new one fades in when it has loaded.
    Tween.stopAll(actor);
    actor.alpha = 0;
    actor.load(path, () => {
      this.loadSmUrl = path;
      this.DefaultSkAction(this.action);
      Tween.to(actor, { alpha: 1 }, 300);
    });
  }

  DefaultSkAction(action: string) {
    this._smRoleSK1?.play(action);
  }

  /** `shown` runs once the picture is there. */
  doImage(image: Picture, path: string | null | undefined, shown: (() => void) | null = null) {
    image.visible = !!path;
    loadPicture(image, path || null, shown);
  }

  /** Also when all pop-ups are closed in the middle of a story: the next one may then begin. */
  override onDispose() {
    if (OperaManager.playing) sounds().reviveMainMusic();
    OperaManager.playing = false;
    OperaManager.view = OperaView.instance = null;
    OperaManager.freeFiles();
  }
}

function reset(backdrop: Sprite) {
  const still = { alpha: 1, visible: true, x: 0, y: 0, rotation: 0, scaleX: 1, scaleY: 1, anchorX: 0, anchorY: 0 };
  set(backdrop, still);
}

/** Plays an animation file that has been loaded. Null: there is nothing that moves. */
function playMovie(parent: Sprite, path: string, loop = false): Movie | null {
  const data = getInstance(Loader).getRes(path);
  if (!data?.animations?.length) return null;
  const movie = parent.addChild(new Movie());
  movie.data = data;
  movie.play(0, loop);
  return movie;
}

function addBeneath<T extends Sprite>(node: Sprite, added: T): T {
  const { parent } = node;
  return parent.addChildAt(added, parent.getChildIndex(node));
}
