/*
 * Shows the step from the old level to the new one, counts up the attribute gains and closes by
 * itself. `onShow` starts the closing timer and the celebration together, and disposal goes on to
 * `levelUpSeen`.
 */
import { keepPlace } from '../../../Core/View/keepPlace';
import { popIn } from '../../../Core/View/motion';
import { type Label, Tween } from '../../../engine';
import * as ui from '../../../ui';
import { WinEffects } from '../../Animation/WinEffects';
import { EnumSoundType } from '../../Common/enums';
import { Global } from '../../Common/Global';
import { config } from '../../Config/ConfigManager';
import { sounds } from '../../Sound/SoundManager';
import { Tips } from '../../TipAlert/Tips';
import { levelUpSeen } from './levelUpSeen';

/** In ms. */
const showTime = 1000;
/**
 * Shorter than `showTime`, so the numbers stand still for about 400 ms before the screen closes.
 */
const countTime = 600;

/** Celebrates a new level for a moment. */
export class Role_LevelUp extends ui.Player.RoleLevelupUI {
  override onShow() {
    const { level } = Global;
    this.lv1.text = `${level - 1}级`;
    this.lv2.text = `${level}级`;
    const row = config().GetConfigByIdAync('level', level, 'level');
    // Without a row for this level the whole block of gains is hidden, and the loop below does not
    // run.
    this.gains.visible = !!row;
    row?.attribute.forEach(([effect, value], i) => {
      // The boxes are numbered from 1, the attributes from 0.
      this.showGain(i + 1, effect, value);
    });
    this.timer.after(showTime, this, this.end);
    this.celebrate();
  }

  override onDispose() {
    levelUpSeen();
  }

  private end() {
    keepPlace(this);
    this.close();
  }

  private showGain(place: number, effect: number, value: number) {
    const box = this.gains.findChild(`gain${place}`);
    // Attributes beyond the boxes of the layout are left out.
    if (!box) return;
    popIn(box, 80 * place);
    const name: Label = box.findChild(`txt_name${place}`);
    const gain: Label = box.findChild(`txt_tip${place}`);
    name.text = config().GetConfigByIdAync('effect', effect)?.name ?? '';
    // The tween runs on this plain object, and `step` copies the rounded number to the label. It
    // also serves as `done`, so the label ends on the full value.
    const count = { value: 0 };
    const step = () => {
      gain.text = Math.round(count.value);
    };
    Tween.to(count, { value }, countTime, { ease: 'quintOut', step, done: step });
  }

  private celebrate() {
    sounds().PlaySound(EnumSoundType.OccupationPromote);
    Tips.standAsideFor(this);
    new WinEffects(this.aniNode1, this.aniNode2).play();
    this.arriving.play();
    this.turning.play(0, true);
    this.logo.scaleX = this.logo.scaleY = 0.6;
    Tween.to(this.logo, { scaleX: 1, scaleY: 1 }, 500, { ease: 'backInOut' });
  }
}
