/*
 * Draws one contest of the list and passes taps on to its owner. `SetData` fills the cell for a
 * row; `refreshLeftTime` redraws just the parts that depend on time, so it can be called each
 * second without filling the cell again.
 */
import { set } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import type * as ui from '../../../ui';
import { Global } from '../../Common/Global';
import { TimeUtil } from '../../Common/time/TimeUtil';
import type { match } from '../../Config/Tables';
import { MatchType } from '../enums';
import { matches } from '../MatchManager';

type Cell = ui.Match.Panel_MatchSelectUI['matchInfoList']['cells'][number];

/**
 * The owner of the list. Its `selected` is read when a cell is drawn, so the list has to be
 * refreshed for the mark to move.
 */
interface Selection {
  readonly selected: match | null;
  select(row: match): void;
}

const [green, red] = ['#6cf47f', '#ff4b4b'];

/** A contest in the list, with the time until it closes or opens. */
export class PanelMatchInfoItem extends BaseItemRender<Cell> {
  private data: match;
  private selection: Selection;

  constructor(cell: Cell, [[selection]]: [[Selection]]) {
    super(cell);
    this.selection = selection;
    // The row is looked up at the tap, as `SetData` may have given the cell another one since.
    cell.on('click', this, () => selection.select(this.data));
    cell.rewardItem.on('click', this, () => matches().matchRewardTos(this.data.id));
  }

  SetData(data: match) {
    const { emblem, matchName, matchLevel, img_select, focusImage, rewardItem } = this.nodeItem;
    this.data = data;
    matchName.text = data.name;
    matchLevel.text = `Lv.${data.level}`;
    img_select.visible = data.id === this.selection.selected?.id;
    focusImage.visible = matches().judgeFocusMatch(data.id);
    rewardItem.visible = matches().judgeAwardMatch(data.id);
    emblem.visible = !rewardItem.visible;
    emblem.skin = `Match/emblem_${data.id}.png`;
    // Comes last because it reads the visibility of the reward set above: a contest with a reward
    // waiting is not marked as complete.
    this.refreshLeftTime();
  }

  refreshLeftTime() {
    const { matchTime, alreadyComplete, rewardItem } = this.nodeItem;
    const [isOpen, seconds] = matches().judgeMatchTime(this.data);
    alreadyComplete.visible = isOpen && !rewardItem.visible && matches().judgeCompleteMatch(this.data.id);
    set(matchTime, statusOf(this.data, isOpen, seconds));
  }
}

function statusOf({ type, limit_level }: match, isOpen: boolean, seconds: number) {
  // Personal contests ignore the time and go by level: with a limit of 30, a player of level 29
  // sees the level in red, and one of level 30 sees it as open in green.
  if (type !== MatchType.personal) {
    return { text: `${isOpen ? '开赛中' : '休赛中'} ${TimeUtil.GetLeftHMS(seconds)}`, color: isOpen ? green : red };
  }
  return Global.level < limit_level ? { text: `${limit_level}级可参赛`, color: red } : { text: '已开赛', color: green };
}
