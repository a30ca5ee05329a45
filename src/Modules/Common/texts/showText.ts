import { clamp } from '../../../Common';
import type { Label, Panel, RichText, Sprite } from '../../../engine';

/** Shows a text in the node that can draw it. Rich texts are known by the end of a font or an image. */
export function showText(text: string, plain: Label, rich: RichText) {
  const isRich = /<\/(font|img)>/.test(text);
  plain.visible = !isRich;
  rich.visible = isRich;
  plain.text = isRich ? '' : text;
  rich.innerHTML = isRich ? readable(text, rich.color) : '';
}

/** Makes the window of a pop-up as high as the text in its panel needs; a long text scrolls. */
export function fitFrame(view: Sprite, panel: Panel) {
  stretchFrame(view, panel, clamp(panel.content.height + 16, 160, 620));
}

/** Gives the last and highest thing in a pop-up another height; the window around it follows. */
export function stretchFrame(view: Sprite, inner: Sprite, height: number) {
  const before = inner.height;
  const change = height - before;
  const stretch = (node: Sprite) => {
    if (node !== inner) node.children.forEach(stretch);
    if (node.height >= before) node.height += change;
  };
  stretch(view.findChild('frame'));
}

/** Light colours were chosen for a dark page; where the page writes in dark ink, they darken, and white is ink. */
export function readable(html: string, ink: string) {
  if (lightness(ink) > 128) return html;
  return html.replace(/#[\da-f]{6}\b/gi, color => {
    if (isGrey(color) && lightness(color) > 128) return ink;
    const part = Math.min(1, 125 / lightness(color));
    return `#${channels(color)
      .map(value =>
        Math.round(value * part)
          .toString(16)
          .padStart(2, '0'),
      )
      .join('')}`;
  });
}

const channels = (color: string) => [1, 3, 5].map(i => Number.parseInt(color.slice(i, i + 2), 16));

const isGrey = (color: string) => Math.max(...channels(color)) - Math.min(...channels(color)) < 51;

function lightness(color: string) {
  const [red, green, blue] = channels(color);
  return 0.21 * red + 0.72 * green + 0.07 * blue;
}
