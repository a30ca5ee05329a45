/*
 * Shows a new card on its own stage, between two light beams that swing for as long as the view
 * lives, with one button to close it.
 */
import { Box, GainButton, Image, living, swing, View } from '../kit';

/**
 * The `compId` ties each beam picture to its swing, so both must take it from here. The angles
 * mirror each other, and the beams turn about their feet at y 1300, 20 below the page's edge.
 */
const beams = [
  { compId: 1, x: 20, from: -4, to: 26 },
  { compId: 2, x: 700, from: 4, to: -26 },
];

export default (
  <View
    width={720}
    height={1280}
    animations={[living('living', ...beams.map(({ compId, from, to }) => swing(compId, 'rotation', from, to, 2)))]}
  >
    <Image skin="res/Image/Card/revealStage.jpg" width={720} height={1280} solid />
    {beams.map(({ compId, x }) => (
      <Image
        skin="res/Image/Card/beam.png"
        compId={compId}
        x={x}
        y={1300}
        width={340}
        height={1400}
        anchorX={0.5}
        anchorY={1}
      />
    ))}
    <Box var="cardStage" />
    <GainButton var="closeBtn" label="欢迎加入" x={230} y={1190} width={260} height={74} />
  </View>
);
