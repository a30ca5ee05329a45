/*
 * Lists the rows of `anchor_manual_fetters`, each with its attributes and the streamers that it
 * asks for. The lists are nested: the panel hands rows to its own list, each cell there hands ids
 * to a list of members, and the innermost cell looks its id up in `anchor_manual`. Renderers are
 * set in `onInit` and the constructor, ahead of the arrays that they draw.
 */
import type { Box, Label, Picture } from '../../../engine';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { showPicture } from '../../Card/View/looks';
import { config } from '../../Config/ConfigManager';
import { rowsOf } from '../../Config/rowsOf';
import type { anchor_manual_fetters } from '../../Config/Tables';
import { attributeName, notYet } from './entries';

/** A streamer within a set. */
export class AnchorInfoItem extends BaseItemRender {
  SetData(id: number) {
    const cell = this.nodeItem;
    // An id without a row still writes every field: both pictures get no address and the name goes
    // blank, so nothing from an earlier `SetData` stays in the cell.
    const row = config().GetConfigByIdAync('anchor_manual', id);
    cell.findChild<Picture>('anchorBg').skin = row && `Common/k_${row.quality}.png`;
    showPicture(cell.findChild('anchorImage'), row && 'res/Image/Card/head112.png');
    cell.findChild<Label>('anchorName').text = row?.name ?? '';
    cell.findChild('alreadyActivation').visible = false;
  }
}

export class AnchorFettersItem extends BaseItemRender {
  private readonly members: ListOf<AnchorInfoItem>;

  constructor(cell: Box) {
    super(cell);
    this.members = cell.findChild('anchorList');
    BaseItemRender.setListHandler(this.members, AnchorInfoItem);
    cell.findChild('activationBtn').on('click', this, () => notYet('激活'));
  }

  SetData({ attrs, reqAnchor }: anchor_manual_fetters) {
    const cell = this.nodeItem;
    // Both labels get one line for each entry of `attrs`, which keeps names and values level: [[1,
    // 50], [2, 30]] gives the values "50\n30\n". An effect without a name still takes up its line.
    cell.findChild<Label>('attrName').text = attrs.map(([effect]) => `${attributeName(effect)}\n`).join('');
    cell.findChild<Label>('attrValue').text = attrs.map(([, value]) => `${value}\n`).join('');
    cell.findChild('alreadyActivation').visible = false;
    // The ids are in the first entry of `reqAnchor`. Without one the list is emptied instead of
    // keeping former members.
    this.members.array = reqAnchor[0] ?? [];
  }
}

/** Streamers of the book who bring more when all of them are collected. */
export class PanelAnchorFetters extends ui.AnchorIllustration.Panel_AnchorFettersUI {
  declare fettersList: ListOf<AnchorFettersItem>;

  override onInit() {
    this.btnClose.on('click', this, this.close, [true]);
    BaseItemRender.setListHandler(this.fettersList, AnchorFettersItem);
  }

  override onShow() {
    this.fettersList.array = rowsOf('anchor_manual_fetters');
  }
}
