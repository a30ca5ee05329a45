/*
 * Shows the ranking: a podium for the first three, a table, and the player's own line at the foot.
 * `columns` feeds the headings, the rows and the own line, which keeps the three in line with one
 * another. `nobody` stands over the table for a ranking without players.
 */
import {
  Box,
  centredText,
  DarkCard,
  Empty,
  GoldText,
  Image,
  LightText,
  ListRow,
  Mask,
  Note,
  Piece,
  Rows,
  Text,
  View,
  Window,
} from '../kit';

/**
 * The boxes of the podium have no names, so this order is their index: first place is child 0,
 * though it stands in the middle. The steps overlap by 2, as 10 + 208 = 218 and the next begins at
 * 216.
 */
const steps = [
  { place: 1, x: 216, height: 176 },
  { place: 2, x: 10, height: 134 },
  { place: 3, x: 422, height: 116 },
];
/**
 * `name` is used twice: as a `name` inside a row and as a `var` for the player's own line.
 */
const columns = [
  { words: '名次', name: 'TxtRank', x: 6, width: 96 },
  { words: '玩家', name: 'TxtName', x: 104, width: 210 },
  { words: '公会', name: 'TxtConsort', x: 318, width: 200 },
  { words: '积分', name: 'TxtInte', x: 522, width: 108 },
];

/**
 * A step begins at 376 less its height, so first place starts at 200 and all three end at 376.
 * `ImgRank` is centred on the column of places, at 54, and is drawn over `TxtRank`.
 */
export default (
  <View width={720} height={1280}>
    <Mask />
    <Window title="商战排行" close="BtnClose" y={80} height={1130}>
      <Image skin="res/Image/BusyCompetition/podiumSky.jpg" width={640} height={376} />
      <Box var="podium">
        {steps.map(({ place, x, height }) => (
          <Box x={x} y={376 - height}>
            <Image skin={`Rank/step_${place}.png`} sizeGrid="44,30,16,30" width={208} height={height} />
            <Piece kind="pill_night" x={12} y={height - 64} width={184} height={44} />
            <LightText name="TxtName" x={12} y={height - 64} width={184} height={44} bold {...centredText} />
            {place === 1 && <Image skin="Rank/crown_1.png" x={64} y={46} width={80} height={62} />}
          </Box>
        ))}
      </Box>
      {columns.map(({ words, x, width }) => (
        <Note text={words} x={x} y={380} width={width} height={40} fontSize={22} {...centredText} />
      ))}
      <Rows var="ListRank" y={422} width={640} height={496} spaceY={6}>
        <ListRow width={640} height={72}>
          <Image name="BgRank" width={640} height={72} />
          {columns.map(({ name, x, width }) => (
            <Text name={name} x={x} width={width} height={72} bold={name !== 'TxtConsort'} {...centredText} />
          ))}
          <Image name="ImgRank" x={24} y={2} width={60} height={68} overlaps />
        </ListRow>
      </Rows>
      <Empty var="nobody" text="还没有人上榜" x={140} y={530} />
      <DarkCard y={928} width={640} height={80}>
        {columns.map(({ name, x, width }) => (
          <GoldText var={name} x={x} width={width} height={80} {...centredText} />
        ))}
      </DarkCard>
    </Window>
  </View>
);
