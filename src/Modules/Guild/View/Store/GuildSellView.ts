import { clock, type Sprite } from '../../../../engine';
import { equipment } from '../../../Equipment/EquipmentManager';
import { Alert } from '../../../TipAlert/Alert';
import { guilds } from '../../GuildManager';
import { isGoodEnough } from '../../storeRules';
import type { PanelGuild } from '../PanelGuild';
import { model } from '../shared';
import { EquipShelf } from './EquipShelf';

/** Milliseconds within which a second tap neither selects nor asks. */
const doubleTap = 500;

/** The window in which the player donates equipment from the bag. */
export class GuildSellView {
  readonly shelf: EquipShelf;
  private readonly imgSelect: Sprite;
  private lastTap = -doubleTap;

  constructor(private readonly screen: PanelGuild) {
    this.shelf = new EquipShelf(screen.sellShelf, screen.sellFilter, this);
    this.imgSelect = screen.sellCheck.findChild('imgSelect');
    screen.labSellTip.text = `1.${guilds().MiniStage}阶${guilds().MiniStar}星以上设备才可捐献`;
    screen.sellCheck.on('click', this, this.onCkeck);
    screen.sellClose.on('click', this, this.OnClose);
    screen.btnDonate.on('click', this, this.OnSell);
  }

  get IsActive() {
    return this.screen.ItemSellView.visible;
  }

  OnShow() {
    this.screen.ItemSellView.visible = true;
    this.UpdtListView();
  }

  OnClose() {
    this.screen.ItemSellView.visible = false;
    this.shelf.filter.close();
    this.shelf.show([]);
  }

  /** Nothing is selected afterwards. */
  UpdtListView() {
    const least = { step: guilds().MiniStage, star: guilds().MiniStar };
    const unbound = equipment().GetUnbindEquipList();
    this.shelf.show(unbound.filter(piece => isGoodEnough(piece, least)));
    this.screen.btnDonate.gray = !this.shelf.hasPieces;
    this.tick(false);
  }

  SelectType() {
    this.UpdtListView();
  }

  private tick(isTicked: boolean) {
    this.imgSelect.visible = isTicked;
    this.shelf.selectAll(isTicked);
  }

  private onCkeck() {
    this.tick(!this.imgSelect.visible);
  }

  private OnSell() {
    if (clock.now - this.lastTap < doubleTap) return;
    this.lastTap = clock.now;
    const ids = this.shelf.selectedIds;
    if (ids.length) Alert.ShowAlert(`确定捐献全部选中的${ids.length}件物品？`, () => model().GuildStoreSellTos(ids));
    else if (this.shelf.hasPieces) this.onCkeck();
  }
}
