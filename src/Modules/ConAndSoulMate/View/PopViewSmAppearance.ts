import { bus, getInstance } from '../../../Common';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import type { SoulMate_Appearance } from '../../Config/Tables';
import { ConAndSoulManager } from '../ConAndSoulManager';
import { ConAndSoulModel } from '../ConAndSoulModel';
import { rowOf } from '../lookups';
import { SoulMateRoleView } from './SoulMateRoleView';
import { showPicture } from './showing';

type Cell = ui.ConAndSoulMate.PopViewAppearanceUI.ListAppearance;

const isFigure = ({ type }: SoulMate_Appearance) => type <= 0;

class ListSmAppearanceItem extends BaseItemRender<Cell> {
  private row: SoulMate_Appearance;

  constructor(cell: Cell) {
    super(cell);
    cell.Btn.on('click', this, this.choose);
  }

  SetData(row: SoulMate_Appearance) {
    const cell = this.nodeItem;
    const { mate } = SoulMateRoleView;
    const isChosen = row.id === (isFigure(row) ? mate?.AppearanceRoleSkin : mate?.AppearanceBg);
    this.row = row;
    showPicture(cell.ImageIcon, row.path);
    cell.ImageSelect.visible = cell.TextSelected.visible = isChosen;
    cell.Btn.visible = !isChosen;
  }

  private choose() {
    const { mate } = SoulMateRoleView;
    if (!mate) return;
    const index = mate.GetApperanceIDInWishIndex(this.row.id);
    const [skin, background] = isFigure(this.row) ? [index, 0] : [0, index];
    getInstance(ConAndSoulModel).BeautySkinTos(mate.id, skin, background);
  }
}

/** The figures and the backgrounds of a soul mate. No screen leads here. */
export class PopViewSmAppearance extends ui.ConAndSoulMate.PopViewAppearanceUI {
  declare ListAppearance: ListOf<ListSmAppearanceItem>;
  private offered: SoulMate_Appearance[] | undefined;

  override onInit() {
    this.BtnClose.on('click', this, this.close, [true]);
    this.TabViewType.selectHandler = () => this.showList();
    BaseItemRender.setListHandler(this.ListAppearance, ListSmAppearanceItem);
    bus().on(ConAndSoulManager.EventSMAppearanceUpdate, this, this.showList);
  }

  override onShow() {
    this.offered ??= SoulMateRoleView.mate?.Cfg.appearanceIds.flatMap(id => rowOf('SoulMate_Appearance', id) ?? []);
    this.showList();
  }

  private showList() {
    this.ListAppearance.array = this.offered?.filter(({ type }) => type === this.TabViewType.selectedIndex) ?? [];
  }
}
