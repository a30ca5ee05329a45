import { tell, ViewUtil } from '../../../Common';
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { type Box, Picture, SkeletonPlayer, type Sprite, set } from '../../../engine';
import { EnumSoundType } from '../../Common/enums';
import { config } from '../../Config/ConfigManager';
import type { skill_pk } from '../../Config/Tables';
import { sounds } from '../../Sound/SoundManager';
import { isOwn } from '../sides';
import type { SkillMove, Wiring } from '../wiring';

const ownLook = { banner: 'res/DragonBones/Title/jineng_1.sk', glow: 'res/DragonBones/Title/jineng_2.sk' };
const enemyLook = { banner: 'res/DragonBones/Title/jineng_3.sk', glow: 'res/DragonBones/Title/jineng_4.sk' };

/** The banner that announces a skill. It tells when it is over, also when its file never came. */
export class BattleSkillEffect {
  readonly row: skill_pk | null;
  private box: Box;
  private banner = new SkeletonPlayer();

  constructor(
    parent: Sprite,
    readonly toc: SkillMove,
    private wiring: Wiring,
  ) {
    const look = isOwn(toc) ? ownLook : enemyLook;
    this.row = config().GetConfigByIdAync('skill_pk', toc.skill);
    this.box = parent.addChild(ViewUtil.CloneViewComp(wiring.bannerSource, 'skillEffectBox'));
    this.box.visible = true;
    this.box.findChild<SkeletonPlayer>('skillSk2').load(look.glow);
    this.box.findChild('sk1Layer').addChild(this.banner);
    this.banner.on('stopped', this, this.end);
    this.banner.load(look.banner, () => this.play());
  }

  /** Ends the banner without telling that it is over. */
  destroy() {
    this.box.destroy();
  }

  private play() {
    const { row } = this;
    if (!row || !this.banner.play(0, false)) return this.end();
    sounds().PlaySound(EnumSoundType.Applause);
    this.wear('skillHero', row.image);
    this.wear('skillDesc', row.talk_icon);
    this.wear('skillName', row.name_icon);
  }

  /** A hidden picture holds the file for as long as the banner shows it. */
  private wear(slot: string, path: string) {
    const holder = this.box.addChild(set(new Picture(), { visible: false }));
    loadPicture(holder, path, () => this.banner.setSlotPicture(slot, holder.texture));
  }

  private end() {
    this.destroy();
    tell(this.wiring.bannerEnd, [this]);
  }
}
