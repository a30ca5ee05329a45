import { gloss } from '../../art/palette';
import {
  Box,
  Caption,
  Cropped,
  Frame,
  GainButton,
  Image,
  LightNote,
  List,
  Mask,
  Piece,
  RedDot,
  RoundButton,
  Rows,
  Skeleton,
  Text,
  View,
} from '../kit';

export default (
  <View width={720} height={1280}>
    <Mask />
    <Frame x={10} y={90} width={700} height={1060}>
      <Image skin="res/Image/Charge/czlb_001.png" width={700} height={1060} />
      <Cropped width={700} height={372}>
        <Skeleton url="res/DragonBones/Vip/courier.sk" x={500} y={724} />
      </Cropped>
      <Image skin="res/Image/Vip/stallCounter.png" y={270} width={700} height={130} />
      <Image skin="res/Image/Charge/czlb_002.png" x={212} y={168} anchorX={0.5} anchorY={0.5} />
      <Caption
        text="小小心意，天天都有"
        x={32}
        y={224}
        width={360}
        align="center"
        strokeColor={gloss.rose[2]}
        stroke={5}
      />
      <RoundButton var="closeBtn" x={634} y={-6} />
      <Rows var="listItem" x={30} y={410} width={640} height={612} spaceY={8}>
        <Box width={640} height={196}>
          <Image skin="res/Image/Charge/czlb_003.png" width={640} height={196} />
          <Image var="picture" x={6} y={22} width={168} height={150} />
          <Text var="title" x={182} y={18} width={260} fontSize={30} bold />
          <List
            var="list"
            x={176}
            y={74}
            width={390}
            height={130}
            repeatY={1}
            hScrollBarSkin=""
            scaleX={0.72}
            scaleY={0.72}
          >
            <Box width={130} height={130} />
          </List>
          <Text var="t1" x={462} y={46} width={168} align="center" fontSize={22} bold color={gloss.rose[2]} />
          <GainButton var="btn1" x={462} y={86} width={168} height={68} labelSize={26}>
            <RedDot name="red" x={145} y={-4} visible />
          </GainButton>
          <Image var="gotImg" skin="VipLounge/soldOut.png" x={476} y={66} visible={false} />
        </Box>
      </Rows>
    </Frame>
    <Piece kind="name_plate" var="noPayment" x={130} y={1146} width={460} height={48}>
      <LightNote
        text="想要购买的话，请用手机客户端哦～"
        width={460}
        height={48}
        align="center"
        valign="middle"
        fontSize={24}
      />
    </Piece>
  </View>
);
