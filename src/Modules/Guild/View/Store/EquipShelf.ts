import type { Box } from '../../../../engine';
import { BaseItemRender, type ListOf } from '../../../../Manager/BaseItemRender';
import { EquipItemVo } from '../../../Package/EquipItemVo';
import { bag } from '../../../Package/PackageManager';
import { guilds } from '../../GuildManager';
import { GuildEquipRender, type ShelfPlace } from '../Render/GuildEquipRender';
import { GuildEquipFilter } from './GuildEquipFilter';

interface Owner {
  /** An option of the filter was chosen. */
  SelectType(): void;
  /** A piece was picked or put back. */
  ClickHandler?(): void;
}

/** A filtered list of equipment to pick from. Only what is listed can be selected. */
export class EquipShelf {
  readonly filter: GuildEquipFilter;
  readonly equipList: ListOf<GuildEquipRender>;
  private places: ShelfPlace[] = [];

  constructor(
    private readonly node: Box,
    filterNode: Box,
    owner: Owner,
  ) {
    this.filter = new GuildEquipFilter(filterNode, () => owner.SelectType());
    this.equipList = node.findChild('equipList');
    BaseItemRender.setListHandler(this.equipList, GuildEquipRender, () => owner.ClickHandler?.());
  }

  get hasPieces() {
    return this.places.length > 0;
  }

  get selected(): EquipItemVo[] {
    return this.places.filter(({ isSelected }) => isSelected).map(({ equipVo }) => equipVo);
  }

  get selectedIds(): number[] {
    return this.selected.map(({ equipId }) => equipId).sort((a, b) => a - b);
  }

  /** Pieces that were selected stay so. */
  show(pieces: EquipItemVo[], emptyPlaces = 0) {
    const kept = new Set(this.selectedIds);
    this.places = pieces
      .filter(piece => this.filter.passes(piece))
      .map(equipVo => ({ equipVo, isSelected: kept.has(equipVo.equipId) }));
    this.equipList.array = [...this.places, ...Array.from({ length: emptyPlaces }, () => null)];
    this.node.findChild('labTip').visible = !this.equipList.array.length;
  }

  selectAll(isSelected: boolean) {
    for (const place of this.places) place.isSelected = isSelected;
    this.equipList.refresh();
  }
}

/** What lies in the guild's store. A record that names no equipment is left out. */
export const storedPieces = () =>
  guilds().StoreEquipList.flatMap(record => {
    const piece = bag().GetItemVo(record.cfg_id);
    if (!(piece instanceof EquipItemVo)) return [];
    piece.m_pequip = record;
    return piece;
  });
