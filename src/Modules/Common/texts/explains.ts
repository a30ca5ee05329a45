import type { BaseView } from '../../../Core/View/BaseView';
import { type Label, type Panel, type RichText, type Sprite, set } from '../../../engine';
import { fitFrame, showText } from './showText';

interface Nodes {
  closeBtn: Sprite;
  titleTxt: Label;
  descTxt: Label;
  descHTMLTxt: RichText;
  panel: Panel;
}

/** A pop-up that explains something: a title, and a text that may be rich. All of a class show the newest pair. */
export function explains(Base: new () => BaseView & Nodes) {
  return class Explanation extends Base {
    static title = '';
    static content = '';

    override onInit(title: string, content: string) {
      set(Explanation, { title, content });
      this.closeBtn.on('click', this, this.close, [true]);
    }

    override onShow() {
      this.UpdateView();
    }

    UpdateView() {
      this.titleTxt.text = Explanation.title;
      showText(Explanation.content, this.descTxt, this.descHTMLTxt);
      fitFrame(this, this.panel);
    }
  };
}
