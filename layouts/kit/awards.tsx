import { colour } from '../../art/palette';
import { Confetti, popping } from './confetti';
import { Box, Image, List, View } from './engine';
import { Mask } from './frames';
import type { Children } from './jsx-runtime';
import { turning } from './motion';
import { Piece } from './pieces';
import { Caption } from './texts';

/** On a dark ground of its own, as anything may lie beneath. */
export const ContinueHint = () => (
  <Box var="hint" y={960} width={720} height={320}>
    <Piece kind="shade" width={720} height={320} />
    <Caption text="点击任意位置继续" y={216} width={720} align="center" fontSize={22} color={colour.lilac} />
  </Box>
);

/** What the player has received: a title in front of turning rays, a line about it, and a grid that grows downwards. */
export const AwardsPage = ({ children }: { children: Children }) => (
  <View width={720} height={1280} animations={[turning(1, 16), popping]}>
    <Mask var="imgBlackMask" alpha={0.75} />
    <ContinueHint />
    <Box var="panel" x={360} y={610} width={720} anchorX={0.5} anchorY={0.5}>
      <Piece compId={1} kind="rays" x={360} y={110} width={620} height={620} anchorX={0.5} anchorY={0.5} />
      <Box var="box2" x={104} y={-146} scaleX={2} scaleY={2} />
      <Piece kind="tip" var="imgBg" y={224} width={720} height={194} />
      <Image name="Bg" skin="Common/common_reward_under.png" x={60} y={194} width={600} height={60} />
      <Box var="box" x={104} y={-146} scaleX={2} scaleY={2} />
      <Image
        var="textTitle"
        skin="res/Image/Common/common_title_gxhd.png"
        x={360}
        y={110}
        anchorX={0.5}
        anchorY={0.5}
      />
      {children}
      <List var="awardList" x={360} y={256} repeatX={5} spaceX={8} spaceY={14}>
        <Box width={130} height={130} />
      </List>
    </Box>
    <Confetti />
  </View>
);
