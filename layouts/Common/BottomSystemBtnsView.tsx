/*
 * Lays out the bar at the foot of the screen, with slots side by side in steps of 120. Its solid
 * backdrop catches taps that miss a button.
 */
import { Box, Button, Image, RedDot, View } from '../kit';

/** Stands on the lower edge of the screen, so everything lies above 0. */
const slot = (name: string, x: number, skin?: string) => (
  <Box name={name} x={x} y={-106} width={120} height={106}>
    <Button name="iconBtn" skin={skin} x={60} y={53} anchorX={0.5} anchorY={0.5} width={100} height={106} />
    <RedDot name="imgRedPoint" x={82} y={2} />
  </Box>
);

/**
 * The second slot gets no skin here, so its picture has to be set.
 */
export default (
  <View width={720} height={0} mouseThrough>
    <Image var="bg" skin="res/Image/MainUI/zjm_001.png" y={-112} solid />
    <Image var="light" skin="MainUI/spotlight.png" y={-126} visible={false} />
    {slot('BtnSceneChange', 0, 'MainUINew/Icon_67.png')}
    {slot('Btn', 120)}
  </View>
);
