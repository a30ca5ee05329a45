import { Box, Button, Caption, Card, Label, RoundButton, skin, View } from '../kit';

/** Flat, to fit between the buttons of a screen. */
export default (
  <View width={360} height={100}>
    <Card kind="card_dusk" width={360} height={100} />
    <Box var="Item" x={8} y={8} width={130} height={130} scaleX={0.64} scaleY={0.64} />
    <Box var="ItemClick" x={8} y={8} width={84} height={84} />
    <Label var="TxtName" x={100} y={7} width={190} align="center" fontSize={22} bold stroke={3} strokeColor="#4a2c6d" />
    <Button var="Btn" {...skin('btn_rose')} x={100} y={37} width={190} height={56}>
      <Caption
        var="TxtBtn"
        width={190}
        height={50}
        align="center"
        valign="middle"
        fontSize={26}
        strokeColor="#d42f78"
      />
    </Button>
    <RoundButton var="BtnClose" x={298} y={20} width={56} height={60} />
  </View>
);
