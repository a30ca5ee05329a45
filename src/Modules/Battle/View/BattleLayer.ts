import { tell } from '../../../Common';
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { type Picture, Rect, SkeletonPlayer, type Sprite, set } from '../../../engine';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import { config } from '../../Config/ConfigManager';
import { globalRow } from '../../Config/globalRow';
import type { skill_pk } from '../../Config/Tables';
import { growth } from '../../GrowSys/GrowSysManager';
import type { p_battle } from '../../Net/Proto';
import { MadeUpCrowd } from '../../WebCast/Crowd/MadeUpCrowd';
import { type Camp, Mood } from '../enums';
import { npcOf } from '../sides';
import type { BuffMove, Wiring } from '../wiring';
import { BattleSKillItem, type HeldBuff } from './BattleSKillItem';

/** What a viewer has said or given. */
export interface CrowdLine {
  campIndex: Camp;
  roleName: string;
  roleHead: string;
  /** 0 for a comment. */
  giftId: number;
  giftNum: number;
  msg: string;
}

/** Rows of `global` with the milliseconds between two viewers. */
const paces = [
  { mood: Mood.leading, row: 131 },
  { mood: Mood.trailing, row: 132 },
  { mood: Mood.tied, row: 133 },
];

/** One side of the battle screen: a live room with its streamer, its crowd and its buffs. */
export class BattleLayer {
  nowEffectIndex = Mood.tied;
  private crowd: MadeUpCrowd;
  private skillList: ListOf<BattleSKillItem>;
  private battleBg: Picture;
  /** The background of players. The game's own opponents have theirs in the table. */
  private usualRoom: string | null;
  private effects = new Set<SkeletonPlayer>();

  constructor(
    private box: Sprite,
    private campIndex: Camp,
    private wiring: Wiring,
  ) {
    box.clip = new Rect(0, 0, box.width, box.height);
    this.crowd = new MadeUpCrowd(box, wiring.comboSource);
    this.battleBg = box.findChild('battleBg');
    this.usualRoom = this.battleBg.skin;
    this.skillList = box.findChild('skillList');
    BaseItemRender.setListHandler(this.skillList, BattleSKillItem, wiring);
  }

  start(side: p_battle) {
    this.clearAll();
    this.crowd.clear();
    this.nowEffectIndex = Mood.tied;
    this.skillList.array = [];
    this.showStreamer(side);
    for (const { mood, row } of paces) {
      const pace = globalRow(row)?.global_number;
      if (pace) this.box.timer.every(pace, this, () => this.act(mood));
    }
  }

  /** Ends the effects and the timers. Comments that are still flying cross the screen, and the buffs stay. */
  clearAll() {
    for (const effect of this.effects) this.removeEffect(effect);
    this.box.timer.end();
  }

  showSkillEffect({ resource }: skill_pk) {
    for (const [path, isAdditive] of resource ?? []) {
      const effect = this.box.addChild(set(new SkeletonPlayer(), { x: 180, y: 640, mouseEnabled: false }));
      if (isAdditive) effect.blendMode = 'lighter';
      this.effects.add(effect);
      effect.on('complete', this, () => this.removeEffect(effect));
      effect.load(path, () => effect.play('play', false) || this.removeEffect(effect));
    }
  }

  updateBuffInfo(toc: BuffMove) {
    const row = config().GetConfigByIdAync('skill_buff', toc.buff);
    if (!row) return;
    const buff = { row };
    this.skillList.array = [...this.skillList.array, buff];
    this.box.timer.another(row.time * 1000, this, this.removeBuff, [buff]);
  }

  private removeBuff(buff: HeldBuff) {
    this.skillList.array = this.skillList.array.filter(other => other !== buff);
  }

  private removeEffect(effect: SkeletonPlayer) {
    this.effects.delete(effect);
    effect.destroy();
  }

  private showStreamer(side: p_battle) {
    const npc = npcOf(side);
    const roleSk = this.box.findChild<SkeletonPlayer>('skLayer/roleSk');
    loadPicture(this.battleBg, npc?.scene ?? this.usualRoom);
    roleSk.visible = false;
    roleSk.load(npc?.animation ?? growth().getFashionSKUrl(side.fashion, side.sex), () => {
      roleSk.visible = true;
    });
  }

  private act(mood: Mood) {
    if (mood !== this.nowEffectIndex) return;
    const line = this.crowd.act();
    tell(this.wiring.crowd, [
      {
        campIndex: this.campIndex,
        roleName: line.role_name,
        roleHead: line.role_head,
        giftId: line.gift_id,
        giftNum: line.gift_num,
        msg: line.chat_body,
      },
    ]);
  }
}
