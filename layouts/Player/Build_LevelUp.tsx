/*
 * Draws a house stacked from storeys in front of turning rays, with a title banner, a message card
 * and a confirm button. Numbered ids tie the animation tracks to the nodes they move. One motion,
 * arrive, springs the banner in and fades the effect box; the other, opening, parts a ribbon,
 * lifts the bow and floats the balloons. The ceremony box starts hidden, so the opening shows
 * nothing until that box is made visible.
 */
import { storeys } from '../../art/pictures/CompanyLevelUp/house';
import {
  Box,
  Caption,
  centred,
  DarkCard,
  Image,
  Input,
  keys,
  MainButton,
  motion,
  OtherButton,
  Piece,
  RichText,
  rim,
  springFrom,
  turning,
  View,
} from '../kit';

/**
 * A number here must match both a track's key and the compId of its node below, and no two nodes
 * may share one.
 */
const [rays, banner, flash, leftHalf, rightHalf, bow, balloons] = [1, 2, 3, 4, 5, 6, 7];
/**
 * Gives the y of a storey's foot: the heights of the storeys under it, summed and negated because
 * y grows downwards. With heights 100, 80 and 90, index 2 stands at -180. This suits images
 * anchored at their bottom edge.
 */
const footOf = (index: number) => -storeys.slice(0, index).reduce((sum, { height }) => sum + height, 0);
/**
 * The arguments of keys run in pairs of time and value. A half hangs level until 1.5, reaches its
 * turn at 2 and then fades out by 2.4, so the swing is over before the fade starts.
 */
const drop = (turn: number) => ({ rotation: keys(0, 0, 1.5, 0, 2, turn), alpha: keys(0, 1, 2, 1, 2.4, 0) });
/**
 * With no anchorX set, a half turns about its outer end: the left at x 130, the mirrored right at
 * 590, both 230 from the middle. Opposite turns of 24 and -24 therefore drop both inner ends.
 */
const half = { skin: 'CompanyLevelUp/ribbon.png', y: 742, anchorY: 0.5 };

/**
 * The first keys of the bow and balloons, 742 and 300, repeat the y set on their nodes. Change
 * them together, or the pieces jump as the motion begins.
 */
export default (
  <View
    width={720}
    height={1280}
    solid
    animations={[
      turning(rays, 40),
      motion('arrive', { [banner]: springFrom(0.3, 0.5), [flash]: { alpha: keys(0, 1, 0.9, 1, 1.3, 0) } }),
      motion('opening', {
        [leftHalf]: drop(24),
        [rightHalf]: drop(-24),
        [bow]: { y: keys(0, 742, 1.5, 742, 2.3, 560), alpha: keys(0, 1, 1.8, 1, 2.3, 0) },
        [balloons]: { y: keys(0, 300, 1.5, 290, 4, 190) },
      }),
    ]}
  >
    <Image skin="res/Image/Background/bg_01.jpg" width={720} height={1280} />
    <Piece kind="rays" compId={rays} x={360} y={580} width={900} height={900} alpha={0.55} {...centred} />
    <Box var="house" x={360} y={790}>
      {storeys.map((_, i) => (
        <Image skin={`res/Image/CompanyLevelUp/storey_${i + 1}.png`} y={footOf(i)} anchorX={0.5} anchorY={1} />
      ))}
    </Box>
    <Box var="ceremony" visible={false}>
      <Image compId={balloons} skin="res/Image/CompanyLevelUp/balloons.png" y={300} />
      <Image compId={leftHalf} x={130} {...half} />
      <Image compId={rightHalf} x={590} scaleX={-1} {...half} />
      <Image compId={bow} skin="CompanyLevelUp/bow.png" x={360} y={742} {...centred} />
    </Box>
    <Image skin="res/Image/CompanyLevelUp/friends.png" y={610} />
    <Box var="effectCon" compId={flash} x={360} y={480} scaleX={2.6} scaleY={2.6} />
    <Box compId={banner} x={360} y={96} width={560} height={112} {...centred}>
      <Piece kind="ribbon_gold" width={560} height={112} />
      <Caption
        var="title"
        y={10}
        width={560}
        height={80}
        align="center"
        valign="middle"
        fontSize={48}
        stroke={7}
        strokeColor={rim('gold')}
      />
    </Box>

    <DarkCard x={30} y={884} width={660} height={278} />
    <RichText var="html" x={56} y={914} width={608} align="center" />
    <Piece kind="ribbon_rose" x={210} y={956} width={300} height={60} />
    <Caption
      var="t2"
      x={210}
      y={958}
      width={300}
      height={44}
      align="center"
      valign="middle"
      strokeColor={rim('rose')}
    />
    <Box var="box" y={1018} />
    <Box var="naming" x={76} y={1046} visible={false}>
      <Input var="inputName" width={410} height={72} fontSize={30} maxLength={12} />
      <OtherButton var="randomBtn" label="随机" x={426} width={142} height={72} />
    </Box>
    <MainButton var="btnOk" label="确定" x={220} y={1180} width={280} height={78} />
  </View>
);
