import { Image, type ImageProps } from '../../kit';

/** Where both pages of the market begin. */
export const pageTop = 318;
export const tagInk = '#7a3f10';

export const Diamond = ({ width = 32, ...image }: ImageProps) => (
  <Image skin="Common/token_diamond.png" width={width} height={width} {...image} />
);
