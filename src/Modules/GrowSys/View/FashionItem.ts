import { loadPicture } from '../../../Core/Loader/ImgLoader';
import type { Label, Picture, Sprite } from '../../../engine';
import { filters } from '../../../Manager/FiltersManager';
import { Sex } from '../../Common/enums';
import { Global } from '../../Common/Global';
import { showStars } from '../../Common/nodes/numberedChildren';
import type { fashion } from '../../Config/Tables';
import { bag } from '../../Package/PackageManager';
import { growth } from '../GrowSysManager';

/** The goods that activate a fashion and raise its stars. */
export const ticketOf = ({ item }: fashion) => item?.[0]?.[1] ?? 0;

/** A fashion on the rail. */
export class FashionItem {
  private data: fashion | null = null;

  constructor(
    private readonly cell: Sprite,
    choose: (id: number) => void,
  ) {
    cell.on('click', this, () => choose(this.getCurFashionId()));
  }

  getCurFashionId(): number {
    return this.data?.id ?? 0;
  }

  setData(row: fashion, isSelected: boolean) {
    const { cell } = this;
    const owned = growth().getFashionInfo(row.id);
    const isReady = growth().canRaiseFashion(row);
    const shown = {
      imgSelected: isSelected,
      img_flag: row.id === growth().curFashionId,
      ImagePointRed: isReady,
      starNode: !!owned,
      txt_active: !owned && isReady,
      txt_haveNot: !owned && !isReady,
      txt_getway: !owned && !isReady,
    };
    for (const [name, visible] of Object.entries(shown)) cell.findChild(name).visible = visible;

    this.data = row;
    cell.findChild<Label>('txt_name').text = row.name;
    cell.findChild<Label>('txt_getway').text = row.getway;
    showStars(cell.findChild('starNode'), owned?.star ?? 0);
    this.showPortrait(row, !!owned);
  }

  private showPortrait(row: fashion, isOwned: boolean) {
    const border = this.cell.findChild<Picture>('img_border');
    const icon = Global.role_base.sex === Sex.man ? row.manIcon : row.girlIcon;
    loadPicture(border, bag().GetItemBgColor(bag().GetGeneralBaseCfg(ticketOf(row))?.color ?? 0));
    loadPicture(border.findChild('img_fashionIcon'), icon);
    filters().SpriteShowGrayFilter(!isOwned, border);
  }
}
