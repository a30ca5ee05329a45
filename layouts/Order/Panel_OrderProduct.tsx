import { colour, gloss } from '../../art/palette';
import {
  Box,
  Button,
  Caption,
  GainButton,
  GoldText,
  Image,
  LightNote,
  OrderRoleCard,
  Piece,
  RedDot,
  Rows,
  Sprite,
  type SpriteProps,
  Text,
  type Tone,
  View,
} from '../kit';
import { OfficeBackdrop, OfficeScene } from '../kit/office';
import { rim } from '../kit/texts';

const art = (name: string) => `res/Image/Order/${name}.png`;
const middle = { valign: 'middle' } as const;
const centredLine = { ...middle, align: 'center' } as const;
const onNight = { ...centredLine, strokeColor: colour.night } as const;

/** A bar; its size is that of its full fill, without the rim. */
const Slider = ({ tone, width = 0, height = 0, ...box }: SpriteProps & { tone: Tone }) => (
  <Box width={width} height={height} {...box}>
    <Image skin={art('groove')} sizeGrid="8,14,8,14" x={-3} y={-3} width={width + 6} height={height + 6} />
    <Image name="ProgressFront" skin={art(`fill_${tone}`)} sizeGrid="5,8,5,8" width={0} height={height} />
  </Box>
);

/** A button beside the product's name. */
const Action = ({ picture, label, ...box }: SpriteProps & { picture: string; label: string }) => (
  <Button skin={art(picture)} x={584} y={100} width={88} height={88} {...box}>
    <Caption text={label} y={70} width={88} height={28} {...onNight} fontSize={22} zOrder={1} />
  </Button>
);

const Income = ({ name, icon, y }: { name: string; icon: string; y: number }) => (
  <>
    <Image skin={`Common/token_${icon}.png`} x={10} y={y} width={30} height={30} />
    <GoldText name={name} text="0/分" x={44} y={y} width={122} height={30} {...middle} fontSize={22} />
  </>
);

const LevelUp = ({ tone, ...box }: SpriteProps & { tone: Tone }) => (
  <Box y={6} width={140} height={88} {...box}>
    <Button name="Btn" skin={art(`raise_${tone}`)} width={140} height={88} />
    <Caption
      name="TxtBtn"
      y={8}
      width={140}
      height={36}
      {...centredLine}
      strokeColor={rim(tone)}
      mouseEnabled={false}
    />
    <Image skin="Common/token_goldcoin.png" x={12} y={47} width={26} height={26} mouseEnabled={false} />
    <GoldText name="TxtCoin" x={38} y={46} width={88} height={28} {...centredLine} fontSize={20} mouseEnabled={false} />
  </Box>
);

const Employee = () => (
  <Box width={696} height={100}>
    <Piece kind="card" name="ImgBg" width={696} height={102} />
    <Image name="ImgBg2" skin={art('badgeStripe')} x={3} y={3} />
    <OrderRoleCard name="CardUI" x={54} y={49} anchorX={0.5} anchorY={0.5} />
    <Text name="TxtName" x={112} y={12} width={110} height={36} {...middle} fontSize={26} bold />
    <Text name="TxtStage" x={222} y={12} width={50} height={36} {...middle} color={gloss.rose[2]} bold />
    <Piece kind="tag" name="ImgPostBg" x={280} y={14} width={104} height={32} />
    <Text name="TxtJob" x={280} y={14} width={104} height={32} {...centredLine} fontSize={20} color={colour.white} />
    <Text name="TxtJobLv" x={112} y={70} width={84} height={32} anchorY={0.5} {...middle} color={gloss.grape[2]} bold />
    <Image skin={art('power')} x={198} y={55} width={30} height={30} />
    <Text name="TxtCap" x={230} y={54} width={96} height={32} {...middle} color="#b85c00" bold />
    <Caption
      name="TxtGain"
      x={312}
      y={54}
      width={88}
      height={32}
      {...centredLine}
      color={gloss.mint[0]}
      strokeColor={colour.night}
      overlaps
    />
    <LevelUp name="BtnLvUp10" tone="gold" x={400} />
    <LevelUp name="BtnLvUp1" tone="rose" x={546} />
  </Box>
);

const Corner = (button: SpriteProps) => (
  <Button y={18} width={64} height={64} {...button}>
    <Image name="Img" x={32} y={31} anchorX={0.5} anchorY={0.5} />
    <RedDot name="ImgRedPoint" x={40} y={-6} />
  </Button>
);

