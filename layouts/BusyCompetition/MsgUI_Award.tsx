/*
 * Shows the prizes of the competition: four figures of the player's record on top, four milestones
 * for matches played on the left and the prize for points on the right. Repeated parts carry the
 * same inner names, so the view can fill them in a loop through `1` to `4` and `Item1` to `Item4`.
 * The tip with a milestone's items is the last child, so it opens above the window.
 */
import {
  Box,
  Caption,
  centredText,
  DarkCard,
  DarkPaper,
  Frame,
  GoldText,
  Image,
  LightNote,
  Mask,
  Piece,
  RedDot,
  View,
  Window,
} from '../kit';

/**
 * The order matters: the index gives the card its name, so '当前积分' stands on card `1` and '获胜场次' on
 * card `4`. A new order here needs the same order where the values are filled in.
 */
const record = ['当前积分', '当前连胜', '参赛场次', '获胜场次'];
/** The view puts the tip at one of four places. At this scale, they are the corners of the milestones. */
const tipScale = 1.25;

/**
 * The milestones stand two by two: for i = 3, x is 1 * 140 and y is 1 * 168, and the skin is
 * `milestone_4`. Their box comes after the dark sheet to be drawn on it. The selection frame
 * reaches 4 beyond the card on each side. The tip's box is 720 / 1.25 = 576 wide, which the scale
 * brings back to 720, so places inside it are counted in units of 1.25. The triangle and the card
 * of the tip share the middle x 63.
 */
export default (
  <View width={720} height={1280}>
    <Mask alpha={0.75} />
    <Frame y={80} width={720} height={270} solid={false}>
      <Image skin="res/Image/BusyCompetition/prizeTable.png" x={20} width={680} height={270} />
    </Frame>
    <Window title="商战奖励" close="BtnClose" y={340} height={680} dark>
      <Box var="record">
        {record.map((words, i) => (
          <DarkCard name={`${i + 1}`} x={4 + i * 160} y={6} width={152} height={112}>
            <GoldText name="TxtVal" y={10} width={152} height={56} fontSize={42} {...centredText} />
            <LightNote text={words} y={68} width={152} height={32} fontSize={22} {...centredText} />
          </DarkCard>
        ))}
      </Box>
      <DarkPaper var="Award2" x={344} y={134} width={292} height={414}>
        <Caption text="积分奖励" y={10} width={292} height={40} fontSize={26} {...centredText} />
        <Image name="ImgIcon" x={16} y={66} width={260} height={260} />
        <LightNote text={'积分越高\n名次奖励越丰厚'} y={336} width={292} align="center" fontSize={22} />
      </DarkPaper>
      <DarkPaper x={4} y={134} width={328} height={414}>
        <Caption text="场次奖励" y={10} width={328} height={40} fontSize={26} {...centredText} />
      </DarkPaper>
      <Box var="Award1" x={32} y={194}>
        {[0, 1, 2, 3].map(i => (
          <DarkCard name={`Item${i + 1}`} x={(i % 2) * 140} y={Math.floor(i / 2) * 168} width={132} height={160}>
            <Piece kind="frame_select" name="ImgSelect" x={-4} y={-4} width={140} height={168} visible={false} />
            <Image name="ImgIcon" skin={`BusyHall/milestone_${i + 1}.png`} x={6} y={2} width={120} height={120} />
            <GoldText name="TxtTimes" y={120} width={132} height={34} {...centredText} />
            <RedDot name="ImgRedPoint" x={106} y={-2} />
          </DarkCard>
        ))}
      </Box>
    </Window>
    <Box
      var="AwardItemsTip"
      width={720 / tipScale}
      height={1280 / tipScale}
      scaleX={tipScale}
      scaleY={tipScale}
      visible={false}
      overlaps
    >
      <Box name="View">
        <Piece kind="triangle" x={49} y={-8} width={28} height={20} />
        <Piece kind="card_gold" name="Bg" x={10} y={-126} width={106} height={122} />
        <Box name="Items" x={11} y={-116} scaleX={0.8} scaleY={0.8} />
      </Box>
    </Box>
  </View>
);
