import type { Container, Graphics as Paper } from 'pixi.js';
import { pixi } from '../drawing/screen';
import type { Texture } from '../drawing/Texture';
import { files } from '../files/files';
import { showPictures, wantPicture } from '../files/neededFiles';
import { Sprite } from './Sprite';

/**
 * Shows a file ("res/Image/…") or a member of an atlas ("Common/k_1.png"). While it is missing, nothing shows: a file is
 * fetched, a member comes with its atlas. The event 'loaded' tells whenever the picture is there. Without a set size the
 * node has the picture's; a set size stretches.
 */
export class Picture extends Sprite {
  declare readonly $events: Sprite['$events'] & { loaded: [] };

  $skin = '';
  $texture: Texture | null = null;
  $sizeGrid = '';
  $round = false;

  constructor(skin = '') {
    super();
    if (skin) this.skin = skin;
  }

  /** Reads back as set. Null or '' empties it. */
  get skin(): string {
    return this.$skin;
  }
  set skin(path: string | null) {
    this.$skin = path ?? '';
    const texture = this.$skin ? files.texture(this.$skin) : null;
    if (!texture && this.$skin) wantPicture(this.$skin, this);
    showPictures(this, [this.$skin]);
    this.$show(texture);
  }

  /** Margins that do not stretch: "top,right,bottom,left". */
  get sizeGrid(): string {
    return this.$sizeGrid;
  }
  set sizeGrid(value: string) {
    if (value === this.$sizeGrid) return;
    const remake = !value !== !this.$sizeGrid;
    this.$sizeGrid = value;
    if (remake) this.$remake();
    else this.$redraw();
  }

  /** Shows only the disc that fits into it, at a fraction of what a mask costs. */
  get round(): boolean {
    return this.$round;
  }
  set round(value: boolean) {
    if (value === this.$round) return;
    this.$round = value;
    this.$remake();
  }

  get texture(): Texture | null {
    return this.$texture;
  }

  override destroy(withChildren = true) {
    super.destroy(withChildren);
    showPictures(this, []);
  }

  $pictureCame(path: string) {
    if (path === this.$skin) this.$show(files.texture(path));
  }

  $show(texture: Texture | null) {
    if (texture !== this.$texture) {
      this.$texture = texture;
      this.$resized();
    }
    if (texture) this.event('loaded');
  }

  override get $contentWidth() {
    return this.$texture?.width ?? 0;
  }
  override get $contentHeight() {
    return this.$texture?.height ?? 0;
  }

  override get $hasRectangle() {
    return true;
  }
  override get $hasPicture() {
    return this.$texture !== null;
  }

  override $resized() {
    super.$resized();
    this.$redraw();
  }

  override $makeView(): Container {
    return this.$sizeGrid || this.$round ? new pixi.Container() : new pixi.Quad();
  }

  override $draw(view: Container) {
    if (view instanceof pixi.Quad) {
      view.texture = this.$texture?.pixi ?? pixi.Texture.EMPTY;
      view.stretch(this.$width, this.$height);
    } else this.$under = this.$round ? [this.$drawDisc()] : this.$drawGrid();
  }

  override $dropView() {
    const grid = this.$view && this.$under?.[0];
    if (grid && grid instanceof pixi.NineSliceSprite) pixi.giveGrid(grid);
    super.$dropView();
  }

  $drawDisc(): Container {
    const { width, height } = this;
    const texture = this.$texture?.pixi;
    const paper = (this.$under?.[0] as Paper | undefined) ?? new pixi.Graphics();
    paper.clear();
    if (!texture) return paper;
    const { orig, trim } = texture;
    const matrix = new pixi.Matrix()
      .translate(trim?.x ?? 0, trim?.y ?? 0)
      .scale(width / orig.width, height / orig.height);
    paper.circle(width / 2, height / 2, Math.min(width, height) / 2).fill({ texture, matrix, textureSpace: 'global' });
    return paper;
  }

  $drawGrid(): Container[] {
    const texture = this.$texture?.pixi;
    let grid = this.$under?.[0] as InstanceType<typeof pixi.NineSliceSprite> | undefined;
    if (!texture || grid?.texture.source !== texture.source) {
      grid?.destroy();
      grid = undefined;
    }
    if (!texture) return [];
    grid ??= pixi.takeGrid();
    const [top = 0, right = 0, bottom = 0, left = 0] = this.$sizeGrid.split(',').map(Number);
    // PixiJS doesn't know of edges that an atlas has cut off: what is left of the margins counts.
    const { trim, orig } = texture;
    const cut = trim
      ? {
          left: trim.x,
          top: trim.y,
          right: orig.width - trim.x - trim.width,
          bottom: orig.height - trim.y - trim.height,
        }
      : { left: 0, top: 0, right: 0, bottom: 0 };
    grid.texture = this.$texture!.opaque;
    grid.leftWidth = Math.max(0, left - cut.left);
    grid.rightWidth = Math.max(0, right - cut.right);
    grid.topHeight = Math.max(0, top - cut.top);
    grid.bottomHeight = Math.max(0, bottom - cut.bottom);
    grid.position.set(cut.left, cut.top);
    grid.setSize(Math.max(0, this.width - cut.left - cut.right), Math.max(0, this.height - cut.top - cut.bottom));
    return [grid];
  }
}
