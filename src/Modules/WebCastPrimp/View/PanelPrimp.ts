import { bus } from '../../../Common';
import { views } from '../../../Core/View/UIManager';
import type { Label, Picture } from '../../../engine';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { EnumSoundType } from '../../Common/enums';
import { config } from '../../Config/ConfigManager';
import type { live_dress } from '../../Config/Tables';
import { growth } from '../../GrowSys/GrowSysManager';
import { furnish } from '../../WebCast/Room/furnish';
import { isInUse, putOn } from '../dresses';
import { DressType } from '../enums';
import { wardrobe } from '../PrimpManager';
import { PanelAllAttr } from './PanelAllAttr';
import { PanelPrimpList } from './PanelPrimpList';
import { cellsInView, PrimpIconItem } from './PrimpIconItem';
import { sparkle } from './pieces';

/** `scroll` brings the dress's place in the room into view. */
const tabs = [
  { type: DressType.bed, scroll: 0 },
  { type: DressType.toy, scroll: 90 },
  { type: DressType.curtain, scroll: 144 },
  { type: DressType.picture, scroll: 0 },
  { type: DressType.ornament, scroll: 120 },
];

const drawer = {
  open: { arrow: 'WebCast/live_attire_5.png', arrowY: 948, attrY: 899 },
  shut: { arrow: 'WebCast/live_attire_6.png', arrowY: 1235, attrY: 1150 },
};

/** The own room, and a drawer of dresses to try in it. */
export class PanelPrimp extends ui.WebCastPrimp.Panel_PrimpUI {
  declare itemList: ListOf<PrimpIconItem>;
  curIndex = 0;
  /** The dress that was picked last since the screen showed. */
  curSkin: live_dress | null = null;
  /** What stands in the room, tried or in use, by dress type − 1. */
  private standing: number[] = [];
  private lastInUse: number[] = [];

  override onInit() {
    this.closeBtn.on('click', this, this.close, [true]);
    this.attrBtn.on('click', this, this.clickAttrBtn);
    this.preBtn.on('click', this, this.step, [-1]);
    this.nextBtn.on('click', this, this.step, [1]);
    this.arrowImg.on('click', this, this.arrowHandler);
    this.tabBar.selectHandler = tab => this.onChangeTab(tab);
    this.itemList.hScrollBar.changeHandler = () => this.checkLRRedPoint();
    BaseItemRender.setListHandler(this.itemList, PrimpIconItem, this, this.itemList);
  }

  override onShow() {
    this.lastInUse = [...wardrobe().useId];
    this.initPrimp();
    this.onChangeTab(this.tabBar.selectedIndex);
    this.showStreamer(!this.itemBox.visible);
    bus().on(CommonEnum.EventKey_updatePrimp, this, this.updateView);
    bus().on(CommonEnum.EventKey_PackageItem, this, this.refreshList);
  }

  override onHide() {
    this.curSkin = null;
    this.showStreamer(false);
    bus().off(CommonEnum.EventKey_updatePrimp, this, this.updateView);
    bus().off(CommonEnum.EventKey_PackageItem, this, this.refreshList);
  }

  onPrimpList(type: DressType) {
    views().openView(PanelPrimpList, [type]);
  }

  private clickAttrBtn() {
    views().popView(PanelAllAttr);
  }

  // The room

  private initPrimp() {
    this.standing = [...wardrobe().useId];
    this.showRoom();
  }

  private showRoom() {
    furnish(this.scene, this.standing);
    for (const { type } of tabs) {
      const id = this.standing[type - 1];
      const dress = id ? config().GetConfigByIdAync('live_dress', id) : null;
      const tag: Picture = this.labels.findChild(`primp${type}/nameBg`);
      tag.visible = !!dress;
      tag.findChild<Label>('nameTxt').text = dress?.name ?? '';
    }
  }

  private updateView() {
    if (this.curSkin) this.tryOn(this.curSkin);
    else this.initPrimp();
    this.refreshList();
    this.celebrate();
  }

  private tryOn({ id, type }: live_dress) {
    this.standing[type - 1] = id;
    this.showRoom();
  }

  /** Greets a dress that has just been put to use. */
  private celebrate() {
    const { useId } = wardrobe();
    const changed = tabs.find(({ type }) => this.lastInUse.length && this.lastInUse[type - 1] !== useId[type - 1]);
    this.lastInUse = [...useId];
    if (changed) sparkle(this.labels.findChild(`primp${changed.type}/glitter`), EnumSoundType.ReceiveButton);
  }

  // The drawer

  private onChangeTab(tab: number) {
    const { type, scroll } = tabs[tab];
    const dresses = wardrobe().getSkinList(type);
    const used = dresses.findIndex(isInUse);
    if (used >= 0) this.curIndex = used;
    this.itemList.array = dresses;
    this.itemList.scrollTo(this.curIndex - cellsInView + 1);
    this.checkRedImg();
    this.bgScrollView.scrollTo(scroll, 0);
  }

  /** A tap only tries the dress. */
  onItemClick(index: number) {
    this.curIndex = index;
    this.curSkin = this.itemList.array[index];
    this.updateView();
  }

  /** An arrow puts the next dress to use, if the player has it. */
  private step(by: number) {
    const [ahead, back] = by > 0 ? [this.nextBtn, this.preBtn] : [this.preBtn, this.nextBtn];
    const dress = this.itemList.array[this.curIndex + by];
    if (!dress) {
      ahead.gray = true;
      return;
    }
    back.gray = false;
    this.curIndex += by;
    this.curSkin = dress;
    putOn(dress);
    this.itemList.scrollTo(this.curIndex);
    this.refreshList();
  }

  private refreshList() {
    this.itemList.refresh();
    this.checkRedImg();
  }

  private checkRedImg() {
    const points = [this.img_redPoint1, this.img_redPoint2, this.img_redPoint3, this.img_redPoint4, this.img_redPoint5];
    points.forEach((point, tab) => {
      point.visible = wardrobe().checkTypeRedPoint(tabs[tab].type);
    });
    this.checkLRRedPoint();
  }

  /** For the dresses that are out of view. */
  private checkLRRedPoint() {
    const { array, firstIndex } = this.itemList;
    const calls = ({ id }: live_dress) => wardrobe().checkSkinStar(id);
    this.left_redPoint.visible = array.slice(0, firstIndex).some(calls);
    this.right_redPoint.visible = array.slice(firstIndex + cellsInView).some(calls);
  }

  private arrowHandler() {
    this.itemBox.visible = !this.itemBox.visible;
    const { arrow, arrowY, attrY } = this.itemBox.visible ? drawer.open : drawer.shut;
    this.arrowImg.skin = arrow;
    this.arrowImg.y = arrowY;
    this.attrBtn.y = attrY;
    this.showStreamer(!this.itemBox.visible);
  }

  /** With the drawer shut, the room is seen as on air. */
  private showStreamer(isOnAir: boolean) {
    this.streamerSK.url = isOnAir ? growth().getMyFashionSKUrl() : '';
  }
}
