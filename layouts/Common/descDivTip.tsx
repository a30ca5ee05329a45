import { Mask, Panel, Paper, Piece, Popup, RichText, Text, View } from '../kit';

const text = { width: 510, wordWrap: true, leading: 12 } as const;

export default (
  <View width={720} height={1280}>
    <Mask />
    <Popup titleVar="titleTxt" close="closeBtn" width={640} height={680}>
      <Piece kind="cat" x={222} y={-167} />
      <Paper width={592} height={592} />
      <Panel var="panel" x={30} y={26} width={540} height={540} vScrollBarSkin="Common/scroll.png">
        <Text var="descTxt" {...text} />
        <RichText var="descHTMLTxt" {...text} color="#4a2c6d" />
      </Panel>
    </Popup>
  </View>
);
