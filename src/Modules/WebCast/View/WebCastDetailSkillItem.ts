import { BaseItemRender } from '../../../Manager/BaseItemRender';
import type * as ui from '../../../ui';
import { config } from '../../Config/ConfigManager';
import { globalRow } from '../../Config/globalRow';
import type { skill } from '../../Config/Tables';
import { SkillType } from '../enums';
import { room } from '../WebCastManager';

/** `description` is a row of the table `global`. */
const kinds: Record<SkillType, { prefix: string; icon: string; description: number }> = {
  [SkillType.barrage]: { prefix: '直播-', icon: 'Match/jn_001.png', description: 472 },
  [SkillType.gift]: { prefix: '直播-', icon: 'Match/jn_002.png', description: 473 },
  [SkillType.matchBarrage]: { prefix: '赛事-', icon: 'Match/jn_001.png', description: 474 },
  [SkillType.matchGift]: { prefix: '赛事-', icon: 'Match/jn_002.png', description: 475 },
};
export const skillTypes: SkillType[] = Object.keys(kinds).map(Number);

const colours = { ahead: '#ff5a5a', reached: '#ffe897' };

const levelFor = (row: skill) => row.condition[1];

/** A type of skill: the step that the room has reached, and what the next one needs. */
export class WebCastDetailSkillItem extends BaseItemRender<ui.WebCast.Panel_WebCastDetailUI.skillList> {
  override SetData(type: SkillType) {
    const { skillIcon, skillName, skillStatus, skillContent } = this.nodeItem;
    const { prefix, icon, description } = kinds[type];
    const steps = config().GetConfigListByIdAync('skill', type, 'type');
    this.nodeItem.visible = steps.length > 0;
    if (!steps.length) return;

    const locked = steps.findIndex(step => levelFor(step) > room().webCastLv);
    const current = locked < 0 ? steps.at(-1) : steps[locked - 1];
    const next = current ? config().GetConfigByIdAync('skill', current.id + 1, 'id', false) : steps[0];
    skillIcon.skin = icon;
    skillName.text = prefix + (current ?? steps[0]).name;
    skillStatus.text = next ? `${current ? '下一级：' : ''}直播Lv.${levelFor(next)}解锁` : '已满级';
    skillStatus.color = next ? colours.ahead : colours.reached;
    skillContent.text = globalRow(description)?.global_string ?? '';
  }
}
