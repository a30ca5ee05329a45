import { colour } from '../../art/palette';
import {
  AwardRow,
  Badge,
  Box,
  Caption,
  centredText,
  Frame,
  GainButton,
  GoldText,
  Image,
  LightNote,
  LightText,
  List,
  Mask,
  Piece,
  RichText,
  RoundButton,
  View,
} from '../kit';
import { scenery } from '../kit/shows';

const mark = { x: 85, y: 34, width: 120, height: 36, visible: false };
const arrow = { skin: 'Renown/onward.png', x: 284, y: 270, width: 50, height: 42, visible: false };
const lines = { y: 336, fontSize: 26, leading: 8 };

const Banner = () => (
  <Box width={326} height={640}>
    <Image skin="res/Image/Promotion/banner.png" width={290} height={640} />
    <Image var="emblem" x={15} y={58} width={260} height={236} />
    <Badge var="nowTitle" text="当前段位" {...mark} />
    <Badge var="hasTitle" kind="tag" text="已达成" {...mark} />
    <Caption
      var="titleName"
      x={25}
      y={274}
      width={240}
      height={46}
      fontSize={30}
      strokeColor="#8f1257"
      {...centredText}
    />
    <LightText var="attrName" x={60} width={90} color={colour.lilac} {...lines} />
    <GoldText var="attrValue" x={140} width={90} align="right" {...lines} />
    <LightNote text="段位奖励" y={452} width={290} align="center" />
    <List
      var="itemList"
      x={20}
      y={484}
      width={312}
      height={104}
      scaleX={0.8}
      scaleY={0.8}
      repeatY={1}
      hScrollBarSkin=""
    >
      <Box width={104} height={104} />
    </List>
    <Image var="arrow1" {...arrow} />
    <Image var="arrow2" {...arrow} alpha={0.6} />
  </Box>
);

export default (
  <View width={720} height={1280}>
    <Mask alpha={0.75} />
    <Frame y={70} width={720} height={1130}>
      <Image skin="res/Image/Promotion/hall.png" y={40} width={720} height={1090} />
      <List var="titleList" x={52} y={150} width={648} height={640} repeatY={1} hScrollBarSkin="">
        <Banner />
      </List>
      <Image skin="res/Image/Promotion/heading.png" x={88} width={544} height={176} y={-24} {...scenery} />
      <RoundButton var="btnClose" x={644} y={24} />
      <Box x={190} y={850} width={340} height={54}>
        <Piece kind="pill_night" width={340} height={54} />
        <LightText text="我的人气" x={28} height={54} valign="middle" />
        <RichText var="nowFightNum" x={130} y={12} width={190} height={32} fontSize={24} align="center" />
      </Box>
      <Box var="upgradeLayer" y={930}>
        <Box var="feeBox" x={70}>
          <AwardRow var="feeItem" x={8} width={104} />
          <Caption var="feeText" x={-30} y={108} width={180} align="center" fontSize={22} strokeColor={colour.night} />
        </Box>
        <GainButton var="btnUpgrade" label="晋升考核" dot="readyDot" x={220} y={14} width={280} height={88} />
      </Box>
      <Box var="maxLevelLayer" y={930} visible={false}>
        <Image skin="res/Image/GrowSys/renown_ribbon.png" x={164} y={20} width={392} height={98} />
        <Caption
          text="已到最高段位"
          y={30}
          width={720}
          height={56}
          fontSize={34}
          strokeColor="#8f1257"
          {...centredText}
        />
      </Box>
    </Frame>
  </View>
);
