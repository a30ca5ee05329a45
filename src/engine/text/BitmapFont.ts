import { call, type Fn } from '../base/events';
import type { Texture } from '../drawing/Texture';
import { type Atlas, files } from '../files/files';
import { wantAgain } from '../files/neededFiles';
import type { PictureFont } from './fonts';

/** A font whose characters are pictures. It draws at its own size, whatever `fontSize` says. */
export class BitmapFont implements PictureFont {
  /** Between the characters; may be negative. */
  spacing = 0;
  height = 0;
  #characters = new Map<string, Texture>();
  /** Loads it once more after a failure: when the net is back, if somebody still has the font. */
  $fetchAgain: () => void;

  /** After a failure `done` runs again if the font comes later. */
  load(url: string, done: Fn<[boolean]>, priority = 1) {
    this.$fetchAgain = () => this.load(url, done, priority);
    files.load(url, {
      priority,
      // A font of low priority may never be needed: its picture is decoded when a text first shows in it.
      ahead: priority > 2,
      done: (atlas: Atlas | null) => {
        this.#characters = atlas?.members ?? this.#characters;
        this.height = Math.max(0, ...Array.from(this.#characters.values(), picture => picture.height));
        if (!atlas) wantAgain(this);
        call(done, !!atlas);
      },
    });
  }

  character(text: string) {
    return this.#characters.get(text) ?? null;
  }
}
