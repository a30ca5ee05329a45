/** What pictures take of a phone's memory, on the built site: at the login, and in the city. */
import { chromium } from 'playwright-core';
import { serverPort } from '../server/servers';
import { listen } from '../server/socket';
import { row } from '../tools/benchTable';
import { chromiumPath } from '../tools/chromium';
import { serveSite } from '../tools/serveSite';

/** Runs in the page before the game, and counts the pixels that the browser is asked to hold. */
function countPixels() {
  const bitmaps: WeakRef<ImageBitmap>[] = [];
  const decode = createImageBitmap;
  window.createImageBitmap = async (source: ImageBitmapSource) => {
    const bitmap = await decode(source);
    bitmaps.push(new WeakRef(bitmap));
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
    decoded: megabytes(bitmaps.flatMap(bitmap => bitmap.deref() ?? []).map(({ width, height }) => width * height)),
  });
  Object.assign(window, { held });
  localStorage.setItem('LoginAcc', 'test');
}

const address = await serveSite();
const close = listen(serverPort);
const browser = await chromium.launch({ executablePath: chromiumPath() });
const page = await browser.newPage({ viewport: { width: 360, height: 640 }, deviceScaleFactor: 2 });
await page.addInitScript(countPixels);

/** Once a screen shows, and all has come that is fetched behind it. */
async function heldAt(screen: string): Promise<{ textures: number; decoded: number }> {
  await page.waitForFunction(name => performance.getEntriesByName(name).length, screen, { timeout: 120_000 });
  await page.waitForTimeout(8000);
  await page.requestGC();
  return page.evaluate('held()');
}

await page.goto(address);
const login = await heldAt('Login/Panel_Loin');
await page.mouse.click(180, 540);
const city = await heldAt('MainUI/Panel_MainUI');
await browser.close();
close();

console.log('\nThe memory of pictures');
row('textures at the login', login.textures, 'MB', { most: 60 });
row('decoded pictures at the login', login.decoded, 'MB', { most: 60 });
row('textures in the city', city.textures, 'MB', { most: 90 });
row('decoded pictures in the city', city.decoded, 'MB', { most: 90 });
