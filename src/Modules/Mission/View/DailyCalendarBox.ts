import type { Label } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import type * as ui from '../../../ui';
import { Global } from '../../Common/Global';

/** From Monday. */
export const weekdays = [...'一二三四五六日'];
export const calendarSlots = 7;

/** A day of the calendar, with what happens in each of its time slots. */
export class DailyCalendarBox extends BaseItemRender<ui.MIssion.Panel_LiveUI.calendarList> {
  SetData(slots: string[], weekday: number) {
    const cell = this.nodeItem;
    cell.title.text = `星期${weekdays[weekday]}`;
    cell.itemFront.visible = new Date(Global.GetServerTimeMs()).getUTCDay() === (weekday + 1) % weekdays.length;
    for (let i = 0; i < calendarSlots; i++) cell.findChild<Label>(`timeInfoLabel${i}`).text = slots[i] ?? '';
  }
}
