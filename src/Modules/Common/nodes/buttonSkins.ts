/** For buttons that change what they do: the colours of `layouts/kit/buttons.ts`, with the rims of their words. */
export const buttonSkins = {
  main: { skin: 'Common/btn_rose.png', labelStrokeColor: '#9e2672' },
  gain: { skin: 'Common/btn_gold.png', labelStrokeColor: '#a15a24' },
  other: { skin: 'Common/btn_sky.png', labelStrokeColor: '#1d5ca3' },
  quiet: { skin: 'Common/btn_lilac.png', labelStrokeColor: '#5a3c98' },
};
