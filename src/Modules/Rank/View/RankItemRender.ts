/*
 * Fills one cell with a ranking's row: the player's name, VIP level, guild, sex and head, then the
 * place and the value. `SetData` keeps the row in `data`, which a later tap reads to open the
 * profile.
 */
import type { Box, Label, Picture } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import { Sex } from '../../Common/enums';
import type { p_rank_row } from '../../Net/Proto';
import { showProfile } from '../../RoleInfo/profiles';
import { RankArg } from '../enums';
import { hasMedal, showHead, showPlace } from './rankLists';

/** A row of the ranking, or the player's own below it. A tap opens the profile. */
export class RankItemRender extends BaseItemRender {
  private data: p_rank_row | null = null;

  constructor(cell: Box) {
    super(cell);
    // Bound here and not in `SetData`, which can run many times for one cell.
    cell.on('click', this, this.check);
  }

  override SetData(data: p_rank_row | null) {
    // Without a row the cell keeps what it showed before, and a tap still opens that player's
    // profile.
    if (!data) return;
    this.data = data;
    this.showPlayer(data);
    this.showHonours(data.row);
    this.label('labLev').text = String(data.elements[0] ?? 0);
  }

  private showPlayer(row: p_rank_row) {
    const { name, sex, guild, args } = row;
    const [labName, vipTxt] = [this.label('labName'), this.label('vipTxt')];
    const vip = args[RankArg.Vip] ?? 0;
    labName.text = name;
    vipTxt.text = `V${vip}`;
    vipTxt.visible = vip > 0;
    // Must come after the name is set, because the label's width depends on its text.
    vipTxt.x = labName.x + labName.width + 10;
    this.label('labFamily').text = guild || '无';
    this.picture('sexImg').skin = sex === Sex.man ? 'Rank/boy.png' : 'Rank/gril.png';
    showHead(this.picture('head/imgHead'), row);
  }

  private showHonours(place: number) {
    const imgBg = this.picture('imgBg');
    showPlace(place, this.picture('imgRank'), this.label('labIndex'));
    imgBg.visible = this.picture('imgHighlight').visible = hasMedal(place);
    // Place 2 gets `rank_under_2.png`; from place 4 on there is no such ground, so the skin is
    // left alone.
    if (imgBg.visible) imgBg.skin = `Rank/rank_under_${place}.png`;
  }

  private check() {
    if (this.data) showProfile(this.data.role_id);
  }

  private label(name: string) {
    return this.nodeItem.findChild<Label>(name);
  }

  private picture(name: string) {
    return this.nodeItem.findChild<Picture>(name);
  }
}
