/*
 * Lays out a ranking window: a scrolling list of ranked rows, a notice for when it is empty, and
 * the player's own row fixed below. The list cell and the own row are built from the same
 * measurements and both start at x 46, so their columns line up.
 */
import { Box, Frame, Image, Mask, RoundButton, Rows, skin, View } from '../kit';
import { Gilt, HeadBox, Ink, NoEnvelopes } from './parts/pieces';

/**
 * Shared by the cell, its rankBg and the own row. The rule at y 94 is 2 high and ends on this
 * height; rankBg comes after it and covers it when shown.
 */
const row = { width: 588, height: 96 };
/**
 * Centred on x 49, like the rank number in place (18 + 31 and 10 + 39), so medal and number occupy
 * the same spot.
 */
const medal = { x: 18, y: 12, width: 62, height: 70 };
const place = { x: 10, width: 78, height: 96, align: 'center', fontSize: 34, bold: true } as const;
/**
 * Ends at 430 + 90 = 520, which leaves 8 before the token at 528. Its right alignment overrides
 * the centring that Gilt sets.
 */
const count = { x: 430, width: 90, height: 96, align: 'right', fontSize: 32, bold: true } as const;

const Token = () => <Image skin="RedEnvelope/token.png" x={528} y={22} width={40} height={52} />;

export default (
  <View width={720} height={1280}>
    <Mask />
    <Frame x={20} y={70} width={680} height={1140}>
      <Image skin="res/Image/RedEnvelope/honourGate.png" width={680} height={1140} />
      <RoundButton var="btnClose" x={610} />
      <Rows var="rankList" x={46} y={408} width={588} height={594} spaceY={6}>
        <Box {...row}>
          <Image skin="RedEnvelope/rule.png" y={94} width={588} height={2} />
          <Image name="rankBg" {...skin('card_gold')} {...row} />
          <Image name="rankTitle" {...medal} />
          <Ink name="textRank" {...place} />
          <HeadBox size={76} x={100} y={8} />
          <Ink name="textName" x={192} width={230} height={96} fontSize={28} bold />
          <Ink name="textNum" {...count} />
          <Token />
        </Box>
      </Rows>
      <NoEnvelopes var="noSenders" text="榜上还空着，等一位大方的老板" x={40} y={550} />
      <Box x={46} y={1022} {...row}>
        <Image var="imageMyRank" {...medal} />
        <Gilt var="textMyRank" {...place} />
        <Gilt text="我" x={100} width={76} height={96} fontSize={28} />
        <Gilt var="textMyName" x={192} width={230} height={96} align="left" fontSize={28} color="#ffffff" />
        <Gilt var="textMyNum" {...count} />
        <Token />
      </Box>
    </Frame>
  </View>
);
