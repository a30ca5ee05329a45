import { Mask, Panel, Popup, RichText, Text, View } from '../kit';

const text = { width: 540, wordWrap: true, leading: 12, fontSize: 24 } as const;

export default (
  <View width={720} height={1280}>
    <Mask />
    <Popup titleVar="titleTxt" close="closeBtn" width={640} height={760}>
      <Panel x={20} y={16} width={556} height={644} vScrollBarSkin="Common/scroll.png">
        <Text var="descTxt" {...text} />
        <RichText var="descHTMLTxt" {...text} color="#4a2c6d" />
      </Panel>
    </Popup>
  </View>
);
