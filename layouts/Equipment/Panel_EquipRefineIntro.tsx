import { Image, Mask, Popup, Text, View } from '../kit';

export default (
  <View width={720} height={1280}>
    <Mask />
    <Popup title="精炼说明" close="btnClose" width={600} height={380}>
      <Image skin="Upkeep/emblem_3.png" x={216} y={6} width={120} height={120} />
      <Text var="textInfo" x={24} y={150} width={504} height={140} wordWrap leading={16} />
    </Popup>
  </View>
);
