/*
 * Draws the common 130 by 130 item cell: quality background, icon, effect, and a set of marks laid
 * over them. The selection frame, ban, stars, binding flag, claimed mark and name plate start
 * hidden, so a plain item needs none of them switched off.
 */
import { colour } from '../../art/palette';
import { Box, Caption, Image, LightText, Piece, View } from '../kit';

/**
 * Stars are 29 wide but only 19 apart, so they overlap by 10 and all five take 4 * 19 + 29 = 105
 * pixels.
 */
const stars = [0, 1, 2, 3, 4];
/**
 * Shared by three captions. num_left ends at 64 and num_right begins at 65, so they read as one
 * pair; lab_num crosses both and is meant for a single number.
 */
const amount = { y: 92, height: 30, valign: 'middle', fontSize: 25, strokeColor: colour.ink, stroke: 5 } as const;

export default (
  <View width={130} height={130}>
    <Image var="bg_img" skin="Common/k_00.png" x={4} y={3} width={122} height={122} />
    <Image var="icon" x={22} y={17} width={86} height={86} />
    <Box var="effectBox" x={-2} y={-3} scaleX={1.76} scaleY={1.76} />
    <Piece kind="frame_select" var="border_img" x={-2} y={-3} width={134} height={134} visible={false} />
    <Image var="ImgBan" skin="Common/prohibited.png" x={39} y={34} width={52} height={52} visible={false} />
    <Box var="StarNode" x={4} y={0} visible={false}>
      {stars.map(i => (
        <Piece kind="star_small" x={i * 19} width={29} height={29} />
      ))}
    </Box>
    <Image var="bindFlag_img" skin="Common/icon_binding.png" x={99} y={6} width={22} height={26} visible={false} />
    <Piece kind="claimed" var="getImg" x={4} y={3} width={122} height={122} visible={false} />
    <Caption var="num_left" {...amount} x={6} width={58} align="right" />
    <Caption var="num_right" {...amount} x={65} width={59} />
    <Caption var="lab_num" {...amount} x={8} width={111} align="right" />
    <Box var="nameBox" x={65} y={129}>
      <Piece kind="name_plate" var="namePlate" anchorX={0.5} visible={false} />
      <LightText var="lab_name" x={-72} y={4} width={144} align="center" wordWrap fontSize={20} bold />
    </Box>
  </View>
);
