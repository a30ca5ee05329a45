/*
 * Reports what was earned while the player was away: the time offline, then one card for gold and
 * one for experience, with a button to collect. A sleeping piggy and its snore move gently above.
 * The scene lies in a frame whose ribbon and close button overhang its top edge. Both cards come
 * from one component, which gets its texts' names from the caller.
 */
import {
  Box,
  Caption,
  DarkPaper,
  Frame,
  GainButton,
  Image,
  LightNote,
  LightText,
  living,
  Mask,
  Piece,
  RoundButton,
  Skeleton,
  swing,
  View,
} from '../kit';

/**
 * These ids link the swings below to the two images in the view.
 */
const [piggyId, snoreId] = [1, 2];
/**
 * The three swings share the same last argument, 4, so the snore rises and brightens in step with
 * the piggy's breathing. The piggy stretches by a twentieth from its bottom edge, where it is
 * anchored, so its feet stay on the ground.
 */
const sleep = living(
  'living',
  swing(piggyId, 'scaleY', 1, 1.05, 4),
  swing(snoreId, 'y', 84, 68, 4),
  swing(snoreId, 'alpha', 0.4, 1, 4),
);
/**
 * Centres text within its box both ways; it needs a width and height on the same element.
 */
const middle = { align: 'center', valign: 'middle' } as const;

interface EarningProps {
  /**
   * Measured inside the frame. A card is 132 high, so those at 488 and 632 leave a gap of 12.
   */
  y: number;
  title: string;
  icon: string;
  /**
   * Used for both the amount gained and the value after it, which ties the two together by eye.
   */
  color: string;
  /** The names of the amount, and of what the player has without and with it. */
  vars: [string, string, string];
}
/**
 * The three names become the vars of the texts, so a further card needs names of its own. The
 * amount stands at the top right; below it the old value, an arrow and the bold new value share
 * one dark pill. For experience, the lower pair is named for levels rather than for points.
 */
const Earning = ({ y, title, icon, color, vars: [amount, before, after] }: EarningProps) => (
  <DarkPaper x={30} y={y} width={560} height={132}>
    <Image skin={icon} x={18} y={18} width={96} height={96} />
    <LightText text={title} x={130} y={14} height={52} valign="middle" fontSize={26} />
    <Caption
      var={amount}
      x={260}
      y={14}
      width={272}
      height={52}
      align="right"
      valign="middle"
      fontSize={44}
      color={color}
      stroke={6}
      strokeColor="#2a1a4f"
    />
    <Piece kind="pill_night" x={126} y={74} width={414} height={44} />
    <LightNote var={before} x={136} y={74} width={170} height={44} {...middle} fontSize={26} />
    <Image skin="WebCastPrimp/forward.png" x={314} y={80} width={38} height={32} />
    <LightText var={after} x={360} y={74} width={170} height={44} {...middle} fontSize={26} bold color={color} />
  </DarkPaper>
);

/**
 * The dark panel starts at 350 while the night picture reaches down to 404, and the picture is
 * drawn later, so it hides the panel's top edge. The limit of eight hours is plain text here and
 * has to be kept in line with the rule it describes.
 */
export default (
  <View width={720} height={1280} animations={[sleep]}>
    <Mask />
    <Frame x={50} y={190} width={620} height={910}>
      <Piece kind="popup_dark" x={3} y={350} width={614} height={560} />
      <Image skin="res/Image/Product/night.png" width={620} height={404} />
      <Image
        compId={piggyId}
        skin="res/Image/Product/piggy.png"
        x={310}
        y={378}
        width={300}
        height={260}
        anchorX={0.5}
        anchorY={1}
      />
      <Image compId={snoreId} skin="res/Image/Product/snore.png" x={440} y={84} />
      <Skeleton url="res/DragonBones/WebCast/coins.sk" x={310} y={150} scaleX={0.7} scaleY={0.6} />
      <Piece kind="ribbon_rose" x={120} y={-30} width={380} height={76} />
      <Caption
        text="离线收益"
        x={180}
        y={-24}
        width={260}
        height={52}
        {...middle}
        fontSize={32}
        strokeColor="#9c1f5c"
      />
      <RoundButton var="btn_close" x={572} y={-18} />

      <Box x={140} y={380}>
        <Piece kind="card_gold" width={340} height={56} />
        <LightText text="离线时长" x={28} height={54} valign="middle" color="#7a3d00" />
        <LightText
          var="txt_offlineTime"
          x={140}
          width={180}
          height={54}
          {...middle}
          fontSize={32}
          bold
          color="#7a3d00"
        />
      </Box>
      <LightNote text="你不在的时候，直播间也没闲着，最多攒8小时" y={448} width={620} align="center" fontSize={22} />
      <Earning
        y={488}
        title="获得金币"
        icon="res/Image/Share/icon_002.png"
        color="#ffe27a"
        vars={['txt_gold', 'txt_oldGold', 'txt_curGold']}
      />
      <Earning
        y={632}
        title="获得经验"
        icon="res/Image/Share/bigicon_exp.png"
        color="#8bf0c9"
        vars={['txt_exp', 'txt_oldLevel', 'txt_curLevel']}
      />
      <GainButton var="btn_confirm" label="领取" x={160} y={788} width={300} height={84} />
    </Frame>
  </View>
);
