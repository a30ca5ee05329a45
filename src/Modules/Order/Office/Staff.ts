import { clock, type Picture, type Sprite, set } from '../../../engine';
import { Vec2 } from '../../CardFight/CommonUse/Vec2';
import { config } from '../../Config/ConfigManager';
import { EnumCardSkAnimType } from '../enums';
import { orders } from '../OrderManager';
import { CardRoleSK } from './CardRoleSK';
import type { OfficeEffects } from './OfficeEffects';
import { chooseShown, GetRolePosDatas, inLayer, type Spot } from './places';

const { Idle, Attack } = EnumCardSkAnimType;
const roleSkInitScale = 0.5;
/** How long a throw takes, and the operator's work. */
const actTime = 1000;
/** With how many employees the platforms 1 to 4 show. */
const platformsFrom = [12, 20, 19, 11];
/** On the stage, in the employee list. */
const newcomersStart = { x: 520, y: 946 };

/** The people in the office: the employees on their floors, and the operator at his desk. */
export class Staff {
  /** Whoever was shown once stays, hidden while she has no slot. */
  readonly _cardToRoleSkDict = new Map<number, CardRoleSK>();
  readonly _actRoleSK: CardRoleSK;
  readonly platforms: Picture[];
  /** By slot. */
  private _allCardIds: number[] = [];
  /** Until when each one works. */
  private readonly busyUntil = new Map<CardRoleSK, number>();
  private readonly layer: Sprite;
  private readonly anchors: readonly Spot[];
  private sparkStart: Vec2;

  constructor(
    private readonly root: Sprite,
    private readonly effects: OfficeEffects,
  ) {
    this.layer = root.findChild('NodeRoles');
    this.anchors = root.findChild('NodeRoleAtkPos').children;
    this.platforms = platformsFrom.map((_, i) => root.findChild(`ImageStage${i + 1}`));
    this._actRoleSK = new CardRoleSK(this.layer, 'res/DragonBones/Order/kpxr_worker.sk', 1);
    this._actRoleSK.SkPos = { x: 3, y: -56 };
    this.locate();
  }

  locate() {
    for (const role of this.everybody) role.UpddateGlobalPOs();
    this.sparkStart = inLayer(this.effects.layer, newcomersStart);
  }

  lineUp(cardIDs: readonly number[]) {
    this._allCardIds = chooseShown(cardIDs, id => orders().GetCardFinalAtkByID(id));
    for (const id of this._allCardIds) if (!this._cardToRoleSkDict.has(id)) this.hire(id);
    const newcomers = orders().GetNewActivationCardIDs();
    for (const [id, role] of this._cardToRoleSkDict) {
      const slot = this._allCardIds.indexOf(id);
      if (slot >= 0) this.place(role, slot);
      if (slot >= 0 && newcomers.length === 1 && newcomers[0] === id) this.welcome(id, role);
      else role.IsShow = slot >= 0;
    }
    this.UpdateRoleStageShow(this._allCardIds.length);
  }

  /** A later throw puts the end off. */
  work(role: CardRoleSK) {
    this.busyUntil.set(role, clock.now + actTime);
    role.SkChangeAnim(Attack);
  }

  /** The operator finishes what he has begun: further calls don't make him work longer. */
  operate() {
    if (!this.busyUntil.has(this._actRoleSK)) this.work(this._actRoleSK);
  }

  /** Whoever has finished rests again. */
  TwoFrameTimer(now: number) {
    for (const [role, until] of this.busyUntil) {
      if (until > now) continue;
      this.busyUntil.delete(role);
      role.SkChangeAnim(Idle);
    }
  }

  /** A pause cuts a welcome short: she is there when it goes on. */
  set isPaused(isPaused: boolean) {
    for (const role of this.everybody) role.isPaused = isPaused;
    if (!isPaused) return;
    this.root.timer.stopAll(this);
    for (const [id, role] of this._cardToRoleSkDict) role.IsShow = this._allCardIds.includes(id);
  }

  destroy() {
    this.isPaused = true;
    for (const role of this.everybody) role.Destroy();
    this._cardToRoleSkDict.clear();
  }

  private get everybody() {
    return [this._actRoleSK, ...this._cardToRoleSkDict.values()];
  }

  private hire(cardId: number) {
    const row = config().GetConfigByIdAync('card', cardId);
    if (!row) return;
    const role = new CardRoleSK(this.layer, row.roleSkPath, roleSkInitScale);
    role.IsShow = false;
    this._cardToRoleSkDict.set(cardId, role);
  }

  private place(role: CardRoleSK, slot: number) {
    const { pos, floorID, isLeft } = GetRolePosDatas(slot, this.anchors);
    set(role, { SkPos: pos, floorID, inFloorLeft: isLeft });
    role.Sk.zOrder = -slot;
  }

  /** Sparks fly from the list to her place, and she appears there. */
  private welcome(cardId: number, role: CardRoleSK) {
    const { Sk } = role;
    const at = (ms: number, step: () => void) =>
      this.root.timer.another(ms, this, () => this._allCardIds.includes(cardId) && step());
    at(1000, () => this.effects.ShowCardActivePar(this.sparkStart, Vec2.Vec2(Sk.x, Sk.y), 700));
    at(1700, () => this.effects.play('appearance', Sk));
    at(2300, () => set(role, { IsShow: true }));
  }

  private UpdateRoleStageShow(cardCount: number) {
    for (const [i, platform] of this.platforms.entries()) platform.visible = cardCount >= platformsFrom[i];
  }
}
