import { type Label, type Picture, type Sprite, set } from '../../../engine';
import { Animator } from '../../Animation/Animator';
import { ProgressCom } from '../../Common/bars/ProgressCom';
import { stages } from '../PVEManager';
import { chapterRow } from '../stageRows';

/** What the bar's round ends need. */
const leastBarWidth = 20;

/** One of a chapter's three boxes, counted from 1. */
class StarBox {
  private effect: Animator;

  constructor(
    private node: Sprite,
    private number: number,
  ) {
    this.effect = node.addChildAt(Animator.getAnimator(`effect_box${number}`, false), 0);
    set(this.effect, { x: -17 - number, y: -18, visible: false });
  }

  show(chapter: number, stars: number) {
    const { node, effect, number } = this;
    const state = stages().boxState(chapter, stars);
    const reachedMark: Picture = node.findChild('pointImg');
    const threshold: Label = node.findChild('Text');
    threshold.text = String(stars);
    reachedMark.skin = 'PVENew/daily_001.png';
    reachedMark.visible = state !== 'locked';
    node.findChild('getImg').visible = state === 'claimed';
    node.findChild('Image').visible = state !== 'claimable';
    effect.visible = state === 'claimable';
    if (effect.visible) effect.showAction(`effect_box${number}`, `imgbox${number}`);
    else effect.stop();
  }
}

/** The strip at the foot of the map: the chapter's stars, and the boxes that they open. */
export class PVEBoxView {
  private progressBar: ProgressCom;
  private txt_curStar: Label;
  private boxList: StarBox[];

  constructor(panelGo: Sprite, map: { ShowAward(index: number): void }) {
    this.progressBar = new ProgressCom(panelGo.findChild('ProgressBar'), 0, leastBarWidth);
    this.txt_curStar = panelGo.findChild('txt_curStar');
    this.boxList = [0, 1, 2].map(index => {
      const node: Sprite = panelGo.findChild(`Box${index + 1}`);
      node.on('click', node, () => map.ShowAward(index));
      return new StarBox(node, index + 1);
    });
  }

  SetData(chapter: number) {
    const won = stages().GetStarNumByChapter(chapter);
    const total = stages().GetSumStarNum(chapter);
    this.progressBar.SetValue(total && won / total);
    this.txt_curStar.text = `${won}/${total}`;
    for (const [index, stars] of chapterRow(chapter)?.star.entries() ?? []) this.boxList[index].show(chapter, stars);
  }
}
