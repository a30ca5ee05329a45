/*
 * Lays out the screen where fragments are turned into dust. Four quality buttons filter the list
 * of cells, and the line at the foot shows the yield beside the button that recycles. The card in
 * between holds the dust already owned. Nothing is computed here: lists, sums and ticks are
 * reached through vars and names.
 */
import {
  Box,
  Bubble,
  Caption,
  DarkCard,
  GoldText,
  Image,
  LightNote,
  List,
  MainButton,
  Piece,
  rim,
  Skeleton,
  type Tone,
  View,
} from '../kit';
import { PickCell, SweptUp } from '../kit/recycling';

/**
 * One picture for both the dust owned and the dust to be gained, so the two can't drift apart.
 */
const dust = 'res/Image/goods/icon_5.png';
/** In the colours of the fragments' frames. */
const qualities: [name: string, tone: Tone][] = [
  ['SSR', 'gold'],
  ['SR', 'grape'],
  ['R', 'sky'],
  ['N', 'mint'],
];

/**
 * Buttons stand 160 apart from x 24 and are 152 wide, so the last ends at 656 and leaves 24 in the
 * card of 680. The order of the qualities fixes the numbers: btnType1 is SSR, btnType4 is N. A
 * tick starts hidden and covers the empty check when shown. The dust card comes after the dark one
 * because it straddles its upper edge, from 574 to 626 across 600.
 */
export default (
  <View width={720} height={1280}>
    <Skeleton url="res/DragonBones/CardRecycle/mechanic.sk" x={548} y={838} />
    <Image skin="res/Image/CardRecycle/workbench.png" y={470} width={720} height={200} />
    <Skeleton var="mill" url="res/DragonBones/CardRecycle/mill.sk" x={250} y={562} scaleX={0.92} scaleY={0.92} />
    <Bubble textVar="remark" x={450} y={98} width={254} height={108} />

    <DarkCard x={20} y={600} width={680} height={546}>
      {qualities.map(([name, tone], i) => (
        <MainButton var={`btnType${i + 1}`} tone={tone} x={24 + i * 160} y={34} width={152} height={62}>
          <Piece kind="check_off" x={14} y={11} width={36} height={36} />
          <Piece kind="check_on" name="tick" x={14} y={11} width={36} height={36} visible={false} />
          <Caption
            text={name}
            x={52}
            width={84}
            height={56}
            align="center"
            valign="middle"
            fontSize={28}
            strokeColor={rim(tone)}
          />
        </MainButton>
      ))}
      <List var="itemList" x={20} y={106} width={640} height={428} repeatX={4} vScrollBarSkin="">
        <PickCell size={130} />
      </List>
      <SweptUp text="背包里没有可以回收的碎片" x={140} y={180} />
    </DarkCard>
    <Box x={210} y={574}>
      <Piece kind="card_jewel" width={300} height={52} />
      <LightNote text="我的粉尘" x={22} height={52} valign="middle" fontSize={22} />
      <Image skin={dust} x={116} y={8} width={36} height={36} />
      <GoldText var="textDust" x={156} width={132} height={52} valign="middle" fontSize={26} />
    </Box>

    <LightNote text="可获得粉尘" x={48} y={1176} fontSize={22} />
    <Image skin={dust} x={44} y={1208} width={52} height={52} />
    <GoldText var="textDustSum" text="0" x={104} y={1208} width={260} height={52} valign="middle" fontSize={44} />
    <MainButton var="btnRecycle" label="回收" x={400} y={1180} width={280} height={80} />
  </View>
);
