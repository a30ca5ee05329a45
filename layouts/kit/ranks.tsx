/** Podiums and rows of rankings. Their texts are light. */
import { colour } from '../../art/palette';
import { Box, type BoxProps, Image } from './engine';
import { DarkRow } from './frames';
import type { Children } from './jsx-runtime';
import { motion } from './motion';
import { Piece } from './pieces';
import { Avatar } from './signs';
import { Caption, LightText } from './texts';

export type Place = 1 | 2 | 3;

const rings = { 1: 'avatar', 2: 'avatar_silver', 3: 'avatar_bronze' } as const;

/** A head under the crown of its place, which rises 0.45 of its width above it. */
export const Crowned = ({ place, head, width = 120, ...box }: BoxProps & { place: Place; head: string }) => (
  <Box width={width} height={width} {...box}>
    <Piece kind="glow" x={-width / 2} y={-width / 2} width={2 * width} height={2 * width} alpha={0.5} />
    <Image skin="Rank/nobody.png" x={width * 0.08} y={width * 0.08} width={width * 0.84} height={width * 0.84} />
    <Avatar pictureVar={head} ring={rings[place]} width={width} />
    <Image
      skin={`Rank/crown_${place}.png`}
      x={width * 0.14}
      y={-width * 0.45}
      width={width * 0.72}
      height={width * 0.56}
    />
  </Box>
);

const stepWidth = 224;
const podiumHeight = 430;
const steps = [
  { place: 2, x: 0, height: 176, headSize: 108 },
  { place: 3, x: 2 * stepWidth, height: 156, headSize: 108 },
  { place: 1, x: stepWidth, height: 206, headSize: 128 },
] as const;
const winnerId = (place: Place) => 100 + place;

interface PodiumProps extends BoxProps {
  /** The names of a place's head and of the text with its name. */
  vars: (place: Place) => { head: string; name: string };
  /** What is written on the front of a step, in 200 × 108. */
  front: (place: Place) => Children;
}

/** The first three on their steps, 672 × 430. */
export const Podium = ({ vars, front, ...box }: PodiumProps) => (
  <Box width={3 * stepWidth} height={podiumHeight} {...box}>
    {steps.map(({ place, x, height, headSize }) => (
      <Box x={x} y={podiumHeight - height}>
        <Image skin={`Rank/step_${place}.png`} sizeGrid="44,30,16,30" width={stepWidth} height={height} />
        <Box compId={winnerId(place)} x={stepWidth / 2}>
          <Crowned place={place} head={vars(place).head} x={-headSize / 2} y={-headSize - 20} width={headSize} />
          <Piece kind="pill_night" x={-88} y={-24} width={176} height={38} />
          <LightText var={vars(place).name} x={-88} y={-24} width={176} height={38} align="center" valign="middle" />
        </Box>
        <Box x={12} y={(height + 30) / 2 - 54}>
          <Piece kind="row_dark" width={200} height={108} />
          {front(place)}
        </Box>
      </Box>
    ))}
  </Box>
);

/** For a layout with a podium: the winners land on their steps, the first one last. */
export const crowning = motion(
  'crowning',
  Object.fromEntries(
    steps.map(({ place }) => [
      winnerId(place),
      {
        y: [
          [0, -50, 'backOut'],
          [0.75 - 0.15 * place, 0],
        ],
      },
    ]),
  ),
);

interface RankRowProps extends BoxProps {
  /** Names of the text with the place, of a picture that may stand for it, and of the head. */
  place: string;
  medal?: string;
  head: string;
}

/** A row of a ranking with its place and head. Its children begin to the right of them, 180 from its left edge. */
export const RankRow = ({ place, medal, head, width = 660, height = 104, children, ...box }: RankRowProps) => (
  <DarkRow width={width} height={height} {...box}>
    <Caption
      var={place}
      x={8}
      width={72}
      height={height}
      align="center"
      valign="middle"
      fontSize={34}
      color={colour.lilac}
    />
    {medal && <Image var={medal} x={10} y={height / 2 - 38} width={68} height={76} />}
    <Avatar pictureVar={head} ring="avatar_grape" x={84} y={height / 2 - 42} width={84} />
    <Box x={180}>{children}</Box>
  </DarkRow>
);