const Employees = () => (
  <Box var="RolesUI" y={865} width={720} height={436}>
    <Piece kind="mask" y={430} width={720} height={520} />
    <Piece kind="sheet" name="ImgBg" width={720} height={436} solid />
    <Image skin={art('skyline')} y={540} />
    <Image skin={art('power')} x={14} y={22} width={56} height={56} />
    <LightNote text="总执行力" x={72} y={18} />
    <GoldText name="TextExecPower" text="0" x={72} y={44} width={124} height={34} {...middle} fontSize={28} />
    <LightNote name="TxtProficiencyWord" text="熟练度" x={204} y={22} />
    <Piece kind="name_plate" name="ImgProficiencyBg" x={384} y={20} width={88} height={28} />
    <GoldText name="TextProficiency" text="0/0" x={384} y={20} width={88} height={28} {...centredLine} fontSize={20} />
    <Slider name="SliderProficiency" tone="mint" x={204} y={59} width={266} height={11} />
    <Box name="Rush" x={200} y={22} visible={false}>
      <LightNote text="全员赶制订单中" width={360} height={36} {...centredLine} fontSize={26} bold />
      <Piece kind="divider" y={38} width={360} />
    </Box>
    <Sprite name="NodeFx" mouseEnabled={false} />
    <LightNote name="TextState" x={478} y={24} width={100} align="center" color={gloss.rose[0]} visible={false} />
    <Corner name="Btn2" x={578} />
    <Corner name="Btn1" x={646} />
    <Rows name="ListRole" x={12} y={92} width={696} height={209} spaceY={5}>
      <Employee />
    </Rows>
    <Box name="NoRows" x={180} y={200} visible={false}>
      <Piece kind="empty" x={60} />
      <LightNote text="提升等级、招募主播后即可安排员工" y={210} x={-60} width={480} align="center" fontSize={24} />
    </Box>
  </Box>
);

export default (
  <View width={720} height={1280}>
    <OfficeBackdrop />
    <OfficeScene>
      <GainButton var="BtnStageUp" label="进阶" x={192} y={-50} width={156} height={70} visible={false}>
        <RedDot name="ImgRedPoint" x={132} y={-4} />
      </GainButton>
      <Box var="CheckAutoStageUp" x={76} y={-42} width={112} height={56} visible={false}>
        <Piece kind="pill_night" width={112} height={56} />
        <Piece kind="check_off" name="Bg" x={10} y={9} width={38} height={38} />
        <Piece kind="check_on" name="ImgCheck" x={10} y={9} width={38} height={38} />
        <Text name="Txt" text="自动" x={52} height={56} {...middle} fontSize={22} color={colour.white} />
      </Box>
    </OfficeScene>

    <Box var="NodeEfficiency" x={6} y={122} width={170} height={76} mouseEnabled={false}>
      <Piece kind="card_night" width={170} height={76} />
      <Income name="TxtCoinEff" icon="goldcoin" y={6} />
      <Income name="TxtExpEff" icon="exp" y={40} />
    </Box>
    <Image skin={art('ticket')} x={182} y={92} />
    <Image var="ImageOrderIcon" skin={art('orders')} x={194} y={92} width={68} height={68} />
    <Caption var="TextOrderName" text="等待新订单" x={266} y={108} width={260} height={44} {...onNight} fontSize={30} />
    <Slider var="SliderHp" tone="rose" x={198} y={165} width={324} height={21} />
    <Caption var="TextSliderHp" text="员工待命中" x={198} y={161} width={324} height={28} {...onNight} fontSize={20} />
    <Piece kind="card_night" var="ImgLeftTimeBg" x={186} y={204} width={348} height={66} visible={false} />
    <Box var="LeftTimeTip" x={198} y={208} visible={false}>
      <Image skin={art('stopwatch')} width={30} height={30} />
      <LightNote text="剩余时间（秒）" x={34} height={32} {...middle} />
    </Box>
    <GoldText
      var="TextOrderLeftTimer"
      x={400}
      y={206}
      width={120}
      height={36}
      {...middle}
      align="right"
      fontSize={30}
      visible={false}
    />
    <Slider var="SliderOrderLeftTimer" tone="gold" x={198} y={243} width={323} height={17} visible={false} />
    <Sprite var="_nodeFx" name="NodeFx" x={-4} y={-155} mouseEnabled={false} />

    <Action var="BtnStopOrder" picture="stop" label="停止" visible={false} />
    <Action var="BtnStopResearch" picture="stop" label="停止" visible={false} />
    <Image var="levelBox2" x={330} width={96} height={96} visible={false} />
    <Image var="levelBox1" x={412} width={96} height={96} visible={false} />
    <Image var="shareBtn" x={226} width={96} height={96} visible={false}>
      <Sprite var="e0" x={-12} y={-12} />
      <Sprite var="e1" x={1} y={1} />
      <Sprite var="e2" x={-12} y={-12} />
    </Image>
    <Employees />
    <Action var="BtnInspire" picture="inspire" label="鼓舞" visible={false} />
  </View>
);
