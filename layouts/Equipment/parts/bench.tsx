/** What the workbenches share: the part's name, and the moment of success. */
import { colour } from '../../../art/palette';
import { Box, type BoxProps, Caption, centred, Image, keys, type Moves, springFrom } from '../../kit';

interface Point {
  x: number;
  y: number;
}

/** Placed by its middle. */
export const PartName = ({ x, y, width = 200 }: Point & { width?: number }) => {
  const size = { width, height: width * 0.24 };
  return (
    <Box x={x} y={y} {...size} {...centred}>
      <Image skin="Upkeep/namePlate.png" {...size} />
      <Caption
        var="TxtPartName"
        {...size}
        align="center"
        valign="middle"
        fontSize={Math.round(width * 0.14)}
        strokeColor={colour.night}
      />
    </Box>
  );
};

/** A pane of dark glass for the figures of a page, with a rim in the colour of its place. */
export const Console = ({ tone, children, width, height, ...box }: BoxProps & { tone: 'sky' | 'gold' }) => (
  <Box width={width} height={height} {...box}>
    <Image skin={`Upkeep/console_${tone}.png`} sizeGrid="44,44,44,44" width={width} height={height} />
    {children}
  </Box>
);

/** A light that `flaring` lets burst. */
export const Flare = (props: Point & { compId: number; var?: string }) => (
  <Image skin="Upkeep/flare.png" {...props} width={240} height={240} {...centred} alpha={0} blendMode="lighter" />
);

export function flaring(size: number): Moves[number] {
  const growth = keys(0, 0.3, 0.25, size * 0.8, 0.8, size);
  return { alpha: keys(0, 1, 0.3, 1, 0.8, 0), scaleX: growth, scaleY: growth, rotation: keys(0, 0, 0.8, 45) };
}

/** Words that `announcing` lets spring up and fade. */
export const Verdict = (props: Point & { compId: number; skin: string }) => (
  <Image {...props} width={340} height={84} {...centred} alpha={0} />
);

export const announcing: Moves[number] = { ...springFrom(0.3, 0.35), alpha: keys(0, 0, 0.1, 1, 1.1, 1, 1.4, 0) };
