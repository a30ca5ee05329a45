import { bus, getInstance } from '../../../Common';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { showWorn } from '../../Common/nodes/showWorn';
import type { beauty_skin } from '../../Config/Tables';
import { heldOf } from '../../Package/heldOf';
import { CommonItem } from '../../Package/View/CommonItem';
import { ConAndSoulManager, mates } from '../ConAndSoulManager';
import { ConAndSoulModel } from '../ConAndSoulModel';
import { fashionRow } from '../lookups';
import { FashionProps } from './FashionProps';
import { SmFashionItemRender } from './SmFashionItemRender';
import { showPicture, solidStars } from './showing';

/** Her own dress, in place of a fashion's id. */
const none = 0;
/** Of the wear button. */
const equipX = { besideUpgrade: 547, alone: 473 };

const model = () => getInstance(ConAndSoulModel);

/** A soul mate's wardrobe: her fashions are activated, raised, put on and taken off here. */
export class PopViewSmFashion extends ui.ConAndSoulMate.PopViewSmFashionUI {
  declare fashionList: ListOf<SmFashionItemRender>;
  private smId = 0;
  private selectedFashionId = none;
  /** The figure in place of the picture. */
  private showSk = false;
  private readonly stars = solidStars(this.StarNode, 'Card');
  private readonly props = new FashionProps(this.propSprite, PopViewSmFashion);
  private readonly activateItem = this.activeContainer.addChild(new CommonItem());
  private readonly upgradeItem = this.itemContainer.addChild(new CommonItem());

  override onInit(smId: number) {
    this.smId = smId;
    this.selectedFashionId = this.mate?.Cfg.skins[0] ?? none;
    BaseItemRender.setListHandler(this.fashionList, SmFashionItemRender);
    this.btnClose.on('click', this, this.close, [true]);
    this.switchBox.on('click', this, this.onClickSwitch);
    this.btnActivate.on('click', this, this.onClickActivate);
    this.btnUpgrade.on('click', this, this.onClickUpgrade);
    this.btnEquip.on('click', this, this.onClickEquip);
    bus().on(ConAndSoulManager.EventSMFashionUpgrade, this, this.updateView);
    bus().on(ConAndSoulManager.EventSMAppearanceUpdate, this, this.updateView);
    bus().on(CommonEnum.EventKey_PackageItem, this, this.updateView);
  }

  override onShow() {
    this.updateView();
  }

  private get mate() {
    return mates().GetSoulMateData(this.smId);
  }

  private get wornId() {
    return this.mate?.P_Beauty?.skin ?? none;
  }

  private onClickSwitch() {
    this.showSk = !this.showSk;
    this.changing.play(0, false);
    this.updateView();
  }

  private onClickFashion(fashionId: number) {
    this.selectedFashionId = fashionId;
    this.changing.play(0, false);
    this.updateView();
  }

  /** She puts a new fashion on at once. */
  private onClickActivate() {
    if (model().BeautySkinUpgradeTos(this.smId, this.selectedFashionId)) this.wear(this.selectedFashionId);
  }

  private onClickUpgrade() {
    model().BeautySkinUpgradeTos(this.smId, this.selectedFashionId);
  }

  private onClickEquip() {
    this.wear(this.selectedFashionId === this.wornId ? none : this.selectedFashionId);
  }

  private wear(fashionId: number) {
    model().BeautySkinTos(this.smId, fashionId, this.mate?.P_Beauty?.bg ?? 0);
  }

  private updateView() {
    const { mate, selectedFashionId: selected, showSk } = this;
    if (!mate) return this.close();
    const held = mates().GetFashionData(selected);
    const row = selected === none ? null : fashionRow(selected, held?.star ?? 0);
    this.skSprite.url = (row && fashionRow(selected, 0)?.skeleton2) ?? mate.Cfg.defaultSkeleton2;
    showPicture(this.smIcon, row?.icon ?? mate.Cfg.composeIcon);
    this.portrait.visible = !showSk;
    this.skBase.visible = showSk;
    this.textName.text = row?.name ?? mate.Cfg.name;
    this.textCharm.text = `+${held?.charm ?? 0}`;
    this.props.show(row?.attr ?? []);
    this.stars.Show(!!held?.star);
    this.stars.MaxStarCount = row?.maxStar ?? 0;
    this.stars.NowStarNum = held?.star ?? 0;
    this.showActivation(held ? null : row);
    this.showOwnership(held ? row : null);
    const clickHandler = (id: number) => this.onClickFashion(id);
    this.fashionList.array = mate.Cfg.skins.map(id => ({ id, equiped: id === this.wornId, clickHandler }));
  }

  private showActivation(row: beauty_skin | null) {
    const canActivate = !!row && mates().CanActivateFashion(row.id);
    this.activateBox.visible = canActivate;
    this.textCantActivate.visible = !!row && !canActivate;
    if (!row) return;
    this.textCantActivate.text = row.activateHint;
    const [[, goodsId, count]] = row.items;
    this.activateItem.setDataByTypeId(goodsId);
    this.activateItem.SetNumTxt(`${heldOf(goodsId)}/${count}`);
  }

  private showOwnership(row: beauty_skin | null) {
    const canRise = !!row && row.star < row.maxStar;
    this.equipBox.visible = !!row;
    this.upgradeBox.visible = canRise;
    this.fullStars.visible = !!row && !canRise;
    if (!row) return;
    this.equipBox.x = canRise ? equipX.besideUpgrade : equipX.alone;
    showWorn(this.btnEquip, row.id === this.wornId);
    if (!canRise) return;
    const [[, goodsId, count]] = row.items;
    this.upgradeRedPoint.visible = mates().CanUpgradeFashion(row.id);
    this.btnUpgrade.gray = !this.upgradeRedPoint.visible;
    this.upgradeItem.setDataByTypeId(goodsId);
    this.upgradeItem.SetNumTxt(`${heldOf(goodsId)}/${count}`);
  }
}
