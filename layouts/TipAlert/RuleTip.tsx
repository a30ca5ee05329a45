import { Mask, Panel, Paper, Piece, Popup, RichText, View } from '../kit';

export default (
  <View width={720} height={1280}>
    <Mask />
    <Popup title="规则说明" close="btnClose" width={640} height={760}>
      <Piece kind="cat" x={222} y={-167} />
      <Paper width={592} height={672} />
      <Panel var="panel" x={24} y={28} width={544} height={620} vScrollBarSkin="Common/scroll.png">
        <RichText var="textContent" width={530} wordWrap leading={12} fontSize={26} color="#4a2c6d" />
      </Panel>
    </Popup>
  </View>
);
