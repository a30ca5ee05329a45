/*
 * Lays out the hall where players walk about between matches. The scene, its board, the figures
 * and the menu on a figure are children of `Panel` and move with it; the head of the page, the
 * rules and the shop lie outside and stay in place. The board shows the time to the next match and
 * three lines of record, and has the ranking and the prizes below it.
 */
import { colour } from '../../art/palette';
import {
  Box,
  Caption,
  centredText,
  GoldText,
  Image,
  LightNote,
  LightText,
  living,
  OtherButton,
  Panel,
  Piece,
  RedDot,
  RoundButton,
  Sprite,
  swing,
  View,
} from '../kit';

/**
 * The scene is 360 wider than the screen, so `Panel` shows a part of it at a time.
 */
const width = 1080;
/**
 * The floor is centred in the scene: 184 + 712 + 184 = 1080. The corners below are counted from
 * its top left, so 712 and 260 there must follow a change of the size here. The upper area widens
 * from 616 to 712 and meets the lower one at y 80.
 */
const ground = { x: 184, y: 890, width: 712, height: 260 };
/** Around the upper walk area, then around the lower one. */
const corners = [
  [48, 0],
  [664, 0],
  [712, 80],
  [0, 80],
  [0, 80],
  [712, 80],
  [712, 260],
  [0, 260],
];
/**
 * A line has its label, the `var` of its value and the text shown until the view sets another.
 * Lines stand 41 apart, from y 192 to 274.
 */
const record = [
  ['比赛轮次', 'TxtMatchTime', ''],
  ['我的积分', 'TxtRank', '0（未上榜）'],
  ['胜场/场次', 'TxtWinTimes', '0/0'],
];
/**
 * The middles of the two lamps, as far from the left edge as from the right. The index plus 1 is
 * the compId, both for the picture and for its swing.
 */
const lamps = [165, 915];
/**
 * One size for the ranking, the prizes and the shop, which keeps them alike though the shop lies
 * outside the scene.
 */
const exhibit = { width: 150, height: 170 };

/**
 * The lamps swing with 2 and 3 as their last number, so they drift apart. The corner sprites have
 * no names: their order in `AreaWalk` is what tells them apart. `RoleTipBtns` comes after
 * `PlayerNode`, so the menu covers the figures.
 */
export default (
  <View
    width={720}
    height={1280}
    animations={[living('living', ...lamps.map((_, i) => swing(i + 1, 'rotation', -2, 2, 2 + i)))]}
  >
    <Panel var="Panel" width={720} height={1280}>
      <Image var="ImgBg" width={width} height={1280} />
      {lamps.map((x, i) => (
        <Image compId={i + 1} skin="BusyHall/chandelier.png" x={x} width={200} height={300} anchorX={0.5} />
      ))}
      {/* As narrow as the part of the scene that is always in view. */}
      <Box name="UI" x={350} y={92}>
        <Image skin="BusyHall/board.png" width={380} height={330} />
        <LightNote text="距下一场对决" y={72} width={380} height={32} fontSize={22} {...centredText} />
        <GoldText var="TxtTime" text="--:--" x={62} y={106} width={256} height={76} fontSize={56} {...centredText} />
        {record.map(([words, name, text], i) => (
          <Box x={38} y={192 + i * 41}>
            <LightNote text={words} height={37} valign="middle" fontSize={22} />
            <LightText var={name} text={text} x={108} width={196} height={37} align="right" valign="middle" bold />
          </Box>
        ))}
        <Image var="BtnRabk" skin="BusyHall/ranking.png" x={26} y={330} {...exhibit} />
        <Image var="BtnAwards" skin="BusyHall/rewards.png" x={204} y={330} {...exhibit}>
          <RedDot var="ImgRedPoint" x={114} y={26} />
        </Image>
      </Box>
      <Box var="AreaWalk" {...ground}>
        {corners.map(([x, y]) => (
          <Sprite x={x} y={y} />
        ))}
      </Box>
      <Sprite var="PlayerNode" overlaps />
      <Sprite var="RoleTipBtns" visible={false} overlaps>
        <Piece kind="card_night" name="Bg" width={172} height={148} solid />
        {[1, 2].map(n => (
          <OtherButton
            name={`${n}`}
            tone={n > 1 ? 'rose' : 'sky'}
            x={14}
            y={66 * (n - 1) + 13}
            width={144}
            height={62}
          />
        ))}
      </Sprite>
    </Panel>
    <Piece kind="page_head" width={720} height={84} solid />
    <RoundButton kind="back" var="BtnClose" x={8} y={6} />
    <Caption
      text="商战大厅"
      x={78}
      y={6}
      height={64}
      valign="middle"
      fontSize={30}
      stroke={6}
      strokeColor={colour.night}
    />
    <Image var="ImgIntro" skin="BusyHall/rules.png" x={6} y={1032} width={112} height={127} />
    <Image var="ImgShop" skin="BusyHall/shop.png" x={566} y={990} {...exhibit} />
  </View>
);
