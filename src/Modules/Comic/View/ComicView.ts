/*
 * Plays one comic from its config rows, starting at index 1 and counting up until an index has no
 * row. Each row may clear the page, add a panel, a figure and a text, shake the content and change
 * the sound. Taps and a timer both lead through onNextStep to refreshStep, and aniCnt decides
 * whether a step turns the page or only completes what is coming in. At the end the manager closes
 * the view, and disposal gives the player's sound switches back.
 */
import { isUncovered } from '../../../Core/View/isUncovered';
import { call, clock, type Fn, type Picture, set, Tween } from '../../../engine';
import * as ui from '../../../ui';
import { Global } from '../../Common/Global';
import { config } from '../../Config/ConfigManager';
import type { Comic, Rect, XY } from '../../Config/Tables';
import { growth } from '../../GrowSys/GrowSysManager';
import { guide } from '../../Guide/GuideManager';
import { sounds } from '../../Sound/SoundManager';
import { comics } from '../ComicManager';
import { ComicType } from '../enums';
import { ComicPage, type TextBox } from './ComicPage';

const slideIn = 1;
const fadeIn = 2;
/** In ms: how often a page that can't be turned yet looks whether it can. */
const patience = 500;
/** The side of a plain text whose row gives none. */
const anySize = 720;

/** Plays a comic: row by row the page fills with panels, figures and words, in its own time or at a tap. */
export class ComicView extends ui.Comic.Panel_ComicUI {
  static readonly RES_PATH = 'res/Image/Comic/';
  static readonly ALIGN = ['left', 'center', 'right'];
  static readonly VALIGN = ['top', 'middle', 'bottom'];

  curComicId = -1;
  curIndex = -1;
  onComplete: Fn | null = null;
  /** How many objects are still coming in. */
  aniCnt = 0;
  aniArr: Tween[] = [];
  shakeRange = 20;
  shakeTime = 0;

  readonly page = new ComicPage({
    [ComicType.Bg]: this.box_bg,
    [ComicType.Role]: this.box_role,
    [ComicType.Text]: this.box_text,
  });
  /** The player's own switches: a comic may silence more while it plays, never less. */
  private readonly switches = { MusicMuted: sounds().MusicMuted, SoundMuted: sounds().SoundMuted };

  override onInit(comicId: number, onComplete: Fn | null = null) {
    this.curComicId = comicId;
    this.curIndex = 1;
    this.onComplete = onComplete;
    this.on('click', this, this.onNextStep);
  }

  override onShow() {
    if (this.curComicId > 0) this.refreshStep();
  }

  override close(returnLast = true) {
    const { onComplete } = this;
    // The callback is cleared before it is called, so it can't run a second time if it closes this
    // view itself.
    this.onComplete = null;
    call(onComplete);
    super.close(returnLast);
    sounds().reviveMainMusic();
  }

  override onDispose() {
    this.curComicId = this.curIndex = -1;
    this.completeAnimations();
    set(sounds(), this.switches);
  }

  /** While something is still coming in, it only hurries that. */
  onNextStep() {
    if (this.aniCnt > 0) return this.completeAnimations();
    this.curIndex++;
    this.refreshStep();
  }

  refreshStep() {
    this.aniArr = [];
    // A tap may turn the page before its time is up. Without this stop the old timer would still
    // fire and cut the next page short.
    this.timer.stop(this, this.turnPage);
    const row = comics().getComicData(this.curComicId, this.curIndex);
    if (!row) return this.finish();
    if (row.clear) this.page.clear();
    if (row.bgPos) this.showPanel(row, row.bgPos);
    if (row.rolePos) this.showFigure(row, row.rolePos);
    if (row.desPos) this.showText(row, row.desPos);
    if (row.shake) this.startShaking(row.shake);
    if (row.music) this.playMusic(row.music);
    // The time is in ms, like `patience`. A row without one is followed at once by the next if
    // nothing is coming in yet, so several rows can fill a page together.
    if (row.autoTime) this.timer.after(row.autoTime, this, this.turnPage);
    else this.onNextStep();
  }

  /** Not while something comes in or lies over the page: the player would miss it. */
  private turnPage() {
    // A page with an autoTime of 2000 that is covered at that moment is looked at again at 2500,
    // then 3000, until it is free.
    if (isUncovered(this) && !this.aniCnt) this.onNextStep();
    else this.timer.after(patience, this, this.turnPage);
  }

