/*
 * Runs what the banquet screens share while one of them shows. The constructor wires the folding
 * boxes, the list rows and the refresh button to the nodes of `place`. begin() fills the crowd and
 * the team and then listens on the bus, with `place` as the caller of each listener; end() drops
 * them by that caller. In between, bus events add, remove or mark figures, while listBosses() and
 * askToLeave() are left for the screen to call.
 */
import { bus } from '../../../../Common';
import type { BaseView } from '../../../../Core/View/BaseView';
import { views } from '../../../../Core/View/UIManager';
import type { Sprite } from '../../../../engine';
import { BaseItemRender, type ListOf } from '../../../../Manager/BaseItemRender';
import { EnumMusicType } from '../../../Common/enums';
import { sounds } from '../../../Sound/SoundManager';
import { Alert } from '../../../TipAlert/Alert';
import { BossEvent } from '../../BossEvent';
import { banquets } from '../../BossManager';
import { BanquetState } from '../../enums';
import { PanelBanquetInfoView } from '../PanelBanquetInfoView';
import { BossInfoItem, bossesInOrder } from './BossInfoItem';
import { BossTeamItem } from './BossTeamItem';
import { Fold } from './Fold';
import { RefreshItem } from './RefreshItem';

type SideNode = 'box_bossList' | 'btn_bossFold' | 'box_teamList' | 'btn_teamFold' | 'btn_refresh' | 'refreshItemNode';
type Place = BaseView & Record<SideNode, Sprite> & { bossList: ListOf<BossInfoItem>; teamList: ListOf<BossTeamItem> };

/** The figures of those who are present. */
interface Crowd {
  /**
   * Keyed by role id, by which the team events find the figure to mark.
   */
  readonly roleDic: Map<number, { setTeammate(isTeammate: boolean): void }>;
  refreshRoleList(): void;
  addRole(roleId: number): void;
  updateRole(roleId: number): void;
  removeRole(roleId: number): void;
  clear(): void;
}

const playMusic = (type: EnumMusicType) => sounds().PlayMusic(String(type));

/** What the hall and the sea have alike: guests who come and go, the boxes of bosses and team, and the way out. */
export class BanquetVisit {
  private readonly refreshItem: RefreshItem;
  private readonly folds: Fold[];

  constructor(
    private readonly place: Place,
    private readonly crowd: Crowd,
    bossBox: { open: number; folded: number },
  ) {
    this.refreshItem = new RefreshItem(place.btn_refresh, place.refreshItemNode);
    // The boss box gets its x positions from the caller; the team box moves 124 pixels, from x 596
    // to 720, in 150 ms.
    this.folds = [
      new Fold(place.box_bossList, place.btn_bossFold, { ...bossBox, ms: 300 }),
      new Fold(place.box_teamList, place.btn_teamFold, { open: 596, folded: 720, ms: 150 }),
    ];
    place.bossList.vScrollBar.wheel = false;
    BaseItemRender.setListHandler(place.bossList, BossInfoItem);
    BaseItemRender.setListHandler(place.teamList, BossTeamItem);
  }

  begin(music: EnumMusicType) {
    const { place, crowd } = this;
    banquets().endBossFightSettle();
    playMusic(music);
    views().closeView2(PanelBanquetInfoView);
    crowd.refreshRoleList();
    // Comes after the crowd is filled, since it marks only the figures that roleDic holds by then.
    this.refreshTeam();
    bus().on(BossEvent.BossEvent_BanquetRoleEnter, place, roleId => crowd.addRole(roleId));
    bus().on(BossEvent.BossEvent_BanquetRoleLeave, place, roleId => crowd.removeRole(roleId));
    bus().on(BossEvent.BossEvent_BanquetRoleUpdate, place, roleId => crowd.updateRole(roleId));
    bus().on(BossEvent.BossEvent_TeamUpdate, place, () => this.refreshTeam());
    bus().on(BossEvent.BossEvent_TeamJoin, place, roleId => this.markTeammate(roleId, true));
    bus().on(BossEvent.BossEvent_TeamLeave, place, roleId => this.markTeammate(roleId, false));
  }

  /** The place's own listeners end too. */
  end() {
    playMusic(EnumMusicType.MainUI);
    bus().offCallers(new Set([this.place]));
    this.crowd.clear();
    // A resting row rewrites its countdown every 100 ms; onDispose stops that timer.
    for (const cell of this.place.bossList.$cells) cell.renderScript?.onDispose();
    for (const fold of this.folds) fold.complete();
  }

  /** `wanted` is the id of the boss that the player has come for; it is told once. */
  listBosses() {
    // Read before goToBoss is cleared; a second call gives null for `wanted` unless it was set
    // again.
    const [wanted, bosses] = [banquets().goToBoss, bossesInOrder()];
    banquets().goToBoss = null;
    this.place.bossList.array = bosses;
    this.refreshItem.refresh();
    return { bosses, wanted };
  }

  askToLeave() {
    Alert.ShowAlert('确定退出宴会？', () => {
      // Decided when the player confirms, not when the dialog opens.
      if (banquets().isInBanquet) banquets().leaveState(BanquetState.banquet);
      else this.place.close();
    });
  }

  /**
   * The array holds slot numbers, and each row looks up its own teammate. Every figure is set
   * anew, so one who has left the team loses the mark.
   */
  private refreshTeam() {
    this.place.teamList.array = [0, 1];
    for (const [roleId, figure] of this.crowd.roleDic) figure.setTeammate(banquets().checkIsMyTeamate(roleId));
  }

  /**
   * For a single change: a teammate who isn't present has no figure and is skipped, but the slots
   * are redrawn all the same.
   */
  private markTeammate(roleId: number, isTeammate: boolean) {
    this.place.teamList.refresh();
    this.crowd.roleDic.get(roleId)?.setTeammate(isTeammate);
  }
}
