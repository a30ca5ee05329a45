import { Bar, Caption, Image, Piece, View } from '../kit';

export default (
  <View width={720} height={1280}>
    <Image var="backdrop" skin="res/Image/Login/miniloadingBg.jpg" width={720} height={1280} />
    <Piece kind="shade" y={960} width={720} height={320} />
    <Caption var="labPercent" y={1110} width={720} align="center" />
    <Bar var="progressBar" back="money" x={90} y={1156} width={540} height={34} />
  </View>
);
