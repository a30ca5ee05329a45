/*
 * Shows the present experience bonuses, one line each, and under them three cards with drinks that
 * add more. The names of the parts repeat in every line and card, so each is looked up within its
 * own parent.
 */
import { Box, Card, GoldText, Image, LightNote, LightText, Mask, Note, SmallButton, Text, View, Window } from '../kit';

/**
 * Pairs of node name and caption; the order sets the height, 46 pixels a line. NodePillTime starts
 * without a caption. noBonus lies across the lines, so it is for when they are hidden.
 */
const lines = [
  ['NodeVipExp', '会员加成'],
  ['NodeOtherExp', '其他加成'],
  ['NodePillExp', '饮品加成'],
  ['NodePillTime', ''],
  ['NodeWorldLvExp', '世界等级加成'],
];

/**
 * Cards sit at x 0, 216 and 432; with a width of 208 that leaves gaps of 8 and ends at 640, the
 * picture's width.
 */
export default (
  <View width={720} height={1280}>
    <Mask />
    <Window title="经验加成" close="BtnClose" y={200} height={850}>
      <Image skin="res/Image/Package/drinksBar.png" width={640} height={380} />
      <Box var="ExpAddInfo" x={48} y={92} width={440} height={190}>
        {lines.map(([name, text], index) => (
          <Box name={name} y={46 * index} width={440} height={40}>
            <Image name="ImgExp" skin="Common/token_exp.png" width={34} height={34} />
            <LightText name="Txt" text={text} x={42} y={4} fontSize={22} />
            <GoldText name="TxtVal" x={250} y={4} fontSize={22} />
          </Box>
        ))}
        <LightNote var="noBonus" text="还没有加成，来一杯提提神吧" y={66} width={400} align="center" fontSize={24} />
      </Box>
      {[1, 2, 3].map(n => (
        <Card var={`ExpAddItem${n}`} kind="card_mist" x={216 * (n - 1)} y={394} width={208} height={330}>
          <Text name="TxtName" y={14} width={208} align="center" bold />
          <Box name="Item" x={39} y={50} width={130} height={130} />
          <Text name="TxtGain" y={182} width={208} align="center" color="#d42f78" fontSize={22} bold />
          <Note name="TxtLeftCount" y={216} width={208} align="center" />
          <SmallButton name="BtnUse" label="使用" x={29} y={252} width={150} height={60} />
        </Card>
      ))}
    </Window>
  </View>
);
