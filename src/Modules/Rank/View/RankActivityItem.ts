import { BaseItemRender } from '../../../Manager/BaseItemRender';
import type * as ui from '../../../ui';
import type { RankActivity } from '../../Config/Tables';

/** The pieces of a demand have these colours by turns. */
const colours = ['#2a3258', '#926843'];

/** What a race asks for, and its awards. */
export class RankActivityItem extends BaseItemRender<ui.Rank.Panel_RankActivityUI.rankList> {
  SetData({ demand, award }: RankActivity) {
    const pieces = demand.map((piece, index) => `<span color = '${colours[index % 2]}'>${piece}</span>`);
    this.nodeItem.text.innerHTML = `<font style = 'fontSize:22'>${pieces.join('')}</font>`;
    this.nodeItem.awardList.show(award);
  }
}
