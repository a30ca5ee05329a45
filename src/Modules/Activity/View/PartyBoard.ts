/*
 * Draws what both party screens have in common: the goals, the awards and the points as separate
 * digits. The screen supplies three lists, and a Party object supplies whatever differs, which the
 * board hands on to the row renderers. Items sent by the server are looked up by row id while
 * drawing, so calling show again brings the board up to date. Clicks go back out through the
 * Party, to follow a link or to find the activity for a claim.
 */
import { getInstance } from '../../../Common';
import type { List } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import type * as ui from '../../../ui';
import type { CommonActivityItem } from '../../Config/Tables';
import type { AnyAward } from '../../Package/View/AwardRow';
import { activities } from '../ActivityManager';
import { ActivityModel } from '../ActivityModel';
import { isClaimable, isClaimed, isFinished, progressOf } from '../items';

/**
 * Cell types are taken from the ordinary party panel, so the weekend panel's lists must have cells
 * that fit them.
 */
type Cell<Name extends keyof PartyLists> = ui.Vip.Panel_PartyUI[Name]['$cells'][number];

export interface PartyLists {
  list: List<CommonActivityItem, Cell<'list'>>;
  listItem: List<CommonActivityItem, Cell<'listItem'>>;
  numList: List<string, Cell<'numList'>>;
}

/** In what the two parties differ. */
interface Party {
  /** The item that tells its points. */
  pointsId: number;
  /** None while it doesn't run. */
  activityId(): number | undefined;
  awardsOf(row: CommonActivityItem): AnyAward[] | undefined;
  follow(link: number): void;
}

const itemOf = (id: number) => activities().getPartyItem(id);
/**
 * Reads as 0 until the server has sent the points item.
 */
const pointsOf = ({ pointsId }: Party) => itemOf(pointsId)?.cur ?? 0;

/** A party's points, the goals that bring them and the awards that they bring. */
export class PartyBoard {
  constructor(
    private readonly screen: PartyLists,
    private readonly party: Party,
  ) {
    BaseItemRender.setListHandler(screen.list, PartyItem, party);
    BaseItemRender.setListHandler(screen.listItem, PartyItemList, party);
    BaseItemRender.setListHandler(screen.numList, (cell, digit) => {
      cell.txt.text = digit;
    });
  }

  show(goals: CommonActivityItem[], awards: CommonActivityItem[]) {
    this.screen.list.array = goals;
    this.screen.listItem.array = awards;
    // One cell for each digit: 45 becomes 0, 4, 5. A number of four digits isn't cut but fills
    // four cells.
    this.screen.numList.array = [...String(pointsOf(this.party)).padStart(3, '0')];
  }
}

class PartyItem extends BaseItemRender<Cell<'list'>> {
  private link = 0;

  /**
   * What was passed to setListHandler after the renderer arrives in a nested array, from which the
   * party is unpacked.
   */
  constructor(cell: Cell<'list'>, [[party]]: [[Party]]) {
    super(cell);
    // Attached once per cell, so the link is read at the click: SetData may have given the cell
    // another row by then.
    cell.on('click', this, () => party.follow(this.link));
  }

  SetData(row: CommonActivityItem) {
    const cell = this.nodeItem;
    // May be missing. The reward and the progress then stay blank instead of showing a made-up
    // zero.
    const item = itemOf(row.id);
    this.link = row.link_id;
    cell.icon.skin = `Party/goal_${row.link_id}.png`;
    cell.t1.text = row.title;
    cell.t2.text = item ? `${row.awards}嗨点` : '';
    cell.t3.text = item ? `${progressOf(row, item)}/${row.need}` : '';
    cell.tick.visible = isFinished(row, item);
  }
}

class PartyItemList extends BaseItemRender<Cell<'listItem'>> {
  private readonly party: Party;
  private id = 0;

  constructor(cell: Cell<'listItem'>, [[party]]: [[Party]]) {
    super(cell);
    this.party = party;
    cell.btn1.on('click', this, this.claim);
  }

  SetData(row: CommonActivityItem) {
    const cell = this.nodeItem;
    const item = itemOf(row.id);
    // With a need of 100 and 60 points, 40 are lacking. A claimable or claimed award lacks
    // nothing, and a result of 0 or below leaves the text empty.
    const lacking = isClaimable(item) || isClaimed(item) ? 0 : row.need - pointsOf(this.party);
    this.id = row.id;
    cell.lit.visible = isClaimable(item);
    cell.t1.text = row.title;
    cell.lacking.text = lacking > 0 ? `还差${lacking}嗨点` : '';
    cell.btn1.visible = isClaimable(item);
    cell.gotImg.visible = isClaimed(item);
    const awards = cell.goodList;
    awards.show(this.party.awardsOf(row));
    // Has to follow show, as it runs over the cells that hold the awards just given.
    for (const award of awards.cells) award.showEffect(true);
  }

  private claim() {
    const activityId = this.party.activityId();
    // Skipped when the party has stopped running since the row was drawn, as there is no activity
    // to claim from.
    if (activityId) getInstance(ActivityModel).GetAwardTos(activityId, this.id);
  }
}
