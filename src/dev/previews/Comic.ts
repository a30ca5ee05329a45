/*
 * Plays comic 2002 and looks at it after 6, 19 and 35 seconds. The awards are popped up directly
 * with sample goods, so no comic has to be read through for them.
 */
import { comics } from '../../Modules/Comic/ComicManager';
import { ComicAwardView } from '../../Modules/Comic/View/ComicAwardView';
import { CommonItem } from '../../Modules/Package/View/CommonItem';
import { previews, views } from '../preview';

const readFor = (seconds: number) => ({
  show: () => comics().startComic(2002),
  after: seconds,
});

export default previews({
  beginning: readFor(6),
  firstPage: readFor(19),
  lastPage: readFor(35),
  awards: () =>
    views().popView(ComicAwardView, [
      CommonItem.getAwards([
        [2, 5000],
        [10, 1010009, 5],
      ]),
    ]),
});
