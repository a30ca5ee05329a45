/*
 * Shows the mainland banquets under one tab for each open kind and leaves the banquet and guest on
 * display to a BanquetCounter. onShow opens the counter, sets its starting point and rebuilds the
 * tabs; a change of tab makes the counter show that kind and requests its list. The functions at
 * the end supply the counter with guest details, a preferred guest and the way into the banquet.
 * While the view is shown, list updates refresh the red points.
 */
import { bus, getInstance } from '../../../Common';
import * as ui from '../../../ui';
import { Global } from '../../Common/Global';
import { numberedChildren } from '../../Common/nodes/numberedChildren';
import { selectTab } from '../../Common/tabs/selectTab';
import type { BanquetInfo } from '../../Config/Tables';
import { growth } from '../../GrowSys/GrowSysManager';
import { BossEvent } from '../BossEvent';
import { banquets } from '../BossManager';
import { BossModel } from '../BossModel';
import type { Companions } from '../companions';
import { BanquetType } from '../enums';
import { banquetRow, bossSetting, talentRow } from '../lookups';
import type { BossRecord } from '../records';
import { BanquetCounter, type Guest } from './BanquetCounter';

const navType = [BanquetType.normal, BanquetType.city, BanquetType.person];
const tabPitch = 181;

/** The banquets on the mainland, by their kinds. */
export class PanelBanquetSelectView extends ui.Boss.Panel_BanquetSelectUI {
  readonly counter = new BanquetCounter(this, {
    guestOf,
    go,
    // This reads the counter from within its own initialiser, which works as long as the counter's
    // constructor doesn't call it.
    preferredBoss: (list): BossRecord | null => (this.counter.curType === BanquetType.person ? bestMatch(list) : null),
  });
  /** The kinds that are open to the player. */
  private navTabList: BanquetType[] = [];

  override onInit() {
    this.tab_nav.selectHandler = index => this.onTabTypeChange(index);
  }

  /** Without parameters it begins where the player has been last. */
  override onShow(type?: BanquetType, banquetId?: number, bossId?: number) {
    const { counter } = this;
    bus().on(BossEvent.BossEvent_BanquetListUpdate, this, this.refreshRedPoint);
    counter.open(() => {
      const { banquetCfg: last, bossId: lastBoss } = banquets();
      counter.curBanquet = type ? banquetRow(banquetId) : last;
      // An asked kind brings its own guest or none, so that the last guest doesn't slip in. With
      // neither an asked kind nor a last banquet, the counter's guest stays.
      if (type) counter.curBossId = bossId ?? null;
      else if (last) counter.curBossId = lastBoss;
      this.refreshBanquetTypeTab(type ?? last?.type ?? counter.curType);
    });
    this.living.play(0, true);
  }

  override onHide() {
    bus().off(BossEvent.BossEvent_BanquetListUpdate, this, this.refreshRedPoint);
    this.counter.close();
    this.living.stop();
  }

  override onDispose() {
    this.counter.stopListening();
  }

  private refreshBanquetTypeTab(wanted: BanquetType | null) {
    const open = navType.filter(type => Global.level >= banquets().getOpenLevel(type));
    // Stored before a tab is selected, because tabs and red points find their kinds here by index.
    this.navTabList = open;
    this.tab_nav.labels = open.map(type => banquets().getBanquetNameByType(type)).join(',');
    // The pitch includes a gap after each tab and the last tab needs none: two kinds give 362 less
    // one gap.
    this.tab_nav.width = open.length * tabPitch - this.tab_nav.space;
    // A kind that is missing or still locked falls back to the first tab.
    selectTab(this.tab_nav, wanted && open.includes(wanted) ? open.indexOf(wanted) : 0);
    this.refreshRedPoint();
  }

  private onTabTypeChange(index: number) {
    const type = this.navTabList[index];
    if (!type) return;
    this.box_buy.visible = type !== BanquetType.city;
    this.txt_tip.text = tipOf(type);
    this.box_tip.visible = !!this.txt_tip.text;
    this.counter.showKind(type);
    getInstance(BossModel).getBanquetListTos(type);
  }

  private refreshRedPoint() {
    for (const [i, point] of numberedChildren(this.box_redPoint, 'img_redPoint', 0).entries()) {
      // Points beyond the open tabs are hidden without asking for their kind.
      point.visible = i < this.navTabList.length && banquets().checkRedPointByType(this.navTabList[i]);
    }
    // Three tabs give 2 * 181 + 38 = 400; the lower bound keeps 38 when no kind is open.
    this.box_redPoint.width = Math.max(0, this.navTabList.length - 1) * tabPitch + 38;
  }
}

/**
 * An empty result makes the caller hide the tip's box.
 */
function tipOf(type: BanquetType) {
  if (type === BanquetType.normal) return '国际晚宴中组队达成合作，\n队伍中每人都会获得一份奖励';
  return type === BanquetType.city ? `若进入vip等级不满足的宴会，\n需要每次花费${bossSetting(17) ?? 0}绑钻` : '';
}

function guestOf(bossId: number | null): Guest | null {
  const row = talentRow(bossId);
  const { fightPoint } = growth();
  // Red needs more power than the player has; equal power is still green.
  return row && { ...row, drops: row.awards, powerColor: row.power > fightPoint ? '#fa2323' : '#23df54' };
}

/** The guest of the highest level that isn't above the player's. */
function bestMatch(list: BossRecord[]) {
  const levelOf = ({ boss_id }: BossRecord) => talentRow(boss_id)?.level ?? 0;
  // With guests of levels 10, 20 and 30, a player of level 25 gets the one of 20, and a player of
  // level 5 the first in the list. The filter makes a new array, so sorting leaves the caller's
  // order alone.
  return list.filter(boss => levelOf(boss) <= Global.level).sort((a, b) => levelOf(b) - levelOf(a))[0] ?? list[0];
}

/** To a personal banquet one comes without a car, and without the arrival that shows it. */
function go({ id, type }: BanquetInfo, [smId, carId]: Companions, bossId: number | null) {
  const byCar = type !== BanquetType.person;
  banquets().enterBanquet(id, smId, byCar ? carId : 0, 0, byCar, bossId);
}
