/*
 * Lays out the points shop: a strip with the shopkeeper, the player's balance, and a scrolling
 * list of goods with a price and an exchange button.
 */
import {
  Box,
  Caption,
  Card,
  GainButton,
  Image,
  Mask,
  Money,
  Note,
  Piece,
  Price,
  Rows,
  Skeleton,
  Text,
  View,
  Window,
} from '../kit';

/**
 * The keeper stands at y 404 in a strip only 200 high; the card with renderType mask cuts the
 * figure off at the strip's edge. TxtInteg names both the balance and the price in each row, so
 * reach the price through its row.
 */
export default (
  <View width={720} height={1280}>
    <Mask />
    <Window title="积分商店" close="BtnClose" y={110} height={1080}>
      <Box width={640} height={200}>
        <Image skin="res/Image/HuntTreasure/counter.png" />
        <Skeleton url="res/DragonBones/HuntTreasure/keeper_1.sk" x={530} y={404} scaleX={0.64} scaleY={0.64} />
        <Piece kind="card" width={640} height={200} renderType="mask" />
      </Box>
      <Caption text="我的积分" x={20} y={16} height={44} valign="middle" />
      <Money money="dust" textVar="TxtInteg" x={126} y={16} />
      <Rows var="ListItems" y={212} width={640} height={748} spaceY={8}>
        <Card width={640} height={132}>
          <Box var="Item" x={14} y={10} scaleX={0.84} scaleY={0.84} />
          <Text var="TxtName" x={136} y={16} width={330} fontSize={27} bold />
          <Note var="TxtDes" x={136} y={56} width={320} wordWrap />
          <Price money="dust" textVar="TxtInteg" x={500} y={12} width={120} />
          <GainButton var="Btn" label="兑换" x={476} y={52} width={148} height={62} />
        </Card>
      </Rows>
    </Window>
  </View>
);
