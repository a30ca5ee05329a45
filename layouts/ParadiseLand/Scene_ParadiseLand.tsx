/*
 * Lays out a scrolling sea with fixed controls over it. Inside the panel the tiles lie lowest,
 * then the waves, glitter and dolphins, then the islands and moorings, two empty layers, and the
 * birds on top. Positions come from the chart, so something on the sea is moved there and not
 * here. The boss and team boxes, the refresh button, the counter plate and the hidden progress box
 * stand outside the panel, so they stay put while the sea scrolls.
 */
import * as chart from '../../art/pictures/ParadiseLand/chart';
import {
  Box,
  Caption,
  centredText,
  GoldText,
  Image,
  LightNote,
  LightText,
  Page,
  Panel,
  Piece,
  pageEdge,
  Sprite,
} from '../kit';
import { BossBox, Plate, RefreshButton, TeamBox } from '../kit/banquetSides';

/**
 * Numbers the sprites from 0 in the order of the spots, so reordering a list in the chart renames
 * its nodes. With the stem "wave" the first two become wave0 and wave1.
 */
const places = (stem: string, spots: { x: number; y: number }[]) =>
  spots.map((spot, i) => <Sprite name={`${stem}${i}`} {...spot} />);

/**
 * The panel's y and height both depend on pageEdge.top, which cancels out: with a top of 100 it
 * starts at 92, is 1188 high and ends at 1280. The tiles count from 1, unlike the sprites.
 */
export default (
  <Page title="天堂岛" back="btn_exit">
    <Panel
      var="pl_scene"
      y={pageEdge.top - 8}
      width={720}
      height={1288 - pageEdge.top}
      hScrollBarSkin=""
      vScrollBarSkin=""
      overlaps
    >
      <Box var="mapNode" {...chart.sea}>
        {chart.tiles.map((tile, i) => (
          <Image name={`0${i + 1}`} {...tile} />
        ))}
      </Box>
      <Sprite var="effectNode" mouseEnabled={false}>
        {places('wave', chart.waves)}
        {places('light', chart.glitter)}
        {places('dolphin', chart.dolphins)}
      </Sprite>
      {/* The chat bar would cover a ship in the last stretch of the sea. */}
      <Box var="landNode" width={chart.sea.width} height={chart.sea.height - 120} mouseThrough>
        {places('island', chart.anchors)}
        {places('', chart.moorings)}
      </Box>
      <Sprite var="uiNode" mouseThrough />
      <Sprite var="roleNode" mouseThrough />
      <Sprite var="birdNode" mouseEnabled={false}>
        {places('bird', chart.gullStarts)}
      </Sprite>
    </Panel>

    <BossBox y={92}>
      <LightText text="今日合作次数:" x={16} width={170} height={56} valign="middle" bold />
    </BossBox>
    <TeamBox y={92} />
    <RefreshButton x={604} y={412} />

    <Plate x={6} y={1096} width={420} height={60}>
      <Image skin="ParadiseLand/dish.png" x={10} y={4} width={50} height={50} />
      <LightText text="可用餐厅" x={66} height={60} valign="middle" fontSize={22} />
      <GoldText var="txt_leftCollection" x={158} width={36} height={60} fontSize={30} {...centredText} />
      <LightNote var="txt_collectionTime" x={198} width={214} height={60} valign="middle" fontSize={20} />
    </Plate>

    <Box var="box_pb" x={160} y={790} visible={false} mouseEnabled={false}>
      <Plate width={400} height={96} />
      <Image skin="ParadiseLand/dish.png" x={108} y={4} width={48} height={48} />
      <Caption text="就餐中……" x={162} y={8} height={42} valign="middle" fontSize={26} />
      <Piece kind="bar_back" var="pb_collect" x={22} y={56} width={357} height={26}>
        <Piece kind="bar_gold" name="bar" x={3} y={3} height={20} />
      </Piece>
    </Box>
  </Page>
);
