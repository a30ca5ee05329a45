import {
  Badge,
  Box,
  Caption,
  DarkCard,
  GainButton,
  GoldText,
  IconButton,
  Image,
  LightNote,
  LightText,
  List,
  MainButton,
  motion,
  Piece,
  RedDot,
  RoundButton,
  Skeleton,
  springFrom,
  View,
} from '../kit';
import { StarSlots, wine } from '../kit/soulMates';

const card = { x: 384, y: 396, width: 324, height: 560 };
const centredLine = { x: card.x, width: card.width, align: 'center' } as const;
const button = { y: 866, width: 146 };

/** The item that a step costs. */
const Cost = ({ words, holder }: { words: string; holder: string }) => (
  <Box x={402} y={716}>
    <Piece kind="row_dark" width={288} height={134} />
    <LightNote text={words} x={26} height={134} valign="middle" fontSize={26} />
    <Box var={holder} x={154} y={8} scaleX={0.92} scaleY={0.92} />
  </Box>
);

export default (
  <View width={720} height={1280} animations={[motion('changing', { 1: springFrom(0.9, 0.35) })]}>
    <Image skin="res/Image/Wish/boudoir.jpg" width={720} height={1280} solid />
    <Box compId={1} x={196} y={900}>
      <Box var="portrait">
        <Image skin="res/Image/Wish/easel.png" x={-190} y={-640} />
        <Image var="smIcon" x={-150} y={-554} width={300} height={380} />
      </Box>
      <Box var="skBase" visible={false}>
        <Piece kind="pedestal" x={-150} y={-50} width={300} height={110} />
        <Skeleton var="skSprite" scaleX={2.4} scaleY={2.4} />
      </Box>
    </Box>
    <IconButton var="switchBox" icon="Wish/turn.png" label="切换" x={14} y={110} />
    <RoundButton var="btnClose" x={636} y={24} />

    <DarkCard {...card} />
    <Piece kind="ribbon_rose" x={378} y={366} width={336} height={72} />
    <Caption var="textName" y={374} height={46} valign="middle" fontSize={30} strokeColor={wine} {...centredLine} />
    <Image skin="SoulMate/heart.png" x={406} y={454} width={48} height={44} />
    <Caption text="总魅力" x={460} y={452} height={48} valign="middle" strokeColor={wine} />
    <GoldText var="textCharm" x={540} y={452} width={146} height={48} align="right" valign="middle" fontSize={36} />
    <Piece kind="divider" x={396} y={512} width={300} />
    <Box var="propSprite" x={416} y={542}>
      <Box name="propFabItem" width={260} height={32}>
        <LightText name="textProp" width={120} />
        <GoldText name="textNum" x={130} width={130} align="right" />
      </Box>
    </Box>
    <StarSlots var="StarNode" x={471} y={652} size={50} />
    <Box var="activateBox" visible={false}>
      <Cost words="激活消耗" holder="activeContainer" />
      <GainButton var="btnActivate" label="激活" x={436} y={button.y} width={220} />
    </Box>
    <LightText
      var="textCantActivate"
      x={426}
      y={700}
      width={240}
      height={200}
      align="center"
      valign="middle"
      fontSize={26}
      leading={10}
      color="#ef903c"
      wordWrap
      visible={false}
    />
    <Box var="upgradeBox">
      <Cost words="升星消耗" holder="itemContainer" />
      <GainButton var="btnUpgrade" label="升星" dot="upgradeRedPoint" x={397} {...button} />
    </Box>
    <GoldText var="fullStars" text="已升至满星" y={760} fontSize={32} visible={false} {...centredLine} />
    <Box var="equipBox" x={547}>
      <MainButton var="btnEquip" label="穿戴" {...button} />
    </Box>

    <List var="fashionList" x={36} y={1066} width={648} height={170} repeatY={1} spaceX={10} hScrollBarSkin="">
      <DarkCard width={319} height={170} solid>
        <Box name="itemContainer" x={10} y={26} scaleX={0.9} scaleY={0.9} />
        <LightText name="textName" x={134} y={30} width={176} fontSize={28} bold />
        <LightText name="textActivate" x={134} y={78} width={176} height={64} fontSize={21} leading={6} wordWrap />
        <StarSlots name="starNode" x={132} y={70} size={36} />
        <Badge name="wornMark" text="已穿戴" x={134} y={114} width={84} visible={false} />
        <RedDot name="ImagePointRed" x={287} y={2} />
      </DarkCard>
    </List>
  </View>
);
