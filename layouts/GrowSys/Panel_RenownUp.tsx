/*
 * Celebrates a promotion over a dark mask, with one effect holder behind the wreath and another in
 * front of everything but the closing hint. The content box ignores the mouse, so a tap anywhere
 * reaches the mask bg.
 */
import { colour } from '../../art/palette';
import { Box, Caption, Image, keys, Mask, motion, springFrom, View } from '../kit';

/**
 * Keys are compIds: 1 is the heading picture, 2 is roleBox3, which fades in by 0.4, and 3 is con2.
 * The ribbon is shifted by -300, half its width, so con2 grows from the ribbon's middle.
 */
const arriving = motion('arriving', {
  1: springFrom(2.4, 0.45),
  2: { alpha: keys(0, 0, 0.4, 1) },
  3: springFrom(0, 0.45, 0.3),
});

export default (
  <View width={720} height={1280} animations={[arriving]}>
    <Mask var="bg" alpha={0.85} />
    <Box mouseEnabled={false}>
      <Box var="effectConHou" x={-24} y={210} scaleX={3} scaleY={3} />
      <Image skin="res/Image/GrowSys/renown_wreath.png" x={40} y={300} width={640} height={600} />
      <Box var="roleBox3" compId={2} x={84} y={330} scaleX={1.15} scaleY={1.15} />
      <Box var="con2" compId={3} x={360} y={880}>
        <Box name="role" x={-300} y={-66}>
          <Image skin="res/Image/GrowSys/renown_ribbon.png" width={600} height={150} />
          <Caption
            name="t1"
            y={12}
            width={600}
            height={96}
            align="center"
            valign="middle"
            fontSize={54}
            stroke={7}
            strokeColor="#8f1650"
          />
        </Box>
      </Box>
      <Image skin="res/Image/GrowSys/tscg.png" compId={1} x={360} y={220} anchorX={0.5} anchorY={0.5} />
      <Box var="effectConQian" x={-24} y={210} scaleX={3} scaleY={3} />
      <Caption text="点击任意位置继续" y={1100} width={720} align="center" fontSize={22} color={colour.lilac} />
    </Box>
  </View>
);
