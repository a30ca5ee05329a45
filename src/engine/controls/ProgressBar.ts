/*
 * Sizes two pictures to show a share from 0 to 1: the track takes the full width, the fill a part
 * of it; setters store their input and `$draw` works out the sizes.
 */
import { Picture } from '../nodes/Picture';
import { Composite } from './Composite';

/** A bar that fills from the left. */
export class ProgressBar extends Composite {
  $track = this.$addPart(new Picture());
  $fill = this.$addPart(new Picture());
  $value = 0;

  constructor(skin = '') {
    super();
    // Either texture can decide the content size, so each load measures again.
    for (const part of [this.$track, this.$fill]) part.on('loaded', this, this.$resized);
    if (skin) this.skin = skin;
  }

  get skin(): string {
    return this.$track.skin;
  }
  set skin(path: string | null) {
    this.$track.skin = path;
    this.$resized();
  }

  get fillSkin(): string {
    return this.$fill.skin;
  }
  set fillSkin(path: string | null) {
    this.$fill.skin = path;
  }

  /** Margins of both pictures that do not stretch: "top,right,bottom,left". */
  get sizeGrid(): string {
    return this.$track.sizeGrid;
  }
  set sizeGrid(value: string) {
    this.$track.sizeGrid = this.$fill.sizeGrid = value;
    this.$redraw();
  }

  /** 0 to 1 */
  get value(): number {
    return this.$value;
  }
  set value(value: number) {
    // `|| 0` catches NaN, which min and max would pass on; 1.4 becomes 1.
    this.$value = Math.min(1, Math.max(0, value || 0));
    this.$redraw();
  }

  override get $contentWidth() {
    return this.$track.texture?.width ?? this.$fill.texture?.width ?? 0;
  }
  override get $contentHeight() {
    return this.$track.texture?.height ?? this.$fill.texture?.height ?? 0;
  }

  override $draw() {
    const { $track, $fill, $value, width, height } = this;
    const [, right = 0, , left = 0] = this.sizeGrid.split(',').map(Number);
    $track.width = width;
    // Never narrower than the unstretched margins: at width 200 with margins of 20 each, 0.1 gives
    // 40, not 20.
    $fill.width = Math.max($value * width, left + right);
    // Hidden at 0, since the margins alone would still show.
    $fill.visible = $value > 0;
    $track.height = $fill.height = height;
    super.$draw();
  }
}
