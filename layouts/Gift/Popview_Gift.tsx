/*
 * Lays out a purchase offer: two award amounts, the diamond price beneath them, and a button to
 * decline or buy.
 */
import { Box, type BoxProps, Frame, GainButton, Image, Mask, Piece, QuietButton, skin, Text, View } from '../kit';

/**
 * The spread comes last, so a caller's var and position land on the outer box. Bg, Icon and Txt
 * are the same names in all three amounts and must be looked up inside one of them.
 */
const Amount = ({ icon, ...box }: BoxProps & { icon: string }) => (
  <Box width={220} height={84} {...box}>
    <Piece kind="card_gold" name="Bg" width={220} height={84} />
    <Image name="Icon" skin={icon} x={20} y={12} width={56} height={56} />
    <Text name="Txt" x={80} width={124} height={80} align="center" valign="middle" fontSize={32} bold />
  </Box>
);

/**
 * AwardNode1 is the right-hand amount and AwardNode2 the left-hand one, so fill them by var and
 * not by reading order.
 */
export default (
  <View width={720} height={1280}>
    <Mask var="Bg" />
    <Frame x={70} y={200} width={580} height={820}>
      <Image var="ImgPanelBg" {...skin('popup')} y={300} width={580} height={520} />
      <Image skin="Gift/windfall.png" x={50} width={480} height={410} />
      <Text var="TxtInfo" x={30} y={426} width={520} align="center" fontSize={30} bold />
      <Amount var="AwardNode2" icon="Common/token_goldcoin.png" x={60} y={484} />
      <Amount var="AwardNode1" icon="Common/token_exp.png" x={300} y={484} />
      <Text text="只需" x={128} y={610} fontSize={28} />
      <Amount var="FabDiamand" icon="Common/token_diamond_b.png" x={200} y={586} />
      <QuietButton var="BtnLeft" label="再想想" x={50} y={700} />
      <GainButton var="BtnRight" label="立即购买" x={300} y={700} />
    </Frame>
  </View>
);
