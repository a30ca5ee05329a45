import { GetChildGlobalPos } from '../../../Common';
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { type Label, type Picture, type Sprite, set, Tween } from '../../../engine';
import { filters } from '../../../Manager/FiltersManager';
import { config } from '../../Config/ConfigManager';
import { Figure } from '../../Player/View/Figure';
import { CommonViewObj } from '../CommonUse/CommonViewObj';

/** The row of `StageScene` with what the player says. */
const playersLine = 80;
const flinchScale = 0.8;

const uniformly = (scale: number) => ({ scaleX: scale, scaleY: scale });

/** Shows nothing while the new picture loads, rather than the one before. */
export function replacePicture(picture: Picture, path: string) {
  if (picture.skin !== path) picture.skin = null;
  loadPicture(picture, path);
}

/** One of the two who argue, with a speech bubble. */
export abstract class NegoRoleItem extends CommonViewObj {
  readonly ImageIcon: Picture = this._rootNode.findChild('ImageIcon');
  /** The scale at which it rests. */
  abstract readonly InitScale: number;
  /** What flinches at a hit. */
  protected abstract readonly body: Sprite;
  private _imageWordBg: Sprite = this._rootNode.findChild('ImageWordBg');
  private _textWordBg: Label = this._rootNode.findChild('TextWord');

  set Icon(path: string) {
    replacePicture(this.ImageIcon, path);
  }

  set WordTxt(text: string) {
    this._textWordBg.text = text;
  }

  ShowWordUI(isShow: boolean) {
    this._imageWordBg.visible = this._textWordBg.visible = isShow;
  }

  /** The bubble closes by itself after so many seconds. */
  ShowWord(isShow: boolean, txt: string | null = null, time = 0) {
    const { timer } = this._rootNode;
    timer.stop(this, this.ShowWordUI);
    if (isShow && txt) this.WordTxt = txt;
    if (isShow) timer.after(time * 1000, this, this.ShowWordUI, [false]);
    this.ShowWordUI(isShow);
  }

  TweenRoleScale(scaleX: number, scaleY: number, time: number) {
    for (const node of this.shapes) Tween.to(node, { scaleX, scaleY }, time, { replace: true });
  }

  RoleImgToGray(isGray: boolean) {
    for (const node of this.shapes) node.filters = isGray ? [filters().DimFilter] : null;
  }

  BeAtkRoleIconAnim(perStepTime: number) {
    Tween.to(this.body, uniformly(this.InitScale * flinchScale), perStepTime, { replace: true });
    Tween.to(this.body, uniformly(this.InitScale), perStepTime, { delay: perStepTime });
  }

  RoleGlobalPos() {
    return GetChildGlobalPos(this.body);
  }

  /** Silent, in full light and at its own size, whatever the last fight has left. */
  rest() {
    this.ShowWordUI(false);
    this.RoleImgToGray(false);
    for (const node of this.shapes) {
      Tween.stopAll(node);
      set(node, uniformly(this.InitScale));
    }
  }

  private get shapes() {
    return new Set([this.ImageIcon, this.body]);
  }
}

/** The stage's opponent. */
export class BossRoleItem extends NegoRoleItem {
  protected readonly body = this.ImageIcon;
  readonly InitScale = this.body.scaleX;
}

/** The player, or one of the player's streamers. */
export class PlayerRoleItem extends NegoRoleItem {
  protected readonly body: Sprite = this._rootNode.findChild('NodeRole');
  readonly InitScale = this.body.scaleX;
  private _playerFigure: Figure | null = null;

  SetToCardID(cardID: number) {
    const card = config().GetConfigByIdAync('card', cardID);
    if (!card) return this.SetToPlayer();
    this.Icon = `res/Image/Card/${card.bigImg}.png`;
    this.WordTxt = card.negotiationWord;
    this.body.visible = false;
    set(this.ImageIcon, { visible: true, ...uniformly(this.InitScale) });
  }

  SetToPlayer() {
    this.WordTxt = config().GetConfigByIdAync('StageScene', playersLine)?.data ?? '';
    this._playerFigure ??= this.body.addChild(set(new Figure(), { x: 0, y: 250 }));
    this._playerFigure.update();
    this.ImageIcon.visible = false;
    set(this.body, { visible: true, ...uniformly(this.InitScale) });
  }
}
