/*
 * Presents a stage before it is played: its picture, name, stars and description, then the cost
 * and the tries left, then the awards, and at the bottom the buttons to sweep or to enter. The
 * values are set from outside through var names. The animation 'ani1' moves the stage name and the
 * versus sign, which carry compId 1 and 2.
 */
import {
  Box,
  Caption,
  DarkPaper,
  Image,
  keys,
  LightNote,
  LightText,
  List,
  MainButton,
  Mask,
  motion,
  OtherButton,
  Piece,
  Popup,
  Price,
  RichText,
  springFrom,
  View,
} from '../kit';

/**
 * Kept const so that valign has the type 'middle' and not just string when it is spread.
 */
const line = { height: 44, valign: 'middle' } as const;
/**
 * Spread before the props that differ, because later props win: the energy price replaces y 4 with
 * 70. The two prices in box_exp keep y 4, and with a width of 150 the second, at x 160, leaves a
 * gap of 10.
 */
const gain = { fontSize: 26, color: '#ffffff', y: 4, width: 150 };

/**
 * The name slides from -40 past its place to 50 and settles at 44, the x it has in the view.
 * Change both together.
 */
const arrival = motion('ani1', {
  1: { x: keys(0, -40, 0.3, 50, 0.4, 44), alpha: keys(0, 0, 0.25, 1) },
  2: springFrom(0, 0.3, 0.2),
});

/**
 * The star centres lie at 34, 104 and 174, so the stars, 68 wide, run from 0 to 208 in a box of
 * 210. The box of buttons starts at -74, which puts btnSweep at -74 + 90 = 16, in line with the
 * left edge of the papers.
 */
export default (
  <View width={720} height={1280} animations={[arrival]}>
    <Mask />
    <Popup title="关卡详情" close="btnClose" dark width={680} height={974} y={148}>
      <Image var="imgStage" x={16} y={8} width={600} height={320} />
      <Caption
        compId={1}
        var="textStageName"
        x={44}
        y={44}
        width={290}
        fontSize={44}
        stroke={7}
        strokeColor="#35188f"
      />
      <Image compId={2} skin="PVENew/versus.png" x={270} y={252} width={130} height={130} anchorX={0.5} anchorY={0.5} />
      <Box var="starBox" x={44} y={116} width={210} height={70}>
        {[0, 1, 2].map(i => (
          <Image name={`Star${i + 1}`} x={34 + 70 * i} y={34} width={68} height={68} anchorX={0.5} anchorY={0.5} />
        ))}
      </Box>
      <DarkPaper x={16} y={340} width={600} height={104}>
        <RichText
          var="textStageDescript"
          x={24}
          y={8}
          width={552}
          height={88}
          fontSize={26}
          color="#829aca"
          valign="middle"
          leading={10}
          wordWrap
        />
      </DarkPaper>

      <DarkPaper x={16} y={456} width={600} height={124}>
        <RichText
          var="textExecPower"
          x={24}
          y={20}
          width={552}
          height={34}
          fontSize={24}
          color="#e5eeff"
          align="left"
        />
        <LightNote text="消耗体力：" x={24} y={66} {...line} fontSize={24} />
        <Price money="energy" textVar="textConsume" {...gain} x={144} y={70} />
        <LightNote var="ptTxt" text="今日剩余：" x={340} y={66} {...line} fontSize={24} />
        <LightText var="textLeftTimes" x={464} y={66} width={110} {...line} fontSize={26} bold />
      </DarkPaper>

      <DarkPaper x={16} y={592} width={600} height={198}>
        <LightText var="textAwards" x={24} y={12} width={130} {...line} fontSize={26} color="#ffe56d" bold />
        <Box var="box_exp" x={270} y={12} width={320} height={44}>
          <Price money="experience" textVar="textExp" {...gain} />
          <Price money="gold" textVar="txtGold" {...gain} x={160} />
        </Box>
        <Piece kind="line" x={20} y={60} width={560} height={2} alpha={0.3} />
        <List var="awardList" x={16} y={74} width={570} height={112} repeatX={5} repeatY={1} spaceX={3}>
          <Box width={111} height={111} />
        </List>
      </DarkPaper>

      <Box x={-74} y={808} width={690} height={80} mouseThrough>
        <OtherButton var="btnSweep" label="扫荡" x={90} y={4} width={170} height={72} />
        <OtherButton var="btnSweep10" label="扫荡5次" x={274} y={4} width={190} height={72} />
        <MainButton var="btnEnterGame" label="挑战" x={480} width={200} height={80} />
      </Box>
    </Popup>
  </View>
);
