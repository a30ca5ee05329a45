import { getInstance, tell } from '../../Common';
import { views } from '../../Core/View/UIManager';
import { BaseManager } from '../../Manager/BaseManager';
import { CommonEnum } from '../Common/CommonEnum';
import { commonValue } from '../Config/commonValue';
import type { m_bag_sell_list_toc } from '../Net/Proto';
import { cardOf, countOf, stacksForMill } from './fragments';
import { RecycleSuccessView } from './View/RecycleSuccessView';

/** Rows of `Common`: so many fragments of these qualities light the red point. */
const leastCount = 16;
const countedQualities = 17;

const setting = (row: number) => String(commonValue(row) ?? '');

/** Turns card fragments into dust. */
export class CardRecycleManager extends BaseManager {
  RecycleToc({ coins }: m_bag_sell_list_toc) {
    tell(CommonEnum.EventKey_CardRecycleSuccess);
    views().popView(RecycleSuccessView, [coins]);
  }

  ShowRedPoint(): boolean {
    const qualities = setting(countedQualities).split(',');
    const total = stacksForMill()
      .filter(stack => qualities.some(quality => Number(quality) === cardOf(stack)?.quality))
      .reduce((sum, stack) => sum + countOf(stack), 0);
    return total >= Number.parseInt(setting(leastCount), 10);
  }

  /** It keeps nothing of the role. */
  override CleanData() {}
}

export const recycling = () => getInstance(CardRecycleManager);
