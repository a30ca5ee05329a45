import type { Box, Label, List, Picture, Sprite } from '../../../engine';
import { icons } from '../../Common/links/icons';
import { UIUtil } from '../../Common/nodes/UIUtil';
import { stretchFrame } from '../../Common/texts/showText';
import { MainUiManager } from '../../MainUI/MainUiManager';
import type { EquipItemVo } from '../../Package/EquipItemVo';
import { showName, showPower } from './comparing';
import { EquipItem } from './EquipItem';

/** The row of a list with a piece, its level and its power; laid out with `pieceDetails`. */
export class PieceRow {
  readonly nodes: UIUtil;
  private readonly cell = new EquipItem(false);

  constructor(row: Box) {
    this.nodes = UIUtil.get(row, false);
    this.nodes.get<Box>('itemContainer').addChildAt(this.cell, 0);
    this.cell.mouseEnabled = false;
  }

  show(piece: EquipItemVo) {
    const { nodes } = this;
    this.cell.SetEquip(piece);
    nodes.get<Picture>('light').skin = `Equipment/light_${piece.color}.png`;
    showName(nodes.get('txt_name'), piece);
    nodes.get<Label>('txt_levelLimit').text = piece.level;
    showPower(
      { txt_power: nodes.get('txt_power'), img_up: nodes.get('img_up'), img_down: nodes.get('img_down') },
      piece,
    );
  }
}

/** Before, it would sell nothing. */
export const isMarketOpen = () => MainUiManager.isOpen(null, icons.Icon_Transaction);

interface PieceWindow extends Sprite {
  shelf: Sprite;
  equipmentList: List<EquipItemVo, Box>;
  noPieces: Sprite;
  btnMarket: Sprite;
}

/** With the space below it. */
const rowHeight = 146;

/** Fills a list of pieces, or says that there are none. The window fits them, and what lies `below` the list. */
export function shelve(view: PieceWindow, pieces: EquipItemVo[], below = 0) {
  const { shelf, equipmentList: list, noPieces } = view;
  list.visible = pieces.length > 0;
  noPieces.visible = !list.visible;
  view.btnMarket.visible = isMarketOpen();
  list.height = Math.min(list.height, pieces.length * rowHeight);
  stretchFrame(view, shelf, list.visible ? list.height + below : noPieces.height);
  list.array = pieces;
}
