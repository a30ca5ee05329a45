import { getInstance } from '../Common';
import { BlurFilter, ColorFilter, type Filter, GlowFilter, type Sprite } from '../engine';

const alpha = [0, 0, 0, 1, 0];
const luminance = [0.3086, 0.6094, 0.082, 0, 0];
const sum = [1, 1, 1, 1, 0];

const scaled = (red: number, green: number, blue: number) =>
  new ColorFilter([red, 0, 0, 0, 0, 0, green, 0, 0, 0, 0, 0, blue, 0, 0, ...alpha]);

/** The looks that show a state. Each filter is made once and serves all nodes. */
export class FiltersManager {
  private _grayFilter: Filter | null = null;
  private _blackLightFilter: Filter | null = null;
  private _blackFilter: Filter | null = null;
  private _dimFilter: Filter | null = null;
  private _deepBlueFilter: Filter | null = null;
  private _whiteColorFilter: Filter | null = null;
  private _witeGlowFilter: Filter | null = null;
  private _redGlowFilter: Filter | null = null;

  /** Locked, sold out, not owned. */
  get GrayFilter(): Filter {
    this._grayFilter ??= new ColorFilter([...luminance, ...luminance, ...luminance, ...alpha]);
    return this._grayFilter;
  }

  get BlackLightFilter(): Filter {
    this._blackLightFilter ??= scaled(0.2, 0.2, 0.2);
    return this._blackLightFilter;
  }

  get BlackFilter(): Filter {
    this._blackFilter ??= scaled(0.3, 0.3, 0.3);
    return this._blackFilter;
  }

  /** Darker, but who it is can still be seen. */
  get DimFilter(): Filter {
    this._dimFilter ??= scaled(0.65, 0.65, 0.65);
    return this._dimFilter;
  }

  get DeepBlueFilter(): Filter {
    this._deepBlueFilter ??= scaled(0.0706, 0.1255, 0.2353);
    return this._deepBlueFilter;
  }

  /** Whatever is visible turns white. */
  get WhiteColorFilter(): Filter {
    this._whiteColorFilter ??= new ColorFilter([...sum, ...sum, ...sum, ...sum]);
    return this._whiteColorFilter;
  }

  get WiteGlowFilter(): Filter {
    this._witeGlowFilter ??= new GlowFilter('#ffffff', 10);
    return this._witeGlowFilter;
  }

  get RedGlowFilter(): Filter {
    this._redGlowFilter ??= new GlowFilter('#ff0000', 15);
    return this._redGlowFilter;
  }

  SpriteShowGrayFilter(isShow: boolean, sprite: Sprite | null) {
    if (sprite) sprite.filters = isShow ? [this.GrayFilter] : null;
  }

  SpriteShowBlurFilter(isShow: boolean, sprite: Sprite, blurStrength = 5) {
    sprite.filters = isShow ? [new BlurFilter(blurStrength)] : null;
  }
}

export const filters = () => getInstance(FiltersManager);
