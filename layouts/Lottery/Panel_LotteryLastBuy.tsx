import { Caption, centred, DarkCard, Frame, Image, Mask, RoundButton, View } from '../kit';
import { Dial } from '../kit/lottery';

export default (
  <View width={720} height={1280}>
    <Mask alpha={0.94} />
    <Frame x={30} y={200} width={660} height={850}>
      <Image skin="res/Image/Lottery/lottery_005.png" x={330} y={50} {...centred} />
      <Dial var="box_items" mark="Lottery/lottery_006.png" y={110}>
        <Image skin="res/Image/Lottery/halo.png" x={330} y={330} {...centred} />
        <Image skin="Lottery/cat.png" x={330} y={330} {...centred} />
      </Dial>
      <DarkCard x={50} y={780} width={560} height={70}>
        <Caption text="上期买过的生肖会带有标记" width={560} height={70} align="center" valign="middle" fontSize={28} />
      </DarkCard>
      <RoundButton var="btn_close" x={590} y={16} />
    </Frame>
  </View>
);
