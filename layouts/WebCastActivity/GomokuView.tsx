import { Box, Image, swing } from '../kit';
import { Speech } from '../kit/live';
import { Host, SoloPage, scenery } from '../kit/shows';

const tableEdge = 554;
const lanterns = [
  { compId: 1, x: 64, y: 150, width: 96, height: 220 },
  { compId: 2, x: 676, y: 130, width: 77, height: 176 },
];

/** Its place is that of the stone between its fingers. */
const Hand = ({ side, ...hand }: { var: string; side: string; x: number; y: number; rotation: number }) => (
  <Image skin={`res/Image/WebCastActivity/hand_${side}.png`} pivotY={84} {...hand} />
);

export default (
  <SoloPage
    backdrop="res/Image/WebCast/Live_hd_ss_bg.png"
    motions={lanterns.map(({ compId }, i) => swing(compId, 'rotation', -4, 4, 3 + i))}
    rules={{ x: 484, y: 1060 }}
    barrageY={100}
    comboY={1060}
    scene={[
      lanterns.map(lantern => <Image skin="WebCastActivity/lantern.png" anchorX={0.5} {...lantern} />),
      <Image skin="res/Image/WebCastActivity/gomokuTable.png" y={530} width={720} height={750} />,
    ]}
  >
    <Box>
      <Host var="roleSk" x={450} y={980} size={2.8} />
      <Box width={720} height={tableEdge} renderType="mask" />
    </Box>
    <Box x={96} y={606} {...scenery}>
      <Box var="piece_layer" />
      <Hand var="enemy_hand" side="white" x={-100} y={-100} rotation={200} />
      <Hand var="my_hand" side="black" x={650} y={650} rotation={50} />
    </Box>
    <Box y={-400}>
      <Speech textVar="bubbleText" x={364} y={932} width={264} />
    </Box>
  </SoloPage>
);
