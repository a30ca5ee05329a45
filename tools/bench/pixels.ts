/** Runs in the page before the game, and counts the pixels that the browser is asked to hold. */
export function countPixels() {
  const bitmaps = new Set<WeakRef<ImageBitmap>>();
  const ended = new FinalizationRegistry((bitmap: WeakRef<ImageBitmap>) => bitmaps.delete(bitmap));
  const decode = createImageBitmap;
  window.createImageBitmap = async (source: ImageBitmapSource) => {
    const bitmap = await decode(source);
    const reference = new WeakRef(bitmap);
    bitmaps.add(reference);
    ended.register(bitmap, reference);
    return bitmap;
  };

  const textures = new Map<WebGLTexture, number>();
  const gl = WebGL2RenderingContext.prototype;
  const { texImage2D, deleteTexture } = gl;
  gl.texImage2D = function (this: WebGL2RenderingContext, ...values: any[]) {
    const { width, height } = values.length > 6 ? { width: values[3], height: values[4] } : values[5];
    textures.set(this.getParameter(this.TEXTURE_BINDING_2D), width * height);
    Reflect.apply(texImage2D, this, values);
  };
  gl.deleteTexture = function (texture) {
    if (texture) textures.delete(texture);
    deleteTexture.call(this, texture);
  };

  const megabytes = (areas: number[]) => (areas.reduce((sum, area) => sum + area, 0) * 4) / 2 ** 20;
  const held = () => ({
    textures: megabytes([...textures.values()]),
    decoded: megabytes([...bitmaps].flatMap(bitmap => bitmap.deref() ?? []).map(({ width, height }) => width * height)),
  });
  Object.assign(window, { held });
}

/** Without a graphics card the processor would spend most of its time on filling pixels. Everything else is done as usual. */
export function fillNoPixels() {
  const { getContext } = HTMLCanvasElement.prototype;
  HTMLCanvasElement.prototype.getContext = function (this: HTMLCanvasElement, ...wanted: any[]) {
    const context: any = Reflect.apply(getContext, this, wanted);
    if (context instanceof WebGL2RenderingContext) context.enable(context.RASTERIZER_DISCARD);
    return context;
  };
}

declare global {
  interface Window {
    /** Megabytes. Decoded pictures that nobody has any more count until the garbage is collected. */
    held(): { textures: number; decoded: number };
  }
}
