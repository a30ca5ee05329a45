import { bus, getInstance } from '../../../Common';
import { views } from '../../../Core/View/UIManager';
import { type List, Picture, type Sprite, set } from '../../../engine';
import { BaseItemRender, scriptOf } from '../../../Manager/BaseItemRender';
import type * as ui from '../../../ui';
import { Global } from '../../Common/Global';
import { fitList } from '../../Common/lists/fitList';
import { selectTab } from '../../Common/tabs/selectTab';
import { TabExComponet } from '../../Common/tabs/TabExComponet';
import type { Award } from '../../Config/rows/shapes';
import { rowsOf } from '../../Config/rowsOf';
import type { BanquetInfo } from '../../Config/Tables';
import { itemIn } from '../../Package/View/itemIn';
import { vips } from '../../Vip/VipManager';
import { BossEvent } from '../BossEvent';
import { BossManager, banquets } from '../BossManager';
import { BossModel } from '../BossModel';
import { addChance, showChancesLeft } from '../chancePurchase';
import { type Companions, usualCompanions } from '../companions';
import { refusalOf } from '../entryChecks';
import { BanquetType } from '../enums';
import type { BossRecord } from '../records';
import { type BossCell, PanelBanquetBossItem } from './PanelBanquetBossItem';
import { PanelBanquetInfoView } from './PanelBanquetInfoView';
import { PopBossLog } from './PopBossLog';

type Screen = ui.ParadiseLand.Page_LandSelectUI | ui.Boss.Panel_BanquetSelectUI;

export interface Guest {
  name: string;
  power: number;
  powerColor?: string;
  skRes: string;
  drops?: Award[];
}

/** What the screens that have a counter do differently. */
interface Host {
  guestOf(bossId: number | null): Guest | null;
  /** The boss to begin with, where that isn't the one chosen before. */
  preferredBoss?(list: BossRecord[]): BossRecord | null;
  onBanquetSelected?(banquet: BanquetInfo): void;
  go(banquet: BanquetInfo, companions: Companions, bossId: number | null): void;
}

/** The width of three drops. */
const dropRoom = 306;

const followLooks = {
  on: { skin: 'Boss/banquet_new_003.png', flag: 'Boss/banquet_new_005.png', label: '取消关注' },
  off: { skin: 'Boss/banquet_new_002.png', flag: 'Boss/banquet_new_004.png', label: '关注' },
};

/** Where the player chooses a banquet of one kind, one of its guests, and who comes along. */
export class BanquetCounter {
  curType: BanquetType | null = null;
  curBanquet: BanquetInfo | null = null;
  curBossId: number | null = null;
  companions: Companions = [0, 0, 0];
  readonly banquetTab: TabExComponet;
  private banquetTabList: BanquetInfo[] = [];
  private readonly bossList;
  private readonly awardList;

  constructor(
    private readonly screen: Screen,
    private readonly host: Host,
  ) {
    this.banquetTab = new TabExComponet(screen.tabExNode, 130, 158, 4);
    this.banquetTab.selectHandler = index => this.onBanquetSelected(index);
    this.bossList = screen.bossList as List<BossRecord, BossCell>;
    this.awardList = screen.awardList as List<Award>;
    for (const { scrollBar } of [this.bossList, this.awardList]) if (scrollBar) scrollBar.wheel = false;
    BaseItemRender.setListHandler(this.bossList, (cell, boss) => this.drawBoss(cell, boss));
    BaseItemRender.setListHandler(this.awardList, (cell, award) => itemIn(cell, 0.78).setDataByArray(award));

    const withBanquet = (act: (banquet: BanquetInfo) => void) => () => this.curBanquet && act(this.curBanquet);
    const taps = [
      [screen.btn_buy, ({ type }) => addChance(type)],
      [screen.btn_plan, ({ id }) => this.openPlan(id)],
      [screen.btn_record, ({ id }) => views().popView(PopBossLog, [id])],
      [
        screen.btn_attention,
        ({ id }) => getInstance(BossModel).focusBossTos(this.isFollowed ? 0 : 1, id, this.curBossId),
      ],
      [screen.btn_go, banquet => host.go(banquet, this.companions, this.curBossId)],
    ] satisfies [unknown, (banquet: BanquetInfo) => void][];
    for (const [button, act] of taps) button.on('click', this, withBanquet(act));
  }

  private get isLock() {
    return (this.curBanquet?.level_limit ?? 0) > Global.level;
  }

  private get isFollowed() {
    return getInstance(BossManager).focusBossDic.contain(this.curBossId);
  }

  /** `choose` selects the banquet, for which the companions are then chosen once. */
  open(choose: () => void) {
    getInstance(BossManager).endBossFightSettle();
    bus().on(BossEvent.BossEvent_BanquetListUpdate, this, this.updateLeftCnt);
    bus().on(BossEvent.BossEvent_BossListUpdate, this, this.onBossListUpdate);
    bus().on(BossEvent.BossEvent_BossAttentionUpdate, this, this.refreshBosses);
    choose();
    if (this.curBanquet) this.companions = usualCompanions(this.curBanquet.id);
  }

  close() {
    this.stopListening();
    views().closeView2(PanelBanquetInfoView);
  }

  stopListening() {
    bus().offCallers(new Set([this]));
  }

