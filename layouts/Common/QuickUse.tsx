import { Box, Button, Caption, Card, Label, RoundButton, skin, View } from '../kit';

export default (
  <View width={230} height={272}>
    <Card kind="card_dusk" width={230} height={272} />
    <Box var="Item" x={50} y={16} width={130} height={130} />
    <Box var="ItemClick" x={50} y={16} width={130} height={130} />
    <Label
      var="TxtName"
      x={10}
      y={150}
      width={210}
      align="center"
      fontSize={24}
      bold
      stroke={3}
      strokeColor="#4a2c6d"
    />
    <Button var="Btn" {...skin('btn_rose')} x={20} y={190} width={190} height={66}>
      <Caption
        var="TxtBtn"
        width={190}
        height={60}
        align="center"
        valign="middle"
        fontSize={27}
        strokeColor="#d42f78"
      />
    </Button>
    <RoundButton var="BtnClose" x={182} y={-16} width={56} height={60} />
  </View>
);
