import { Point } from '../base/geometry';
import { files } from '../files/files';
import { showPictures, wantPicture } from '../files/neededFiles';
import type { TapEvent } from '../nodes/inputEvents';
import { readMarkup } from './markup';
import { TextSprite } from './TextSprite';
import type { TextItem } from './textLayout';

/**
 * Text with markup: `font` (color, style='fontSize:26'), `span`, `br`, `img` (src, width, height), `a` (href), and the
 * entities &lt; &gt; &amp; &quot; &apos; &nbsp;. What it can't read does no harm. A tap on a link gives the event
 * 'link' with its address. Names and texts of players must be escaped.
 */
export class RichText extends TextSprite {
  declare readonly $events: TextSprite['$events'] & { link: [address: string] };

  $source = '';

  get innerHTML(): string {
    return this.$source;
  }
  set innerHTML(value: string | number | null) {
    const source = String(value ?? '');
    if (source === this.$source) return;
    this.$source = source;
    // Only links take taps.
    this.solid = /<\s*a\b/i.test(source);
    this.$changed();
  }

  /** The size of what is written, without padding. */
  get contentWidth() {
    return this.$lines.width;
  }
  get contentHeight() {
    return this.$lines.height;
  }

  override $items(): TextItem[] {
    const items = readMarkup(this.$source, this.$look);
    for (const item of items) {
      if (item.picture === undefined) continue;
      const texture = files.texture(item.picture);
      if (!texture && item.picture) wantPicture(item.picture, this);
      item.width ??= texture?.width ?? 0;
      item.height ??= texture?.height ?? 0;
    }
    showPictures(
      this,
      items.flatMap(item => item.picture ?? []),
    );
    return items;
  }

  override destroy(withChildren = true) {
    super.destroy(withChildren);
    showPictures(this, []);
  }

  $pictureCame() {
    this.$changed();
  }

  override $onPointer(e: TapEvent) {
    if (e.type !== 'click') return;
    const link = this.$linkAt(this.fromStage(new Point(e.stageX, e.stageY)));
    if (link !== undefined) this.event('link', link);
  }

  $linkAt({ x, y }: Point) {
    for (const line of this.$lines.lines) {
      const corner = this.$corner(line);
      if (y < corner.y || y >= corner.y + line.height) continue;
      return line.pieces.find(({ x: from, width }) => x >= corner.x + from && x < corner.x + from + width)?.style.link;
    }
    return undefined;
  }
}
