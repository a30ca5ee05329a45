/*
 * Shows the cooperation log of one banquet. It opens empty, asks the server for the entries and
 * redraws when an update with its own banquet id arrives. showEntries sets the frame's height and
 * the empty notice, while drawEntry and wording turn an entry into a line of rich text.
 */
import { bus, getInstance, StringUtil } from '../../../Common';
import type { List, RichText } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import { stretchFrame } from '../../Common/texts/showText';
import { TimeUtil } from '../../Common/time/TimeUtil';
import { BossEvent } from '../BossEvent';
import { BossModel } from '../BossModel';
import type { BossLogEntry } from '../records';

type Cell = ui.Boss.Pop_BossLogUI['logList']['$cells'][number];

const cooperation = 1;
const listHeight = { empty: 404, full: 740 };

/** Who has reached a cooperation with which guest of a banquet, and when. */
export class PopBossLog extends ui.Boss.Pop_BossLogUI {
  declare logList: List<BossLogEntry, Cell>;

  override onInit(banquetId: number) {
    this.logList.vScrollBar.wheel = false;
    BaseItemRender.setListHandler(this.logList, drawEntry);
    this.btn_close.on('click', this, () => this.close());
    this.showEntries([]);
    // Listening starts before the request goes out, so the answer can't be missed.
    bus().on(BossEvent.BossEvent_LogUpdate, this, (id, entries) => id === banquetId && this.showEntries(entries));
    getInstance(BossModel).getBossLogTos(banquetId);
  }

  private showEntries(entries: BossLogEntry[]) {
    stretchFrame(this, this.logList, entries.length ? listHeight.full : listHeight.empty);
    this.logList.array = entries;
    this.box_empty.visible = !this.logList.array.length;
  }
}

function drawEntry(cell: Cell, entry: BossLogEntry) {
  // Entries of another type keep their row but show nothing. Both nodes are written in either
  // case, so a redrawn cell holds nothing from an earlier entry.
  const isKnown = entry.type === cooperation;
  cell.findChild('img_toast').visible = isKnown;
  cell.findChild<RichText>('txt_log').innerHTML = isKnown ? StringUtil.Str2ColorCode(wording(entry)) : '';
}

function wording({ ctime, args }: BossLogEntry) {
  const [player = '', guest = ''] = args.map(GameStringUtil.HtmlStrDecode);
  // ctime counts seconds and the formatters get milliseconds: 1700000000 becomes 1700000000000.
  const time = `${TimeUtil.toYearMonthDayFormat(ctime * 1000)} ${TimeUtil.toHMSFormat(ctime * 1000)}`;
  // Joined with non-breaking spaces, since HTML may fold or drop plain ones.
  return [`<#2e9500>${player}</>`, '在', `<#2e9500>${time}</>`, '与', `<#ef7203>${guest}</>`, '达成了合作。'].join(
    '&nbsp;',
  );
}
