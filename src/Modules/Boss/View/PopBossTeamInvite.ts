import { getInstance, StringUtil } from '../../../Common';
import * as ui from '../../../ui';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import { BossModel } from '../BossModel';
import type { BanquetRole } from '../records';

/** Another player asks this one into a team. */
export class PopBossTeamInvite extends ui.Boss.Pop_BossTeamInviteUI {
  override onInit({ role_id, name, level }: Pick<BanquetRole, 'role_id' | 'name' | 'level'>) {
    // The name is light and the question dark: each has a line on a ground of its own.
    this.txt_content.innerHTML = StringUtil.Str2ColorCode(
      `<#ffd43f>${GameStringUtil.HtmlStrDecode(name)}(${level}级)</><br>要与您结为同盟，是否同意？`,
    );
    for (const button of [this.btn_close, this.btn_refuse]) button.on('click', this, () => this.close());
    this.btn_agree.on('click', this, () => {
      getInstance(BossModel).joinTeamTos(role_id);
      this.close();
    });
  }
}
