import { tell } from '../../../Common';
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { clock, Picture, SkeletonPlayer, Sprite, set } from '../../../engine';
import * as ui from '../../../ui';
import { Vec2 } from '../../CardFight/CommonUse/Vec2';
import { Global } from '../../Common/Global';
import { config } from '../../Config/ConfigManager';
import { growth } from '../../GrowSys/GrowSysManager';
import type { RoleData } from '../Data/RoleData';
import { EventClickRole, EventRoleMoveEnd } from './avatarEvents';

const nameColors = { own: '#22df53', other: '#ffffff' };
const titlePlace = { x: 0, y: -257, anchorX: 0.5, anchorY: 1, scaleX: 0.6, scaleY: 0.6 };

/** The figure of one player, with name and title. Its origin lies between the feet. */
export class RoleItemView extends ui.BusyCompetition.RoleItemUI {
  roleData: RoleData | null = null;
  /** Whether the figure lies on the floor. A skeleton that loads late lies down too. */
  isBeaten = false;
  readonly skRole = this.RoleNode.addChild(new SkeletonPlayer());
  readonly clickAreaWH = Vec2.Vec2(80, 210);
  readonly _clickArea = this.addChild(new Sprite());

  private imgTitle = set(this.ImgTitle, titlePlace);
  private readonly _roleScale = this.RoleNode.scaleX;
  private readonly _moveStartPos = new Vec2();
  private readonly _moveDesPos = new Vec2();
  private _moveStartTime = 0;
  private _moveTime = 0;
  private _inMove = false;
  private isCleaned = false;

  constructor() {
    super();
    const { x: width, y: height } = this.clickAreaWH;
    set(this._clickArea, { x: -width / 2, y: -height, width, height });
    this._clickArea.on('click', this, this.OnClick);
  }

  /** Without a role, what shows stays. */
  SetRoleData(role: RoleData | null) {
    this.roleData = role;
    if (role) this.SetData(role.name, role.sex, role.fashionID, role.titleID);
  }

  SetData(roleName: string, sex: number, fashionId: number | null, titleId: number) {
    this.isCleaned = false;
    this.TxtName.text = roleName;
    this.TxtName.color = this.roleData?.roleID === Global.role_id ? nameColors.own : nameColors.other;
    this.SetTitle(titleId);
    this.skRole.load(growth().getFashionSKUrl(fashionId ?? 0, sex), () => this.SkLoadEndCB());
  }

  SetTitle(titleId: number) {
    const row = titleId ? config().GetConfigByIdAync('title', titleId) : null;
    if (row) {
      this.InitTitleImg();
      loadPicture(this.imgTitle, row.res);
    }
    this.imgTitle.visible = !!row;
  }

  /** False while there is no skeleton. */
  SkAnim(actName: string, loop: boolean): boolean {
    const { skRole } = this;
    // A hero of the other sex has a head that this skeleton doesn't know.
    if (!skRole.play(actName, loop, false)) skRole.play(actName.split('_')[0], loop, false);
    return skRole.ready;
  }

  /** Plays an action under the name that it has for this role's head. */
  act(action: string, loop: boolean) {
    this.SkAnim(this.roleData ? `${action}_${this.roleData.roleHeadID}` : action, loop);
  }

  ChangeRoleFace(left: boolean) {
    this.RoleNode.scaleX = left ? this._roleScale : -this._roleScale;
  }

  IsRoleFaceLeft() {
    return this.RoleNode.scaleX > 0;
  }

  get InMove() {
    return this._inMove;
  }

  /** The caller plays the walk, and calls `UpdateMovePos` in each frame. */
  WalkToPos({ x, y }: { x: number; y: number }, time: number) {
    set(this._moveStartPos, { x: this.x, y: this.y });
    set(this._moveDesPos, { x, y });
    this._moveStartTime = clock.now;
    this._moveTime = time;
    this._inMove = true;
    this.ChangeRoleFace(x <= this.x);
  }

  UpdateMovePos() {
    if (!this._inMove) return;
    const { _moveStartPos: from, _moveDesPos: to } = this;
    const left = this._moveTime > 0 ? Math.max(0, 1 - (clock.now - this._moveStartTime) / this._moveTime) : 0;
    this.x = to.x + (from.x - to.x) * left;
    this.y = to.y + (from.y - to.y) * left;
    this.zOrder = this.y;
    if (!left) this.WalkEndCB();
  }

  /** Nothing moves any more until it is given a role again. */
  Clean() {
    this.TxtName.text = '';
    this.imgTitle.visible = false;
    this.skRole.stop();
    this._inMove = this.isBeaten = false;
    this.isCleaned = true;
  }

  /** A loaded picture ends with the page on which the avatar stood. */
  private InitTitleImg() {
    if (!this.imgTitle.destroyed) return;
    this.imgTitle = set(new Picture(), titlePlace);
    this.addChildAt(this.imgTitle, this.children.indexOf(this.TxtName) + 1);
  }

  private SkLoadEndCB() {
    const { clips, clipIndex } = this.skRole;
    if (this.isCleaned) this.skRole.stop();
    else if (this.isBeaten) this.act('lose6', true);
    // A skeleton that was there at once may be in the middle of an action.
    else if (clips[clipIndex]?.startsWith('idle')) this.act('idle', true);
  }

  private WalkEndCB() {
    this._inMove = false;
    this.act('idle', true);
    if (this.roleData) tell(EventRoleMoveEnd, [this.roleData.roleID]);
  }

  private OnClick() {
    if (this.roleData) tell(EventClickRole, [this.roleData, this.x, this.y]);
  }
}
