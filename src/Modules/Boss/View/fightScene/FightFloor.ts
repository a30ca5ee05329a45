import { Point, type Sprite } from '../../../../engine';
import { config } from '../../../Config/ConfigManager';
import { bossPlace } from '../../cls/UnitAction';
import { clonePart, type FightPart } from '../../item/clonePart';
import { RoleItemState } from '../../item/enums';
import type { RoleItem } from '../../item/RoleItem';
import type { SceneBoss } from '../SceneBoss';

type Spot = { x: number; y: number };

/** Where `Content` rests, and where it starts when the own role comes from the left, the right or the bottom. */
const rest = new Point(-180, 0);
const panStarts = [new Point(0, 0), new Point(-360, 0), new Point(-180, -320)];

const flashEffect = 185;
/** Milliseconds to vanish, and as many to appear. */
const blinkTime = 100;

const placeRow = (placeId: number) => config().GetConfigByIdAync('BossPos', placeId);

function put(node: Sprite, from: Spot, to = from, progress = 0) {
  node.x = from.x + (to.x - from.x) * progress;
  node.y = from.y + (to.y - from.y) * progress;
}

/** Where the figures stand: at their places, on their way there, or at the point of the one who holds the boss. */
export class FightFloor {
  /** Both by place. */
  private readonly placeNodes: Sprite[] = [];
  readonly playerNodeList: Point[];
  belongPoint = new Point();
  curBelongId: number | null = null;

  /** Each walker with its entrance, counted from 0. */
  private readonly roleMoveList = new Map<RoleItem, number>();
  private isChangeBelong = false;
  private changeBelongList: number[] = [];

  constructor(private readonly scene: SceneBoss) {
    const next = (): Sprite | null => scene.box_playerNode.childIfAny(`place${this.placeNodes.length}`);
    for (let node = next(); node; node = next()) this.placeNodes.push(node);
    this.playerNodeList = this.placeNodes.map(({ x, y }) => new Point(x, y));
  }

  prepare(bossSpot: Spot, belongSpot: Spot, belongId: number | null) {
    this.playerNodeList[bossPlace] = new Point(bossSpot.x, bossSpot.y);
    this.belongPoint = new Point(belongSpot.x, belongSpot.y);
    this.curBelongId = belongId;
    put(this.placeNodes[bossPlace], bossSpot);
  }

  /** Puts everything back where the layout has it. */
  clear() {
    this.roleMoveList.clear();
    this.changeBelongList = [];
    this.isChangeBelong = false;
    put(this.scene.Content, rest);
    for (const [place, node] of this.placeNodes.entries()) {
      this.scene.box_playerNode.setChildIndex(node, place);
      node.visible = true;
    }
  }

  hasPlaceForRole(placeId: number) {
    return placeId !== bossPlace && placeId in this.placeNodes;
  }

  /** The place node, with a copy of the part in it. */
  createItemNode(compName: FightPart, placeId: number) {
    const node = this.placeNodes[placeId];
    node.addChild(clonePart(compName)).name = 'roleItem';
    return node;
  }

  // Walking in

  /** It walks to its place, or stands there at once. An unknown entrance is the left one. */
  admit(item: RoleItem) {
    const row = placeRow(item.placeId);
    if (row) item.faceTo = row.faceTo;
    if (item.curState !== RoleItemState.enter) return this.roleReady(item);
    this.roleMoveList.set(item, row && panStarts[row.enterType - 1] ? row.enterType - 1 : 0);
  }

  walk() {
    const { leftEntranceNode, rightEntranceNode, bottomEntranceNode, Content } = this.scene;
    for (const [item, entrance] of this.roleMoveList) {
      const progress = item.getMoveProgress();
      if (item.isDestroy || progress < 0) this.endWalk(item);
      else {
        const start = [leftEntranceNode, rightEntranceNode, bottomEntranceNode][entrance];
        put(item.node, start, this.playerNodeList[item.placeId], progress);
        if (item.isMe) put(Content, panStarts[entrance], rest, progress);
      }
    }
  }

  private endWalk(item: RoleItem) {
    this.roleMoveList.delete(item);
    if (item.isDestroy) return;
    item.changeStage(item.stageAtRest);
    this.roleReady(item, false);
  }

  /** Without `imme`, the holder goes to its point with a flash. */
  private roleReady(item: RoleItem, imme = true) {
    put(item.node, this.playerNodeList[item.placeId]);
    if (item.isMe) put(this.scene.Content, rest);
    if (item.placeId !== this.curBelongId) return;
    if (imme) this.putAtBelongPoint(item.node);
    else this.playShanXianAni();
  }

  // The holder of the boss

  /** A new holder waits until the flash for the one before is over. */
  queueBelong(placeId: number) {
    this.changeBelongList.push(placeId);
    this.takeWaitingChanges();
  }

  private takeWaitingChanges() {
    while (!this.isChangeBelong) {
      const next = this.changeBelongList.shift();
      if (next === undefined) return;
      this.changeBelong(next);
    }
  }

  private changeBelong(belongId: number) {
    if (belongId === this.curBelongId) return;
    const former = this.holder;
    if (former) {
      put(former.node, this.playerNodeList[former.placeId]);
      // The markers stay behind the places.
      this.scene.box_playerNode.setChildIndex(former.node, Math.min(former.placeId + 1, this.placeNodes.length - 1));
    }
    this.curBelongId = belongId;
    this.playShanXianAni();
  }

  private get holder() {
    return this.scene.itemController?.getRoleItemByPlace(this.curBelongId);
  }

  private playShanXianAni() {
    const { holder } = this;
    const { tweenList, timer } = this.scene;
    if (holder?.curState !== RoleItemState.normal) return;
    this.isChangeBelong = true;
    tweenList.to(holder.node, { alpha: 0 }, blinkTime, () => {
      this.putAtBelongPoint(holder.node);
      tweenList.to(holder.node, { alpha: 1 }, blinkTime);
    });
    holder.addEffect(1, flashEffect, 500, [35, 52], [0, 0], [3, 3]);
    timer.after(2 * blinkTime, this, this.endFlash);
  }

  private endFlash() {
    this.isChangeBelong = false;
    this.takeWaitingChanges();
  }

  private putAtBelongPoint(node: Sprite) {
    put(node, this.belongPoint);
    this.scene.box_playerNode.setChildIndex(node, 0);
  }
}
