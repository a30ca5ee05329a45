/*
 * Produces a base class for windows with a long text by adding a close button and its own
 * scrolling to a given view. A press starts to follow the finger, each move scrolls, and the
 * release ends it.
 */
import type { BaseView } from '../../../Core/View/BaseView';
import type { Button, TextInput } from '../../../engine';

type TextWindow = new () => BaseView & { btn_close: Button; txt_errorMsg: TextInput };

/** A window with a long text, which scrolls `rate` times as far as the finger drags it. */
export function textWindow<T extends TextWindow>(Base: T, rate: number) {
  abstract class Window extends (Base as TextWindow) {
    /** Where the finger was last, on the text. */
    preX = 0;
    preY = 0;

    abstract onCloseBtn(): void;

    override onInit(text?: string) {
      this.btn_close.on('click', this, this.onCloseBtn);
      // The field's own drag scrolling would otherwise act on the same finger.
      this.txt_errorMsg.dragScroll = false;
      this.txt_errorMsg.on('press', this, this.onErrorMsgMouseDown);
      if (text) this.txt_errorMsg.text = text;
    }

    onErrorMsgMouseDown() {
      // Noted before the first move, which is measured from here.
      this.note();
      this.txt_errorMsg.on('move', this, this.onErrorMsgMove);
      this.txt_errorMsg.on('release', this, this.onErrorMsgMouseUp);
    }

    onErrorMsgMove() {
      // At a rate of 30, a finger that moves up from 200 to 190 scrolls by 300.
      this.txt_errorMsg.scrollY += (this.preY - this.txt_errorMsg.mouseY) * rate;
      this.note();
    }

    onErrorMsgMouseUp() {
      this.txt_errorMsg.off('move', this, this.onErrorMsgMove);
      this.txt_errorMsg.off('release', this, this.onErrorMsgMouseUp);
    }

    private note() {
      this.preX = this.txt_errorMsg.mouseX;
      this.preY = this.txt_errorMsg.mouseY;
    }
  }
  return Window;
}
