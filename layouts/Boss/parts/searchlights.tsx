import { Image, living, swing } from '../../kit';

/** A beam from the ceiling of a ballroom. */
export const beam = (compId: number, x: number, height: number) => (
  <Image
    compId={compId}
    skin="res/Image/Boss/beam.png"
    x={x}
    y={70}
    height={height}
    anchorX={0.5}
    blendMode="lighter"
  />
);

/** Two that sway while `searchlights` plays. */
export const beams = [250, 830].map((x, i) => beam(i + 1, x, 900));

export const searchlights = living('searchlights', swing(1, 'rotation', -34, -8, 2), swing(2, 'rotation', 8, 34, 2));
