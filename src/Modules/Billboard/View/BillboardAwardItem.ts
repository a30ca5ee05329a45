import { getInstance } from '../../../Common';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import type * as ui from '../../../ui';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import { TimeUtil } from '../../Common/time/TimeUtil';
import type { p_occupy_award } from '../../Net/Proto';
import { Tips } from '../../TipAlert/Tips';
import { slots } from '../BillboardManager';
import { BillboardModel } from '../BillboardModel';
import { SlotAward } from '../enums';
import { heldFor, slotRow } from '../slots';

type Cell = ui.Billboard.Panel_BillboardAwardUI['myList']['cells'][number];

const words = (text: string, color = '#dee9ff') => GameStringUtil.GetColorString(text, color, 22);
const dateOf = (ms: number) => `${TimeUtil.toYearMonthDayFormat(ms)}   ${TimeUtil.toHMSFormat(ms)}`;

export class BillboardAwardItem extends BaseItemRender<Cell> {
  private entry: p_occupy_award;

  constructor(cell: Cell) {
    super(cell);
    cell.getBtn.on('click', this, this.claim);
  }

  SetData(entry: p_occupy_award) {
    const { imgKind, labTitle, labDes, labCoin, getBtn, labStartTime } = this.nodeItem;
    const isHeld = entry.type === SlotAward.held;
    this.entry = entry;
    imgKind.skin = `Billboard/award_${entry.type}.png`;
    labTitle.text = isHeld ? '我的推荐位' : '推荐位变更';
    getBtn.label = isHeld ? '前往领取' : '领取';
    getBtn.gray = isHeld;
    labStartTime.text = isHeld ? '' : dateOf(entry.time * 1000);
    labDes.innerHTML = describe(entry);
    labCoin.text = slots().coinsOf(entry);
  }

  private claim() {
    const { type, index } = this.entry;
    if (type === SlotAward.held) Tips.ShowTip('请前往已占领的推荐位领取');
    else getInstance(BillboardModel).m_occupy_pick_tos(type, index);
  }
}

function describe({ type, area_id, name, time }: p_occupy_award): string {
  if (type === SlotAward.left) return words('成功抢占新的推荐位，原推荐位占领期间获得金币收益');
  const row = slotRow(area_id);
  if (!row) return '';
  if (type === SlotAward.held) return words(`占领第${row.page}页${row.name}${heldFor(time)}`);
  const taker = words(GameStringUtil.HtmlStrDecode(name), '#ff8519');
  return `${taker}${words('夺走了您的')}${words(row.name, '#f6d96f')}${words('，占领期间获得金币损失20%')}`;
}
