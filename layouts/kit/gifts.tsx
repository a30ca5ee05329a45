/** What the lists of gifts share. */
import { Box, type BoxProps, Image, List, type ListProps } from './engine';
import { Piece } from './pieces';
import { GoldText, LightNote, LightText } from './texts';

export const giftCell = { width: 166, height: 190 };
/** Where the sheets with a shelf begin. The tips of a gift stand above that. */
export const shelfTop = 650;

const space = 8;
const line = { width: giftCell.width, align: 'center' } as const;

interface NichesProps extends BoxProps {
  columns?: number;
  cell?: { width: number; height: number };
}
/** Two rows of empty places, behind a list of gifts that leaves some free. */
export const Niches = ({ columns = 4, cell = giftCell, ...box }: NichesProps) => (
  <Box alpha={0.4} mouseEnabled={false} {...box}>
    {Array.from({ length: 2 * columns }, (_, i) => (
      <Image
        skin="LiveGift/niche.png"
        x={(i % columns) * (cell.width + space)}
        y={Math.floor(i / columns) * (cell.height + space)}
        {...cell}
      />
    ))}
  </Box>
);

const shelf = { x: 16, y: 104 };
/** For a `Shelf`. */
export const ShelfNiches = (box: BoxProps) => <Niches {...shelf} {...box} />;

/** Two rows of four gifts, page by page. */
export const Shelf = (list: ListProps) => (
  <List {...shelf} width={688} height={388} repeatY={2} spaceX={space} spaceY={space} hScrollBarSkin="" {...list} />
);

/** A gift with what it is worth, and the room level that it waits for. */
export const WorthCell = (box: BoxProps) => (
  <Box {...giftCell} {...box}>
    <Image skin="LiveGift/niche.png" {...giftCell} />
    <Image var="giftIcon" x={27} y={10} width={112} height={112} />
    <Box var="lockImg" visible={false}>
      <Piece kind="lock" x={126} y={10} width={28} height={34} />
      <Piece kind="name_plate" x={2} y={92} width={162} height={28} />
    </Box>
    <LightNote var="unlockTxt" {...line} y={92} height={28} valign="middle" fontSize={19} color="#ff9cc8" />
    <LightText var="giftName" {...line} y={124} bold />
    <GoldText var="valueTxt" {...line} y={156} fontSize={20} />
  </Box>
);

/** Lights along the upper edge of a sheet. */
export const Garland = () => <Image skin="LiveGift/garland.png" y={-26} width={720} height={60} />;
