import { Box, Frame, GainButton, Image, List, Mask, Sprite, View } from '../kit';

export default (
  <View width={720} height={1280}>
    <Mask alpha={0.8} />
    <Frame y={130} width={720} height={960}>
      <Sprite var="winAniNode2" x={104} y={-80} />
      <Image skin="res/Image/CardFight/verdict.png" y={420} width={720} height={500} />
      <Image skin="res/Image/Ballroom/contract.png" x={140} y={30} width={440} height={300} />
      <Image skin="res/Image/Ballroom/agreed.png" x={20} y={310} width={680} height={220} />
      <Sprite var="winAniNode1" x={104} y={-40} />
      <List var="awardList" x={361} y={536} height={226} anchorX={0.5} spaceX={22} spaceY={18} vScrollBarSkin="">
        <Box renderType="render" width={104} height={104} />
      </List>
      <GainButton var="btn_ok" label="收下" x={230} y={798} width={260} height={80} />
    </Frame>
  </View>
);
