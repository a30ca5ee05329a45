import type { Sprite } from '../../../../engine';
import { commonValue } from '../../../Config/commonValue';
import { Alert } from '../../../TipAlert/Alert';
import { guilds } from '../../GuildManager';
import { storeSettings } from '../../storeRules';
import type { PanelGuild } from '../PanelGuild';
import { model } from '../shared';
import { EquipShelf, storedPieces } from './EquipShelf';

/** The window in which the guild's leaders make room in the store. */
export class GuildCleanView {
  readonly shelf: EquipShelf;
  private readonly imgSelect: Sprite;

  constructor(private readonly screen: PanelGuild) {
    this.shelf = new EquipShelf(screen.cleanShelf, screen.cleanFilter, this);
    this.imgSelect = screen.cleanCheck.findChild('imgSelect');
    screen.labCond.text = commonValue(storeSettings.destroyingText) ?? '';
    screen.cleanCheck.on('click', this, this.onCkeck);
    screen.cleanClose.on('click', this, this.onClose);
    screen.btnDestroy.on('click', this, this.onClean);
  }

  get IsActive() {
    return this.screen.ItemCleanView.visible;
  }

  OnShow() {
    this.screen.ItemCleanView.visible = true;
    this.RefreshView();
  }

  onClose() {
    this.screen.ItemCleanView.visible = false;
    this.shelf.filter.close();
    this.shelf.show([]);
  }

  RefreshView() {
    this.shelf.show(storedPieces());
    this.screen.btnDestroy.gray = !this.shelf.hasPieces;
    this.imgSelect.visible = guilds().StoreCond === 1;
  }

  SelectType() {
    this.RefreshView();
  }

  private onCkeck() {
    const isOn = !this.imgSelect.visible;
    if (model().GuildStoreCondTos(isOn ? 1 : 0)) this.imgSelect.visible = isOn;
  }

  private onClean() {
    const ids = this.shelf.selectedIds;
    if (ids.length) Alert.ShowAlert(`确定销毁全部选中的${ids.length}件物品？`, () => model().GuildStoreDestoryTos(ids));
    else this.shelf.selectAll(true);
  }
}
