/*
 * Shows the streamer's rank, its rewards and the conditions for promotion, with a button to
 * advance. The upper half holds a rank card in con1 and an arrow; the lower half is a sheet with
 * the condition text, an item holder and a crown that starts hidden.
 */
import {
  Box,
  Caption,
  Image,
  LightNote,
  LightText,
  MainButton,
  Mask,
  Paper,
  Piece,
  RichText,
  Title,
  View,
  Window,
} from '../kit';

/**
 * Matches the card's width of 275. It has no height, so the texts that spread it keep the height
 * they set themselves.
 */
const across = { width: 275, align: 'center', valign: 'middle' } as const;

/**
 * The card ends at 275 and the arrow spans 282 to 358, which leaves 365 to 640 free: exactly the
 * width of one more card. The crown and itemCon overlap, so show one at a time.
 */
export default (
  <View width={720} height={1280}>
    <Mask />
    <Window title="主播段位" close="closeBtn" y={116} height={1044}>
      <Box var="con1" y={6}>
        <Box name="roleCon" width={275} height={540}>
          <Image skin="res/Image/GrowSys/renown_bottom_001.png" width={275} height={540} />
          <LightText name="t2" text="当前" y={32} height={40} fontSize={28} bold {...across} />
          <Image name="m2" x={28} y={74} width={220} height={200} />
          <Image name="m1" x={106} y={140} width={64} height={64} />
          <Image name="m3" x={18} y={256} width={240} height={60} />
          <Caption name="t1" y={258} height={46} fontSize={28} strokeColor="#35188f" {...across} />
          <Box name="box0" y={326}>
            <LightNote text="段位奖励" height={28} {...across} />
            <Box name="box1" x={84} y={32} />
          </Box>
          <Piece kind="tick" name="got" x={190} y={32} width={40} height={40} />
        </Box>
      </Box>
      <Image var="arrow" skin="Renown/onward.png" x={282} y={160} width={76} height={64} />
      <Paper y={556} width={640} height={256}>
        <Title text="晋升条件" x={110} y={6} />
        <RichText var="html" x={20} y={66} width={600} align="center" fontSize={24} />
        <Image var="summit" skin="Rank/crown_1.png" visible={false} x={248} y={112} width={144} height={112} />
        <Box var="itemCon" x={255} y={108} />
      </Paper>
      <MainButton var="upBtn" label="晋升" x={185} y={832} width={270} height={80} />
    </Window>
  </View>
);
