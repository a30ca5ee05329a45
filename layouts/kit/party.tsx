/*
 * Lays out a party's points as a row of digits, and two headed lists: tickets that earn points
 * above, goals with their awards below. The digit list is 274 wide, which holds four digits of 64
 * with gaps of 6. In `PartyLists` the upper part has fixed places and the lower list takes what
 * remains, `height - 266`, so a caller has to pass a height well above 266: 800 leaves 534 for the
 * goals. In a goal the text, the button and the stamp share the space on the right; the button and
 * the stamp start hidden.
 */
import { GainButton } from './buttons';
import { Rows } from './controls';
import { Box, type BoxProps, Image, List } from './engine';
import { Piece } from './pieces';
import { Goal } from './selling';
import { RedDot } from './signs';
import { Caption, GoldText, Note, Text } from './texts';

/** The points of a party, a digit in each place. */
export const PartyCounter = (box: BoxProps) => (
  <Box {...box}>
    <Caption text={'我的\n嗨点'} y={8} fontSize={28} leading={6} stroke={6} strokeColor="#35188f" />
    <List var="numList" x={70} width={274} height={84} repeatY={1} spaceX={6}>
      <Image skin="Party/digit.png" width={64} height={84}>
        <GoldText var="txt" width={64} height={84} align="center" valign="middle" fontSize={56} />
      </Image>
    </List>
  </Box>
);

/**
 * Both lists start 38 below the `y` of their heading (0 and 38, 228 and 266), so move the two
 * together. The note ends at 636, just inside the width of 640, and the title has to fit between
 * 36 and 200.
 */
const Heading = ({ text, note, y }: { text: string; note: string; y: number }) => (
  <Box y={y}>
    <Piece kind="star_on" width={30} height={30} />
    <Caption text={text} x={36} height={30} valign="middle" fontSize={26} strokeColor="#24135c" />
    <Note text={note} x={200} width={436} height={30} align="right" valign="middle" color="#e6d6ff" />
  </Box>
);

/** What brings a party's points, side by side, and below it what they bring. It is 640 wide. */
export const PartyLists = ({ height = 0, ...box }: BoxProps) => (
  <Box {...box}>
    <Heading text="赚嗨点" note="每天0点刷新，点击前往" y={0} />
    <List var="list" y={38} width={640} height={176} repeatY={1} spaceX={2} hScrollBarSkin="">
      <Image skin="Party/ticket.png" width={146} height={176} solid>
        <Image var="icon" x={47} y={14} width={52} height={52} />
        <Text var="t1" y={72} width={146} align="center" fontSize={22} bold />
        <Text var="t3" y={99} width={146} align="center" fontSize={21} />
        <Caption var="t2" y={136} width={146} align="center" strokeColor="#9c1a58" />
        <Piece var="tick" kind="tick" x={100} y={8} width={36} height={36} visible={false} />
      </Image>
    </List>
    <Heading text="领好礼" note="嗨点越多，奖励越丰厚" y={228} />
    <Rows var="listItem" y={266} width={640} height={height - 266} spaceY={8}>
      <Goal goal="t1" awards="goodList" width={640} height={156}>
        <Text var="lacking" x={456} y={64} width={180} align="center" fontSize={22} />
        <GainButton var="btn1" label="领 取" x={480} y={44} width={136} height={64} visible={false}>
          <RedDot x={110} visible />
        </GainButton>
        <Image var="gotImg" skin="Selling/stamp.png" x={476} y={24} visible={false} />
      </Goal>
    </Rows>
  </Box>
);
