import { bus } from '../../../Common';
import type { BaseView } from '../../../Core/View/BaseView';
import type { Label, List } from '../../../engine';
import { ActivityManager, activities } from '../ActivityManager';
import type { EnumWeekendActType } from '../enums';
import { periodText } from '../period';
import { type Reward, rewardsOf, weekendActivity } from '../rewards';

interface Page extends BaseView {
  ListItems: Pick<List<Reward>, 'array'>;
  UpdateView(): void;
}

/** What the weekend's two pages of rewards have in common. `name` is for the log. */
export class WeekendRewards {
  constructor(
    private readonly page: Page,
    private readonly period: Label,
    private readonly kind: EnumWeekendActType,
    private readonly name: string,
  ) {
    page.ListItems.array = [];
    const { weekendView } = activities();
    if (weekendView) weekendView.ChildView = page;
  }

  /** From now on the page follows the activities. */
  show() {
    bus().on(ActivityManager.EventPartyInfoChange, this.page, this.page.UpdateView);
    this.page.UpdateView();
  }

  hide() {
    bus().off(ActivityManager.EventPartyInfoChange, this.page, this.page.UpdateView);
  }

  /** Returns the level whose awards show. When the activity has ended there is none, and the page keeps its rows. */
  fill(): number | null {
    const running = weekendActivity(this.kind, this.name);
    if (!running) return null;
    const { activity, row } = running;
    this.period.text = periodText(row);
    this.page.ListItems.array = rewardsOf(activity, activity.level);
    return activity.level;
  }
}
