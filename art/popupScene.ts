import { clip, drawing, path } from './drawing';

/** Fills the upper end of a pop-up, whose round corners it follows. */
export const popupScene = (width: number, height: number, view: string) =>
  drawing(
    width,
    height,
    clip(path(`M0 ${height} V27 Q0 0 27 0 H${width - 27} Q${width} 0 ${width} 27 V${height}Z`, '#000'), view),
  );
