/*
 * Lays out the screen that strengthens a treasure by feeding it others: the treasure and its
 * current and next level on top, the experience bar below them, then the grid of materials and the
 * button. Two bars on one track show the present and the expected experience. `made` plays over
 * the treasure itself.
 */
import {
  Box,
  type BoxProps,
  Caption,
  centredText,
  DropDown,
  GainButton,
  GoldText,
  Image,
  LightText,
  List,
  Piece,
  ProgressProp,
  rim,
  skin,
} from '../kit';
import { cream, EmptySign, Gilded, green, Inlay, Level, made, moving, Shrine, Splendour } from './parts/temple';

/**
 * The width grows by 24 a character, so the whole label can be clicked: 108 for two characters,
 * 156 for four. `imgOn` covers the empty box, so its visibility alone shows the state.
 */
const Tick = ({ label, ...box }: BoxProps & { label: string }) => (
  <Box width={60 + 24 * label.length} height={56} solid {...box}>
    <Piece kind="check_off" y={4} width={48} height={48} />
    <Piece kind="check_on" name="imgOn" y={4} width={48} height={48} />
    <LightText text={label} x={56} height={56} valign="middle" color={cream} />
  </Box>
);

/**
 * Both bars have the same place and size. The preview is drawn first, so it shows only where it
 * reaches past the gold one. `imgName` refers to the image by its `name`, so the two have to
 * match.
 */
const Fill = ({ name, tone }: { name: string; tone: string }) => (
  <ProgressProp var={name} imgName="fill" x={23} y={295} width={594} height={28}>
    <Image {...skin(`bar_${tone}`)} name="fill" width={594} height={28} />
  </ProgressProp>
);

/**
 * As high as a row of `effectList`, so the three texts share one middle line.
 */
const line = { height: 44, valign: 'middle' } as const;
/**
 * Shared by the two faces of the button: the plain label, shown at first, and the cost, which
 * starts hidden along with its diamond.
 */
const onButton = { height: 74, fontSize: 32, strokeColor: rim('gold'), ...centredText };

/**
 * `made(false)` leaves out the fade, because the prize here is the treasure on display and has to
 * stay visible. A cell of 130 at scale 1.3 is 169 wide, so -85 centres it on (144, 110), the same
 * point as the `Splendour`.
 */
export default (
  <Shrine title="宝物强化" height={1160} help animations={[made(false)]}>
    <Image skin="res/Image/Mammon/alcove.png" x={-80} y={-10} width={448} height={280} />
    <Image skin="Mammon/cushion.png" x={24} y={186} width={240} height={90} />
    <Inlay x={290} y={20} width={350} height={250} />
    <Gilded var="textCurLevel" x={310} y={36} width={124} height={76} fontSize={52} {...centredText} />
    <Piece kind="up" x={465} y={76} width={44} height={44} anchorX={0.5} anchorY={0.5} rotation={90} />
    <Gilded var="textNextLevel" x={496} y={36} width={124} height={76} fontSize={52} color={green} {...centredText} />
    <List var="effectList" x={310} y={134} width={320} height={132} repeatX={1} spaceY={6} vScrollBarSkin="">
      <Box width={320} height={44}>
        <LightText name="textName" color={cream} {...line} />
        <GoldText name="textCur" x={112} {...line} />
        <LightText name="textAdd" x={210} color={green} bold {...line} />
      </Box>
    </List>
    <Piece kind="money" x={20} y={292} width={600} height={34} />
    <Fill name="previewProgressBar" tone="mint" />
    <Fill name="progressBar" tone="gold" />
    <Gilded var="textExp" x={20} y={292} width={600} height={34} color="#ffffff" {...centredText} />

    <Inlay y={414} width={640} height={484} />
    <List var="compList" x={22} y={426} width={600} height={460} repeatX={5} spaceX={19} spaceY={10} vScrollBarSkin="">
      <Box width={104} height={104} solid>
        <Level x={30} y={70} width={64} />
        <Piece kind="check_on" name="imgSelected" x={-2} y={60} width={46} height={46} />
      </Box>
    </List>
    <EmptySign text="没有可用的强化材料" y={560} />
    <Tick var="selectAllCheckBox" label="全选" x={520} y={346} />
    <Tick var="doubleExpCheckBox" label="双倍经验" x={60} y={926} />
    <GainButton var="btnStrength" x={330} y={914} width={260} height={80}>
      <Caption var="textStrength" text="强化" width={260} {...onButton} />
      <Image var="imgDiamond" skin="Common/token_diamond.png" x={56} y={14} width={48} height={48} visible={false} />
      <Caption var="textStrengthCost" x={104} width={110} {...onButton} visible={false} />
    </GainButton>
    <DropDown var="qualityFilterBox" y={346} width={230} rows={8} />
    <Splendour x={144} y={110} />
    <Box compId={moving.prize} x={144} y={110}>
      <Box var="targetBox" x={-85} y={-85} scaleX={1.3} scaleY={1.3} />
    </Box>
  </Shrine>
);