  /** Selects the current banquet if it is of this kind, else the best that the player may enter. */
  showKind(type: BanquetType) {
    const banquets = rowsOf('BanquetInfo').filter(banquet => banquet.type === type);
    const vip = vips().NowVipLevel;
    const [best] = banquets
      .filter(({ level_limit, vip_limit }) => level_limit <= Global.level && vip_limit <= vip)
      .sort((a, b) => b.level_limit - a.level_limit);
    const chosen = banquets.find(({ id }) => id === this.curBanquet?.id) ?? best;
    this.curType = type;
    this.banquetTabList = banquets;
    this.banquetTab.labels = banquets.map(({ name }) => name);
    showDividers(this.screen.box_tabLine, banquets.length - 1);
    selectTab(this.banquetTab, Math.max(0, banquets.indexOf(chosen)));
  }

  private onBanquetSelected(index: number) {
    this.curBanquet = this.banquetTabList[index] ?? null;
    this.refreshBossList([]);
    if (!this.curBanquet) return;
    const { screen, isLock } = this;
    const { id, type, level_limit, vip_limit, sight } = this.curBanquet;
    screen.btn_attention.visible = !isLock && type !== BanquetType.person;
    screen.txt_levelLimit.visible = isLock;
    screen.txt_levelLimit.text = String(level_limit);
    screen.btn_go.label = vip_limit > 0 ? `V${vip_limit}前往合作` : '前往合作';
    screen.img_sight.skin = sight;
    screen.arriving.play(0, false);
    this.greyWhatIsClosed();
    this.host.onBanquetSelected?.(this.curBanquet);
    getInstance(BossModel).getBossInfoTos(id);
  }

  private updateLeftCnt(type: BanquetType, used: number) {
    if (type === this.curType) showChancesLeft(this.screen.txt_leftCnt, type, used);
    this.greyWhatIsClosed();
  }

  /** For everybody, or for this player. */
  private greyWhatIsClosed() {
    const { btn_go, btn_attention, btn_buy } = this.screen;
    const isBarred = !!this.curBanquet && !!refusalOf(this.curBanquet, this.curBossId);
    btn_attention.gray = btn_buy.gray = !banquets().isOpen;
    btn_go.gray = !banquets().isOpen || isBarred;
  }

  private onBossListUpdate(banquetId: number, list: BossRecord[] | null) {
    if (banquetId === this.curBanquet?.id) this.refreshBossList(list ?? []);
  }

  /** Without bosses the one that was chosen stays. */
  private refreshBossList(bosses: BossRecord[]) {
    const list = bosses.toSorted((a, b) => a.boss_id - b.boss_id);
    this.bossList.array = list;
    this.screen.box_noBosses.visible = !list.length;
    if (!list.length) return this.bossList.scrollTo(0);
    const chosen = this.host.preferredBoss?.(list) ?? list.find(({ boss_id }) => boss_id === this.curBossId);
    if (chosen && chosen.boss_id !== this.curBossId) this.bossList.scrollTo(list.indexOf(chosen));
    this.chooseBoss((chosen ?? list[0]).boss_id);
  }

  private drawBoss(cell: BossCell, boss: BossRecord) {
    const item: PanelBanquetBossItem = scriptOf(cell, () => {
      cell.on('click', this, () => this.chooseBoss(item.getBossData()?.boss_id ?? null));
      return new PanelBanquetBossItem(cell);
    });
    item.SetData(boss, boss.boss_id === this.curBossId);
  }

  private chooseBoss(bossId: number | null) {
    this.curBossId = bossId;
    this.refreshBosses();
  }

  private refreshBosses() {
    this.bossList.refresh();
    this.greyWhatIsClosed();
    const guest = this.host.guestOf(this.curBossId);
    if (guest) this.showGuest(guest);
  }

  private showGuest({ name, power, powerColor, skRes, drops }: Guest) {
    const { screen } = this;
    screen.txt_name.text = name;
    screen.txt_power.text = String(power);
    if (powerColor) screen.txt_power.color = powerColor;
    screen.guestFigure.url = skRes;
    screen.img_greeter.visible = screen.box_noAwards.visible = false;
    this.showDrops(drops ?? []);
    if (this.isLock) return;
    const { skin, flag, label } = this.isFollowed ? followLooks.on : followLooks.off;
    set(screen.btn_attention, { skin, label });
    screen.img_attentionFlag.skin = flag;
  }

  /** In the middle, and as many side by side as there is room for. */
  private showDrops(drops: Award[]) {
    this.awardList.array = drops;
    fitList(this.awardList);
    this.awardList.width = Math.min(dropRoom, this.awardList.width);
  }

  private openPlan(banquetId: number) {
    const onPlanChange = (...companions: Companions) => {
      this.companions = companions;
    };
    views().popView(PanelBanquetInfoView, [banquetId, onPlanChange, ...this.companions]);
  }
}

/** The layout has the first line between two tabs; more are made when they are needed, and kept. */
function showDividers(box: Sprite, count: number) {
  const { skin } = box.children[0] as Picture;
  for (let i = box.children.length; i < count; i++) {
    box.addChild(set(new Picture(skin), { x: 158 + 160 * i, y: 34 }));
  }
  for (const [i, line] of box.children.entries()) line.visible = i < count;
}
