/*
 * Tells the player that a guest is back and offers to go there at once. The figure stands in front
 * of a picture, with the message, a tick box and the button below.
 */
import { Box, Image, MainButton, Mask, Piece, Popup, RichText, Skeleton, Text, View } from '../kit';

/**
 * `img_check` lies exactly over the empty box, so hiding or showing that one piece changes the
 * tick. The figure's x of 266 is the middle of the 532 wide picture.
 */
export default (
  <View width={720} height={1280}>
    <Mask />
    <Popup title="嘉宾回来了" close="btn_close" height={580}>
      <Image skin="res/Image/Ballroom/comeback.png" y={4} width={532} height={300} />
      <Skeleton var="guestFigure" x={266} y={274} scaleX={0.72} scaleY={0.72} />
      <RichText
        var="txt_content"
        y={322}
        width={532}
        height={80}
        align="center"
        fontSize={26}
        color="#2a3258"
        leading={10}
      />
      <Box var="box_attention" x={30} y={426} width={190} height={56}>
        <Piece kind="check_off" y={4} width={48} height={48} />
        <Piece kind="check_on" var="img_check" y={4} width={48} height={48} />
        <Text text="继续关注" x={58} height={56} valign="middle" />
      </Box>
      <MainButton var="btn_go" label="立刻前往" x={282} y={418} />
    </Popup>
  </View>
);
