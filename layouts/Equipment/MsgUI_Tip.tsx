import { Image, Mask, Paper, Piece, Popup, Text, View } from '../kit';

export default (
  <View width={720} height={1280}>
    <Mask />
    <Popup var="Bg" title="合成规则" close="BtnClose" width={640} height={420}>
      <Piece kind="card_dusk" width={592} height={122} />
      {[110, 144, 178].map(x => (
        <Image skin="Common/frame_4.png" x={x} y={19} width={84} height={84} />
      ))}
      <Image skin="res/Image/goods/device_101.png" x={188} y={27} width={64} height={64} />
      <Image skin="EquipmentIcon/chevrons.png" x={282} y={37} width={84} height={49} />
      <Image skin="Common/frame_5.png" x={384} y={11} width={100} height={100} />
      <Image skin="res/Image/goods/device_101.png" x={394} y={21} width={80} height={80} />
      <Paper var="ImgTxtBg" y={130} width={592} height={206}>
        <Text var="TxtMsg" x={20} y={36} width={560} wordWrap fontSize={22} leading={26} />
      </Paper>
    </Popup>
  </View>
);
