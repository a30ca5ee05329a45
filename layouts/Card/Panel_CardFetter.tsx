/*
 * Shows a window of card sets: a large picture on the left, a scrolling list of sets beside it,
 * and the story of a set below. Each set's row holds a sideways list of the cards that belong to
 * it. The single child inside each list is the pattern for its cells, whose parts are told apart
 * by name.
 */
import {
  Box,
  Caption,
  DarkPaper,
  DarkRow,
  Image,
  LightNote,
  LightText,
  List,
  Mask,
  Piece,
  RichText,
  Rows,
  View,
  Window,
} from '../kit';
import { gold, rimmed } from './parts/pieces';

/**
 * The portrait and its dimming layer share this square, so the shade fits exactly. It leaves a rim
 * of the base bare: 8 + 88 + 8 = 104.
 */
const head = { x: 8, y: 8, width: 88, height: 88 };
/**
 * The width is that of the whole cell, not of the portrait, so centred text lines up with the
 * plate beneath it.
 */
const onHead = { ...rimmed, width: 104, align: 'center', fontSize: 20 } as const;

/**
 * Sizes are fitted to whole cells: three cards take 3 * 104 + 2 * 12 = 336, the width of
 * `cardList`, and two story lines take 2 * 60 + 4 = 124, the height of `descList`. Changing a cell
 * or a gap means working out the list again.
 */
export default (
  <View width={720} height={1280}>
    <Mask />
    <Window title="羁绊" close="btnClose" dark y={160} height={940}>
      <Image skin="res/Image/Card/niche.png" y={6} width={250} height={600} />
      <Image var="imgIcon" x={-15} y={40} width={280} height={560} />
      <Rows var="fetterList" x={262} y={6} width={378} height={600}>
        <DarkRow width={378} height={294}>
          <Image name="imgActive2" skin="Card/fetter_on.png" x={18} y={16} width={50} height={46} />
          <LightText
            name="textName"
            x={76}
            y={16}
            width={180}
            height={46}
            valign="middle"
            fontSize={28}
            color={gold}
            bold
          />
          <Piece kind="tag" name="imgActive" x={266} y={22} width={96} height={34}>
            <LightText text="已激活" width={96} height={34} align="center" valign="middle" fontSize={20} bold />
          </Piece>
          <Piece kind="panel_dark" x={12} y={70} width={354} height={92} />
          <RichText name="textDesc" x={28} y={86} width={322} wordWrap leading={10} />
          <List name="cardList" x={22} y={174} width={336} height={108} repeatY={1} spaceX={12} hScrollBarSkin="">
            <Box width={104} height={108}>
              <Image name="imgBase" width={104} height={104} />
              <Image name="imgHead" {...head} />
              <Image name="imgMask" skin="Card/dimmed.png" sizeGrid="12,12,12,12" {...head} />
              <Caption name="textNotGet" text="未招募" {...onHead} y={68} />
              <Piece kind="name_plate" name="imgPostBg" y={78} width={104} height={30} />
              <Caption name="textJob" {...onHead} y={81} />
            </Box>
          </List>
        </DarkRow>
      </Rows>
      <DarkPaper y={620} width={640} height={196}>
        <LightText text="羁绊故事" x={24} y={16} fontSize={26} color={gold} bold />
        <Rows var="descList" x={24} y={60} width={592} height={124} spaceY={4}>
          <Box width={592} height={60}>
            <Piece kind="star_on" y={1} width={26} height={26} />
            <LightNote name="textContent" x={34} width={558} height={60} wordWrap fontSize={22} />
          </Box>
        </Rows>
      </DarkPaper>
    </Window>
  </View>
);
