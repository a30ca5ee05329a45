import { Box, Caption, Card, GainButton, Image, Mask, Note, Piece, Rows, TabStrip, Text, View, Window } from '../kit';

const coin = 'res/Image/goods/icon_25.png';

export default (
  <View width={720} height={1280}>
    <Mask />
    <Window title="心愿商店" close="btnClose" y={96} height={1120}>
      <Image skin="res/Image/Wish/stall.png" y={-4} width={640} height={290} />
      <TabStrip var="tabBar" labels="心愿好礼" selectedIndex={0} x={16} y={227} width={180} />
      <Box x={450} y={232}>
        <Piece kind="money" x={12} width={166} height={44} />
        <Image skin={coin} x={-4} y={-4} width={52} height={52} />
        <Caption var="textWishNum" x={50} width={114} height={44} align="center" valign="middle" stroke={0} />
      </Box>
      <Rows var="shopList" y={296} width={640} height={704} spaceY={6}>
        <Card width={640} height={146}>
          <Box name="itemContainer" x={12} y={8} />
          <Text name="textName" x={152} y={18} width={300} fontSize={28} bold />
          <Note name="textDesc" x={152} y={60} width={310} height={76} wordWrap leading={4} />
          <Image skin={coin} x={504} y={18} width={42} height={42} />
          <Text name="textPrice" x={552} y={18} width={76} height={42} valign="middle" fontSize={28} bold />
          <GainButton name="btn" label="兑换" x={480} y={68} width={144} height={60} />
        </Card>
      </Rows>
    </Window>
  </View>
);
