import type { Label, RichText } from '../../engine';

/** Shows a text in the node that can draw it. Rich texts are known by the end of a font or an image. */
export function showText(text: string, plain: Label, rich: RichText) {
  const isRich = /<\/(font|img)>/.test(text);
  plain.visible = !isRich;
  rich.visible = isRich;
  plain.text = isRich ? '' : text;
  rich.innerHTML = isRich ? text : '';
}
