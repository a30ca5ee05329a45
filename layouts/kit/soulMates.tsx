/** What the soul mates' screens share. */
import { colour } from '../../art/palette';
import { Box, type BoxProps, Image, View } from './engine';
import { Mask } from './frames';
import type { Children } from './jsx-runtime';
import { keys, motion, springFrom, turning } from './motion';
import { Piece } from './pieces';
import { Caption } from './texts';

/** The rim of white texts. */
export const wine = '#a3265f';

/** The slots of a `StarView`. */
export const StarSlots = ({ size = 36, count = 6, ...box }: BoxProps & { size?: number; count?: number }) => (
  <Box {...box}>
    {Array.from({ length: count }, (_, i) => (
      <Image skin="Card/card_star.png" x={i * size} width={size} height={size} visible={i < 5} />
    ))}
  </Box>
);

/** For a `FightScoreSlider`: the size is that of its full fill. */
export const FavourBar = ({ width = 0, height = 0, ...box }: BoxProps) => (
  <Box width={width} height={height} {...box}>
    <Image skin="SoulMate/barBack.png" sizeGrid="0,14,0,14" x={-3} y={-3} width={width + 6} height={height + 6} />
    <Image name="ProgressFront" skin="SoulMate/barFill.png" width={width} height={height} />
  </Box>
);

interface GoodNewsProps {
  /** The picture of its headline. */
  title: string;
  titleY: number;
  /** Where the rays come from, and the children's origin. */
  middleY: number;
  /** Names of the two areas that take a tap: all of the screen, and the hint. */
  areas: [string, string];
  /** A place of its own; without one, what lies behind it darkens. */
  backdrop?: string;
  children: Children;
}

/** The root of a pop-up that celebrates. Its view plays `arriving` once and `turning` for good. */
export const GoodNews = ({ title, titleY, middleY, areas, backdrop, children }: GoodNewsProps) => (
  <View
    width={720}
    height={1280}
    animations={[
      turning(1, 20),
      motion('arriving', { 2: springFrom(0.3, 0.5), 3: { ...springFrom(2, 0.4, 0.25), alpha: keys(0.25, 0, 0.4, 1) } }),
    ]}
  >
    {backdrop ? (
      <Image var={areas[0]} skin={backdrop} width={720} height={1280} solid />
    ) : (
      <Mask var={areas[0]} alpha={0.86} />
    )}
    <Box mouseEnabled={false}>
      <Piece compId={1} kind="rays" x={360} y={middleY} width={900} height={900} anchorX={0.5} anchorY={0.5} overlaps />
      <Box compId={2} x={360} y={middleY}>
        {children}
      </Box>
      <Image compId={3} skin={title} x={360} y={titleY} anchorX={0.5} anchorY={0.5} />
    </Box>
    <Box var={areas[1]} y={1170} width={720} height={80}>
      <Caption text="点击任意位置继续" y={26} width={720} align="center" fontSize={22} color={colour.lilac} />
    </Box>
  </View>
);
