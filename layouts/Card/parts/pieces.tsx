/** What the detail, its tabs and its boxes share. */
import { colour } from '../../../art/palette';
import {
  Box,
  Caption,
  Image,
  type ImageProps,
  LightNote,
  LightText,
  List,
  type ListProps,
  Piece,
  type SpriteProps,
} from '../../kit';

export const gold = '#ffe184';
export const risen = '#8bf0c9';
/**
 * Spread this before a caption's own properties, so that a single caption can still change its
 * rim.
 */
export const rimmed = { strokeColor: colour.night, stroke: 5 };

/** The bed of what stands on the front of the stage. */
export const Glass = (image: ImageProps) => <Image skin="Card/glass.png" sizeGrid="24,24,24,24" {...image} />;

/**
 * The stars overlap by 5, which gives the width: 5 * 42 - 4 * 5 = 190. `roleInfo` stacks its five
 * by the same sum, 5 * 44 - 4 * 4 = 204.
 */
export const StarRow = (list: ListProps) => (
  <List width={190} height={42} repeatX={5} repeatY={1} spaceX={-5} {...list}>
    <Image skin="Card/card_star2.png" width={42} height={42} />
  </List>
);

/** The nodes of the pennant beside a streamer, whose corner is at x, y. */
export const roleInfo = (x: number, y: number) => [
  <Image skin="Card/pennant.png" x={x} y={y + 62} />,
  <Image name="imgQuality" x={x + 75} y={y} anchorX={0.5} />,
  <Caption name="TextName" {...rimmed} x={x + 10} y={y + 84} width={130} align="center" fontSize={44} />,
  <Caption
    name="textStage"
    {...rimmed}
    x={x + 10}
    y={y + 140}
    width={130}
    align="center"
    fontSize={30}
    color="#fff771"
  />,
  <LightText name="TextTalent" x={x + 10} y={y + 187} width={130} align="center" />,
  <List name="StarList" x={x + 53} y={y + 240} width={44} height={204} repeatX={1} repeatY={5} spaceY={-4}>
    <Image skin="CommonNew/card_star2.png" width={44} height={44} />
  </List>,
];

/**
 * The names count from 1 while `i` counts from 0. The last strip ends at 2 * 54 + 48 = 156, inside
 * the box's 160.
 */
export const Circles = (box: SpriteProps) => (
  <Box name="zhiweiBg" width={132} height={160} {...box}>
    {[0, 1, 2].map(i => (
      <Image name={`pyq_${i + 1}`} y={54 * i} width={132} height={48} />
    ))}
  </Box>
);

const lineHeight = 40;
const line = { height: lineHeight, valign: 'middle', fontSize: 25 } as const;
/**
 * `side` becomes the start of node names, as in `curAttrTxt_1` or `nextLvMaxTxt`, so changing it
 * renames the nodes. Each x counts from the left edge of the comparison.
 */
const columns = [
  { side: 'cur', x: 18, color: colour.white },
  { side: 'next', x: 466, color: risen },
];

/** The attributes before and after a step; with `cap`, the level caps above them. Children stand in its head. */
export const Comparison = ({ cap, children, ...box }: SpriteProps & { cap?: boolean }) => {
  // The y of the first attribute. The cap line sits at 64, so with it the rows start at 104 and
  // the box is 104 + 120 + 12 = 236 high; without it they start at 70 and the height is 202.
  const top = cap ? 64 + lineHeight : 70;
  // The number begins where its 100 wide label ends and closes at x + 188, the right edge of a
  // `columnHead` over the same column.
  const value = (name: string, x: number, y: number, color: string) => (
    <LightText name={name} {...line} x={x + 100} y={y} width={88} align="right" color={color} bold />
  );
  // `box` is spread last and may move or name the whole, but a height passed in would not reach
  // the `Glass`, which works out its own. Children come after the columns, so what they put in the
  // head lies over the dark row.
  return (
    <Box x={24} width={672} height={top + 3 * lineHeight + 12} {...box}>
      <Glass width={672} height={top + 3 * lineHeight + 12} />
      <Piece kind="row_dark" x={4} y={4} width={664} height={56} />
      <Image skin="Card/onwards.png" x={294} y={cap ? 116 : 102} />
      {columns.map(({ side, x, color }) => [
        cap && <LightNote text="等级上限" {...line} x={x} y={64} />,
        cap && value(`${side}LvMaxTxt`, x, 64, color),
        [0, 1, 2].map(i => [
          <LightNote name={`${side}AttrTxt_${i + 1}`} {...line} x={x} y={top + i * lineHeight} width={100} />,
          value(`${side}ValueTxt_${i + 1}`, x, top + i * lineHeight, color),
        ]),
      ])}
      {children}
    </Box>
  );
};

/** Over a column of a `Comparison`. */
export const columnHead = {
  ...rimmed,
  width: 188,
  height: 56,
  align: 'center',
  valign: 'middle',
  fontSize: 32,
} as const;
