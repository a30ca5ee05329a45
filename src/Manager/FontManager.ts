import { Debug, Dictionary, getInstance } from '../Common';
import { LoaderPriority } from '../Core/Loader/LoaderPriority';
import { BitmapFont, registerFont, unregisterFont } from '../engine';
import { BaseManager } from './BaseManager';

/** The fonts that every screen may use, with their letter spacing. */
const fonts: [name: string, space?: number][] = [
  ['mainui'],
  ['CardFeatureNum'],
  ['BossGrayFont', -7],
  ['BossRedFont', -7],
  ['BossGreenFont', -7],
  ['BossCritFont', -7],
  ['SoulNum'],
  ['charm'],
  ['strength'],
  ['LuxuryFnt'],
  ['DeluxeFnt'],
  ['1_Yellow'],
  ['card_stage'],
  ['TimerWithStart'],
  ['daily_num', -5],
  ['vipFont'],
  ['renqi'],
  ['sgVip'],
  ['giftNum'],
  ['WebCastFont'],
  ['t4'],
];

const onHud = 'mainui';

/** Fonts of pictured digits and words. A text shows in one as soon as it is there. */
export class FontManager extends BaseManager {
  private _bitmapFontRegisters = new Dictionary<BitmapFont>();
  /** Those that may still come. Nothing else keeps them until the net is back, when they load again by themselves. */
  private missing = new Set<BitmapFont>();

  init() {
    for (const [name, space] of fonts) {
      const priority = name === onHud ? LoaderPriority.LOW : LoaderPriority.IDLE;
      this.RegisterFont(name, null, null, space, priority);
    }
  }

  /** `func` runs when the font is there, or can't be had; then once more if it comes later. */
  RegisterFont(
    fontName: string,
    func: (() => void) | null = null,
    caller: unknown = null,
    fontSpace = 0,
    priority = LoaderPriority.DEFAULT,
  ) {
    if (this.HasFontRegister(fontName)) {
      func?.call(caller);
      return;
    }
    const font = new BitmapFont();
    font.spacing = fontSpace;
    const finish = (isLoaded: boolean) => {
      if (isLoaded) {
        this.missing.delete(font);
        registerFont(fontName, font);
        this._bitmapFontRegisters.set(fontName, font);
      } else {
        Debug.logWarn(`font not found: ${fontName}`);
        this.missing.add(font);
        unregisterFont(fontName);
      }
      func?.call(caller);
    };
    // Until then its texts are empty, rather than in another font.
    registerFont(fontName, font);
    font.load(`res/Font/${fontName}.fnt`, finish, priority);
  }

  HasFontRegister(fontName: string) {
    return this._bitmapFontRegisters.contain(fontName);
  }

  UnregisterFont(fontName: string) {
    if (this._bitmapFontRegisters.remove(fontName)) unregisterFont(fontName);
  }

  /** Fonts belong to no role. */
  override CleanData() {}
}

export const fontSets = () => getInstance(FontManager);
