import { ViewUtil } from '../../../Common/Utils/ViewUtil';
import * as ui from '../../../ui';
import { GroupIconView } from '../../CardFight/CommonUse/GroupIconView';
import type { p_beauty } from '../../Net/Proto';
import { mates } from '../ConAndSoulManager';
import { SkillShowInfo } from '../SoulMate/SkillShowInfo';
import { SkillLevelUpGroupItem, type SkillRise } from './SkillLevelUpGroupItem';

/** Milliseconds from one row to the next. */
const rowDelay = 500;

/** Her skills before and after her charm has risen. Nothing leads here yet. */
export class PopViewSmSkillLevelUp extends ui.ConAndSoulMate.PopViewSmSkillLevelUpUI {
  private readonly rows = new GroupIconView(this.SkillNode, SkillLevelUpGroupItem);

  override onInit(_before: p_beauty) {
    this.rows.IconItemPrefab = ViewUtil.GetCompByName(PopViewSmSkillLevelUp, 'SkillFabItem');
    this.clickBox.on('click', this, this.close, [true]);
  }

  override onShow({ id: smID, charm, gift_charm, wish_charm }: p_beauty) {
    const mate = mates().GetSoulMateData(smID);
    if (!mate) return this.close();
    const beforeCharm = charm + gift_charm + wish_charm;
    const rises = mate.WishDatas.map(({ Cfg, State }, i): SkillRise => {
      const skillData = new SkillShowInfo(Cfg?.skillID ?? 0, State);
      return { smID, skillData, beforeCharm, flyInDelay: rowDelay * (i + 1) };
    });
    this.rows.MaxCount = mate.CfgQuality?.skillCount ?? 0;
    this.rows.SetIconDatas(rises);
  }
}
