/*
 * Starts and stops the machines inside one cloned layout node. playMaterialAni() and
 * stopMaterialAni() switch conveyor, arm, fans and lights together, while the door opens by itself
 * for each product. Box pictures are made when the conveyor first needs them, and the effects at
 * the first play.
 */
import { getInstance } from '../../../Common';
import { Picture, SkeletonPlayer, type Sprite } from '../../../engine';
import type { Animator } from '../../Animation/Animator';
import { numberedChildren } from '../../Common/nodes/numberedChildren';
import { LineMoveAni } from '../Ani/LineMoveAni';
import { OpenDoorAni } from '../Ani/OpenDoorAni';
import { endless, SeriesAniController } from '../Ani/SeriesAniController';
import { ProductLoop } from '../ProductLoop';
import { setting } from '../ProductManager';
import { addEffect } from '../pieces';
import { Setting } from '../settings';

const rows = { fan: 106, redLight: 123, blueLight: 124, brightBlueLight: 147 };
/** The last level of the production line with the plain blue light. */
const plainUntil = 3;

/** The machines of a factory: door, conveyor, robot arm, fans and lights. */
export class FactoryAniController {
  private doorAni: OpenDoorAni;
  private boxAni = new SeriesAniController(LineMoveAni, () =>
    this.aniNodeBox.addChild(new Picture('Product/boxIcon.png')),
  );
  private armAni = new SkeletonPlayer();
  private isArmPlaying = false;
  /** The fans and the lights, from the first play on. */
  private effects: Animator[] = [];

  constructor(private aniNodeBox: Sprite) {
    this.doorAni = new OpenDoorAni(aniNodeBox.findChild('box_Door'));
    this.doorAni.setVisible(true);
    this.doorAni.setClose();
    aniNodeBox.findChild<Sprite>('arm').addChild(this.armAni);
    // The skeleton may finish loading after a stop, or before the first play; the flag then tells
    // the callback to hold it still.
    this.armAni.load('res/DragonBones/Product/JXB_Q.sk', () => this.isArmPlaying || this.armAni.stop());
  }

  playMaterialAni() {
    const [start, end] = ['boxStart', 'boxEnd'].map(name => this.aniNodeBox.findChild<Sprite>(name));
    // Start, end and travel time are handed on to each box's own play(). The series is endless, so
    // it needs no handler.
    this.boxAni.play(endless, setting(Setting.ConveyorInterval), null, start, end, setting(Setting.ConveyorTravel));
    this.isArmPlaying = true;
    this.armAni.play(0);
    // Replays the effects of an earlier play. The first time the list is empty, and the next line
    // fills it.
    for (const effect of this.effects) effect.play(effect.index);
    if (!this.effects.length) this.effects = this.addEffects();
  }

  stopMaterialAni() {
    // Ends only the starting of new boxes; those on the conveyor still travel to its end.
    this.boxAni.stop();
    this.isArmPlaying = false;
    this.armAni.stop();
    for (const effect of this.effects) effect.stop();
  }

  playProductAni() {
    this.doorAni.openForAWhile();
  }

  onDestroy() {
    this.armAni.destroy();
    this.boxAni.onDispose();
    for (const effect of this.effects) effect.destroy();
  }

  /**
   * Also removes the layout node, for when other machines take its place; onDestroy() leaves that
   * node alone.
   */
  destroy() {
    this.onDestroy();
    this.aniNodeBox.destroy();
  }

  private addEffects() {
    const box = this.aniNodeBox;
    // Read once, when the effects are made: level 3 still gives the plain light, level 4 the
    // bright one.
    const isBright = getInstance(ProductLoop).getFactory(1).level > plainUntil;
    return [
      ...numberedChildren(box, 'smokeNode').map(holder => addEffect(holder, rows.fan)),
      addEffect(box.findChild('blueLight'), isBright ? rows.brightBlueLight : rows.blueLight),
      addEffect(box.findChild('redLight'), rows.redLight),
    ];
  }
}
