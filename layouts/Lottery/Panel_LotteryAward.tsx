import { Box, Caption, centred, GainButton, GoldText, Image, List, Mask, Piece, rim, View } from '../kit';

export default (
  <View width={720} height={1280}>
    <Mask alpha={0.94} />
    <Box var="titleAniNode" x={60} y={-10} />
    <Image skin="res/Image/Lottery/halo.png" x={360} y={290} {...centred} />
    <Image skin="Lottery/cat.png" x={360} y={276} {...centred} />
    <Box var="box_content" x={80} y={430} width={560} height={290}>
      <Piece var="img_back" kind="card_dusk" width={560} height={290} />
      <Image skin="Lottery/coin.png" x={110} y={68} width={80} height={80} />
      <GoldText
        var="txt_awardNum"
        x={200}
        y={68}
        width={260}
        height={80}
        align="center"
        valign="middle"
        fontSize={60}
      />
      <List var="awardList" x={80} y={176} width={400} height={76} repeatX={1} spaceY={10}>
        <Box width={400} height={76}>
          <Box var="ribbon" x={200} y={38} width={400} height={76} {...centred}>
            <Piece kind="ribbon_rose" width={400} height={76} />
            <Caption
              var="txt_name"
              y={6}
              width={400}
              height={52}
              align="center"
              valign="middle"
              fontSize={34}
              strokeColor={rim('rose')}
            />
          </Box>
        </Box>
      </List>
    </Box>
    <Image var="img_title" skin="res/Image/Common/common_title_gxhd.png" x={360} y={424} {...centred} />
    <GainButton var="btn_ok" label="确定" x={225} y={750} width={270} height={80} />
  </View>
);
