/*
 * Asks whether to buy or use a chance to fight the boss. The item, the count owned and the
 * description stand on one sheet, with the two buttons below it.
 */
import { Box, GainButton, MainButton, Mask, Note, Paper, Piece, Popup, RichText, Text, View } from '../kit';

/**
 * The sheet ends at 8 + 216 = 224 and the buttons start at 252. The glow comes before `itemNode`,
 * so it shines from behind the item.
 */
export default (
  <View width={720} height={1280}>
    <Mask />
    <Popup title="合作机会" close="btn_close" width={640} height={420}>
      <Paper y={8} width={592} height={216} />
      <Piece kind="glow" x={-4} y={-6} width={200} height={200} />
      <Box var="itemNode" x={34} y={32} />
      <Note text="拥有" x={44} y={172} fontSize={24} />
      <Text var="txt_leftCnt" x={100} y={172} width={80} bold />
      <RichText var="txt_desc" x={194} y={56} width={390} height={140} fontSize={24} color="#2a3258" leading={20} />
      <GainButton var="btn_buy" label="购买" x={44} y={252} />
      <MainButton var="btn_use" label="使用" x={318} y={252} />
    </Popup>
  </View>
);
