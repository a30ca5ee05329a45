/*
 * Shows an invitation to a team, with a message and the choice to refuse or agree.
 */
import { Image, MainButton, Mask, Popup, QuietButton, RichText, View } from '../kit';

/**
 * The picture reaches down to y 244 and the text begins at y 200, so the text must come after it
 * to be drawn on top.
 */
export default (
  <View width={720} height={1280}>
    <Mask />
    <Popup title="组队邀请" close="btn_close" height={480}>
      <Image skin="res/Image/Banquet/invitation.png" y={4} width={532} height={240} />
      <RichText
        var="txt_content"
        y={200}
        width={532}
        height={100}
        align="center"
        fontSize={26}
        color="#2a3258"
        leading={34}
      />
      <QuietButton var="btn_refuse" label="拒绝" x={20} y={318} />
      <MainButton var="btn_agree" label="同意" x={282} y={318} />
    </Popup>
  </View>
);
