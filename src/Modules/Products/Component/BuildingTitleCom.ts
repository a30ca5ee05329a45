/*
 * Writes a name and a level into a title node and switches its two marks. The upgrade mark pulses
 * while it is shown, and its sequence is stopped when it is hidden.
 */
import { type Label, Sequence, type Sprite } from '../../../engine';

/** A building's name and level, with its two marks. */
export class BuildingTitleCom {
  private txt_name: Label;
  private txt_level: Label;
  private img_warning: Sprite | null;
  private img_upgrade: Sprite;
  private pulse: Sequence;

  constructor(protected nodeItem: Sprite) {
    this.txt_name = nodeItem.findChild('txt_buildName');
    this.txt_level = nodeItem.findChild('txt_buildLevel');
    this.img_warning = nodeItem.childIfAny('img_warning');
    this.img_upgrade = nodeItem.findChild('img_upgrade');
    // Set directly, since showUpgrade() would need the sequence, which is built only below.
    this.img_upgrade.visible = false;
    this.showWarning(false);
    this.pulse = new Sequence()
      .to(this.img_upgrade, { scaleX: 1.1, scaleY: 1.1 }, 1000)
      .to(this.img_upgrade, { scaleX: 1, scaleY: 1 }, 1000);
  }

  setName(text: string) {
    this.txt_name.text = text;
  }

  setLevel(level: number) {
    this.txt_level.text = String(level);
  }

  setVisible(visible: boolean) {
    this.nodeItem.visible = visible;
  }

  /** A title without that mark ignores it. */
  showWarning(isShown: boolean) {
    if (this.img_warning) this.img_warning.visible = isShown;
  }

  showUpgrade(isShown: boolean) {
    // Callers may repeat the same state at each refresh; without this check the pulse would start
    // again from its beginning each time.
    if (isShown === this.img_upgrade.visible) return;
    this.img_upgrade.visible = isShown;
    if (isShown) this.pulse.play(true);
    else this.pulse.stop();
  }
}
