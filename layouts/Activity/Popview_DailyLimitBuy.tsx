import { gloss } from '../../art/palette';
import {
  Banner,
  Bar,
  Box,
  Caption,
  centredText,
  GainButton,
  Image,
  List,
  Note,
  rim,
  Text,
  TopUpNote,
  View,
  weekPage,
} from '../kit';

const count = { x: 246, width: 76, align: 'right', fontSize: 22, bold: true } as const;

export default (
  <View width={720} height={1280}>
    <Banner
      y={weekPage.top}
      picture="res/Image/Week/offers.jpg"
      figure="res/DragonBones/Week/seller.sk"
      headline="res/Image/Activity/event_txt_mrxg.png"
      text="全服限量，每天0点补货"
    />
    <List
      var="ListItems"
      x={16}
      y={weekPage.body}
      width={688}
      height={714}
      repeatX={2}
      spaceX={12}
      spaceY={6}
      vScrollBarSkin=""
    >
      <Box width={338} height={232}>
        <Image skin="Activity/stall.png" />
        <Box var="Item" x={20} y={46} width={130} height={130} />
        <Note text="今日已购" x={164} y={52} />
        <Text {...count} var="TxtBuyTimes" y={50} />
        <Note text="全服剩余" x={164} y={80} />
        <Text {...count} var="TxtLeftCount" y={78} color={gloss.rose[2]} />
        <Bar var="stock" x={164} y={110} width={158} height={16} />
        <GainButton var="BtnBuy" x={164} y={131} width={160} height={62}>
          <Image skin="Common/token_diamond_b.png" x={20} y={11} width={36} height={36} />
          <Caption
            {...centredText}
            var="TxtMoney"
            x={54}
            width={86}
            height={58}
            fontSize={28}
            strokeColor={rim('gold')}
          />
        </GainButton>
        <TopUpNote text="差额将用钻石支付" x={160} y={195} width={168} />
        <Image var="spDis" skin="Activity/discount.png" x={2} y={0} mouseEnabled={false}>
          <Caption {...centredText} var="TxtDis" width={84} height={72} fontSize={22} strokeColor="#a3123c" />
        </Image>
      </Box>
    </List>
  </View>
);
