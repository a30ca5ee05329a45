/*
 * Stages a duel of words between two sides, the boss in the upper half and the role in the lower,
 * and defines the named animations that play it. `boss` and `role` each hold the ids of their
 * moving nodes and the points where remarks start and land. The builders `speaks`, `hurls` and
 * `reels` turn such a side into movements keyed by id, so swapping the arguments gives the other
 * side's turn. The layout puts the same ids on its pictures, which is how an animation finds them.
 */
import { colour } from '../../art/palette';
import {
  Box,
  Caption,
  centred,
  HpBar,
  Image,
  keys,
  LightNote,
  living,
  type Moves,
  motion,
  OtherButton,
  Page,
  Piece,
  springFrom,
  swing,
  Text,
} from '../kit';

/** The nodes of a side that move, by their `compId`. */
const parts = (id: number) => ({
  item: id,
  aura: id + 1,
  bubble: id + 2,
  words: id + 3,
  remark: id + 4,
  flash: id + 5,
  gloom: id + 6,
});
/** A remark flies from one side's bubble to the other's chest. */
const boss = { ...parts(1), from: [260, 300], chest: [512, 448] };
/**
 * The boss takes ids 1 to 7, the role 11 to 17, the shared nodes 21 and 22, the hearts 31 to 34. A
 * side has room for ten parts; an eleventh would make the boss's run into the role's.
 */
const role = { ...parts(11), from: [520, 900], chest: [180, 946] };
type Side = typeof boss;
const [versus, spark] = [21, 22];
const hearts = [31, 32, 33, 34];

/** The lights go out in the half of the one who listens. */
const speaks = ({ aura, bubble, words, gloom }: Side, listener: Side): Moves => ({
  [gloom]: { alpha: keys(0, 0) },
  [listener.gloom]: { alpha: keys(0, 0.6) },
  [aura]: { alpha: keys(0, 0, 0.1, 1, 0.9, 1, 1.2, 0), rotation: keys(0, 0, 1.2, 14), ...springFrom(0.5, 0.3) },
  [bubble]: springFrom(0.4, 0.17),
  [words]: springFrom(0.4, 0.17),
});
/**
 * Arguments of `keys` go in pairs, a time and then a value. The remark arrives after 0.13, then
 * fades on the spot by 0.23. The role's goes from (520, 900) to the boss's chest at (512, 448).
 */
const hurls = ({ remark, from }: Side, { chest }: Side) => ({
  [remark]: {
    x: keys(0, from[0], 0.13, chest[0]),
    y: keys(0, from[1], 0.13, chest[1]),
    alpha: keys(0, 1, 0.13, 1, 0.23, 0),
  },
});
/**
 * `away` is the direction of the first jolt: 1 sends the boss right by 44, -1 sends the role left.
 * The swings shrink and end on 0, so the figure is back in its place for the next animation.
 */
const reels = ({ item, flash }: Side, away: number): Moves => ({
  [item]: { x: keys(0, 0, 0.03, 44 * away, 0.1, -20 * away, 0.17, 22 * away, 0.27, -8 * away, 0.4, 0) },
  [flash]: { alpha: keys(0, 1, 0.5, 0) },
});

/** Rises twice in twelve seconds, each heart at its own time. */
const rising = (compId: number, i: number) => {
  // Shifts a whole row of keys to each start. Heart 2 is late by 1.8, so it climbs from 1.8 to 4.8
  // and again from 7.8 to 10.8. Heart 3 ends at 6 + 2.7 + 3 = 11.7; a fifth heart would end at
  // 12.6, past the twelve seconds.
  const twice = (...row: number[]) =>
    [0, 6].flatMap(start => keys(...row).map(([at, value]): [number, number] => [start + 0.9 * i + at, value]));
  // `motion` serves here just to build the node, which is taken out so that it can join the swings
  // in `living`.
  return motion('', { [compId]: { y: twice(0, 1040, 3, 720), alpha: twice(0, 0, 0.3, 1, 2, 1, 3, 0) } }).nodes[0];
};

