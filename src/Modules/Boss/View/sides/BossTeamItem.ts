/*
 * Draws one team slot and opens the team menu for whoever is in it. SetData looks the teammate up
 * by slot number and keeps the record, which the click handler, wired once in the constructor,
 * reads later.
 */
import { loadPicture } from '../../../../Core/Loader/ImgLoader';
import type { Box, Label, Picture, Sprite } from '../../../../engine';
import { BaseItemRender } from '../../../../Manager/BaseItemRender';
import { banquets } from '../../BossManager';
import type { BanquetRole } from '../../records';
import { menuAtRow } from './teamMenu';

/** The slot of a teammate. Its list holds the numbers of the slots, `[0, 1]`. */
export class BossTeamItem extends BaseItemRender {
  private role: BanquetRole | null = null;

  constructor(cell: Box) {
    super(cell);
    cell.on('click', this, this.onItemClick);
  }

  SetData(slot: number) {
    const cell = this.nodeItem;
    const team = banquets().myTeamInfo;
    // No team, or a slot past the last teammate, gives null: with one teammate, slot 1 is empty.
    const role = team?.teammate.at(slot) ?? null;
    const head: Picture = cell.findChild('img_head');
    this.role = role;
    head.visible = !!role;
    if (role) loadPicture(head, role.icon);
    // The flag goes to the teammate whose role id is also the team's id.
    cell.findChild<Sprite>('img_capFlag').visible = !!role && role.role_id === team?.teamId;
    cell.findChild<Label>('txt_level').text = role ? `Lv.${role.level}` : '';
    cell.findChild<Label>('txt_name').text = role?.name ?? '';
    cell.findChild<Label>('txt_empty').visible = !role;
  }

  private onItemClick() {
    if (this.role) menuAtRow(this.role.role_id);
  }
}
