/** What the dust mill does for show. */
import { middleOf } from '../../../Common';
import { LayerManager } from '../../../Core/Layer/LayerManager';
import { SkeletonPlayer, type Sprite, set, stage, Tween } from '../../../engine';
import { EnumSoundType } from '../../Common/enums';
import { sounds } from '../../Sound/SoundManager';

export function runMill(mill: SkeletonPlayer, isFed: boolean) {
  mill.play(isFed ? 'fed' : 'idle');
}

/** The marked cells of a list crumble, and their dust drifts to the middle, in front of the awards. */
export function turnToDust(list: Sprite & { cells: Sprite[] }) {
  const isInView = (mark: Sprite) => {
    const { y } = list.fromStage(middleOf(mark));
    return mark.visible && y > 0 && y < list.height;
  };
  const marks = list.cells.map(cell => cell.findChild('slot/ImgSelected')).filter(isInView);
  for (const [i, mark] of marks.entries()) {
    const { x, y } = middleOf(mark);
    const dust = LayerManager.UIMessage.addChild(set(new SkeletonPlayer(), { x, y, zOrder: 1 }));
    dust.url = 'res/DragonBones/CardRecycle/crumble.sk';
    dust.play(0, false);
    const middle = { x: stage.width / 2, y: stage.height / 2, alpha: 0 };
    Tween.to(dust, middle, 500, { ease: 'sineInOut', delay: 550 + 20 * i, done: () => dust.destroy() });
  }
  sounds().PlaySound(EnumSoundType.Recycled);
}
