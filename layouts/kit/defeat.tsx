import { OtherButton } from './buttons';
import { Box, Image, View } from './engine';
import { Frame, Mask } from './frames';
import { Caption, LightNote } from './texts';

interface DefeatProps {
  /** Pictures: the words on their ribbon, 680 × 220, and the scene below them, 720 × 340. */
  title: string;
  scene: string;
  comfort: string;
  advice: string;
}

/** What tells of a loss, as the root of a layout. A tap anywhere is one on "clickArea" or "clickArea1". */
export const Defeat = ({ title, scene, comfort, advice }: DefeatProps) => (
  <View width={720} height={1280}>
    <Mask var="clickArea" alpha={0.8} />
    <Frame y={230} width={720} height={780} solid={false} mouseThrough>
      <Box mouseEnabled={false}>
        <Image skin="res/Image/CardFight/verdict.png" y={140} width={720} height={620} />
        <Image skin={scene} y={180} />
        <Image skin={title} x={20} />
        <Caption text={comfort} y={524} width={720} align="center" fontSize={30} strokeColor="#35188f" />
        <LightNote text={advice} y={576} width={720} align="center" fontSize={24} />
      </Box>
      <OtherButton var="clickArea1" label="返回" x={230} y={640} width={260} height={80} />
    </Frame>
  </View>
);
