import { ViewUtil } from '../../../Common/Utils/ViewUtil';
import type { Label, Sprite } from '../../../engine';
import * as ui from '../../../ui';
import { GroupIconItem, GroupIconView } from '../../CardFight/CommonUse/GroupIconView';
import { EnumSoundType } from '../../Common/enums';
import { sounds } from '../../Sound/SoundManager';
import { mates } from '../ConAndSoulManager';
import { EnumViewStepType } from '../enums';
import { rowOf } from '../lookups';
import { SoulMateRoleView } from './SoulMateRoleView';
import { StarView } from './StarView';
import { showPicture, showStars } from './showing';

/** A word for who she is, or for what she is good at. */
class TagGroupItem extends GroupIconItem {
  override SetData(tagId: number) {
    this._rootNode.x = 94 * this.itemID;
    this._rootNode.findChild<Label>('Text').text = rowOf('SoulMate_Tag', tagId)?.name ?? '';
  }
}

function showTags(node: Sprite, template: string, tagIds: number[]) {
  const group = new GroupIconView(node, TagGroupItem);
  group.IconItemPrefab = ViewUtil.GetCompByName(PopViewSmCompose, template);
  group.MaxCount = tagIds.length;
  group.SetIconDatas(tagIds);
}

/** Presents a soul mate who has just been befriended, and then leads to her page. */
export class PopViewSmCompose extends ui.ConAndSoulMate.PopViewSMComposeUI {
  private smID: number;

  override onInit(smID: number) {
    this.smID = mates().ShareNewSoulId = smID;
    for (const area of [this.clickBox1, this.clickBox2]) area.on('click', this, this.close, [true]);
  }

  override onShow() {
    const mate = mates().GetSoulMateData(this.smID);
    if (!mate) return super.close();
    const { name, composeIcon, identitys, goodAts } = mate.Cfg;
    this.TextName.text = name;
    showPicture(this.ImageSmIcon, composeIcon);
    showStars(new StarView(this.StarNode), mate);
    showTags(this.Identitys, 'IdentityFab', identitys);
    showTags(this.GoodAts, 'GoodAtFab', goodAts);
    this.arriving.play(0, false);
    this.turning.play(0, true);
    sounds().PlaySound(EnumSoundType.StageWin);
  }

  override close(returnLast = true) {
    SoulMateRoleView.smID = this.smID;
    mates().ChangeToUI(EnumViewStepType.SmRole);
    super.close(returnLast);
  }
}
