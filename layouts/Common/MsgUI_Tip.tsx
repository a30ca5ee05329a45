/*
 * A titled message window; the text has a width but no height, so a long one scrolls in the panel.
 */
import { Mask, Panel, Paper, Piece, Popup, Text, View } from '../kit';

export default (
  <View width={720} height={1280}>
    <Mask />
    <Popup titleVar="TxtTitle" close="BtnClose" width={640} height={600}>
      <Piece kind="cat" x={222} y={-167} />
      <Paper width={592} height={512} />
      <Panel var="panel" x={30} y={26} width={540} height={460} vScrollBarSkin="Common/scroll.png">
        <Text var="TxtMsg" width={510} wordWrap leading={12} />
      </Panel>
    </Popup>
  </View>
);
