import { type Sprite, set, Tween } from '../../engine';
import { Animator } from '../Animation/Animator';
import { MathUtil } from '../Common/MathUtil';
import { numberedChildren } from '../Common/nodes/numberedChildren';

/** Rows of `Animation`, by the names of their places. */
const films = { wave: 218, light: 215, dolphin: 217, bird: 219 };

/** Milliseconds. */
const leapTime = 700;
const flightPerUnit = 4;

type Sea = Pick<Sprite, 'timer'> & { effectNode: Sprite; birdNode: Sprite };

/** What lives on the sea by itself: waves, glitter, dolphins and gulls. Its effects end with the scene's nodes. */
export class ParadiseLandEffectView {
  readonly waveEffectList: Animator[];
  readonly lightEffectList: Animator[];
  readonly dolphinEffectList: Animator[];
  readonly birdNodeList: Sprite[];
  readonly birdEffectList = new Set<Animator>();
  readonly birdCacheList: Animator[] = [];
  private isShown = false;

  constructor(private readonly view: Sea) {
    this.waveEffectList = this.populate('wave');
    this.lightEffectList = this.populate('light');
    this.dolphinEffectList = this.populate('dolphin');
    this.birdNodeList = numberedChildren(view.birdNode, 'bird', 0);
  }

  onShow() {
    this.isShown = true;
    for (const effect of [...this.waveEffectList, ...this.lightEffectList]) if (!effect.isPlaying) effect.play(0, true);
    for (const index of this.dolphinEffectList.keys()) this.showDolphin(index);
    for (const index of this.birdNodeList.keys()) this.flyBird(index);
  }

  onHide() {
    this.isShown = false;
    this.view.timer.stopAll(this);
    for (const effect of [...this.waveEffectList, ...this.lightEffectList, ...this.dolphinEffectList]) effect.stop();
    for (const bird of this.birdEffectList) this.cacheBird(bird);
  }

  private populate(name: keyof typeof films) {
    return numberedChildren(this.view.effectNode, name, 0).map(node =>
      set(node.addChild(this.makeEffect(name)), { scaleX: 1.5, scaleY: 1.5 }),
    );
  }

  /** Frames that arrive after the scene has hidden start nothing. */
  private makeEffect(name: keyof typeof films) {
    const effect: Animator = Animator.showEffectById(films[name], name !== 'dolphin', () => {
      if (!this.isShown) effect.stop();
    });
    return effect;
  }

  private showDolphin(index: number) {
    const dolphin = this.dolphinEffectList[index];
    if (dolphin.isPlaying) return;
    dolphin.visible = true;
    dolphin.play(0, false);
    this.view.timer.another(leapTime, this, this.hideDolphin, [index]);
  }

  private hideDolphin(index: number) {
    this.dolphinEffectList[index].stop();
    this.dolphinEffectList[index].visible = false;
    this.view.timer.another(MathUtil.rangle(2500, 500), this, this.showDolphin, [index]);
  }

  /** Up and to the left, as far as the edge of the map. */
  private flyBird(index: number) {
    const { x, y } = this.birdNodeList[index];
    const bird = set(this.getBird(), { x, y, visible: true });
    const way = Math.min(x, y);
    this.birdEffectList.add(bird);
    Tween.to(bird, { x: x - way, y: y - way }, Math.hypot(x, y) * flightPerUnit, {
      done: () => {
        this.cacheBird(bird);
        this.view.timer.another(MathUtil.rangle(5000), this, this.flyBird, [index]);
      },
    });
  }

  private getBird() {
    const bird = this.birdCacheList.pop();
    bird?.play(0, true);
    return bird ?? this.view.birdNode.addChild(this.makeEffect('bird'));
  }

  private cacheBird(bird: Animator) {
    Tween.stopAll(bird);
    bird.stop();
    bird.visible = false;
    this.birdEffectList.delete(bird);
    this.birdCacheList.push(bird);
  }
}
