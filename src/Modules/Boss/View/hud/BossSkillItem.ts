import { loadPicture } from '../../../../Core/Loader/ImgLoader';
import type { Box, Label, Sprite } from '../../../../engine';
import { BaseItemRender } from '../../../../Manager/BaseItemRender';
import { Global } from '../../../Common/Global';
import { banquets } from '../../BossManager';
import type { AutoSkillData } from '../../cls/AutoSkillData';
import { commonCoolDown } from '../../cls/BossFightController';

/** An own skill. It shows its own cool-down, and after that what is left of the one that all skills share. */
export class BossSkillItem extends BaseItemRender {
  /** Where the shaded slice begins, in whole degrees from the top; null while the skill is ready. */
  angle: number | null = null;
  private readonly img_mask: Sprite = this.nodeItem.findChild('img_mask');
  private readonly txt_cd: Label = this.nodeItem.findChild('txt_cd');
  private data: AutoSkillData | null = null;
  /** The milliseconds of the shared cool-down that a full slice stands for. */
  private leftCommonTime = commonCoolDown;

  constructor(cell: Box) {
    super(cell);
    cell.timer.everyFrames(1, this, this.updateLeftTime);
  }

  SetData(data: AutoSkillData) {
    this.data = data;
    loadPicture(this.nodeItem.findChild('img_icon'), data.cfg?.icon ?? null);
  }

  private updateLeftTime() {
    const common = banquets().getFightController()?.commonTimer;
    if (!this.data || common === undefined) return;
    const own = this.data.skillTime * 1000 - Global.GetServerTimeMs();
    if (own > 0) this.cover(own, this.data.cfg?.cd ?? 0);
    else this.cover(common, this.leftCommonTime);
    if (common <= 0) this.leftCommonTime = commonCoolDown;
    else if (own > 0) this.leftCommonTime = common;
  }

  /** Milliseconds. */
  private cover(left: number, whole: number) {
    const { img_mask: cover, txt_cd } = this;
    const angle = left > 0 ? Math.floor(360 * Math.max(0, 1 - left / whole)) : null;
    cover.visible = txt_cd.visible = angle !== null;
    txt_cd.text = String(Math.ceil(left / 1000));
    if (angle === this.angle) return;
    this.angle = angle;
    const radius = cover.width / 2;
    cover.graphics.clear();
    if (angle !== null) cover.graphics.pie(radius, radius, radius, angle - 90, 270, '#140a30');
  }
}
