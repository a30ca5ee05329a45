/** What the screens of rewards, plans and activities have in common. `Common/nodes/claims.ts` and `Common/time/countDown.ts` drive it. */
import { colour, gloss } from '../../art/palette';
import { SmallButton } from './buttons';
import { Box, type BoxProps, Image, Panel, Skeleton } from './engine';
import { AwardRow } from './goods';
import { Piece } from './pieces';
import { RedDot } from './signs';
import { Caption, Text } from './texts';

/** Shows only what lies within it: a figure behind a table, or in a frame. */
export const Cropped = (box: BoxProps) => <Panel vScrollBarSkin="" mouseEnabled={false} {...box} />;

interface BannerProps extends BoxProps {
  /** As large as the banner: see `festival` in `art/selling.ts`. */
  picture?: string;
  pictureVar?: string;
  /** A skeleton made by `presenter`. It stands on the right, and the banner's lower edge cuts it off. */
  figure?: string;
  /** A picture of big words, at most 420 wide. */
  headline?: string;
  headlineVar?: string;
  /** A line below the headline. */
  text?: string;
  textVar?: string;
}
/** The head of a page: somebody presents a headline. Its children lie on top; there is room at the lower left. */
export const Banner = ({
  picture,
  pictureVar,
  figure,
  headline,
  headlineVar,
  text = '',
  textVar,
  width = 720,
  height = 280,
  children,
  ...box
}: BannerProps) => {
  const middle = (width - 250) / 2;
  return (
    <Box width={width} height={height} {...box}>
      <Image skin={picture} var={pictureVar} width={width} height={height} />
      {figure && (
        <Cropped width={width} height={height}>
          <Skeleton url={figure} x={width - 150} y={644} />
        </Cropped>
      )}
      <Image skin={headline} var={headlineVar} x={middle} y={height * 0.3} anchorX={0.5} anchorY={0.5} />
      {(text || textVar) && (
        <Caption var={textVar} text={text} y={height * 0.3 + 58} width={2 * middle} align="center" stroke={5} />
      )}
      <Image skin="Selling/trim.png" y={height - 8} width={width} height={12} />
      {children}
    </Box>
  );
};

interface ClaimButtonProps extends BoxProps {
  /** The names of its parts. */
  button?: string;
  dot?: string;
  stamp?: string;
}
/** A button with a red dot, and the stamp that takes its place when the award is taken. */
export const ClaimButton = ({
  button = 'button',
  dot = 'dot',
  stamp = 'stamp',
  width = 156,
  height = 62,
  ...box
}: ClaimButtonProps) => (
  <Box width={width} height={height} {...box}>
    <SmallButton var={button} tone="gold" label="领取" width={width} height={height} />
    <RedDot var={dot} x={width - 22} y={-6} />
    <Image var={stamp} skin="Selling/stamp.png" x={width / 2 - 62} y={height / 2 - 52} visible={false} />
  </Box>
);

interface GoalProps extends BoxProps {
  /** The names of the text that says what to do, and of the awards. */
  goal?: string;
  awards?: string;
  /** The name of a picture in a niche on the left. */
  emblem?: string;
}
/** A goal and its awards on a card that turns golden (`lit`) while they wait. Its children have the right 180. */
export const Goal = ({
  goal = 'goal',
  awards = 'awards',
  emblem,
  width = 660,
  height = 164,
  children,
  ...box
}: GoalProps) => {
  const left = emblem ? 120 : 0;
  return (
    <Box width={width} height={height} {...box}>
      <GoalCard width={width} height={height} wide={!!emblem} />
      {emblem && <Image skin="Selling/niche.png" x={3} y={6} width={122} height={height - 14} />}
      {emblem && <Image var={emblem} x={8} y={height / 2 - 58} width={112} height={112} />}
      <Caption var={goal} {...goalLine} x={emblem ? 140 : 50} />
      <AwardRow var={awards} x={left + 20} y={54} width={width - left - 190} cellSize={height - 68} />
      {children}
    </Box>
  );
};

/** For words that follow the text of a `Goal`. */
export const goalLine = { y: 6, height: 42, valign: 'middle' } as const;

interface GoalRowProps extends GoalProps, ClaimButtonProps {
  /** The name of the text above the button that says how far it is. */
  progress?: string;
}
/** A `Goal` with the button that claims its awards. */
export const GoalRow = ({
  progress = 'progress',
  button,
  dot,
  stamp,
  width = 660,
  height = 164,
  children,
  ...goal
}: GoalRowProps) => (
  <Goal width={width} height={height} {...goal}>
    <Text var={progress} x={width - 190} y={14} width={180} align="center" fontSize={22} bold color={gloss.rose[2]} />
    <ClaimButton button={button} dot={dot} stamp={stamp} x={width - 178} y={height / 2 - 14} />
    {children}
  </Goal>
);

/** The ground of a `Goal`, for rows with other things on them. `wide`: its band reaches over the button. */
export const GoalCard = ({ width = 660, height = 164, wide }: BoxProps & { wide?: boolean }) => (
  <Box>
    <Piece kind="card" var="card" width={width} height={height} />
    <Piece kind="card_gold" var="lit" width={width} height={height} visible={false} />
    <Image skin="Selling/goalBand.png" x={3} y={6} width={width - (wide ? 60 : 190)} height={42} />
    <Piece kind="star_on" x={15} y={11} width={30} height={30} />
  </Box>
);

interface CountdownProps extends BoxProps {
  /** The words before the time; '' where the screen writes them itself. */
  text?: string;
  textVar: string;
}
/** The time that is left, behind an hourglass. */
export const Countdown = ({ text = '剩余时间', textVar, width = 340, ...box }: CountdownProps) => {
  const line = { height: 44, valign: 'middle', fontSize: 22, bold: true } as const;
  const timeX = 50 + text.length * 22;
  return (
    <Box width={width} height={44} {...box}>
      <Piece kind="money" width={width} height={44} />
      <Image skin="Selling/hourglass.png" x={4} y={-2} />
      {text && <Text {...line} text={text} x={50} color={colour.white} />}
      <Text {...line} var={textVar} x={timeX} width={width - timeX - 14} align="center" color={gloss.gold[0]} />
    </Box>
  );
};
