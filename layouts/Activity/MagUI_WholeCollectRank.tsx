/*
 * Lays out the ranking window: a picture, column headings, the scrolling list, and the player's
 * own place on a card beneath it. Headings, rows and the card take their columns from the same
 * constants, so moving a column moves it everywhere. A notice for an empty ranking lies over the
 * list's area and starts hidden.
 */
import { colour } from '../../art/palette';
import { Box, Caption, DarkCard, GoldText, Image, LightNote, LightText, Mask, Piece, Rows, View, Window } from '../kit';

const cell = { height: 76, align: 'center', valign: 'middle' } as const;
const columns = { rank: { x: 10, width: 120 }, name: { x: 140, width: 270 }, score: { x: 460, width: 160 } };

/**
 * Used in the list's row and again in the own card, so its var names occur twice and are unique
 * only within their parent.
 */
const Standing = () => (
  <Box>
    <Caption {...cell} {...columns.rank} var="TxtRank" fontSize={28} />
    <LightText {...cell} {...columns.name} var="TxtName" fontSize={26} />
    <Image skin="Activity/stardust.png" x={424} y={18} width={40} height={40} />
    <GoldText {...cell} {...columns.score} var="TxtInte" fontSize={26} />
  </Box>
);

/**
 * The medal's centre is at 39 + 31 = 70, the same as the rank column's at 10 + 60.
 */
export default (
  <View width={720} height={1280}>
    <Mask />
    <Window title="集星排行" close="BtnClose" dark>
      <Image skin="res/Image/Week/collectors.png" y={4} />
      <LightNote {...columns.rank} text="名次" y={168} align="center" fontSize={22} />
      <LightNote {...columns.name} text="玩家" y={168} align="center" fontSize={22} />
      <LightNote {...columns.score} text="集星数" y={168} align="center" fontSize={22} />
      <Rows var="ListRank" y={204} width={640} height={560} spaceY={6}>
        <Box width={640} height={76}>
          <Piece kind="row_dark" name="Bg" width={640} height={76} />
          <Image var="medal" x={39} y={4} width={62} height={69} />
          <Standing />
        </Box>
      </Rows>
      <Box var="empty" y={330} visible={false}>
        <Image skin="Activity/stardust.png" x={240} width={160} height={160} alpha={0.8} />
        <LightText text="还没有人上榜" y={180} width={640} align="center" color={colour.lilac} />
      </Box>
      <DarkCard var="own" kind="card_dusk_on" y={778} width={640} height={80}>
        <Standing />
      </DarkCard>
    </Window>
  </View>
);
