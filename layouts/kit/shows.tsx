/** What the screens of the shows have in common. The classes in src/Modules/WebCastActivity/Stage drive these pieces. */
import { colour } from '../../art/palette';
import { Box, centred, centredText, Image, Skeleton, type SkeletonProps, View } from './engine';
import type { Children } from './jsx-runtime';
import { HostHeader, LeaveButton, Marquee } from './live';
import { living, swing } from './motion';
import { Piece } from './pieces';
import { RedDot } from './signs';
import { Caption, LightText } from './texts';

export const scenery = { mouseEnabled: false, overlaps: true };

type Motion = ReturnType<typeof swing>;

/** Numbers from here on are the kit's. */
const [giveButton, firstBeam, firstRow] = [100, 110, 120];

interface ShowPageProps {
  backdrop: string;
  /** What moves on the stage. */
  motions?: Motion[];
  /** What only the host sees. */
  forOwner: Children;
  /** Of the button with which a visitor gives. */
  giveY?: number;
  /** What lies over the buttons. */
  above?: Children;
  children?: Children;
}

/** For `ShowFrame`, as the root of a layout. */
export const ShowPage = ({ backdrop, motions = [], forOwner, giveY = 1010, above, children }: ShowPageProps) => (
  <View width={720} height={1280} animations={[living('living', swing(giveButton, 'rotation', -5, 5, 6), ...motions)]}>
    <Image skin={backdrop} width={720} height={1280} />
    {children}
    <Marquee x={112} y={84} />
    <Image skin="WebCastActivity/clock.png" x={8} y={120} width={188} height={56} />
    <Caption
      var="liveTime"
      x={64}
      y={126}
      width={124}
      height={44}
      fontSize={26}
      strokeColor="#8f1d4a"
      {...centredText}
    />
    <Box var="ownerBox" mouseEnabled={false}>
      {forOwner}
    </Box>
    <Box var="visitorBox" visible={false}>
      <HostHeader x={12} y={8} />
      <LeaveButton />
      <Box var="showListBtn" x={564} y={giveY} width={144} height={152}>
        <Image compId={giveButton} skin="WebCast/door_give.png" x={72} y={72} width={144} height={144} {...centred} />
        <Caption text="送礼物" y={118} width={144} align="center" fontSize={28} stroke={6} strokeColor="#b3246b" />
        <RedDot var="giveGiftBtnRedImg" x={108} y={8} />
      </Box>
    </Box>
    {above}
  </View>
);

/** For `ScoreBar`, which knows where its fill lies. */
const Score = () => (
  <Box y={120} mouseEnabled={false}>
    <Image skin="WebCastActivity/scoreBoard.png" x={202} width={512} height={56} />
    <Image skin="WebCastActivity/scoreFill.png" x={270} y={15} width={365} height={26}>
      <Box var="liveBarMask" x={-365} width={365} height={26} renderType="mask" />
    </Image>
    <Caption var="liveScoreNum" x={673} y={28} color="#ffe27a" strokeColor="#7a3d00" {...centred} />
  </Box>
);

const Rule = ({ sign, text, y }: { sign: string; text: string; y: number }) => (
  <Box x={8} y={y}>
    <Image skin={sign} width={40} height={40} />
    <LightText text={text} x={46} height={40} valign="middle" fontSize={20} bold />
  </Box>
);

const Rules = ({ x, y }: { x: number; y: number }) => (
  <Box x={x} y={y}>
    <Piece kind="card_dusk" width={226} height={98} />
    <Rule sign="WebCastActivity/heart.png" text="点击好评，涨人气" y={7} />
    <Rule sign="WebCastActivity/bomb.png" text="拦住差评，别放过" y={50} />
  </Box>
);

interface SoloPageProps extends Omit<ShowPageProps, 'forOwner'> {
  /** Where the host is told how to score. */
  rules: { x: number; y: number };
  /** The top of the lanes in which lines fly. */
  barrageY?: number;
  comboY: number;
  /** What lies behind the crowd's lines. */
  scene: Children;
}

/** For `SoloShow`. Its children, a `Host` among them, stand before the crowd's lines; those that score fly over all. */
export const SoloPage = ({ rules, barrageY = 200, comboY, scene, above, children, ...page }: SoloPageProps) => (
  <ShowPage
    {...page}
    forOwner={<Rules {...rules} />}
    above={[
      <Score />,
      <Box var="comboView" y={comboY} {...scenery} />,
      <Box var="badDanMuLayer" y={barrageY} overlaps />,
      <Box var="greatDanMuLayer" y={barrageY} overlaps />,
      above,
    ]}
  >
    {scene}
    <Box var="normalDanMuLayer" y={barrageY} alpha={0.6} {...scenery} />
    {children}
  </ShowPage>
);

/** Stands with the feet at this place. */
export const Host = ({ size, ...skeleton }: SkeletonProps & { size: number }) => (
  <Skeleton scaleX={size} scaleY={size} {...scenery} {...skeleton} />
);

/** Spotlights that hang at these places and sweep the stage. */
export function spotlights(...places: [x: number, y: number, degrees: number][]) {
  const beam = {
    skin: 'WebCastActivity/beam.png',
    width: 380,
    height: 1000,
    anchorX: 0.5,
    blendMode: 'lighter',
  } as const;
  return {
    nodes: places.map(([x, y], i) => <Image compId={firstBeam + i} x={x} y={y} {...beam} {...scenery} />),
    motions: places.map(([, , degrees], i) =>
      swing(firstBeam + i, 'rotation', degrees - 12, degrees + 12, 2 + (i % 2)),
    ),
  };
}

/** Two rows of fans that sway before the stage, with their heads at this height. */
export function audience(y: number) {
  const rows = [y - 130, y - 50];
  return {
    nodes: rows.map((top, i) => (
      <Image compId={firstRow + i} skin={`res/Image/WebCastActivity/crowd${i + 1}.png`} x={-30} y={top} {...scenery} />
    )),
    motions: rows.flatMap((top, i) => [
      swing(firstRow + i, 'y', top, top + 12, 10 + 2 * i),
      swing(firstRow + i, 'x', i ? -42 : -18, i ? -18 : -42, 5),
    ]),
  };
}

export const gold = { color: '#ffe27a', strokeColor: colour.night };
