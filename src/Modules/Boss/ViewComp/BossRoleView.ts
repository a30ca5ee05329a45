import { Sprite } from '../../../engine';
import { Global } from '../../Common/Global';
import { growth } from '../../GrowSys/GrowSysManager';
import { banquets } from '../BossManager';
import { dress } from '../item/dress';
import type { faceLook } from '../item/enums';
import { ModelItem } from '../item/ModelItem';
import { TitleComp } from '../item/TitleComp';
import type { BanquetRole } from '../records';

type Unset = null | undefined;

/** A player who strolls about a banquet, with the soul mate and a name plate. The player's feet are its origin. */
export class BossRoleView extends Sprite {
  isTeammate = false;
  readonly modelItem: ModelItem;
  readonly titleCom: TitleComp;
  /** The names of the player's own actions end with it: "idle_<head>". */
  roleHead = '';

  private _id = 0;
  /** The action that each skeleton was last asked for; one that is still loading begins with it. */
  private readonly actions = ['idle', 'idle'];

  constructor(scale: number) {
    super();
    this.modelItem = new ModelItem(this, scale);
    this.titleCom = new TitleComp(this);
    this.titleCom.setPos(0, -this.modelItem.height);
  }

  get id() {
    return this._id;
  }

  get faceTo() {
    return this.modelItem.faceTo;
  }
  set faceTo(value: faceLook) {
    this.modelItem.faceTo = value;
  }

  setDataByRole(role: BanquetRole) {
    const { role_id, name, sex, fashion_id, title_id, beauty_id, beauty_skin, guild_name } = role;
    const head = growth().getHeadByHeroId(role.hero_id);
    this.setData(role_id, name, head, sex, fashion_id, title_id, beauty_id, beauty_skin, guild_name);
  }

  setData(
    roleId: number,
    roleName: string,
    roleHead: string,
    sex: number,
    fashionId: number | Unset,
    titleId: number | Unset,
    smId: number | Unset,
    smFashion: number | Unset,
    guildName?: string | null,
  ) {
    const { modelItem } = this;
    this._id = roleId;
    this.roleHead = roleHead;
    this.titleCom.setData(roleName, titleId ?? 0, guildName);
    this.setTeammate(this.isTeammate);
    modelItem.clearAllSk();
    const outfit = { sex, fashion_id: fashionId ?? 0, beauty_id: smId ?? 0, beauty_skin: smFashion ?? 0 };
    dress(modelItem, outfit, index => this.onSkLoaded(index));
    modelItem.setPos(modelItem.offset, 0);
  }

  /** Skeleton 0 is the player, 1 the soul mate. Every action loops. */
  playAni(index: number, actionName: string) {
    this.actions[index] = actionName;
    this.modelItem.playAni(index, index === 0 ? `${actionName}_${this.roleHead}` : actionName, true);
  }

  setTeammate(isTeammate: boolean) {
    this.isTeammate = isTeammate;
    this.titleCom.setNameColor(banquets().getNameColor(this._id === Global.role_id, isTeammate));
  }

  /** The soul mate changes sides; the player and the plate stay. */
  mirroring(isMirror: boolean) {
    const { modelItem } = this;
    modelItem.setPos(isMirror ? -modelItem.offset : modelItem.offset, 0);
    modelItem.mirroring(isMirror);
  }

  override destroy() {
    this.titleCom.destroy();
    this.modelItem.destroy();
    super.destroy();
  }

  protected onSkLoaded(index: number) {
    this.playAni(index, this.actions[index]);
  }
}
