import { bus, getInstance } from '../../../Common';
import type { Box, Label } from '../../../engine';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { rowsOf } from '../../Config/rowsOf';
import type { Talent } from '../../Config/Tables';
import { growth } from '../GrowSysManager';
import { GrowSysModel } from '../GrowSysModel';
import { showTalent } from './showTalent';

enum Upgrade {
  OneLevel = 1,
  AllLevels = 2,
}

const everyTalent = -1;
/** Where the present effect stands: beside the next one, or alone. */
const [besideX, aloneX] = [118, 262];

const talentOf = (id: number) => rowsOf('Talent').find(row => row.id === id);

/** What a talent does now and at its next level, or what it takes to learn it. */
export class LearnTalentView extends ui.GrowSys.Panel_LearnTalentUI {
  private talentId = 0;

  override onInit(talentId: number) {
    const model = getInstance(GrowSysModel);
    this.talentId = talentId;
    this.btn_close.on('click', this, this.close, [true]);
    this.btn_upgradeOne.on('click', this, () => model.upgradeTalentTos(talentId, Upgrade.OneLevel));
    this.btn_upgradeAll.on('click', this, () => model.upgradeTalentTos(talentId, Upgrade.AllLevels));
    bus().on(CommonEnum.EventKey_RefreshTalent, this, this.refresh);
    this.refresh(talentId);
  }

  private refresh(changed: number) {
    const talent = talentOf(this.talentId);
    if (!talent || ![everyTalent, talent.id].includes(changed)) return;
    const isOpen = growth().checkTalentCanLearn(talent.id);
    const level = isOpen ? growth().getTalentLevel(talent.id) : 0;
    const isFull = isOpen && level >= talent.max_lv;
    showTalent(this.badge, talent, level);
    showEffect(this.leftShowBox, '当前效果', talent, level);
    showEffect(this.rightShowBox, '升级效果', talent, level + 1);
    this.leftShowBox.x = isFull ? aloneX : besideX;
    this.rightShowBox.visible = this.obj_arrow.visible = !isFull;
    this.obj_max.visible = isFull;
    this.obj_bottom.visible = isOpen && !isFull;
    this.txt_leftCnt.text = String(growth().curTalentPoint);
    this.txt_preSkill.visible = !isOpen;
    this.txt_preSkill.text = describeNeeds(talent);
  }
}

function showEffect(box: Box, title: string, { id }: Talent, level: number) {
  const effect = rowsOf('TalentLevel').find(row => row.id === id && row.level === level);
  box.findChild<Label>('txt_title').text = title;
  box.findChild<Label>('txt_content').text = level > 0 ? (effect?.desc ?? '') : '无效果';
}

/** Two to a line. */
function describeNeeds({ limit_list }: Talent) {
  const needs = (limit_list ?? []).map(
    ([id, level], i) => `${i % 2 ? '   或   ' : '\n'}${talentOf(id)?.name ?? ''}[等级${level}]`,
  );
  return `要求:${needs.join('')}`;
}
