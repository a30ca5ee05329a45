import { Box, Card, Image, Mask, Note, OtherButton, Paper, Rows, SmallButton, Text, View, Window } from '../kit';

export default (
  <View width={720} height={1280}>
    <Mask />
    <Window title="选择芯片" close="BtnClose" y={170} width={640} height={920}>
      <Image skin="res/Image/Upkeep/selection.png" y={2} />
      <Paper x={6} y={220} width={588} height={566} />
      <Rows var="ListGemstones" x={18} y={232} width={564} height={542} spaceY={8}>
        <Card width={564} height={128}>
          <Box var="Item" x={14} y={11} />
          <Text var="TxtNameLevel" x={136} y={24} width={260} fontSize={28} bold />
          <Image var="imgAttr" x={136} y={68} width={34} height={34} />
          <Text var="TxtAttr" x={178} y={72} width={220} bold />
          <SmallButton var="BtnSet" label="镶嵌" x={410} y={32} height={62} />
        </Card>
      </Rows>
      <Box var="noChips" x={300} y={280}>
        <Image skin="Upkeep/chipSocket.png" x={-100} width={200} height={200} />
        <Image skin="EquipmentIcon/noPart.png" x={-55} y={45} width={110} height={110} />
        <Note text="背包里没有适合这个部位的芯片" x={-250} y={240} width={500} align="center" fontSize={26} />
      </Box>
      <OtherButton var="BtnGoShop" label="前往商城" x={170} y={620} width={260} height={80} />
    </Window>
  </View>
);