/**
 * `living` moves the figures in y while the other motions move them in x, so they can run at once
 * without fighting over a value. `RoleItem` starts invisible and no motion changes that, so it has
 * to be shown for `roleEnters` to be seen.
 */
const animations = [
  motion('lightsOn', { [boss.gloom]: { alpha: keys(0, 0) }, [role.gloom]: { alpha: keys(0, 0) } }),
  motion('opening', {
    [boss.item]: { x: keys(0, 420, 0.2, -16, 0.3, 0) },
    [versus]: { ...springFrom(4, 0.4), alpha: keys(0, 0, 0.2, 1) },
  }),
  motion('roleEnters', { [role.item]: { x: keys(0, -360, 0.13, 14, 0.23, 0) } }),
  motion('roleSpeaks', speaks(role, boss)),
  motion('bossSpeaks', speaks(boss, role)),
  motion('roleHurls', hurls(role, boss)),
  motion('bossHurls', hurls(boss, role)),
  motion('roleReels', reels(role, -1)),
  motion('bossReels', reels(boss, 1)),
  living(
    'living',
    swing(boss.item, 'y', 0, 7, 5),
    swing(role.item, 'y', 7, 0, 6),
    swing(spark, 'alpha', 0.45, 1, 10),
    ...hearts.map(rising),
  ),
];

/** Figures grow and shrink around their hips. */
const figure = { width: 480, height: 960, pivotX: 240, pivotY: 520 };
/**
 * Shared by the role's background and its gloom, so the darkness fits the picture; it reaches the
 * page's foot at 590 + 690 = 1280.
 */
const lowerHalf = { y: 590, width: 720, height: 690 };

/**
 * Starts transparent, and `speaks` fades it in and out again. It stands outside the figure's box,
 * so it does not shake when the figure reels.
 */
const Aura = ({ side, x, y }: { side: Side; x: number; y: number }) => (
  <Image compId={side.aura} skin="res/Image/CardFight/aura.png" x={x} y={y} {...centred} alpha={0} />
);

/** It springs from the tip of its tail, which lies at (x, y). */
const Bubble = ({ side, x, y }: { side: Side; x: number; y: number }) => {
  // The side is recognised by identity, so pass `boss` itself: a copy would get the role's bubble.
  // `tip` is how far the tail lies from the picture's left edge, `left` how far the words do.
  const [skin, tip, left] = side === boss ? ['bubble_boss', 412, 34] : ['bubble_role', 8, 66];
  // Bubble and words are two nodes that grow about one point, so their pivots must both mean the
  // tail. For the boss the words' pivot is 412 - 34 = 378, which puts them 34 inside the picture;
  // for the role it is 8 - 66 = -58, to the right of the tail.
  return (
    <>
      <Image
        compId={side.bubble}
        name="ImageWordBg"
        skin={`CardFight/${skin}.png`}
        x={x}
        y={y}
        pivotX={tip}
        pivotY={150}
      />
      <Text
        compId={side.words}
        name="TextWord"
        x={x}
        y={y}
        pivotX={tip - left}
        pivotY={126}
        width={320}
        height={116}
        fontSize={30}
        leading={6}
        bold
        align="center"
        valign="middle"
        wordWrap
      />
    </>
  );
};

/**
 * The ring comes second to cover the edge of the round portrait, which is inset by 10 on each
 * side: 10 + 96 + 10 = 116.
 */
const Head = ({ ring, x, y }: { ring: string; x: number; y: number }) => (
  <>
    <Image name="ImageIcon" x={x + 10} y={y + 10} width={96} height={96} round />
    <Piece kind={ring} x={x} y={y} width={116} height={116} />
  </>
);

/**
 * Both plates use these same names, so look them up within `BossInfo` or `PlayerInfo`. Pass the x
 * of the plate's `HpBar`, and place this after it, because `TextHp` is written over the bar.
 */
const Fighter = ({ x }: { x: number }) => (
  <>
    <Caption name="TextName" x={x} y={14} width={310} fontSize={28} strokeColor={colour.night} />
    <LightNote text="人气" x={x + 372} y={20} />
    <Caption name="TextPower" x={x + 420} y={16} width={130} color="#ffe56d" strokeColor={colour.night} />
    <Caption
      name="TextHp"
      x={x}
      y={60}
      width={550}
      height={24}
      align="center"
      valign="middle"
      fontSize={22}
      strokeColor={colour.night}
    />
  </>
);

