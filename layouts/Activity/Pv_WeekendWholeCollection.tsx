import { colour, gloss } from '../../art/palette';
import {
  Box,
  type BoxProps,
  Caption,
  centredText,
  IconButton,
  Image,
  MainButton,
  NotOpen,
  Piece,
  RedDot,
  RoundButton,
  rim,
  Skeleton,
  skin,
  type Tone,
  View,
  weekPage,
} from '../kit';

const ball = { x: 360, y: 502 };
const middle = { anchorX: 0.5, anchorY: 0.5 };

/** The two at the sides hold the best awards, and are larger. */
function Slot({ index }: { index: number }) {
  const angle = ((60 * index - 30) * Math.PI) / 180;
  const size = index % 3 === 2 ? 91 : 65;
  const [x, y] = [Math.sin(angle), -Math.cos(angle)].map(part => Math.round(152 * part - size / 2));
  return (
    <Box x={x} y={y} width={size} height={size}>
      <Image name="mystery" skin="Activity/mystery.png" width={size} height={size} />
    </Box>
  );
}

const Mark = (box: BoxProps) => (
  <Box {...box}>
    <Image name="ImgScale" skin="Activity/mark.png" x={-32} y={-70} />
    <Image name="ImgAward" x={-25} y={-63} width={50} height={50} />
    <Image name="ImgTaken" skin="Common/tick.png" x={2} y={-36} width={34} height={34} visible={false} />
    <RedDot name="ImgRedPoint" x={12} y={-74} />
  </Box>
);

const Track = ({ who, title, tone, children, ...box }: BoxProps & { who: string; title: string; tone: Tone }) => (
  <Box var={`${who}Slider`} x={16} width={688} height={142} {...box}>
    <Piece kind="card_dusk" width={688} height={142} />
    {[1, 2, 3, 4, 5].map(n => (
      <Image skin="Activity/stardust.png" x={16 + 114.6 * n} y={16} width={50} height={50} alpha={0.2 + 0.14 * n} />
    ))}
    <Piece kind="money" x={36} y={75} width={583} height={25} />
    <Box name={`${who}Slider`} x={41} y={80}>
      <Image {...skin(`bar_${tone}`)} name="ProgressFront" width={0} height={15} />
    </Box>
    <Caption text={title} x={40} y={104} fontSize={22} />
    <Caption name="TxtSlider" text="(敬请期待)" x={136} y={104} width={300} fontSize={22} color={gloss.gold[0]} />
    {children}
  </Box>
);

const Commit = ({ count, tone, ...box }: BoxProps & { count: number; tone: Tone }) => {
  const words = { height: 68, valign: 'middle', fontSize: 28, strokeColor: rim(tone) } as const;
  return (
    <MainButton tone={tone} y={1068} width={216} height={72} {...box}>
      <Image skin="Activity/stardust.png" x={18} y={12} width={44} height={44} />
      <Caption {...words} text="点亮×" x={64} />
      <Caption {...words} name="TxtCount" text={String(count)} x={152} width={46} />
      <RedDot name="ImgRedPoint" x={192} y={-4} />
    </MainButton>
  );
};

export default (
  <View width={720} height={1280}>
    <Image skin="res/Image/Week/starMap.jpg" y={weekPage.top} />
    <Skeleton url="res/DragonBones/Week/stargazer.sk" x={640} y={770} />
    <Image skin="res/Image/Week/collect.png" x={360} y={186} {...middle} />
    <Caption var="TxtTime" y={240} width={720} align="center" fontSize={22} color={gloss.gold[0]} />
    <Image skin="res/Image/Activity/event_wheel_under.png" {...ball} {...middle} />
    <Image var="BallArrow" skin="Activity/pointer.png" {...ball} pivotX={26} pivotY={122} />
    <Box var="Items" {...ball}>
      {[0, 1, 2, 3, 4, 5].map(index => (
        <Slot index={index} />
      ))}
    </Box>
    <Image var="ImgBallBg" skin="Activity/ball.png" {...ball} {...middle} />
    <Box var="ImgBall" {...ball} />
    <Box name="BallWater" x={ball.x - 64} y={ball.y - 64} width={128} height={128} mouseEnabled={false}>
      <Box var="NodeWater" x={64} y={64} />
      <Piece kind="avatar_back" width={128} height={128} renderType="mask" />
    </Box>
    <Image skin="Activity/ballShine.png" {...ball} {...middle} />
    <Caption {...centredText} text="抽奖" x={300} y={466} width={120} height={44} fontSize={34} stroke={6} />
    <Caption {...centredText} var="TxtDraw" text="x0" x={300} y={508} width={120} height={32} color={gloss.gold[0]} />
    <NotOpen y={626} />
    <IconButton var="BtnRank" icon="Activity/ranking.png" label="排行" x={18} y={300} />
    <RoundButton kind="help" var="BtnIntro" x={30} y={420} />
    <Track who="Person" title="个人进度" tone="rose" y={766}>
      <Image name="ImgMax" skin="res/Image/Package/lb_3_1.png" x={622} y={66} width={52} height={52} visible={false} />
    </Track>
    <Track who="Server" title="全服进度" tone="sky" y={916} />
    <Box name="NodeItemCount" x={20} y={1080}>
      <Piece kind="money" width={200} height={48} />
      <Image skin="Activity/stardust.png" y={-2} width={52} height={52} />
      <Caption text="拥有" x={56} height={48} valign="middle" fontSize={22} color={colour.lilac} />
      <Caption {...centredText} var="TxtWordCount" text="0" x={104} width={84} height={48} />
    </Box>
    <Commit var="BtnOnce" count={1} tone="rose" x={250} />
    <Commit var="BtnTen" count={10} tone="gold" x={484} />
    <Box var="FxLayer" mouseEnabled={false} />
    <Box visible={false}>
      <Mark name="PersonCondFab" />
      <Mark name="ServerCondFab" />
    </Box>
  </View>
);
