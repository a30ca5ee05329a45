/*
 * Opens the illustration book directly and touches the given words in order; the states differ
 * only in these words, and without words the book stays as it opened.
 */
import { PanelAnchorIllustration } from '../../Modules/AnchorIllustration/View/PanelAnchorIllustration';
import { previews, see, touch, views } from '../preview';

/** Opens the book, and touches these words. */
const open =
  (...words: string[]) =>
  async () => {
    views().openView(PanelAnchorIllustration);
    await see(PanelAnchorIllustration);
    for (const word of words) await touch(word);
  };

export default previews({
  book: open(),
  tooEarly: open('红色'),
  attributes: open('总属性'),
  streamer: open('金色', '脱口秀新人'),
  sets: open('主播羁绊'),
  swallow: open('碎片吞噬'),
});
