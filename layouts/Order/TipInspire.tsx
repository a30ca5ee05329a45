import { colour } from '../../art/palette';
import { Bar, Box, Image, MainButton, Mask, Note, Piece, Popup, Price, RichText, Text, View } from '../kit';

const line = { width: 592, align: 'center' } as const;

export default (
  <View width={720} height={1280}>
    <Mask />
    <Popup title="鼓舞士气" close="btn_close" width={640} height={720}>
      <Image skin="res/Image/Order/cheering.png" y={6} width={592} height={270} />
      <RichText var="txt_msg" x={11} y={298} width={570} height={40} align="center" />
      <Note var="txt_msgMaxVal" text="效果可以叠加，持续到本次订单结束" y={342} {...line} fontSize={22} />
      <Text
        var="txt_max"
        text="士气已满，全员火力全开！"
        y={314}
        {...line}
        fontSize={32}
        color={colour.rose}
        bold
        visible={false}
      />
      <Text text="鼓舞次数" x={40} y={396} height={40} valign="middle" />
      <Bar var="bar" textVar="txt_count" tone="gold" x={156} y={396} width={396} height={40} />
      <Text text="每次消耗" x={40} y={456} height={56} valign="middle" />
      <Price iconVar="imgMoney" textVar="txtMoney" money="boundDiamond" x={156} y={464} fontSize={28} />
      <Box var="CheckAutoStageUp" x={396} y={456} width={160} height={56}>
        <Piece kind="check_off" name="Bg" y={6} width={44} height={44} />
        <Piece kind="check_on" name="ImgCheck" y={6} width={44} height={44} />
        <Text name="Txt" text="自动鼓舞" x={56} height={56} valign="middle" />
      </Box>
      <MainButton var="btn_single" label="鼓舞" x={156} y={536} width={280} height={84} />
    </Popup>
  </View>
);
