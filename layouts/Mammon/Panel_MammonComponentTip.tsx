/*
 * Lays out the details of one treasure as a card on a dark mask: its cell, name, level and score
 * on top, its attributes in a scrolling panel on the left, and its picture with a column of
 * buttons on the right.
 */
import {
  Box,
  DarkPaper,
  Frame,
  GainButton,
  GoldText,
  Image,
  LightNote,
  LightText,
  List,
  Mask,
  Panel,
  Piece,
  View,
} from '../kit';

/**
 * `btnList` is anchored by its bottom edge at 622, so a shorter list still ends there; at its full
 * 195 it holds three buttons of 65. `extent` starts as large as `PanelAttr`, 306 by 392, so there
 * is something to scroll only once the content grows taller.
 */
export default (
  <View width={720} height={1280}>
    <Mask var="bg_mask" alpha={0.8} />
    <Frame x={60} y={300} width={600} height={640}>
      <Piece kind="card_jewel" width={600} height={640} />
      <Image var="typeImg" skin="Equipment/pz_3.png" x={6} y={6} width={588} height={194} />
      <Box var="itemContainer" x={37} y={38} />
      <LightText var="txt_name" x={200} y={24} fontSize={36} bold />
      <LightNote text="强化等级" x={200} y={84} fontSize={22} />
      <LightText var="txt_stageLv" x={300} y={81} fontSize={26} bold />
      <LightNote text="评分" x={200} y={138} fontSize={22} />
      <GoldText var="txt_power" x={256} y={125} fontSize={40} />
      <DarkPaper x={24} y={214} width={322} height={404} />
      <Panel var="PanelAttr" x={32} y={220} width={306} height={392} vScrollBarSkin="">
        <Box var="extent" name="View" width={306} height={392} />
      </Panel>
      <Piece kind="glow" x={366} y={204} width={210} height={210} />
      <Image skin="Mammon/cushion.png" x={376} y={340} width={190} height={71} />
      <Image var="picture" x={396} y={216} width={150} height={150} />
      <List var="btnList" x={376} y={622} anchorY={1} width={190} height={195} repeatX={1}>
        <Box width={190} height={65}>
          <GainButton name="btn" width={190} height={60} />
        </Box>
      </List>
    </Frame>
    <LightNote text="点击空白处关闭" y={260} width={720} align="center" fontSize={22} />
  </View>
);
