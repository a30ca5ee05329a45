/*
 * Shows the new level with its description, its awards and the player's figure between layers of
 * light. `onInit` sets up what stays, the button, the text field and the figure, while `onShow`
 * fills in what depends on `Global.level`. Disposal leads on through `levelUpSeen`.
 */
import { StringUtil } from '../../../Common';
import { views } from '../../../Core/View/UIManager';
import type { Sprite } from '../../../engine';
import * as ui from '../../../ui';
import { Animator } from '../../Animation/Animator';
import { Global } from '../../Common/Global';
import { UIUtil } from '../../Common/nodes/UIUtil';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import { CommonItem } from '../../Package/View/CommonItem';
import { player } from '../PlayerManager';
import { Figure } from './Figure';
import { levelUpSeen } from './levelUpSeen';

/** The player stands in the light of a new level, with its awards. */
export class Pop_LevelUp extends ui.Player.Pop_LevelUpUI {
  /** Rows of `Animation`: two that play once, two that stay; each time the first behind the figure. */
  ids = [91, 92, 93, 94];

  override onInit() {
    this.btnOk.on('click', this, this.close, [true]);
    GameStringUtil.initHtml(this.html);
    views().addChildView(Figure, this.roleCon, null, false);
  }

  override onShow() {
    this.title.text = `等级提升至${Global.level}`;
    // A level without a row still gets its title and effects, with an empty description and no
    // awards.
    const row = player().levelUpManager.getCfgByLevel(Global.level);
    this.html.innerHTML = StringUtil.Str2ColorCode(row?.des ?? '');
    // Clears the old items first, or a second showing would add its awards on top of them.
    UIUtil.ReleaseNodeChilds(this.box);
    row?.list.forEach((award, i) => {
      const item = this.box.addChild(new CommonItem());
      item.setDataByArray(award);
      // Items stand 150 apart from the left edge: 0, 150, 300.
      item.x = 150 * i;
    });
    this.turning.play(0, true);
    this.ids.forEach((id, i) => {
      play(id, i >= 2, i % 2 ? this.effectConQian : this.effectConHou);
    });
  }

  override onDispose() {
    levelUpSeen();
  }
}

function play(id: number, loop: boolean, holder: Sprite) {
  const effect = holder.addChild(Animator.showEffectById(id, loop, null, false));
  // Only an effect that plays once removes itself here; the looping ones stay in their holder.
  if (!loop) effect.once('complete', effect, effect.destroy);
}
