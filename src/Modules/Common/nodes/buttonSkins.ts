/** For buttons that change what they do: the colours of `layouts/kit/buttons.ts`. */
export const buttonSkins = {
  main: 'Common/btn_rose.png',
  gain: 'Common/btn_gold.png',
  other: 'Common/btn_sky.png',
  quiet: 'Common/btn_lilac.png',
};
