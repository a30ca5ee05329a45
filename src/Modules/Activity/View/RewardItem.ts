import { getInstance } from '../../../Common';
import type { Label } from '../../../engine';
import { scriptOf } from '../../../Manager/BaseItemRender';
import type * as ui from '../../../ui';
import { awardState, showClaim } from '../../Common/nodes/claims';
import { ActivityModel } from '../ActivityModel';
import { isClaimable, isClaimed } from '../items';
import type { Reward } from '../rewards';

/** The nodes of a `RewardRow`. */
type Row = ui.Activity.Pv_WeekendLoginAwardUI.ListItems;

/** A row of a mid-week or weekend page: the awards of an item, and the button that claims them. */
class RewardItem {
  private reward: Reward;

  constructor(private row: Row) {
    row.BtnBuy.on('click', this, this.OnGetBtn);
  }

  SetData(reward: Reward) {
    this.reward = reward;
    const { item, need, awards } = reward;
    const { BtnBuy, ImgRedPoint, lit, Item, bar } = this.row;
    const state = awardState(isClaimable(item), isClaimed(item));
    BtnBuy.disabled = !isClaimable(item);
    showClaim({ button: BtnBuy, dot: ImgRedPoint, lit }, state, { unFinish: '进行中' });
    Item.show(awards, { claimed: isClaimed(item) });
    bar.setValue(item.cur < need ? item.cur / need : 1);
  }

  private OnGetBtn() {
    const { actID, item } = this.reward;
    if (actID > 0) getInstance(ActivityModel).GetAwardTos(actID, item.id);
  }
}

const [largestHoard, lastLeaf] = [5, 7];

/** The picture of a treasure, which grows with the tier. */
export const hoardOf = ({ tier }: Reward) => `Activity/hoard_${Math.min(tier, largestHoard)}.png`;

/** The leaf of a calendar with the days that are needed. */
export const leafOf = (reward: Reward) =>
  reward.need >= 1 && reward.need <= lastLeaf ? `Activity/day_${reward.need}.png` : hoardOf(reward);

/** Fills all of a row but the words that say what its item asks for. */
export function showReward(row: Row, reward: Reward, emblem: string) {
  scriptOf(row, () => new RewardItem(row)).SetData(reward);
  row.emblem.skin = emblem;
}

/** Puts a label behind the text of another. */
export function follow(label: Label, before: Label, gap = 0) {
  label.x = Math.ceil(before.x + before.textWidth) + gap;
}
