import { bus, getInstance, sumOf } from '../../../Common';
import type { Box, Label, List } from '../../../engine';
import { BaseItemRender, scriptOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { EnumSoundType } from '../../Common/enums';
import { showStars } from '../../Common/nodes/numberedChildren';
import { showWorn } from '../../Common/nodes/showWorn';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import { rowsOf } from '../../Config/rowsOf';
import type { fashion } from '../../Config/Tables';
import type { p_fashion } from '../../Net/Proto';
import { heldOf } from '../../Package/heldOf';
import { CommonItem } from '../../Package/View/CommonItem';
import { Figure } from '../../Player/View/Figure';
import { sounds } from '../../Sound/SoundManager';
import { growth } from '../GrowSysManager';
import { GrowSysModel } from '../GrowSysModel';
import { all, highestStar } from '../rules';
import { FashionItem, ticketOf } from './FashionItem';

type Bonus = [name: string, value: string, fightPoint: number];

/** The fitting room: any fashion can be tried on; those that the player has can be worn and raised. */
export class PanelFashionView extends ui.GrowSys.Panel_FashionUI {
  declare fashionList: List<fashion, Box>;
  declare attrList: List<Bonus, Box>;
  selectedFashion = -1;
  /** Of the selected fashion; -1 while the player hasn't got it. */
  private shownStar = -1;
  private readonly _fg = this.figureNode.addChild(new Figure(false));
  private readonly _item = this.itemNode.addChild(new CommonItem());

  override onInit() {
    this.btn_dress.on('click', this, this.onDressClick);
    this.btn_upgrade.on('click', this, this.onUpgradeClick);
    BaseItemRender.setListHandler(this.attrList, drawBonus);
    BaseItemRender.setListHandler(this.fashionList, (cell, row) => {
      const item = scriptOf(cell, () => new FashionItem(cell, id => this.tryOn(id)));
      item.setData(row, row.id === this.selectedFashion);
    });
    this.fashionList.array = rowsOf('fashion').filter(({ isDisplay }) => isDisplay > 0);
  }

  override onShow() {
    bus().on(CommonEnum.EventKey_RefreshFashion, this, this.onRefreshFashion);
    bus().on(CommonEnum.EventKey_PackageItem, this, this.refreshFashionInfo);
    this.onRefreshFashion(all);
  }

  override onHide() {
    bus().off(CommonEnum.EventKey_RefreshFashion, this, this.onRefreshFashion);
    bus().off(CommonEnum.EventKey_PackageItem, this, this.refreshFashionInfo);
  }

  private onRefreshFashion(id: number) {
    if (id === all) return this.selectWorn();
    if (id !== this.selectedFashion) return this.fashionList.refresh();
    const before = this.shownStar;
    this.refreshFashionInfo();
    if (this.shownStar <= before) return;
    this.shining.play(0, false);
    sounds().PlaySound(EnumSoundType.StarPromote);
  }

  private selectWorn() {
    const rows = this.fashionList.array;
    const worn = rows.findIndex(({ id }) => id === growth().curFashionId);
    const index = Math.max(0, worn);
    this.tryOn(rows[index]?.id ?? -1);
    this.fashionList.scrollTo(index);
  }

  private tryOn(id: number) {
    if (id !== this.selectedFashion) this.changing.play(0, false);
    this.selectedFashion = id;
    this.refreshFashionInfo();
  }

  private onDressClick() {
    const id = this.selectedFashion;
    if (id > 0) getInstance(GrowSysModel).dressFashionTos(id === growth().curFashionId ? 0 : id);
  }

  private onUpgradeClick() {
    if (this.selectedFashion > 0) getInstance(GrowSysModel).upgradeFashionTos(this.selectedFashion);
  }

  private refreshFashionInfo() {
    const row = this.fashionList.array.find(({ id }) => id === this.selectedFashion);
    if (!row) return;
    const owned = growth().getFashionInfo(row.id);
    this.shownStar = owned?.star ?? -1;
    this._fg.setRoleData(0, 0, row.id);
    this.txt_fashionName.text = row.name;
    showStars(this.box_star, this.shownStar);
    this.showBonuses(row, owned);
    this.showNextStep(row, owned);
    this.fashionList.refresh();
  }

  private showBonuses(row: fashion, owned: p_fashion | null) {
    const texts = owned
      ? owned.attrs.map(GameStringUtil.EffectToArrayData2)
      : row.attr.map(GameStringUtil.EffectToArrayData3);
    const bonuses = texts.filter(text => text !== null);
    this.attrList.array = bonuses;
    this.txt_fightPoint.text = sumOf(bonuses, ([, , share]) => share);
  }

  private showNextStep(row: fashion, owned: p_fashion | null) {
    const star = owned?.star ?? 0;
    const isFull = star >= highestStar;
    const held = heldOf(ticketOf(row));
    const isEnough = !isFull && held >= row.nums[star];
    this.btn_dress.visible = !!owned;
    showWorn(this.btn_dress, row.id === growth().curFashionId);
    this.btn_dress.x = isFull ? 470 : 550;
    this.txt_max.visible = isFull;
    this.box_upgrade.visible = this.btn_upgrade.visible = !isFull;
    this.upgradeRedPoint.visible = isEnough;
    this.btn_upgrade.gray = !isEnough;
    if (isFull) return;
    this.btn_upgrade.label = owned ? '升星' : '激活';
    this.btn_upgrade.x = owned ? 400 : 460;
    this.txt_activeTip.text = owned ? '升星消耗' : '激活消耗';
    this._item.setDataByTypeId(ticketOf(row));
    this.curItemNum.text = held;
    this.curItemNum.color = isEnough ? '#4af48a' : '#ff1515';
    this.costItemNum.text = `/${row.nums[star]}`;
  }
}

function drawBonus(cell: Box, [name, value]: Bonus, index: number) {
  cell.findChild<Label>('txt_attrName').text = name;
  cell.findChild<Label>('txt_attrValue').text = `+${value}`;
  cell.findChild('bg').visible = index % 2 === 0;
}
