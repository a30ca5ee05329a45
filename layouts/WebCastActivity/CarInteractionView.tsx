import { Box, centred, Image, swing } from '../kit';
import { Host, SoloPage, scenery, spotlights } from '../kit/shows';

const lights = spotlights([20, 180, -26], [700, 180, 26]);
/** Cameras flash, and the paint glints. */
const glints = [
  { compId: 1, x: 236, y: 836, width: 64, height: 64 },
  { compId: 2, x: 470, y: 770, width: 56, height: 56 },
  { compId: 3, x: 680, y: 826, width: 48, height: 48 },
];

export default (
  <SoloPage
    backdrop="res/Image/WebCast/Live_hd_hc_bg.png"
    motions={[...lights.motions, ...glints.map(({ compId }, i) => swing(compId, 'alpha', i % 2, 1 - (i % 2), 5 + i))]}
    rules={{ x: 484, y: 1060 }}
    comboY={1060}
    scene={[
      <Box var="imageLayer" x={60} y={226} width={600} height={360}>
        <Image var="carImage" skin="res/Image/WebCast/car_info_1.png" />
      </Box>,
      lights.nodes,
    ]}
  >
    <Image skin="res/Image/WebCast/Live_hd_hc_01.png" y={726} width={720} height={340} />
    {glints.map(glint => (
      <Image skin="WebCastActivity/glint.png" blendMode="lighter" {...glint} {...centred} {...scenery} />
    ))}
    <Host var="roleSk" x={116} y={1070} size={1.9} />
  </SoloPage>
);
