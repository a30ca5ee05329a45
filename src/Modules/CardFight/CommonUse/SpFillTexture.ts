/*
 * Loads a picture by path and paints it on its own graphics, scaled to the given width and to a
 * share of the given height. SetTexture has to come first, since a fill rate without a path is
 * ignored.
 */
import { getInstance } from '../../../Common';
import { Loader } from '../../../Core/Loader/Loader';
import { files, Sprite } from '../../../engine';

/** Draws a picture in any size, and squeezes it into a band from its upper edge. */
export class SpFillTexture extends Sprite {
  private path: string | null = null;
  private percent = 1;

  SetTexture(path: string, width: number, height: number) {
    this.width = width;
    this.height = height;
    this.release();
    this.path = path;
    this.percent = 1;
    this.draw();
    getInstance(Loader).load(path, path, () => {
      // A load that ends after the path has changed or been released is dropped, so draw never
      // runs from here without a path.
      if (this.path === path) this.draw();
    });
  }

  SetFillRate(fillType: number, percent: number) {
    if (!this.path || fillType > 1) return;
    this.percent = percent;
    this.draw();
  }

  Destroy() {
    this.timer.end();
    this.release();
  }

  override destroy(withChildren = true) {
    this.release();
    super.destroy(withChildren);
  }

  private draw() {
    const texture = files.texture(this.path!);
    this.graphics.clear();
    if (texture) this.graphics.texture(texture, 0, 0, this.width, this.height * this.percent);
  }

  private release() {
    if (this.path) getInstance(Loader).clearResByGroup(this.path);
    this.path = null;
  }
}
