/*
 * Lays out the live battle screen, with the performers on stages between a scoreboard on top and
 * chat and skills at the bottom. The drawing order builds the depth: lights and audience first,
 * then the stages, then the desk and the readouts. The stages start hidden, and the battle code
 * shows either the full-width one or the two halves. One looping animation keeps the scenery
 * moving, while a separate one brings in the opening ribbon.
 */
import { colour } from '../../art/palette';
import { heatBarWidth } from '../../src/Modules/Match/enums';
import {
  Box,
  Caption,
  centred,
  centredText,
  Image,
  keys,
  LightText,
  List,
  living,
  motion,
  Page,
  Skeleton,
  Sprite,
  springFrom,
} from '../kit';
import { ComboCard, Messages, Speech } from '../kit/live';
import { audience, gold, Host, scenery, spotlights } from '../kit/shows';

/**
 * The two lights mirror each other around x 360, with the sign of the third number turned. The
 * result has nodes to draw and motions to animate, and the page must use both.
 */
const lights = spotlights([90, 300, -18], [630, 300, 18]);
const fans = audience(950);
/**
 * Shared by the heat picture, its mask and the score text, so that they stay on top of each other.
 * The width is heatBarWidth from the Match module, so change it there and not here.
 */
const bar = { x: 124, y: 168, height: 36 };
/**
 * A stage is 780 high and so ends at 930, just above the desk at 950.
 */
const top = 150;

/**
 * Ties the animation to the picture with this compId; it must differ from the other ids on the
 * page, or the motion would move the wrong node.
 */
const ribbon = 200;
/**
 * The keys are pairs of time and value: the ribbon fades in by 0.2, stays until 1.6, then rises
 * from 480 to 420 while it fades out by 2. The picture itself rests at alpha 0, so it stays unseen
 * until this is played.
 */
const begins = motion('begins', {
  [ribbon]: { ...springFrom(2.4, 0.4), alpha: keys(0, 0, 0.2, 1, 1.6, 1, 2, 0), y: keys(0, 480, 1.6, 480, 2, 420) },
});

interface StageProps {
  name: string;
  /**
   * Also decides on the seam: a stage with x above 0 draws it along its left edge, so the left
   * half and the full stage have none.
   */
  x?: number;
  width: number;
  /**
   * Becomes part of the podium's file name, as in podium_rose.png, so a new tone needs a picture
   * to match.
   */
  tone: 'gold' | 'rose' | 'sky';
}

/** For `MatchBattleLayer`. */
const Stage = ({ name, x = 0, width, tone }: StageProps) => {
  // A width below the full 720 marks one of two stages side by side, which get a smaller host, a
  // narrower bubble and a caption of their own.
  const isHalf = width < 720;
  // Inner parts have names and not vars because three stages carry the same ones; that is why the
  // bubble's var is set to undefined. The caption matchName exists on half stages only, so code
  // that fills it must allow for its absence on the full one. On a half stage the bubble runs from
  // 180 - 10 = 170 to 338 and stays within the 360.
  return (
    <Box var={name} x={x} y={top} width={width} height={780} visible={false} mouseEnabled={false}>
      <Image skin={`res/Image/Match/podium_${tone}.png`} x={width / 2} y={620} anchorX={0.5} />
      {x > 0 && <Image skin="res/Image/Match/seam.png" x={-32} y={180} />}
      <Box name="skLayer">
        <Host name="roleSk" x={width / 2} y={668} size={isHalf ? 1.5 : 1.6} />
      </Box>
      <Box name="effectLayer" alpha={0.85} {...scenery} />
      {isHalf && <Caption name="matchName" y={682} width={width} align="center" strokeColor={colour.night} overlaps />}
      <Box name="comboView" x={-24} y={720} scaleX={0.8} scaleY={0.8} {...scenery} />
      <Speech
        var={undefined}
        name="bubbleTips"
        textName="bubbleText"
        x={width / 2 - (isHalf ? 10 : 60)}
        y={isHalf ? 290 : 322}
        width={isHalf ? 168 : 250}
      />
    </Box>
  );
};

/** For `MatchSkillIcon`. */
const Skill = ({ number, label, x }: { number: number; label: string; x: number }) => (
  <Box var={`skillIcon${number}`} x={x} y={1000} width={104} height={140} solid>
    <Skeleton name="skillSK" url="res/DragonBones/Match/ready.sk" x={52} y={52} blendMode="lighter" {...scenery} />
    <Image skin={`Match/skill_${number}.png`} width={104} height={104} />
    <Sprite name="skillMask" x={3} y={2} width={98} height={98} alpha={0.7} />
    <Caption name="skillCD" width={104} height={102} fontSize={30} strokeColor={colour.night} {...centredText} />
    <Caption text={label} y={110} width={104} align="center" fontSize={22} />
  </Box>
);

/** For `RunningRank`. */
const Board = () => (
  <List var="rankList" x={104} y={226} width={608} height={68} repeatX={3} repeatY={1} spaceX={4}>
    <Box width={200} height={68}>
      <Image var="plate" skin="Match/place.png" width={200} height={68} />
      <Caption var="rankTxt" x={6} width={52} height={68} fontSize={34} {...centredText} {...gold} />
      <LightText var="nameTxt" x={66} y={9} width={126} fontSize={20} bold />
      <LightText var="noteTxt" x={66} y={37} fontSize={20} />
    </Box>
  </List>
);

/**
 * The full stage covers the same ground as the two halves, so they must not be shown together. The
 * mask is a child of the heat picture and starts at full width; changing it cuts the picture
 * alone, since the score text is a sibling and stays whole. The ranking has room for three places:
 * 3 * 200 + 2 * 4 = 608. The ribbon comes last so that it passes over the rest.
 */
export default (
  <Page
    title="赛事直播"
    back="closeBtn"
    backdrop="res/Image/Match/stadium.jpg"
    animations={[living('living', ...lights.motions, ...fans.motions), begins]}
  >
    {lights.nodes}
    <Box y={30} {...scenery}>
      {fans.nodes}
    </Box>
    <Stage name="battleSingleLayer" width={720} tone="gold" />
    <Stage name="battleLayer1" width={360} tone="rose" />
    <Stage name="battleLayer2" x={360} width={360} tone="sky" />
    <Image skin="res/Image/Match/desk.png" y={950} />

    <Image skin="res/Image/Match/scoreboard.png" y={84} />
    <Caption
      var="matchNametxt"
      x={130}
      y={98}
      width={420}
      height={54}
      fontSize={36}
      stroke={6}
      {...centredText}
      {...gold}
    />
    <Caption
      var="cdLabel"
      x={602}
      y={102}
      width={104}
      height={46}
      fontSize={30}
      strokeColor="#8f1d4a"
      {...centredText}
    />
    <Image skin="Match/heat.png" {...bar} width={heatBarWidth}>
      <Box var="scoreMask" width={heatBarWidth} height={bar.height} renderType="mask" />
    </Image>
    <Caption
      var="nowScoreTxt"
      {...bar}
      width={heatBarWidth}
      fontSize={26}
      strokeColor={colour.night}
      {...centredText}
    />
    <Board />

    <Messages x={12} y={970} height={190} />
    <Skill number={1} label="全场应援" x={474} />
    <Skill number={2} label="礼物风暴" x={596} />
    <ComboCard />
    <Image compId={ribbon} skin="res/Image/Match/begins.png" x={360} y={480} alpha={0} {...centred} {...scenery} />
  </Page>
);
