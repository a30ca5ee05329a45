import { Image, living, swing } from '../../kit';

/** Two beams from the ceiling of the ballroom, which sway while `searchlights` plays. */
export const beams = [250, 830].map((x, index) => (
  <Image
    compId={index + 1}
    skin="res/Image/Boss/beam.png"
    x={x}
    y={70}
    height={900}
    anchorX={0.5}
    blendMode="lighter"
  />
));

export const searchlights = living('searchlights', swing(1, 'rotation', -34, -8, 2), swing(2, 'rotation', 8, 34, 2));
