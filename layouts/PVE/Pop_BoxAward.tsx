/*
 * Shows a star chest with up to three awards in view, above a strip that holds either the
 * condition, the word for already claimed, or the claim button. The rays behind the chest are
 * turned by the view's one animation, through compId 1.
 */
import { colour } from '../../art/palette';
import { Box, DarkPaper, GainButton, Image, LightText, List, Mask, Piece, Popup, turning, View } from '../kit';

const middle = { x: 266, anchorX: 0.5, anchorY: 0.5 };
/**
 * Shared by textNeed and textGet, and btnGetAward has the same y and height. All three fill the
 * strip from 462 to 538, so they overlap unless just one is visible.
 */
const verdict = {
  y: 462,
  width: 532,
  height: 76,
  align: 'center',
  valign: 'middle',
  fontSize: 30,
  bold: true,
} as const;

export default (
  <View width={720} height={1280} animations={[turning(1, 20)]}>
    <Mask />
    <Popup title="星级宝箱" close="btnClose" scene="res/Image/PVE/finish.png" dark height={630}>
      <Piece compId={1} kind="rays" {...middle} y={134} width={340} height={340} />
      <Image var="imgBox" {...middle} y={142} width={230} height={230} />
      <DarkPaper x={16} y={282} width={500} height={162} />
      <List var="awardList" {...middle} y={363} height={130} repeatY={1} repeatX={3}>
        <Box width={130} height={130} />
      </List>
      <LightText var="textNeed" {...verdict} />
      <LightText var="textGet" text="已领取" {...verdict} color={colour.lilac} />
      <GainButton var="btnGetAward" label="领取" x={141} y={462} width={250} height={76} />
    </Popup>
  </View>
);
