/*
 * Fills one entry of a sweep's results and fits its height to the goods. Experience and gold go to
 * their own texts, while the remaining awards are filtered, merged and laid out in lines of four.
 * The height is reckoned from the background's initial height, so repeated `SetData` calls don't
 * add up.
 */
import type { Box, List } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { GoodsType } from '../../Common/enums';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import type { p_awards, p_sweep_award } from '../../Net/Proto';
import { mergedAwards } from '../../Package/mergedAwards';
import { CommonItem } from '../../Package/View/CommonItem';
import { itemIn } from '../../Package/View/itemIn';

const perLine = 4;
const cellSize = 91;
const unlisted = { first: 1000001, last: 1000003 };

/**
 * Both ends of the `unlisted` range are left out too.
 */
const isListed = ({ type, id }: p_awards) =>
  type !== GoodsType.Gold && type !== GoodsType.Exp && (id < unlisted.first || id > unlisted.last);

/** What one sweep has brought. */
export class SweepItem extends ui.PVE.SweepItemUI {
  declare awardList: List<p_awards, Box>;
  /** With one line of goods. */
  private readonly bgHeigth = this.imgBg1.height;

  constructor() {
    super();
    BaseItemRender.setListHandler(this.awardList, (cell, { id, count }) => {
      itemIn(cell, cellSize / CommonItem.width).setDataByTypeId(id, count);
    });
  }

  /** It stays unseen until it is faded in. */
  SetData(data: p_sweep_award | null, index: number, isEnd = false) {
    this.alpha = 0;
    this.visible = !!data;
    const items = data?.items ?? [];
    // If a type occurs more than once, the last entry counts; if it is absent, the text shows the
    // format of 0.
    const amountOf = (kind: GoodsType) =>
      GameStringUtil.GetMoneyFormatZh(items.findLast(({ type }) => type === kind)?.count ?? 0);
    this.textTimes.text = isEnd ? '累计获得' : `第${index}次`;
    this.textExp.text = amountOf(GoodsType.Exp);
    this.textGold.text = amountOf(GoodsType.Gold);

    // Merging comes before the lines are counted, so that the height fits what the list receives.
    const goods = mergedAwards(items.filter(isListed));
    const lines = Math.ceil(goods.length / perLine);
    this.noGetImg.visible = !lines;
    this.awardTitle.visible = lines > 0;
    this.awardList.height = lines * cellSize;
    this.awardList.array = goods;
    // The initial height already includes one line. Five goods make two lines and add 91; no goods
    // make the background 91 lower than it was.
    this.height = this.imgBg1.height = this.bgHeigth + (lines - 1) * cellSize;
  }
}