/**
 * Order matters here: `Bg2` follows `BossItem` to cut off the boss's figure, which reaches down to
 * 706 - 520 + 960 = 1146, at the dividing line. The remarks come after both fighters, to fly over
 * them, and have no place of their own, since `hurls` supplies it. `LockNode` has the size of the
 * skip button and lies over it while visible.
 */
export default (
  <Page title="直播PK" back="BtnReturn" animations={animations}>
    <Piece kind="mask" width={720} height={1280} />
    <Image var="Bg1" y={70} width={720} height={650} />
    <Image compId={boss.gloom} skin="CardFight/gloom_boss.png" y={70} width={720} height={650} />
    <Aura side={boss} x={520} y={380} />
    <Image compId={boss.flash} skin="CardFight/flash.png" y={70} width={720} height={650} alpha={0} />
    <Box var="BossItem" compId={boss.item}>
      <Image name="ImageIcon" x={524} y={706} {...figure} />
      <Bubble side={boss} x={424} y={352} />
    </Box>

    <Image var="Bg2" {...lowerHalf} />
    <Image compId={role.gloom} skin="CardFight/gloom_role.png" {...lowerHalf} />
    <Aura side={role} x={190} y={880} />
    <Image compId={role.flash} skin="CardFight/flash.png" y={650} width={720} height={630} alpha={0} />
    <Image skin="res/Image/CardFight/divide.png" y={550} />
    <Image compId={spark} skin="res/Image/CardFight/spark.png" y={550} />
    <Image compId={versus} skin="res/Image/CardFight/versus.png" x={372} y={648} {...centred} />
    {hearts.map((compId, i) => (
      <Image compId={compId} skin={`CardFight/heart_${i + 1}.png`} x={[640, 580, 664, 612][i]} y={1040} alpha={0} />
    ))}
    <Box var="RoleItem" compId={role.item} visible={false}>
      <Box name="NodeRole" x={180} y={1130} pivotX={240} pivotY={770} />
      <Image name="ImageIcon" x={180} y={1130} {...figure} />
      <Bubble side={role} x={288} y={900} />
    </Box>
    <Image compId={role.remark} skin="CardFight/remark_role.png" {...centred} alpha={0} />
    <Image compId={boss.remark} skin="CardFight/remark_boss.png" {...centred} rotation={186} alpha={0} />

    <Box var="BossInfo" y={88} width={720} height={112}>
      <Image skin="res/Image/CardFight/bossPlate.png" />
      <HpBar side="boss" x={26} y={60} />
      <Head ring="avatar_rose" x={594} y={-2} />
      <Fighter x={26} />
      <Caption name="TextLv" x={594} y={86} width={116} align="center" />
    </Box>

    <Image var="CardBg" skin="res/Image/CardFight/desk.png" y={1110} />
    <Box var="PlayerInfo" y={1150} width={720} height={112}>
      <HpBar side="role" x={144} y={60} />
      <Head ring="avatar" x={10} y={-10} />
      <Caption
        name="vipLevel"
        x={10}
        y={82}
        width={116}
        align="center"
        fontSize={26}
        color="#ffe56d"
        strokeColor="#8a3d00"
        stroke={6}
        visible={false}
      />
      <Fighter x={144} />
    </Box>

    <Box var="SkipNode" x={548} y={1040} width={156} height={64}>
      <OtherButton var="skipButton" name="BtnSkip" label="跳过" width={156} height={64} />
      <Box var="LockNode" width={156} height={64}>
        <Piece kind="card_night" width={156} height={64} />
        <Piece kind="lock" x={14} y={13} width={32} height={38} />
        <Caption var="TxtVip" x={50} y={6} width={96} align="center" fontSize={22} color="#ffe56d" />
        <LightNote name="TxtLv" text="可跳过" x={50} y={34} width={96} align="center" />
      </Box>
    </Box>
  </Page>
);
