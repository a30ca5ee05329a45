/*
 * Draws a ranking page: a podium with three winners under swinging searchlights, then tabs, column
 * headings, a list and the player's own row. The table of steps drives the podium's layout as well
 * as its crowns and entrance, so a change of scale there reaches them together. List rows and the
 * own row share one component and differ in their ground picture. The own row, the empty-list note
 * and the worship box start hidden.
 */
import { colour } from '../../art/palette';
import {
  Avatar,
  Box,
  type BoxProps,
  Caption,
  GainButton,
  GoldText,
  Image,
  LightText,
  living,
  motion,
  Note,
  Page,
  Piece,
  Rows,
  springFrom,
  swing,
  Text,
} from '../kit';

/**
 * The y on which the pedestals stand; the steps are measured upwards from it.
 */
const floor = 612;
/**
 * First place comes last so that it is drawn over its neighbours where they overlap.
 */
const steps = [
  { place: 2, x: 134, height: 124, scale: 0.34 },
  { place: 3, x: 586, height: 112, scale: 0.34 },
  { place: 1, x: 360, height: 148, scale: 0.36 },
];
/**
 * Gives 11 to 13, clear of the winners, whose ids are their places 1 to 3, and of the searchlights
 * at 21 and 22.
 */
const crownId = (place: number) => 10 + place;

/** A step with its winner, for `PodiumPlace`. */
const Step = ({ place, x, height, scale }: (typeof steps)[number]) => {
  // The figure's height once scaled: 935 * 0.36 is 336.6 for first place. The crown's swing
  // repeats this product, so the two must change together.
  const tall = 935 * scale;
  const plate = { x: 22, width: 184, align: 'center' } as const;
  // The box grows upwards from the floor. For first place the top is 612 - 148 - 336.6 = 127.4,
  // and adding its height brings the bottom back to 612. The winner stands 22 below the pedestal's
  // top edge, so the feet rest on its surface.
  return (
    <Box name={`place${place}`} x={x - 114} y={floor - height - tall} width={228} height={height + tall}>
      <Image skin={`RankHall/pedestal_${place}.png`} y={tall} />
      <Box name="winner" compId={place} x={114} y={tall + 22}>
        <Box name="figure" x={-240 * scale} y={-tall} scaleX={scale} scaleY={scale} />
        <Image compId={crownId(place)} skin={`Rank/crown_${place}.png`} x={-34} y={-tall - 48} width={68} height={53} />
      </Box>
      <LightText name="name" text="虚位以待" y={tall + height - 67} fontSize={22} bold {...plate} />
      <GoldText name="value" y={tall + height - 39} fontSize={22} {...plate} />
    </Box>
  );
};

const searchlights = [
  { compId: 21, x: 110, from: -14, to: 22 },
  { compId: 22, x: 610, from: 16, to: -20 },
];
/**
 * A crown starts from the y set on its image and moves 6 down. The last argument is 4, 5 or 6 by
 * place, which keeps the crowns from bobbing in step.
 */
const lights = living(
  'living',
  ...searchlights.map(({ compId, from, to }) => swing(compId, 'rotation', from, to, 2)),
  ...steps.map(({ place, scale }) => swing(crownId(place), 'y', -935 * scale - 48, -935 * scale - 42, 3 + place)),
);
/**
 * Object.fromEntries keys the tracks by place, which is also the winner's compId. The second
 * argument of springFrom comes to 0.6, 0.45 and 0.3 for places 1, 2 and 3.
 */
const crowning = motion(
  'crowning',
  Object.fromEntries(steps.map(({ place }) => [place, springFrom(0.6, 0.75 - 0.15 * place)])),
);

const row = { width: 672, height: 84 };
/**
 * Combines the row's full height with middle alignment, so the rank and the value are centred on
 * the row while the name and family keep two lines of their own.
 */
const middle = { height: row.height, valign: 'middle' } as const;

/** For `RankItemRender`. */
const Row = ({ ground, ...box }: BoxProps & { ground: string }) => (
  <Box {...row} {...box}>
    <Piece kind={ground} {...row} />
    <Image name="imgBg" {...row} visible={false} />
    <Piece name="imgHighlight" kind="glow" x={-4} y={-8} width={100} height={100} visible={false} />
    <Image name="imgRank" x={14} y={6} width={64} height={72} visible={false} />
    <Text name="labIndex" x={6} width={82} align="center" fontSize={24} bold color={colour.grape} {...middle} />
    <Avatar name="head" pictureVar="imgHead" ring="avatar_grape" x={90} y={6} width={72} />
    <Text name="labName" x={174} y={10} fontSize={26} bold />
    <Caption name="vipTxt" y={12} fontSize={22} color="#ffe184" strokeColor="#a35200" />
    <Image name="sexImg" x={174} y={47} width={26} height={26} />
    <Note name="labFamily" x={208} y={48} color="#6f529c" />
    <Text name="labLev" x={470} width={180} align="right" fontSize={30} bold color="#c22a70" {...middle} />
  </Box>
);

/**
 * The headings must follow the columns of Row, which starts at x 24: the name at 174 gives 198,
 * and the value at 470 gives 494 with the same width of 180.
 */
const heading = { y: 688, fontSize: 22, color: '#6f529c' };

/**
 * Step is called by map as a plain function, with a step's entry as its props. The list ends at
 * 720 + 456 = 1176 and the own row follows at 1186, at the same x, so its columns line up with
 * those above.
 */
export default (
  <Page title="排行榜" back="btnReturn" backdrop="res/Image/Rank/hall.jpg" animations={[lights, crowning]}>
    {searchlights.map(({ compId, x }) => (
      <Image
        skin="RankHall/searchlight.png"
        compId={compId}
        x={x}
        y={570}
        anchorX={0.5}
        anchorY={1}
        blendMode="lighter"
      />
    ))}
    <Box var="podium">{steps.map(Step)}</Box>

    <Box var="tabNode" x={22} y={618} />
    <Piece kind="panel" x={8} y={674} width={704} height={640} overlaps />
    <Note text="名次" x={48} {...heading} />
    <Note text="玩家 / 公会" x={198} {...heading} />
    <Note var="valName" x={494} width={180} align="right" {...heading} />
    <Rows var="rankList" x={24} y={720} width={672} height={456} spaceY={12}>
      <Row ground="card" />
    </Rows>
    <Note
      var="labTip"
      text="还没有人上榜，快来抢占第一"
      x={24}
      y={990}
      width={672}
      align="center"
      fontSize={26}
      visible={false}
    >
      <Image skin="Rank/noCup.png" x={256} y={-180} width={160} height={160} />
    </Note>
    <Row var="rankSelf" ground="card_on" x={24} y={1186} visible={false} />

    <Box var="worshipBox" x={566} y={610} visible={false}>
      <GainButton var="btnWorship" label="膜拜" dot="worshipRedPoint" width={144} height={64} />
    </Box>
  </Page>
);
