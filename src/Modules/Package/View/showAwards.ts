import { type Box, type List, set } from '../../../engine';
import { BaseItemRender, scriptOf } from '../../../Manager/BaseItemRender';
import type { p_awards } from '../../Net/Proto';
import { mergedAwards } from '../mergedAwards';
import { CommonItem } from './CommonItem';

export type AwardList = List<p_awards, Box>;

/** What a fight has brought; goods for the other sex are marked. */
export function showAwards(list: AwardList, awards: p_awards[]) {
  BaseItemRender.setListHandler(list, (cell, award) => {
    const item = scriptOf(cell, () => cell.addChild(set(new CommonItem(), { showSexBan: true })));
    item.setP_awards(award);
    item.setSexStatus();
  });
  list.array = mergedAwards(awards);
}
