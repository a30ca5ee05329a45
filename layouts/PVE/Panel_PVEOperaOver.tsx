/*
 * Lays out the 720 by 1280 screen that closes a story stage: a backdrop, two bowing figures, a
 * title picture, and a card for the stage's name and description. The animation finds its targets
 * by compId, so the numbers 1 to 3 must agree between the two. btn_next stands beside the box with
 * mouseEnabled off, not inside it, so that setting is not put on its parent.
 */
import { Box, Caption, DarkCard, Image, keys, LightNote, MainButton, motion, RichText, springFrom, View } from '../kit';

/**
 * Holds no x, so each figure keeps its own. The feet end at 232 + 620 = 852, 16 pixels behind the
 * upper edge of the card, which is drawn later.
 */
const figure = { y: 232, width: 310, height: 620 };

/**
 * Keys are pairs of time and value. The last values, 95 and 310, repeat the x of figures 2 and 3
 * below; change both together or the figures come to rest elsewhere.
 */
const arrival = motion('arrive', {
  1: { ...springFrom(2.2, 0.45), alpha: keys(0, 0, 0.2, 1) },
  2: { x: keys(0, -300, 0.3, 60, 0.5, 95) },
  3: { x: keys(0, 690, 0.3, 345, 0.5, 310) },
});

export default (
  <View width={720} height={1280} animations={[arrival]}>
    <Image var="img_mask" skin="res/Image/PVE/curtainCall.jpg" width={720} height={1280} />
    <Box width={720} height={1280} mouseEnabled={false}>
      <Box var="animatorWin2" x={104} y={-76} />
      <Image compId={2} skin="res/Image/PVE/bow_2001.png" x={95} {...figure} />
      <Image compId={3} skin="res/Image/PVE/bow_2005.png" x={310} {...figure} />
      <Image compId={1} skin="res/Image/PVE/storyOver.png" x={360} y={180} anchorX={0.5} anchorY={0.5} />
      <Box var="animatorWin1" x={104} y={-76} />
      <DarkCard x={50} y={836} width={620} height={186}>
        <Caption var="txt_stageName" y={18} width={620} align="center" fontSize={42} stroke={6} strokeColor="#35188f" />
        <RichText
          var="txt_stageDesc"
          x={40}
          y={76}
          width={540}
          height={96}
          fontSize={24}
          color="#829aca"
          align="center"
          valign="middle"
          leading={10}
          wordWrap
        />
      </DarkCard>
      <LightNote var="wayBack" text="点击空白处返回地图" x={195} y={1146} width={330} align="center" fontSize={22} />
    </Box>
    <MainButton var="btn_next" label="下一关卡" x={215} y={1036} width={290} height={84} />
  </View>
);
