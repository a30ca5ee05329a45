import { Mask, Panel, Popup, Text, View } from '../kit';

export default (
  <View width={720} height={1280}>
    <Mask />
    <Popup titleVar="TxtTitle" close="BtnClose" width={640} height={640}>
      <Panel x={20} y={16} width={556} height={524} vScrollBarSkin="Common/scroll.png">
        <Text var="TxtMsg" width={540} wordWrap leading={12} />
      </Panel>
    </Popup>
  </View>
);
