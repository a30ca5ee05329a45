/*
 * Lays out the daily missions as a window: today's liveness, a bar with chests along it, tabs, and
 * below them either the mission list or a weekly calendar. Both of those use the rectangle `page`,
 * and the calendar starts hidden. `mission` is the template for a row of the list. The chest, the
 * total and the tip come from the shared liveness parts, and `shining` must be registered here for
 * the light behind the tip to turn.
 */
import { times } from '../../art/drawing';
import { gloss } from '../../art/palette';
import {
  Badge,
  Bar,
  Box,
  Caption,
  Card,
  centredText,
  Empty,
  Frame,
  Image,
  List,
  Mask,
  Note,
  Piece,
  RedDot,
  RoundButton,
  Rows,
  SmallButton,
  Text,
  View,
} from '../kit';
import { Assistant, BoxTip, Chest, shining, Total } from './parts/liveness';

const page = { x: 24, y: 508, width: 642, height: 606 };
const row = { width: 642, height: 128 };
const action = { x: 478, y: 46, width: 146, height: 60 };
/**
 * Shared by the badge, the plate and the caption `t3`, which all start hidden. The plate comes
 * before `t3` to serve as its background. The strip ends at y 42, just above the buttons at 46.
 */
const above = { x: 474, y: 10, width: 154, height: 32 };
const figure = { y: 86, fontSize: 22, bold: true };

/**
 * `BtnGet` and `BtnReward` have the same rectangle, and the second lies on top, so showing one
 * means hiding the other. The red dot is visible in itself and therefore appears together with its
 * button. The count and its label sit in the box `times`, so both can be hidden at once.
 */
const mission = (
  <Card {...row}>
    <Piece kind="card_gold" var="lit" {...row} visible={false} />
    <Image var="emblem" x={14} y={14} width={96} height={96} />
    <Text var="TextName" x={122} y={14} width={350} fontSize={28} bold />
    <Note var="TextDes" x={122} y={54} width={350} />
    <Image skin="Mission/spark.png" x={120} y={84} width={28} height={28} />
    <Note text="活跃" x={150} y={88} />
    <Text var="t2" x={196} width={100} color={gloss.rose[2]} {...figure} />
    <Box var="times" x={306}>
      <Note text="次数" y={88} />
      <Text var="t1" x={46} width={100} color={gloss.grape[2]} {...figure} />
    </Box>
    <SmallButton var="BtnGet" tone="sky" label="前往" {...action} />
    <SmallButton var="BtnReward" tone="gold" label="领取" {...action} visible={false}>
      <RedDot x={124} y={-6} visible />
    </SmallButton>
    <Image var="ImgGet" skin="Mission/done.png" x={490} y={10} visible={false} />
    <Badge var="ImgEnd" text="已结束" {...above} visible={false} />
    <Piece kind="name_plate" var="t3Bg" {...above} visible={false} />
    <Caption var="t3" {...above} {...centredText} fontSize={20} stroke={0} color={gloss.gold[0]} visible={false} />
  </Card>
);

/**
 * Slot 0 begins at 88, where the row's title ends (8 + 80), and slot 6 ends at 634, inside the
 * width of 642. Header and rows both use it, which keeps the columns in line.
 */
const slot = (i: number) => ({ x: 88 + 78 * i, width: 78 });

const calendar = (
  <Box var="calendarPanel" {...page} visible={false}>
    <Box name="timeTitle">
      <Piece kind="name_plate" width={page.width} height={44} />
      {times(7, i => (
        <Box name={`time${i}`} {...slot(i)}>
          <Caption name={`timeLabel${i}`} width={78} height={44} {...centredText} fontSize={22} stroke={0} />
        </Box>
      ))}
    </Box>
    <Rows var="calendarList" y={50} width={page.width} height={556} spaceY={1}>
      <Card width={page.width} height={78}>
        <Piece kind="card_gold" var="itemFront" width={page.width} height={78} />
        <Text var="title" x={8} width={80} height={74} {...centredText} fontSize={22} bold />
        {times(7, i => (
          <Text
            name={`timeInfoLabel${i}`}
            {...slot(i)}
            height={74}
            {...centredText}
            fontSize={20}
            wordWrap
            padding="0,6,0,6"
          />
        ))}
      </Card>
    </Rows>
  </Box>
);

/**
 * The bar's centre is at 393, and so is that of each chest's star (250 + 125 + 18), so the list
 * and the bar must move together. `BoxTip` stands last and outside the frame, which lets its mask
 * cover the whole window.
 */
export default (
  <View width={720} height={1280} animations={[shining]}>
    <Mask />
    <Frame x={15} y={104} width={690} height={1140}>
      <Image skin="res/Image/Mission/morning.png" width={690} height={260} />
      <Assistant x={370} y={-56} />
      <Image skin="res/Image/Mission/daily_bottom.png" y={250} width={690} height={890} />
      <Image skin="Mission/headline.png" x={24} y={22} />
      <Total textVar="txtLive" x={30} y={138} />
      <Bar var="ProgressBar" tone="gold" back="money" x={16} y={381} width={606} height={24} />
      <List var="listBox" x={79} y={250} width={600} height={188} repeatY={1}>
        <Chest />
      </List>
      <Box var="tabNode" x={40} y={437} />
      <Rows var="List" {...page} spaceY={6}>
        {mission}
      </Rows>
      <Empty var="empty" text="等级再高一些，就有限时活动啦" x={165} y={660} />
      {calendar}
      <RoundButton var="closeBtn" x={630} y={-30} />
    </Frame>
    <BoxTip />
  </View>
);
