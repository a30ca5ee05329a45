import { bus, sumOf } from '../../../../Common';
import { BaseItemRender } from '../../../../Manager/BaseItemRender';
import { CommonEnum } from '../../../Common/CommonEnum';
import { Tips } from '../../../TipAlert/Tips';
import { guilds } from '../../GuildManager';
import { isOfficer } from '../../rights';
import type { PanelGuild } from '../PanelGuild';
import { GuildRecordRender } from '../Render/GuildRecordRender';
import { model } from '../shared';
import { EquipShelf, storedPieces } from './EquipShelf';
import { GuildCleanView } from './GuildCleanView';
import { GuildSellView } from './GuildSellView';

const red = '#FF0000';

/** The equipment that members have donated, and that each of them may take for their score. */
export class GuildStorehouse {
  readonly shelf: EquipShelf;
  sellView: GuildSellView | null = null;
  cleanView: GuildCleanView | null = null;

  constructor(private readonly screen: PanelGuild) {
    this.shelf = new EquipShelf(screen.storeShelf, screen.storeFilter, this);
    BaseItemRender.setListHandler(screen.storeRecords, GuildRecordRender);
    screen.btnSell.on('click', this, this.OnBtnSell);
    screen.btnCleanStore.on('click', this, this.OnBtnClean);
    screen.btnExchange.on('click', this, this.OnBtnExchange);
    bus().on(CommonEnum.EventKey_GuildUpdateStoreEquip, this, this.UpdtView);
  }

  get IsActive() {
    return this.screen.storehouseView.visible;
  }

  SetVisible(show: boolean) {
    this.screen.storehouseView.visible = show;
  }

  OnShow() {
    this.SetVisible(true);
    this.screen.btnCleanStore.visible = isOfficer(guilds().SelfGuildJob);
    model().GuildStoreTos();
    this.sellView?.OnClose();
    this.cleanView?.onClose();
    this.shelf.filter.close();
    this.SetData();
    this.UpdtView();
  }

  onDispose() {
    bus().off(CommonEnum.EventKey_GuildUpdateStoreEquip, this, this.UpdtView);
  }

  // Redrawing

  SetData() {
    this.RefreshStoreView();
    this.showRecords();
    if (this.cleanView?.IsActive) this.cleanView.RefreshView();
  }

  UpdtStoreScore() {
    this.screen.labScore.text = guilds().StoreScore;
    this.SetCheckedScore();
  }

  UpdtView() {
    this.shelf.equipList.scrollTo(0);
  }

  UpdtSellView() {
    if (this.sellView?.IsActive) this.sellView.UpdtListView();
  }

  SelectType() {
    this.RefreshStoreView();
    this.UpdtView();
  }

  ClickHandler() {
    this.SetCheckedScore();
  }

  private RefreshStoreView() {
    const { labPackNum } = this.screen;
    const [count, capacity] = [guilds().StoreEquipList.length, guilds().GetStoreCellNum()];
    this.shelf.show(storedPieces(), capacity - count);
    labPackNum.text = `(${count}/${capacity})`;
    labPackNum.color = count === capacity ? red : '#60CC4E';
    this.UpdtStoreScore();
  }

  /** The newest is the last. */
  private showRecords() {
    const { storeRecords, noStoreRecords } = this.screen;
    const lines = guilds().StoreLogList;
    storeRecords.array = lines;
    storeRecords.scrollTo(lines.length - 1);
    noStoreRecords.visible = !lines.length;
  }

  private get cost() {
    return sumOf(this.shelf.selected, ({ score }) => score);
  }

  private SetCheckedScore() {
    const { cost } = this;
    this.screen.labNeedScore.text = cost < 1 ? '未选中' : cost;
    this.screen.labNeedScore.color = cost <= guilds().StoreScore ? '#ffe066' : red;
    this.screen.btnExchange.gray = !this.shelf.selectedIds.length || cost > guilds().StoreScore;
  }

  // Buttons

  private OnBtnExchange() {
    const ids = this.shelf.selectedIds;
    if (!ids.length) Tips.ShowTip('请选择要兑换的物品');
    else if (this.cost > guilds().StoreScore) Tips.ShowTip('积分不够');
    else if (model().GuildStoreBuyTos(ids)) {
      this.shelf.selectAll(false);
      this.SetCheckedScore();
    }
  }

  private OnBtnSell() {
    this.sellView ??= new GuildSellView(this.screen);
    this.sellView.OnShow();
  }

  private OnBtnClean() {
    if (!isOfficer(guilds().SelfGuildJob)) return Tips.ShowTip('您已经被降级，没有权限');
    this.cleanView ??= new GuildCleanView(this.screen);
    this.cleanView.OnShow();
  }
}
