import { Box, Card, GainButton, MainButton, Mask, Note, Popup, Text, View } from '../kit';

const card = { y: 298, width: 274, height: 336 };
const centredLine = { width: card.width, align: 'center' } as const;
const cell = { x: 72, y: 62, width: 130, height: 130 };
const button = { x: 37, y: 246, width: 200 };

export default (
  <View width={720} height={1280}>
    <Mask />
    <Popup title="补充体力" close="btn_close" scene="res/Image/TipAlert/counter.png" width={640} height={730}>
      <Card x={16} {...card}>
        <Text text="喝一瓶体力瓶" y={20} {...centredLine} fontSize={26} bold />
        <Box var="leftItemNode" {...cell} />
        <Note text="剩余：" x={84} y={204} fontSize={24} />
        <Text var="txt_leftCnt" x={156} y={204} width={100} bold />
        <MainButton var="btn_use" label="使用" {...button} />
      </Card>
      <Card kind="card_gold" x={302} {...card}>
        <Text text="用钻石购买" y={20} {...centredLine} fontSize={26} bold />
        <Box var="rightItemNode" {...cell} />
        <Note text="优先消耗绑钻" y={204} {...centredLine} fontSize={24} />
        <GainButton var="btn_buy" label="购买" {...button} />
      </Card>
    </Popup>
  </View>
);
