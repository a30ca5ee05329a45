/*
 * Shows the words of a guide step in one of seven text boxes, chosen by the step's template, with
 * a portrait beside them. `say` fills the box, picks the speaker and lets both slide in. It
 * doesn't close a box that another step has opened; `hide` does that for all of them.
 */
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { type Label, type Picture, RichText, type Sprite, set, Tween } from '../../../engine';
import type { GuideStepRow } from '../../Config/Tables';
import { Figure } from '../../Player/View/Figure';

/** The template in which the player speaks. */
const ownWords = 1;
const usualSpeaker = 'res/Image/Opera/hero28.png';

/** The text boxes of a lesson, each with somebody who speaks. */
export class GuideSpeech {
  /** By template: where the portrait rests, and how far to the left of that it sets out. */
  static readonly ImgStartX = [-176, 170, -176, 535, -176, 531, 535];
  static readonly ImgMoveX = [35, -35, 35, -35, 35, -35, -35];

  private boxContents: Sprite[];
  private defaultY: number;

  constructor(view: Sprite) {
    // The length of `ImgStartX` decides how many boxes are looked up, so a new template needs an
    // entry in both arrays and a node with the next number.
    this.boxContents = GuideSpeech.ImgStartX.map((_, templet) => view.findChild(`boxContent${templet}`));
    this.defaultY = this.boxContents[0].y;
  }

  say({ templet: wanted = 0, text, img, textY, clickPath, endPos }: GuideStepRow) {
    if (!text) return;
    // On an array, `in` tests the index: template 9 isn't there and falls back to 0.
    const templet = wanted in this.boxContents ? wanted : 0;
    // The boxes are used again, so the height is set each time. A `textY` of 0 counts as none and
    // gives the height of the first box.
    const box = set(this.boxContents[templet], { visible: true, y: textY || this.defaultY });
    const words = box.findChild<Label | RichText>('content/txtContent');
    if (words instanceof RichText) words.innerHTML = text;
    else words.text = text;
    // The hint to go on shows only when the step names neither something to tap nor the end of a
    // drag.
    box.findChild('content/goOn').visible = !clickPath && !endPos;
    const portrait = box.findChild<Picture>('img');
    if (templet === ownWords) showPlayer(portrait);
    else loadPicture(portrait, img || usualSpeaker);
    showAni(templet, box.findChild('content'), portrait);
  }

  hide() {
    for (const box of this.boxContents) box.visible = false;
  }
}

function showPlayer(portrait: Sprite) {
  // Looks for the figure of an earlier step first, so that figures don't pile up in the portrait.
  const figure = portrait.children.find(child => child instanceof Figure) ?? portrait.addChild(new Figure());
  set(figure, { x: 180, y: 550, scaleX: 0.7, scaleY: 0.7 }).updateByRenown();
}

function showAni(templet: number, content: Sprite, portrait: Sprite) {
  set(content, { scaleX: 0.5, alpha: 0 });
  Tween.to(content, { scaleX: 1 }, 400, { ease: 'backOut', delay: 100, replace: true });
  Tween.to(content, { alpha: 1 }, 600, { delay: 100 });
  const x = GuideSpeech.ImgStartX[templet];
  // Template 0 starts at -176 - 35 = -211 and moves right, while template 1 starts at 170 + 35 =
  // 205 and moves left.
  set(portrait, { x: x - GuideSpeech.ImgMoveX[templet], alpha: 0 });
  Tween.to(portrait, { x, alpha: 1 }, 200, { replace: true });
}
