import { Box, Caption, Image, MainButton, Mask, Piece, Popup, QuietButton, RichText, Text, View } from '../kit';

interface LevelProps {
  box: string;
  level: string;
  rights: string;
  x: number;
}
/** A VIP level, and what it allows. */
const Level = ({ box, level, rights, x }: LevelProps) => (
  <Box var={box} x={x} width={210} height={130}>
    <Piece kind="card_gold" width={210} height={80} />
    <Piece kind="vip" x={28} y={18} />
    <Caption var={level} x={118} height={80} valign="middle" fontSize={36} color="#b5640a" strokeColor="#ffffff" />
    <Text var={rights} x={105} y={92} anchorX={0.5} width={260} align="center" fontSize={20} />
  </Box>
);

export default (
  <View width={720} height={1280}>
    <Mask />
    <Popup titleVar="txt_title" close="btn_close" width={640} height={520}>
      <Piece kind="card_dusk" x={16} y={10} width={560} height={150} />
      <RichText
        var="txt_content"
        x={28}
        y={10}
        width={536}
        height={150}
        color="#ffffff"
        fontSize={26}
        align="center"
        valign="middle"
        leading={10}
        wordWrap
      />
      <Box x={-64} y={186} width={720} height={130}>
        <Level box="box_curVip" level="curVipTxt" rights="txt_curVip" x={112} />
        <Image var="img_arrow" skin="Common/btn_right.png" x={332} y={10} width={56} height={60} />
        <Level box="box_nextVip" level="nextVipTxt" rights="txt_nextVip" x={398} />
      </Box>
      <Box var="box_btnGroup" x={30} y={342} width={532} height={70}>
        <QuietButton var="btn_cancel" label="取消" x={20} />
        <MainButton var="btn_confirm" label="确定" x={282} />
      </Box>
      <MainButton var="btn_ok" label="确定" x={181} y={342} visible={false} />
    </Popup>
  </View>
);
