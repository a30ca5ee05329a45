/*
 * Lays out the match ranking window, whose two tabs share one area: the teams' results and the
 * awards for each rank. The header with the match's name and the player's own rank stays above
 * both. Code has to show the layer that belongs to the picked tab and fill its list.
 */
import { colour } from '../../art/palette';
import {
  AwardRow,
  Box,
  Caption,
  centredText,
  Empty,
  Image,
  ListRow,
  Mask,
  Note,
  PillTabs,
  Rows,
  Text,
  View,
  Window,
} from '../kit';
import { gold } from '../kit/shows';

/**
 * Seven rows with gaps of 8 fill the list exactly: 7 * 84 + 6 * 8 = 636.
 */
const row = { width: 640, height: 84 };
/**
 * Centres a text in the row's height. It is spread last, so a height or valign written before it
 * on the same text has no effect; the rank number takes centredText in its place.
 */
const cell = { height: row.height, valign: 'middle' } as const;

/**
 * The first tab is selected and the ranking layer is the visible one, so the two agree before any
 * code runs; change them together. The column heads stand outside the list, and their x values
 * repeat those of the row's texts, as with 100 and 366, so a moved column needs its head moved
 * too. The icon and the rank number are both centred on x 46. An award row is 208 high, so three
 * fit in the 664 with part of a fourth.
 */
export default (
  <View width={720} height={1280}>
    <Mask />
    <Window title="赛事榜" close="closeBtn" y={120} height={1040}>
      <Image skin="res/Image/Match/rankHead.png" />
      <Caption var="matchNameTxt" x={28} y={30} fontSize={38} stroke={6} strokeColor={colour.night} />
      <Caption text="我的排名" x={28} y={96} height={48} valign="middle" strokeColor={colour.night} />
      <Caption var="myRankTxt" x={138} y={96} height={48} valign="middle" fontSize={40} {...gold} />
      <PillTabs var="topNav" labels="赛事排名,排名奖励" selectedIndex={0} x={110} y={184} width={420} />
      <Box var="matchRankLayer" y={250}>
        <Note text="名次" x={26} />
        <Note text="队伍" x={100} />
        <Note text="成员" x={366} />
        <Note text="用时" x={556} />
        <Rows var="matchRankList" y={34} width={640} height={636} spaceY={8}>
          <ListRow {...row}>
            <Image var="rankBg" {...row} />
            <Image var="rankIcon" x={14} y={6} width={64} height={72} />
            <Text var="rankTxt" x={10} width={72} height={row.height} fontSize={32} bold {...centredText} />
            <Text var="teamName" x={100} width={256} bold {...cell} />
            <Text var="teammateName" x={366} width={160} fontSize={20} leading={6} {...cell} />
            <Text var="useTime" x={526} width={100} align="center" fontSize={26} bold color="#b3246b" {...cell} />
          </ListRow>
        </Rows>
        <Empty var="nobody" text="还没有队伍完成比赛" x={140} y={180} />
      </Box>
      <Box var="matchRewardLayer" y={256} visible={false}>
        <Rows var="matchRewardList" width={640} height={664}>
          <ListRow width={640} height={208}>
            <Image var="cup" x={40} y={18} width={130} height={130} />
            <Text var="rankName" x={15} y={152} width={180} height={40} fontSize={28} bold {...centredText} />
            <AwardRow var="itemList" x={216} y={46} width={404} cellSize={116} space={16} />
          </ListRow>
        </Rows>
      </Box>
    </Window>
  </View>
);
