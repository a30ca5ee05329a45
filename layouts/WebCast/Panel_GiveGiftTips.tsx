import { Box, Image, MainButton, Mask, Note, Piece, Popup, QuietButton, Text, View } from '../kit';

export default (
  <View width={720} height={1280}>
    <Mask />
    <Popup title="提示" close="btn_close" width={600} height={440}>
      <Image skin="LiveGift/fullChest.png" x={8} y={14} width={190} height={190} />
      <Text text="主播的贡献度已满" x={210} y={34} fontSize={30} bold />
      <Note
        text="现在送出的礼物不再增加贡献度，仍要继续赠送吗？"
        x={210}
        y={86}
        width={324}
        fontSize={24}
        leading={10}
        wordWrap
      />
      <Box var="CheckAutoShow" x={146} y={206} width={270} height={56}>
        <Piece kind="check_off" name="Bg" y={6} width={44} height={44} />
        <Piece kind="check_on" name="ImgCheck" y={6} width={44} height={44} />
        <Text name="Txt" text="5分钟内不再提示" x={56} height={56} valign="middle" />
      </Box>
      <QuietButton var="btn_cancel" label="取消" x={30} y={280} />
      <MainButton var="btn_ok" label="确定" x={292} y={280} />
    </Popup>
  </View>
);
