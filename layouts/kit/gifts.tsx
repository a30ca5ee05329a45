/** What the lists of gifts share. */
import { Box, type BoxProps, Image, List, type ListProps } from './engine';
import { Piece } from './pieces';
import { GoldText, LightNote, LightText } from './texts';

export const giftCell = { width: 166, height: 190 };
/** Where the sheets with a shelf begin. The tips of a gift stand above that. */
export const shelfTop = 650;

const line = { width: giftCell.width, align: 'center' } as const;

/** Two rows of four gifts, page by page. */
export const Shelf = (list: ListProps) => (
  <List x={16} y={104} width={688} height={388} repeatY={2} spaceX={8} spaceY={8} hScrollBarSkin="" {...list} />
);

/** A gift with what it is worth, and the room level that it waits for. */
export const WorthCell = (box: BoxProps) => (
  <Box name="render" {...giftCell} {...box}>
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
