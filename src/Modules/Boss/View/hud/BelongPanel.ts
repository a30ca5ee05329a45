/*
 * Drives a folding panel with two tabs over the view's own nodes, of which it keeps only the
 * chosen tab and the folded state. The refresh methods may be called at any time: a list is filled
 * only while its tab is chosen and the panel is unfolded. Changing the tab therefore refreshes
 * both lists, and the one that is not showing skips itself.
 */
import { getInstance } from '../../../../Common';
import { type Label, set } from '../../../../engine';
import { BaseItemRender } from '../../../../Manager/BaseItemRender';
import { Global } from '../../../Common/Global';
import { selectTab } from '../../../Common/tabs/selectTab';
import { GameStringUtil } from '../../../Common/texts/GameStringUtil';
import { banquets } from '../../BossManager';
import { BossModel } from '../../BossModel';
import { bossPlace } from '../../cls/UnitAction';
import type { BelongRank } from '../../records';
import type { PanelBossMainView } from '../PanelBossMainView';
import { BossInfoItem, bossesInOrder } from '../sides/BossInfoItem';
import { menuAtRow } from '../sides/teamMenu';

enum Tab {
  ranking,
  states,
}

const fight = () => banquets().getFightController();

/** The HUD's folding panel: who has the largest share in the boss and, on a second tab, which bosses rest. */
export class BelongPanel {
  private curTab = Tab.ranking;
  private isFold = false;

  constructor(private readonly view: PanelBossMainView) {
    const { belongList } = view;
    BaseItemRender.setListHandler(belongList, drawRank);
    BaseItemRender.setListHandler(view.stateList, BossInfoItem);
    belongList.mouseHandler = ({ type }, index) => {
      // A click on the own row opens no menu.
      const { role_id } = belongList.array[index];
      if (type === 'click' && role_id !== Global.role_id) menuAtRow(role_id);
    };
    view.tab_belong.selectHandler = index => this.onBelongTabChange(index);
    view.btn_fold.on('click', this, this.onFoldClick);
    view.btn_seize.on('click', this, onSeizeClick);
  }

  refreshBelongInfo() {
    const { belongInfo, tab_belong } = this.view;
    const { isGuildBanquet, isPersonBanquet, isTalentFight } = banquets();
    // The ranking has no place in these three kinds of fight, so the whole block is hidden and no
    // tab is selected.
    belongInfo.visible = !isGuildBanquet && !isPersonBanquet && !isTalentFight;
    if (belongInfo.visible && !this.isFold) selectTab(tab_belong, this.curTab);
  }

  refreshBelongList() {
    const controller = fight();
    if (!controller || !this.shows(Tab.ranking)) return;
    this.view.belongList.array = controller.belongList;
    // Whoever holds the boss already has nothing to seize.
    this.view.btn_seize.disabled = controller.getBossBelong()?.id === Global.role_id;
  }

  refreshStateList() {
    if (this.shows(Tab.states)) this.view.stateList.array = bossesInOrder();
  }

  private shows(tab: Tab) {
    return !this.isFold && this.curTab === tab;
  }

  private onBelongTabChange(tab: Tab) {
    // The tab is stored before the refreshes, because shows reads it to decide which list to fill.
    this.curTab = tab;
    this.view.box_belong.visible = tab === Tab.ranking;
    this.view.box_state.visible = tab === Tab.states;
    this.refreshBelongList();
    this.refreshStateList();
  }

  private onFoldClick() {
    this.isFold = !this.isFold;
    this.view.belongPanel.visible = !this.isFold;
    this.view.btn_fold.scaleX = this.isFold ? -1 : 1;
    // Lists are not filled while folded, so unfolding selects the remembered tab again.
    this.refreshBelongInfo();
  }
}

function drawRank(cell: PanelBossMainView['belongList']['$cells'][number], entry: BelongRank) {
  const { rank, role_id, name, belong } = entry;
  // The first rank takes precedence: the own role in first place is orange, and green only from
  // the second rank on.
  const color = rank === 1 ? '#ff8c11' : role_id === Global.role_id ? '#83db0f' : '#ffffff';
  set(cell.findChild<Label>('txt_rank'), { color, text: rank === 1 ? '首选' : String(rank) });
  set(cell.findChild<Label>('txt_name'), { color, text: name });
  set(cell.findChild<Label>('txt_value'), { color, text: GameStringUtil.GetMoneyFormatZh(belong) });
  cell.findChild('img_teamFlag').visible = banquets().checkIsMyTeamate(role_id);
}

/** Goes for the holder; for the boss while the holder is down. */
function onSeizeClick() {
  const [me, holder] = [fight()?.getMainRole(), fight()?.getBossBelong()];
  // The click has no effect without an own role or a holder, or when the holder is already the
  // target.
  if (!me || !holder || me.curTarget === holder.placeId) return;
  getInstance(BossModel).chooseTarget(holder.isDead ? bossPlace : holder.placeId);
}
