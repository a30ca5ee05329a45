/*
 * Lists the befriended soul mates, hands the id of the chosen one to the caller's callback and
 * closes. The total charm is shown against the banquet's limit, while banquets() decides whether a
 * mate may come. That answer steers both the drawing of the cells and the click, so a refused
 * click leaves the list open with a tip.
 */
import { type Label, type List, type Picture, set } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { mates } from '../../ConAndSoulMate/ConAndSoulManager';
import type { SoulMateData } from '../../ConAndSoulMate/SoulMate/SoulMateData';
import { Tips } from '../../TipAlert/Tips';
import { banquets } from '../BossManager';
import { banquetRow } from '../lookups';
import { offer, showLimit, tooLittle } from './companionPicker';

type Cell = ui.Boss.Panel_BossSMSelectUI['smList']['$cells'][number];

const qualityColors: Record<number, string> = { 1: '#e2caff', 2: '#a7cfff', 3: '#ffddab' };

/** Asks which soul mate comes along to a banquet. */
export class PanelBossSMSelectView extends ui.Boss.Panel_BossSMSelectUI {
  declare smList: List<SoulMateData, Cell>;

  override onInit(banquetId: number, callback: ((smId: number) => void) | null) {
    // A banquet without a row has a limit of 0, which a total of 0 already meets.
    const [total, limit] = [mates().getTotalCharm(), banquetRow(banquetId)?.sm_limit ?? 0];
    // Kept as a function so that it is asked again for each cell drawn and each click, not once at
    // opening.
    const mayCome = () => banquets().checkSoulMateLimit(banquetId);
    showLimit(this, `(总魅力：${total}/${limit})`, total >= limit);
    BaseItemRender.setListHandler(this.smList, (cell, mate) => drawMate(cell, mate, mayCome()));
    offer(this, this.smList, mates().befriended, ({ id }) => {
      if (!mayCome()) return Tips.ShowTip('知己总魅力不足，无法携带知己');
      callback?.(id);
      this.close();
    });
  }
}

function drawMate(cell: Cell, { Cfg, CfgQuality, P_Beauty, TotalCharm }: SoulMateData, mayCome: boolean) {
  cell.findChild<Picture>('img_bg').skin = CfgQuality?.listBgPath ?? null;
  cell.findChild<Picture>('img_icon').skin = Cfg.icon;
  cell.findChild<Label>('txt_name').text = Cfg.name;
  cell.findChild<Label>('txt_level').text = `${P_Beauty?.level ?? 0}级`;
  cell.findChild<Label>('txt_power').text = String(P_Beauty?.power ?? 0);
  // The colours of the qualities need a dark ground, the warning a light one.
  cell.findChild('img_charmBg').visible = mayCome;
  // Quality 2 gives #a7cfff while the mates may come, an unlisted quality gives white, and a
  // refusal overrides both with tooLittle.
  const color = mayCome ? (qualityColors[CfgQuality?.id ?? 0] ?? '#ffffff') : tooLittle;
  set(cell.findChild<Label>('txt_charm'), { text: `魅力 ${TotalCharm}`, color });
}
