import { getInstance } from '../../../Common';
import { ViewUtil } from '../../../Common/Utils/ViewUtil';
import { set } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { GroupIconItem, GroupIconView } from '../../CardFight/CommonUse/GroupIconView';
import type { beauty_story, Cost } from '../../Config/Tables';
import { CommonItem } from '../../Package/View/CommonItem';
import { mates } from '../ConAndSoulManager';
import { ConAndSoulModel } from '../ConAndSoulModel';
import { opensAtText } from '../lookups';
import { SoulMateRoleView } from './SoulMateRoleView';
import { showPicture } from './showing';

type Cell = ui.ConAndSoulMate.PopViewSmDetailUI.ListStory;

class StoryAwardGroupItem extends GroupIconItem {
  private readonly item = this._rootNode.addChildAt(set(new CommonItem(true, 0.6), { x: -2 }), 0);

  override SetData([isClaimed, [, goods, count]]: [boolean, Cost]) {
    this._rootNode.x = 86 * this.itemID;
    this._rootNode.findChild('ImgGot').visible = isClaimed;
    this.item.setDataByTypeId(goods, count);
  }
}

/** A story of a soul mate: to read, and then to collect for. */
export class ListSmStoryItem extends BaseItemRender<Cell> {
  private readonly awards = new GroupIconView(this.nodeItem.AwardNode, StoryAwardGroupItem);
  private story: beauty_story;

  constructor(cell: Cell) {
    super(cell);
    this.awards.IconItemPrefab = ViewUtil.GetCompByName(ui.ConAndSoulMate.PopViewSmDetailUI, 'AwardFabItem');
    cell.BtnStart.on('click', this, this.read);
    cell.BtnGetAward.on('click', this, this.collect);
  }

  SetData(story: beauty_story) {
    const cell = this.nodeItem;
    const isOpen = (SoulMateRoleView.mate?.P_Beauty?.level ?? 0) >= story.level;
    const awardWaits = mates().CanGetStoryAward(story.id);
    const isClaimed = mates().HasGetStoryAward(story.id);
    this.story = story;
    cell.TextName.text = story.name;
    showPicture(cell.ImageIcon, story.icon);
    cell.NodeLock.visible = !isOpen;
    cell.Text.text = opensAtText(story.level);
    cell.BtnGetAward.visible = isOpen && awardWaits;
    cell.BtnStart.visible = isOpen && !awardWaits;
    cell.ImgRedPoint.visible = isOpen && !isClaimed;
    this.awards.MaxCount = story.award.length;
    this.awards.SetIconDatas(story.award.map(award => [isClaimed, award]));
  }

  private read() {
    const { id, consortViewType, consortID } = this.story;
    mates().ShowOperaOrComic(consortViewType, consortID);
    if (!mates().HasViewStory(id)) getInstance(ConAndSoulModel).BeautyStoryReadTos(id);
  }

  private collect() {
    const { id } = this.story;
    if (mates().CanGetStoryAward(id)) getInstance(ConAndSoulModel).BeautyStoryAwardTos(id);
  }
}
