/*
 * Fills a picker window with rows to choose from, fits its frame to their number, and colours its
 * limit text by whether the limit is reached.
 */
import type { BaseView } from '../../../Core/View/BaseView';
import type { Label, List, Sprite } from '../../../engine';
import { stretchFrame } from '../../Common/texts/showText';

type Picker = BaseView & { btn_close: Sprite; box_empty: Sprite; txt_limit: Label };

export const tooLittle = '#d82121';
const rowPitch = 178;

export function showLimit({ txt_limit }: Picker, text: string, isReached: boolean) {
  txt_limit.text = text;
  txt_limit.color = isReached ? '#13579a' : tooLittle;
}

/** Lists the candidates in a window that is no higher than they need. */
export function offer<Row, Cell extends Sprite>(
  picker: Picker,
  list: List<Row, Cell>,
  rows: Row[],
  pick: (row: Row) => void,
) {
  picker.btn_close.on('click', picker, () => picker.close());
  picker.box_empty.visible = !rows.length;
  // With a list 600 high, three rows need 3 * 178 = 534 and four are held at 600; without rows the
  // height of the empty notice counts.
  stretchFrame(picker, list, rows.length ? Math.min(list.height, rows.length * rowPitch) : picker.box_empty.height);
  list.vScrollBar.wheel = false;
  list.array = rows;
  list.mouseHandler = ({ type }, index) => type === 'click' && pick(rows[index]);
}
