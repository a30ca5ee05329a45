import { bus } from '../../../Common';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import { CommonItem } from '../../Package/View/CommonItem';
import { player } from '../../Player/PlayerManager';
import { ConAndSoulManager } from '../ConAndSoulManager';
import { fashionRow, rowOf } from '../lookups';
import { ListSmStoryItem } from './ListSmStoryItem';
import { SoulMateRoleView } from './SoulMateRoleView';
import { showPicture } from './showing';

const fact = (label: string, value: string) =>
  GameStringUtil.GetColorString(label, '#b0457f', 22) + GameStringUtil.GetColorString(value, '#4a2c6d', 22);

/** Who a soul mate is, and her stories. */
export class PopViewSmDetail extends ui.ConAndSoulMate.PopViewSmDetailUI {
  declare ListStory: ListOf<ListSmStoryItem>;

  override onInit() {
    this.BtnClose.on('click', this, this.close, [true]);
    BaseItemRender.setListHandler(this.ListStory, ListSmStoryItem);
    bus().on(ConAndSoulManager.EventSMUnlockStory, this, this.onShow);
    bus().on(ConAndSoulManager.EventSMStoryAward, this, this.showAward);
  }

  override onShow() {
    const { mate } = SoulMateRoleView;
    if (!mate?.P_Beauty) return this.close();
    const { name, des, age, birthday, height, weight, storyIds, composeIcon } = mate.Cfg;
    const { skin } = mate.P_Beauty;
    this.TextName.text = name;
    this.TextDes.text = des;
    this.TextAge.innerHTML = fact('年龄：', age);
    this.TextBirth.innerHTML = fact('生日：', birthday);
    this.TextHeight.innerHTML = fact('身高：', height);
    this.TextWeight.innerHTML = fact('体重：', weight);
    this.ListStory.array = storyIds.flatMap(id => rowOf('beauty_story', id) ?? []);
    showPicture(this.smIcon, skin ? fashionRow(skin, 0)?.icon : composeIcon);
  }

  private showAward(storyId: number) {
    const story = rowOf('beauty_story', storyId);
    if (story) player().ShowAwardsTip(CommonItem.getAwards(story.award));
  }
}
