import { colour } from '../../art/palette';
import {
  AwardRow,
  Badge,
  Box,
  Card,
  Empty,
  GainButton,
  Image,
  MainButton,
  Page,
  Piece,
  RedDot,
  RichText,
  RoundButton,
  Rows,
  TabStrip,
  Text,
} from '../kit';
import { breathing, standing } from '../kit/orders';

const action = { x: 478, y: 128, width: 180, height: 70, labelSize: 28 };
const onBelt = [
  ['develop/monsterPath_1', 300],
  ['develop/monsterPath_3', 456],
  ['develop/monsterPath_6', 616],
] as const;

export default (
  <Page title="订单中心" back="btn_close" backdrop="res/Image/OrderTip/order_001.png" animations={[breathing(1, 2, 3)]}>
    {onBelt.map(([product, x], i) => (
      <Image compId={i + 1} skin={`res/Image/${product}.png`} {...standing(x, 352, 160)} />
    ))}
    <TabStrip var="tab_type" x={24} y={426} width={672} height={92} space={10} labelSize={28} />
    {[1, 2, 3].map(n => (
      <RedDot var={`img_redPoint${n}`} x={227 * n - 16} y={422} />
    ))}
    <Piece kind="card_mist" x={8} y={514} width={704} height={800} />
    <Image var="bay" skin="res/Image/OrderTip/loadingBay.png" x={8} y={1026} />
    <Rows var="orderList" x={20} y={532} width={680} height={748} spaceY={14}>
      <Card width={680} height={228}>
        <Image skin="OrderTip/niche.png" x={12} y={12} width={200} height={200} />
        <Image var="img_product" {...standing(112, 192, 190)} />
        <Text var="txt_name" x={222} y={20} width={245} align="center" fontSize={32} bold />
        <RichText
          var="TxtExecPower"
          x={222}
          y={66}
          width={245}
          height={32}
          align="center"
          fontSize={22}
          color={colour.soft}
        />
        <AwardRow var="awardList" x={222} y={108} width={245} cellSize={96} align="center" />
        <Badge var="box_lev" textVar="lev" kind="tag" x={508} y={54} width={120} height={42} visible={false} />
        <Box var="box_num" x={478} y={44} width={180} height={60}>
          <Text var="num" width={118} height={58} align="center" valign="middle" bold />
          <RoundButton kind="plus" var="btn_add" x={122} width={56} height={60} />
        </Box>
        <MainButton var="btn" {...action} />
        <GainButton var="btn_get" label="领取" {...action} visible={false} />
        <RedDot var="img_redPoint" x={634} y={122} />
      </Card>
    </Rows>
    <Empty var="empty" text="暂时没有这类订单" x={180} y={740} />
  </Page>
);