  addAni(type: number, duration: number, object: Picture) {
    // Unknown types must leave before the count goes up: no tween would ever bring it down again,
    // and the page could not be turned.
    if (type !== slideIn && type !== fadeIn) return;
    const from = type === slideIn ? { x: -object.width } : { alpha: 0 };
    this.aniCnt++;
    this.aniArr.push(Tween.from(object, from, duration, { done: this.onAniCompleteHandler }));
  }

  private readonly onAniCompleteHandler = () => {
    this.aniCnt = Math.max(0, this.aniCnt - 1);
  };

  private completeAnimations() {
    for (const tween of this.aniArr) tween.complete();
  }

  private finish() {
    // The id is copied first because stopComic closes the view and onDispose resets the field to
    // -1, while the guide needs the real one.
    const { curComicId } = this;
    comics().stopComic();
    guide().onOperaEnd(curComicId);
  }

  private bringIn({ showAni }: Comic, object: Picture) {
    if (showAni) this.addAni(...showAni, object);
  }

  private showPanel(row: Comic, place: Rect) {
    const panel = this.page.put(ComicType.Bg, place);
    // The entry waits for the picture, since a slide starts at minus its width, and a place
    // without a width leaves that to the loaded picture.
    if (row.bg) this.page.load(ComicView.RES_PATH + row.bg, panel, () => this.bringIn(row, panel));
  }

  private showFigure(row: Comic, place: Rect) {
    const figure = this.page.put(ComicType.Role, place);
    const path = row.roleImg === 'self' ? growth().getFashion()?.res : row.roleImg;
    this.page.load(path ?? null, figure);
    this.bringIn(row, figure);
  }

  /** Words whose box is missing from its table stand without one. */
  private showText(row: Comic, place: Rect) {
    const box = this.page.put(ComicType.Text, place);
    const [fontSize = 28, color = '#000000', leading = 0] = row.desStyle ?? [];
    set(box.label, { fontSize, color, leading });
    const dialog = row.desBgId ? config().GetConfigByIdAync('ComicDialog', row.desBgId) : null;
    if (!dialog) {
      // A place of [40, 100, 0, 200] gives a text area 720 wide and 200 high.
      const [width, height] = place.slice(2).map(side => (side > 0 ? side : anySize));
      return this.write(row, box, width, height);
    }
    if (!dialog.desBg) return;
    // The words wait for the box, because its width and height may come from the loaded picture
    // and set the size of the label.
    this.page.load(ComicView.RES_PATH + dialog.desBg, box, () => {
      box.sizeGrid = dialog.bgGrid?.join() ?? '';
      this.write(row, box, box.width, box.height, dialog.bgPadding?.join());
    });
  }

  private write(row: Comic, box: TextBox, width: number, height: number, padding = '0,0,0,0') {
    const { label } = box;
    const [, , , across = -1, down = -1] = row.desStyle ?? [];
    // The name is given by a function because a plain replacement string would have patterns such
    // as "$&" in it expanded.
    const text = (row.desText ?? '').replaceAll('#self#', () => Global.role_name);
    set(label, { width, height, padding, text });
    // This must follow the text and width, as it counts the wrapped lines: with no valid alignment
    // in the row, a single line is centred and several start at the left.
    label.align = ComicView.ALIGN[across] ?? (label.lines.length > 1 ? 'left' : 'center');
    label.valign = ComicView.VALIGN[down] ?? 'middle';
    this.bringIn(row, box);
  }

  private startShaking([range, seconds]: XY) {
    this.shakeRange = range;
    this.shakeTime = seconds * 1000;
    this.timer.everyFrames(1, this, this.shake);
  }

  private shake() {
    const isOver = this.shakeTime <= 0;
    // A range of 20 gives offsets from -10 up to 10. The last call uses 0, so the content is back
    // in place before the shaking stops.
    const offset = () => (isOver ? 0 : (Math.random() - 0.5) * this.shakeRange);
    set(this.box_content, { x: offset(), y: offset() });
    if (isOver) this.timer.stop(this, this.shake);
    else this.shakeTime -= clock.delta;
  }

  private playMusic({ musicStop, musicType, soundStop, soundType }: NonNullable<Comic['music']>) {
    if (musicStop) sounds().MusicMuted = true;
    else if (musicType) {
      // A new piece brings back the player's own switch rather than sound as such, so a player who
      // has muted the music still hears none.
      sounds().MusicMuted = this.switches.MusicMuted;
      sounds().PlayMusic(String(musicType));
    }
    if (soundStop) sounds().SoundMuted = true;
    else if (soundType) {
      sounds().SoundMuted = this.switches.SoundMuted;
      sounds().PlaySound(String(soundType));
    }
  }
}
