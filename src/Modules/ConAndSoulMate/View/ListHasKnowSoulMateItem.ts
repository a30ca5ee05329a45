import { BaseItemRender } from '../../../Manager/BaseItemRender';
import type * as ui from '../../../ui';
import { claw } from '../../CatchDoll/CatchDollManager';
import { mates } from '../ConAndSoulManager';
import { EnumViewStepType } from '../enums';
import { SoulMateRoleView } from './SoulMateRoleView';
import { StarView } from './StarView';
import { showPicture, showStars } from './showing';

type Cell = ui.ConAndSoulMate.SoulMateListViewUI.ListHasKnow;

const hasNews = (id: number) =>
  mates().InvitesToDate(id) ||
  mates().HasCanCompleteWish(id) ||
  mates().HasAvailabelGiftBySm(id) ||
  mates().ShowFashionRedPoint(id) ||
  mates().hasAwardAvailableStory(id) ||
  claw().showRedPointBySmId(id);

/** A befriended soul mate in the roster. A tap leads to her page. */
export class ListHasKnowSoulMateItem extends BaseItemRender<Cell> {
  private readonly stars = new StarView(this.nodeItem.StarNode);
  private smID = 0;

  constructor(cell: Cell) {
    super(cell);
    cell.on('click', this, this.visit);
  }

  SetData(id: number) {
    const mate = mates().GetSoulMateData(id);
    if (!mate) return;
    const cell = this.nodeItem;
    this.smID = id;
    cell.TextName.text = mate.Cfg.name;
    cell.TextLevel.text = `${mate.P_Beauty?.level ?? 1}级`;
    cell.TextCharm.text = String(mate.TotalCharm);
    cell.ImagePointRed.visible = hasNews(id);
    showStars(this.stars, mate);
    showPicture(cell.Bg, mate.CfgQuality?.listBgPath);
    showPicture(cell.ImageIcon, mate.Cfg.icon);
  }

  private visit() {
    SoulMateRoleView.smID = this.smID;
    mates().ChangeToUI(EnumViewStepType.SmRole);
  }
}
