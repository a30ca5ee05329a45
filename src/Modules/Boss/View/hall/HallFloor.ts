import { type Panel, type Sprite, set, Tween } from '../../../../engine';
import { Global } from '../../../Common/Global';
import { banquets } from '../../BossManager';
import { faceLook } from '../../item/enums';
import type { BanquetRole } from '../../records';
import { BossRoleCamera } from '../../ViewComp/BossRoleCamera';
import { BossRoleView } from '../../ViewComp/BossRoleView';
import { menuAtFigure } from '../sides/teamMenu';

type Spot = { x: number; y: number };

/** The floor is cut into squares, and each guest stands in one of its own, away from the edges. */
const square = { side: 100, padding: 30 };
/** A square beside a taken one is drawn anew: side by side, two name plates would cover each other. */
const drawsPerGuest = 6;
const msPerPixel = 5;

const drawn = (count: number) => Math.floor(Math.random() * count);
const squareOf = ({ x, y }: Spot) => `${Math.floor(x / square.side)},${Math.floor(y / square.side)}`;

/** The players in the hall. The others stand still; the own figure walks, and the room scrolls along. */
export class HallFloor {
  /** By role id, the own figure among them. */
  readonly roleDic = new Map<number, BossRoleView>();
  private camera: BossRoleCamera | null = null;
  private readonly walk = new Tween();

  /** `arrival`: where the own figure begins, in the layer's coordinates. */
  constructor(
    private readonly room: Panel,
    private readonly layer: Sprite,
    private readonly arrival: Spot,
  ) {}

  get me() {
    return this.roleDic.get(Global.role_id) ?? null;
  }

  // Coming and going

  refreshRoleList() {
    this.clear();
    for (const { value } of banquets().banquetRoleDic.getEntrys()) this._addRole(value);
  }

  clear() {
    for (const roleId of this.roleDic.keys()) this.removeRole(roleId);
  }

  addRole(roleId: number) {
    const role = banquets().banquetRoleDic.get(roleId);
    if (this.roleDic.has(roleId)) this.updateRole(roleId);
    else if (role) this._addRole(role);
  }

  updateRole(roleId: number) {
    const role = banquets().banquetRoleDic.get(roleId);
    if (role) this.roleDic.get(roleId)?.setDataByRole(role);
  }

  /** A walk ends with its figure. */
  removeRole(roleId: number) {
    this.roleDic.get(roleId)?.destroy();
    this.roleDic.delete(roleId);
    if (roleId !== Global.role_id) return;
    this.camera?.onDestroy();
    this.camera = null;
    this.room.hScrollBar.touchScroll = true;
  }

  private _addRole(role: BanquetRole) {
    const isMe = role.role_id === Global.role_id;
    const { x, y } = isMe ? this.arrival : this.freeSpot();
    const figure = this.layer.addChild(set(new BossRoleView(0.75), { x, y, zOrder: y }));
    this.roleDic.set(role.role_id, figure);
    figure.setTeammate(banquets().checkIsMyTeamate(role.role_id));
    figure.setDataByRole(role);
    if (!isMe) return void figure.on('click', this, () => menuAtFigure(figure.id));
    set(figure, { name: 'my', mouseEnabled: false });
    updateMyIndex(figure);
    this.camera = new BossRoleCamera(this.room, figure);
    this.camera.startFollow();
  }

  /** In a square drawn by chance; if that is taken, in the first free one, which may lie just beyond the floor. */
  private freeSpot(): Spot {
    const { side, padding } = square;
    const [columns, rows] = [this.layer.width, this.layer.height].map(length => Math.floor(length / side));
    const others = [...this.roleDic.values()].filter(figure => figure !== this.me);
    const taken = new Set([this.arrival, ...others].map(squareOf));
    const hasNeighbour = ({ x, y }: Spot) => [x - side, x + side].some(x => taken.has(squareOf({ x, y })));
    const draws = Array.from({ length: drawsPerGuest }, () => ({ x: side * drawn(columns), y: side * drawn(rows) }));
    const wished = draws.find(corner => !hasNeighbour(corner)) ?? draws[0];
    const candidates = [wished];
    if (taken.has(squareOf(wished))) {
      for (let x = 0; x <= columns; x++) for (let y = 0; y <= rows; y++) candidates.push({ x: side * x, y: side * y });
    }
    const { x, y } = candidates.find(corner => !taken.has(squareOf(corner))) ?? wished;
    return { x: x + padding + drawn(side - 2 * padding), y: y + padding + drawn(side - 2 * padding) };
  }

  // Walking

  /** A new walk drops the one that is under way, and with it what was to happen on its arrival. */
  playerTo(x: number, y: number, onArrival?: () => void) {
    const { me } = this;
    if (!me) return onArrival?.();
    const distance = Math.hypot(x - me.x, y - me.y);
    const done = () => {
      this.setWalking(me, false);
      onArrival?.();
    };
    this.walk.stop();
    if (!distance) return done();
    me.faceTo = x > me.x ? faceLook.right : faceLook.left;
    this.room.hScrollBar.stopScroll();
    this.setWalking(me, true);
    this.walk.to(me, { x, y }, msPerPixel * distance, { step: () => updateMyIndex(me), done });
  }

  private setWalking(me: BossRoleView, isWalking: boolean) {
    for (const index of [0, 1]) me.playAni(index, isWalking ? 'walk' : 'idle');
    this.room.hScrollBar.touchScroll = !isWalking;
  }
}

/** Who stands lower covers who stands higher; the own figure also covers those on its own line. */
function updateMyIndex(me: BossRoleView) {
  me.zOrder = Math.floor(me.y) + 0.5;
}
